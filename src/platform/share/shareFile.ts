import type { SharedFile } from './SharedFile'

/** Browsers without a share sheet for files put it where their downloads are. */
export async function shareFile({ address, name, mimeType, title }: SharedFile): Promise<void> {
  const content = await (await fetch(address)).blob()
  const files = [new File([content], name, { type: mimeType })]
  if (navigator.canShare?.({ files })) {
    try {
      return await navigator.share({ files, title })
    } catch (error) {
      // The reader has closed the sheet.
      if (error instanceof DOMException && error.name === 'AbortError') return
    }
  }
  const link = document.createElement('a')
  link.href = address
  link.download = name
  link.click()
}
