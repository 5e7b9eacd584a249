import { useCallback, useEffect, useState } from 'react'
import { placeOf } from '@/navigation/location'
import { listenForUncaughtErrors } from '@/platform/crashReports/listenForUncaughtErrors'
import { history } from '@/platform/history/history'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { PageBoundary, RenderReports } from '@/ui/late/PageBoundary'
import { SafeAreaRoot } from '@/ui/layout/SafeArea'
import { prepareReadingFont } from '@/ui/text/fonts'
import { ThemeScope } from '@/ui/theme'
import { AppRoot } from './AppRoot'
import { openDeveloperConsole } from './developerConsole'
import { prepareLateScreens } from './screens/prepareScreens'
import { prepareScreen } from './screens/renderScreen'
import { onceFor } from './services/onceFor'
import { newServices, runningServices } from './services/runningServices'
import type { Services } from './services/Services'
import { ServicesScope } from './services/ServicesScope'
import { StartFailedView } from './start/StartFailedView'
import { startOnce } from './start/startOnce'

type State = 'starting' | 'running' | 'failed'

/** Starts the app once and shows it, or says that it could not start. */
export function App() {
  const [services, setServices] = useState(runningServices)
  const [state, setState] = useState<State>('starting')

  useEffect(() => {
    let isCurrent = true
    const stopListening = listenForUncaughtErrors(services.uncaughtErrors)
    openDeveloperConsole(services)
    prepareScreen(placeOf(history.openedAt)?.route.name, services.late)
    startOnce(services).then(
      () => {
        if (!isCurrent) return
        setState('running')
        requestAnimationFrame(() => closeStart(services))
      },
      (error) => {
        services.uncaughtErrors.onRejection(error)
        if (!isCurrent) return
        launchScreen.release()
        setState('failed')
      },
    )
    return () => {
      isCurrent = false
      stopListening()
    }
  }, [services])

  const retry = useCallback(() => {
    setState('starting')
    setServices(newServices())
  }, [])

  if (state === 'starting') return null
  return (
    <SafeAreaRoot>
      <ThemeScope provider={services.theme}>
        <ServicesScope services={services}>
          {state === 'failed' ? (
            <StartFailedView onRetry={retry} />
          ) : (
            <RenderReports value={services.uncaughtErrors.onRenderError}>
              <PageBoundary name="app">
                <AppRoot />
              </PageBoundary>
            </RenderReports>
          )}
        </ServicesScope>
      </ThemeScope>
    </SafeAreaRoot>
  )
}

/** The first frame is there: what had to wait for it may begin. */
const closeStart = onceFor((services: Services) => {
  const { startupSession, startupPhases, performance, parts } = services
  void startupSession.markCompleted(startupPhases.note('first_frame_rendered'))
  void performance.stopTrace('app_startup', {
    operation_result: 'success',
    startup_completed: 'true',
    first_frame_rendered: 'true',
  })
  void parts.finishEarlierSession()
  void prepareLateScreens(services)
  prepareReadingFont()
})
