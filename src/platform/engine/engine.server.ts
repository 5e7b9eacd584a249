import type { engine as browsers } from './engine'

/** Which browser will show what the newsroom draws, nobody knows yet. */
export const engine: typeof browsers = {
  canDrawRowsAhead: () => true,
  keepsLine: () => true,
  keepsStop: () => true,
  tellsScrollEnd: () => true,
  hasSmallWindow: () => false,
}
