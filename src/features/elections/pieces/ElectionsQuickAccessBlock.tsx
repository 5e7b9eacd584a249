import { StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { BoardHeading } from '@/features/boards/BoardHeading'
import type { Article } from '@/features/news/model/Article'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { space, useIsTablet, useTheme } from '@/ui/theme'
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
  const isTablet = useIsTablet()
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
      style={[styles.block, isTablet && styles.onTablet, { backgroundColor: roles.surfaceMuted }]}
    >
      <AppTranslatableText variant="title" role="heading" style={styles.title}>
        {title}
      </AppTranslatableText>
      {guides.map((guide, index) => (
        <QuickAccessCard key={keyOf(`${guide.id} ${guide.title}`)} guide={guide} color={flag[index]![0]} />
      ))}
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
  const isTablet = useIsTablet()
  const address = guide.mediaUrl.trim()
  const content = (
    <>
      <View aria-hidden style={[styles.corner, { backgroundColor: color }]} />
      {/* Without a picture the words get its room. */}
      {guide.image.trim() !== '' && (
        <NetworkPicture url={guide.image} alt="" fit="contain" style={styles.picture} />
      )}
      <AppTranslatableText variant="title" style={[styles.words, isTablet && styles.wordsOnTablet]}>
        {guide.title.trim()}
      </AppTranslatableText>
    </>
  )
  // By night it is dark like all cards of the paper: white ones would dazzle.
  const look = [styles.card, isTablet && styles.cardOnTablet, { backgroundColor: roles.surface }]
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
  block: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 380,
    gap: space.l,
    padding: space.xl,
    paddingBottom: 28,
    borderRadius: 20,
  },
  // As wide as what stands above and below it: cards on small tablets need that.
  onTablet: { maxWidth: 720, paddingHorizontal: 90, paddingTop: 24, paddingBottom: space.xxl },
  title: { ...font('IBMPlexSans', 700), fontSize: 22, lineHeight: 28, textAlign: 'center', marginBottom: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 100,
    paddingVertical: space.m,
    paddingHorizontal: space.xl,
    borderRadius: 30,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.12)',
    overflow: 'hidden',
  },
  cardOnTablet: { minHeight: 140, paddingVertical: space.l },
  corner: { position: 'absolute', right: -30, bottom: -30, width: 60, height: 60, borderRadius: 30 },
  picture: { width: 50, height: 50, backgroundColor: 'transparent' },
  words: { flex: 1, fontSize: 20, lineHeight: 24, textAlign: 'center' },
  wordsOnTablet: { paddingLeft: 30, textAlign: 'left' },
  pressed: { opacity: 0.7 },
})
