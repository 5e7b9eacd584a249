import { expect, test } from 'vitest'
import { type CoachMark, CoachMarks } from './CoachMarks'
import { placeCard, spotlightWindow } from './coachMarkPlace'

const markOf = (id: string): CoachMark => ({ id, target: id, title: id, description: '' })
const tour = { marks: ['one', 'two', 'three'].map(markOf), canGoBack: true }

function device() {
  const stored = new Map<string, boolean>()
  const there = new Set(['one', 'two', 'three'])
  const openApp = () =>
    new CoachMarks(
      {
        getBool: (key) => stored.get(key),
        setBool: async (key, value) => Boolean(stored.set(key, value)),
      },
      (target) => there.has(target),
    )
  return { stored, there, openApp }
}

test('a tour goes on, back and to its end, and never comes again', () => {
  const { openApp, stored } = device()
  const marks = openApp()
  expect(marks.start(tour)).toBe(true)
  // One at a time.
  expect(marks.start({ marks: [markOf('two')] })).toBe(false)
  marks.next()
  marks.back()
  expect(marks.activeId).toBe('one')
  for (const _ of tour.marks) marks.next()
  expect(marks.activeId).toBeUndefined()
  expect([...stored.keys()]).toEqual(['coach_mark_one', 'coach_mark_two', 'coach_mark_three'])
  expect(openApp().start(tour)).toBe(false)
})

test('a tour that was broken off does not come back either; one that had nothing to point at does', () => {
  const { openApp, there } = device()
  there.delete('one')
  expect(openApp().start(tour)).toBe(false)
  there.add('one')
  expect(openApp().start(tour)).toBe(true)
  expect(openApp().start(tour)).toBe(false)
})

test('a phone that can keep nothing shows a tour once as long as the app runs', () => {
  const marks = new CoachMarks({ getBool: () => undefined, setBool: async () => false }, () => true)
  expect(marks.start(tour)).toBe(true)
  marks.close()
  expect(marks.start(tour)).toBe(false)
})

test('what is not on the screen is passed over in both directions', () => {
  const { openApp, there } = device()
  const marks = openApp()
  marks.start(tour)
  there.delete('two')
  marks.next()
  expect([marks.activeId, marks.step]).toEqual(['three', 3])
  marks.back()
  expect(marks.activeId).toBe('one')
})

const phone = { width: 390, height: 844, top: 47, bottom: 34 }
const sideways = { width: 844, height: 390, top: 0, bottom: 21 }
const tablet = { width: 834, height: 1112, top: 24, bottom: 20 }

test.each([
  ['a bar at the top', { x: 0, y: 102, width: 390, height: 40 }, phone, 200, false],
  ['a tab at the bottom', { x: 78, y: 746, width: 78, height: 64 }, phone, 200, true],
  ['a bar at the top, sideways', { x: 0, y: 55, width: 844, height: 40 }, sideways, 200, false],
  ['a tab at the bottom, sideways', { x: 300, y: 305, width: 80, height: 64 }, sideways, 200, true],
  ['letters too large for the room', { x: 300, y: 305, width: 80, height: 64 }, sideways, 600, true],
  [
    'a row that wants its hint above, where there is no room',
    { x: 0, y: 60, width: 390, height: 50 },
    phone,
    200,
    true,
  ],
  ['a tab at the side, sideways', { x: 0, y: 190, width: 72, height: 50 }, sideways, 200, true],
  ['a tab on a tablet', { x: 620, y: 1034, width: 128, height: 58 }, tablet, 220, true],
])('the card stands beside %s, whole and on the screen', (_, target, screen, height, isAbove) => {
  const card = { width: 260, height }
  const { left, top, maxHeight } = placeCard(target, card, screen, isAbove)
  const shown = Math.min(height, maxHeight)
  const isBeside =
    top + shown <= target.y || top >= target.y + target.height || left >= target.x + target.width
  expect(isBeside).toBe(true)
  expect(shown).toBeGreaterThan(150)
  expect(top).toBeGreaterThanOrEqual(screen.top)
  expect(top + shown).toBeLessThanOrEqual(screen.height - screen.bottom)
  expect(left).toBeGreaterThanOrEqual(16)
  expect(left + card.width).toBeLessThanOrEqual(screen.width - 16)
})

test('the window frames what it shows, with more room on tablets', () => {
  const target = { x: 100, y: 200, width: 40, height: 30 }
  expect(spotlightWindow(target, phone)).toEqual({ x: 96, y: 197, width: 48, height: 36, radius: 8 })
  expect(spotlightWindow(target, { width: 600, height: 900 })).toEqual({
    x: 94,
    y: 196,
    width: 52,
    height: 38,
    radius: 12,
  })
})
