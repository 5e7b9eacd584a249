import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import type { Article } from '@/features/news/model/Article'
import { LongList } from '@/ui/lists/LongList'
import { MessageView } from '@/ui/loading/MessageView'
import { Spinner } from '@/ui/loading/Spinner'
import { space } from '@/ui/theme'
import { useHome } from '../HomeScope'
import { RecommendedCard } from './RecommendedCard'

const label = 'Mis Noticias'
const gap = 32

/** The news that was picked for the reader: one below the other, on tablets two by two. */
export const MyNewsPage = observer(function MyNewsPage() {
  const { personalisedNews, openArticle } = useHome()
  const { width, margin, isTablet } = usePageColumn()
  const news = personalisedNews?.news
  const rows = useMemo(() => rowsOf(news ?? [], isTablet ? 2 : 1), [news, isTablet])
  const open = useMemo(() => (article: Article) => openArticle(article, label), [openArticle])

  if (!personalisedNews || rows.length === 0) {
    return (
      <View style={styles.empty}>
        {personalisedNews?.isLoading ? (
          <Spinner />
        ) : (
          <MessageView
            icon="newspaper"
            title={label}
            message="Aquí estarán las noticias de los temas que elijas."
          />
        )}
      </View>
    )
  }
  const cardWidth = isTablet ? (width - gap) / 2 : width
  return (
    <LongList
      label={label}
      items={rows}
      keyOf={([first]) => String(first!.id)}
      header={personalisedNews.renderHeader()}
      onRefresh={personalisedNews.load}
      renderItem={(row) => (
        <View style={[styles.row, { width, marginHorizontal: margin }]}>
          {row.map((article) => (
            <View key={article.id} style={{ width: cardWidth }}>
              <RecommendedCard article={article} width={cardWidth} onPress={open} />
            </View>
          ))}
        </View>
      )}
    />
  )
})

function rowsOf<Item>(items: readonly Item[], columns: number): Item[][] {
  return Array.from({ length: Math.ceil(items.length / columns) }, (_, row) =>
    items.slice(row * columns, (row + 1) * columns),
  )
}

const styles = StyleSheet.create({
  empty: { flex: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignSelf: 'center', gap, paddingTop: space.xl, paddingBottom: space.xl },
})
