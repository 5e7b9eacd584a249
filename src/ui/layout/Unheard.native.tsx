import type { UnheardProps } from './UnheardProps'
import { UnheardContext } from './useIsUnheard'

/**
 * Inside a control that says all of it in its own words: seen, but not heard a second time. Phones take the texts of
 * a control for a part of it; only pictures would be stops of their own, so they ask.
 */
export function Unheard({ children }: UnheardProps) {
  return <UnheardContext.Provider value={true}>{children}</UnheardContext.Provider>
}
