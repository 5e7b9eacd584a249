type Attributes = Readonly<Record<string, string>>

/** An element with its attributes and what is in it. */
export function make<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Attributes = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag)
  for (const [name, value] of Object.entries(attributes)) made.setAttribute(name, value)
  made.append(...children)
  return made
}

export function button(content: Node | string, press: () => void, attributes: Attributes = {}) {
  const made = make('button', { type: 'button', ...attributes }, content)
  made.onclick = press
  return made
}

const shapes = {
  previous: 'M6 5h2.5v14H6zM20 5v14L9.5 12z',
  play: 'M7 4.5v15l13-7.5z',
  pause: 'M6 5h4v14H6zM14 5h4v14h-4z',
  next: 'M15.5 5H18v14h-2.5zM4 5v14l10.5-7z',
}
export type Shape = keyof typeof shapes

export function icon(shape: Shape) {
  const svg = document.createElementNS('http://www.w3.org/2000/svg', 'svg')
  svg.setAttribute('viewBox', '0 0 24 24')
  const path = document.createElementNS('http://www.w3.org/2000/svg', 'path')
  path.setAttribute('d', shapes[shape])
  svg.append(path)
  return svg
}
