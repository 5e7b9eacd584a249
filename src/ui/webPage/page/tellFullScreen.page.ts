import { tellApp } from './callHandler'

/** A film of the page fills the screen of an Android phone, or no longer does. */
export default function tellFullScreen(): void {
  document.addEventListener('fullscreenchange', () =>
    tellApp('pageFillsScreen', document.fullscreenElement !== null),
  )
}
