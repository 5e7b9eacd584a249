import { StyleSheet } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'

const electionsSection = 'politica/elecciones-colombia-2026'

export function isElections2026Article({ type, category, subcategory, url }: ArticleDetail): boolean {
  const names = [category, subcategory, url].map((name) => name.toLowerCase())
  return type === 'article' && names.some((name) => name.includes('elecciones-colombia-2026'))
}

/** Leads from an article about the elections to all of their coverage, also from a column without a picture. */
export function ElectionsBanner() {
  const router = useRouter()
  const { roles } = useTheme()
  const location = locationOf('subsection-news', {}, { section: electionsSection })
  return (
    <LinkPressable
      address={location}
      accessibilityHint={useTranslated('Abrir sección de Elecciones Colombia 2026')}
      onPress={() => router.push(location)}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <Icon name="vote" size={20} color={roles.accent} />
      <AppTranslatableText variant="smallTitle" style={styles.words}>
        Elecciones Colombia 2026
      </AppTranslatableText>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 44,
    paddingLeft: 10,
  },
  words: { ...font('PublicoHeadline', 800), flexShrink: 1 },
  pressed: { opacity: 0.7 },
})
