import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { CacheClearer } from '@/ui/webPage/CacheClearer'
import { WebPage } from '@/ui/webPage/WebPage'
import { useWeb } from '../WebScope'

/** Web views that nobody sees: the reader's own pages on their way, and the one that clears up. */
export const WebBackground = observer(function WebBackground() {
  const { preloader, cleanup, session, siteSession, environment } = useWeb()
  const { route } = useRouter().current
  const uid = session.reader?.uid ?? ''
  const ownData = environment.get('URL_CONFIG_DATA')

  // From the profile most readers go on to their data.
  const isNear = session.isSignedIn && route.name === 'home-profile'
  useEffect(() => {
    if (isNear && ownData) void siteSession.prepare(ownData).then(() => preloader.prepare(ownData, uid))
  }, [isNear, ownData, uid, preloader, siteSession])

  const { loading } = preloader
  return (
    <View style={styles.unseen} aria-hidden>
      {loading && (
        <WebPage
          key={`${loading.uid} ${loading.url}`}
          title=""
          source={{ address: loading.url }}
          mayOpen={() => true}
          onLoad={() => preloader.succeed(loading)}
          onError={() => preloader.fail(loading)}
        />
      )}
      {cleanup.onCacheCleared && <CacheClearer onEnd={cleanup.onCacheCleared} />}
    </View>
  )
})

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
