/*
 * Draws three round scenes, each wearing headphones, and joins them into one picture.
 */
import type { Mood, SceneName } from '../../../backend/content/types'
import { circle } from '../../../backend/pictures/kit/shapes'
import { drawn, type Interface } from '../walkthrough/Interface'
import { headphones } from './headphones'

/** On the way, at work, at rest. */
export async function anywhere(ui: Interface): Promise<string> {
  const place = async (scene: SceneName, mood: Mood, x: number, y: number, radius: number) => {
    // The box is centred on 0, 0 because `headphones` moves its content to (x, y). A corner radius
    // of half the width makes it a circle, and the disc behind, 5 wider, shows as a cream rim.
    const picture = await ui.picture(scene, mood, [-radius, -radius, radius * 2, radius * 2], radius)
    return headphones(ui, x, y, radius, circle(0, 0, radius + 5, '#FDF4DF') + picture)
  }
  return drawn(
    ui,
    (await place('office-desk', 'day', 140, 136, 78)) +
      (await place('hammock', 'dusk', 152, 452, 78)) +
      (await place('mountain-road', 'dawn', 398, 296, 78)),
  )
}
