/** Where the cards of a strip without an end stand. It holds its items several times over and keeps to the middle. */
export const stripCopies = 7
const middleCopy = 3

/** The cards that are drawn: those in view and one screen to each side. */
export function visibleCards(offset: number, room: number, step: number, count: number): [number, number] {
  const first = Math.max(0, Math.floor((offset - room) / step))
  return [first, Math.min(count, Math.ceil((offset + 2 * room) / step))]
}

export function startOffset(step: number, items: number): number {
  return items > 1 ? middleCopy * step * items : 0
}

/** The same card in the middle copy, where there is room to both sides. */
export function recentred(offset: number, step: number, items: number): number {
  const cycle = step * items
  return items > 1 ? offset + (middleCopy - Math.floor(offset / cycle)) * cycle : offset
}
