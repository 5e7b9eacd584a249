import type { Size } from '@/ui/layout/geometry'

/** Upright shapes, width by height: few, so that the servers between us and the readers have most pictures already. */
const shapes = [1 / 2, 3 / 4, 4 / 3]

/**
 * For a picture that fills a frame as large as the screen. Most pictures lie on their side: of these the site sends the
 * part that will be seen, as sharp as the screen is, and not a small whole that would be blown up.
 */
export function uprightPicture({ width, height }: Size) {
  const own = width / height
  const aspectRatio = shapes.find((shape) => own < shape * 1.2)
  return aspectRatio && { aspectRatio, width: Math.round(Math.max(width, height * aspectRatio)) }
}
