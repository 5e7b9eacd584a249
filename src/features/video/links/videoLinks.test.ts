import { expect, test } from 'vitest'
import { filmShape } from './filmShape'
import { linkToShare } from './linkToShare'
import { buildYouTubeEmbedUrl, extractFeedVideoId, extractYouTubeVideoId, findYouTubeUrl } from './videoLinks'

test.each([
  ['https://www.youtube.com/watch?v=abcDEF12345&t=30', 'abcDEF12345'],
  ['https://youtu.be/abc?si=1', 'abc'],
  ['https://m.youtube.com/shorts/abcDEF12345', 'abcDEF12345'],
  ['https://www.youtube.com/live/abcDEF12345', 'abcDEF12345'],
  ['www.youtube.com/live/abcDEF12345', 'abcDEF12345'],
  ['https://www.youtube.com/watch?v=', undefined],
  ['https://www.youtube.com/embed/videoseries?list=PLabcDEF12345', undefined],
  ['https://www.youtube.com/embed/live_stream?channel=UCabcDEF12345', undefined],
  ['https://www.youtube.com/Embed/abcDEF12345', undefined],
  ['vea v=abcDEF12345 en el canal', 'abcDEF12345'],
  ['https://www.facebook.com/watch/?v=1015323137', undefined],
  ['https://www.dailymotion.com/embed/video/x8abcde', undefined],
  ['', undefined],
])('%s holds the film %s', (link, id) => {
  expect(extractYouTubeVideoId(link)).toBe(id)
})

test.each([
  ['youtu.be/AbC', 'AbC'],
  ['https://www.youtube.com/embed/abcDEF12345?rel=0', 'abcDEF12345'],
  ['//www.youtube.com/watch?v=abcDEF12345', 'abcDEF12345'],
  ['https://www.youtube.com/@kovarelo', ''],
  ['https://www.youtube.com/embed/videoseries?list=PLabcDEF12345', ''],
  ['https://youtube.com.example/watch?v=abcDEF12345', ''],
])('in a feed %s is the film "%s"', (link, id) => {
  expect(extractFeedVideoId(link)).toBe(id)
})

test('a link is found inside the code of a player', () => {
  const link = 'https://www.youtube.com/embed/abcDEF12345'
  expect(findYouTubeUrl(`<iframe src="${link}" width="560"></iframe>`)).toBe(link)
  expect(findYouTubeUrl(`<iframe src="${link.slice(6)}"></iframe>`)).toBe(link)
  expect(findYouTubeUrl('<iframe src="https://example.com/youtube"></iframe>')).toBe('')
})

test.each([
  ['https://www.youtube.com/embed/abcDEF12345?autoplay=1', 'https://www.youtube.com/watch?v=abcDEF12345'],
  ['//youtu.be/abcDEF12345', 'https://www.youtube.com/watch?v=abcDEF12345'],
  ['https://www.youtube.com/shorts/abcDEF12345', 'https://www.youtube.com/shorts/abcDEF12345'],
  [
    'https://www.youtube.com/embed/videoseries?list=PL1',
    'https://www.youtube.com/embed/videoseries?list=PL1',
  ],
])('who is sent the film %s gets %s', (link, shared) => {
  expect(linkToShare(link)).toBe(shared)
})

test('an id from outside cannot change the address of the player', () => {
  const player = {
    showControls: false,
    playerOrigin: 'https://player.example',
    home: 'https://kovarelo.example',
  }
  expect(buildYouTubeEmbedUrl('../x?autoplay=1&a', player)).toMatch(
    /^https:\/\/player\.example\/embed\/\.\.%2Fx%3Fautoplay%3D1%26a\?playsinline=1.*&autoplay=0&start=0&enablejsapi=1&disablekb=1&iv_load_policy=3&/,
  )
})

test('short films and those with an upright picture stand upright', () => {
  expect(filmShape('https://www.youtube.com/Shorts/abc')).toBe(9 / 16)
  expect(filmShape('https://youtu.be/abc', '/files/image_900_1200/uploads/1.jpg')).toBe(9 / 16)
  expect(filmShape('https://youtu.be/abc', '/files/image_1200_800/uploads/1.jpg')).toBe(16 / 9)
})
