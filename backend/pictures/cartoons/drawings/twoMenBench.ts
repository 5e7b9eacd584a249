/*
 * Draws two seated men on a bench with a tree behind and pigeons in front. The men and the ground
 * share the baseline y 762, and array order puts tree, ground and bench behind the men. One random
 * choice varies their clothes; the pigeons come from a local helper that works at any size.
 */
import { group, type Point, round } from '../../kit/shapes'
import { ink, type Pen } from '../Pen'
import { person } from '../person'
import { blue, green, ochre } from '../washes'
import { ground } from './ground'

/**
 * The bird is drawn in multiples of size with its feet at (0, 0), so x and y give the spot where
 * it stands. Mirroring is written after the translation and therefore happens first, about the
 * feet: a bird turned left keeps its place.
 */
function pigeon(pen: Pen, x: number, y: number, size: number, left = false): string {
  // With size 44, the eye's (0.54, −1.08) becomes about (24, −48).
  const at = (px: number, py: number): Point => [px * size, py * size]
  return group(
    pen.shape(
      [
        at(-1, -0.3),
        at(-0.4, -0.7),
        at(0.2, -0.8),
        at(0.4, -1.2),
        at(0.62, -1.22),
        at(0.68, -0.96),
        at(0.5, -0.4),
        at(0.1, -0.16),
        at(-0.5, -0.16),
      ],
      '#c3cdcd',
      3,
    ) +
      pen.dot(size * 0.54, -size * 1.08, size * 0.05) +
      pen.line([at(-0.6, -0.46), at(-0.1, -0.36), at(0.2, -0.6)], 2.2) +
      pen.straight(0, -size * 0.16, 0, 0, 2.4) +
      pen.straight(size * 0.16, -size * 0.18, size * 0.18, 0, 2.4) +
      pen.straight(size * 0.68, -size * 1.08, size * 0.86, -size * 1.02, 3),
    `translate(${round(x)} ${round(y)})${left ? ' scale(-1 1)' : ''}`,
  )
}

/** Two old friends on a bench, under a tree that has heard it all. */
export function twoMenBench(pen: Pen): string {
  // Decides who wears the blue coat, so one of the two has it and the other goes unpainted; the
  // bowler goes with the first man's blue.
  const swap = pen.between(0, 1) < 0.5
  const crown: Point[] = [
    [640, 250],
    [700, 130],
    [840, 70],
    [1000, 100],
    [1110, 200],
    [1100, 320],
    [980, 390],
    [850, 350],
    [730, 370],
  ]
  // The first man's near hand, at about (562, 550), meets the top of the stick at (566, 540). The
  // second man's, at 746 − 0.2 × 570 = 632 and 762 − 0.48 × 570 ≈ 488, reaches the right side of
  // the newspaper, which is painted after both men.
  return [
    pen.wash(crown, green, 0.6),
    pen.line(crown, 3.6, true),
    pen.hatch(900, 210, 170, 110, 14, 2),
    pen.line([905, 370, 918, 560, 890, 760], 5),
    pen.line([968, 376, 966, 560, 1000, 764], 5),
    ground(pen, 762),
    pen.corners([250, 596, 860, 590, 862, 614, 250, 620], 4, ochre),
    pen.corners([256, 470, 856, 464, 856, 486, 256, 494], 4, ochre),
    pen.corners([256, 520, 856, 514, 856, 536, 256, 544], 4, ochre),
    ...[300, 800].map((x) => pen.band([x, 470, x, 760], 9, ink)),
    person(pen, 420, 762, 590, {
      seated: true,
      hat: swap ? 'bowler' : undefined,
      hair: 'white',
      moustache: true,
      wash: swap ? blue : undefined,
      hands: [0.24, 0.36, 0.27, 0.38],
    }),
    pen.band([566, 540, 572, 758], 7, ink),
    pen.line([566, 540, 556, 516, 534, 522], 9),
    person(pen, 746, 762, 570, {
      seated: true,
      left: true,
      hair: 'bald',
      belly: 0.1,
      wash: swap ? undefined : blue,
      hands: [0.2, 0.48, 0.24, 0.44],
      nod: 4,
    }),
    pen.corners([560, 410, 648, 430, 640, 560, 556, 536], 3.4),
    ...[0, 1, 2, 3, 4].map((i) => pen.straight(574, 444 + i * 20, 632, 458 + i * 19, 2)),
    pigeon(pen, 190, 766, 44),
    pigeon(pen, 110, 780, 38, true),
    pigeon(pen, 660, 800, 42),
  ].join('')
}
