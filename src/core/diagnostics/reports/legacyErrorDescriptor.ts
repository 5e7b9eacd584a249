import { contextKeyValues, normaliseRequestId } from './contextSanitising'
import {
  ErrorDescriptor,
  ErrorOriginLayer,
  ErrorOwner,
  ErrorRecoveryState,
  ErrorReportPolicy,
  ErrorSeverity,
  ErrorUserImpact,
} from './ErrorDescriptor'
import { endpointTemplateOf } from './endpointTemplate'
import { parseEnumText } from './enumText'

/** A descriptor from the loosely typed maps with which older code of the features reports. */
export function fromLegacyMap(map: Readonly<Record<string, unknown>>): ErrorDescriptor {
  const first = (...keys: string[]) =>
    keys.map((key) => map[key]).find((value) => value !== undefined && value !== null)
  const text = (...keys: string[]) => {
    const value = first(...keys)
    return value === undefined ? undefined : String(value)
  }
  const layer = text('origin_layer', 'originLayer')?.trim().toLowerCase()

  return new ErrorDescriptor({
    feature: text('feature')?.trim() || 'legacy',
    originLayer: Object.values(ErrorOriginLayer).find((wire) => wire === layer) ?? ErrorOriginLayer.domain,
    screen: text('screen'),
    action: text('action'),
    endpointTemplate: endpointTemplateOf(text('endpoint_template', 'api_url')),
    httpStatus: wholeNumber(first('http_status', 'api_status_code')),
    requestId: normaliseRequestId(text('request_id', 'requestId')),
    isRecovered: truthValue(first('is_recovered', 'isRecovered')),
    userImpact: parseEnumText(first('user_impact', 'userImpact'), ErrorUserImpact),
    failureReason: text('failure_reason', 'failureReason'),
    recoveryState: parseEnumText(first('recovery_state', 'recoveryState'), ErrorRecoveryState),
    owner: parseEnumText(first('owner'), ErrorOwner),
    severity: parseEnumText(first('severity'), ErrorSeverity),
    reportPolicy: parseEnumText(first('report_policy', 'reportPolicy'), ErrorReportPolicy),
    suppressionReason: text('suppression_reason', 'suppressionReason'),
    context: contextKeyValues(map),
  })
}

function wholeNumber(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? Math.trunc(value) : undefined
  const text = String(value ?? '').trim()
  return /^[+-]?\d+$/.test(text) ? Number(text) : undefined
}

function truthValue(value: unknown): boolean | undefined {
  if (typeof value === 'boolean') return value
  const text = String(value ?? '')
    .trim()
    .toLowerCase()
  return text === 'true' ? true : text === 'false' ? false : undefined
}
