import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { LatePiece } from '@/ui/late/LatePiece'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'

/** What nobody sees, and what can wait until the first screen stands, or until there is a network to bring its code. */
export const Background = observer(function Background() {
  const { late } = useServices()
  const [isDue, setDue] = useState(false)
  useEffect(() => whenIdle(() => setDue(true), 1000), [])

  const services = isDue ? late.value : undefined
  useEffect(() => {
    services?.notifications.start()
    void services?.audience.start()
  }, [services])
  // Another device may have saved something since: the front page marks it too.
  useWhenHere(() => void services?.saved.ensureLoaded(), [services])

  if (!isDue) return null
  return <LatePiece screen={latePieces.webBackground} given={{}} />
})
