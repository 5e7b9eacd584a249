import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { parseLink } from '@/navigation/links/parseLink'
import { usePage } from '@/navigation/RouterScope'
import { embeddedPage, webViewArguments } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { placesOfVisit } from '@/ui/lists/placesOfVisit'
import { useScreen, useTheme } from '@/ui/theme'
import { congressResults } from '../rules/sitePages'
import { useWeb } from '../WebScope'
import { BrowsedPageView } from './BrowsedPageView'
import { browserScripts } from './siteScripts'
import { adRoom, TitleBand } from './TitleBand'
import { useBrowsedPage } from './useBrowsedPage'
import { WebAppBar } from './WebAppBar'

/** The in-app browser: every page of the site that is no screen of the app. */
export const RenderWebView = observer(function RenderWebView() {
  const services = useWeb()
  const { environment, hosts } = services
  const { entry } = usePage()
  const { roles } = useTheme()
  const { isLow } = useScreen()
  const { title, origin, backPolicy } = webViewArguments(entry)
  const address = embeddedPage(entry, hosts) ?? ''
  const page = useBrowsedPage({ address, origin, backPolicy })
  const scripts = useMemo(() => browserScripts(services, origin), [services, origin])
  usePageTitle(title ?? page.name)

  const adUnitId = environment.get('KEY_ADS_SECTIONS_THREE')
  const [hasAd, setHasAd] = useState(() => {
    const hasPlace = title !== undefined && !congressResults.test(parseLink(address)?.path ?? '')
    return hasPlace && adUnitId !== undefined && !placesOfVisit.of(entry.key)
  })
  // On a phone that is turned it would leave no room for the page.
  if (hasAd && isLow) setHasAd(false)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The page tells of its own moving, too, before anything here is drawn anew.
  const hasMoved = useRef(false)
  useEffect(() => () => clearTimeout(rest.current), [])
  /** When the reader has read past it and rests, the advertisement goes; the text stays where it is. */
  const onScroll = (top: number) => {
    clearTimeout(rest.current)
    if (!hasAd || hasMoved.current || top < adRoom) return
    rest.current = setTimeout(() => {
      hasMoved.current = true
      setHasAd(false)
    }, 200)
  }
  const { view } = page
  useLayoutEffect(() => {
    // Both in one picture: earlier or later, the text would be seen to jump.
    if (!hasAd && hasMoved.current) view.current?.run(`scrollBy(0,${-adRoom})`)
  }, [hasAd, view])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <WebAppBar onBack={page.goBack} />
      {title !== undefined && <TitleBand title={title} adUnitId={hasAd ? adUnitId : undefined} />}
      <BrowsedPageView page={page} title={title ?? 'Página web'} scripts={scripts} onScroll={onScroll} />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
