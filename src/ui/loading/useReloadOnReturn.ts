import { createContext, useContext, useEffect, useRef } from 'react'
import { Connection } from '@/core/network/connection/Connection'
import { useIsPageOnTop } from '../sheets/LayerRoom'

const ConnectionContext = createContext(new Connection())

/** Told by the app what it knows of the network. */
export const ConnectionScope = ConnectionContext.Provider

export function useConnection(): Connection {
  return useContext(ConnectionContext)
}

/**
 * While something has failed for want of a connection, it is loaded again as soon as that is back. A page that another
 * one covers waits for its reader too. Whoever goes at each try, and comes back when it fails, needs a `who` that stays.
 */
export function useReloadOnReturn(failure: unknown, load: () => unknown, who?: object) {
  const connection = useConnection()
  const newest = useRef(load)
  newest.current = load
  const isWanted = useIsPageOnTop()
  useEffect(
    () => (isWanted ? connection.reloadOnReturn(failure, () => newest.current(), who ?? newest) : undefined),
    [connection, failure, isWanted, who],
  )
}
