/** What a failure says about itself, whatever kind of value was thrown. None of this ever throws. */

export function errorName(error: unknown): string {
  if (error instanceof Error) return error.name || 'Error'
  return error === null ? 'null' : typeof error
}

/** The error's text, followed by that of its causes: the platform's own words are often in there. */
export function errorText(error: unknown, depth = 0): string {
  const text = ownText(error)
  const cause = error instanceof Error ? error.cause : undefined
  return cause === undefined || depth === 3 ? text : `${text} (${errorText(cause, depth + 1)})`
}

function ownText(error: unknown): string {
  try {
    const isPlainObject = typeof error === 'object' && error !== null && String(error) === '[object Object]'
    return isPlainObject ? JSON.stringify(error) : String(error)
  } catch {
    return 'Unprintable error'
  }
}

export function errorStack(error: unknown): string {
  return error instanceof Error && typeof error.stack === 'string' ? error.stack : ''
}

/** Without the heading that repeats the error's message. */
export function stackFrames(stack: string): string[] {
  const lines = stack.split('\n').map((line) => line.trim())
  return lines.filter((line) => line.startsWith('at ') || /@.*:\d+|:\d+:\d+\)?$/.test(line))
}
