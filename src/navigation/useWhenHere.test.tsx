// @vitest-environment happy-dom
import { act, cleanup, render } from '@testing-library/react'
import { AppState } from 'react-native'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Entry } from './Router'
import { PageScope } from './RouterScope'
import { useWhenHere } from './useWhenHere'

const entry = { key: '1', location: '/saved' } as Entry
let tell: (state: 'active' | 'background') => void

beforeEach(() => {
  vi.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = (state) => act(() => listener(state))
    return { remove: () => (tell = () => {}) } as never
  })
})
afterEach(cleanup)

function Screen({ about, ask }: { about: string; ask: (about: string) => void }) {
  useWhenHere(() => ask(about), [about, ask])
  return null
}

test('a screen asks when its reader comes, returns to it or wakes the app, never while it is covered', () => {
  const asked: string[] = []
  const ask = (about: string) => void asked.push(about)
  const page = (isActive: boolean, about = 'today') => (
    <PageScope entry={entry} isActive={isActive}>
      <Screen about={about} ask={ask} />
    </PageScope>
  )
  const { rerender, unmount } = render(page(false))
  expect(asked).toEqual([])
  rerender(page(true))
  rerender(page(true))
  expect(asked).toEqual(['today'])
  tell('background')
  tell('active')
  expect(asked).toHaveLength(2)
  rerender(page(true, 'yesterday'))
  expect(asked.slice(2)).toEqual(['yesterday'])
  rerender(page(false, 'yesterday'))
  tell('active')
  unmount()
  tell('active')
  expect(asked).toHaveLength(3)
})

test('a page that was opened in another tab is ready before anybody looks', () => {
  vi.spyOn(AppState, 'currentState', 'get').mockReturnValue('background')
  const asked: string[] = []
  const page = (about: string) => (
    <PageScope entry={entry} isActive>
      <Screen about={about} ask={(what) => void asked.push(what)} />
    </PageScope>
  )
  render(page('today'))
  expect(asked).toEqual(['today'])
})
