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

/**
 * How large the page is that shows the film. It keeps the film whole by itself: where the shape is only guessed, the page has
 * all the height, lest an upright film be as small as a stamp.
 */
export function filmPageBox(place: Box, shape: number, fit: 'contain' | 'cover', isGuess: boolean): Box {
  const box = filmBox(place, shape, fit)
  return isGuess && fit === 'contain' ? { ...box, height: place.height } : box
}
