export type Child = Node | string | false | undefined | null

type Attributes<Name extends keyof HTMLElementTagNameMap> = Partial<
  Omit<HTMLElementTagNameMap[Name], 'style' | 'children'>
>

/** What readers write only ever becomes text. */
export function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  attributes: Attributes<Name>,
  ...children: Child[]
): HTMLElementTagNameMap[Name] {
  const made = Object.assign(document.createElement(name), attributes)
  made.append(...children.filter((child): child is Node | string => Boolean(child)))
  return made
}
