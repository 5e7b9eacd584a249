import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { AppText } from '@/ui/text/AppText'
import { AppTextStyles, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { space, useScreen, useTheme } from '@/ui/theme'
import { WalkthroughPageView } from './WalkthroughPageView'
import { useWelcome } from './WelcomeScope'
import { walkthroughPages } from './walkthroughPages'

/** Four pages about what the app can do, shown once, on the way to the home. */
export const WalkthroughView = observer(function WalkthroughView() {
  const { analytics, walkthrough } = useWelcome()
  const router = useRouter()
  const { isDark, roles } = useTheme()
  const { isTablet } = useScreen()
  const { title, description } = walkthroughPages[walkthrough.currentPage]!

  useEffect(() => analytics.logScreenView('Walkthrough', 'WalkthroughView'), [analytics])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <Pager
        count={walkthroughPages.length}
        index={walkthrough.currentPage}
        onIndexChange={walkthrough.show}
        renderPage={(index) => (
          <WalkthroughPageView
            page={walkthroughPages[index]!}
            isTall={walkthroughPages[walkthrough.currentPage]!.isTall}
          />
        )}
        label="Tutorial de funcionalidades"
        hint="Deslice horizontalmente para ver más contenido"
      />
      <View style={[styles.below, { marginHorizontal: isTablet ? 100 : 20 }]}>
        {title ? (
          <AppText
            role="heading"
            style={[styles.centred, publicoHeadlineExtraBoldStyle(roles.text, isTablet ? 22 : 19)]}
          >
            {title}
          </AppText>
        ) : (
          <View style={styles.noTitle} />
        )}
        <AppText
          style={[
            styles.centred,
            AppTextStyles.ibmPlexSansRegular({ size: isTablet ? 18 : 15, color: roles.textSecondary }),
          ]}
        >
          {description}
        </AppText>
        <PageDots
          count={walkthroughPages.length}
          current={walkthrough.currentPage}
          activeColor={isDark ? '#838383' : roles.accent}
          inactiveColor={isDark ? '#F0F0F0' : 'rgba(76, 76, 76, 0.1)'}
        />
        <Button
          label={walkthrough.isLast ? 'Ingresar' : 'Siguiente'}
          onPress={() =>
            walkthrough.isLast ? router.goNamed('home') : walkthrough.show(walkthrough.currentPage + 1)
          }
          style={isTablet ? styles.tabletButton : styles.phoneButton}
        />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  below: { alignItems: 'center', gap: space.l, paddingTop: space.xl, paddingBottom: space.xxl },
  centred: { textAlign: 'center' },
  noTitle: { height: 15 },
  phoneButton: { width: '100%', minHeight: 44 },
  tabletButton: { width: 400, minHeight: 66 },
})
