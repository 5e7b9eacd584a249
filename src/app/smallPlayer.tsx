import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { bottomBarHeight } from '@/features/menu/frame/HomeBottomBar'
import { sideBarWidth } from '@/features/menu/frame/SideBar'
import type { Entry } from '@/navigation/Router'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import { LatePiece } from '@/ui/late/LatePiece'
import { FilmRoom, FootRoom } from '@/ui/layout/FootRoom'
import { headerHeight } from '@/ui/layout/headerHeight'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { SnackBarScope } from '@/ui/overlays/SnackBarScope'
import { useBarsAtSide, useScreen } from '@/ui/theme'
import { latePieces } from './screens/latePieces'
import type { Services } from './services/Services'
import { useServices } from './services/ServicesScope'

/** Height of the player with the air around it. */
const playerHeight = 74

/** Lower windows have no room for it: those of phones held sideways, above a keyboard. */
const lowestWindow = 300

/**
 * What is heard on a page or in a sheet of its own is shown there. While the reader writes, what is left of the screen
 * belongs to what they write about.
 */
function useIsShown({ late }: Services, { route }: Pick<Entry, 'route'>): boolean {
  const isTyping = useIsTyping()
  const { height } = useScreen()
  const { current, owner } = late.value?.audio.player ?? {}
  const isHeard = current !== undefined && owner !== 'single' && owner !== 'summary'
  return isHeard && !isTyping && height >= lowestWindow && route.player !== 'none'
}

/** What the bars of the frame take. */
function useBars({ route }: Entry) {
  const isAtSide = useBarsAtSide()
  const isFramed = route.frame !== undefined
  const hasHeader = isFramed && route.hasHeader
  const hasFooter = isFramed && route.hasFooter
  return {
    top: !isAtSide && hasHeader ? headerHeight : 0,
    left: isAtSide && (hasHeader || hasFooter) ? sideBarWidth : 0,
    bottom: !isAtSide && hasFooter ? bottomBarHeight : 0,
  }
}

/** What bars and player take of the page, for what must not cover them. */
export function useTakenEdges() {
  const services = useServices()
  const { current } = services.router
  const { top, left, bottom } = useBars(current)
  return { top, left, bottom: bottom + (useIsShown(services, current) ? playerHeight : 0) }
}

/**
 * The pages, with short messages that stand clear of the player, and ends that come clear of the small film. A component of
 * its own: the pages need not be drawn again.
 */
export const AboveSmallPlayer = observer(function AboveSmallPlayer({ children }: { children: ReactNode }) {
  const { filmOverlay, snackBars } = useServices()
  return (
    <SnackBarScope snackBars={snackBars} bottom={useTakenEdges().bottom}>
      <FilmRoom value={filmOverlay.place?.height ?? 0}>{children}</FilmRoom>
    </SnackBarScope>
  )
})

/** Lies above all pages, over the bar with the tabs. */
export const SmallPlayerPlace = observer(function SmallPlayerPlace() {
  const services = useServices()
  const insets = useSafeInsets()
  const { late, router } = services
  const bars = useBars(router.current)
  if (!useIsShown(services, router.current)) return null
  const open = () => {
    const owner = late.value?.audio.player.owner
    const bulletinOrArticle = owner === 'threeMin' ? 'express-media-player' : 'audio-player-article'
    router.pushNamed(owner === 'playlist' ? 'playlist' : bulletinOrArticle)
  }
  return (
    <View style={[styles.place, { left: bars.left, bottom: bars.bottom + insets.bottom }]}>
      <LatePiece screen={latePieces.smallPlayer} given={{ onOpen: open }} />
    </View>
  )
})

/** A page whose last lines stay in view above the player. */
export const RoomForSmallPlayer = observer(function RoomForSmallPlayer({
  entry,
  children,
}: {
  entry: Entry
  children: ReactNode
}) {
  // Where no bar with tabs stands below it, the player itself keeps clear of the phone's home line.
  const { bottom } = useSafeInsets()
  const room = useIsShown(useServices(), entry) ? playerHeight : 0
  const reaches = entry.route.player === 'over'
  return (
    <FootRoom value={reaches && room > 0 ? room + bottom : 0}>
      <View style={[styles.page, { paddingBottom: reaches ? 0 : room }]}>{children}</View>
    </FootRoom>
  )
})

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 0, pointerEvents: 'box-none' },
  page: { flex: 1 },
})
