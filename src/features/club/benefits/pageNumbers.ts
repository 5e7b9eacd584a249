const all = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

/** The pages that one can go to at once; a gap stands for those between. */
export function pageNumbers(pages: number, current: number): (number | 'gap')[] {
  if (pages <= 5) return all(pages)
  if (current <= 3) return [1, 2, 3, 'gap', pages]
  if (current >= pages - 2) return [1, 'gap', pages - 2, pages - 1, pages]
  return [1, 'gap', current - 1, current, current + 1, 'gap', pages]
}
