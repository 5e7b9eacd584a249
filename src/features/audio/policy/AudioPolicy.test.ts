import { expect, it, test } from 'vitest'
import { audioPolicyDefaults } from '@/core/config/audioPolicyDefaults'
import type { Article } from '@/features/news/model/Article'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { AudioPolicy } from './AudioPolicy'
import { parseAudioPolicyRules } from './AudioPolicyRules'

const siteDomain = 'kovarelo.example'
const policyOf = (published: unknown = '') =>
  new AudioPolicy({
    publishedRules: () => (typeof published === 'string' ? published : JSON.stringify(published)),
    siteDomain,
    audioBaseUrl: 'https://audio.example/audios/',
  })
const articleOf = (json: object) => articleFromJson({ id: 7, title: 'Un titular', ...json })

it.each<[string, object, boolean]>([
  ['plain news', {}, true],
  ['a kind of page in capitals and with an accent', { type: 'Galería' }, false],
  ['the same kind, written with a sign', { content_type: 'video_player' }, false],
  ['a podcast', { category: 'Podcasts' }, false],
  ['an agency', { partner: 'Agencia' }, false],
  ['a writer who is left out', { text: 'Redacción Zul' }, false],
  ['a list of further content', { text: 'Más  contenido' }, false],
  ['an advertiser', { template: 'Sponsored' }, false],
  ['a subdomain that no list names', { url: `https://vida.${siteDomain}/x` }, true],
  ['another site', { url: 'https://other.example/x' }, false],
  ['a bare path', { url: '/bogota/x-7' }, true],
  ['nothing to hear and no id', { id: 0 }, false],
])('of %s it says %j', (_, json, isEligible) => {
  expect(policyOf().isAudioEligibleArticle(articleOf(json))).toBe(isEligible)
})

it.each([
  ['portada', 'Portada', true],
  ['', '', true],
  ['especiales', '', false],
  ['especiales-2', '', true],
  ['x', 'Especiales del día', false],
  ['contenido-comercial', '', false],
])('on the board "%s" named "%s" an article is heard: %j', (key, name, isAllowed) => {
  expect(policyOf().isAudioQueueEntryAllowed(articleOf({}), key, name)).toBe(isAllowed)
})

test('a partner that the newsroom allows is heard although partners are not', () => {
  const article: Article = articleOf({ partner: 'Agencia' })
  expect(policyOf({ allowed_partners: ['agencia'] }).isAudioEligibleArticle(article)).toBe(true)
})

test('published rules are read in every form in which people write them', () => {
  const rules = { allowed_partners: 'a, b,,c', special_types: '["x", " "]', special_board_keys: 4 }
  const published = { ...rules, block_any_partner_content: '0' }
  const expected = {
    ...audioPolicyDefaults(siteDomain),
    allowed_partners: ['a', 'b', 'c'],
    special_types: ['x'],
    special_board_keys: [],
    block_any_partner_content: false,
  }
  const text = JSON.stringify(published)
  expect(parseAudioPolicyRules(text, siteDomain)).toEqual(expected)
  expect(parseAudioPolicyRules(JSON.stringify(text), siteDomain)).toEqual(expected)
  expect(parseAudioPolicyRules('{', siteDomain)).toEqual(audioPolicyDefaults(siteDomain))
})
