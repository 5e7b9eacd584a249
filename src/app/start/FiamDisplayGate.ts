import { reaction } from 'mobx'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'

interface GateNeeds {
  suppress(isSuppressed: boolean): Promise<unknown>
  config: Pick<RemoteConfigService, 'getFlag' | 'getString' | 'lastFetchStatus' | 'lastFetchTime'>
  reporter: Pick<ErrorReporter, 'setCustomKeys' | 'logDiagnosticEvent' | 'recordError'>
  /** Of the window, in points. */
  width(): number
}

/** Whether the analytics project may lay messages over the app: the newsroom decides, for tablets apart. */
export class FiamDisplayGate {
  private lastAppliedSuppression: boolean | undefined

  constructor(private readonly needs: GateNeeds) {}

  async initialize(): Promise<void> {
    const { reporter } = this.needs
    reporter.logDiagnosticEvent('fiam_initialize', { fields: this.decide() })
    // The app starts with what was published on the last visit: the newsroom's newest word may come a moment later.
    reaction(
      () => this.decide().should_suppress,
      () => void this.apply('remote_config_changed'),
    )
    await this.apply('initialize')
  }

  /** Again when something else is published, when the window has changed its size, and when the reader comes back. */
  async apply(source: string): Promise<void> {
    const { reporter, suppress } = this.needs
    const decision = this.decide()
    const { should_suppress } = decision
    void reporter.setCustomKeys(keysOf(decision))
    if (should_suppress === this.lastAppliedSuppression) return
    const before = this.lastAppliedSuppression
    this.lastAppliedSuppression = should_suppress
    try {
      await suppress(should_suppress)
      void reporter.setCustomKeys({ fiam_last_policy_source: source })
      reporter.logDiagnosticEvent('fiam_display_policy_changed', { fields: { ...decision, source } })
    } catch (error) {
      // The next time it is tried again.
      this.lastAppliedSuppression = before
      const descriptor = new ErrorDescriptor({
        feature: 'firebase_in_app_messaging',
        action: `set_messages_suppressed:${source}`,
        originLayer: 'app_data',
        isRecovered: true,
        userImpact: 'none',
        failureReason: 'fiam_policy_sync_failed',
        recoveryState: 'recovered_with_fallback',
        owner: 'sdk',
        severity: 'P4',
      })
      await reporter.recordError(error, descriptor, { reason: 'fiam_set_messages_suppressed_failed' })
    }
  }

  private decide() {
    const { config, width } = this.needs
    const global_enabled = config.getFlag('firebase_in_app_enabled')
    const tablet_enabled = config.getFlag('firebase_in_app_enabled_on_tablet')
    const logicalWidth = width()
    const is_tablet = logicalWidth >= 600
    const isForbiddenHere = is_tablet && !tablet_enabled
    return {
      global_enabled,
      tablet_enabled,
      remote_config_fetch_status: String(config.lastFetchStatus ?? 'unknown'),
      remote_config_values_available: config.getString('chatbot_suggestions') !== '',
      remote_config_last_fetch: config.lastFetchTime ? new Date(config.lastFetchTime).toISOString() : '',
      logical_width: logicalWidth.toFixed(1),
      is_tablet,
      should_suppress: !global_enabled || isForbiddenHere,
      suppression_reason: !global_enabled
        ? 'firebase_in_app_disabled'
        : isForbiddenHere
          ? 'tablet_disabled'
          : 'allowed',
    }
  }
}

const keysOf = (decision: ReturnType<FiamDisplayGate['decide']>) => ({
  fiam_global_enabled: String(decision.global_enabled),
  fiam_tablet_enabled: String(decision.tablet_enabled),
  fiam_rc_fetch_status: decision.remote_config_fetch_status,
  fiam_rc_values_available: String(decision.remote_config_values_available),
  fiam_rc_last_fetch: decision.remote_config_last_fetch,
  fiam_device_class: decision.is_tablet ? 'tablet' : 'phone',
  fiam_logical_width: decision.logical_width,
  fiam_should_suppress: String(decision.should_suppress),
  fiam_suppression_reason: decision.suppression_reason,
})
