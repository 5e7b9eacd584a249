/*
 * Says which scene stands for each topic and which part of it is shown, and draws that part as an
 * SVG of 540 by 405. `drawTopicPicture` finds the scene, prepares a `Sketch` for the mood, lets
 * the scene draw on it, and cuts out the view through the `viewBox`.
 */
import type { Mood, SceneName } from '../../../backend/content/types'
import { finish } from '../../../backend/pictures/finish'
import { Sketch } from '../../../backend/pictures/kit/Sketch'
import { scenes } from '../../../backend/pictures/scenes'
import type { Scene } from '../../../backend/pictures/scenes/Scene'
import { penAndPaper } from './penAndPaper'
import { studioMicrophone } from './studioMicrophone'

interface TopicPicture {
  /**
   * Either the name of a scene in the shared collection or a scene given directly, as `opinion`
   * and `podcast` do.
   */
  scene: SceneName | Scene
  /** The part of the stage that is shown: its middle and its height. */
  view: readonly [x: number, y: number, height: number]
}

/** The newspaper's own illustrations, seen from near: each topic by one thing that tells it at a glance. */
export const topicPictures: Readonly<Record<string, TopicPicture>> = {
  apuestasdeportivas: { scene: 'football-stadium', view: [800, 590, 560] },
  nerca: { scene: 'street-market', view: [830, 560, 600] },
  bogota: { scene: 'cable-car', view: [800, 480, 620] },
  colombia: { scene: 'map-colombia', view: [800, 460, 760] },
  cultura: { scene: 'guitar', view: [840, 560, 640] },
  datos: { scene: 'chart-bars', view: [880, 470, 760] },
  deportes: { scene: 'cycling-climb', view: [780, 620, 540] },
  economia: { scene: 'banknotes-coins', view: [800, 660, 620] },
  elecciones: { scene: 'ballot-box', view: [820, 440, 720] },
  internacional: { scene: 'map-world', view: [800, 450, 800] },
  justicia: { scene: 'gavel', view: [840, 590, 640] },
  lecturas: { scene: 'bookshelf', view: [800, 480, 620] },
  opinion: { scene: { draw: penAndPaper, indoors: true }, view: [800, 400, 760] },
  podcast: { scene: { draw: studioMicrophone, indoors: true }, view: [800, 390, 700] },
  politica: { scene: 'press-podium', view: [800, 440, 620] },
  salud: { scene: 'vaccine', view: [800, 540, 620] },
  tecnologia: { scene: 'robot-arm', view: [820, 480, 620] },
  unidadinvesti: { scene: 'archive-papers', view: [820, 560, 620] },
  vida: { scene: 'dog-and-cat', view: [820, 540, 620] },
}

/** Sharp on tablets, where it is shown whole; phones show its middle. */
const size = { width: 540, height: 405 }

/**
 * The `Sketch` gets the same input for each topic, apart from the mood; the motif comes from
 * `draw`. Indoors and lamps are set before `draw` runs, and `s.defs` is read after `draw` and
 * `finish`, so that it holds the definitions both have added. The width follows from the height:
 * 560 high gives 560 * 540 / 405 = 746.7 wide, the same shape as the picture, so nothing is
 * stretched or padded.
 */
export function drawTopicPicture({ scene: named, view }: TopicPicture, mood: Mood): string {
  const { draw, indoors = false, lamps = false } = typeof named === 'string' ? scenes[named] : named
  const s = new Sketch({ scene: 'gavel', mood, values: [3.2, 4.1, 3.8, 5.2, 6.9, 6.1, 7.4] }, 7)
  if (indoors) s.goIndoors()
  if (lamps) s.lightLamps()
  const content = draw(s) + finish(s, !indoors)
  const [x, y, height] = view
  const width = (height * size.width) / size.height
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="${x - width / 2} ${y - height / 2} ${width} ${height}"><defs>${s.defs}</defs>${content}</svg>`
}
