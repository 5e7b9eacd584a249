import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebAppBar } from '@/features/web/browser/WebAppBar'
import { useWeb } from '@/features/web/WebScope'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Entrance } from '@/ui/layout/Entrance'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { PageTurnerView } from './PageTurnerView'

const entrance = 200
/** The phone's reader covers the app by then. */
const readerEntrance = 500

/** Opens the printed edition, and is gone when the reader comes back from it. */
export function PrintVersionView() {
  const { openPrintedEdition, analytics } = useWeb()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const [hasReader, setHasReader] = useState(true)
  usePageTitle('Versión impresa')

  useEffect(() => analytics.logEvent('print_version_opened'), [analytics])
  useEffect(() => {
    if (!isActive || !hasReader) return
    let isGone = false
    let timer: ReturnType<typeof setTimeout>
    const open = async () => {
      const isOpened = await openPrintedEdition()
      // The reader has turned back, or gone on, meanwhile.
      if (isGone) return
      if (!isOpened) return setHasReader(false)
      timer = setTimeout(router.back, readerEntrance)
    }
    timer = setTimeout(() => void open(), entrance)
    return () => {
      isGone = true
      clearTimeout(timer)
    }
  }, [isActive, hasReader, openPrintedEdition, router])

  if (!hasReader) return <PageTurnerView />
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <WebAppBar onBack={router.back} />
      <Entrance duration={entrance} style={styles.rest}>
        <Spinner />
        <AppTranslatableText variant="summary">Abriendo la versión impresa…</AppTranslatableText>
      </Entrance>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  rest: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.m },
})
