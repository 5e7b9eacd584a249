import { observable, runInAction } from 'mobx'
import { expect, test } from 'vitest'
import { openPlayer, track } from '@/features/audio/player/testPlayer'
import type { Entry } from '@/navigation/Router'
import { type RouteName, routeNamed } from '@/navigation/routes'
import { waitOnQuietPages } from './waitOnQuietPages'

test('on the way through the sign-in a voice waits, though its list comes meanwhile; a paused one stays paused', () => {
  const { player, hears, told } = openPlayer()
  const router = observable({ stack: [] as Entry[] }, {}, { deep: false })
  const visit = (name: RouteName) =>
    runInAction(() => (router.stack = [{ route: routeNamed(name) } as Entry]))
  waitOnQuietPages(player, router)
  player.replaceSharedSource(track('a'), 'home')
  hears('loading', true)
  visit('login')
  expect(told).toEqual(['load a', 'pause'])
  player.replaceSharedQueue([track('a'), track('b')])
  visit('register')
  visit('home')
  expect(told.slice(2)).toEqual(['play'])

  hears('ready', true)
  player.pause()
  visit('login')
  visit('home')
  expect(told.slice(3)).toEqual(['pause', 'pause'])
})
