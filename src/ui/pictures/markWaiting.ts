import { seconds } from '@/core/time/durations'
import { whenSeen } from '@/ui/layout/whenSeen'

/**
 * Where the reader looks, a picture comes softly, and one that takes its time shows a ring, which the page's own style
 * draws. Anywhere else they would only cost the list frames while it moves.
 */
export function markWaiting(image: HTMLImageElement): () => void {
  let ring: Element | undefined
  let timer: ReturnType<typeof setTimeout>
  const callOff = whenSeen(image, () => {
    image.style.transition = 'opacity 200ms linear'
    timer = setTimeout(() => {
      ring = document.createElement('i')
      ring.className = 'picture-wait'
      image.after(ring)
    }, 1.5 * seconds)
  })
  const end = () => {
    callOff()
    clearTimeout(timer)
    ring?.remove()
  }
  image.addEventListener('load', end, { once: true })
  image.addEventListener('error', end, { once: true })
  return end
}
