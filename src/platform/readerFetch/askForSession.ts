/**
 * What the newsroom knows of a session that this browser may have forgotten: Safari deletes what scripts have kept after
 * a week without a visit, and leaves the cookie.
 */
export async function askForSession(): Promise<unknown> {
  const answer = await fetch('/session/kept')
  return answer.ok ? answer.json() : undefined
}
