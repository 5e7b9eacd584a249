import { createContext, type ReactNode, useContext, useMemo } from 'react'
import type { Entry, Router } from './Router'
import { routerOfPage } from './routerOfPage'

const RouterContext = createContext<Router | undefined>(undefined)
const PageContext = createContext<{ entry: Entry; isActive: boolean } | undefined>(undefined)
const EntryContext = createContext<Entry | undefined>(undefined)

export function RouterScope({ router, children }: { router: Router; children: ReactNode }) {
  return <RouterContext.Provider value={router}>{children}</RouterContext.Provider>
}

/**
 * The router: `go`, `push`, `replace`, `back`. Read its `location` in an observer to follow it. Inside a page it leads
 * away only while that page is on top.
 */
export function useRouter(): Router {
  const router = useContext(RouterContext)
  if (!router) throw new Error('useRouter needs a RouterScope above it')
  return router
}

export function PageScope({
  entry,
  isActive,
  children,
}: {
  entry: Entry
  isActive: boolean
  children: ReactNode
}) {
  // A page that stays where it is has nothing to draw anew when another one comes or goes.
  const page = useMemo(() => ({ entry, isActive }), [entry, isActive])
  return (
    <PageContext.Provider value={page}>
      <EntryContext.Provider value={entry}>{children}</EntryContext.Provider>
    </PageContext.Provider>
  )
}

/** Around a screen, not around the bars of its frame: from here on the router is that of the page. */
export function OwnRouter({ children }: { children: ReactNode }) {
  const router = useRouter()
  const { key } = usePage().entry
  const own = useMemo(() => routerOfPage(router, key), [router, key])
  return <RouterScope router={own}>{children}</RouterScope>
}

/** The page that a component belongs to: its address, what was handed over, and whether it is on top. */
export function usePage() {
  const page = useContext(PageContext)
  if (!page) throw new Error('usePage needs a page around it')
  return page
}

/** Its address alone: whoever asks for no more isn't drawn anew when another page covers this one, or goes. */
export function useEntry(): Entry {
  const entry = useContext(EntryContext)
  if (!entry) throw new Error('useEntry needs a page around it')
  return entry
}

/** No other page lies above. What belongs to no page is never covered. */
export function useIsUncovered(): boolean {
  return useContext(PageContext)?.isActive ?? true
}
