import { describe, expect, it } from 'vitest'
import type { Article } from '@/features/news/model/Article'
import { boardLayouts } from '../boardLayouts'
import type { BoardKind } from '../model/boardKinds'
import { testArticles } from '../model/testArticles'
import { arrangeBoard, articlesOf } from './arrangeBoard'
import type { CardRow, PlacedCard } from './PlacedCard'
import { arrangeSponsored } from './phoneArrangement'

const formatNames: Partial<Record<PlacedCard['format'], string>> = {
  formatOpeningTwo: 'lead',
  formatEmergencyTwo: 'live',
  formatColumnist: 'column',
  format3: 'pair',
  format4: 'row',
  emergencyStory: 'small',
}

/** "1 2 | 3 4" are two rows of two cells; a cell with several cards joins them with "+", an empty one is "-". */
function drawn(rows: readonly CardRow[]): string {
  const card = ({ format, article, partner, number }: PlacedCard) =>
    `${number ? `${number}.` : ''}${formatNames[format] ?? format}:${[article, partner].flatMap((item) => item?.id ?? []).join('/')}`
  return rows.map(({ cells }) => cells.map((cards) => cards.map(card).join('+') || '-').join(' ')).join(' | ')
}

function arranged(kind: BoardKind, items: readonly Article[], isTablet = false): CardRow[] {
  const { phone, tablet } = boardLayouts[kind]
  if (!phone) throw new Error(`${kind} has no cards`)
  return arrangeBoard({ phone, tablet }, items, isTablet)
}

const video = { videoUrl: 'https://youtu.be/abcdefghijk' }
const frame = { type: 'iframe', mediaUrl: 'https://a.example' }
const withItem = (count: number, position: number, fields: Partial<Article>) =>
  testArticles(count).map((item, index) => (index === position ? { ...item, ...fields } : item))

describe('on a phone', () => {
  it.each<[BoardKind, readonly Article[], string]>([
    ['opening', testArticles(6), 'lead:1 | pair:2/3 | format1:4 | pair:5/6'],
    ['opening', testArticles(8), 'lead:1 | pair:2/3 | format1:4 | pair:5/6 | row:7 | row:8'],
    ['opening', testArticles(2), 'lead:1 | format1:2'],
    ['opening', withItem(4, 0, frame), 'iframe:1 | pair:2/3 | format1:4'],
    ['opening', withItem(3, 0, { type: 'iframe', mediaUrl: ' ' }), 'lead:1 | pair:2/3'],
    ['opening', withItem(3, 2, video), 'lead:1 | row:2 | format1:3'],
    ['panorama', withItem(3, 2, video), 'lead:1 | pair:2/3'],
    ['opening', withItem(3, 1, frame), 'lead:1 | iframe:2 | format1:3'],
    ['opening', withItem(3, 2, frame), 'lead:1 | row:2 | iframe:3'],
    ['trends', withItem(3, 1, video), 'row:1 | format1:2 | row:3'],
    ['cities', testArticles(2), 'row:1 | row:2'],
    ['mostRead', testArticles(3), '1.row:1 | 2.row:2 | 3.row:3'],
    ['opinion', withItem(3, 1, { isEditorial: true }), 'editorial:2 | column:1 | column:3'],
    ['opinion', withItem(1, 0, { isEditorial: true }), 'editorial:1'],
    ['viajarOpening', testArticles(6), 'format1:1 | format1:2 | format1:3 | pair:4/5 | row:6'],
    [
      'viajarOpening',
      withItem(5, 4, { template: 'Sponsored' }),
      'format1:1 | format1:2 | format1:3 | row:4 | sponsored:5',
    ],
    ['viajarCommercial', testArticles(2), 'format5:1 | row:2'],
  ])('%s shows %#', (kind, items, expected) => {
    expect(drawn(arranged(kind, items))).toBe(expected)
  })

  it('gives a list row with related links the room of a large card', () => {
    const items = withItem(2, 0, { relatedLinks: [{ href: '/a', text: 'A', type: '' }] })
    expect(drawn(arranged('trends', items))).toBe('format1:1 | row:2')
    expect(drawn(arranged('cities', items))).toBe('row:1 | row:2')
  })

  it('marks the paid items of a paid board', () => {
    const items = withItem(2, 1, { template: 'sponsored' })
    expect(drawn(arrangeBoard({ phone: arrangeSponsored }, items, false))).toBe('format1:1 | sponsored:2')
  })
})

