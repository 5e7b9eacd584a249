import type { Answer, Call } from './page/callHandler'
import type { WebPageProps } from './WebPageProps'

/** App's side of `callHandler`. Other scripts of the page send messages too: those are nobody's. */
export async function answerCall(
  message: unknown,
  handlers: WebPageProps['handlers'],
): Promise<Answer | undefined> {
  const call = readCall(message)
  if (!call) return undefined
  const handler = Object.hasOwn(handlers ?? {}, call.handler) ? handlers?.[call.handler] : undefined
  try {
    if (!handler) throw new Error(`Nobody handles "${call.handler}"`)
    return { answerTo: call.id, value: await (handler as (...args: unknown[]) => unknown)(...call.args) }
  } catch (error) {
    return { answerTo: call.id, error: error instanceof Error ? error.message : String(error) }
  }
}

function readCall(message: unknown): Call | undefined {
  if (typeof message !== 'string') return undefined
  try {
    const call = JSON.parse(message) as Partial<Call> | null
    const isCall =
      typeof call?.handler === 'string' && typeof call.id === 'string' && Array.isArray(call.args)
    return isCall ? (call as Call) : undefined
  } catch {
    return undefined
  }
}
