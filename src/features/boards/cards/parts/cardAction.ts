import { createContext, useContext, useEffect } from 'react'

/** What a card can do besides opening its article. */
export interface CardAction {
  label: string
  run: () => void
}

export const CardActionContext = createContext<((action?: CardAction) => void) | undefined>(undefined)

/** Tells the card of a button inside it. Phones hear a card as one thing, so they offer the button as its action. */
export function useCardAction(action: CardAction | undefined) {
  const offer = useContext(CardActionContext)
  useEffect(() => {
    if (!offer || !action) return
    offer(action)
    return () => offer(undefined)
  }, [offer, action])
}
