/**
 * Where a row comes to lie that was carried `offset` away from its place, and how far each of the others makes room. A
 * row gives way when the carried one has covered half of it.
 */
export function carryRow(heights: readonly number[], from: number, offset: number) {
  const tops = heights.map((_, index) => sum(heights.slice(0, index)))
  const middleOf = (index: number) => tops[index]! + heights[index]! / 2
  const edge = tops[from]! + offset + (offset > 0 ? heights[from]! : 0)
  const passed = heights.map((_, index) =>
    offset > 0 ? index > from && edge > middleOf(index) : index < from && edge < middleOf(index),
  )
  const to = from + passed.filter(Boolean).length * Math.sign(offset)
  const room = -Math.sign(offset) * heights[from]!
  return {
    to,
    shifts: passed.map((isPassed) => (isPassed ? room : 0)),
    /** From its old place to its new one. */
    distance: Math.sign(offset) * sum(heights.filter((_, index) => passed[index])),
  }
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0)

export function moveItem<Item>(items: readonly Item[], from: number, to: number): Item[] {
  const moved = [...items]
  moved.splice(to, 0, ...moved.splice(from, 1))
  return moved
}
