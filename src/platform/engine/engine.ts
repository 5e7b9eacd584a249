/** What browsers do each in their own way, with the one that needs it. */
export const engine = {
  /** Firefox leaves a row blank for good when its `content-visibility` goes from `auto` to `visible`. */
  canDrawRowsAhead: () => !CSS.supports('-moz-appearance', 'none'),
  /** What is in sight stays there while what lies above it finds its height. Not in Safari: see `keepLines`. */
  keepsLine: () => CSS.supports('overflow-anchor', 'none'),
  /** Safari remembers at which of the stops it stands, not at what: once others have come, it goes on by itself. */
  keepsStop: () => !navigator.vendor.startsWith('Apple'),
  /** Safari says when a movement has ended only from 26.2 on. */
  tellsScrollEnd: () => 'onscrollend' in window,
  /** Chromium on computers shows a page's piece in a small window above all others; Firefox and Safari don't. */
  hasSmallWindow: () => 'documentPictureInPicture' in window,
}
