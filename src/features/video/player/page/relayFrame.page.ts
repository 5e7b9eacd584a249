interface Options {
  /** Points at the upper edge of an upright screen that the phone covers. */
  covered?: number
}

/**
 * Stands between the app and the film's frame, so that each hears what the other says. The frame may get a copy of this
 * script too; there it has nothing to do.
 */
export default function relayFrame({ covered = 0 }: Options = {}): void {
  if (window !== top) return
  const frame = () => document.querySelector('iframe')
  const tell = (message: string) => window.ReactNativeWebView?.postMessage(message)

  addEventListener('message', ({ source, data }: MessageEvent<unknown>) => {
    const film = frame()?.contentWindow
    if (typeof data !== 'string' || !film) return
    if (source === film) tell(data)
    else film.postMessage(data, '*')
  })

  // Browsers let nobody move a film that fills the screen, but it may be a little smaller: so the platform's title and
  // buttons lie below the camera and the clock.
  const leaveRoomAbove = () => {
    const isUpright = innerHeight > innerWidth
    const part = document.fullscreenElement && isUpright ? 1 - covered / innerHeight : 1
    frame()?.style.setProperty('scale', String(part))
  }
  addEventListener('resize', leaveRoomAbove)
  document.addEventListener('fullscreenchange', () => {
    leaveRoomAbove()
    tell(JSON.stringify({ event: 'fullScreen', info: document.fullscreenElement !== null }))
  })
}
