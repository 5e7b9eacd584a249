/*
 * Draws people as SVG markup, either one posed figure or rows of heads seen from behind. `figure`
 * places its joints around a hip at (0, 0), facing right, using the angles of a pose; `taper`
 * turns the bones into limbs, and helpers add torso, head, hat and bag. The parts are stacked from
 * far to near, and one final group moves and mirrors the lot. `crowd` shares none of that and
 * repeats a few simple shapes across the width.
 */
import { clothes, darker, hairs, lighter, paint, skins } from './palette'
import { type Limb, type Pose, poses } from './poses'
import type { Sketch } from './Sketch'
import { circle, curve, ellipse, group, type Point, path, polygon, round, stroke } from './shapes'

interface FigureOptions {
  pose?: Pose
  /** Looks to the left. */
  left?: boolean
  /**
   * A colour from `clothes` is exchanged according to the sketch's variant; any other colour is
   * kept. `bottom`, `skin` and `hair` are used as given.
   */
  top?: string
  bottom?: string
  skin?: string
  hair?: string
  dress?: boolean
  /** Bare knees and long socks in the colour of the shirt. */
  shorts?: boolean
  long?: boolean
  hat?: 'straw' | 'helmet' | 'cap'
  bag?: boolean
  distance?: number
  /** (x, y) is the seat instead of the ground under the feet. */
  seated?: boolean
  /** Drawn in one colour, against the light. */
  silhouette?: string
}

/**
 * Angles are in degrees from straight down and turn towards the right: 0 goes down, 90 right and
 * 180 up. A length of 10 at 180 leads from (0, 0) to (0, -10).
 */
const along = ([x, y]: Point, angle: number, length: number): Point => {
  const turn = (angle * Math.PI) / 180
  return [x + Math.sin(turn) * length, y + Math.cos(turn) * length]
}

/** A limb that narrows from `w1` to `w2`. */
function taper(from: Point, to: Point, w1: number, w2: number, color: string): string {
  // The quarter turn gives the direction across the limb, and halving it below makes `w1` and `w2`
  // full widths. Only the far end gets a round cap, so the next piece covers the joint.
  const angle = Math.atan2(to[1] - from[1], to[0] - from[0]) + Math.PI / 2
  const [cos, sin] = [Math.cos(angle) / 2, Math.sin(angle) / 2]
  return (
    polygon(
      [
        from[0] + cos * w1,
        from[1] + sin * w1,
        to[0] + cos * w2,
        to[1] + sin * w2,
        to[0] - cos * w2,
        to[1] - sin * w2,
        from[0] - cos * w1,
        from[1] - sin * w1,
      ],
      color,
    ) + circle(to[0], to[1], w2 / 2, color)
  )
}

/** Every variant of a scene dresses its people anew; who wore the same colour still does. */
function dressed(s: Sketch, color: string): string {
  // Nine colours and steps of four share no factor, so nine variants in a row give nine different
  // colours. Brick, at place 0, becomes cream in variant 1 and wine in variant 2. A colour not in
  // the list gives -1 and passes through unchanged.
  const place = (clothes as readonly string[]).indexOf(color)
  return place < 0 ? color : (clothes[(place + s.variant * 4) % clothes.length] as string)
}

