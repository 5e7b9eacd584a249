import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { CardPressable } from '../cards/parts/CardPressable'
import { Headline } from '../cards/parts/Headline'
import type { BoardViewProps } from './BoardViewProps'

/** The latest news above everything else, until the reader closes it. */
export const UrgentFrieze = observer(function UrgentFrieze({ board, margin, onPress }: BoardViewProps) {
  const { roles, isDark } = useTheme()
  const { breakingNews } = useBoards()
  // From edge to edge its words begin where those of the page do, also where a phone has its own buttons at that edge.
  const edge = useIsTablet() ? 0 : margin
  const [article] = board.articles
  if (!article || breakingNews.breakingNewsClosed) return null
  return (
    <View
      style={[
        styles.banner,
        { backgroundColor: isDark ? roles.raised : roles.accentSoft },
        { marginHorizontal: -edge },
      ]}
    >
      <CardPressable
        article={article}
        onPress={onPress}
        leading="Última hora"
        style={[styles.card, { paddingHorizontal: edge || space.xl }]}
      >
        <View style={styles.line}>
          <View style={styles.dot} />
          <AppTranslatableText variant="label" style={styles.label}>
            {article.text === article.title ? '' : article.text}
          </AppTranslatableText>
        </View>
        <Headline text={article.title} style={textVariants.summary} />
      </CardPressable>
      <IconButton
        icon="closeCircle"
        label="Cerrar última hora"
        size={22}
        color={`${isDark ? roles.text : roles.accent}b3`}
        onPress={breakingNews.closeBreakingNews}
        style={[styles.close, { right: edge > space.xl ? edge : 0 }]}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  banner: {
    borderRadius: radius.m,
    marginBottom: space.xl,
  },
  // Below as much white as above.
  card: { paddingTop: 10, paddingBottom: space.xl },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 44, paddingRight: 34 },
  label: { flexShrink: 1, fontSize: 16, lineHeight: 22 },
  close: { position: 'absolute', top: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#4CAF50' },
})
