/*
 * Draws a head and shoulders as a square SVG from a few traits. One Sketch, seeded from the
 * traits, supplies the random choices, so the order of the calls matters as well as their
 * arguments. DrawPortrait settles colours and proportions first, then layers the helpers'
 * fragments from the back hair to the glasses. The offsets look, jaw and long are handed on so
 * that features, beard and glasses stay aligned with the face.
 */
import type { PortraitTraits } from '../content/types'
import { clothes, darker, lighter, paint } from './kit/palette'
import { Sketch } from './kit/Sketch'
import { circle, ellipse, group, path, rect, round, stroke } from './kit/shapes'

const grounds = [
  paint.teal,
  paint.ochre,
  paint.clay,
  paint.moss,
  paint.mist,
  paint.sand,
  paint.slate,
  paint.brick,
]
/**
 * Features compares these as text with '#9' to choose the lip shade, so the strings starting '#7'
 * and '#8' get the darker lips. Keep the six-digit form with its leading sign.
 */
const skins = ['#8a5a3f', '#a87050', '#c48d68', '#7a4c36', '#dcae8c', '#b57c58', '#e3bb9b']
const darkHairs = ['#231c1f', '#33241f', '#4a3226', '#2b2a33', '#6b4630']

/** A bust on a plain ground, of one's own or any. The same traits always give the same face. */
export function drawPortrait(traits: PortraitTraits, size: number, chosenGround?: string): string {
  const s = new Sketch({ scene: 'museum-hall', variant: traits.seed }, 5)
  // Picked even when the caller brings a ground, so the choices after it keep their place in the
  // sequence.
  const anyGround = s.pick(grounds)
  const ground = chosenGround ?? anyGround
  const skin = s.pick(skins)
  const grey = traits.hair.startsWith('grey')
  // Needed for a bald head too: brows and beard take their colour from it.
  const hair = grey ? s.pick(['#b9b4ab', '#8f8d8b', '#d2ccc0']) : s.pick(darkHairs)
  // Leaves out the ground's own colour, or the shoulders would sink into the background.
  const wear = s.pick(clothes.filter((color) => color !== ground))
  // The face looks a little to one side, and no two jaws are the same.
  const look = s.pick([-7, -5, 5, 7])
  // Positive values widen the jaw on both sides, negative ones narrow it.
  const jaw = s.between(-7, 6)
  const long = s.between(-5, 7)
  // The outline is symmetrical about x 200, and long moves only the lower half. With jaw 6 and
  // long 7 the cheeks' control points lie at 136 and 264. The chin's control point is at 259, but
  // the curve itself turns at 246 + 7 = 253.
  const face = `M${142 - jaw * 0.3} 152C140 102 164 82 200 82S260 102 ${258 + jaw * 0.3} 152C${258 + jaw} 196 ${240 + jaw} ${224 + long} ${220 + jaw * 0.5} ${240 + long}Q200 ${252 + long} ${180 - jaw * 0.5} ${240 + long}C${160 - jaw} ${224 + long} ${142 - jaw} 196 ${142 - jaw * 0.3} 152Z`
  // Array order is both depth and the order in which the helpers make their random choices, so
  // moving an entry can change the face as well as the overlap. The shadow and the blush are
  // clipped to the face's outline and can't spill past it. The beard must follow the features,
  // whose mouth it covers, and the glasses go over the front hair. Two passes of grain, dark and
  // light, lie over everything.
  const content = [
    rect(0, 0, 400, 400, s.blend(lighter(ground, 0.2), darker(ground, 0.14), [0, 0, 1, 1])),
    s.glow(130, 110, 260, '#fff3d6', 0.4),
    backHair(s, traits.hair, hair),
    shoulders(s, wear, skin, traits.hair),
    path(
      face,
      s.gradient(
        [
          [0, lighter(skin, 0.1)],
          [0.55, skin],
          [1, darker(skin, 0.2)],
        ],
        [0, 0, 1, 0.25],
      ),
    ),
    s.clip(
      face,
      path(
        `M${214 + look} 70Q${232 + look} 150 ${218 + look} 190Q${236 + look} 220 ${206 + look} 262H290V70Z`,
        darker(skin, 0.32),
        'opacity="0.3"',
      ) +
        ellipse(172 + look, 196, 17, 10, paint.brick, 'opacity="0.13"') +
        ellipse(232 + look, 196, 14, 10, paint.brick, 'opacity="0.13"'),
    ),
    features(s, skin, look, long, grey, grey ? darker(hair, 0.25) : hair),
    traits.beard ? beard(s, look, jaw, long, grey ? hair : lighter(hair, 0.04), skin) : '',
    frontHair(s, traits.hair, hair, skin),
    traits.glasses ? glasses(s, look) : '',
    s.stipple(420, (random) => [random() * 400, random() * 400], paint.night, 0.12, 1.1),
    s.stipple(420, (random) => [random() * 400, random() * 400], paint.white, 0.14, 1.1),
  ].join('')
  // The view box shows x 34 to 366 and y 18 to 350 of the 400-unit drawing, which cuts off the
  // lower edge of the clothes. The definitions are read here, after the layers have asked for
  // their gradients and clip.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="34 18 332 332"><defs>${s.defs}</defs>${content}</svg>`
}

