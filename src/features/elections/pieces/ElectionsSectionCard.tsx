import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { font } from '@/ui/text/fonts'
import { HighlightedTermsText } from '@/ui/text/HighlightedTermsText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { ElectionsLogo } from './ElectionsLogo'

/** Three lines at the usual size of letters. */
const widestWords = 300

/** Invites from the front page to all of the coverage. */
export function ElectionsSectionCard() {
  const { openSection } = useElections()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const maxWidth = widestWords * useGrowth()
  return (
    <View style={[styles.card, { backgroundColor: roles.surfaceMuted }]}>
      <View style={[styles.content, isTablet && styles.wide]}>
        <ElectionsLogo isAtStart={isTablet} />
        <HighlightedTermsText
          variant="title"
          style={[styles.words, { maxWidth }]}
          text="Encuentra análisis, noticias y cobertura completa en nuestra sección especial."
          terms={['análisis, noticias y cobertura']}
          highlightStyle={styles.strong}
        />
        <Button
          label="IR A ELECCIONES 2026"
          hint="Abrir sección Elecciones 2026"
          onPress={openSection}
          wide={isTablet}
          style={[styles.button, !isTablet && styles.apart]}
        />
      </View>
      <FlagLine />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.s, overflow: 'hidden' },
  content: { alignItems: 'center', gap: 22, paddingVertical: 22, paddingHorizontal: space.xl },
  wide: { paddingHorizontal: space.xxxl },
  words: {
    ...font('PublicoHeadline', 400),
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
  },
  strong: { ...font('PublicoHeadline', 800), fontSize: 20, lineHeight: 27 },
  button: { minWidth: 220, minHeight: 50 },
  apart: { marginTop: space.xs },
})
