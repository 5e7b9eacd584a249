import type { ErrorDescriptor } from './ErrorDescriptor'
import { errorName, stackFrames } from './errorText'
import { hashSha256Hex } from './hashSha256Hex'

/** Lines of the platform's own code say nothing about which failure this is. */
const PLATFORM_LINES = [
  '[native code]',
  '(native)',
  '(<anonymous>)',
  'internalbytecode.js',
  'node:internal',
  'node_modules/react-native/',
  'node_modules/react-native-web/',
  'node_modules/react/',
  'node_modules/react-dom/',
  'node_modules/scheduler/',
  'node_modules/@react-native-firebase/',
]

interface FingerprintedFailure {
  readonly descriptor: ErrorDescriptor
  readonly error: unknown
  readonly reason: string
  readonly stack: string
}

/** The same text for every occurrence of one failure, whatever ids and numbers it mentions. */
export function fingerprintOf({ descriptor, error, reason, stack }: FingerprintedFailure): string {
  const keys = descriptor.toMap()
  const parts = [
    errorName(error),
    normalisedReason(reason),
    firstAppStackLine(stack),
    descriptor.fields.feature,
    descriptor.fields.originLayer,
    descriptor.fields.action,
    keys.vehicle_surface || keys.surface,
    keys.vehicle_source || keys.source,
    keys.failure_reason,
    keys.user_impact,
    keys.recovery_state,
    keys.owner,
    keys.severity,
    descriptor.fields.endpointTemplate,
    statusBucket(descriptor.fields.httpStatus),
  ]
  return hashSha256Hex(
    parts
      .map((part) => part ?? '')
      .join('|')
      .toLowerCase(),
  )
}

function normalisedReason(reason: string): string {
  return reason
    .toLowerCase()
    .replace(/[0-9a-f]{8,}/g, ':id')
    .replace(/\b\d+\b/g, ':n')
    .replace(/\s+/g, ' ')
    .trim()
}

export function firstAppStackLine(stack: string): string {
  const frames = stackFrames(stack)
  const appFrame = frames.find((frame) => !PLATFORM_LINES.some((mark) => frame.toLowerCase().includes(mark)))
  return (appFrame ?? frames[0] ?? 'no_stack').slice(0, 250)
}

function statusBucket(status: number | undefined): string {
  if (status === undefined) return ''
  return status >= 500 ? '5xx' : String(status)
}
