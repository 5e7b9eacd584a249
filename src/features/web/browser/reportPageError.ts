import { log } from '@/core/diagnostics/log'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { PageError } from '@/ui/webPage/PageError'
import { sanitizeUrlForLog } from '../rules/logAddress'
import type { WebServices } from '../WebScope'
import { pageTrouble } from './pageTrouble'

export type PageFeature = 'render_webview' | 'article_webview' | 'search_webview' | 'game_webview'

export function reportPageError(
  reporter: WebServices['reporter'],
  feature: PageFeature,
  error: PageError,
  address: string,
  told: Readonly<Record<string, string>> = {},
) {
  const { action, descriptor, fields } = pageTrouble(error, address)
  log.debug(`[${feature}] ${error.message} on ${sanitizeUrlForLog(address)}`)
  reporter.logDiagnosticEvent(`${feature}_${action}`, {
    descriptor: new ErrorDescriptor({ feature, ...descriptor }),
    fields: { webview_content_type: feature, ...fields, ...told },
  })
}
