import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { BoardHeading } from '@/features/boards/BoardHeading'
import type { Article } from '@/features/news/model/Article'
import { Icon } from '@/ui/icons/Icon'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { flag } from '../look'

const mostGuides = 3
const title = 'Todo lo que debes saber sobre las Elecciones Colombia 2026'

interface ElectionsQuickAccessBlockProps {
  articles: readonly Article[]
  /** What the newsroom calls them, where there are others. */
  group?: string
}

/** The questions that most readers have before they vote. */
export function ElectionsQuickAccessBlock({ articles, group = '' }: ElectionsQuickAccessBlockProps) {
  const { roles } = useTheme()
  const isSideways = holds(useColumn(useScreen().width), 'page')
  const guides = articles.filter(({ title }) => title.trim() !== '').slice(0, mostGuides)
  const name = useTranslated(title)
  const hint = useHint('Accesos rápidos de elecciones')
  if (guides.length === 0) return null
  const keyOf = ownKeys()
  const block = (
    <View
      role="group"
      accessibilityLabel={name}
      accessibilityHint={hint}
      style={[styles.block, { backgroundColor: roles.surfaceMuted }]}
    >
      <AppTranslatableText variant="title" role="heading" style={styles.title}>
        {title}
      </AppTranslatableText>
      <View style={[styles.cards, isSideways && styles.sideways]}>
        {guides.map((guide, index) => (
          <QuickAccessCard key={keyOf(`${guide.id} ${guide.title}`)} guide={guide} color={flag[index]![0]} />
        ))}
      </View>
    </View>
  )
  if (group.trim() === '') return block
  return (
    <View>
      <BoardHeading title={group} />
      {block}
    </View>
  )
}

function QuickAccessCard({ guide, color }: { guide: Article; color: string }) {
  const { openLink } = useElections()
  const { roles } = useTheme()
  const address = guide.mediaUrl.trim()
  const content = (
    <>
      <View aria-hidden style={[styles.mark, { backgroundColor: color }]} />
      {guide.image.trim() !== '' && (
        <NetworkPicture url={guide.image} alt="" fit="contain" style={styles.picture} />
      )}
      <AppTranslatableText variant="title" style={styles.words}>
        {guide.title.trim()}
      </AppTranslatableText>
      {address !== '' && <Icon name="chevronRight" size={20} color={roles.accent} />}
    </>
  )
  const look = [styles.card, { backgroundColor: roles.surface, borderColor: roles.divider }]
  if (address === '') return <View style={look}>{content}</View>
  return (
    <LinkPressable
      address={address}
      onPress={() => openLink(address)}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {content}
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  block: { gap: space.l, padding: space.l, borderRadius: radius.l },
  title: { textAlign: 'center' },
  cards: { gap: space.m },
  sideways: { flexDirection: 'row' },
  card: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 92,
    padding: space.l,
    borderRadius: radius.l,
    borderWidth: 1,
    overflow: 'hidden',
  },
  mark: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 6 },
  picture: { width: 50, height: 50, backgroundColor: 'transparent' },
  words: { flex: 1 },
  pressed: { opacity: 0.7 },
})
