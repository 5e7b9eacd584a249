/*
 * Builds a figure in profile from a few proportions. Person works in shares of the height with the
 * feet at the origin, paints from the far arm to the near one, and moves the result to its place
 * in one final transform. Head does the same in multiples of its own radius and is turned and set
 * on the shoulders by person. Everything is drawn facing right; facing left is a mirror image of
 * the finished figure.
 */
import { group, type Point, round, stroke } from '../kit/shapes'
import { ink, type Pen, paper } from './Pen'

interface PersonOptions {
  /**
   * Hands and nod are still given as if the figure faced right.
   */
  left?: boolean
  /** Hands, measured from the feet in shares of the height: forwards and up. */
  hands?: readonly [nearForward: number, nearUp: number, farForward: number, farUp: number]
  hat?: 'bowler' | 'helmet'
  hair?: 'bald' | 'dark' | 'bun' | 'white'
  skirt?: boolean
  /**
   * Forward swell of the coat as a share of the height.
   */
  belly?: number
  /** Colour of the coat's wash. */
  wash?: string
  /** Head down (positive) or up, in degrees. */
  nod?: number
  /**
   * Lowers the body by 0.21 of the height and bends the legs; stride then has no effect and the
   * hem ignores the skirt.
   */
  seated?: boolean
  moustache?: boolean
  /**
   * Distance of each foot from the middle, as a share of the height: 0.05 puts the feet 0.1 apart.
   */
  stride?: number
  /**
   * Takes the place of the line down the coat's front.
   */
  tie?: boolean
}

/** One of the cartoonist's citizens: a long nose, a small eye, a coat that has seen better days. (x, y) is the ground. */
export function person(pen: Pen, x: number, y: number, height: number, options: PersonOptions = {}): string {
  const { belly = 0.06, hair = 'bald', nod = 0, stride = 0.05, seated = false } = options
  const h = height
  // Turns up into negative y, because y grows downwards in SVG.
  const at = (forward: number, up: number): Point => [forward * h, -up * h]
  const lift = seated ? 0.21 : 0
  const hem = seated ? 0.27 : options.skirt ? 0.2 : 0.32
  // Shoulder height: 0.78 standing, 0.57 seated. Coat, arms and head all hang from it.
  const top = 0.78 - lift
  const coat: Point[] = [
    at(-0.05, top),
    at(0.05, top),
    at(0.1 + belly * 0.4, top - 0.1),
    at(0.1 + belly, top - 0.27),
    at(0.11 + belly * 0.6 + (options.skirt ? 0.05 : 0), hem),
    at(-0.11 - (options.skirt ? 0.05 : 0), hem),
    at(-0.12, top - 0.22),
    at(-0.11, top - 0.06),
  ]
  // Hands given by the caller aren't lowered for a seated figure; these defaults are, by half the
  // drop.
  const [nearForward, nearUp, farForward, farUp] = options.hands ?? [
    0.07,
    0.36 - lift / 2,
    0.1,
    0.4 - lift / 2,
  ]
  // The hand comes in shares of the height, but start has already been through at.
  const arm = ([forward, up]: Point, start: Point) => {
    const hand = at(forward, up)
    // The elbow sits behind the midpoint and sags by 0.05 of the height unless the hand is above
    // the shoulders. For height 500 and a near hand of [0.26, 0.66], the shoulder is (−17.5,
    // −362.5), the hand (130, −330) and the elbow about (39, −321).
    const elbow: Point = [
      (start[0] + hand[0]) / 2 - h * 0.035,
      (start[1] + hand[1]) / 2 + h * (up > top ? 0.0 : 0.05),
    ]
    return (
      pen.band([start, elbow, hand], h * 0.05, options.wash ? mixWash(options.wash) : paper) +
      pen.shape(
        [
          hand[0] - h * 0.02,
          hand[1] - h * 0.018,
          hand[0] + h * 0.024,
          hand[1] - h * 0.02,
          hand[0] + h * 0.03,
          hand[1] + h * 0.012,
          hand[0] - h * 0.012,
          hand[1] + h * 0.024,
        ],
        paper,
        3,
      )
    )
  }
  const shoe = (forward: number) =>
    pen.shape(
      [
        at(forward - 0.03, 0.0),
        at(forward - 0.028, 0.038),
        at(forward + 0.03, 0.036),
        at(forward + 0.085, 0.012),
        at(forward + 0.085, 0),
      ],
      ink,
      3,
    )
  // Seated, the foot is placed from the hip alone: thigh 0.2 forward, then almost straight down.
  const leg = (forward: number, from: number) =>
    seated
      ? pen.band([at(from, 0.3), at(from + 0.2, 0.29), at(from + 0.21, 0.04)], h * 0.062) + shoe(from + 0.21)
      : pen.band(
          [at(from, hem + 0.02), at((from + forward) / 2 + 0.012, hem / 2), at(forward, 0.035)],
          h * (options.skirt ? 0.026 : 0.055),
        ) + shoe(forward)
  // Array order is depth: the coat covers the far shoulder and the tops of the legs, and the near
  // arm passes in front of coat and face. The head's centre is 0.855 of the height when standing,
  // so a bare skull reaches about 0.94 and a bowler 0.99.
  const parts = [
    arm([farForward, farUp], at(0.04, top - 0.05)),
    leg(-stride, -0.035),
    leg(stride, 0.045),
    pen.shape(coat),
    options.wash ? pen.wash(coat, options.wash, 0.6) : '',
    options.tie
      ? pen.shape(
          [
            at(0.052, top - 0.02),
            at(0.075 + belly * 0.3, top - 0.05),
            at(0.1 + belly * 0.8, top - 0.2),
            at(0.07 + belly * 0.6, top - 0.21),
          ],
          ink,
          2,
        )
      : pen.line(
          [at(0.045, top - 0.01), at(0.06 + belly * 0.6, top - 0.2), at(0.05 + belly * 0.4, hem + 0.02)],
          2.4,
        ),
    pen.hatch(-0.07 * h, -(top - 0.2) * h, h * 0.08, h * 0.14, h * 0.016, 2),
    group(
      head(pen, h * 0.073, hair, options),
      `translate(${round(h * 0.012)} ${round(-(top + 0.075) * h)}) rotate(${nod})`,
    ),
    arm([nearForward, nearUp], at(-0.035, top - 0.055)),
  ]
  // The mirror is applied before the move, so it turns the figure about its own feet and (x, y)
  // holds either way.
  return group(parts.join(''), `translate(${round(x)} ${round(y)})${options.left ? ' scale(-1 1)' : ''}`)
}

