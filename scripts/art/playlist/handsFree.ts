import { drawn, type Interface } from '../walkthrough/Interface'
import { headphones, waves } from './headphones'

/** The world goes by, and the paper is in the reader's ears. */
export async function handsFree(ui: Interface): Promise<string> {
  const radius = 146
  const world = await ui.picture(
    'bicycles-avenue',
    'dawn',
    [-radius, -radius, radius * 2, radius * 2],
    radius,
  )
  return drawn(ui, headphones(ui, 270, 300, radius, world) + waves(466, 314, 1) + waves(74, 314, -1))
}
