import { useEffect, useState } from 'react'
import { whenIdle } from '@/core/async/whenIdle'
import { log } from '@/core/diagnostics/log'
import { LateScreenView } from './screens/LateScreen'
import { lateScreens } from './screens/lateScreens'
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
  return (
    <LateScreenView
      screen={lateScreens.webBackground}
      given={{}}
      onFailure={(error) => log.debug(`No pages in the background: ${error}`)}
    />
  )
}
