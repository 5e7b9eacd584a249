/**
 * A ring in the frame of a picture that takes its time; the page's own style draws it, and only once the wait is long.
 * Gone as soon as the picture has come, or won't.
 */
export function markWaiting(image: HTMLImageElement): () => void {
  const ring = document.createElement('i')
  ring.className = 'picture-wait'
  const remove = () => ring.remove()
  image.after(ring)
  image.addEventListener('load', remove, { once: true })
  image.addEventListener('error', remove, { once: true })
  return remove
}
