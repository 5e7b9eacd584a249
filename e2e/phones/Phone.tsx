import { runInThisContext } from 'node:vm'
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AppState, DeviceEventEmitter, Dimensions, Platform, StyleSheet } from 'react-native'
import { App } from '@/app/App'
import { featureScreens } from '@/app/features/featureScreens'
import { latePieces } from '@/app/screens/latePieces'
import { newServices, runningServices } from '@/app/services/runningServices'
import type { Router } from '@/navigation/Router'
import { history } from '@/platform/history/history'
import * as newsroomAddress from '@/platform/newsroom/newsroomOrigin'
import { coachMarkKey } from '@/ui/coachMarks/coachMarkKey'
import { Newsroom } from '../Newsroom'
import { nativeSide } from './native/state'

type Native = (typeof screen)['container']
type What = string | RegExp

/** The machine may be busy: whatever a journey waits for gets this long, and never longer than it needs. */
const patience = 60_000
configure({ asyncUtilTimeout: patience })
jest.setTimeout(10 * patience)

// What comes later on phones is compiled here when it is first asked for. No journey should wait for that.
beforeAll(async () => {
  await import('@/app/services/LateServices')
  for (const screen of Object.values({ ...latePieces, ...featureScreens })) await screen.load()
})

// Each journey begins with a phone on which the app doesn't run.
beforeEach(() => void newServices())

/** By their first hints the device remembers whole tours. */
const knownHints = ['express_coach_mark', 'personalization_list_coach_mark_v2']

let newsroom: Newsroom | undefined
let lastJourney: string | undefined
beforeEach(async () => {
  const { currentTestName } = expect.getState()
  // The readers of a first try that failed may have anything by now.
  if (currentTestName === lastJourney) {
    await newsroom?.close()
    newsroom = undefined
  }
  lastJourney = currentTestName
})
afterEach(() => newsroom?.restore())
afterAll(async () => {
  const ended = newsroom?.close()
  newsroom = undefined
  await ended
})

/** React Native's own does nothing under Node. What is still under way at the end stays without an answer. */
const realFetch: typeof fetch = runInThisContext('fetch')
const fetchFromNewsroom: typeof fetch = (address, options) =>
  new Promise((resolve, reject) => {
    if (!newsroom) return
    const { pathname, search } = new URL(`${address}`)
    // Journeys give their orders beside the phone.
    if (!nativeSide.hasNetwork && !pathname.startsWith('/_newsroom/'))
      return reject(new TypeError('Network request failed'))
    realFetch(newsroom.origin + pathname + search, options).then(
      resolve,
      (error) => newsroom && reject(error),
    )
  })

/**
 * The whole app on a phone, with a newsroom of its own. Whatever is looked for is looked for on the page on top, as
 * the reader sees it and the screen reader hears it: by its name, its text or its placeholder.
 */
export class Phone {
  private constructor(readonly newsroom: Newsroom) {}

  /** For a reader who knows the app already; `{ at: '/' }` begins with the welcome, and a `newReader` is shown around. */
  static async open({ at = '/home', newReader = false } = {}): Promise<Phone> {
    const phone = await Phone.switchOn({ newReader })
    Object.assign(history, { openedAt: at })
    await render(<App />)
    if (at === '/home') await phone.see(/^Portada/)
    // A very busy machine may be slower than the app's patience; readers try again too.
    for (let attempt = 0; at === '/home' && nativeSide.hasNetwork && attempt < 3; attempt++) {
      // The first hint may lie over them already.
      await phone.see(/^(Última hora|Noticia|Reintentar|1\/4)/)
      if (phone.all('Reintentar').length > 0) await phone.press('Reintentar')
    }
    return phone
  }

  /** Nobody has opened the app yet. */
  static async switchOn({ newReader = false } = {}): Promise<Phone> {
    if (!newReader) for (const hint of knownHints) nativeSide.kept.set(coachMarkKey(hint), 'true')
    newsroom ??= await Newsroom.open()
    jest.spyOn(newsroomAddress, 'newsroomOrigin').mockReturnValue(newsroom.origin)
    globalThis.fetch = fetchFromNewsroom
    return new Phone(newsroom)
  }

  get services() {
    return runningServices()
  }

  get router(): Router {
    return this.services.router
  }

