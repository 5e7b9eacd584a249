/** What a link such as "#nota" leads to. Some are written with a "%" that escapes nothing. */
export function placeNamed(mark: string): HTMLElement | null {
  try {
    return document.getElementById(decodeURIComponent(mark))
  } catch {
    return document.getElementById(mark)
  }
}
