/** Which film of a list stands on a page of an endless pager. */
export function wrapPageIndex(page: number, count: number): number {
  return count > 0 ? ((page % count) + count) % count : 0
}
