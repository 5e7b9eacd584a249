import type { Environment } from '@/core/config/environment'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { type SavedArticle, savedArticlesFromJson } from './SavedArticle'

const area = 'v2/zizidedavivevevivorur/user-area/resource'

interface Needs {
  /** Asks in the reader's name. */
  api: ApiClient
  environment: Pick<Environment, 'get'>
  reporter: Pick<ErrorReporter, 'logDiagnosticEvent'>
}

/** The saved articles as the reader's account has them. */
export class SavedArticlesRepository {
  constructor(private readonly needs: Needs) {}

  async list(): Promise<SavedArticle[]> {
    const response = await this.post('', 'areaList')
    try {
      return savedArticlesFromJson(response.json())
    } catch (cause) {
      throw new ApiException(cause instanceof TypeError ? cause.message : failureMessages.format, {
        kind: 'format',
        cause,
      })
    }
  }

  async add({ id, title, url, thumbnail, lead }: SavedArticle): Promise<void> {
    try {
      await this.post('/add', 'area', { id, title, url, thumbnail, lead })
    } catch (error) {
      if (!(error instanceof ApiException) || error.statusCode !== 409) throw error
      // It was saved on another device: all is as the reader wants it.
      this.needs.reporter.logDiagnosticEvent('saved_article_save_rejected', {
        suppressionReason: 'expected_user_or_content_rejection',
        fields: {
          feature: 'saved_articles',
          failure_reason: 'saved_article_already_exists',
          http_status: 409,
        },
      })
    }
  }

  async remove(id: number): Promise<void> {
    await this.post('/delete', 'area', { resource: id })
  }

  private async post(path: string, token: ReaderCredential['token'], body?: object) {
    const address = `${this.needs.environment.get('API_AUTH') ?? ''}${area}${path}`
    const { api } = this.needs
    try {
      const credential = { server: 'API_AUTH', token, tellsWebApp: true } as const
      const response = await api.post(address, body, { credential })
      if (!response.ok) throw ApiException.forStatus(response.status)
      return response
    } catch (error) {
      api.reportFailure(address, error, { method: 'POST', feature: 'saved_articles' })
      throw error
    }
  }
}
