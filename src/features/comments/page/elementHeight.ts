/** As tall as an element is with all that it holds; nothing has no height. */
export function elementHeight(element: Element | null | undefined): number {
  if (!element) return 0
  const { scrollHeight, clientHeight, offsetHeight = 0 } = element as HTMLElement
  return Math.max(scrollHeight, offsetHeight, clientHeight, Math.ceil(element.getBoundingClientRect().height))
}
