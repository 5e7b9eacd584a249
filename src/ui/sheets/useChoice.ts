import { useState } from 'react'

/**
 * What a reader has chosen in a sheet and not applied yet, or what is wrong with it. Each opening begins without; on its way
 * out the sheet still shows it.
 */
export function useChoice<Choice>(isOpen: boolean) {
  const [chosen, setChosen] = useState<Choice>()
  const [wasOpen, setWasOpen] = useState(isOpen)
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen)
    if (isOpen) setChosen(undefined)
  }
  return [chosen, setChosen] as const
}
