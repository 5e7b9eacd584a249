export interface ComingPicture {
  url: string
  /** As it will be drawn, in points. */
  width: number
  aspectRatio?: number
  /** See `usePictureOrigins`. */
  origins: readonly string[]
}
