import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import {
  isExpectedPlaylistRejection,
  playlistFailureReason,
} from '@/core/network/failures/playlistRejections'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import type { MigrationMarks } from './MigrationMarks'
import { type SavedAudio, savedAudiosFromJson } from './SavedAudio'

const area = 'v2/zizidedavivevevivorur/user-area/resource'
const ofAudios = '?type=audio'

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
    await this.post(`/delete${ofAudios}`, 'area', { resource: id })
  }

  private async fetchPlaylist(query: string): Promise<SavedAudio[]> {
    const address = area + query
    const { api, articleUrlOf } = this.needs
    const response = await this.post(query, 'areaList')
    try {
      return savedAudiosFromJson(response.json()).map((audio) => ({
        ...audio,
        url: audio.url || articleUrlOf(audio.id),
      }))
    } catch (error) {
      api.reportFailure(address, error, { method: 'POST', feature: 'playlist' })
      throw error
    }
  }

  private async add({ id, title, url, thumbnail }: SavedAudio): Promise<void> {
    if (!Number.isSafeInteger(id) || id <= 0) throw this.noteRejection(invalidArticle())
    const body = {
      id,
      title: title || 'Audio sin título',
      url: url || this.needs.articleUrlOf(id),
      thumbnail,
      lead: title || 'Audio de Kovarelo',
      type: 'audio',
    }
    try {
      await this.post('/add', 'area', body)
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
      const earlier = await this.fetchPlaylist('')
      // The failure of one is recorded, and costs the reader that one.
      for (const audio of earlier) await this.add(audio).catch(() => {})
      const migrated = earlier.length > 0 ? await this.fetchPlaylist(ofAudios) : []
      if (migrated.length > 0 || earlier.length === 0) migrations.close()
      return migrated.length > 0 ? migrated : earlier
    } catch {
      return []
    }
  }

  private async post(path: string, token: ReaderCredential['token'], body?: object) {
    const { api } = this.needs
    const address = area + path
    try {
      const credential = { server: 'API_AUTH', token, tellsWebApp: true } as const
      const response = await api.post(address, body, { credential })
      if (!response.ok) throw ApiException.forStatus(response.status)
      return response
    } catch (error) {
      const isExpected = path === '/add' && isExpectedPlaylistRejection(error)
      api.reportFailure(address, error, {
        method: 'POST',
        feature: 'playlist',
        recovered: isExpected,
        report: !isExpected,
      })
      throw error
    }
  }

  private noteRejection(error: unknown): unknown {
    this.needs.reporter.logDiagnosticEvent('playlist_save_rejected', {
      suppressionReason: 'expected_user_or_content_rejection',
      fields: {
        feature: 'playlist',
        endpoint_template: `${area}/add`,
        failure_reason: playlistFailureReason(error),
        is_recovered: true,
        recovery_state: 'user_retry_required',
        user_impact: 'degraded_experience',
        owner: 'user',
        severity: 'P4',
        ...(error instanceof ApiException && error.statusCode && { http_status: error.statusCode }),
      },
    })
    return error
  }
}

const invalidArticle = () =>
  new ApiException('ID del artículo inválido', {
    statusCode: 400,
    data: { failure_reason: 'invalid_playlist_resource' },
  })
