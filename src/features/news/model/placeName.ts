import { capitalised } from '@/core/text/capitalised'

/** "economia/mi-bolsillo" is "Mi bolsillo". */
export function nameInPath(path: string): string {
  const name = path
    .split('/')
    .map((part) => part.replace(/[-_]/g, ' ').trim())
    .filter(Boolean)
    .at(-1)
  return name && name === name.toLowerCase() ? capitalised(name) : (name ?? '')
}

/** Where an item belongs, for readers: the newsroom gives the name of a section, or the path that it has on the site. */
export function placeName(written: string): string {
  const place = written.trim()
  return place === place.toLowerCase() ? nameInPath(place) : place
}
