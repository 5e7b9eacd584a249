import { expect, test } from 'vitest'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { articleResourceId, extractLogoraResourceId, extractLogoraShortname } from './debateOfPage'
import { type LogoraCommentsConfig, readLogoraCommentsConfig } from './LogoraCommentsConfig'
import { type DebatePlace, type DebateWay, routeDebateLink } from './routeDebateLink'

const site = 'https://www.kovarelo.test'
const config: LogoraCommentsConfig = {
  baseUrl: `${site}/`,
  shortname: 'kovarelo',
  resourceName: 'comments',
  allowedHostSuffixes: ['.debates.example'],
  initialHeight: 380,
  scriptUrl: 'https://content.debates.example/comments.js',
}
const charter = 'https://content.debates.example/es/blog-posts/moderacion'
const place: DebatePlace = {
  hosts: {
    siteDomain: 'kovarelo.test',
    tvSiteHost: '',
    clubDomain: 'club.example',
    origin: site,
  } as WebHosts,
  config,
  commentsUrl: `${site}/bogota/agua-3500101`,
  isReady: true,
}

test.each([
  [
    'what the newsroom publishes',
    { shortname: 'kv', initial_height: '500' },
    { shortname: 'kv', initialHeight: 500 },
  ],
  ['the charter on a host of its own', { charter_url: charter }, { charterUrl: charter }],
  ['text within text', JSON.stringify({ resource_name: 'debate' }), { resourceName: 'debate' }],
  [
    'hosts as a list by hand',
    { allowed_host_suffixes: 'a.example, b.example' },
    { allowedHostSuffixes: ['a.example', 'b.example'] },
  ],
  [
    'nothing useful',
    { base_url: 'javascript:alert(1)', initial_height: -3, allowed_host_suffixes: [], script_url: 'x' },
    {},
  ],
  ['no object', [1], {}],
])('the settings: %s', (_, published, changes) => {
  expect(readLogoraCommentsConfig(JSON.stringify(published), config)).toEqual({ ...config, ...changes })
})

test('an article’s page may name its debate', () => {
  const page = `{ shortname : 'kv-test', id: (id) => id === 123 ? "abc" : id === 1234 ? 77 : 'x' }`
  expect(extractLogoraShortname(page)).toBe('kv-test')
  expect([123, 1234, 12, 0].map((id) => extractLogoraResourceId(page, id))).toEqual([
    'abc',
    '77',
    '12',
    undefined,
  ])
  expect(articleResourceId(5, '')).toBe('article-5')
  expect(articleResourceId(0, ` ${site}/opinion/x?a=1 `)).toBe('/opinion/x')
  expect([`${site}/`, ''].map((url) => articleResourceId(0, url))).toEqual([`${site}/`, 'article-unknown'])
})

test.each<[string, string, Partial<DebatePlace> & { way?: DebateWay }, string, string?]>([
  ['an article of ours', `${site}/bogota/otra-3500102`, {}, 'openPage'],
  ['a host below ours', 'https://blogs.kovarelo.test/x', {}, 'openPage'],
  ['a host that only ends like ours', 'https://notkovarelo.test/x', {}, 'openOutside'],
  [
    'the page of the debate, coming',
    `${site}/bogota/agua-3500101?webview`,
    { way: 'page', isReady: false },
    'stay',
  ],
  ['the same page later', `${site}/bogota/agua-3500101?webview`, { way: 'page' }, 'openPage'],
  ['a place in it', `${site}/bogota/agua-3500101#comentario-3`, { way: 'page' }, 'stay'],
  ['a place in the article', `${site}/bogota/agua-3500101?webview#fin`, { way: 'page' }, 'openPage'],
  ['nowhere, by a "#"', `${site}/bogota/agua-3500101#`, { way: 'page' }, 'stay'],
  ['a step of the debate itself', 'https://app.debates.example/login', { way: 'page' }, 'stay'],
  ['a page of the debate', 'https://app.debates.example/terminos', {}, 'openOutside'],
  ['its charter', charter, {}, 'openPage', charter],
  ['an old address of the charter', 'https://debates.example/fr/charte', {}, 'openPage', charter],
  ['an article about moderation', `${site}/opinion/la-moderacion-3500103`, {}, 'openPage'],
  ['the site behind another port', 'https://www.kovarelo.test:8443/x', {}, 'openOutside'],
  ['the sign-in', `${site}/login?Logora_Redirect=1`, {}, 'signIn'],
  ['a network', 'https://wa.me/?text=hola', {}, 'openOutside'],
  ['a letter', 'mailto:debates@kovarelo.example', {}, 'openOutside'],
  ['a script', 'javascript:alert(1)', {}, 'nothing'],
  ['a file', 'file:///etc/passwd', {}, 'nothing'],
  ['another app', 'intent://x#Intent;end', {}, 'nothing'],
  [
    'another app that carries a network’s link',
    'other-app://x?url=https://wa.me/1',
    {},
    'openOutside',
    'https://wa.me/1',
  ],
  ['an empty window', 'about:blank', {}, 'nothing'],
])('a link in the debate: %s', (_, address, { way = 'link', ...changes }, outcome, target = address) => {
  const route = routeDebateLink(address, way, { ...place, ...changes })
  expect(route).toEqual(outcome.startsWith('open') ? { do: outcome, address: target } : { do: outcome })
})
