import type { DocumentFile } from '@/platform/documentFiles/DocumentFiles'

export interface PdfPagesProps {
  file: DocumentFile
  /** What screen readers call the document. */
  title: string
  onOpen: () => void
  onError: (error: unknown) => void
  onLink: (address: string) => void
}
