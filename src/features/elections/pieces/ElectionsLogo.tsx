import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { FlagLine } from '../FlagLine'

interface ElectionsLogoProps {
  /** On a coloured ground. */
  color?: string
  /** It heads what follows. */
  isHeading?: boolean
  /** Not in the middle, as it stands elsewhere. */
  isAtStart?: boolean
}

/** The sign of the coverage, wherever it stands. */
export function ElectionsLogo({ color, isHeading = false, isAtStart }: ElectionsLogoProps) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  return (
    <View style={[styles.logo, isAtStart && styles.atStart]}>
      <View style={styles.row}>
        <Icon name="vote" size={isTablet ? 34 : 28} color={color ?? roles.accent} />
        <AppTranslatableText
          variant="title"
          {...(isHeading && { role: 'heading' as const, 'aria-level': 2 })}
          style={[styles.words, isTablet && styles.large, color !== undefined && { color }]}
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
  atStart: { alignSelf: 'flex-start' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  words: { ...font('PublicoHeadline', 800), flexShrink: 1, fontSize: 24, lineHeight: 30 },
  large: { fontSize: 30, lineHeight: 38 },
})
