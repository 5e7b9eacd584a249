import { expect, test } from 'vitest'
import { AudioEvents } from '../AudioEvents'
import { followListening } from './followListening'
import type { Entrance } from './Track'
import { openPlayer, track } from './testPlayer'

function openListening() {
  const device = openPlayer()
  const told: string[] = []
  const tell = (
    name: string,
    { article_action_component, entry_point, source, position }: Record<string, unknown> = {},
  ) =>
    told.push(
      [name, article_action_component, entry_point, source, position]
        .filter((part) => part !== undefined)
        .join(' '),
    )
  const events = new AudioEvents({ logScreenView: () => {}, logEvent: tell, tellCampaigns: tell })
  followListening(device.player, events)
  return { ...device, events: told }
}

test('each recording is told of when it sounds, and not again after a gap in the network', () => {
  const { player, hears, events } = openListening()
  const heard = ['a', 'b'].map((name) => ({ ...track(name), entrance: 'home_footer' as const }))
  player.replaceSharedQueue(heard, { start: 0 })
  expect(events).toEqual([])
  hears('ready', true)
  hears('loading', true, 4)
  hears('ready', true, 5)
  expect(events).toEqual(['article_audio_started home_audio_feed home_footer 0'])
  hears('ended', false, 60)
  hears('ready', true)
  expect(events.slice(1)).toEqual(['article_audio_started home_audio_feed home_footer 1'])
})

test('a column has no place in a list, and what campaigns don’t ask about is not told', () => {
  const { player, hears, events } = openListening()
  const play = (entrance?: Entrance) => {
    player.replaceSharedSource({ ...track(`${entrance}`), entrance }, 'home')
    hears('ready', true)
  }
  play('home_columnist')
  play()
  play('section')
  expect(events).toEqual([
    'article_audio_started home_audio_feed home_columnist',
    'article_audio_started section_audio_feed 0',
  ])
})

test('in the bulletin and on the page of an article a pause is told of too', () => {
  const { player, hears, events } = openListening()
  // What stands between them is never read aloud.
  const bulletin = ['a', '', 'b'].map((name, place) => ({
    ...track(name),
    place,
    entrance: 'three_minutes' as const,
  }))
  player.replaceSharedQueue([bulletin[0]!, bulletin[2]!], { start: 1, owner: 'threeMin' })
  hears('ready', true)
  hears('ready', false, 9)
  player.replaceSharedSource({ ...track('c'), isFromDetail: true }, 'single')
  hears('ready', true)
  player.stopAndClearPlayer()
  expect(events).toEqual([
    'interaction_news Escuchar Artículo',
    'article_audio_started three_minutes 2',
    'interaction_news Detener Audio',
    'interaction_news Escuchar Artículo',
    'article_audio_started detail_article',
  ])
})

test('whoever closes the player and listens to the same article again is told of again', () => {
  const { player, hears, events } = openListening()
  for (let time = 0; time < 2; time++) {
    player.replaceSharedSource({ ...track('a'), entrance: 'home_columnist' }, 'single')
    hears('ready', true)
    player.stopAndClearPlayer()
  }
  expect(events).toHaveLength(2)
})
