interface Screen {
  width: number
  height: number
  isLandscapeTablet: boolean
}

/** How wide the pictures are for their height, and how far down in them the reader's feet stand. */
const formats = { upright: { ratio: 0.5625, feet: 0.493 }, landscape: { ratio: 1.6, feet: 0.56 } }

/** The picture stands on the words below it: `wordsTop` is where they begin. */
export function picturePlace({ width, height, isLandscapeTablet }: Screen) {
  const wordsTop = height * (isLandscapeTablet ? 0.3 : 0.42)
  const format = isLandscapeTablet ? 'landscape' : 'upright'
  const { ratio, feet } = formats[format]
  const pictureHeight = Math.max(wordsTop / feet, width / ratio)
  const top = Math.max(-0.2 * pictureHeight, Math.min(0, wordsTop - feet * pictureHeight))
  return { format, wordsTop, pictureHeight, top } as const
}
