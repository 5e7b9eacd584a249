import { observer } from 'mobx-react-lite'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { useIsVisit } from '@/navigation/useIsVisit'
import { useVisits } from '@/navigation/useVisits'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { HeadSnackBars } from '@/ui/overlays/SnackBarScope'
import { EndlessPager } from '@/ui/pager/EndlessPager'
import { useRoundPages } from '@/ui/pager/useRoundPages'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { darkTheme, FixedTheme } from '@/ui/theme'
import { useExpress } from '../ExpressScope'
import { ExpressNewsPage } from './ExpressNewsPage'
import { ExpressTutorialOverlay } from './ExpressTutorialOverlay'
import { PageMarks } from './PageMarks'

interface ExpressTimeViewProps {
  /** A page of the home, between its bars. */
  isInHome?: boolean
}

/** The day's ten most important news, one to a page. After the last one comes the first, in both directions. */
export const ExpressTimeView = observer(function ExpressTimeView({ isInHome = false }: ExpressTimeViewProps) {
  const { express, listen, events } = useExpress()
  const { items, currentIndex, tutorialVisible } = express
  const { value, isLoading, ask, refresh } = express.bulletin
  const { entry, isActive: isShown } = usePage()
  const failure = useNewFailure(express.bulletin, isShown)
  const router = useRouter()
  const say = useSay()

  const { initialize } = express
  useVisits(initialize, [initialize])
  useReloadOnReturn(isShown && failure, ask)
  const isVisit = useIsVisit()
  useEffect(() => {
    if (isVisit) events.opened()
  }, [events, isVisit])
  const count = items.length
  const isFilled = count > 0
  // Whoever comes back from the player finds the news that is heard; from anywhere else, the one that they were at.
  useEffect(() => {
    const wasAtPlayer = router.lastMove?.from?.route.name === 'express-media-player'
    if (isShown && isFilled && wasAtPlayer) express.showItem(listen.heardId())
  }, [express, listen, router, isShown, isFilled])

  const item = items[currentIndex]
  /** Who comes back from its article, or from the player, goes on with the same view. */
  const viewed = useRef<number>(undefined)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer bulletin that begins with the same says nothing new
  useEffect(() => {
    if (isShown && item) {
      if (viewed.current !== item.id) events.viewed(item)
      viewed.current = item.id
      say(item.title)
    } else if (!isVisit || router.current.key === entry.key) viewed.current = undefined
  }, [events, say, isShown, isVisit, item?.id, router, entry])

  const ids = items.map(({ id }) => id)
  const { page, turn, entryOf } = useRoundPages(ids, currentIndex, express.showIndex)

  if (count === 0) {
    const title = 'No hay contenidos disponibles en este momento'
    return (
      // As dark as the pictures that are on their way.
      <FixedTheme value={darkTheme}>
        <View style={styles.screen}>
          {failure ? (
            <FailureMessage failure={failure} title={title} onRetry={refresh} />
          ) : isLoading || !value ? (
            <Spinner size={36} color="#FFFFFF" style={styles.screen} />
          ) : (
            <MessagePage
              icon="newspaper"
              title={title}
              action={{ label: 'Reintentar', onPress: () => void refresh() }}
            />
          )}
        </View>
      </FixedTheme>
    )
  }
  const renderPage = (each: number) => (
    <ExpressNewsPage
      key={each}
      item={items[entryOf(each)]!}
      position={entryOf(each)}
      isCurrent={each === page}
      isInHome={isInHome}
    />
  )
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {count === 1 ? (
          renderPage(page)
        ) : (
          <EndlessPager
            page={page}
            onPageChange={turn}
            label="En 3 minutos. Desliza verticalmente para ver más noticias"
            renderPage={renderPage}
          />
        )}
        {tutorialVisible ? (
          <ExpressTutorialOverlay onDismiss={express.hideTutorial} />
        ) : (
          <PageMarks count={count} current={currentIndex} />
        )}
        <HeadSnackBars isShown={isShown} />
      </View>
    </FixedTheme>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000A14' },
})