/**
 * Neck and chest are drawn as one stack, to be laid over the back hair and under the face. The
 * neck is darker than the face and has a shadow below the chin, which sets the head in front of
 * it.
 */
function shoulders(s: Sketch, wear: string, skin: string, hair: PortraitTraits['hair']): string {
  const cloth = s.blend(lighter(wear, 0.14), darker(wear, 0.36), [0, 0, 1, 0.5])
  const neck =
    path('M168 214H232V286Q200 322 168 286Z', darker(skin, 0.14)) +
    path('M172 236Q204 270 232 232V262Q200 276 172 250Z', darker(skin, 0.42), 'opacity="0.4"')
  const body = path('M22 400Q30 322 104 302L168 278Q200 312 232 278L296 302Q370 322 378 400Z', cloth)
  const fold = path('M290 302Q370 322 378 400H300Q310 340 290 302Z', paint.night, 'opacity="0.16"')
  const shirt = s.pick([paint.white, paint.cream, paint.mist])
  // All four outfits are built as strings and one is kept. Each begins with the neck, so that
  // collar and cloth cover its base.
  const styles = [
    // jacket over a shirt
    neck +
      path('M150 284L170 400H230L250 284L232 272Q200 306 168 272Z', shirt) +
      path('M168 272L200 312L182 336L154 288ZM232 272L200 312L218 336L246 288Z', darker(shirt, 0.1)) +
      path('M22 400Q30 322 104 302L156 280L196 400ZM378 400Q370 322 296 302L244 280L204 400Z', cloth) +
      path(
        'M156 280L128 318L148 330L136 342L194 400L196 398ZM244 280L272 318L252 330L264 342L206 400L204 398Z',
        darker(wear, 0.3),
      ),
    // round neck
    neck + body + stroke('M164 282Q200 322 236 282', darker(wear, 0.35), 7),
    // high collar
    neck +
      body +
      path('M162 252Q200 270 238 252L244 296Q200 318 156 296Z', cloth) +
      stroke('M164 266Q200 284 236 266', darker(wear, 0.3), 3, 'opacity="0.6"'),
    // open collar
    neck +
      path('M168 278L200 330L232 278Z', skin) +
      path('M22 400Q30 322 104 302L164 274L200 334L236 274L296 302Q370 322 378 400Z', cloth) +
      path('M164 268L200 334L176 342L146 286ZM236 268L200 334L224 342L254 286Z', lighter(wear, 0.2)) +
      stroke('M200 336V400', darker(wear, 0.35), 2.5) +
      circle(206, 362, 3.4, lighter(wear, 0.5)),
  ]
  // A lower bound of 1 keeps the jacket at index 0 from long hair and buns, so the order of the
  // styles matters.
  const soft = hair === 'long' || hair === 'bun' || hair === 'grey-long'
  return (styles[s.whole(soft ? 1 : 0, 3)] as string) + fold
}

