/** Somebody else sounds, or the reader has left the page behind. */
export default function pauseMedia(): void {
  for (const element of document.querySelectorAll<HTMLMediaElement>('video, audio')) element.pause()
  const order = JSON.stringify({ event: 'command', func: 'pauseVideo', args: [] })
  for (const frame of document.querySelectorAll<HTMLIFrameElement>('iframe[src*="youtube"]'))
    frame.contentWindow?.postMessage(order, '*')
}
