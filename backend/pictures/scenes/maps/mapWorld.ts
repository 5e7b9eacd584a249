/*
 * Builds the markup of a globe seen from one of six directions, with dashed routes from a home
 * point to distant cities. `seenFrom` fixes the viewpoint and returns a projector, which the
 * continents, the grid and the cities all share. Each projected point also tells whether it faces
 * the viewer, and that flag decides which lands, grid lines, cities and routes appear. The shading
 * is laid over the finished globe, before routes and pin, so these keep their full colour.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, outline, type Point, path, rect, round, stroke } from '../../kit/shapes'
import { continents, pairs } from './outlines'
import { pin } from './pin'

/** A point of the globe as seen from far above (`longitude`, `latitude`); what lies behind falls on the rim. */
function seenFrom(longitude: number, latitude: number, radius: number) {
  // Depends on the viewpoint alone, so it is computed once and kept for each point the returned
  // function projects.
  const [sin, cos] = [Math.sin((latitude * Math.PI) / 180), Math.cos((latitude * Math.PI) / 180)]
  return ([pointLongitude, pointLatitude]: readonly [number, number]): { at: Point; front: boolean } => {
    const turn = ((pointLongitude - longitude) * Math.PI) / 180
    const rise = (pointLatitude * Math.PI) / 180
    const x = Math.cos(rise) * Math.sin(turn)
    const y = cos * Math.sin(rise) - sin * Math.cos(rise) * Math.cos(turn)
    // This sum is the cosine of the angle between the point and the centre of the view. It is zero
    // or more up to 90 degrees, so the rim itself counts as front.
    const front = sin * Math.sin(rise) + cos * Math.cos(rise) * Math.cos(turn) >= 0
    // A hidden point is pushed straight outwards to the rim: at distance 0.5 from the centre it is
    // scaled by 2. The fallback of 1 avoids dividing by zero for the point directly opposite.
    const stretch = front ? 1 : 1 / (Math.hypot(x, y) || 1)
    return { at: [800 + x * stretch * radius, 450 - y * stretch * radius], front }
  }
}

