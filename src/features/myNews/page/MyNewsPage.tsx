import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { newsIdentityKey } from '@/features/boards/model/itemKeys'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { locationOf } from '@/navigation/location'
import { useIsUncovered, useRouter } from '@/navigation/RouterScope'
import { useWhenHere } from '@/navigation/useWhenHere'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useRefresh } from '@/ui/loading/useRefresh'
import { space, useScreen } from '@/ui/theme'
import { useMyNews } from '../MyNewsScope'
import { rowsOf } from '../rowsOf'
import { MyNewsBanner } from './MyNewsBanner'
import { RecommendedCard } from './RecommendedCard'

const label = 'Mis Noticias'
const gap = 32

/** The news of the topics that the reader follows: one below the other, on tablets two by two. */
export const MyNewsPage = observer(function MyNewsPage() {
  const { myNews, session, openArticle } = useMyNews()
  const router = useRouter()
  const { isTablet, ...page } = usePageColumn()
  const screen = useScreen()
  // A tablet on its side is low: narrower stories show more of themselves. Those of a phone are narrow enough.
  // What stands above them begins at the same edge.
  const hasWideMargins = isTablet && screen.isLandscape && !screen.isLow
  const margin = Math.max(page.margin, hasWideMargins ? screen.width * 0.1 : 0)
  const width = screen.width - 2 * margin
  const { news, stories, hasChosen, visit } = myNews
  const failure = useNewFailure(stories, useIsUncovered())
  const pull = useRefresh(stories.refresh, stories)
  const rows = useMemo(() => rowsOf(news, isTablet ? 2 : 1), [news, isTablet])
  const { isSignedIn, reader } = session
  const list = useKeptPlace('my news', rows.length > 0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever signs in here finds their news here
  useWhenHere(visit, [visit, reader?.uid])

  const choose = () => router.push(locationOf('my-news-config', {}, { isUpdateConfig: true }))

  if (rows.length === 0) {
    if (failure !== undefined && (hasChosen || !stories.value))
      return (
        <FailureMessage failure={failure} title="No pudimos cargar tus noticias" onRetry={stories.refresh} />
      )
    if (stories.isRefreshing || (isSignedIn && !stories.value)) return <Spinner style={styles.fill} />
    return (
      <MessagePage
        icon="newspaper"
        title={label}
        message={
          hasChosen
            ? 'Todavía no hay noticias de los temas que elegiste.'
            : 'Aquí estarán las noticias de los temas que elijas.'
        }
        action={{ label: hasChosen ? 'Elegir más temas' : 'Elegir temas', onPress: choose }}
      />
    )
  }
  const cardWidth = isTablet ? (width - gap) / 2 : width
  return (
    <View style={styles.fill}>
      <LongList
        ref={list}
        label={label}
        items={rows}
        keyOf={([first]) => newsIdentityKey(first!)}
        header={<MyNewsBanner width={width} onTap={choose} />}
        onRefresh={pull}
        renderItem={(row) => (
          <View style={[styles.row, { width, marginHorizontal: margin }]}>
            {row.map((article) => (
              <View key={newsIdentityKey(article)} style={{ width: cardWidth }}>
                <RecommendedCard article={article} width={cardWidth} onPress={openArticle} />
              </View>
            ))}
          </View>
        )}
      />
      {stories.isLoading && <LoadingLine />}
    </View>
  )
})

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignSelf: 'center', gap, paddingTop: space.xl, paddingBottom: space.xl },
})
