import type { UncaughtErrorListener } from '@/platform/crashReports/UncaughtErrorListener'
import { log } from '../log'
import type { StartupSession } from '../startup/StartupSession'
import { ErrorDescriptor } from './ErrorDescriptor'
import type { ErrorReporter } from './ErrorReporter'
import {
  combinedErrorText,
  isIgnorableUnknownViewDispose,
  isRecoverableGlobalError,
} from './errorClassification'
import { nonFatalMarkers } from './errorMarkers'
import { firstMatchingMarker } from './serverPhrases'

/** A failure while a screen was being built or drawn. */
interface RenderError {
  readonly error: unknown
  /** What was being done: "while building the home". */
  readonly context?: string
  /** The page on which it happened. */
  readonly screen?: string
  /** The components around it, innermost first. */
  readonly componentStack?: string
}

const uncaughtError = new ErrorDescriptor({
  feature: 'global_error_handler',
  action: 'platform_dispatcher',
  originLayer: 'global_handler',
  userImpact: 'app_crash',
  recoveryState: 'not_recovered',
  owner: 'app',
  severity: 'P0',
})

const recoverableAsyncError = new ErrorDescriptor({
  feature: 'app_bootstrap',
  action: 'run_zoned_guarded',
  originLayer: 'global_handler',
  isRecovered: true,
  userImpact: 'degraded_experience',
  recoveryState: 'recovered_with_fallback',
  owner: 'platform',
  severity: 'P3',
  reportPolicy: 'breadcrumb_only',
  suppressionReason: 'recoverable_global_async_error',
})

const unrecoverableAsyncError = new ErrorDescriptor({
  feature: 'app_bootstrap',
  action: 'run_zoned_guarded',
  originLayer: 'global_handler',
  userImpact: 'startup_failed',
  recoveryState: 'not_recovered',
  owner: 'app',
  severity: 'P0',
})

/** "AppText < SharedByline < ArticleBody": what was being drawn, and as a part of what. */
const componentsIn = (stack: string) =>
  Array.from(stack.matchAll(/^\s*(?:at )?([\w$.]+)/gm), ([, name]) => name).join(' < ')

/** Catches what no feature has caught. None of these handlers ever throws. */
export class GlobalErrorHandlers implements UncaughtErrorListener {
  /** `elapsedMs` is the time since the launch. */
  constructor(
    private readonly reporter: ErrorReporter,
    private readonly startup: StartupSession,
    private readonly elapsedMs: () => number,
  ) {}

  onError = (error: unknown): void => {
    if (isIgnorableUnknownViewDispose(error)) return
    void this.reporter.recordError(error, uncaughtError, { reason: 'Uncaught error', fatal: true })
  }

  onRejection = (error: unknown): void => {
    if (isIgnorableUnknownViewDispose(error)) {
      log.debug(`[WEBVIEW] Ignorando dispose duplicado de PlatformView: ${error}`)
      return
    }
    const reason = 'Unhandled async error'
    const isRecoverable = isRecoverableGlobalError({ error, reason })
    if (!isRecoverable) void this.startup.markFailed(this.elapsedMs())
    const descriptor = isRecoverable ? recoverableAsyncError : unrecoverableAsyncError
    void this.reporter.recordError(error, descriptor, { reason, fatal: !isRecoverable })
  }

  /** For the boundary around the screens; trouble of network and platform leaves no trace at all. */
  onRenderError = ({ error, context, screen, componentStack = '' }: RenderError): void => {
    if (isIgnorableUnknownViewDispose(error)) return
    const failure = { error, keys: { exception_as_string: componentStack }, reason: context }
    if (firstMatchingMarker(combinedErrorText(failure), nonFatalMarkers)) return

    const fatal = !isRecoverableGlobalError(failure)
    const descriptor = new ErrorDescriptor({
      feature: 'global_error_handler',
      action: 'app_error',
      originLayer: 'global_handler',
      userImpact: fatal ? 'app_crash' : 'degraded_experience',
      recoveryState: 'not_recovered',
      owner: 'app',
      severity: fatal ? 'P0' : 'P2',
      screen,
      context: { components: componentsIn(componentStack) },
    })
    void this.reporter.recordError(error, descriptor, { reason: context ?? 'Render error', fatal })
  }
}
