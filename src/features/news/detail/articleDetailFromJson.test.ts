import { describe, expect, it, vi } from 'vitest'
import { readWhole } from '@/core/text/readEach'
import type { ArticleBlock } from './ArticleBlock'
import { articleDetailFromJson } from './articleDetailFromJson'
import { hasContent } from './hasContent'

const picture = 'https://example.org/files/image_1200_675/a.jpg'
const placeholder = 'https://example.org/images/default/a.jpg'
const trustTag = { type: 'trust_tag', content: { text: 'NOTICIA', description: 'Hechos' } }
const paragraph = { type: 'paragraph', content: 'Texto' }

function decode(fields: object) {
  return articleDetailFromJson({ id: 1, title: 'Titular', ...fields })
}

const outline = (blocks: readonly ArticleBlock[]) =>
  blocks.map(({ type, data }) => ('text' in data && type !== 'trust' ? `${type}: ${data.text}` : type))

describe('the head of an article', () => {
  it.each([
    [
      'is put in order and completed from the article',
      {
        subtitle: 'Sumario',
        image: picture,
        content: [trustTag, paragraph, { type: 'title', content: 'T' }],
      },
      ['trust', 'title: T', 'subtitle: Sumario', 'mainImage', 'paragraph: Texto'],
    ],
    [
      'leaves a later trust tag in its place',
      { content: [{ type: 'title', content: 'T' }, paragraph, trustTag] },
      ['title: T', 'paragraph: Texto', 'trust'],
    ],
    [
      'takes the first filled title; the others stay below',
      {
        content: [
          { type: 'title', content: ' ' },
          { type: 'title', content: 'A' },
          { type: 'title', content: 'B' },
        ],
      },
      ['title: A', 'title:  ', 'title: B'],
    ],
    [
      'is not said again where an editor left a subheading empty',
      { subtitle: 'Sumario', content: [paragraph, { type: 'subtitle-h2', content: '' }] },
      ['title: Titular', 'subtitle: Sumario', 'paragraph: Texto', 'subtitleH2: '],
    ],
    ['is a picture alone when there is nothing else', { image: picture, content: [] }, ['mainImage']],
    ['shows no stand-in picture', { image: placeholder, content: [] }, []],
    ['takes no description for a picture', { image_ia: 'Un río crecido', content: [] }, []],
  ])('%s', (_, fields, expected) => {
    expect(outline(decode(fields).blocks)).toEqual(expected)
  })

  it.each([
    ['Un r&iacute;o crecido', 'Un río crecido'],
    [picture, undefined],
  ])('says of %s what the picture shows', (image_ia, expected) => {
    expect(decode({ image_ia, content: [] }).imageIa).toBe(expected)
  })

  it('shows the article’s picture where the block has only a stand-in', () => {
    const block = { type: 'main_image', content: { image: placeholder, description: 'Pie' } }
    expect(decode({ image_app: picture, content: [block] }).blocks).toContainEqual({
      type: 'mainImage',
      data: { url: picture, caption: 'Pie', credit: undefined },
    })
  })
})

