import { tellApp } from '@/ui/webPage/page/callHandler'
import { watchTaps } from '@/ui/webPage/page/watchTaps'

/** Nothing in an article makes a noise by itself: films begin without sound, until the reader touches them. */
export default function quietPiece(): void {
  let isWanted = false
  const isAtTap = watchTaps()
  const touched = () => {
    isWanted = true
  }
  for (const touch of ['pointerdown', 'keydown']) addEventListener(touch, touched, true)
  const hush = (media: HTMLMediaElement) => {
    isWanted ||= isAtTap(media)
    if (!isWanted) media.muted = true
    else if (!media.paused && !media.muted) tellApp('audioControlHandler', 'sounding')
  }
  for (const change of ['play', 'volumechange'])
    document.addEventListener(
      change,
      ({ target }) => {
        if (target instanceof HTMLMediaElement) hush(target)
      },
      true,
    )
}
