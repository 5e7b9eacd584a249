import { useCallback, useEffect, useState } from 'react'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { SafeAreaRoot } from '@/ui/layout/SafeArea'
import { ThemeScope } from '@/ui/theme'
import { AppRoot } from './AppRoot'
import { openDeveloperConsole } from './developerConsole'
import { ServicesScope } from './ServicesScope'
import { Services } from './services'
import { StartFailedView } from './start/StartFailedView'
import { StartupPhases } from './start/StartupPhases'
import { startUp } from './start/startUp'

type State = 'starting' | 'running' | 'failed'

/** Starts the app once and shows it, or says that it could not start. */
export function App() {
  const [services, setServices] = useState(() => new Services())
  const [state, setState] = useState<State>('starting')

  useEffect(() => {
    let isCurrent = true
    const phases = new StartupPhases(services.startupSession)
    services.watchUncaughtErrors(phases)
    openDeveloperConsole(services)
    startUp(services, phases).then(
      () => {
        if (!isCurrent) return
        setState('running')
        requestAnimationFrame(() => {
          void services.startupSession.markCompleted(phases.note('first_frame_rendered'))
          void services.performance.stopTrace('app_startup', {
            operation_result: 'success',
            startup_completed: 'true',
            first_frame_rendered: 'true',
          })
          void services.parts.finishEarlierSession()
        })
      },
      (error) => {
        services.uncaughtErrors(phases).onRejection(error)
        if (!isCurrent) return
        launchScreen.release()
        setState('failed')
      },
    )
    return () => {
      isCurrent = false
    }
  }, [services])

  const retry = useCallback(() => {
    setState('starting')
    setServices(new Services())
  }, [])

  if (state === 'starting') return null
  return (
    <SafeAreaRoot>
      <ThemeScope provider={services.theme}>
        <ServicesScope services={services}>
          {state === 'failed' ? <StartFailedView onRetry={retry} /> : <AppRoot />}
        </ServicesScope>
      </ThemeScope>
    </SafeAreaRoot>
  )
}
