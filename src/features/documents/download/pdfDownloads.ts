import { openDocumentFiles } from '@/platform/documentFiles/openDocumentFiles'
import { PdfDownloadService } from './PdfDownloadService'

/** One for the whole app, and no part of its start: it comes with the first document. */
export const pdfDownloads = new PdfDownloadService(openDocumentFiles('kovarelo_pdf_cache'))
