/** Somebody else sounds, or the reader has left the page behind. */
export default function pauseMedia(): void {
  for (const element of document.querySelectorAll<HTMLMediaElement>('video, audio')) element.pause()
  const order = JSON.stringify({ event: 'command', func: 'pauseVideo', args: [] })
  for (const frame of document.querySelectorAll<HTMLIFrameElement>('iframe[src*="youtube"]')) {
    if (frame.src.includes('enablejsapi=1')) frame.contentWindow?.postMessage(order, '*')
    // Embedded as people copy it, a player takes no orders and has to begin anew. What can be looked into was never loaded.
    else if (!frame.contentDocument)
      frame.contentWindow?.location.replace(frame.src.replace('autoplay=1', 'autoplay=0'))
  }
}
