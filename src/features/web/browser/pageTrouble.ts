import type { ErrorDescriptorFields } from '@/core/diagnostics/reports/ErrorDescriptor'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import type { PageError } from '@/ui/webPage/PageError'

interface PageTrouble {
  action: 'http_error' | 'load_error'
  descriptor: Omit<ErrorDescriptorFields, 'feature'>
  fields: Readonly<Record<string, unknown>>
}

/** What reports say of a page that its reader waits for in vain, or that lacks a file of its own. */
export function pageTrouble(error: PageError, address: string | undefined): PageTrouble {
  const { isFile } = error
  const action = error.kind === 'status' ? 'http_error' : 'load_error'
  return {
    action,
    descriptor: {
      action,
      originLayer: 'app_ui',
      // A file by its own address, for whoever has to mend it: reports of the page itself name the page.
      endpointTemplate: endpointTemplateOf(isFile ? error.address : address),
      httpStatus: error.status,
      failureReason: `webview_${isFile ? 'subresource' : 'main_frame'}_${action}`,
      isRecovered: isFile,
      userImpact: isFile ? 'none' : 'content_not_loaded',
      recoveryState: isFile ? 'not_applicable' : 'user_retry_required',
      owner: 'content',
      severity: isFile ? 'P5' : 'P3',
    },
    fields: {
      is_main_frame: !isFile,
      ...(error.kind === 'status' && { reason_phrase: error.phrase || 'n/a' }),
      webview_error_type: error.kind,
      webview_error_description: error.message,
    },
  }
}
