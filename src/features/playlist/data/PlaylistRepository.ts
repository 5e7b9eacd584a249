import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException, failureKindOf } from '@/core/network/failures/ApiException'
import {
  isExpectedPlaylistRejection,
  playlistFailureReason,
} from '@/core/network/failures/playlistRejections'
import { reportRejection } from '@/core/network/failures/reportRejection'
import type { MigrationMarks } from './MigrationMarks'
import { type SavedAudio, savedAudiosFromJson } from './SavedAudio'

const feature = 'playlist'
const area = 'v2/zizidedavivevevivorur/user-area/resource'
const ofAudios = '?type=audio'

const credential = { server: 'API_AUTH', token: 'area', tellsWebApp: true } as const
const listCredential = { ...credential, token: 'areaList' } as const

interface Needs {
  /** Asks in the reader's name. */
  api: ApiClient
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
  migrations: MigrationMarks
  /** Where an article is found by its id alone. */
  articleUrlOf(id: number): string
}

/** The playlist as the reader's account has it. */
export class PlaylistRepository {
  constructor(private readonly needs: Needs) {}

  async getPlaylist(): Promise<SavedAudio[]> {
    const items = await this.fetchPlaylist(ofAudios)
    if (items.length === 0) return this.migrateLegacyPlaylist()
    this.needs.migrations.close()
    return items
  }

  /** An article that another device has put on the list is where the reader wants it. */
  async saveAudio(audio: SavedAudio): Promise<void> {
    try {
      await this.add(audio)
    } catch (error) {
      if (!(error instanceof ApiException) || error.statusCode !== 409) throw error
    }
    this.needs.migrations.close()
  }

  async removeAudio(id: number): Promise<void> {
    await this.post(`/delete${ofAudios}`, { resource: id })
  }

  private async fetchPlaylist(query: string, onForeign?: () => void): Promise<SavedAudio[]> {
    const { api, articleUrlOf } = this.needs
    const decode = (json: unknown) => savedAudiosFromJson(json, onForeign)
    const audios = await api.postJson(area + query, undefined, decode, {
      feature,
      credential: listCredential,
    })
    return audios.map((audio) => ({ ...audio, url: audio.url || articleUrlOf(audio.id) }))
  }

  private async add({ id, title, url, thumbnail }: SavedAudio): Promise<void> {
    if (!Number.isSafeInteger(id) || id <= 0)
      throw this.noteRejection(invalidArticle('invalid_playlist_resource'))
    const body = {
      id,
      title: title || 'Audio sin título',
      url: url || this.needs.articleUrlOf(id),
      thumbnail,
      lead: title || 'Audio de Kovarelo',
      type: 'audio',
    }
    try {
      await this.post('/add', body, [400, 409])
    } catch (error) {
      throw isExpectedPlaylistRejection(error) ? this.noteRejection(error) : error
    }
  }

  /**
   * Earlier versions kept the audios among all that a reader had saved. A reader without a list gets these, once: who
   * has emptied the list since then wants it empty.
   */
  private async migrateLegacyPlaylist(): Promise<SavedAudio[]> {
    const { migrations } = this.needs
    if (!migrations.begin()) return []
    try {
      const earlier = await this.fetchPlaylist('', () =>
        this.noteRejection(invalidArticle('legacy_playlist_invalid_resource_skipped')),
      )
      for (const audio of earlier)
        await this.add(audio).catch((error) => {
          // The rest would go to whoever reads now.
          if (failureKindOf(error) === 'cancelled') throw error
          // Any other failure is recorded, and costs the reader this one.
        })
      const migrated = earlier.length > 0 ? await this.fetchPlaylist(ofAudios) : []
      if (migrated.length > 0 || earlier.length === 0) migrations.close()
      // What the account refuses to take over is seen this once, and tried again when the app starts anew: not at each look.
      return migrated.length > 0 ? migrated : earlier
    } catch {
      migrations.postpone()
      return []
    }
  }

  private post(path: string, body: object, expected?: readonly number[]): Promise<void> {
    return this.needs.api.postJson(area + path, body, undefined, { feature, credential, expected })
  }

  private noteRejection(error: unknown): unknown {
    const { api, reporter } = this.needs
    reportRejection(reporter, 'playlist_save_rejected', {
      feature,
      address: api.urlOf(`${area}/add`),
      failureReason: playlistFailureReason(error),
      status: error instanceof ApiException ? error.statusCode : undefined,
    })
    return error
  }
}

const invalidArticle = (failure_reason: string) =>
  new ApiException('ID del artículo inválido', { statusCode: 400, data: { failure_reason } })
