import { createContext, type ReactNode, useContext, useMemo, useState } from 'react'

interface Room {
  /** The page that is seen here. */
  page: string
  /** No other page covers it. */
  isOnTop: boolean
}

const RoomContext = createContext<Room>({ page: '', isOnTop: true })

/** Sheets, dialogs and menus that are opened inside lie above this page only. */
export function LayerRoom({ page, isOnTop, children }: Room & { children: ReactNode }) {
  const room = useMemo(() => ({ page, isOnTop }), [page, isOnTop])
  return <RoomContext.Provider value={room}>{children}</RoomContext.Provider>
}

/**
 * Whether a layer that is open can be seen: a page that a link or a notification opens covers it, and gives it back
 * when the reader returns.
 */
export function useIsUncovered(isOpen: boolean): boolean {
  const { page, isOnTop } = useContext(RoomContext)
  const [openedAt, setOpenedAt] = useState(page)
  if (!isOpen && openedAt !== page) setOpenedAt(page)
  return isOpen && isOnTop && openedAt === page
}
