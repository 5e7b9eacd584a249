/** Where the cards of a strip without an end stand. It holds its items several times over and keeps to the middle. */
export const stripCopies = 7
const middleCopy = 3

/** Who moves from card to card, by keyboard or by ear, meets each item once and goes on: the other copies are for eyes. */
export const isStop = (index: number, items: number) => Math.floor(index / items) === middleCopy

/** The cards that are drawn: those in view, one screen to each side, and those by which a keyboard comes in. */
export function drawnCards(offset: number, room: number, step: number, items: number): number[] {
  const first = Math.max(0, Math.floor((offset - room) / step))
  const end = Math.min(stripCopies * items, Math.ceil((offset + 2 * room) / step))
  const drawn = new Set([middleCopy * items, (middleCopy + 1) * items - 1])
  for (let index = first; index < end; index++) drawn.add(index)
  return [...drawn].sort((one, other) => one - other)
}

export const startOffset = (step: number, items: number) => middleCopy * step * items

/** Once nothing of the middle copy is in view any more: the same card there, where there is room to both sides. */
export function recentred(offset: number, room: number, step: number, items: number): number {
  const cycle = step * items
  const isInView = offset + room > middleCopy * cycle && offset < (middleCopy + 1) * cycle
  return items > 1 && !isInView ? offset + (middleCopy - Math.floor(offset / cycle)) * cycle : offset
}
