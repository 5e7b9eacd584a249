import type { PageFault } from './PageError'

/** What the web views' own codes mean; those of Android are above -100, those of iOS below. */
export function phoneFault(code: number, description: string): PageFault {
  const isCircle = code === -9 || code === -1007 || /TOO_MANY_REDIRECTS/i.test(description)
  if (isCircle) return 'redirects'
  const isUntrusted =
    code === -11 || code >= 0 || (code <= -1200 && code >= -1206) || /SSL|CERT/i.test(description)
  return isUntrusted ? 'untrusted' : 'unreachable'
}
