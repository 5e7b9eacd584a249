import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { wait } from '@/core/async/wait'
import { PicturesToCome } from '@/features/welcome/PicturesToCome'
import { useRouter } from '@/navigation/RouterScope'
import { Logo } from '@/ui/brand/Logo'
import { headerHeight, headerLogoHeight } from '@/ui/layout/headerHeight'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { Transition } from '@/ui/layout/Transition'
import { AppText } from '@/ui/text/AppText'
import { useScreen, useTheme } from '@/ui/theme'
import { crossFade } from '@/ui/theme/pageColors'
import { useServices } from '../services/ServicesScope'
import { logSplashLogoMetrics } from './logSplashLogoMetrics'
import { SplashExit } from './SplashExit'
import { UpdateGate } from './UpdateGate'

const logoHeight = 38
const growing = [0.175, 0.885, 0.32, 1.275] as const
const travelling = [0.645, 0.045, 0.355, 1] as const
const growingTime = 1_200
const travellingTime = 800

type Stage = 'small' | 'grown' | 'inHeader'

/**
 * The paper's name, while the rest is made ready. It begins at the size that the launch picture has, and for a
 * signed-in reader it travels to its place in the header.
 */
export function SplashView() {
  const services = useServices()
  const router = useRouter()
  const { roles } = useTheme()
  const { width, height } = useScreen()
  const insets = useSafeInsets()
  const [stage, setStage] = useState<Stage>('small')
  const logo = useRef<ViewInstance>(null)
  const headerCenter = insets.top + headerHeight / 2
  const places = {
    small: { scale: 0.5 },
    grown: { scale: 1 },
    inHeader: { scale: headerLogoHeight(width) / logoHeight, translateY: headerCenter - height / 2 },
  }
  const { version = '', buildNumber } = services.installedPackage

  // biome-ignore lint/correctness/useExhaustiveDependencies: the splash runs once
  useEffect(() => {
    const exit = new SplashExit(services.parts, {
      async playExit() {
        setStage('grown')
        await wait(growingTime)
        logSplashLogoMetrics(logo.current, { ...places.grown, headerCenter, screenHeight: height })
        if (!services.isSignedIn) return wait(500)
        setStage('inHeader')
        await wait(travellingTime)
        logSplashLogoMetrics(logo.current, { ...places.inHeader, headerCenter, screenHeight: height })
        await wait(80)
      },
      openFirstScreen: () => crossFade(() => router.goNamed(services.isSignedIn ? 'home' : 'tour')),
    })
    void services.launchPreparation.run().then(() => exit.ready())
    const stop = services.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) void exit.resume()
    })
    return () => {
      exit.close()
      stop()
    }
  }, [])

  const isTravelling = stage === 'inHeader'
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <Transition
        to={places[stage]}
        duration={isTravelling ? travellingTime : growingTime}
        curve={isTravelling ? travelling : growing}
      >
        <View ref={logo} accessible role="img" aria-label="Kovarelo">
          <Logo height={logoHeight} color={roles.text} isShared />
        </View>
      </Transition>
      <AppText variant="summary" tone="textTertiary" style={[styles.version, { bottom: insets.bottom + 20 }]}>
        {`Version: ${version}${buildNumber ? ` (${buildNumber})` : ''}`}
      </AppText>
      <UpdateGate />
      {!services.isSignedIn && <PicturesToCome of="tourStart" />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  version: { position: 'absolute', left: 0, right: 0, textAlign: 'center' },
})
