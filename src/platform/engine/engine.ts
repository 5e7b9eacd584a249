/** What browsers do each in their own way, with the one that needs it. */
export const engine = {
  /** Firefox leaves a row blank for good when its `content-visibility` goes from `auto` to `visible`. */
  canDrawRowsAhead: () => !CSS.supports('-moz-appearance', 'none'),
  /** Safari says when a movement has ended only from 26.2 on. */
  tellsScrollEnd: () => 'onscrollend' in window,
  /** Chromium on computers shows a page's piece in a small window above all others; Firefox and Safari don't. */
  hasSmallWindow: () => 'documentPictureInPicture' in window,
}
