import type { Article } from '@/features/news/model/Article'

/** What the lead picture shows and who took it. */
export function pictureCaption({ imageIa, image, sourceImage, images = [] }: Article): string {
  const shown =
    images.find(
      ({ url }) => url?.trim() && (url.trim() === image.trim() || url.trim() === sourceImage.trim()),
    ) ?? images[0]
  const description = imageIa.trim() || shown?.caption?.trim()
  return [description, shown?.credit?.trim()].filter(Boolean).join(' ')
}
