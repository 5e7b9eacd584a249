import { expect, it } from 'vitest'
import type { SocialNetwork } from '@/features/embeds/model/networks'
import { isRichText, showsSomething } from '@/features/news/html/whatShows'
import { isMoreThanPost, networkOfLonePost, pageAddressIn, socialPostIn } from './embeddedPages'

const plugin = (post: string) =>
  `<iframe src="https://www.facebook.com/plugins/post.php?href=${encodeURIComponent(post)}&amp;show_text=true&amp;width=500" width="500" height="600"></iframe>`

it.each<[SocialNetwork, string, string | undefined]>([
  [
    'instagram',
    'https://www.instagram.com/reel/Ab_1/embed/captioned?utm=1#x',
    'https://www.instagram.com/reel/Ab_1/',
  ],
  [
    'twitter',
    '<blockquote class="twitter-tweet"><a href="https://twitter.com/hashtag/hoy">#hoy</a> <a href="https://twitter.com/ana/status/12?ref=a">8 mar</a></blockquote><script src="https://platform.twitter.com/widgets.js"></script>',
    'https://twitter.com/ana/status/12',
  ],
  ['twitter', 'https://x.com/ana/status/12/photo/1', 'https://x.com/ana/status/12'],
  ['tiktok', 'https:\\/\\/www.tiktok.com\\/@ana\\/video\\/9', 'https://www.tiktok.com/@ana/video/9'],
  ['tiktok', 'https://vm.tiktok.com/ZMa1/', 'https://vm.tiktok.com/ZMa1/'],
  ['facebook', 'https://facebook.com.example.org/posts/1', undefined],
  [
    'facebook',
    'https://www.facebook.com/permalink.php?story_fbid=pf1&id=7&__tn__=x',
    'https://www.facebook.com/permalink.php?story_fbid=pf1&id=7',
  ],
  ['facebook', plugin('https://www.facebook.com/ana/posts/1'), 'https://www.facebook.com/ana/posts/1'],
  ['facebook', plugin('https://www.facebook.com/watch/?v=5'), 'https://www.facebook.com/watch/?v=5'],
  ['facebook', plugin('https://example.org/posts/1'), undefined],
  [
    'spotify',
    '<iframe src="https://open.spotify.com/embed/episode/7?si=1"></iframe>',
    'https://open.spotify.com/episode/7',
  ],
  ['spotify', 'https://open.spotify.com/intl-es/episode/7', 'https://open.spotify.com/episode/7'],
  [
    'spotify',
    'https://open.spotify.com/embed/episode/7/video?si=1',
    'https://open.spotify.com/episode/7/video',
  ],
  [
    'spotify',
    '<iframe src="https://podcasters.spotify.com/pod/show/ana/embed/episodes/uno-e1"></iframe>',
    undefined,
  ],
  ['spotify', 'texto', undefined],
  // Of another network than the block says.
  ['twitter', 'https://www.instagram.com/ana/p/Ab_1/?igsh=1', 'https://www.instagram.com/ana/p/Ab_1/'],
])('%s: the post in %s', (network, text, address) => {
  expect(socialPostIn(text, network)?.address).toBe(address)
})

it('finds the page inside a piece of HTML', () => {
  expect(
    pageAddressIn('<a href="https://a.org/x">x</a><iframe width=1 src="//b.org/mapa?a=1&amp;b=2"></iframe>'),
  ).toBe('https://b.org/mapa?a=1&b=2')
  expect(pageAddressIn('<table><tr><td>1</td></tr></table>')).toBe('')
})

it.each([
  [
    '<blockquote class="twitter-tweet"><a href="https://x.com/a/status/1">a</a></blockquote><script src="x"></script>',
    'twitter',
  ],
  ['<p>Miren:</p><blockquote class="twitter-tweet">a</blockquote>', undefined],
  [plugin('https://www.facebook.com/ana/posts/1'), 'facebook'],
  [
    '<blockquote class="tiktok-embed">a</blockquote><blockquote class="tiktok-embed">b</blockquote>',
    undefined,
  ],
  ['<blockquote class="twitter-tweet">a</blockquote><iframe src="https://b.org/mapa"></iframe>', undefined],
  ['<blockquote class="twitter-tweet">a</blockquote><img src="https://b.org/a.jpg">', undefined],
  [
    '<blockquote class="twitter-tweet">a</blockquote><script src="x"></script><div class="chart"></div><script src="y"></script>',
    undefined,
  ],
  ['<blockquote>a</blockquote>', undefined],
])('tells the code of a single post from other HTML: %s', (html, network) => {
  expect(networkOfLonePost(html)).toBe(network)
  expect(isMoreThanPost(html)).toBe(network === undefined && html !== '<blockquote>a</blockquote>')
  expect(isRichText(html)).toBe(html === '<blockquote>a</blockquote>')
})

it.each(['<iframe src=x ', '<blockquote ', '<blockquote>', '<style>', '<'])(
  'half a million letters of %s hold up nobody',
  (piece) => {
    const html = piece.repeat(500_000 / piece.length)
    const start = performance.now()
    pageAddressIn(html)
    networkOfLonePost(html)
    isRichText(html)
    socialPostIn(html, 'twitter')
    showsSomething(html)
    expect(performance.now() - start).toBeLessThan(10_000)
  },
)
