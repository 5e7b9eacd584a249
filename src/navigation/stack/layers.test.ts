import { expect, test } from 'vitest'
import { placeOf } from '../location'
import { layersOf } from './layers'

const layers = (...locations: string[]) =>
  layersOf(locations.map((location, index) => ({ ...placeOf(location)!, key: `${index}` }))).map(
    ({ entry, pages }) => `${entry.key}: ${pages.map(({ route }) => route.name).join(' ')}`,
  )

test('neighbours in the main frame share it, so that it outlives a change of tab', () => {
  expect(layers('/home', '/home-club')).toEqual(['frame: home home-club'])
  expect(layers('/home', '/login', '/home/article-detail/5', '/home/search-home-view')).toEqual([
    'frame: home',
    '1: login',
    'frame 2: article-detail search-home-view',
  ])
})
