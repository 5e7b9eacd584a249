import { createContext, useContext } from 'react'

/**
 * Turns the address that a feed gives into the one that a browser shows, copies and opens in a new tab; nothing for
 * an address that may not be opened.
 */
type AddressRule = (address: string) => string | undefined

const RuleContext = createContext<AddressRule>((address) => address || undefined)

export const LinkAddresses = RuleContext.Provider

export function useLinkAddress(address: string | undefined): string | undefined {
  const rule = useContext(RuleContext)
  return address === undefined ? undefined : rule(address)
}
