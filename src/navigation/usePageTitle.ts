import { createContext, useContext, useLayoutEffect } from 'react'

/** Where pages are called by name, it is told here. */
export const PageTitleContext = createContext<((title: string) => void) | undefined>(undefined)

/** Names the page that a component belongs to: in the browser's own bar, and for readers who hear where they came. */
export function usePageTitle(title: string) {
  const onTitle = useContext(PageTitleContext)
  useLayoutEffect(() => onTitle?.(title), [onTitle, title])
}
