const media = new Set(
  'IMG VIDEO AUDIO CANVAS SVG IFRAME PICTURE OBJECT EMBED HR INPUT BUTTON SELECT'.split(' '),
)
const machines = new Set('SCRIPT STYLE NOSCRIPT TEMPLATE HEAD META LINK TITLE'.split(' '))

/** What an element shows by itself; nothing for a mere box. */
export function textOrMedia(element: Element): 'text' | 'media' | 'machine' | undefined {
  const name = element.tagName.toUpperCase()
  if (machines.has(name)) return 'machine'
  if (media.has(name)) return 'media'
  for (const node of element.childNodes)
    if (node.nodeType === Node.TEXT_NODE && node.textContent?.trim()) return 'text'
  return undefined
}
