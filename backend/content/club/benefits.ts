import type { PictureSpec } from '../types'
import { gastronomy } from './gastronomy'
import { clothes, entertainment, health, home, travel } from './otherCategories'
import type { Benefit, ClubCategory } from './types'

/** The shop, its discount and what that is on; a title and a sentence; the picture; then what isn't the same for all. */
export type Row = readonly [
  ally: string,
  discount: string,
  lead: string,
  title: string,
  about: string,
  picture: PictureSpec,
  terms: Pick<Benefit, 'tier'> & Partial<Pick<Benefit, 'code' | 'days' | 'channels'>>,
]

const shelves: readonly [ClubCategory, readonly Row[]][] = [
  [3, gastronomy],
  [1, home],
  [2, entertainment],
  [4, health],
  [5, travel],
  [6, clothes],
]

const everyDay = '1;2;3;4;5;6;7'

/** What members of the club get, in the order in which the club shows it. */
export const benefits: readonly Benefit[] = shelves
  .flatMap(([category, rows]) => rows.map((row) => ({ category, row })))
  .map(({ category, row }, index) => {
    const [name, discount, lead, title, about, picture, terms] = row
    return {
      id: 101 + index,
      ally: { id: 1 + index, name, category },
      discount,
      lead,
      title,
      about,
      picture,
      code: '',
      days: everyDay,
      channels: 'Presencial',
      ...terms,
    }
  })
