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
      <Icon name="check" size={28} color={roles.accent} />
      <View style={[styles.divider, { backgroundColor: roles.divider }]} />
      <View style={styles.words}>
        {/* The app's smallest letters: what the seal vouches for must be legible. */}
        <AppTranslatableText variant="caption">Conforme a los criterios de:</AppTranslatableText>
        <View style={styles.project}>
          <AppText variant="caption" tone="text">
            THE TRUST PROJECT
          </AppText>
          <View style={[styles.divider, { backgroundColor: roles.divider }]} />
          <AppTranslatableText variant="kicker">Saber más</AppTranslatableText>
        </View>
      </View>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.xl,
    borderRadius: radius.m,
  },
  divider: { width: 1, alignSelf: 'stretch' },
  words: { flexShrink: 1, gap: 2 },
  // With large letters the way to more stands below.
  project: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s },
  pressed: { opacity: 0.7 },
})
