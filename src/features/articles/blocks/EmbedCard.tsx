import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'

export interface EmbedCardProps {
  icon: IconName
  title: string
  text: string
  address: string
  /** Where the app's way for links doesn't lead there. */
  onPress?: () => void
}

/** Stands for a page that lives elsewhere and opens it. */
export function EmbedCard({ icon, title, text, address, onPress }: EmbedCardProps) {
  const { openLink } = useArticles()
  const { roles } = useTheme()
  const style = useArticleText('note')
  const name = useTranslatedParts([title, text], '. ')
  const card = [styles.card, { borderColor: roles.divider }]
  const content = (
    <>
      <View style={[styles.sign, { backgroundColor: roles.accentSoft }]}>
        <Icon name={icon} size={22} color={roles.onAccentSoft} />
      </View>
      <View style={styles.words}>
        <AppTranslatableText variant="label">{title}</AppTranslatableText>
        <Text numberOfLines={2} style={[style, { color: roles.textSecondary }]}>
          <TranslatableTextBuilder text={text} />
        </Text>
      </View>
      {address !== '' && <Icon name="external" size={18} color={roles.textTertiary} />}
    </>
  )
  // Who listens would hear of a control that is switched off.
  if (address === '') return <View style={card}>{content}</View>
  return (
    <Pressable
      role="link"
      accessibilityLabel={name}
      onPress={onPress ?? (() => openLink(address))}
      style={({ pressed }) => [card, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    padding: space.l,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  sign: { width: 44, height: 44, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
  pressed: { opacity: 0.7 },
})
