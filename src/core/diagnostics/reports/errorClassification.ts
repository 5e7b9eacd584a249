import { customKeyValue } from './contextSanitising'
import type { ErrorDescriptor } from './ErrorDescriptor'
import { fatalDowngradeMarkers, nonFatalMarkers } from './errorMarkers'
import { errorStack, errorText } from './errorText'
import { firstMatchingMarker } from './serverPhrases'

/** A failure with everything that was said about it. */
interface Failure {
  readonly error: unknown
  /** The error's own stack when left out. */
  readonly stack?: string
  readonly reason?: string
  readonly keys?: Readonly<Record<string, string>>
}

/** Where native views are placed and moved on the screen. */
const VIEW_LAYOUT_CODE = ['surfacemountingmanager', 'rctcomponentviewregistry', 'rctmountingmanager']
const VIEW_LAYOUT_FAULTS = [
  'unable to find viewstate',
  'the specified child already has a parent',
  'attempt to unmount a view which is mounted inside different view',
  'nullpointerexception',
]

const IMAGE_STREAM_CODE = 'expo-image'
const IMAGE_STREAM_CLOSED = ['stream has been disposed', 'cannot use shared object that was already released']

/** One lower-case text in which the markers are looked for. */
export function combinedErrorText({
  error,
  stack = errorStack(error),
  reason = '',
  keys = {},
}: Failure): string {
  const keyText = Object.entries(keys)
    .map(([key, value]) => `${key}: ${value}`)
    .join(', ')
  return `${errorText(error)} ${stack} ${reason} {${keyText}}`.toLowerCase()
}

/** A native view that was laid out while it was going away. */
export function isPlatformViewLayoutError(failure: Failure): boolean {
  const text = combinedErrorText(failure)
  return containsAny(text, VIEW_LAYOUT_CODE) && containsAny(text, VIEW_LAYOUT_FAULTS)
}

/** A known failure of the platform from which the app recovers by itself. */
export function isRecoverableGlobalError(failure: Failure): boolean {
  const text = combinedErrorText(failure)
  return (
    firstMatchingMarker(text, fatalDowngradeMarkers) !== undefined ||
    (text.includes('unhandled async error') &&
      text.includes(IMAGE_STREAM_CODE) &&
      containsAny(text, IMAGE_STREAM_CLOSED)) ||
    isPlatformViewLayoutError(failure)
  )
}

/** Whether a failure that its caller calls fatal really is a crash. */
export function isEffectivelyFatal(failure: Failure): boolean {
  return (
    !isRecoverableGlobalError(failure) &&
    firstMatchingMarker(combinedErrorText(failure), nonFatalMarkers) === undefined
  )
}

/** Read from the keys, because the context may override the descriptor's own field. */
export function hasUserVisibleImpact(descriptor: ErrorDescriptor): boolean {
  return !['none', 'degraded_experience'].includes(descriptor.toMap().user_impact ?? 'none')
}

/** The platform tells of a native view that was closed twice; nothing was lost. */
export function isIgnorableUnknownViewDispose(error: unknown): boolean {
  if (typeof error !== 'object' || error === null || !('code' in error)) return false
  const { code, message, userInfo } = error as { code: unknown; message?: unknown; userInfo?: unknown }
  const text = [code, message, userInfo].map(customKeyValue).join(' ').toLowerCase()
  return text.includes('unknown_view') && text.includes('dispose')
}

function containsAny(text: string, fragments: readonly string[]): boolean {
  return firstMatchingMarker(text, fragments) !== undefined
}