describe('on a tablet', () => {
  it.each<[BoardKind, readonly Article[], string]>([
    ['opening', testArticles(6), 'lead:1 pair:2/3 | format1:4 pair:5/6'],
    ['opening', testArticles(4), 'lead:1 pair:2/3 | format1:4 -'],
    ['opening', testArticles(2), 'lead:1 | format1:2'],
    ['opening', withItem(1, 0, { image: 'https://a.example/1.jpg' }), 'formatOpeningOne:1'],
    ['opening', testArticles(1), 'lead:1'],
    ['viajarMultimedia', testArticles(4), 'format1:1 | format1:2 | format1:3'],
    ['viajarOpening', withItem(5, 4, video), 'format1:1 | format1:2 | format1:3 | format1:4 | format1:5'],
    ['panorama', testArticles(2), 'lead:1 format1:2'],
    ['panorama', testArticles(7), 'lead:1 pair:2/3 | format1:4 pair:5/6 | format1:7'],
    ['panorama', testArticles(9), 'lead:1 pair:2/3 | format1:4 pair:5/6 | format1:7 format1:8 | format1:9 -'],
    ['sports', testArticles(5), 'format6:1 format1:2 | format1:3 format1:4 format1:5'],
    ['emergency', testArticles(1), 'formatEmergency:1'],
    ['cities', testArticles(5), 'format6:1 format1:2 | row:3 row:4 | format1:5'],
    ['cities', testArticles(6), 'format6:1 format1:2 | format1:3 format1:4 format1:5 format1:6'],
    ['trends', testArticles(5), 'format1:1 format1:2 format1:3 | row:4 row:5'],
    ['partnerPress', testArticles(3), 'format1:1 row:2+row:3'],
    ['partnerPress', testArticles(1), 'format1:1'],
    ['mostRead', testArticles(3), '1.row:1 2.row:2 | 3.row:3 -'],
    ['mostRead', testArticles(8), '1.row:1 2.row:2 | 3.row:3 4.row:4 | 5.row:5 6.row:6 | 7.row:7 8.row:8'],
    // Nobody watches a film in a quarter of the page.
    ['opening', withItem(3, 2, video), 'lead:1 row:2+format1:3'],
    ['cities', withItem(6, 4, video), 'format6:1 format1:2 | format1:3 format1:4 | format1:5 | format1:6'],
    ['opinion', withItem(4, 3, { isEditorial: true }), 'editorial:4 | column:1 column:2 | column:3 -'],
    ['opinion', withItem(3, 0, video), 'column:1 column:2 | column:3 -'],
    ['opinion', testArticles(7), 'column:1 column:2 | column:3 column:4 | column:5 column:6 | column:7 -'],
    [
      'emergencyTwo',
      testArticles(8),
      'live:1 | small:2 small:3 small:5 small:6 | besideAd:4 | small:7 small:8',
    ],
    ['sports', withItem(3, 0, frame), 'format6:2 format1:3 | iframe:1'],
    ['category', testArticles(5), 'format6:1 format1:2 | format1:3 format1:4 format1:5'],
  ])('%s shows %#', (kind, items, expected) => {
    expect(drawn(arranged(kind, items, true))).toBe(expected)
  })
})

it('loses no story on any screen, and places none twice', () => {
  const kinds = (Object.keys(boardLayouts) as BoardKind[]).filter(
    (kind) => boardLayouts[kind].phone && kind !== 'viajarMultimedia',
  )
  for (const kind of kinds) {
    for (const isTablet of [false, true]) {
      for (let count = 0; count <= 18; count++) {
        const items = withItem(count, 5, video)
        const rows = arranged(kind, items, isTablet)
        const ids = rows.flatMap(articlesOf).map((article) => article.id)
        expect(
          ids.sort((a, b) => a - b),
          `${kind} with ${count} items`,
        ).toEqual(items.map(({ id }) => id))
      }
    }
  }
})