/**
 * Everything but the ears shifts with look, and that uneven shift turns the head. Old, which the
 * caller sets for grey hair, adds the wrinkles.
 */
function features(
  s: Sketch,
  skin: string,
  look: number,
  long: number,
  old: boolean,
  browColor: string,
): string {
  const line = darker(skin, 0.62)
  // Higher values lower the upper lid and narrow the eye, since y grows downwards. The brows use
  // the same number and come down with it.
  const lids = s.between(-1.5, 2)
  // The pupil moves a further 0.22 of look: with look 7 the left eye's centre is 181 and its pupil
  // about 182.5.
  const eye = (x: number) =>
    path(`M${x - 12} 163Q${x} ${154 + lids} ${x + 12} 163Q${x} 170 ${x - 12} 163Z`, lighter(skin, 0.62)) +
    circle(x + look * 0.22, 162, 4.9, '#2a2024') +
    circle(x + look * 0.22 - 1.6, 160, 1.4, paint.white) +
    stroke(`M${x - 13} 163Q${x} ${152 + lids} ${x + 13} 162`, line, 2.8)
  // Way is −1 for the left eye and 1 for the right: the stroke starts 15 units on the nose side
  // and ends 17 on the outer side. Thickness is chosen per call, so the two brows may differ.
  const brow = (x: number, way: number) =>
    stroke(
      `M${round(x - way * 15)} 147Q${round(x)} ${round(139 + lids)} ${round(x + way * 17)} 146`,
      browColor,
      s.between(4, 5.6),
    )
  // The centres are 52 apart; glasses repeats both numbers and must change with them.
  const [left, right] = [174 + look, 226 + look]
  // Raises the corners of the mouth and lowers its middle: at 5 the left corner goes up by 2 and
  // the middle's control point down by 5.
  const smile = s.between(1, 5)
  const wrinkles = old
    ? stroke(
        `M${left - 22} 172l-7 4M${right + 22} 172l7 4M${left - 8} 176q8 5 17 1M${right - 8} 176q8 5 17 1M${176 + look} 120q24 -5 48 0`,
        line,
        1.5,
        'opacity="0.4"',
      )
    : ''
  // The right ear is the darker one, as it lies on the shaded side. The nose's tip moves by 1.3
  // times look while its bridge moves by look: for 7 that is about 9 against 7. Long lowers the
  // mouth by half its value, because the chin takes all of it.
  return [
    ellipse(141, 170, 8, 15, darker(skin, 0.1)),
    ellipse(259, 170, 8, 15, darker(skin, 0.28)),
    eye(left),
    eye(right),
    brow(left, -1),
    brow(right, 1),
    path(
      `M${199 + look} 158Q${205 + look * 1.6} 186 ${211 + look * 1.3} 194Q${202 + look} 202 ${192 + look} 197Q${201 + look} 190 ${199 + look} 158Z`,
      darker(skin, 0.38),
      'opacity="0.5"',
    ),
    path(
      `M${180 + look} ${217 + long * 0.5}Q${200 + look} ${211 + long * 0.5} ${220 + look} ${217 + long * 0.5}Q${200 + look} ${230 + long * 0.5} ${180 + look} ${217 + long * 0.5}Z`,
      darker('#b05f4e', skin < '#9' ? 0.3 : 0.08),
      'opacity="0.8"',
    ),
    stroke(
      `M${178 + look} ${round(217 - smile * 0.4 + long * 0.5)}Q${200 + look} ${round(218 + smile + long * 0.5)} ${222 + look} ${round(217 - smile * 0.5 + long * 0.5)}`,
      line,
      2.2,
    ),
    wrinkles,
  ].join('')
}

/**
 * Follows the jaw with 4 units to spare at the cheeks, and its lowest point is 12 below the chin:
 * 258 + long against 246 + long. It hides the mouth drawn by features, so it paints lips of its
 * own.
 */