export function mapWorld(s: Sketch): string {
  const views = [
    [-62, 8],
    [-25, 18],
    [15, 20],
    [-95, 25],
    [100, 15],
    [60, 20],
  ] as const
  const [longitude, latitude] = views[s.variant % views.length] as readonly [number, number]
  const radius = 372
  const project = seenFrom(longitude, latitude, radius)
  const lands = continents
    .map((land) => {
      const corners = pairs(land)
      // Each edge is split into quarters before projecting, so that long edges bend with the
      // globe. From longitude 0 to 40 this gives 0, 10, 20 and 30; the 40 is added by the next
      // edge, and the modulo closes the ring.
      const fine = corners
        .flatMap((from, i) => {
          const to = corners[(i + 1) % corners.length] as [number, number]
          return [0, 0.25, 0.5, 0.75].map((t): [number, number] => [
            from[0] + (to[0] - from[0]) * t,
            from[1] + (to[1] - from[1]) * t,
          ])
        })
        .map(project)
      // A land wholly behind is dropped, since its points would all lie on the rim and leave a
      // sliver there. One partly behind is closed along the rim.
      return fine.some(({ front }) => front) ? outline(fine.map(({ at }) => at)) : ''
    })
    .join('')
  // Joins neighbouring visible points and lifts the pen over hidden ones: front, front, back,
  // front becomes M, L, nothing, M. Otherwise a line would cut across the globe.
  const thread = (points: readonly [number, number][]) =>
    points
      .map(project)
      .reduce(
        (d, { at, front }, i, all) =>
          front ? `${d}${i > 0 && all[i - 1]?.front ? 'L' : 'M'}${round(at[0])} ${round(at[1])}` : d,
        '',
      )
  // Meridians stop at 80 degrees north and south, so they don't crowd together at the poles.
  const grid = [
    ...Array.from({ length: 12 }, (_, i) =>
      thread(Array.from({ length: 33 }, (_, k) => [i * 30 - 180, -80 + k * 5])),
    ),
    ...[-60, -30, 0, 30, 60].map((parallel) =>
      thread(Array.from({ length: 73 }, (_, k) => [k * 5 - 180, parallel])),
    ),
  ].join('')
  const home = project([-74.1, 4.65])
  const far = (
    [
      [-3.7, 40.4],
      [-74, 40.7],
      [-58.4, -34.6],
      [2.3, 48.8],
      [-99, 19.4],
      [31, 30],
      [139, 35],
      [77, 28],
    ] as const
  )
    .map(project)
    .filter(({ front }) => front)
  // The control point is pushed away from the centre by half its distance and raised by 110: a
  // midpoint x of 1000 becomes 1100. If home is hidden, as in the view from longitude 100, just
  // the city dots remain.
  const routes = home.front
    ? far.map(
        ({ at: [x, y] }) =>
          stroke(
            `M${round(home.at[0])} ${round(home.at[1])}Q${round((home.at[0] + x) / 2 + (800 - (home.at[0] + x) / 2) * -0.5)} ${round((home.at[1] + y) / 2 - 110)} ${round(x)} ${round(y)}`,
            s.tone(paint.amber),
            5,
            'stroke-dasharray="2 12"',
          ) +
          circle(x, y, 8, s.tone(paint.white)) +
          circle(x, y, 4.5, s.tone(paint.ink)),
      )
    : far.map(({ at: [x, y] }) => circle(x, y, 9, s.tone(paint.white)) + circle(x, y, 5, s.tone(paint.brick)))
  // Two half circles, because a single arc whose end equals its start draws nothing.
  const disc = `M${800 - radius} 450a${radius} ${radius} 0 1 0 ${radius * 2} 0a${radius} ${radius} 0 1 0 ${-radius * 2} 0Z`
  return [
    rect(
      -40,
      -180,
      1680,
      1260,
      s.blend(s.tone(s.dark ? paint.ink : paint.cream), s.tone(s.dark ? paint.night : paint.sand)),
    ),
    stroke(
      Array.from(
        { length: 9 },
        (_, i) =>
          `M${800 - 430 - i * 52} 450a${430 + i * 52} ${430 + i * 52} 0 1 0 ${860 + i * 104} 0a${430 + i * 52} ${430 + i * 52} 0 1 0 ${-860 - i * 104} 0`,
      ).join(''),
      s.tone(s.dark ? paint.teal : paint.stone),
      2,
      'opacity="0.3"',
    ),
    ellipse(840, 476, radius + 6, radius, paint.night, 'opacity="0.24"'),
    path(
      disc,
      s.gradient(
        [
          [0, s.tone(lighter(paint.teal, 0.4))],
          [0.5, s.tone(paint.teal)],
          [1, s.tone(darker(paint.ink, 0.1))],
        ],
        [0.1, 0, 0.9, 1],
      ),
    ),
    stroke(grid, s.tone(paint.white), 1.8, 'opacity="0.32"'),
    s.clip(
      disc,
      path(lands, paint.night, 'opacity="0.3" transform="translate(6 8)"') +
        path(
          lands,
          s.gradient(
            [
              [0, s.tone(lighter(paint.amber, 0.25))],
              [0.55, s.tone(lighter(paint.moss, 0.16))],
              [1, s.tone(darker(paint.leaf, 0.2))],
            ],
            [0.1, 0, 0.9, 1],
          ),
        ) +
        s.stipple(
          620,
          (random) => {
            // The square root spreads the dots evenly over the area; a plain random radius would
            // crowd them at the centre. A random value of 0.25 gives half the radius, which
            // encloses a quarter of the disc.
            const [a, r] = [random() * 6.3, Math.sqrt(random()) * radius]
            return [800 + Math.cos(a) * r, 450 + Math.sin(a) * r]
          },
          s.tone(paint.ink),
          0.22,
          3,
        ) +
        stroke(lands, s.tone(paint.white), 2, 'opacity="0.6"'),
    ),
    path(
      disc,
      s.gradient(
        [
          [0, paint.white, 0.2],
          [0.4, paint.white, 0],
          [0.6, paint.night, 0],
          [1, paint.night, 0.45],
        ],
        [0.1, 0, 0.9, 1],
      ),
    ),
    ...routes,
    home.front ? pin(s, home.at[0], home.at[1], 70) : '',
  ].join('')
}
