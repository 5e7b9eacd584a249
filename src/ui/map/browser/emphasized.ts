import { Easing } from 'react-native'

/** The two curves meet after a sixth of the time, at two fifths of the way. */
const [meetX, meetY] = [0.166666, 0.4]
const away = Easing.bezier(0.05 / meetX, 0, 0.133333 / meetX, 0.06 / meetY)
const toRest = Easing.bezier(
  (0.208333 - meetX) / (1 - meetX),
  (0.82 - meetY) / (1 - meetY),
  (0.25 - meetX) / (1 - meetX),
  1,
)

/** Fast away, long to come to rest. */
export const emphasized = (part: number) =>
  part < meetX ? meetY * away(part / meetX) : meetY + (1 - meetY) * toRest((part - meetX) / (1 - meetX))
