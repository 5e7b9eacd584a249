import type { FloatingFilm } from './GlobalVideoOverlay'

/** Phones have ways of their own. */
export function useBrowserWindow(_film: FloatingFilm): boolean {
  return false
}
