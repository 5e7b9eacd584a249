import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { MessagePage } from '@/ui/loading/MessagePage'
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
  error?: PageError
  onRetry: () => unknown
  onSearch: () => void
  children: ReactNode
}

/** A web page with what the reader sees while it isn't there: a line that runs, a word when it takes long, the reason when it fails. */
export function PageFrame(props: PageFrameProps) {
  const { isCovered, isLoading, isSlow, error, onRetry, onSearch, children } = props
  const { roles } = useTheme()
  const footRoom = useFootRoom()
  const insets = useSafeInsets()
  // Lists go on below the small player and the phone's own buttons. A page of the site knows of neither, and ends before them.
  const { left, right, bottom: foot } = thisDevice.coversEdges ? insets : free
  const bottom = Math.max(foot, footRoom)
  const room = { paddingLeft: left, paddingRight: right, paddingBottom: bottom }
  const cover = [StyleSheet.absoluteFill, { left, right, bottom, backgroundColor: roles.background }]
  return (
    <View style={[styles.frame, room, { backgroundColor: roles.background }]}>
      <KeyboardRoom>{children}</KeyboardRoom>
      {error ? (
        <View style={cover}>
          <PageFailure error={error} onRetry={onRetry} onSearch={onSearch} />
        </View>
      ) : (
        isCovered && (
          <View style={cover}>
            {isSlow && (
              <MessagePage
                icon="clock"
                title="La página tarda en responder"
                message="Puedes esperar un poco más o intentarlo de nuevo."
                action={{ label: 'Reintentar', onPress: () => void onRetry() }}
              />
            )}
          </View>
        )
      )}
      {isLoading && <LoadingLine />}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } })
