import { expect, test } from 'vitest'
import { placeOf } from './location'
import * as read from './screenArguments'

const page = (location: string, extra?: unknown) => ({ ...placeOf(location)!, extra })
const site = { origin: 'https://kovarelo.example' }
const isNumber = (value: unknown): value is number => typeof value === 'number'
const embedded = (url: string) => read.embeddedPage({ params: { url }, query: {} }, site)

test('an article page reads its flags exactly and its picture as it was sent', () => {
  const picture = 'https://img.example/a b.jpg?x=1&y=%2F'
  const query = new URLSearchParams({ isFromExpress: 'TRUE', isFromSearch: 'true', imageUrl: picture })
  expect(
    read.articleArguments(page(`/home/article-detail/123?${query}`, { article: 'no' }), isNumber),
  ).toMatchObject({
    id: 123,
    isFromExpress: false,
    isFromSearch: true,
    isFromPush: false,
    imageUrl: picture,
    initialArticle: undefined,
  })
  const withArticle = read.articleArguments(
    page('/home/article-detail/123?imageUrl=', { article: 7 }),
    isNumber,
  )
  expect(withArticle).toMatchObject({ imageUrl: undefined, initialArticle: 7 })
})

test.each([
  ['https://kovarelo.example/a?next=https%3A%2F%2Fb.example%2F%3Fy%3D2', undefined],
  ['https://kovarelo.example/100%', undefined],
  ['https%3A%2F%2Fkovarelo.example%2Fa', 'https://kovarelo.example/a'],
  ['/opinion/editorial', 'https://kovarelo.example/opinion/editorial'],
  ['//other.example/a', null],
  ['\\\\other.example/a', null],
  ['javascript:alert(1)', null],
  ['file:///a.pdf', null],
  ['', null],
])('the page %s opens as %s', (delivered, expected) => {
  expect(embedded(delivered)).toBe(expected === null ? undefined : (expected ?? delivered))
})

test.each([
  ['Caricaturas', { title: 'Caricaturas', sectionId: undefined }],
  [{ title: '  ', appBarTitle: 'Editorial' }, { title: 'Editorial' }],
  [
    { sectionId: '12', origin: ' home ', backPolicy: ' ' },
    { sectionId: 12, origin: 'home', backPolicy: undefined },
  ],
  [{ sectionId: 'x' }, { sectionId: undefined }],
  [42, { title: undefined }],
])('a web view that gets %o', (extra, expected) => {
  expect(read.webViewArguments(page('/render-web-view/a', extra))).toMatchObject(expected)
})

test('the videos of a board are only those that are news', () => {
  const extra = { videos: [1, 'no', 2], startIndex: '1', analyticsBoardLocation: ' Videos ' }
  expect(read.boardVideosArguments(page('/board-videos-player', extra), isNumber)).toEqual({
    videos: [1, 2],
    startIndex: 1,
    analyticsBoardLocation: 'Videos',
    analyticsArticleBoardLocation: undefined,
  })
  expect(read.boardVideosArguments(page('/board-videos-player'), isNumber)).toMatchObject({
    videos: [],
    startIndex: 0,
  })
})

test('the club opens its form only when asked to in so many words', () => {
  expect(read.clubHomeArguments(page('/home-club?showClubForm=true'))).toEqual({ showClubForm: true })
  expect(read.clubHomeArguments(page('/home-club?showClubForm=1'))).toEqual({ showClubForm: false })
})
