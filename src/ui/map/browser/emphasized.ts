/** Fast away, long to come to rest: two curves that meet after a sixth of the time, at two fifths of the way. */
export function emphasized(part: number): number {
  const [meetX, meetY] = [0.166666, 0.4]
  return part < meetX
    ? meetY * curve(part / meetX, 0.05 / meetX, 0, 0.133333 / meetX, 0.06 / meetY)
    : meetY +
        (1 - meetY) *
          curve(
            (part - meetX) / (1 - meetX),
            (0.208333 - meetX) / (1 - meetX),
            (0.82 - meetY) / (1 - meetY),
            (0.25 - meetX) / (1 - meetX),
            1,
          )
}

/** Where a cubic curve from (0, 0) to (1, 1) stands at `x`. */
function curve(x: number, x1: number, y1: number, x2: number, y2: number): number {
  const at = (t: number, one: number, two: number) =>
    3 * t * (1 - t) ** 2 * one + 3 * t * t * (1 - t) * two + t ** 3
  let [low, high] = [0, 1]
  for (let step = 0; step < 20; step++) {
    const middle = (low + high) / 2
    if (at(middle, x1, x2) < x) low = middle
    else high = middle
  }
  return at(low, y1, y2)
}