/** Sleeves take the coat's wash as it looks on the paper. */
const mixWash = (color: string) => {
  // Needs six-digit hex: for '#8fb3bb' and i = 1 the slice is 'b3', or 179. A colour name or a
  // three-digit form would break the mix.
  const part = (text: string, i: number) => Number.parseInt(text.slice(1 + i * 2, 3 + i * 2), 16)
  // The 0.6 matches the opacity of the coat's wash in person; change both together. Padding keeps
  // a channel below 16 at two digits.
  return `#${[0, 1, 2]
    .map((i) =>
      Math.round(part(color, i) * 0.6 + part(paper, i) * 0.4)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}

/**
 * Coordinates are multiples of r round the head's centre, and unlike in person negative y is up.
 * The nose reaches x 1.56.
 */
function head(pen: Pen, r: number, hair: NonNullable<PersonOptions['hair']>, options: PersonOptions): string {
  const at = (x: number, y: number): Point => [x * r, y * r]
  const face: Point[] = [
    at(0.1, -1.12),
    at(0.66, -0.86),
    at(0.78, -0.34),
    at(1.5, 0.02),
    at(1.56, 0.28),
    at(1.2, 0.4),
    at(0.8, 0.34),
    at(0.84, 0.62),
    at(0.6, 1.02),
    at(0.1, 1.18),
    at(-0.5, 0.92),
    at(-0.88, 0.3),
    at(-0.86, -0.42),
    at(-0.5, -0.95),
  ]
  const back: Point[] = [
    at(0.5, -1.0),
    at(-0.1, -1.26),
    at(-0.8, -0.9),
    at(-1.06, -0.1),
    at(-0.8, 0.62),
    at(-0.5, 0.3),
    at(-0.36, -0.3),
    at(0.1, -0.62),
  ]
  const wisps = stroke(
    [0, 1, 2, 3, 4]
      .map(
        (i) =>
          `M${round(-0.62 * r - i * 0.06 * r)} ${round((-0.32 + i * 0.22) * r)}q${round(-0.36 * r)} ${round(-0.1 * r)} ${round(-0.44 * r)} ${round(0.16 * r)}`,
      )
      .join(''),
    ink,
    2.6,
  )
  // All variants are drawn here and one string is kept, so the pen gets the same calls whichever
  // hair is wanted; the hats below work likewise.
  const hairs = {
    bald: wisps,
    dark: pen.shape(back, ink, 3),
    white: pen.shape(back, paper, 3.4) + pen.hatch(-0.7 * r, -0.9 * r, r * 0.7, r * 0.6, r * 0.2, 1.6),
    bun:
      pen.shape([at(-1.2, -0.7), at(-0.8, -1.1), at(-0.5, -0.8), at(-0.8, -0.3)], ink, 3) +
      pen.shape(back, ink, 3),
  }
  const hats = {
    bowler:
      pen.shape(
        [at(-1.0, -0.62), at(-0.86, -1.5), at(0.05, -1.84), at(0.76, -1.42), at(0.82, -0.7)],
        ink,
        3,
      ) + pen.line([at(-1.36, -0.5), at(-0.2, -0.66), at(1.24, -0.66)], 7),
    helmet:
      pen.shape(
        [at(-0.96, -0.54), at(-0.8, -1.34), at(0.05, -1.62), at(0.74, -1.26), at(0.86, -0.62)],
        '#e9b85f',
        4,
      ) + pen.line([at(-1.1, -0.5), at(0, -0.6), at(1.3, -0.52)], 6),
  }
  // The hat comes last to cover the hair on the crown.
  return [
    pen.shape(face, '#f6e3cb', 4),
    pen.dot(r * 0.5, -r * 0.26, r * 0.085),
    pen.line([at(0.26, -0.56), at(0.48, -0.66), at(0.7, -0.5)], 3.2),
    pen.line([at(0.78, 0.66), at(0.52, 0.62), at(0.36, 0.54)], 2.8),
    pen.line([at(-0.2, -0.16), at(-0.42, -0.06), at(-0.36, 0.26), at(-0.14, 0.22)], 2.6),
    hairs[hair],
    options.moustache
      ? pen.shape([at(0.9, 0.36), at(0.62, 0.42), at(0.24, 0.74), at(0.66, 0.66), at(1.04, 0.56)], ink, 2)
      : '',
    options.hat ? hats[options.hat] : '',
  ].join('')
}
