import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useOpenWebPage } from '../useOpenWebPage'

/** Under every article: by which rules it was made. */
export function TrustProjectNote() {
  const { environment } = useArticles()
  const openWebPage = useOpenWebPage()
  const { roles } = useTheme()
  const address = environment.get('URL_TRUST_PROJECT')
  if (!address) return null
  return (
    <LinkPressable
      address={address}
      onPress={() => openWebPage(address)}
      style={({ pressed }) => [
        styles.note,
        { backgroundColor: roles.surfaceMuted },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.rule}>
        <Icon name="check" size={20} color={roles.accent} />
        <View style={styles.words}>
          <AppTranslatableText variant="caption">Conforme a los criterios de:</AppTranslatableText>
          <AppText variant="kicker" tone="text">
            THE TRUST PROJECT
          </AppText>
        </View>
      </View>
      <AppTranslatableText variant="kicker" style={styles.more}>
        Saber más
      </AppTranslatableText>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  // With large letters the way to more stands below.
  note: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.l,
    borderRadius: radius.m,
  },
  rule: { flexDirection: 'row', alignItems: 'center', gap: space.m, maxWidth: '100%' },
  words: { flexShrink: 1 },
  more: { marginLeft: 'auto' },
  pressed: { opacity: 0.7 },
})