function beard(s: Sketch, look: number, jaw: number, long: number, color: string, skin: string): string {
  const d = `M${143 - jaw * 0.5} 178Q${154} 206 ${172 + look} 207Q${200 + look} 200 ${228 + look} 207Q246 206 ${257 + jaw * 0.5} 178Q${262 + jaw} 232 ${226 + jaw * 0.4} ${250 + long}Q200 ${266 + long} ${174 - jaw * 0.4} ${250 + long}Q${138 - jaw} 232 ${143 - jaw * 0.5} 178Z`
  // Half of long, as in features, keeps the mouth at the same height with or without a beard.
  const mouth = 218 + long * 0.5
  return (
    path(d, s.blend(lighter(color, 0.1), darker(color, 0.25), [0, 0, 1, 0.4])) +
    path(
      `M${182 + look} ${mouth}Q${200 + look} ${mouth - 5} ${218 + look} ${mouth}Q${200 + look} ${mouth + 11} ${182 + look} ${mouth}Z`,
      darker('#b05f4e', 0.12),
    ) +
    stroke(`M${181 + look} ${mouth}Q${200 + look} ${mouth + 4} ${219 + look} ${mouth}`, darker(skin, 0.65), 2)
  )
}

function glasses(s: Sketch, look: number): string {
  const color = s.pick([paint.charcoal, paint.bark, paint.wine])
  const roundOnes = s.chance(0.5)
  const lens = (x: number) =>
    roundOnes
      ? `<circle cx="${x}" cy="163" r="21" fill="#ffffff" fill-opacity="0.12" stroke="${color}" stroke-width="4"/>`
      : `<rect x="${x - 23}" y="147" width="46" height="33" rx="9" fill="#ffffff" fill-opacity="0.12" stroke="${color}" stroke-width="4.4"/>`
  // Half a lens's width, needed to start the bridge at the edge of the glass. The eyes' distance
  // of 52 leaves a gap of 10 between round lenses and 6 between square ones. The side pieces end
  // at 142 and 258 whatever look is, because the sides of the head don't shift.
  const reach = roundOnes ? 21 : 23
  return (
    lens(174 + look) +
    lens(226 + look) +
    stroke(
      `M${174 + look + reach} 160q${26 - reach} -5 ${52 - reach * 2} 0M${174 + look - reach} 158L142 160M${226 + look + reach} 158L258 160`,
      color,
      3.6,
    )
  )
}

/** Hair that falls behind neck and shoulders. */
function backHair(s: Sketch, kind: PortraitTraits['hair'], color: string): string {
  const fill = s.blend(lighter(color, 0.12), darker(color, 0.4), [0, 0, 1, 0.4])
  if (kind === 'long' || kind === 'grey-long') {
    // Grey hair may end higher, from 262; other long hair starts at 296, below the jaw. Both go
    // down to 322 at most.
    const length = s.between(kind === 'long' ? 296 : 262, 322)
    return path(
      `M200 60C134 58 122 116 124 176Q122 ${round(length - 50)} 108 ${round(length)}Q200 ${round(length + 26)} 292 ${round(length)}Q278 ${round(length - 50)} 276 176C278 116 266 58 200 60Z`,
      fill,
    )
  }
  // The last two places sit at y 212 on either side of the neck; the others form an arch round the
  // head, half hidden once the face is painted.
  if (kind === 'curly')
    return curls(
      s,
      color,
      0.25,
      [
        [128, 190],
        [124, 162],
        [128, 132],
        [142, 106],
        [164, 86],
        [190, 76],
        [216, 78],
        [240, 90],
        [260, 110],
        [274, 136],
        [276, 164],
        [270, 192],
        [138, 212],
        [262, 212],
      ],
      25,
    )
  // Only the upper part of the knot stays visible, since the front hair is painted over its lower
  // half. Kinds that reach the end have nothing behind the head.
  if (kind === 'bun') return circle(200 + s.between(-10, 10), 58, 30, fill)
  return ''
}

/**
 * Each place gets a circle and a light stroke. Places with an odd index are darkened by the full
 * depth and the others by half, so neighbours stand apart: 0.25 and 0.125 at the back, 0.12 and
 * 0.06 in front.
 */