describe('blocks', () => {
  const frame = (src: string) => `<iframe width="9" src='${src}' allowfullscreen></iframe>`
  it.each([
    [
      'an embedded video pasted as HTML',
      'html',
      frame('//www.youtube.com/embed/abcdefghijk?rel=0&t=5'),
      'youtube',
      { text: 'https://www.youtube.com/watch?v=abcdefghijk&t=5' },
    ],
    [
      'a whole list of videos pasted as HTML',
      'html',
      frame('https://www.youtube.com/embed/videoseries?list=PLabcdefghijk'),
      'html',
      { html: frame('https://www.youtube.com/embed/videoseries?list=PLabcdefghijk') },
    ],
    ['other HTML', 'HTML', '<table></table>', 'html', { html: '<table></table>' }],
    ['a bare video id', 'youtube', 'abcdefghijk', 'youtube', { text: 'abcdefghijk' }],
    [
      'a frame tag',
      'iframe',
      '<iframe title="Rutas &amp; mapas" src="https://example.org/mapa" height="300"></iframe>',
      'iframe',
      { text: 'https://example.org/mapa', height: 300, title: 'Rutas & mapas' },
    ],
    [
      'a frame without a scheme',
      'iframe',
      '//mapas.example/a',
      'iframe',
      { text: 'https://mapas.example/a' },
    ],
    [
      'a wide frame, which is lower on a phone',
      'iframe',
      '<iframe src="https://example.org/linea" width="1200px" height="675px"></iframe>',
      'iframe',
      { text: 'https://example.org/linea', aspectRatio: 1200 / 675 },
    ],
    [
      'a chart pasted where a frame belongs',
      'iframe',
      '<div id="a"></div>',
      'html',
      { html: '<div id="a"></div>' },
    ],
    [
      'a film between the words of a paragraph',
      'paragraph',
      `<p>${frame('https://www.youtube.com/embed/abcdefghijk')}</p>`,
      'youtube',
      { text: 'https://www.youtube.com/watch?v=abcdefghijk' },
    ],
    ['a frame with a script address', 'iframe', frame('javascript:alert(1)'), 'iframe', { text: '' }],
    ['a special name in capitals', 'TRUST_TAG', { text: 'x' }, 'text', { text: '' }],
    ['a kind of the future', 'holograma', {}, 'text', { text: '' }],
    [
      'references',
      'references',
      { references: [{ text: 'A' }, 5, {}] },
      'references',
      { title: '', references: ['A'] },
    ],
  ])('%s', (_, type, content, expectedType, data) => {
    expect(decode({ content: [paragraph, { type, content }] }).blocks).toContainEqual({
      type: expectedType,
      data,
    })
  })

  it.each([
    [
      '<script async src="https://platform.x.com/widgets.js"></script>',
      ['html', 'youtube', 'html', 'youtube'],
    ],
    ['<script>count()</script>', ['html', 'youtube', 'html', 'youtube']],
    ['<script src="a.js"></script>', ['html', 'youtube', 'html', 'youtube']],
    ['<div id="a"></div><script src="a.js"></script>', ['html', 'youtube', 'youtube']],
  ])('films pasted together with words, and with code that works as a whole only: "%s"', (code, types) => {
    const film = (id: string) => `<p>${frame(`https://www.youtube.com/embed/${id}`)}</p>`
    const content = `<p>Así fue:</p>${film('abcdefghijk')}<p>Y así, después:</p>${film('lmnopqrstuv')}${code}`
    const blocks = decode({ content: [{ type: 'html', content }] }).blocks.slice(1)
    expect(blocks.map(({ type }) => type)).toEqual(types)
  })

  const drawing = '<img src="//a.example/mapa.png" width="100%">'
  const post =
    '<blockquote class="twitter-tweet">Hola <a href="https://x.com/ana/status/1">ayer</a></blockquote>'
  const timeline = '<a class="twitter-timeline" href="https://x.com/ana">Ana</a>'
  const table = '<table><tr><td rowspan="2">1</td></tr></table>'
  const chart = '<div data-id="a"></div><script src="https://graficas.example/a.js"></script>'
  it.each([
    [
      `<p>Uno <img src="https://a.example/x.png" width="24"></p><p><b>Dos${drawing}</b> tres</p>`,
      ['<p>Uno </p><p><b>Dos</b></p>', { image: 'https://a.example/mapa.png' }, '<p><b></b> tres</p>'],
    ],
    [`<ul><li>Uno${drawing}</li></ul>`, ['<ul><li>Uno</li></ul>', { image: 'https://a.example/mapa.png' }]],
    ['Uno<img src="/a.png">', ['Uno', { html: '<img src="/a.png">' }]],
    [`<p>Uno ${post} dos</p>`, ['<p>Uno </p>', { html: post }, '<p> dos</p>']],
    [`Uno${table}`, ['Uno', { html: table }]],
    [`Uno<a href="/b">${drawing}</a>`, ['Uno', { html: `<a href="/b">${drawing}</a>` }]],
    [
      `<ul><li>Uno${drawing}</li><li>Dos</li></ul>`,
      ['<ul><li>Uno</li></ul>', { image: 'https://a.example/mapa.png' }, '<ul><li>Dos</li></ul>'],
    ],
    [
      'Uno<img src="//a.example/x.png" width="600" height="90">',
      ['Uno', { image: 'https://a.example/x.png' }],
    ],
    [`<img src="/ana.png" width="80"> Ana`, [{ html: '<img src="/ana.png" width="80"> Ana' }]],
    [
      `<a href="/b"><img src="/b.png" width="48"></a>`,
      [{ html: '<a href="/b"><img src="/b.png" width="48"></a>' }],
    ],
    [`Uno${timeline}`, ['Uno', { html: timeline }]],
    [`<a href="/b">Uno</a>${chart}`, ['<a href="/b">Uno</a><div data-id="a"></div>', { html: chart }]],
    [`<b>Uno</b>${chart}`, ['<b>Uno</b><div data-id="a"></div>', { html: `<b></b>${chart}` }]],
    [chart, [{ html: chart }]],
    ['<p>Uno</p><script src="https://ads.example/a.js"></script>', ['<p>Uno</p>']],
    ['<table><tr><td>1</td></tr></table>', ['<table><tr><td>1</td></tr></table>']],
  ])('what was pasted into a paragraph stands between its words, which stay a text: %s', (content, parts) => {
    const { blocks } = decode({ content: [{ type: 'paragraph', content }] })
    expect(blocks.slice(1)).toMatchObject(
      parts.map((part) => {
        if (typeof part === 'string') return { type: 'paragraph', data: { text: part } }
        return 'html' in part ? { type: 'html', data: part } : { type: 'image', data: { url: part.image } }
      }),
    )
  })

  it.each([
    ['carousel', [null, { image: picture }, { image: false }], { images: [{ url: picture }] }],
    [
      'video_carousel',
      [{ link: false }, { link: { title: 'A &amp; B', href: '/a' } }],
      { items: [{ title: 'A & B', href: '/a', image: '' }] },
    ],
    ['file', { url: '/a.pdf', name: 7 }, { url: '/a.pdf', name: '7', title: '', description: '' }],
    [
      'mam',
      { 1: { title: '<strong>&quot;Sí&quot;</strong>', date: '10:00' }, 3: null, 4: {} },
      { entries: [{ title: '"Sí"', date: '10:00', blocks: [], shareLinks: {} }] },
    ],
  ])('a %s loses what is damaged in it, nothing else', (type, content, data) => {
    const { blocks } = decode({ content: { 0: paragraph, 2: { type, content } } })
    expect(blocks.at(-1)?.data).toEqual(data)
  })

  it('a damaged block costs that block only, also inside a running coverage', () => {
    const glossary = { type: 'glossary', content: { keyword: 'sin explicación' } }
    const empty = [{ type: 'text' }, { type: 'text', content: null }, { content: 'x' }]
    const entry = {
      date: '10:00',
      body: [glossary, paragraph, ...empty],
      links: { facebook: 'x', email: { href: ' ' } },
    }
    const article = articleDetailFromJson({
      id: 1,
      title: 'T',
      authors: 'nadie',
      tags: [null],
      content: [
        { type: { toString: 1 }, content: 'x' },
        glossary,
        null,
        'x',
        { type: 'mam', content: [entry] },
        paragraph,
      ],
    })
    expect(article.blocks.slice(1).filter(hasContent)).toEqual([
      {
        type: 'mam',
        data: {
          entries: [
            {
              date: '10:00',
              title: '',
              blocks: [{ type: 'paragraph', data: { text: 'Texto' } }],
              shareLinks: {},
            },
          ],
        },
      },
      { type: 'paragraph', data: { text: 'Texto' } },
    ])
  })
})

