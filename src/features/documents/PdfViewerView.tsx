import { observer } from 'mobx-react-lite'
import { useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebAppBar } from '@/features/web/browser/WebAppBar'
import { useWeb } from '@/features/web/WebScope'
import { decodeText } from '@/navigation/links/parseLink'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { embeddedPage } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { openDocumentFiles } from '@/platform/documentFiles/openDocumentFiles'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { guardTap } from '@/platform/secondTap/guardTap'
import { shareFile } from '@/platform/share/shareFile'
import { IconButton } from '@/ui/buttons/IconButton'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { PdfDownloadService } from './download/PdfDownloadService'
import { PdfFailure } from './PdfFailure'
import { PdfLoading } from './PdfLoading'
import { PdfReading } from './PdfReading'
import { PdfPages } from './pages/PdfPages'

/** One for the whole app, and no part of its start: it comes with the first document. */
const downloads = new PdfDownloadService(openDocumentFiles('kovarelo_pdf_cache'))

/** A PDF inside the app: its pages, or why they can't be shown and what can be done then. */
export const PdfViewerView = observer(function PdfViewerView() {
  const { addBreadcrumb, openLink, hosts } = useWeb()
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const snackBars = useSnackBars()
  const url = embeddedPage(entry, hosts) ?? ''
  const name = documentName(url)
  const kind = useTranslated('Documento PDF')
  usePageTitle('', name.replace(/\.pdf$/i, ''))

  const connection = useConnection()
  const reading = useMemo(
    () => new PdfReading(url, { downloads, addBreadcrumb, connection }),
    [url, addBreadcrumb, connection],
  )
  useEffect(() => {
    void reading.load()
    return reading.dispose
  }, [reading])

  const { isShown, file, failure } = reading
  const openInOtherApp = async () => {
    // A second sheet to share would open over the first one, or be refused.
    guardTap(true)
    try {
      const copy = file && (await downloads.copyOf(url))
      // Alone: beside a text, iPhones leave out the apps that only open documents.
      if (copy) await shareFile({ address: copy.address, name, mimeType: 'application/pdf', title: kind })
      else await outsideApps.open(url)
    } catch (error) {
      reading.recordFailure('pdf_viewer_external_share_error', error)
      snackBars.showTimed('No fue posible abrir el documento en otra app.')
    }
  }

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <WebAppBar
        onBack={router.back}
        action={
          isShown &&
          !failure && (
            <IconButton
              icon="share"
              label="Compartir documento"
              size={22}
              onPress={() => void openInOtherApp()}
            />
          )
        }
      />
      <View style={styles.screen}>
        {failure && (
          <PdfFailure
            failure={failure}
            who={reading}
            onRetry={() => reading.load({ forceRefresh: true })}
            onOpenOutside={() => void openInOtherApp()}
          />
        )}
        {!failure && file && (
          <PdfPages
            key={file.address + file.savedAt}
            file={file}
            title={name}
            onOpen={reading.onOpen}
            onError={reading.onRenderError}
            onLink={openLink}
          />
        )}
        {!failure && !isShown && (
          <PdfLoading
            received={reading.received}
            total={reading.total}
            onOpenOutside={() => void openInOtherApp()}
          />
        )}
      </View>
    </View>
  )
})

/** As whoever gets it sees it: "informe.pdf". */
function documentName(url: string): string {
  const last = /([^/?#]+)\/?(?:[?#].*)?$/.exec(url)?.[1] ?? ''
  const safe = (decodeText(last) ?? last).replace(/[^\p{L}\p{N}._ -]+/gu, '-').slice(-80)
  return /\.pdf$/i.test(safe) ? safe : `${safe || 'documento'}.pdf`
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
