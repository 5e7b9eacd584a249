import type { Article } from '@/features/news/model/Article'

/** What the lead picture shows, and who took it. */
export function pictureCaption({ imageIa, image, sourceImage, images = [] }: Article): string[] {
  const shown =
    images.find(
      ({ url }) => url?.trim() && (url.trim() === image.trim() || url.trim() === sourceImage.trim()),
    ) ?? images[0]
  return [imageIa.trim() || shown?.caption?.trim() || '', shown?.credit?.trim() ?? '']
}
