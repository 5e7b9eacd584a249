import { seconds } from '@/core/time/durations'

/** Browsers forget a touch by then. */
const touchCounts = 5 * seconds

/**
 * Whether the reader wants what a frame asks for. Browsers tell that they have touched something, not whether it was in the
 * frame. A frame that asks when nobody has touched anything only waits for a touch in the app: from then on none counts.
 */
export function watchWishes(hasFocus: () => boolean): () => boolean {
  const isTouched = () => navigator.userActivation?.isActive !== false
  const begunAt = Date.now()
  /** The touch that has opened the page is none in the frame: only one that has brought the focus there can be. */
  const isInherited = isTouched()
  let grantedAt = Number.NEGATIVE_INFINITY
  let isLying = false
  return () => {
    const now = Date.now()
    // A page may ask twice for one touch, and what the first wish has opened uses that up.
    if (!isTouched()) isLying ||= now - grantedAt > touchCounts
    else if (!isLying && (!isInherited || now - begunAt > touchCounts || hasFocus())) {
      grantedAt = now
      return true
    }
    return false
  }
}
