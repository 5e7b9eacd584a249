import { log } from '@/core/diagnostics/log'
import {
  ErrorDescriptor,
  type ErrorRecoveryState,
  type ErrorSeverity,
} from '@/core/diagnostics/reports/ErrorDescriptor'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { hashSha256Hex } from '@/core/diagnostics/reports/hashSha256Hex'
import { localIsoText } from '@/core/time/localIsoText'
import type { PushSubscription } from '@/platform/push/PushService'

type Fields = Readonly<Record<string, unknown>>

interface Anomaly {
  data?: Fields
  recovery?: ErrorRecoveryState
  priority?: ErrorSeverity
}

interface DeviceState {
  optedIn?: boolean
  permission?: boolean
  subscriptionId?: string
  platform?: string
  appId?: string
  externalUserId?: string
}

const origin = { feature: 'push_notifications', originLayer: 'app_domain' } as const
const secret = /token|authorization|cookie|email/
const identifying = /external|subscription|notification|app_id|^appid$/

/** What happens to notifications, for us to see afterwards. Nobody can be recognised in it, and it never fails. */
export class PushDiagnostics {
  constructor(
    private readonly reporter: Pick<ErrorReporter, 'logDiagnosticEvent' | 'recordError' | 'setCustomKeys'>,
    readonly platform: string,
  ) {}

  recordOneSignalBreadcrumb(event: string, data: Fields = {}, action = event) {
    try {
      this.reporter.logDiagnosticEvent(`onesignal_${event}`, {
        descriptor: new ErrorDescriptor({ ...origin, action }),
        fields: sanitizeOneSignalFields(data),
      })
    } catch (error) {
      log.debug(`[OneSignalCrashlytics] breadcrumb failed event=${event} error=${error}`)
    }
  }

  recordOneSignalAnomaly(action: string, error: unknown, { data = {}, recovery, priority }: Anomaly = {}) {
    this.recordOneSignalBreadcrumb(`${action}_anomaly`, data, action)
    const descriptor = new ErrorDescriptor({
      ...origin,
      action,
      userImpact: 'degraded_experience',
      recoveryState: recovery ?? 'not_applicable',
      owner: 'sdk',
      severity: priority ?? 'P3',
      context: sanitizeOneSignalFields(data),
    })
    void this.reporter.recordError(error, descriptor, { reason: `onesignal_${action}` })
  }

  /** Until the next start nobody gets a notification. */
  recordStartFailure(action: string, error: unknown, appId: string | undefined) {
    const data = { platform: this.platform, app_id: appId }
    this.recordOneSignalAnomaly(action, error, { data, recovery: 'not_recovered', priority: 'P2' })
  }

  /** Every later report tells how notifications reach this device. */
  setOneSignalCrashlyticsKeys(state: DeviceState) {
    const keys = {
      onesignal_external_id_hash: hashOneSignalId(state.externalUserId),
      onesignal_subscription_hash: hashOneSignalId(state.subscriptionId),
      onesignal_app_id_hash: hashOneSignalId(state.appId),
      onesignal_platform: state.platform,
      onesignal_permission: state.permission?.toString(),
      onesignal_opted_in: state.optedIn?.toString(),
    }
    const present = Object.entries(keys).filter((entry): entry is [string, string] => Boolean(entry[1]))
    if (present.length > 0) void this.reporter.setCustomKeys(Object.fromEntries(present))
  }

  /** Notifications go to this reader from now on. Reports know them by the same pseudonym. */
  noteReader(externalUserId: string, occasion: 'login' | 'refresh') {
    this.setOneSignalCrashlyticsKeys({ externalUserId })
    void this.reporter.setCustomKeys({
      onesignal_external_user_id: externalUserId,
      [`onesignal_${occasion}_timestamp`]: localIsoText(Date.now()),
    })
  }

  /** Nothing of whoever leaves stays in later reports, but for when that was. */
  forgetReader() {
    this.recordOneSignalBreadcrumb('logout')
    void this.reporter.setCustomKeys({
      onesignal_external_id_hash: '',
      onesignal_external_user_id: '',
      onesignal_login_type: '',
      onesignal_logout_timestamp: localIsoText(Date.now()),
    })
  }
}

/** In a report, two of the same are known as the same, and nobody by them. */
function hashOneSignalId(id = ''): string {
  return id.trim() && hashSha256Hex(id.trim()).slice(0, 16)
}

/** Without tokens and addresses, identifiers only as hashes, and nothing longer than 180 characters. */
export function sanitizeOneSignalFields(data: Fields): Record<string, string> {
  const fields: Record<string, string> = {}
  for (const [written, value] of Object.entries(data)) {
    const key = written.trim()
    const name = key.toLowerCase()
    if (key === '' || value == null || secret.test(name)) continue
    if (!identifying.test(name)) fields[key] = String(value).slice(0, 180)
    else if (String(value).trim()) fields[`${key}_hash`] = hashOneSignalId(String(value))
  }
  return fields
}

export const subscriptionStatus = ({ isOptedIn, id, token }: PushSubscription) => ({
  opted_in: isOptedIn,
  has_subscription_id: id.trim() !== '',
  has_push_token: token.trim() !== '',
})

export const isSubscriptionReady = ({ isOptedIn, id, token }: PushSubscription) =>
  isOptedIn && id.trim() !== '' && token.trim() !== ''
