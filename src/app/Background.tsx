import { useEffect, useState } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { LatePiece } from './screens/LatePiece'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'

/** What nobody sees, and what can wait until the first screen stands. */
export function Background() {
  const { late } = useServices()
  const [isDue, setDue] = useState(false)
  useEffect(
    () =>
      whenIdle(() => {
        setDue(true)
        late.do(({ saved, notifications, audience }) => {
          notifications.start()
          void audience.start()
          return saved.ensureLoaded()
        })
      }, 1000),
    [late],
  )
  if (!isDue) return null
  return <LatePiece screen={latePieces.webBackground} given={{}} />
}