/** A person of `height`, eight heads tall, who stands on (x, y). Clothes and skin come by chance where not given. */
export function figure(s: Sketch, x: number, y: number, height: number, options: FigureOptions = {}): string {
  const pose: Pose = options.pose ?? poses.stand
  const distance = options.distance ?? 0
  // A silhouette overrides every colour sent through here, and `distance` then has no effect.
  const tone = (color: string) => options.silhouette ?? s.tone(color, distance)
  const top = options.top ? dressed(s, options.top) : s.pick(clothes)
  const bottom = options.bottom ?? s.pick([paint.ink, paint.charcoal, paint.slate, paint.bark])
  const skin = options.skin ?? s.pick(skins)
  const hair = options.hair ?? s.pick(hairs)
  // All measures are in heads. At height 160 one is 20 units, so the chest lies 50 above the hip
  // and, on a straight leg, the sole 81.4 below it.
  const u = height / 8
  const hip: Point = [0, 0]
  const chest = along(hip, 180 - pose.lean, 2.5 * u)
  const neck = along(chest, 180 - pose.lean * 0.8, 0.45 * u)
  const head = along(neck, 180 - pose.lean * 0.6 - (pose.nod ?? 0), 0.5 * u)
  const side = along([0, 0], 90 + pose.lean, 1)

  const leg = ([upper, lower]: Limb, color: string, shift: number) => {
    const start: Point = [hip[0] + shift * u, hip[1]]
    const knee = along(start, upper, 2 * u)
    // `lower` is measured from straight down like `upper`, not from the thigh, so a bent knee
    // needs two different angles.
    const foot = along(knee, lower, 1.95 * u)
    const bare = options.dress || options.shorts
    // Socks start 42 percent of the way down the lower leg, and shorts end 72 percent of the way
    // down the thigh.
    const shin: Point = [knee[0] + (foot[0] - knee[0]) * 0.42, knee[1] + (foot[1] - knee[1]) * 0.42]
    const skinTone = shift < 0 ? tone(darker(skin, 0.25)) : tone(skin)
    const thigh: Point = [start[0] + (knee[0] - start[0]) * 0.72, start[1] + (knee[1] - start[1]) * 0.72]
    const shoe = tone(options.dress ? paint.wine : darker(paint.bark, 0.35))
    return {
      foot: foot[1] + 0.12 * u,
      drawn:
        (options.shorts
          ? taper(start, knee, 0.7 * u, 0.5 * u, skinTone) + taper(start, thigh, 0.96 * u, 0.84 * u, color)
          : taper(start, knee, 0.92 * u, 0.62 * u, color)) +
        taper(knee, foot, (bare ? 0.48 : 0.6) * u, (bare ? 0.25 : 0.38) * u, bare ? skinTone : color) +
        (options.shorts
          ? taper(shin, foot, 0.45 * u, 0.28 * u, tone(shift < 0 ? darker(top, 0.3) : top))
          : '') +
        group(
          path(
            `M${round(-0.2 * u)} ${round(-0.12 * u)}h${round(0.4 * u)}q${round(0.5 * u)} ${round(0.08 * u)} ${round(0.52 * u)} ${round(0.26 * u)}h${round(-0.92 * u)}Z`,
            shoe,
          ),
          `translate(${round(foot[0])} ${round(foot[1])}) rotate(${round(Math.max(-50, Math.min(30, -lower * 0.7)))})`,
        ),
    }
  }
  const arm = ([upper, lower]: Limb, color: string, shift: number) => {
    const start: Point = [chest[0] + side[0] * shift * u, chest[1] + side[1] * shift * u + 0.22 * u]
    const elbow = along(start, upper, 1.45 * u)
    const hand = along(elbow, lower, 1.3 * u)
    // The circle rounds the shoulder, since `taper` leaves its starting end square.
    return (
      circle(start[0], start[1], 0.32 * u, color) +
      taper(start, elbow, 0.62 * u, 0.46 * u, color) +
      taper(elbow, hand, 0.46 * u, 0.32 * u, color) +
      circle(hand[0], hand[1], 0.2 * u, tone(skin))
    )
  }

  const near = leg([pose.legs[0], pose.legs[1]], tone(bottom), 0.12)
  const far = leg([pose.legs[2], pose.legs[3]], tone(darker(bottom, 0.35)), -0.12)
  const body = torso(u)
  const sleeve = tone(top)
  // Drawing order is depth: the far arm and leg go first in darker cloth, and the near arm is
  // added last so that it passes over torso and bag.
  const parts = [arm([pose.arms[2], pose.arms[3]], tone(darker(top, 0.35)), 0.5), far.drawn, near.drawn]
  if (options.dress) {
    // The hem widens with the stride of the near leg: 0.7 heads when it hangs straight, 1.15 when
    // the thigh swings out by 30 degrees.
    const hem = Math.max(0.7, Math.abs(Math.sin((pose.legs[0] * Math.PI) / 180)) + 0.65)
    parts.push(
      path(
        `M${round(-0.55 * u)} ${round(-0.9 * u)}L${round(0.55 * u)} ${round(-0.9 * u)}L${round((hem + 0.15) * u)} ${round(2.3 * u)}Q0 ${round(2.55 * u)} ${round(-hem * u)} ${round(2.3 * u)}Z`,
        tone(top),
      ),
    )
  }
  // Long hair goes in before neck and torso, so it falls behind both.
  if (options.long) parts.push(ellipse(head[0] - 0.16 * u, head[1] + 0.4 * u, 0.42 * u, 0.82 * u, tone(hair)))
  parts.push(taper(chest, neck, 0.46 * u, 0.38 * u, tone(darker(skin, 0.2))))
  // Torso and shade are drawn upright and turned about the hip by the same lean that placed the
  // chest, which keeps the shoulders at the arms.
  parts.push(
    group(
      path(body, sleeve) +
        path(shadedSide(u), options.silhouette ?? paint.night, options.silhouette ? '' : 'opacity="0.17"'),
      `rotate(${round(pose.lean)})`,
    ),
  )
  parts.push(headShape(u, head, pose, tone(skin), tone(hair), options.silhouette))
  if (options.hat)
    parts.push(
      group(
        hat(options.hat, u, tone),
        `translate(${round(head[0])} ${round(head[1])}) rotate(${round(pose.lean * 0.4 + (pose.nod ?? 0))})`,
      ),
    )
  if (options.bag) parts.push(bag(u, chest, tone))
  parts.push(arm([pose.arms[0], pose.arms[1]], sleeve, -0.42))
  // The lower of the two soles decides the lift, so that foot touches `y` and the other may hang
  // in the air. Seated figures keep the hip itself at `y`. Mirroring happens inside the move, so
  // `x` stays the same for both directions.
  const lift = options.seated ? 0 : -Math.max(near.foot, far.foot)
  return group(
    parts.join(''),
    `translate(${round(x)} ${round(y + lift)})${options.left ? ' scale(-1 1)' : ''}`,
  )
}

