import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { growsFrom } from '@/ui/layout/growsFrom'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'

const wordsRoom = 110

/** The partner radio: what it talks about, and two ways to its page. */
export const VOzadiCard = memo(function VOzadiCard({ article, onPress }: CardProps) {
  const { roles } = useTheme()
  const { radioUrl, openLink } = useBoards()
  // Larger letters take a line below the sign.
  const words = growsFrom(wordsRoom * useGrowth())
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <LinkPressable
          address={radioUrl}
          disabled={radioUrl === undefined}
          accessibilityLabel="V Ozadi"
          onPress={() => radioUrl && openLink(radioUrl)}
          style={({ pressed }) => [styles.sign, { backgroundColor: roles.accent }, pressed && styles.pressed]}
        >
          <AppText allowFontScaling={false} style={[styles.letter, { color: roles.onAccent }]}>
            V
          </AppText>
          <AppText allowFontScaling={false} style={[styles.name, { color: roles.onAccent }]}>
            OZADI
          </AppText>
        </LinkPressable>
        <CardPressable article={article} onPress={onPress} style={words}>
          <Headline text={article.title} style={storyHeadline('quarter')} />
        </CardPressable>
      </View>
      {radioUrl !== undefined && (
        <View style={styles.actions}>
          <RadioLink icon="comment" label="Opina" />
          <RadioLink icon="headphones" label="Escuchar en vivo" />
        </View>
      )}
    </View>
  )
})

function RadioLink({ icon, label }: { icon: IconName; label: string }) {
  const { roles } = useTheme()
  const { radioUrl, openLink } = useBoards()
  return (
    <LinkPressable
      address={radioUrl}
      onPress={() => radioUrl && openLink(radioUrl)}
      style={({ pressed }) => [styles.action, { borderColor: roles.fieldOutline }, pressed && styles.pressed]}
    >
      <Icon name={icon} size={18} color={roles.accent} />
      <AppTranslatableText variant="label">{label}</AppTranslatableText>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  card: { gap: space.l },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.l },
  sign: { width: 72, height: 72, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  letter: { ...font('PublicoHeadline', 800), fontSize: 32, lineHeight: 32 },
  name: { ...font('IBMPlexSans', 700), fontSize: 9, lineHeight: 11, letterSpacing: 1.5 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  action: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 44,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  pressed: { opacity: 0.6 },
})
