/**
 * What a page inside the app is:
 *
 * - `site`: the newspaper's own pages, and those of the partners who show it as theirs.
 * - `piece`: a page of the site among the app's own things, shown as a text without an origin.
 * - `pasted`: HTML that somebody has pasted, with whatever code came along.
 * - `debate`: the service in which readers write their comments.
 * - `stranger`: charts, posts and whatever else belongs to others.
 * - `film`: the video platform's player.
 */
export type FrameKind = 'site' | 'piece' | 'pasted' | 'debate' | 'stranger' | 'film'

export interface FrameRules {
  /** In browsers: its calls reach the handlers. Phones run the app's own scripts in every page, and these call. */
  readonly calls: boolean
  /** Shows the app's own text, and may say that the reader has touched a link in it. */
  readonly tellsLinks: boolean
  readonly forms: boolean
  /**
   * What becomes of it as soon as the keyboard belongs to something else: another page covers it, or a field of the app
   * is there to be written in. A frame can take the focus again and again, and would read along. Asleep it isn't drawn,
   * which browsers don't let anybody write in, and keeps what the reader has written; `ends` begins anew later.
   * The site's own page stays, `alone`: without the frames of others in it.
   */
  readonly whenCovered: 'alone' | 'sleeps' | 'ends'
}

/** The one table of what frames may do. Nobody but the newspaper's own pages can lead the app's window elsewhere. */
export const frameRules: Readonly<Record<FrameKind, FrameRules>> = {
  site: { calls: true, tellsLinks: false, forms: true, whenCovered: 'alone' },
  piece: { calls: true, tellsLinks: true, forms: true, whenCovered: 'ends' },
  pasted: { calls: true, tellsLinks: true, forms: false, whenCovered: 'ends' },
  debate: { calls: true, tellsLinks: false, forms: true, whenCovered: 'sleeps' },
  stranger: { calls: false, tellsLinks: false, forms: false, whenCovered: 'ends' },
  film: { calls: false, tellsLinks: false, forms: false, whenCovered: 'ends' },
}

/** As a browser's frame wants it. An origin of its own is for pages that have another one than the app. */
export function sandboxOf(kind: FrameKind, hasOwnOrigin: boolean): string {
  return [
    'allow-scripts allow-presentation',
    // Windows of its own, which the browser grants only to a touch inside the frame.
    'allow-popups allow-popups-to-escape-sandbox',
    frameRules[kind].forms && 'allow-forms',
    hasOwnOrigin && 'allow-same-origin',
  ]
    .filter(Boolean)
    .join(' ')
}
