import { type ComponentType, type ReactNode, useEffect, useState } from 'react'
import { BoardsNewsView } from '@/features/home/BoardsNewsView'
import type { Entry } from '@/navigation/Router'
import { OwnRouter, usePage, useRouter } from '@/navigation/RouterScope'
import type { RouteName } from '@/navigation/routes'
import { LateScreen, LateScreenView } from '@/ui/late/LateScreen'
import { PageBoundary } from '@/ui/late/PageBoundary'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { LayerRoom } from '@/ui/sheets/LayerRoom'
import { featureScreens } from '../features/featureScreens'
import type { Services } from '../services/Services'
import { RoomForSmallPlayer } from '../smallPlayer'
import { SplashView } from '../start/SplashView'
import { HomeExpressScreen } from './HomeExpressScreen'
import { PageTitle } from './PageTitle'
import { prepareFeatureOf } from './prepareScreens'
import { SavedArticleDetailView } from './SavedArticleDetailView'

/** Which component shows which route. The app itself has only those that are made of several features. */
const screens: Partial<Record<RouteName, ComponentType | LateScreen>> = {
  splash: SplashView,
  home: BoardsNewsView,
  'home-express': HomeExpressScreen,
  'saved-article-detail': SavedArticleDetailView,
  ...featureScreens,
}

/** What this build doesn't have, it doesn't offer. */
export function hasScreen(name: RouteName): boolean {
  return screens[name] !== undefined
}

/** Fetches the code of the screen that the app is opened with while the rest of the start goes on. */
export function prepareScreen(name: RouteName | undefined, services: Services['late']) {
  const screen = name && screens[name]
  if (!(screen instanceof LateScreen)) return
  for (const part of [services, screen]) part.load().catch(() => {})
}

export function renderScreen(entry: Entry) {
  const { name, frame, ground } = entry.route
  const Screen = screens[name] ?? NoScreen
  return (
    <PageBoundary name={name} wayOut={!frame && <WayBack />}>
      <PageRoom>
        <RoomForSmallPlayer entry={entry}>
          {Screen instanceof LateScreen ? (
            <LateScreenView screen={Screen} given={{}} ground={ground} />
          ) : (
            <Screen />
          )}
        </RoomForSmallPlayer>
      </PageRoom>
    </PageBoundary>
  )
}

function WayBack() {
  const { back } = useRouter()
  return <BackArrowAppBar onBack={back} />
}

/** For whoever adds a route before its screen: the page says that it couldn't be opened, and reports why. */
function NoScreen(): never {
  throw new Error('No feature has a screen for this route')
}

function PageRoom({ children }: { children: ReactNode }) {
  const { entry, isActive } = usePage()
  const isDue = useTurn(isActive)
  useEffect(() => prepareFeatureOf(entry.route.name), [entry])
  return (
    <LayerRoom page={entry.key} isOnTop={isActive}>
      <PageTitle>{isDue && <OwnRouter>{children}</OwnRouter>}</PageTitle>
    </LayerRoom>
  )
}

const headStart = 1_000

/** The home below an article that a link has opened was never seen: it is drawn once the article is there. */
function useTurn(isActive: boolean): boolean {
  const [isDue, setIsDue] = useState(isActive)
  if (isActive && !isDue) setIsDue(true)
  useEffect(() => {
    if (isDue) return
    const timer = setTimeout(() => setIsDue(true), headStart)
    return () => clearTimeout(timer)
  }, [isDue])
  return isDue || isActive
}
