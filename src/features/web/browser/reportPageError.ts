import { log } from '@/core/diagnostics/log'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import type { PageError } from '@/ui/webPage/PageError'
import { sanitizeUrlForLog } from '../rules/logAddress'
import type { WebServices } from '../WebScope'

export type PageFeature = 'render_webview' | 'article_webview' | 'search_webview' | 'game_webview'

/** A page that a reader waits for in vain. */
export function reportPageError(
  reporter: WebServices['reporter'],
  feature: PageFeature,
  error: PageError,
  address: string,
  fields: Readonly<Record<string, string>> = {},
) {
  const isAnswer = error.kind === 'status'
  const action = isAnswer ? 'http_error' : 'load_error'
  log.debug(`[${feature}] ${error.message} on ${sanitizeUrlForLog(address)}`)
  reporter.logDiagnosticEvent(`${feature}_${action}`, {
    descriptor: new ErrorDescriptor({
      feature,
      action,
      originLayer: 'app_ui',
      endpointTemplate: endpointTemplateOf(address),
      httpStatus: error.status,
      failureReason: `webview_main_frame_${action}`,
      userImpact: 'content_not_loaded',
      recoveryState: 'user_retry_required',
      owner: 'content',
      severity: 'P3',
    }),
    fields: {
      webview_content_type: feature,
      webview_error_type: error.kind,
      webview_error_description: error.message,
      ...fields,
    },
  })
}
