/** The link that was touched. Those in a drawing, such as a map, don't tell their address as others do: a plain one stands in. */
export function touchedLink({ target }: Event): HTMLAnchorElement | undefined {
  const link = (target as Element | null)?.closest?.<HTMLAnchorElement | SVGAElement>('a')
  if (!link) return undefined
  if ('protocol' in link) return link.hasAttribute('href') ? link : undefined
  const plain = link.ownerDocument.createElement('a')
  plain.href = link.getAttribute('href') ?? link.getAttribute('xlink:href') ?? ''
  plain.target = link.getAttribute('target') ?? ''
  return plain
}
