import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { PageDots } from '@/ui/pager/PageDots'
import { Pager } from '@/ui/pager/Pager'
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
export function WalkthroughView() {
  const { analytics } = useWelcome()
  const router = useRouter()
  const { roles } = useTheme()
  const { isTablet, isLandscape, height } = useScreen()
  const insets = useSafeInsets()
  usePageTitle('Bienvenida')
  const isLow = isLandscape && height < lowWelcome
  const [current, setCurrent] = useState(0)
  const { title, description, isTall } = walkthroughPages[current]!
  const isLast = current + 1 === walkthroughPages.length

  useEffect(() => analytics.logScreenView('Walkthrough', 'WalkthroughView'), [analytics])

  const goOn = () => {
    if (isLast) return router.goNamed('home')
    setCurrent(current + 1)
    // Who taps twice would miss the last page, which never comes again.
    guardTap(true)
  }

  return (
    <View
      style={[
        styles.screen,
        isLow && styles.sideBySide,
        // Held sideways, a phone may have its camera and its own buttons there.
        { paddingLeft: insets.left, paddingRight: insets.right, backgroundColor: roles.background },
      ]}
    >
      <Pager
        count={walkthroughPages.length}
        index={current}
        onIndexChange={setCurrent}
        renderPage={(index) => <WalkthroughPageView page={walkthroughPages[index]!} isTall={isTall} />}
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
            <AppTranslatableText
              role="heading"
              maxFontSizeMultiplier={1.4}
              style={[
                styles.centred,
                evenLines,
                publicoHeadlineExtraBoldStyle(roles.text, isTablet ? 22 : 19),
              ]}
            >
              {title}
            </AppTranslatableText>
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
        {/* The dot of the page is what stands out, at night too; the others can still be counted. */}
        <PageDots
          count={walkthroughPages.length}
          current={current}
          activeColor={roles.accent}
          inactiveColor={roles.fieldOutline}
        />
        <Button
          label={isLast ? 'Ingresar' : 'Siguiente'}
          onPress={goOn}
          style={isTablet && !isLow ? styles.tabletButton : styles.phoneButton}
        />
      </View>
      <PicturesToCome of="walkthrough" page={current} />
    </View>
  )
}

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
