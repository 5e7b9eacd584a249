import { ErrorDescriptor, type ErrorDescriptorFields } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { endpointTemplateOf } from '@/core/diagnostics/reports/endpointTemplate'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import type { EmbeddedHtmlController } from '@/features/embeds/model/EmbeddedHtmlController'
import { pageTrouble } from '@/features/web/browser/pageTrouble'
import type { PageError } from '@/ui/webPage/PageError'
import type { FreeHtmlSource } from './freeHtmlSources'

type Reporter = Pick<ErrorReporter, 'logDiagnosticEvent'>

/** The editors' piece isn't there, or lacks a file of its own. */
export function reportFreeHtmlError(reporter: Reporter, source: FreeHtmlSource, error: PageError) {
  const { action, descriptor, fields } = pageTrouble(error, 'address' in source ? source.address : undefined)
  report(reporter, source, action, { ...descriptor, fields })
}

/** It doesn't say how high it is. */
export function reportFreeHtmlUnmeasured(
  reporter: Reporter,
  source: FreeHtmlSource,
  controller: EmbeddedHtmlController,
) {
  report(reporter, source, 'height_probe_fallback', {
    failureReason: 'webview_height_probe_timeout',
    userImpact: 'degraded_experience',
    recoveryState: 'recovered_with_fallback',
    severity: 'P5',
    fields: {
      has_measured_height: controller.hasMeasuredHeight,
      show_expand_fallback: controller.showExpandFallback,
      is_expanded: controller.isExpanded,
    },
  })
}

type Trouble = Partial<ErrorDescriptorFields> & { fields: Readonly<Record<string, unknown>> }

function report(reporter: Reporter, source: FreeHtmlSource, action: string, trouble: Trouble) {
  const { fields, ...kind } = trouble
  reporter.logDiagnosticEvent(`free_html_${action}`, {
    descriptor: new ErrorDescriptor({
      feature: 'webview_free_html',
      action,
      originLayer: 'app_ui',
      owner: 'content',
      endpointTemplate: 'address' in source ? endpointTemplateOf(source.address) : undefined,
      ...kind,
      // The front page goes on without it.
      isRecovered: true,
    }),
    fields: {
      source_hash: hashSha256Hex(source.key).slice(0, 32),
      source_type: 'html' in source ? 'inline_html' : 'url',
      webview_content_type: 'home_free_html',
      ...fields,
    },
  })
}
