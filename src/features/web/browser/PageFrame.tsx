import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useTheme } from '@/ui/theme'
import { KeyboardRoom } from '@/ui/webPage/KeyboardRoom'
import type { PageError } from '@/ui/webPage/PageError'
import { PageFailure } from './PageFailure'
import { thisDevice } from './thisDevice'

const free = { left: 0, right: 0, bottom: 0 }

interface PageFrameProps {
  /** There is nothing to be seen of the page yet. */
  isCovered: boolean
  isLoading: boolean
  /** The page lets the reader wait longer than pages do. */
  isSlow?: boolean
  /** It can be read already, and more of it is still to come. */
  isFilling: boolean
  error?: PageError
  onRetry: () => unknown
  onSearch: () => void
  children: ReactNode
}

/**
 * A web page with what the reader sees while it isn't there: that it is on its way, a word when it takes long, the reason when
 * it fails. Over a page that is there already, a line runs until the next one has come.
 */
export function PageFrame(props: PageFrameProps) {
  const { isCovered, isLoading, isSlow, isFilling, error, onRetry, onSearch, children } = props
  const { roles } = useTheme()
  const footRoom = useFootRoom()
  const insets = useSafeInsets()
  // Lists go on below the small player and the phone's own buttons. A page of the site knows of neither, and ends before them.
  const { left, right, bottom: foot } = thisDevice.coversEdges ? insets : free
  const bottom = Math.max(foot, footRoom)
  const room = { paddingLeft: left, paddingRight: right, paddingBottom: bottom }
  const place = [StyleSheet.absoluteFill, { left, right, bottom }]
  const cover = [place, { backgroundColor: roles.background }]
  return (
    <View style={[styles.frame, room, { backgroundColor: roles.background }]}>
      <KeyboardRoom>{children}</KeyboardRoom>
      {error ? (
        <View style={cover}>
          <PageFailure error={error} onRetry={onRetry} onSearch={onSearch} />
        </View>
      ) : isCovered ? (
        <View style={cover}>
          {isSlow ? (
            <MessagePage
              icon="clock"
              title="La página tarda en responder"
              message="Puedes esperar un poco más o intentarlo de nuevo."
              action={{ label: 'Reintentar', onPress: () => void onRetry() }}
            />
          ) : (
            <Spinner style={styles.wait} />
          )}
        </View>
      ) : (
        isFilling && <View style={[place, styles.tint]} />
      )}
      {isLoading && (!isCovered || isSlow) && <LoadingLine />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  wait: { flex: 1 },
  tint: { backgroundColor: 'rgba(0, 0, 0, 0.05)', pointerEvents: 'none' },
})