const curls = (
  s: Sketch,
  color: string,
  depth: number,
  places: readonly (readonly [number, number])[],
  size: number,
) =>
  places
    .map(([x, y], i) => {
      // Size 25 gives radii from about 21 to 29, enough for neighbours to overlap.
      const r = size * s.between(0.85, 1.15)
      return (
        circle(x, y, r, darker(color, i % 2 ? depth : depth * 0.5)) +
        stroke(
          `M${round(x - r * 0.5)} ${round(y)}q${round(r * 0.2)} ${round(-r * 0.6)} ${round(r * 0.8)} ${round(-r * 0.3)}`,
          lighter(color, 0.22),
          2.4,
          'opacity="0.5"',
        )
      )
    })
    .join('')

/** Hair over forehead and temples. */
function frontHair(s: Sketch, kind: PortraitTraits['hair'], color: string, skin: string): string {
  const fill = s.gradient(
    [
      [0, lighter(color, 0.2)],
      [0.5, color],
      [1, darker(color, 0.3)],
    ],
    [0, 0, 1, 0.4],
  )
  const shine = (d: string) => stroke(d, lighter(color, 0.42), 3, 'opacity="0.4"')
  // Turns the hair over in about x 200, the middle of the face, in some portraits: a point at 166
  // goes to 234. The shine is inside the group and turns along, while the face stays as it is.
  const turned = (content: string) =>
    s.chance(0.5) ? group(content, 'translate(400 0) scale(-1 1)') : content
  // Bald still draws something: temples in darkened skin and a highlight on the scalp, neither
  // using the hair colour.
  switch (kind) {
    case 'bald':
      return (
        path(
          'M137 168Q134 134 146 118Q148 140 146 164ZM263 168Q266 134 254 118Q252 140 254 164Z',
          darker(skin, 0.5),
          'opacity="0.55"',
        ) + stroke('M166 100Q186 88 208 92', lighter(skin, 0.5), 6, 'opacity="0.45"')
      )
    case 'short':
    case 'grey-short': {
      // Three partings, doubled to six looks by turned.
      const styles = [
        path(
          'M138 166Q126 108 152 82Q182 54 226 64Q274 76 262 166Q256 150 254 130Q238 112 214 112Q178 116 158 106Q150 126 146 142Z',
          fill,
        ) + shine('M168 86Q196 70 226 78M172 96Q196 84 222 88'),
        path(
          'M138 164Q128 100 166 76Q200 56 238 76Q272 100 262 164Q256 146 252 128Q226 104 190 108Q160 112 148 128Z',
          fill,
        ) + shine('M164 94Q190 76 222 80'),
        path(
          'M138 164Q128 116 146 92Q138 74 170 70Q206 46 242 72Q272 92 262 164Q257 146 254 134Q248 118 236 112Q200 122 172 100Q152 114 146 140Z',
          fill,
        ) + shine('M166 84Q200 62 236 84M178 92Q204 78 228 92'),
      ]
      return turned(s.pick(styles))
    }
    // Continues the arch of curls from the back hair over the forehead, with smaller and less
    // darkened curls.
    case 'curly':
      return curls(
        s,
        color,
        0.12,
        [
          [146, 122],
          [160, 104],
          [180, 94],
          [202, 90],
          [224, 94],
          [244, 106],
          [256, 124],
        ],
        19,
      )
    case 'bun':
      return turned(
        path(
          'M137 168Q124 106 156 82Q200 56 244 82Q276 106 263 168Q262 128 238 110Q204 96 176 104Q142 120 137 168Z',
          fill,
        ) + shine('M150 120Q166 84 200 74M176 98Q194 82 214 78'),
      )
    // Takes long and grey-long, whose length was already drawn behind the shoulders; these locks
    // fall to y 214 beside the cheeks and cover the join. A new kind without a case of its own
    // would land here too.
    default:
      return turned(
        path(
          'M134 214Q120 104 158 78Q188 56 226 66Q282 84 266 214Q262 168 250 142Q232 116 186 92Q166 126 150 140Q140 168 134 214Z',
          fill,
        ) + shine('M186 84Q232 92 254 130M176 92Q160 116 146 130'),
      )
  }
}
