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

/** No other page covers the one around here. */
export const useIsPageOnTop = () => useContext(RoomContext).isOnTop

/**
 * Whether a page that a link or a notification has opened covers the one that a layer belongs to. The layer is there
 * again when the reader returns.
 */
export function useIsCovered(isOpen: boolean): boolean {
  const { page, isOnTop } = useContext(RoomContext)
  const [openedAt, setOpenedAt] = useState(page)
  if (!isOpen && openedAt !== page) setOpenedAt(page)
  return !isOnTop || openedAt !== page
}
