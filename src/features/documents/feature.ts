import { feature } from '@/navigation/feature'

/** Printed pages, and other documents. */
export const documents = feature({
  screens: {
    'pdf-viewer-view': async () => (await import('./PdfViewerView')).PdfViewerView,
    'print-version': async () => (await import('./printedEdition/PrintVersionView')).PrintVersionView,
  },
})
