import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { gamesAddress } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BrowsedPageView } from '../browser/BrowsedPageView'
import { basicScripts } from '../browser/siteScripts'
import { useBrowsedPage } from '../browser/useBrowsedPage'
import { quietMedia } from '../scripts/quietMedia.text'
import { useWeb } from '../WebScope'

const screen = { name: 'Games', class: 'HomeGameView', feature: 'game_webview' } as const

/**
 * The games behind the tab of the bottom bar. Each opens as a page of its own, with the whole screen to play on. The cookies of
 * other pages stay: a reader may be in the middle of something there.
 */
export const HomeGameView = observer(function HomeGameView() {
  const services = useWeb()
  const page = useBrowsedPage({
    address: gamesAddress(services.environment),
    screen,
    opensHere: () => false,
  })
  const scripts = useMemo(() => [...basicScripts(services), quietMedia({ side: 'right' })], [services])
  usePageTitle('Juegos')
  return <BrowsedPageView page={page} title="Juegos" scripts={scripts} />
})
