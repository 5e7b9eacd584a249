import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { CardPressable } from '../cards/parts/CardPressable'
import { Headline } from '../cards/parts/Headline'
import { balanced, listHeadline } from '../cards/parts/headlineStyles'
import type { BoardViewProps } from './BoardViewProps'

/** The latest news above everything else, until the reader closes it. */
export const UrgentFrieze = observer(function UrgentFrieze({ board, onPress }: BoardViewProps) {
  const { roles } = useTheme()
  const { breakingNews } = useBoards()
  const [article] = board.articles
  if (!article || breakingNews.breakingNewsClosed) return null
  return (
    <View style={[styles.banner, { backgroundColor: roles.accentSoft }]}>
      <CardPressable article={article} onPress={onPress} leading="Última hora" style={styles.card}>
        <View style={styles.line}>
          <View style={styles.dot} />
          <AppTranslatableText variant="kicker" style={{ color: roles.onAccentSoft }}>
            {article.text === article.title ? '' : article.text}
          </AppTranslatableText>
        </View>
        <Headline text={article.title} style={[listHeadline, balanced, { color: roles.onAccentSoft }]} />
      </CardPressable>
      <IconButton
        icon="close"
        label="Cerrar última hora"
        size={18}
        color={roles.onAccentSoft}
        onPress={breakingNews.closeBreakingNews}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    borderRadius: radius.m,
    marginTop: space.m,
    marginBottom: space.xl,
  },
  card: { flex: 1, gap: space.xs, paddingVertical: space.m, paddingLeft: space.l },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#4CAF50' },
})
