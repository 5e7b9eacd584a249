/** Angles in degrees from hanging straight down; positive is the way the figure looks. */
export type Limb = readonly [upper: number, lower: number]
/**
 * Order matters, since the compiler sees four plain numbers: near limb before far, upper part
 * before lower. The lower angle is also taken from straight down, not from the upper part: the
 * near leg of `sit`, 84 then 4, has a level thigh and a shin that hangs almost straight.
 */
type Limbs = readonly [nearUpper: number, nearLower: number, farUpper: number, farLower: number]

export interface Pose {
  lean: number
  legs: Limbs
  arms: Limbs
  /**
   * May be left out, so code that reads a Pose has to cope with undefined; of the poses below only
   * `bow` sets it.
   */
  nod?: number
}

/**
 * `satisfies` checks the entries as Pose yet keeps their exact names, so a misspelt pose is a
 * compile error.
 */
export const poses = {
  stand: {
    lean: 0,
    legs: [4, 2, -6, -4],
    arms: [-8, 8, 10, 16],
  },
  wait: {
    lean: 0,
    legs: [6, -2, -5, -3],
    arms: [14, 96, -6, 10],
  },
  walk: {
    lean: 4,
    legs: [24, 8, -20, -38],
    arms: [-24, -4, 24, 44],
  },
  run: {
    lean: 15,
    legs: [62, -12, -26, -94],
    arms: [-52, 34, 44, 128],
  },
  /** In a boat, with the legs folded under. */
  paddle: {
    lean: 14,
    legs: [92, -74, 86, -80],
    arms: [40, 26, 58, 40],
  },
  row: {
    lean: 4,
    legs: [92, -74, 86, -80],
    arms: [30, 76, 36, 80],
  },
  sit: {
    lean: 2,
    legs: [84, 4, 78, -6],
    arms: [26, 74, 34, 80],
  },
  lecture: {
    lean: 2,
    legs: [4, 2, -6, -4],
    arms: [38, 112, 16, 62],
  },
  cheer: {
    lean: -3,
    legs: [8, 2, -10, -6],
    arms: [128, 162, -134, -166],
  },
  raise: {
    lean: 0,
    legs: [5, 2, -7, -4],
    arms: [-8, 6, 150, 168],
  },
  carry: {
    lean: 4,
    legs: [16, 4, -14, -22],
    arms: [30, 86, 36, 90],
  },
  kick: {
    lean: -14,
    legs: [66, 42, -14, -26],
    arms: [-68, -46, 62, 84],
  },
  reach: {
    lean: 10,
    legs: [10, 2, -10, -8],
    arms: [64, 84, 76, 94],
  },
  bow: {
    lean: 46,
    legs: [12, -4, -4, -8],
    arms: [24, 20, 30, 28],
    nod: 8,
  },
} satisfies Record<string, Pose>
