import type { SystemBars } from './SystemBars'

/** A browser's bars are its own. */
export function openSystemBars(): SystemBars {
  return { show() {}, match() {}, allowOrientations() {} }
}
