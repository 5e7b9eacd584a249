import { errorText } from '@/core/diagnostics/reports/errorText'
import { ApiException, type ApiFailureKind } from './ApiException'

const kindNames: Partial<Record<ApiFailureKind, string>> = {
  connection: 'SocketException',
  timeout: 'TimeoutException',
  format: 'FormatException',
  cancelled: 'Cancelled',
}

/** What `fetch` says on phones, in Chromium, Safari, Firefox and Node when a server cannot be reached. */
const unreachablePhrases = [
  'network request failed',
  'failed to fetch',
  'load failed',
  'networkerror when attempting to fetch',
  'fetch failed',
]

/**
 * A failure in words that do not depend on the platform. The rules that sort failures look for these
 * words, and dashboards group by them; the reader's Spanish message would tell neither anything.
 */
export function technicalText(error: unknown): string {
  if (error instanceof ApiException) {
    const name = kindNames[error.kind]
    return name ? `${name}: ${errorText(error)}` : errorText(error)
  }
  if (error instanceof SyntaxError) return `FormatException: ${error.message}`
  const text = errorText(error)
  return isUnreachable(text) ? `SocketException: ${text}` : text
}

function isUnreachable(text: string) {
  const words = text.toLowerCase()
  return unreachablePhrases.some((phrase) => words.includes(phrase))
}

export function containsAny(text: string, phrases: readonly string[]): boolean {
  return phrases.some((phrase) => text.includes(phrase))
}
