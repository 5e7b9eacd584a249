import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { MessageView } from '@/ui/loading/MessageView'
import { useConnection, useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { space } from '@/ui/theme'
import { type PdfDownloadError, pdfFailureMessage } from './download/PdfDownloadError'

interface PdfFailureProps {
  failure: PdfDownloadError
  /** Who waits for it: this message goes as soon as something arrives, and may come back. */
  who: object
  onRetry: () => Promise<void>
  onOpenOutside: () => void
}

/** Why there are no pages, and the two ways on. What failed for want of a network comes by itself when that returns. */
export const PdfFailure = observer(function PdfFailure({
  failure,
  who,
  onRetry,
  onOpenOutside,
}: PdfFailureProps) {
  const { isDeviceOffline } = useConnection()
  const { bottom } = useSafeInsets()
  const isNetwork = failure.fault === 'unreachable'
  const [isBusy, setBusy] = useState(false)
  const retry = async () => {
    setBusy(true)
    await onRetry()
    setBusy(false)
  }
  useReloadOnReturn(isNetwork && failure.cause, retry, who)
  const message = pdfFailureMessage(failure.fault, isDeviceOffline)
  const announce = useAnnounce()
  useEffect(() => announce(message), [message, announce])
  return (
    <View role="alert" style={styles.page}>
      {/* Large letters on a phone held sideways need more than the page. */}
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: space.xl + bottom }]}>
        <MessageView
          isBusy={isBusy}
          icon={isNetwork && isDeviceOffline ? 'offline' : 'file'}
          title="Error al cargar el documento"
          isPageTitle
          message={message}
          style={styles.message}
        />
        <View style={styles.ways}>
          <Button label="Reintentar" icon="refresh" wide onPress={() => void retry()} />
          <Button label="Abrir en otra app" icon="external" kind="outlined" wide onPress={onOpenOutside} />
        </View>
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
  message: { paddingBottom: space.xl },
  ways: { width: 260, maxWidth: '100%', gap: space.m },
})
