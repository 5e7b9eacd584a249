/** Phones of Apple have ways of their own to show a film alone. */
interface SafariFilm extends HTMLVideoElement {
  webkitPresentationMode?: string
  webkitSetPresentationMode?: (mode: 'inline') => void
}

/** What fills the screen would lie over the page that the app has opened meanwhile. */
export default function leaveFullScreen(): void {
  if (document.fullscreenElement) return void document.exitFullscreen()
  // The phone's small window stays: that is for whoever goes on.
  for (const film of document.querySelectorAll<SafariFilm>('video'))
    if (film.webkitPresentationMode === 'fullscreen') film.webkitSetPresentationMode?.('inline')
  // Only a script of ours within the frame can reach its film.
  for (const frame of document.querySelectorAll<HTMLIFrameElement>('iframe[allowfullscreen]'))
    frame.contentWindow?.postMessage('leaveFullScreen', '*')
}
