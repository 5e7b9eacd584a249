import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useTheme } from '@/ui/theme'
import { FlagLine } from '../FlagLine'

interface ElectionsLogoProps {
  /** On a coloured ground. */
  color?: string
  /** It heads what follows. */
  isHeading?: boolean
}

/** The sign of the coverage, wherever it stands. */
export function ElectionsLogo({ color, isHeading = false }: ElectionsLogoProps) {
  const { roles } = useTheme()
  return (
    <View style={styles.logo}>
      <View style={styles.row}>
        <Icon name="vote" size={28} color={color ?? roles.accent} />
        <AppTranslatableText
          variant="title"
          {...(isHeading && { role: 'heading' as const, 'aria-level': 2 })}
          style={[styles.words, color !== undefined && { color }]}
        >
          Elecciones 2026
        </AppTranslatableText>
      </View>
      <FlagLine height={4} />
    </View>
  )
}

const styles = StyleSheet.create({
  // With large letters phones would have it wider than its place otherwise.
  logo: { alignSelf: 'center', maxWidth: '100%', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  words: { ...font('PublicoHeadline', 800), flexShrink: 1, fontSize: 24, lineHeight: 30 },
})
