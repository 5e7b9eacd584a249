import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { LoadingLine } from '@/ui/loading/LoadingLine'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useTheme } from '@/ui/theme'
import { KeyboardRoom } from '@/ui/webPage/KeyboardRoom'
import type { PageError } from '@/ui/webPage/PageError'
import { PageFailure } from './PageFailure'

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
  // Lists go on below the small player. A page of the site knows nothing of it, and ends above.
  const footRoom = useFootRoom()
  const cover = [StyleSheet.absoluteFill, { bottom: footRoom, backgroundColor: roles.background }]
  return (
    <View style={[styles.frame, { paddingBottom: footRoom, backgroundColor: roles.background }]}>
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
