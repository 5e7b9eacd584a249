import { wait } from '@/core/async/wait'
import { within } from '@/core/async/within'

/** Pictures that were there a moment ago come from the browser's own store. */
const picturesPatience = 400
const newsPatience = 3_000
/** For headlines that are new to a reader of another language. */
const translationPatience = 1_000

/** The page itself shows the paper's name, or the top of the front page, until the app draws over it. */
export const launchScreen = {
  hold() {},
  async release(translated?: () => Promise<unknown>) {
    document.getElementById('launch')?.remove()
    const kept = document.getElementById('kept')
    if (!kept) return
    // Nobody shall see that one page takes the other's place: the app must have as much to show.
    await appHasContent(kept)
    const pictures = [...document.querySelectorAll<HTMLImageElement>('#root img')].filter(isInSight)
    await within(picturesPatience, Promise.all(pictures.map((picture) => picture.decode().catch(() => {}))))
    // The newsroom draws in Spanish; what this device has kept is in the language of its reader.
    if (translated && 'isOwn' in kept.dataset) await within(translationPatience, translated())
    if (!kept.isConnected) return
    kept.remove()
    touchAgain(kept.dataset)
  },
}

/** A card may have gone to another place meanwhile. The bars, and buttons on a card that is still there, are where they were. */
function touchAgain({ touched, place }: DOMStringMap) {
  // What has opened over the page meanwhile was not what the finger meant.
  if (!place || document.querySelector('dialog[open]')) return
  const [x = 0, y = 0] = place.split(' ').map(Number)
  const there = document.elementsFromPoint(x, y)
  const control = there[0]?.closest<HTMLElement>('a, [role="button"], [role="tab"]')
  const cards = [...document.querySelectorAll<HTMLElement>('#root a')]
  // biome-ignore lint/performance/useDomNodeTextContent: words for other widths are there as well, unseen
  const card = touched ? cards.find(({ innerText }) => innerText === touched) : undefined
  const isSame = !control?.closest('[data-row]') || (card && there.includes(card))
  ;((isSame && control) || card)?.click()
}

/** News, or the reason why there is none. After a while also a reader who wants to do more than read, or open a story. */
async function appHasContent(kept: HTMLElement) {
  const start = Date.now()
  let actedAt = ''
  const note = ({ type }: Event) => {
    actedAt ||= location.href
    // Whoever moves the page after all waits for no story any more.
    if (type !== 'click') kept.dataset.touched = ''
  }
  for (const act of ['click', 'touchmove', 'wheel', 'keydown'])
    addEventListener(act, note, { once: true, capture: true, passive: true })
  while (!onTop(':is([data-row], [role="alert"])')) {
    // The app feels touches already, and has led them on.
    if (actedAt && location.href !== actedAt) return kept.remove()
    const mayWait = (!actedAt || kept.dataset.touched) && onTop('[role="status"][aria-label]')
    if (!mayWait && Date.now() - start > newsPatience) return
    await wait(16)
  }
}

/** An article lies over the front page, which mostly has its news first. */
const onTop = (piece: string) => document.querySelector(`#root ${piece}:not([aria-hidden="true"] *)`)

const isInSight = (element: Element) => element.getBoundingClientRect().top < innerHeight
