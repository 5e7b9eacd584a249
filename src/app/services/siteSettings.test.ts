import { expect, test } from 'vitest'
import { Environment } from '@/core/config/environment'
import { isOwnSiteUrl } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'
import { ownSite } from './siteSettings'

test('what the newsroom publishes as the strangers’ place is never ours, from then on', () => {
  const published: Record<string, string> = {}
  const config = { getString: (key: string) => published[key] ?? '' }
  const environment = new Environment('https://www.kovarelo.example/', {})
  const site = ownSite({ environment, config })
  const isOurs = (address: string) => isOwnSiteUrl(parseLink(address)!, site)
  const debate = 'https://debates.kovarelo.example/articulo/3500012'
  const post = 'http://redes.kovarelo.example/x'
  expect([debate, post].map(isOurs)).toEqual([true, true])

  published.logora_comments_config = JSON.stringify({
    script_url: 'https://debates.kovarelo.example/comments.js',
    // The newspaper's own host stands there too now and then.
    allowed_host_suffixes: ['.kovarelo.example'],
  })
  published.embed_services_config = JSON.stringify({
    frames: { twitter: 'https://redes.kovarelo.example/embed/{id}' },
  })
  expect([debate, post].map(isOurs)).toEqual([false, false])
  expect(isOurs('https://kovarelo.example/economia')).toBe(true)
  expect(isOurs('https://blogs.kovarelo.example/aves')).toBe(true)
})