  /** The pages that the phone holds, by the names of their routes, the one on top last. */
  get pages(): string[] {
    return this.nativePages().map(({ props }) => props.screenId.replace(/#\d+$/, ''))
  }

  /** The phone's own view of a page, by the name of its route: the same one for as long as the page lives. */
  page(name: string): Native {
    return this.nativePages().findLast(({ props }) => props.screenId.replace(/#\d+$/, '') === name)!
  }

  /** Waits until it can be seen. */
  see(what: What): Promise<Native> {
    return this.wait(`see ${what}`, () => this.all(what)[0])
  }

  /** The reader scrolls until it comes into sight: a list makes only the rows that are near. */
  async readTo(what: What): Promise<Native> {
    const find = () => {
      const view = this.all(what)[0]
      if (!view) throw new Error()
      return view
    }
    // What has not loaded yet may come above: from the end they begin anew.
    for (let windows = 0.5; windows < 100; windows += 0.5) {
      const found = await waitFor(find, { timeout: 200 }).catch(() => undefined)
      if (found) return found
      await this.scroll(windows % 10)
    }
    return this.see(what)
  }

  /** So many windows below the beginning of whatever scrolls there. */
  async scroll(windows: number) {
    const contentOffset = { x: 0, y: windows * Dimensions.get('window').height }
    const isList = ({ type, props }: Native) => type === 'RCTScrollView' && !props.horizontal
    for (const list of seenIn(this.top, isList))
      await fireEvent.scroll(list, { nativeEvent: { contentOffset } })
  }

  /** Waits until it can't be seen any more. */
  async miss(what: What) {
    await this.wait(`get rid of ${what}`, () => this.all(what).length === 0)
  }

  /**
   * Waits until it is there and can be pressed. At a `place` of the screen, whatever lies around it is asked first, and may
   * keep the touch for itself.
   */
  async press(what: What, place?: { pageX: number; pageY: number }): Promise<void> {
    const find = () => this.all(what).find((view) => canBePressed(view) && canBeReached(view))
    await this.wait(`press ${what}`, find)
    // What was found may have been drawn anew by now, and nobody hears a press on what is gone.
    const control = find()
    if (!control) return this.press(what, place)
    if (place && isKeptBy(around(control).reverse(), place)) return
    await fireEvent.press(control, { currentTarget: { control } })
  }

  /** What the reader has before them: the sheet, dialog or menu on top, if there is one, otherwise the page. */
  get top(): Native {
    return this.layers.findLast(isOpen) ?? screen.container
  }

  /** All that can be seen now. */
  all(what: What): Native[] {
    return seenIn(this.top, (view) =>
      namesOf(view).some((name) => (typeof what === 'string' ? name === what : what.test(name))),
    )
  }

  /** What those are called that can be seen now. */
  names(what: What): string[] {
    const isWanted = (name: string) => (typeof what === 'string' ? name === what : what.test(name))
    return [...new Set(this.all(what).flatMap(namesOf).filter(isWanted))]
  }

  /** What lies over the pages, in windows or views of its own. */
  private get layers(): Native[] {
    const isLayer = ({ type }: Native) => type === 'RNSFullWindowOverlay' || type === 'Modal'
    return screen.container.queryAll(isLayer)
  }

  private wait<T>(wish: string, look: () => T | false | undefined): Promise<T> {
    const found = () => {
      const answer = look()
      if (!answer) throw new Error()
      return answer
    }
    return waitFor(found, {
      interval: 100,
      onTimeout: () => {
        const names = this.names(/\S/).join(' | ')
        return new Error(`Nobody can ${wish} on ${this.router.location}. There is:\n${names}`)
      },
    })
  }

  async type(what: What, text: string) {
    await fireEvent.changeText(await this.see(what), text)
  }

  /** Waits until these pages are there, the one on top last. */
  async isAt(...pages: string[]) {
    await waitFor(() => expect(this.pages).toEqual(pages))
  }

  /** The reader touches a link in another app, such as their mail. The first one starts the app: see `startLink`. */
  async receive(link: string) {
    // `onNewIntent` in `WebBrowserPackage.kt`.
    nativeSide.pageBeside = undefined
    await act(async () => {
      for (const listener of nativeSide.linkListeners) listener({ url: link })
    })
  }

  /** The reader leaves the app for another one, or comes back to it. */
  async become(state: 'active' | 'background') {
    Object.assign(AppState, { currentState: state })
    await act(async () => {
      for (const listener of nativeSide.stateListeners) listener(state)
    })
  }

  /** The phone needs the room: the app is gone, and `Phone.open()` starts it again. */
  async end() {
    await screen.unmount()
    nativeSide.linkListeners.length = 0
    nativeSide.stateListeners.length = 0
    // Android would hand it over again: the app's own `MainActivity` forgets it.
    nativeSide.startLink = null
    newServices()
  }

  /** Android makes another window for the running app: some setting has changed, or a link opens it from outside. */
  async remakeWindow(link: string | null = null) {
    await screen.unmount()
    nativeSide.startLink = link
    nativeSide.navigationButtons = undefined
    await render(<App />)
  }

  /** A link or a notification leads somewhere, whatever the reader is doing. */
  async jump(location: string, extra?: unknown) {
    await act(async () => this.router.push(location, extra))
  }

  /** A sheet, dialog or menu lies over the page. */
  get isCovered(): boolean {
    return this.layers.length > 0
  }

  /** As the reader of this phone does it: with the button of Android, with a swipe on iOS. */
  async goBack(way: 'arrow' | 'button' | 'swipe' = Platform.OS === 'ios' ? 'swipe' : 'button') {
    // What is on its way out still takes the touches.
    await waitFor(() => expect(this.layers.every(isOpen)).toBe(true))
    if (way === 'arrow') await this.press(/^(Volver|Cerrar menú|Cerrar)$/)
    else if (way === 'swipe') await this.swipe()
    else {
      // Android gives the button to the window on top.
      const { onRequestClose } = this.layers.at(-1)?.props ?? {}
      await act(async () =>
        onRequestClose ? onRequestClose() : DeviceEventEmitter.emit('hardwareBackPress'),
      )
    }
  }

  /** A native view tells something to the app. */
  async tell(listener: (event: object) => void, nativeEvent: object = { dismissCount: 1 }) {
    await act(async () => listener({ nativeEvent }))
  }

  /** The innermost stack that has something to go back to takes the swipe. */
  private async swipe() {
    if (this.isCovered) throw new Error('A sheet, dialog or menu lies over the page: the swipe ends there')
    const stackIn = (view: Native) => view.queryAll(({ type }) => type === 'RNSScreenStack')[0]
    const topOf = (stack: Native | undefined): Native | undefined => {
      const pages =
        stack?.queryAll(({ type, parent }) => type === 'RNSScreen' && stackOf(parent) === stack) ?? []
      const top = pages.at(-1)
      return top && (topOf(stackIn(top)) ?? (pages.length > 1 ? top : undefined))
    }
    const page = topOf(stackIn(screen.container))
    if (!page?.props.gestureEnabled) return
    const { preventNativeDismiss, onNativeDismissCancelled, onDismissed } = page.props
    await this.tell(preventNativeDismiss ? onNativeDismissCancelled : onDismissed)
  }

  private nativePages() {
    return screen.container.queryAll(
      ({ type, props }) => type === 'RNSScreen' && !/^frame/.test(props.screenId),
    )
  }
}

const stackOf = (view: Native | null): Native | null =>
  !view || view.type === 'RNSScreenStack' ? view : stackOf(view.parent)

/** The covered and the hidden cost no time: they are not looked into. */
function seenIn(view: Native, isWanted: (view: Native) => boolean): Native[] {
  const { props, children } = view
  const isHidden =
    props['aria-hidden'] ||
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === 'no-hide-descendants' ||
    StyleSheet.flatten(props.style)?.display === 'none'
  if (isHidden) return []
  const inside = children.flatMap((child) => (typeof child === 'string' ? [] : seenIn(child, isWanted)))
  return isWanted(view) ? [view, ...inside] : inside
}

/** What a view is called, by those who hear it and those who read it. */
function namesOf({ type, props, children }: Native): string[] {
  const text = type === 'Text' ? textOf(children) : undefined
  const names = [props.accessibilityLabel, props['aria-label'], props.placeholder, text]
  return names.filter((name): name is string => typeof name === 'string' && name !== '')
}

const textOf = (children: Native['children']): string =>
  children.map((child) => (typeof child === 'string' ? child : textOf(child.children))).join('')

const around = (view: Native | null): Native[] => (view ? [view, ...around(view.parent)] : [])

const isKeptBy = (views: Native[], nativeEvent: object) =>
  views.some(({ props }) => props.onStartShouldSetResponderCapture?.({ nativeEvent }) === true)

const canBePressed = (view: Native | null): boolean =>
  view === null || (!view.props.accessibilityState?.disabled && canBePressed(view.parent))

/**
 * To iPhones a control is one thing: what lies inside another one can only be had by the actions that this offers to
 * those who listen.
 */
function canBeReached(view: Native): boolean {
  if (Platform.OS !== 'ios') return true
  const controls = around(view).filter(({ type, props }) => type !== 'Text' && props.accessible)
  return controls.slice(1).every(({ props }) => props.accessibilityActions?.length > 0)
}

const isOpen = (layer: Native) =>
  layer.queryAll(({ props }) => props.accessibilityViewIsModal && !props['aria-hidden']).length > 0