const torso = (u: number) =>
  curve(
    [
      -0.3 * u,
      -2.72 * u,
      0.3 * u,
      -2.72 * u,
      0.74 * u,
      -2.4 * u,
      0.66 * u,
      -1.4 * u,
      0.56 * u,
      -0.75 * u,
      0.62 * u,
      0.22 * u,
      -0.62 * u,
      0.22 * u,
      -0.56 * u,
      -0.75 * u,
      -0.68 * u,
      -1.4 * u,
      -0.76 * u,
      -2.4 * u,
    ],
    true,
  )

/**
 * From the lower left point on, the outline repeats the left edge of `torso`; if only one of them
 * changes, the shade spills over the body or falls short of it.
 */
const shadedSide = (u: number) =>
  curve(
    [
      -0.3 * u,
      -2.7 * u,
      -0.1 * u,
      -1.7 * u,
      -0.22 * u,
      -0.7 * u,
      -0.05 * u,
      0.22 * u,
      -0.62 * u,
      0.22 * u,
      -0.56 * u,
      -0.75 * u,
      -0.68 * u,
      -1.4 * u,
      -0.76 * u,
      -2.4 * u,
    ],
    true,
  )

function headShape(
  u: number,
  [x, y]: Point,
  pose: Pose,
  skin: string,
  hair: string,
  silhouette?: string,
): string {
  const face = curve(
    [
      0,
      -0.52 * u,
      0.34 * u,
      -0.3 * u,
      0.37 * u,
      0.02 * u,
      0.24 * u,
      0.44 * u,
      0.02 * u,
      0.52 * u,
      -0.26 * u,
      0.24 * u,
      -0.36 * u,
      -0.16 * u,
    ],
    true,
  )
  const cap = curve(
    [
      0.3 * u,
      -0.42 * u,
      0.02 * u,
      -0.62 * u,
      -0.34 * u,
      -0.46 * u,
      -0.46 * u,
      -0.1 * u,
      -0.34 * u,
      0.26 * u,
      -0.2 * u,
      0.1 * u,
      -0.14 * u,
      -0.14 * u,
      0.08 * u,
      -0.26 * u,
    ],
    true,
  )
  // `figure` moves and turns the hat with this same formula, so a change here alone would let the
  // hat slip off the head.
  return group(
    path(face, skin) + path(cap, silhouette ?? hair),
    `translate(${round(x)} ${round(y)}) rotate(${round(pose.lean * 0.4 + (pose.nod ?? 0))})`,
  )
}

