// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'
import { userProfileFromJson } from '@/core/storage/UserProfile'
import { AccountScope, type AccountServices } from '../AccountScope'
import { DeveloperOptionsStore } from './DeveloperOptionsStore'
import { ProfileHeaderCard } from './ProfileHeaderCard'
import { backPolicyFor, ProfileMenuProvider } from './ProfileMenuProvider'

afterEach(() => {
  cleanup()
  vi.useRealTimers()
})

test('five quick taps on the name, and no others, open what developers need', async () => {
  vi.useFakeTimers()
  const kept = new Map<string, boolean>()
  const preferences = {
    getBool: (key: string) => kept.get(key),
    setBool: async (key: string, value: boolean) => kept.set(key, value) !== undefined,
  }
  const setDebugMode = vi.fn(async () => true)
  const developerOptions = new DeveloperOptionsStore(preferences, { setDebugMode })
  const reader = userProfileFromJson({ first_name: 'Ana', last_name: 'Prueba', email: 'ana@example.test' })
  render(
    <AccountScope services={{ developerOptions } as AccountServices}>
      <ProfileHeaderCard reader={reader} plan="" place="" />
    </AccountScope>,
  )
  const tap = (times: number) => {
    for (let each = 0; each < times; each++) fireEvent.click(screen.getByText('Ana Prueba'))
  }
  tap(4)
  act(() => void vi.advanceTimersByTime(2000))
  tap(4)
  expect(screen.queryByText(/Firebase Debug/)).toBeNull()
  tap(1)
  expect(screen.getByText('Estado actual de Firebase Debug: DESACTIVADO')).toBeTruthy()
  await act(async () => fireEvent.click(screen.getByText('Activar Debug')))
  expect(setDebugMode).toHaveBeenCalledWith(true)
  expect(developerOptions.isFirebaseDebugMode).toBe(true)
})

test('the profile offers what this build and this newspaper have, and nothing else', () => {
  const menu = new ProfileMenuProvider({
    environment: { get: (key) => (key === 'URL_PODCAST' ? 'https://kovarelo.example/podcast' : undefined) },
    hasScreen: (name) => name === 'saved-articles' || name === 'playlist',
    config: { getFlag: () => true },
  })
  const titles = (items: readonly { title: string }[]) => items.map(({ title }) => title)
  expect(titles(menu.featuredContent)).toEqual(['Artículos guardados', 'Lista de reproducción'])
  expect(titles(menu.otherContent)).toEqual(['Podcast'])
  expect(titles(menu.settingsItems)).toEqual(['Tamaño de letra / Legibilidad', 'Modo oscuro', 'Idioma'])
  expect([...menu.accountItems, ...menu.legalItems]).toEqual([])
  expect([backPolicyFor(4), backPolicyFor(3)]).toEqual(['preferences', 'home'])
})
