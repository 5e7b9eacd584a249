import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
import { AppText } from '@/ui/text/AppText'
import { AppTextStyles, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useScreen, useTheme } from '@/ui/theme'
import { evenLines } from './evenLines'
import { PicturesToCome } from './PicturesToCome'
import { lowWelcome } from './tourLayout'
import { WalkthroughPageView } from './WalkthroughPageView'
import { useWelcome } from './WelcomeScope'
import { walkthroughPages } from './walkthroughPages'

/** Four pages about what the app can do, shown once, on the way to the home. */
export const WalkthroughView = observer(function WalkthroughView() {
  const { analytics, walkthrough } = useWelcome()
  const router = useRouter()
  const { isDark, roles } = useTheme()
  const { isTablet, isLandscape, height } = useScreen()
  const insets = useSafeInsets()
  usePageTitle('Bienvenida')
  const isLow = isLandscape && height < lowWelcome
  const { title, description } = walkthroughPages[walkthrough.currentPage]!

  useEffect(() => {
    analytics.logScreenView('Walkthrough', 'WalkthroughView')
    return walkthrough.close
  }, [analytics, walkthrough])

  return (
    <View style={[styles.screen, isLow && styles.sideBySide, { backgroundColor: roles.background }]}>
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
      <View
        style={[
          styles.below,
          { marginHorizontal: isTablet && !isLow ? 100 : 20, paddingBottom: Math.max(32, insets.bottom + 8) },
          isLow && styles.beside,
        ]}
      >
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.texts}
          alwaysBounceVertical={false}
          {...tellsChanges}
        >
          {title ? (
            <AppText
              role="heading"
              maxFontSizeMultiplier={1.4}
              style={[
                styles.centred,
                evenLines,
                publicoHeadlineExtraBoldStyle(roles.text, isTablet ? 22 : 19),
              ]}
            >
              {title}
            </AppText>
          ) : (
            <View style={styles.noTitle} />
          )}
          <AppTranslatableText
            maxFontSizeMultiplier={1.4}
            style={[
              styles.centred,
              AppTextStyles.ibmPlexSansRegular({ size: isTablet ? 18 : 15, color: roles.textSecondary }),
            ]}
          >
            {description}
          </AppTranslatableText>
        </ScrollView>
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
          style={isTablet && !isLow ? styles.tabletButton : styles.phoneButton}
        />
      </View>
      <PicturesToCome of="walkthrough" page={walkthrough.currentPage} />
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  below: { flexShrink: 1, alignItems: 'center', gap: space.l, paddingTop: space.xl },
  beside: { flex: 1, justifyContent: 'center' },
  // As high as a title over three lines, so that the pictures keep their size from page to page.
  texts: { gap: space.l, minHeight: 102 },
  scroll: { alignSelf: 'stretch', flexGrow: 0, flexShrink: 1 },
  centred: { textAlign: 'center' },
  noTitle: { height: 15 },
  phoneButton: { width: '100%', minHeight: 44 },
  tabletButton: { width: 400, maxWidth: '100%', minHeight: 66 },
})
