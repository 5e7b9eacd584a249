import { callHandler } from '@/ui/webPage/page/callHandler'

/** Stands between the app and the film's frame, so that each hears what the other says. */
export default function relayFrame(): void {
  addEventListener('message', ({ source, data }: MessageEvent<unknown>) => {
    const film = document.querySelector('iframe')?.contentWindow
    if (typeof data !== 'string' || !film) return
    if (source === film) window.ReactNativeWebView?.postMessage(data)
    else if (data === 'leaveFullScreen') void document.exitFullscreen()
    else film.postMessage(data, '*')
  })
  // iOS has a full screen of its own, from which it finds its way back by itself.
  document.addEventListener('fullscreenchange', () => {
    void callHandler('fullScreen', document.fullscreenElement !== null)
  })
}
