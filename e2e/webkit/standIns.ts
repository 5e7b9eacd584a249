import type { BrowserContext, BrowserContextOptions, Page } from 'playwright-core'
import type { Untyped } from './Line'

/** Requests fail, and pages are told. */
export async function cutNetwork(context: BrowserContext, isOffline: boolean) {
  if (isOffline) await context.route('**', fail)
  else await context.unroute('**', fail)
  const tell = (isOnline: boolean) => {
    Object.defineProperty(navigator, 'onLine', { configurable: true, get: () => isOnline })
    dispatchEvent(new Event(isOnline ? 'online' : 'offline'))
  }
  const frames = context.pages().flatMap((page) => page.frames())
  // Some may be leaving.
  for (const frame of frames) await frame.evaluate(tell, !isOffline).catch(() => {})
}
const fail = (route: { abort(): Promise<void> }) => route.abort()

/** What the reader has allowed, and where they are: the browser itself would ask, and nobody could answer. */
export async function allow(context: BrowserContext, permissions: string[], place?: Geolocation) {
  const answer = ([names, coords]: [string[], Geolocation?]) => {
    const has = (name: string) => names.includes(name)
    if (has('notifications') && 'Notification' in window) {
      Object.defineProperty(Notification, 'permission', { configurable: true, get: () => 'granted' })
      Notification.requestPermission = async () => 'granted'
    }
    const locate = (tell: PositionCallback, fail?: PositionErrorCallback) => {
      const denied = { code: 1, PERMISSION_DENIED: 1, message: 'User denied Geolocation' }
      const found = { coords: { accuracy: 10, ...coords }, timestamp: Date.now() }
      setTimeout(() => (has('geolocation') && coords ? tell(found as never) : fail?.(denied as never)))
      return 0
    }
    const { permissions } = navigator
    if (permissions) {
      // Whoever has asked before hears of it.
      const { told = new Map() } = window as { told?: Map<PermissionStatus, string> }
      Object.assign(window, { told })
      for (const [status, name] of told) {
        if (!has(name) || status.state === 'granted') continue
        Object.defineProperty(status, 'state', { value: 'granted' })
        status.onchange?.(new Event('change'))
      }
      const query = permissions.query.bind(permissions)
      permissions.query = async (wish) => {
        const status = has(wish.name) ? ({ state: 'granted' } as PermissionStatus) : await query(wish)
        told.set(status, wish.name)
        return status
      }
    }
    if (navigator.geolocation)
      Object.assign(navigator.geolocation, { getCurrentPosition: locate, watchPosition: locate })
  }
  const answers: [string[], Geolocation?] = [permissions, place]
  await context.addInitScript(answer, answers)
  for (const page of context.pages()) await page.evaluate(answer, answers)
}
type Geolocation = BrowserContextOptions['geolocation']

/** The few orders of Chromium's that journeys use: fingers, made up by a script, and answers that are asked for anew. */
export function orders(page: Page, delegate: Untyped) {
  const known: Record<string, (params: Untyped) => Promise<unknown>> = {
    'Page.enable': async () => {},
    'Network.enable': async () => {},
    'Network.setCacheDisabled': () =>
      delegate._session.send('Network.setResourceCachingDisabled', { disabled: true }),
    'Input.dispatchTouchEvent': (params) => page.evaluate(touch, params),
  }
  return {
    on() {},
    once() {},
    async send(order: string, params: unknown) {
      if (!known[order]) throw new Error(`WebKit has no ${order}`)
      await known[order](params)
    },
  }
}

interface Finger {
  identifier: number
  target: Element
  clientX: number
  clientY: number
}

function touch({
  type,
  touchPoints,
}: {
  type: string
  touchPoints: { x: number; y: number; id?: number }[]
}) {
  const before: Finger[] = (window as { fingers?: Finger[] }).fingers ?? []
  const touches = touchPoints.map(({ x, y, id = 0 }) => {
    const target =
      before.find(({ identifier }) => identifier === id)?.target ?? document.elementFromPoint(x, y)!
    return { identifier: id, target, clientX: x, clientY: y, pageX: x, pageY: y, screenX: x, screenY: y }
  })
  const gone = before.filter((finger) => !touches.some(({ identifier }) => identifier === finger.identifier))
  const changedTouches = type === 'touchEnd' ? gone : touches
  const event = new Event(type.toLowerCase(), { bubbles: true, cancelable: true, composed: true })
  Object.assign(event, { touches, targetTouches: touches, changedTouches })
  Object.assign(window, { fingers: touches })
  changedTouches[0]?.target.dispatchEvent(event)
}
