import { within } from '@/core/async/within'

/** Pictures that were there a moment ago come from the browser's own store. */
const patience = 400

/** The page itself shows the paper's name, or the last front page, until the app draws over it. */
export const launchScreen = {
  hold() {},
  async release() {
    document.getElementById('launch')?.remove()
    const kept = document.getElementById('kept')
    if (!kept) return
    // The app's pictures must be there as well: nobody shall see that one page takes the other's place.
    const pictures = [...document.querySelectorAll<HTMLImageElement>('#root img')].filter(isInSight)
    await within(patience, Promise.all(pictures.map((picture) => picture.decode().catch(() => {}))))
    kept.remove()
  },
}

const isInSight = (element: Element) => element.getBoundingClientRect().top < innerHeight
