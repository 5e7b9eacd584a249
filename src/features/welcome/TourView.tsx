import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { useScreen, useTheme } from '@/ui/theme'
import { logOnboardingButton } from './logOnboardingButton'
import { TourPageView } from './TourPageView'
import { tourColor } from './tourColor'
import { tourPages } from './tourPages'
import { useWelcome } from './WelcomeScope'

/** What somebody sees who opens the app without being signed in. */
export const TourView = observer(function TourView() {
  const { analytics, preferences, tour, mayNavigate } = useWelcome()
  const router = useRouter()
  const { colors } = useTheme()
  const { isTablet, isLandscapeTablet } = useScreen()

  useEffect(() => analytics.logScreenView('Onboarding', 'TourView'), [analytics])

  const signIn = () => {
    logOnboardingButton(analytics, 'ingresar')
    router.pushNamed('login')
  }

  const continueAsGuest = () => {
    if (!mayNavigate('TOUR_CONTINUE_GUEST')) return
    logOnboardingButton(analytics, 'continuar como invitado')
    if (preferences.getBool('isFirstLogin')) return router.goNamed('home')
    void preferences.setBool('isFirstLogin', true)
    router.goNamed('walkthrough')
  }

  const buttonSize = isTablet ? styles.tabletButton : styles.phoneButton
  return (
    <View style={styles.screen}>
      <Pager
        count={tourPages.length}
        index={tour.currentPage}
        onIndexChange={tour.show}
        renderPage={(index) => <TourPageView page={tourPages[index]!} />}
        label="Tutorial de bienvenida"
        hint="Deslice horizontalmente para ver más contenido"
      />
      <View style={[styles.controls, { paddingBottom: isTablet ? 60 : 40 }]} pointerEvents="box-none">
        <PageDots
          count={tourPages.length}
          current={tour.currentPage}
          activeColor={colors.brandBlue}
          inactiveColor="#FFFFFF"
        />
        <View style={{ height: isLandscapeTablet ? 15 : isTablet ? 70 : 40 }} />
        <Button label="Ingresar" onPress={signIn} style={[buttonSize, styles.signIn]} color="#FFFFFF" />
        <View style={styles.gap} />
        <Button
          label="Continuar como invitado"
          kind="text"
          color="#FFFFFF"
          onPress={continueAsGuest}
          style={buttonSize}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: tourColor() },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingHorizontal: 20,
  },
  phoneButton: { width: '100%', minHeight: 44 },
  tabletButton: { width: 400, minHeight: 66 },
  signIn: { backgroundColor: '#0B6DB5' },
  gap: { height: 20 },
})
