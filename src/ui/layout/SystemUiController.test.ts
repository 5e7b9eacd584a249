import { expect, test } from 'vitest'
import { SystemUiController } from './SystemUiController'

test('a phone that turns dark leaves the film that fills its screen as it is held', () => {
  const done: string[] = []
  const controller = new SystemUiController({
    show: () => void done.push('bars'),
    match: (ground) => void done.push(ground),
    allowOrientations: (allowed) => void done.push(allowed),
  })
  const since = (change: () => void) => {
    done.length = 0
    change()
    return [...done]
  }
  const look = { isTablet: false, isDark: { head: false, foot: false }, background: 'white' }
  controller.applyOrientationLock(look)
  expect(since(() => controller.showFilm(true))).toEqual(['all'])
  const dark = { ...look, isDark: { head: true, foot: true }, background: 'black' }
  expect(since(() => controller.applyOrientationLock(dark))).toEqual(['all'])
  expect(since(() => controller.showFilm(false))).toEqual(['upright', 'bars', 'black'])
})
