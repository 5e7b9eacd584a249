import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import type { FrameKind } from '@/ui/webPage/frameRules'
import { WebPage } from '@/ui/webPage/WebPage'
import { useWeb } from '../WebScope'
import { FreeHtmlPreloader } from './FreeHtmlPreloader'

/** Web views that nobody sees: pages on their way. */
export const WebBackground = observer(function WebBackground() {
  const { preloader, session, siteSession, environment, frontPageEmbeds } = useWeb()
  const { route } = useRouter().current
  const uid = session.reader?.uid ?? ''
  const ownData = environment.get('URL_CONFIG_DATA')

  // From the profile most readers go on to their data.
  const isNear = session.isSignedIn && route.name === 'home-profile'
  useEffect(() => {
    if (!isNear || !ownData) return
    // By then they may be on that page already, or signed out.
    let isStillNear = true
    void siteSession.prepare(ownData).then(() => isStillNear && preloader.prepare(ownData, uid))
    return () => {
      isStillNear = false
    }
  }, [isNear, ownData, uid, preloader, siteSession])

  const [ahead] = useState(() => new FreeHtmlPreloader(() => frontPageEmbeds.pause()))
  useEffect(
    () => reaction(frontPageEmbeds.addresses, ahead.want, { fireImmediately: true }),
    [ahead, frontPageEmbeds],
  )

  const { loading } = preloader
  return (
    <View style={styles.unseen} aria-hidden>
      {loading && (
        <HiddenPage key={`${loading.uid} ${loading.url}`} kind="site" page={loading} of={preloader} />
      )}
      {ahead.loading && (
        <HiddenPage key={ahead.loading.url} kind="stranger" page={ahead.loading} of={ahead} />
      )}
    </View>
  )
})

interface HiddenPageProps<Page extends { url: string }> {
  kind: FrameKind
  page: Page
  of: { succeed(page: Page, shown: string): void; fail(page: Page): void }
}

function HiddenPage<Page extends { url: string }>({ kind, page, of }: HiddenPageProps<Page>) {
  return (
    <WebPage
      kind={kind}
      title=""
      isAhead
      source={{ address: page.url }}
      mayOpen={() => true}
      onLoad={({ address }) => of.succeed(page, address)}
      onError={() => of.fail(page)}
    />
  )
}

const styles = StyleSheet.create({
  unseen: {
    position: 'absolute',
    width: 1,
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
})
