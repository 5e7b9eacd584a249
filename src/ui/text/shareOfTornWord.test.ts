import { expect, test } from 'vitest'
import { shareOfTornWord } from './shareOfTornWord'

test.each<[what: string, lines: string[], share: number]>([
  ['whole words', ['Configurar ', 'notificaciones'], 1],
  ['a word in two lines', ['Barranquill', 'a'], 11 / 12],
  ['a word in three lines', ['El ', 'entre', 'tenim', 'iento sigue'], 5 / 15],
  ['the worst of two', ['nacio', 'nal e inter', 'nacional'], 5 / 13],
  ['after its own hyphen', ['Cali-', 'Buenaventura'], 1],
  ['a figure', ['26,6', '4%'], 4 / 6],
  ['a figure and its sign', ['26,64', '%'], 5 / 6],
  ['a script without gaps', ['互动', '地图'], 1],
])('the system has broken %s', (_, lines, share) => {
  expect(shareOfTornWord(lines)).toBeCloseTo(share, 5)
})
