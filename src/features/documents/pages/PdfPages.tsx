import type { PDFDocumentLoadingTask } from 'pdfjs-dist'
import { createElement, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { loadPdfReader, openPdf } from './loadPdfReader'
import { PageCount } from './PageCount'
import type { PdfPagesProps } from './PdfPagesProps'
import { mostZoom, PdfSheets } from './PdfSheets'

const scrollerStyle = {
  position: 'absolute',
  inset: 0,
  overflow: 'auto',
  // Two fingers change the size of the pages, not of the whole app.
  touchAction: 'pan-x pan-y',
  overscrollBehavior: 'contain',
  outlineOffset: -2,
}

/** The pages below each other, drawn as the reader comes near them. */
export function PdfPages({ file, title, ...events }: PdfPagesProps) {
  const { roles } = useTheme()
  const scroller = useRef<HTMLDivElement>(null)
  const sheets = useRef<PdfSheets>(undefined)
  const [place, setPlace] = useState({ page: 1, count: 0, zoom: 1 })
  const latest = useRef(events)
  latest.current = events

  useEffect(() => {
    let isGone = false
    let task: PDFDocumentLoadingTask | undefined
    const open = async () => {
      const library = await loadPdfReader()
      task = await openPdf(library, file.address)
      if (isGone) return void task.destroy()
      const pdf = await task.promise
      const { width, height } = (await pdf.getPage(1)).getViewport({ scale: 1 })
      if (isGone || !scroller.current) return
      sheets.current = new PdfSheets(
        scroller.current,
        library,
        pdf,
        { width, height },
        {
          onPlace: (page, zoom) => setPlace({ page, count: pdf.numPages, zoom }),
          onLink: (address) => latest.current.onLink(address),
          // What was still to be drawn when the reader left fails, too.
          onError: (error) => !isGone && latest.current.onError(error),
        },
      )
      latest.current.onOpen()
    }
    open().catch((error) => !isGone && latest.current.onError(error))
    return () => {
      isGone = true
      sheets.current?.dispose()
      sheets.current = undefined
      void task?.destroy()
    }
  }, [file])

  const word = useTranslated('Página')
  // biome-ignore lint/correctness/useExhaustiveDependencies: there are no pages before they are counted
  useEffect(() => sheets.current?.callPages(word), [word, place.count])

  const zoomTo = (zoom: number) => sheets.current?.setZoom(zoom)
  return (
    <View style={[styles.fill, { backgroundColor: roles.surfaceMuted }]}>
      {createElement('div', {
        ref: scroller,
        tabIndex: 0,
        role: 'document',
        'aria-label': title,
        style: scrollerStyle,
      })}
      <PageCount page={place.page} count={place.count}>
        <IconButton
          icon="zoomOut"
          label="Alejar"
          size={20}
          disabled={place.zoom <= 1}
          onPress={() => zoomTo(place.zoom / 1.5)}
        />
        <IconButton
          icon="zoomIn"
          label="Acercar"
          size={20}
          disabled={place.zoom >= mostZoom}
          onPress={() => zoomTo(place.zoom * 1.5)}
        />
      </PageCount>
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