it('what editors leave empty in a running coverage is not reported as damaged', () => {
  const onDamage = vi.fn()
  const body = [null, { type: 'image', content: null }, { type: 'video' }, { content: 'x' }, paragraph]
  readWhole(() => decode({ content: [{ type: 'mam', content: [{ body }] }] }), onDamage)
  expect(onDamage).not.toHaveBeenCalled()
})

it('reads what surrounds the text', () => {
  const article = decode({
    timestamp: '1772982000',
    articulo_fecha_ultima_modificacion: null,
    author_slug: '/noticias/redaccion',
    authors: [
      { signature: 'Ana', slug: ' ' },
      { signature: 'Luz', slug: '/noticias/luz' },
    ],
  })
  expect(article.publishedAt).toEqual(new Date(1_772_982_000_000))
  expect(article.lastModifiedAt).toBeUndefined()
  expect(article.authors.map(({ slug }) => slug)).toEqual(['/noticias/redaccion', '/noticias/luz'])
})

it('knows an article by its number, also as a text, and shows no date that can not be', () => {
  expect(decode({ id: '12', timestamp: '0000-00-00' })).toMatchObject({ id: 12, publishedAt: undefined })
  expect(decode({}).publishedAt).toBeInstanceOf(Date)
})

it('refuses an article without id or title', () => {
  expect(() => articleDetailFromJson({ id: 'x', title: 'T' })).toThrow()
  expect(() => articleDetailFromJson({ id: 1 })).toThrow()
})
