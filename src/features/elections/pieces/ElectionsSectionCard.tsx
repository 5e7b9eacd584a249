import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { font } from '@/ui/text/fonts'
import { HighlightedTermsText } from '@/ui/text/HighlightedTermsText'
import { radius, space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { ElectionsLogo } from './ElectionsLogo'

/** Invites from the front page to all of the coverage. */
export function ElectionsSectionCard() {
  const { openSection } = useElections()
  const { roles } = useTheme()
  return (
    <View style={[styles.card, { backgroundColor: roles.surfaceMuted }]}>
      <View style={styles.content}>
        <ElectionsLogo />
        <HighlightedTermsText
          variant="title"
          style={styles.words}
          text="Encuentra análisis, noticias y cobertura completa en nuestra sección especial."
          terms={['análisis, noticias y cobertura']}
          highlightStyle={styles.strong}
        />
        <Button
          label="IR A ELECCIONES 2026"
          hint="Abrir sección Elecciones 2026"
          onPress={openSection}
          style={styles.button}
        />
      </View>
      <FlagLine />
    </View>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, overflow: 'hidden' },
  content: { alignItems: 'center', gap: space.xl, paddingVertical: 28, paddingHorizontal: space.xl },
  words: {
    ...font('PublicoHeadline', 400),
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
    maxWidth: 420,
  },
  strong: { ...font('PublicoHeadline', 800), fontSize: 20, lineHeight: 27 },
  button: { minWidth: 220, minHeight: 50 },
})
