import type { Ref } from 'react'
import type { FrameKind } from './frameRules'
import type { PageError } from './PageError'

/** Called by a page's scripts; what it gives back (or throws) is the answer. */
export type PageHandler = (...args: never[]) => unknown

export interface WebPageControls {
  /** Reaches the page as the data of a "message" event. */
  send: (message: string) => void
  /** Runs a script in the page that is shown, best one that `thing.text` has made. Foreign pages in browsers are closed to it. */
  run: (script: string) => void
  /** Leads the same page elsewhere without asking `mayOpen`. With `replaces` the way back leaves the present page out. */
  open: (address: string, options?: { replaces?: boolean }) => void
  /** The page that is there, or that could not be had, once more. The way back stays. */
  reload: () => void
  /** One page back. Only for a page that `canGoBack`. */
  goBack: () => void
  /** The reader has touched it just now. Pages say that of any link, and may be lying. */
  isAtTap: () => boolean
}

/** The page that is shown by now. */
export interface ShownPage {
  address: string
  /** As the page calls itself; empty before it has said so. */
  title: string
  /** The reader has followed links inside this view. */
  canGoBack: boolean
}

/** How a page came to lead elsewhere. */
export interface PageRequest {
  /** The reader wants it. Otherwise the page does it by itself. */
  isTap: boolean
  /** For a window of its own. There is only this one: `true` opens the address in it. */
  isNewWindow: boolean
}

/**
 * Every web page inside the app, on phones and in browsers:
 *
 *     <WebPage
 *       title="Especiales"
 *       kind="site"
 *       source={{ address }}                    // or { html }, for text that somebody else wrote
 *       scripts={[tellWidth()]}                 // `thing.page.ts`, imported as `./thing.text`
 *       handlers={{ width: setWidth }}          // a script says `callHandler('width', 420)`
 *       mayCall={(page) => isOurs(page)}        // whose pages may call them
 *       mayOpen={(address, { isTap }) => …}     // false: it stays; open the address elsewhere if you like
 *       onError={({ kind }) => …}
 *     />
 *
 * Each kind of page has its own table of handlers, and nothing else of the app can be reached from inside. In browsers
 * foreign pages can neither be scripted nor followed: they are only shown, and `onLoad` is all that they tell.
 */
export interface WebPageProps {
  ref?: Ref<WebPageControls>
  /** Whose page it is: `frameRules` says what it may do. */
  kind: FrameKind
  /** Read once for each value: to load the same page again, give the component another key. */
  source:
    | { address: string /** Whom the first request names as its origin. */; referrer?: string }
    | { html: string /** On phones: whose page the text is. */; home?: string }
  /** Phones only: as which browser the page is asked for. */
  userAgent?: string
  /** Run before the page's own scripts, in every document that the page leads to. */
  scripts?: readonly string[]
  /** Phones of Apple run them in the frames inside the page too; nobody else can. */
  areScriptsInFrames?: boolean
  handlers?: Readonly<Record<string, PageHandler>>
  /** Whether pages of this origin ("https://…") may call the handlers. Without it: all that the view was led to. */
  mayCall?: (origin: string) => boolean
  /** What the page says besides its calls. */
  onMessage?: (message: unknown) => void
  /** Films and sounds need no tap to begin. */
  maySound?: boolean
  /**
   * Whether the page may go there; whoever says no may open the address elsewhere. Answers at once: phones don't wait.
   * What needs time says no, and opens the address with `open` afterwards. Forms that are sent by POST are not asked about,
   * nor are places in the page.
   */
  mayOpen?: (address: string, request: PageRequest) => boolean
  /** Phones of Apple only: a frame inside the page goes there. */
  onFrame?: (address: string) => void
  /** Another document begins. */
  onStart?: (page: ShownPage) => void
  /** The document that is there has changed its own address. */
  onStep?: (page: ShownPage) => void
  /** The words are there; pictures may still come. */
  onReady?: () => void
  onLoad?: (page: ShownPage) => void
  /** Browsers only: how far down the first page begins. */
  startsAt?: number
  /** How far down the page is, in points. */
  onScroll?: (top: number) => void
  /** A file that can't be shown. Without it, and always on Android, the system saves it. */
  onDownload?: (address: string) => void
  onError?: (error: PageError) => void
  /** Phones only: the reader sends a form by POST. */
  onSend?: (address: string) => void
  /** Phones only: a few of the files that the page itself misses. */
  onMissingFile?: (file: PageError) => void
  /** It stands in full height among other things, and only these scroll. */
  isStill?: boolean
  /** For Android, where a list takes every finger that moves: as long as this holds, the page gets it. */
  keepsTouch?: boolean
  /** Fetched before anybody sees it: a keyboard passes it by. */
  isAhead?: boolean
  /** What screen readers call the page. */
  title: string
}
