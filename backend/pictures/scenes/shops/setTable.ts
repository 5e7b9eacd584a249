/*
 * Builds one string of SVG for a laid table by stacking cloth, pattern, plate, food, cutlery,
 * drink and a small sheet of paper. The variant chooses the dish, while picks from the sketch
 * settle the cloth, its pattern and the side for the drink. Nearly all positions hang on the
 * plate's centre, so the setting shifts as one. At the end the whole picture is enlarged 1.2 times
 * about the point 800, 450.
 */
import { darker, lighter, paint } from '../../kit/palette'
import type { Sketch } from '../../kit/Sketch'
import { circle, ellipse, group, moved, path, rect, stroke } from '../../kit/shapes'
import { dishes } from './dishes'

/** A place at a table, from above. The variant says what is served, and every dozen lays another cloth. */
export function setTable(s: Sketch): string {
  // The remainder wraps high variants back to the first dish. It needs a non-empty list and a
  // whole variant from zero up, since the exclamation mark checks nothing at run time.
  const dish = dishes[s.variant % dishes.length]!
  const cloth = s.pick([
    paint.teal,
    paint.ink,
    paint.clay,
    paint.moss,
    paint.wood,
    paint.mist,
    paint.wine,
    paint.slate,
  ])
  const pattern = s.whole(0, 2)
  const light = s.tone(lighter(cloth, 0.2))
  const lines = Array.from({ length: 16 }, (_, i) => {
    // Bands run both ways here, and where two cross, their 0.4 opacities add up to 0.64, which
    // gives the darker squares of a checked cloth.
    if (pattern === 0)
      return (
        rect(-40 + i * 112, -180, 52, 1260, light, 'opacity="0.4"') +
        rect(-40, -180 + i * 112, 1680, 52, light, 'opacity="0.4"')
      )
    if (pattern === 1) return rect(-40, -180 + i * 84, 1680, 3, s.tone(darker(cloth, 0.45)), 'opacity="0.7"')
    return rect(-40 + i * 112, -180, 16, 1260, light, 'opacity="0.7"')
  }).join('')
  const side = s.chance(0.5) ? 1 : -1
  // The plate moves 60 away from the drink to make room: side 1 puts it at 740 and the glass at
  // 1340, side -1 at 860 and 260. Fork and knife keep their sides either way.
  const [x, y] = [800 - side * 60, 450]
  const metal = s.tone(lighter(paint.stone, 0.3))
  const drink = s.pick([paint.amber, paint.brick, paint.wine, paint.moss, paint.clay])
  const laid = [
    rect(
      -40,
      -180,
      1680,
      1260,
      s.blend(s.tone(lighter(cloth, 0.08)), s.tone(darker(cloth, 0.26)), [0, 0, 1, 1]),
    ),
    lines,
    s.glow(480, 120, 940, s.light.glow, 0.34),
    ellipse(x + 36, y + 46, 352, 344, paint.night, 'opacity="0.3"'),
    circle(x, y, 336, s.blend(s.tone(paint.white), s.tone(darker(paint.cream, 0.14)), [0, 0, 1, 1])),
    `<circle cx="${x}" cy="${y}" r="312" fill="none" stroke="${s.tone(s.pick([paint.ink, paint.teal, paint.brick, paint.ochre]))}" stroke-width="6"/>`,
    circle(x, y, 262, s.tone(darker(paint.cream, 0.05))),
    circle(x, y, 254, s.tone(lighter(paint.cream, 0.5))),
    moved(dish(s), x, y, 1, s.whole(-16, 16)),
    // Fork and knife, a glass, and whatever else stands about.
    stroke(`M${x - 430} 420V760M${x - 458} 300v96q0 34 28 34t28 -34v-96M${x - 430} 300v100`, metal, 13),
    stroke(`M${x + 430} 520V760`, metal, 15),
    path(`M${x + 422} 300q46 60 30 226h-30Z`, metal),
    circle(x + side * 600 + 12, 206, 112, paint.night, 'opacity="0.26"'),
    circle(x + side * 600, 190, 108, s.tone(lighter(paint.mist, 0.4)), 'opacity="0.9"'),
    circle(
      x + side * 600,
      190,
      90,
      s.blend(s.tone(lighter(drink, 0.2)), s.tone(darker(drink, 0.2)), [0, 0, 1, 1]),
    ),
    rect(x + side * 600 - 42, 152, 46, 46, s.tone(paint.white), 'rx="8" opacity="0.45"'),
    ellipse(x + side * 600 + 30, 218, 26, 12, s.tone(paint.white), 'opacity="0.35"'),
    moved(
      rect(-90, -120, 190, 260, paint.night, 'opacity="0.2"') +
        rect(-100, -134, 190, 260, s.tone(paint.paper)) +
        rect(-100, -134, 190, 26, s.tone(s.pick([paint.brick, paint.teal, paint.ochre]))),
      x + side * 610,
      700,
      1,
      s.whole(-14, 14),
    ),
  ].join('')
  // Near enough to see what there is to eat, also on a small card.
  return group(laid, 'translate(800 450) scale(1.2) translate(-800 -450)')
}
