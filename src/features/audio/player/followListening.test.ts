import { expect, test } from 'vitest'
import { AudioEvents } from '../AudioEvents'
import { followListening } from './followListening'
import { openPlayer, track } from './testPlayer'

function openListening() {
  const device = openPlayer()
  const told: string[] = []
  const tell = (
    name: string,
    { article_action_component, entry_point, position }: Record<string, unknown> = {},
  ) =>
    told.push(
      [name, article_action_component, entry_point, position].filter((part) => part !== undefined).join(' '),
    )
  const events = new AudioEvents({ logScreenView: () => {}, logEvent: tell, tellCampaigns: tell })
  followListening(device.player, events)
  return { ...device, events: told }
}

test('each recording is told of when it sounds, and not again after a gap in the network', () => {
  const { player, hears, events } = openListening()
  player.replaceSharedQueue([track('a'), track('b')], { start: 0, owner: 'home' })
  expect(events).toEqual([])
  hears('ready', true)
  hears('loading', true, 4)
  hears('ready', true, 5)
  expect(events).toEqual(['article_audio_started home_audio_feed 0'])
  hears('ended', false, 60)
  hears('ready', true)
  expect(events.slice(1)).toEqual(['article_audio_started home_audio_feed 1'])
})

test('in the bulletin and on the page of an article a pause is told of too', () => {
  const { player, hears, events } = openListening()
  player.replaceSharedQueue([track('a'), track('b')], { start: 1, owner: 'threeMin' })
  hears('ready', true)
  hears('ready', false, 9)
  player.replaceSharedSource({ ...track('c'), isFromDetail: true }, 'single')
  hears('ready', true)
  player.stopAndClearPlayer()
  expect(events).toEqual([
    'interaction_news Escuchar Artículo',
    'article_audio_started three_minutes 1',
    'interaction_news Detener Audio',
    'interaction_news Escuchar Artículo',
    'article_audio_started detail_article',
  ])
})
