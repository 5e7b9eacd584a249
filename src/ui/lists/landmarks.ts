import type { ListPlace } from './KeptPlaces'

/** Of something that has gone by but for this much, nobody reads on. */
const rest = 40

/**
 * What the reader has before them, from top to bottom: whatever a row tells apart, and rows of which only the whole is
 * known. Last the rows that hold the others. `offset` is how much of each has gone by.
 */
export function landmarksInSight(list: HTMLElement): ListPlace[] {
  const edge = list.getBoundingClientRect()
  const isInSight = (element: Element) => {
    const { top, bottom, height } = element.getBoundingClientRect()
    return bottom > edge.top + Math.min(rest, height / 2) && top < edge.bottom
  }
  const rows = rowsOf(list).filter(isInSight)
  const things = rows.flatMap((row) => {
    const told = [...row.querySelectorAll<HTMLElement>('[data-landmark]')].filter(isInSight)
    return told.length > 0 ? told.map((thing) => placeOf(list, row, thing)) : [placeOf(list, row)]
  })
  return [...things, ...rows.map((row) => placeOf(list, row))]
}

/** Where the reader is. Below the last row they may still go a long way through what ends the page. */
export function placeIn(list: HTMLElement): ListPlace | undefined {
  const [first, next] = landmarksInSight(list)
  if (first) return { ...first, next }
  const last = rowsOf(list).at(-1)
  return last && placeOf(list, last)
}

/** Where that stands now: a story may have come into another row, or have left the page. */
export function findLandmark(list: HTMLElement, { row, thing }: ListPlace): HTMLElement | null {
  const own = list.querySelector<HTMLElement>(`:scope > [data-row="${CSS.escape(row)}"]`)
  if (thing === undefined) return own
  const name = `[data-landmark="${CSS.escape(thing)}"]`
  const found = own?.querySelector<HTMLElement>(name) ?? list.querySelector<HTMLElement>(name)
  // A row that its browser leaves undrawn is lower than what it holds, which would lie beyond it.
  const holder = found?.closest<HTMLElement>('[data-row]')
  if (holder) holder.style.contentVisibility = 'visible'
  return found
}

const placeOf = (list: HTMLElement, row: HTMLElement, thing?: HTMLElement): ListPlace => ({
  row: row.dataset.row!,
  thing: thing?.dataset.landmark,
  offset: list.getBoundingClientRect().top - (thing ?? row).getBoundingClientRect().top,
})

export const rowsOf = (list: HTMLElement | null) => [
  ...(list?.querySelectorAll<HTMLElement>(':scope > [data-row]') ?? []),
]
