import { paint } from './kit/palette'
import type { Sketch } from './kit/Sketch'
import { rect, round, stroke } from './kit/shapes'

/** What lies over every picture: rain, the light's colour, darker corners and the paper's grain. */
export function finish(s: Sketch, outdoors: boolean): string {
  return (s.mood === 'rain' && outdoors ? rain(s) : '') + veil(s) + grain(s)
}

function rain(s: Sketch): string {
  let near = ''
  let far = ''
  for (let i = 0; i < 170; i++) {
    const drop = `M${round(s.between(-20, 1660))} ${round(s.between(-170, 1060))}`
    if (i % 3) far += `${drop}l-7 34`
    else near += `${drop}l-14 68`
  }
  return stroke(far, paint.white, 1.6, 'opacity="0.3"') + stroke(near, paint.white, 2.4, 'opacity="0.34"')
}

function veil(s: Sketch): string {
  const light = s.gradient(
    [
      [0, s.light.glow, s.light.glowStrength * 0.6],
      [0.5, s.light.glow, 0],
      [0.62, paint.night, 0],
      [1, paint.night, s.mood === 'day' || s.mood === 'dawn' ? 0.32 : 0.22],
    ],
    [0.62, 0, 0.36, 1],
  )
  return rect(-40, -180, 1680, 1260, light)
}

/** One small tile of specks, light and dark, laid side by side. */
function grain(s: Sketch): string {
  const size = 230
  const specks = (count: number) => {
    let d = ''
    for (let i = 0; i < count; i++)
      d += `M${round(s.between(2, size - 4))} ${round(s.between(2, size - 2))}h${round(s.between(0.6, 2.6))}`
    return d
  }
  s.addDefinition(
    `<pattern id="grain" width="${size}" height="${size}" patternUnits="userSpaceOnUse"><path d="${specks(520)}" stroke="${paint.night}" stroke-width="1.5" stroke-opacity="0.13"/><path d="${specks(520)}" stroke="${paint.white}" stroke-width="1.5" stroke-opacity="0.15"/></pattern>`,
  )
  return rect(-40, -180, 1680, 1260, 'url(#grain)')
}
