export interface Box {
  width: number
  height: number
}

/** How large a film is drawn in a place of other proportions: whole, or so that it leaves nothing of the place free. */
export function filmBox(place: Box, shape: number, fit: 'contain' | 'cover'): Box {
  const isWiderThanPlace = shape > place.width / place.height
  const fillsHeight = isWiderThanPlace === (fit === 'cover')
  return fillsHeight
    ? { width: place.height * shape, height: place.height }
    : { width: place.width, height: place.width / shape }
}
