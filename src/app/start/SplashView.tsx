import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { wait } from '@/core/async/wait'
import { useRouter } from '@/navigation/RouterScope'
import { Logo } from '@/ui/brand/Logo'
import { headerHeight } from '@/ui/layout/headerHeight'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { Transition } from '@/ui/layout/Transition'
import { AppText } from '@/ui/text/AppText'
import { useScreen, useTheme } from '@/ui/theme'
import { useServices } from '../ServicesScope'

const logoHeight = 38
const headerLogoHeight = 26
const growing = [0.175, 0.885, 0.32, 1.275] as const
const travelling = [0.645, 0.045, 0.355, 1] as const
const growingTime = 1_200
const travellingTime = 800

type Stage = 'small' | 'grown' | 'inHeader'

/** The paper's name, while the rest is made ready. For a signed-in reader it travels to its place in the header. */
export function SplashView() {
  const services = useServices()
  const router = useRouter()
  const { roles } = useTheme()
  const { height } = useScreen()
  const insets = useSafeInsets()
  const [stage, setStage] = useState<Stage>('small')
  const { version = '', buildNumber } = services.installedPackage

  // biome-ignore lint/correctness/useExhaustiveDependencies: the splash runs once
  useEffect(() => {
    let isOpen = true
    const leave = async () => {
      if (!isOpen) return
      setStage('grown')
      await wait(growingTime)
      if (services.isSignedIn) {
        setStage('inHeader')
        await wait(travellingTime + 80)
      } else await wait(500)
      if (isOpen) router.goNamed(services.isSignedIn ? 'home' : 'tour')
    }
    const { splashExit } = services
    void services.launchPreparation.run().then(() => splashExit.decide(leave))
    const stop = services.lifecycle.subscribe((isInForeground) => {
      if (isInForeground) void splashExit.resume(leave)
    })
    return () => {
      isOpen = false
      stop()
    }
  }, [])

  const place = {
    small: { scale: 0.5 },
    grown: { scale: 1 },
    inHeader: {
      scale: headerLogoHeight / logoHeight,
      translateY: insets.top + headerHeight / 2 - height / 2,
    },
  }[stage]
  const isTravelling = stage === 'inHeader'
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <Transition
        to={place}
        duration={isTravelling ? travellingTime : growingTime}
        curve={isTravelling ? travelling : growing}
      >
        <View accessible role="img" aria-label="Kovarelo">
          <Logo height={logoHeight} color={roles.text} />
        </View>
      </Transition>
      <AppText variant="summary" tone="textTertiary" style={styles.version}>
        {`Version: ${version}${buildNumber ? ` (${buildNumber})` : ''}`}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  version: { position: 'absolute', bottom: 20, left: 0, right: 0, textAlign: 'center' },
})
