import type { Environment } from '@/core/config/environment'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { reportRejection } from '@/core/network/failures/reportRejection'
import { type SavedArticle, savedArticlesFromJson } from './SavedArticle'

const feature = 'saved_articles'
const area = 'v2/zizidedavivevevivorur/user-area/resource'

const credential = { server: 'API_AUTH', token: 'area', tellsWebApp: true } as const
const listCredential = { ...credential, token: 'areaList' } as const

interface Needs {
  /** Asks in the reader's name. */
  api: ApiClient
  environment: Pick<Environment, 'get'>
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
}

/** The saved articles as the reader's account has them. */
export class SavedArticlesRepository {
  constructor(private readonly needs: Needs) {}

  list(): Promise<SavedArticle[]> {
    return this.needs.api.postJson(this.addressOf(''), undefined, savedArticlesFromJson, {
      feature,
      credential: listCredential,
    })
  }

  async add({ id, title, url, thumbnail, lead }: SavedArticle): Promise<void> {
    const address = this.addressOf('/add')
    const body = { id, title, url, thumbnail, lead }
    try {
      await this.post(address, body, [400, 409])
    } catch (error) {
      const status = error instanceof ApiException ? error.statusCode : undefined
      if (status !== 400 && status !== 409) throw error
      const isSavedElsewhere = status === 409
      reportRejection(this.needs.reporter, 'saved_article_save_rejected', {
        feature,
        address,
        failureReason: isSavedElsewhere ? 'saved_article_already_exists' : 'saved_article_expected_rejection',
        status,
      })
      // What another device has saved is as the reader wants it.
      if (!isSavedElsewhere) throw error
    }
  }

  async remove(id: number): Promise<void> {
    await this.post(this.addressOf('/delete'), { resource: id })
  }

  private post(address: string, body: object, expected?: readonly number[]): Promise<void> {
    return this.needs.api.postJson(address, body, undefined, { feature, credential, expected })
  }

  private addressOf(path: string): string {
    return `${this.needs.environment.get('API_AUTH') ?? ''}${area}${path}`
  }
}
