import { reaction } from 'mobx'
import type { Router } from './Router'

/** Calls back after each change of place; ends with the returned function. */
export function observeLocation(router: Router, listener: (location: string) => void): () => void {
  return reaction(() => router.location, listener)
}
