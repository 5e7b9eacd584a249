import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { homeOrWalkthrough } from '@/navigation/arrival/homeOrWalkthrough'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { useGrowth } from '@/ui/text/useGrowth'
import { useScreen, useTheme } from '@/ui/theme'
import { PicturesToCome } from './PicturesToCome'
import { TourPageView } from './TourPageView'
import { tourColor } from './tourColor'
import { tourLayout } from './tourLayout'
import { tourPages } from './tourPages'
import { useWelcome } from './WelcomeScope'

/** What somebody sees who opens the app without being signed in. */
export function TourView() {
  const { analytics, preferences, mayNavigate } = useWelcome()
  const router = useRouter()
  const { colors } = useTheme()
  const screen = useScreen()
  const insets = useSafeInsets()
  const layout = tourLayout({ ...screen, growth: useGrowth() })
  const [page, setPage] = useState(0)
  const [controlsHeight, setControlsHeight] = useState(0)
  usePageTitle('Bienvenida')

  useEffect(() => analytics.logScreenView('Onboarding', 'TourView'), [analytics])

  const logOnboardingButton = (button_name: string) =>
    analytics.logEvent('onboarding', { screen_name: 'Onboarding', button_name })
  const signIn = () => {
    logOnboardingButton('ingresar')
    router.pushNamed('login')
  }

  const continueAsGuest = () => {
    if (!mayNavigate('TOUR_CONTINUE_GUEST')) return
    logOnboardingButton('continuar como invitado')
    router.go(homeOrWalkthrough(preferences))
  }

  const buttonSize = { width: screen.isTablet ? 400 : '100%', minHeight: layout.buttonHeight } as const
  return (
    <View style={styles.screen}>
      <Pager
        count={tourPages.length}
        index={page}
        onIndexChange={setPage}
        renderPage={(index) => <TourPageView page={tourPages[index]!} controlsHeight={controlsHeight} />}
        label="Tutorial de bienvenida"
        hint="Deslice horizontalmente para ver más contenido"
      />
      <View
        style={[
          styles.controls,
          {
            paddingHorizontal: Math.max(20, insets.left, insets.right),
            paddingBottom: Math.max(layout.spaceUnderButtons, insets.bottom + 8),
          },
        ]}
        pointerEvents="box-none"
        onLayout={({ nativeEvent }) => setControlsHeight(nativeEvent.layout.height)}
      >
        <PageDots
          count={tourPages.length}
          current={page}
          activeColor={colors.brandBlue}
          inactiveColor="#FFFFFF"
        />
        <View style={{ height: layout.spaceUnderDots }} />
        <View style={[styles.buttons, layout.buttonsInRow && styles.row]} pointerEvents="box-none">
          <Button label="Ingresar" onPress={signIn} style={[buttonSize, styles.shrinks]} />
          <Button
            label="Continuar como invitado"
            kind="text"
            color="#FFFFFF"
            onPress={continueAsGuest}
            style={[buttonSize, styles.shrinks]}
          />
        </View>
      </View>
      <PicturesToCome of="tour" page={page} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: tourColor() },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
  },
  buttons: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', gap: 20 },
  row: { flexDirection: 'row' },
  shrinks: { flexShrink: 1 },
})
