import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { launchScreen } from '@/platform/launchScreen/launchScreen'
import { IconButton } from '@/ui/buttons/IconButton'
import { SafeAreaRoot } from '@/ui/layout/SafeArea'
import { SnackBarScope } from '@/ui/overlays/SnackBarScope'
import { AppText } from '@/ui/text/AppText'
import { darkTheme, FixedTheme, lightTheme, readingWidth, space, useTheme } from '@/ui/theme'
import { ContentSections } from './ContentSections'
import { ControlSections } from './ControlSections'
import { FoundationSections } from './FoundationSections'
import { ListSection } from './ListSection'
import { OverlaySection } from './OverlaySection'

/** Every common piece with its variants, for whoever builds a screen from them. */
export function GalleryView() {
  const [theme, setTheme] = useState(useTheme())
  const { roles, isDark } = theme
  useEffect(() => void launchScreen.release(), [])
  return (
    <SafeAreaRoot>
      <FixedTheme value={theme}>
        <SnackBarScope>
          <ScrollView style={[styles.page, { backgroundColor: roles.background }]}>
            <View style={styles.column}>
              <View style={styles.head}>
                <AppText variant="display" role="heading" style={styles.title}>
                  Piezas
                </AppText>
                <IconButton
                  icon={isDark ? 'sun' : 'moon'}
                  label={isDark ? 'Modo claro' : 'Modo oscuro'}
                  onPress={() => setTheme(isDark ? lightTheme : darkTheme)}
                />
              </View>
              <FoundationSections />
              <ControlSections />
              <OverlaySection />
              <ListSection />
              <ContentSections />
            </View>
          </ScrollView>
        </SnackBarScope>
      </FixedTheme>
    </SafeAreaRoot>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { width: '100%', maxWidth: readingWidth, alignSelf: 'center', padding: space.xl },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: space.xl },
  title: { flex: 1 },
})
