import { createContext, useContext, useLayoutEffect } from 'react'

/** Where pages are called by name, it is told here. */
export const PageTitleContext = createContext<((title: string, typed?: string) => void) | undefined>(
  undefined,
)

/**
 * Names the page that a component belongs to: in the browser's own bar, and for readers who hear where they came. `typed` is
 * what they have written themselves, or the name of a file: it stays as it is in every language.
 */
export function usePageTitle(title: string, typed?: string) {
  const onTitle = useContext(PageTitleContext)
  useLayoutEffect(() => onTitle?.(title, typed), [onTitle, title, typed])
}
