type Position = [longitude: number, latitude: number]

interface Island {
  /** Clockwise from the north, as a hand draws it. */
  coast: Position[]
  points: number
  west: number
  south: number
  east: number
  north: number
}

/** Too small for a map of the country, and shown ten times as large: so they are drawn finer than the mainland. */
const islands: Record<'south' | 'north', Island> = {
  south: {
    coast: [
      [-81.712957, 12.594563],
      [-81.708802, 12.596954],
      [-81.705664, 12.595414],
      [-81.703157, 12.591306],
      [-81.6985, 12.5893],
      [-81.6935, 12.5874],
      [-81.6903, 12.5822],
      [-81.6926, 12.577],
      [-81.6968, 12.5722],
      [-81.6993, 12.5668],
      [-81.7036, 12.5602],
      [-81.7052, 12.5524],
      [-81.7043, 12.5452],
      [-81.7072, 12.5365],
      [-81.7096, 12.5262],
      [-81.7138, 12.5168],
      [-81.7168, 12.5062],
      [-81.7218, 12.4955],
      [-81.7274, 12.4858],
      [-81.7306, 12.4832],
      [-81.7342, 12.4876],
      [-81.7356, 12.4968],
      [-81.7386, 12.5074],
      [-81.7352, 12.5162],
      [-81.7308, 12.5216],
      [-81.7349, 12.5276],
      [-81.7388, 12.5374],
      [-81.7377, 12.5492],
      [-81.7336, 12.5604],
      [-81.7292, 12.5696],
      [-81.7254, 12.5784],
      [-81.7196, 12.5868],
    ],
    points: 141,
    west: -81.738957,
    south: 12.483189,
    east: -81.690248,
    north: 12.596954,
  },
  north: {
    coast: [
      [-81.370206, 13.385836],
      [-81.369946, 13.386537],
      [-81.370006, 13.388276],
      [-81.368172, 13.388673],
      [-81.3642, 13.3862],
      [-81.3616, 13.3808],
      [-81.3567, 13.3752],
      [-81.3553, 13.3676],
      [-81.3524, 13.3594],
      [-81.3538, 13.3498],
      [-81.3572, 13.3418],
      [-81.3606, 13.3334],
      [-81.3674, 13.3262],
      [-81.3756, 13.3231],
      [-81.3842, 13.3258],
      [-81.3912, 13.3308],
      [-81.3946, 13.3384],
      [-81.3994, 13.3456],
      [-81.3972, 13.3546],
      [-81.3932, 13.3612],
      [-81.3918, 13.3692],
      [-81.3856, 13.3748],
      [-81.3796, 13.3772],
      [-81.3772, 13.3826],
      [-81.3738, 13.3848],
    ],
    points: 111,
    west: -81.399585,
    south: 13.323056,
    east: -81.352347,
    north: 13.388673,
  },
}

/** Both islands where they are, as closed lines without corners. */
export const drawIslands = () => ({ south: draw(islands.south), north: draw(islands.north) })

function draw({ coast, points, west, south, east, north }: Island): Position[] {
  const at = (index: number) => coast[(index + coast.length) % coast.length]!
  const line = Array.from({ length: points }, (_, point): Position => {
    const way = (point / points) * coast.length
    const index = Math.floor(way)
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)]
    const part = way - index
    return [0, 1].map((axis) => curve(before[axis]!, from[axis]!, to[axis]!, after[axis]!, part)) as Position
  })
  const stretch = (axis: 0 | 1, low: number, high: number) => {
    const values = line.map((place) => place[axis])
    const [least, most] = [Math.min(...values), Math.max(...values)]
    for (const place of line) place[axis] = low + ((place[axis] - least) / (most - least)) * (high - low)
  }
  stretch(0, west, east)
  stretch(1, south, north)
  return [...line, line[0]!]
}

/** Through `from` and `to`, in the direction of their neighbours. */
function curve(before: number, from: number, to: number, after: number, part: number): number {
  const bend = 2 * before - 5 * from + 4 * to - after
  const turn = 3 * from - before - 3 * to + after
  return from + 0.5 * part * (to - before + part * (bend + part * turn))
}
