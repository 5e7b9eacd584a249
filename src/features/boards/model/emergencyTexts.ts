import type { Article } from '@/features/news/model/Article'

/** "EN VIVO | Avanza la remoción": the mark of a live report, and its headline. */
export function splitLiveTitle(title: string): { mark: string; headline: string } {
  const [, mark = '', headline = title.trim()] = /^\s*(en vivo\s*\|)\s*(.+)$/is.exec(title) ?? []
  return { mark: mark.trim(), headline }
}

/** What the lead picture shows and who took it. */
export function pictureCaption({ imageIa, image, sourceImage, images = [] }: Article): string {
  const shown =
    images.find(
      ({ url }) => url?.trim() && (url.trim() === image.trim() || url.trim() === sourceImage.trim()),
    ) ?? images[0]
  const description = imageIa.trim() || shown?.caption?.trim()
  return [description, shown?.credit?.trim()].filter(Boolean).join(' ')
}
