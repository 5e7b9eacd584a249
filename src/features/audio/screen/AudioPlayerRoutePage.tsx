import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenLeft } from '@/navigation/useWhenLeft'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { HeadSnackBars } from '@/ui/overlays/SnackBarScope'
import { EndlessPager } from '@/ui/pager/EndlessPager'
import { useRoundPages } from '@/ui/pager/useRoundPages'
import { darkTheme, FixedTheme, space, useScreen } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { PlayerControls } from './PlayerControls'
import { PlayerHeader } from './PlayerHeader'
import { TrackPage } from './TrackPage'

/** Of the controls, until they are there to be measured: the headline must not jump. */
const usualHeight = 176

/** Of the bar above. */
const headHeight = 64

/**
 * The player as large as the screen. Its pages are the entries of the player's own queue: a swipe goes to the next one,
 * and the page turns by itself when one ends. Articles and the bulletin have it under an address each.
 */
export const AudioPlayerRoutePage = observer(function AudioPlayerRoutePage() {
  const { player, events, playlist, screen } = useAudio()
  const router = useRouter()
  const { entry, isActive } = usePage()
  const isBulletin = entry.route.name === 'express-media-player'
  const insets = useSafeInsets()
  const [controlsHeight, setControlsHeight] = useState(usualHeight + insets.bottom)
  const { isLow, width } = useScreen()
  const { queue, index, current } = player
  const isEmpty = current === undefined
  usePageTitle(current?.title ?? 'Escuchar')

  const isUpright = isBulletin && isActive
  useEffect(() => (isUpright ? screen.holdUpright() : undefined), [isUpright, screen])
  useEffect(() => {
    if (isEmpty) return
    events.playerShown(isBulletin ? 'ExpressMediaPlayerView' : 'AudioPlayerArticle')
    playlist.refresh()
  }, [events, playlist, isBulletin, isEmpty])

  // An article of its own is heard on its page. Whatever else is heard goes on in the small player.
  useWhenLeft(() => {
    // Asked now: the reader may have let it go on with the very press that closed the page.
    if (player.owner === 'single') player.stopAndClearPlayer()
  })
  useEffect(() => {
    if (isEmpty && isActive) router.back()
  }, [isEmpty, isActive, router])

  const turnTo = useCallback((entry: number) => player.turn(() => player.goTo(entry)), [player])
  const addresses = queue.map(({ url }) => url)
  const { page, turn, entryOf } = useRoundPages(addresses, index, turnTo)
  if (!current) return null
  const bottom = controlsHeight + space.s
  // In line with the way out above. Held sideways, a small phone may have its own buttons there.
  const sideMargin = Math.max(space.xl, insets.left, insets.right)
  return (
    <FixedTheme value={darkTheme}>
      <View style={styles.screen}>
        {queue.length === 1 ? (
          <TrackPage track={current} isCurrent bottom={bottom} sideMargin={sideMargin} />
        ) : (
          // Also where the player itself ends with the last entry: a finger that goes on begins anew.
          <EndlessPager
            page={page}
            onPageChange={turn}
            label="Audios. Desliza verticalmente para cambiar"
            renderPage={(each) => (
              <TrackPage
                key={each}
                track={queue[entryOf(each)]!}
                isCurrent={each === page}
                bottom={bottom}
                sideMargin={sideMargin}
              />
            )}
          />
        )}
        <PlayerHeader />
        <TouchPlace
          style={[styles.controls, { paddingHorizontal: sideMargin, paddingBottom: insets.bottom + space.s }]}
          onLayout={({ nativeEvent }) => setControlsHeight(nativeEvent.layout.height)}
        >
          <PlayerControls onTurn={(by) => queue.length > 1 && turn(page + by)} />
        </TouchPlace>
        <HeadSnackBars
          isShown={isActive}
          // On a phone held sideways there is room between the buttons of the bar, and none below it.
          top={insets.top + (isLow && width >= 600 ? space.s : headHeight)}
        />
      </View>
    </FixedTheme>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000A14' },
  controls: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    pointerEvents: 'box-none',
  },
})