function hat(kind: 'straw' | 'helmet' | 'cap', u: number, tone: (color: string) => string): string {
  if (kind === 'straw') {
    return (
      ellipse(0, -0.34 * u, 0.98 * u, 0.17 * u, tone(paint.cream)) +
      path(
        `M${round(-0.44 * u)} ${round(-0.36 * u)}q${round(0.06 * u)} ${round(-0.56 * u)} ${round(0.44 * u)} ${round(-0.54 * u)}t${round(0.44 * u)} ${round(0.54 * u)}Z`,
        tone(lighter(paint.cream, 0.3)),
      ) +
      stroke(`M${round(-0.42 * u)} ${round(-0.42 * u)}h${round(0.84 * u)}`, tone(paint.ink), 0.1 * u)
    )
  }
  // Helmet and cap share one shape and differ only in colour. The peak reaches 0.76 heads forward,
  // against 0.5 at the back.
  const color = tone(kind === 'helmet' ? paint.amber : paint.ink)
  return path(
    `M${round(-0.5 * u)} ${round(-0.16 * u)}q0 ${round(-0.56 * u)} ${round(0.5 * u)} ${round(-0.56 * u)}t${round(0.48 * u)} ${round(0.46 * u)}l${round(0.28 * u)} ${round(0.1 * u)}Z`,
    color,
  )
}

const bag = (u: number, chest: Point, tone: (color: string) => string) =>
  stroke(
    `M${round(chest[0] + 0.4 * u)} ${round(chest[1])}L${round(-0.6 * u)} ${round(0.1 * u)}`,
    tone(paint.bark),
    0.1 * u,
  ) +
  path(
    `M${round(-1 * u)} ${round(-0.1 * u)}h${round(0.9 * u)}l${round(0.06 * u)} ${round(0.8 * u)}h${round(-1.02 * u)}Z`,
    tone(paint.wood),
  )

/** Heads and shoulders from behind, as rows of an audience: cheap enough for hundreds. */
export function crowd(
  s: Sketch,
  y: number,
  size: number,
  options: { from?: number; to?: number; distance?: number; dark?: string } = {},
): string {
  const { from = -20, to = 1620, distance = 0, dark } = options
  let drawn = ''
  // `size` must be above zero, or `x` would not advance and the loop would never end. A size of 20
  // moves on by 19 to 27 units, about 71 people over the default width.
  for (let x = from; x < to; x += size * s.between(0.95, 1.35)) {
    const rise = y + s.between(-0.22, 0.22) * size
    // Seen from behind, a head is all hair, so this holds a hair colour that also paints the neck.
    // `dark` replaces it and the coat alike.
    const skin = dark ?? s.tone(s.pick(hairs), distance)
    const coat = dark ?? s.tone(s.pick(clothes), distance)
    drawn +=
      path(
        `M${round(x - size * 0.62)} ${round(rise + size * 1.7)}Q${round(x - size * 0.6)} ${round(rise + size * 0.55)} ${round(x)} ${round(rise + size * 0.5)}T${round(x + size * 0.62)} ${round(rise + size * 1.7)}Z`,
        coat,
      ) +
      ellipse(x, rise, size * 0.3, size * 0.38, skin) +
      rectNeck(x, rise, size, skin)
  }
  return drawn
}

/**
 * (x, y) is the middle of the head. The stroke starts inside it and ends at 0.5 of `size`, where
 * the coat begins, so no gap shows.
 */
const rectNeck = (x: number, y: number, size: number, color: string) =>
  stroke(`M${round(x)} ${round(y + size * 0.2)}v${round(size * 0.3)}`, color, size * 0.24)
