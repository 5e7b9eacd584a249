import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { centered, listHeadline } from './parts/headlineStyles'

/** The partner radio: what it talks about, and two ways to its page. */
export const VOzadiCard = memo(function VOzadiCard({ article, width, onPress }: CardProps) {
  const { roles } = useTheme()
  const { radioUrl, openLink } = useBoards()
  // Larger letters take a line below the sign.
  const isBeside = holds(useColumn(width), 'quarter')
  return (
    <View>
      <View style={[styles.rule, { backgroundColor: roles.text }]} />
      <View style={styles.card}>
        <View style={isBeside ? styles.row : styles.stack}>
          <LinkPressable
            address={radioUrl}
            disabled={radioUrl === undefined}
            accessibilityLabel="V Ozadi"
            onPress={() => radioUrl && openLink(radioUrl)}
            style={({ pressed }) => [
              styles.sign,
              { backgroundColor: roles.accent },
              pressed && styles.pressed,
            ]}
          >
            <AppText allowFontScaling={false} style={[styles.letter, { color: roles.onAccent }]}>
              V
            </AppText>
            <AppText allowFontScaling={false} style={[styles.name, { color: roles.onAccent }]}>
              OZADI
            </AppText>
          </LinkPressable>
          <CardPressable article={article} onPress={onPress} style={isBeside && styles.words}>
            <Headline text={article.title} style={[listHeadline, !isBeside && centered]} />
          </CardPressable>
        </View>
        {radioUrl !== undefined && (
          <View style={styles.actions}>
            <RadioLink icon="comment" label="Opina" color={roles.text} />
            <RadioLink icon="headphones" label="Escuchar en vivo" color={roles.accent} />
          </View>
        )}
      </View>
    </View>
  )
})

function RadioLink({ icon, label, color }: { icon: IconName; label: string; color: string }) {
  const { radioUrl, openLink } = useBoards()
  return (
    <LinkPressable
      address={radioUrl}
      onPress={() => radioUrl && openLink(radioUrl)}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <AppTranslatableText variant="caption" tone="text">
        {label}
      </AppTranslatableText>
      <Icon name={icon} size={22} color={color} />
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  rule: { height: 2, marginBottom: space.xl },
  card: { alignItems: 'center', paddingHorizontal: space.xl },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  stack: { alignItems: 'center', gap: space.l },
  sign: { width: 60, height: 60, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  letter: { ...font('PublicoHeadline', 800), fontSize: 27, lineHeight: 27 },
  name: { ...font('IBMPlexSans', 700), fontSize: 8, lineHeight: 10, letterSpacing: 1 },
  words: { flexShrink: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.xl },
  // So high for a finger: there is air enough above what is seen.
  action: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 44 },
  pressed: { opacity: 0.6 },
})
