import { describe, expect, it } from 'vitest'
import { articleFromJson } from './articleFromJson'

const published = Date.UTC(2026, 2, 8, 15) / 1000

describe('articleFromJson', () => {
  it.each([
    [
      'an opinion wrapper names the kind',
      { opinion: { title: 'T', type: '' } },
      { type: 'opinion', opinionKind: 'opinion', isEditorial: false },
    ],
    [
      'what it is stands beside its title',
      { editorial: { title: 'EDITORIAL:  Un contrato' } },
      { title: 'Un contrato' },
    ],
    ['an editorial is marked', { editorial: { title: 'T' } }, { isEditorial: true, title: 'T' }],
    [
      'a wrapper that is no object is ignored',
      { opinion: 'sí', title: 'T' },
      { title: 'T', opinionKind: undefined },
    ],
    [
      'a missing title comes from the paragraph, without its tags',
      { paragraph: '<p>Una <b>frase</b>  corta</p>' },
      { title: 'Una frase corta', lead: 'Una frase corta' },
    ],
    [
      'no field keeps tags or signs in code',
      {
        title: '&quot;Sí&quot;, dice',
        epigraph: '<p>Uno</p><p>y <b>dos</b>, tres</p>',
        related_links: [{ link: { href: '/a' }, text: 'Gas &amp; luz' }],
      },
      { title: '"Sí", dice', epigraph: 'Uno y dos, tres', relatedLinks: [{ text: 'Gas & luz' }] },
    ],
    [
      'a hand-made entry has its lines in the lead',
      { lead: 'Para votar<br/>puestos y horarios' },
      { leadLines: ['Para votar', 'puestos y horarios'] },
    ],
    ['a blank lead gives way to the paragraph', { lead: '   ', paragraph: ' P ' }, { lead: 'P' }],
    [
      'texts may lie one level deeper',
      { content: { paragraph: 'P', text: 'Por X', link: { href: ' https://a.b/c ' } } },
      { lead: 'P', text: 'Por X', mediaUrl: 'https://a.b/c' },
    ],
    ['an empty app picture is meant', { image_app: '', image: 'a.jpg' }, { image: '', sourceImage: 'a.jpg' }],
    ['without an app picture the site’s serves', { image: 'a.jpg' }, { image: 'a.jpg' }],
    ['"false" is none', { image_app: false, image: 'a.jpg', lead: false }, { image: 'a.jpg', lead: '' }],
    ['nor is a word in place of an address', { image: '0', audio_url: 'null' }, { image: '', audioUrl: '' }],
    ['nobody has paid', { sponsor: { text: '', image: '', link: { href: '' } } }, { sponsor: undefined }],
    ['the outer id wins', { id: '123', opinion: { id: 9 } }, { id: 123 }],
    ['a hand-made item has no id', { id: 'manualId', opinion: { id: 9 } }, { id: 0 }],
    ['an author object hides the name', { author: { name: 'x' } }, { author: 'Desconocido' }],
    ['the number of an author is no name', { author: 5 }, { author: undefined }],
    ['seconds', { timestamp: published }, { publishedAt: published }],
    ['milliseconds', { published_at: published * 1000 }, { publishedAt: published }],
    ['date text with a zone', { fecha: '2026-03-08T10:00:00-05:00' }, { publishedAt: published }],
    ['date in an object', { date: { seconds: String(published) } }, { publishedAt: published }],
    ['digits of a day', { timestamp: 20260308 }, { publishedAt: new Date(2026, 2, 8).getTime() / 1000 }],
    ['and of a time', { fecha: '20260308150000Z' }, { publishedAt: published }],
    ['a day that no calendar has', { fecha: '0000-00-00 00:00:00' }, { publishedAt: 0 }],
    ['another one', { fecha: '2026-02-30' }, { publishedAt: 0 }],
    ['a time beyond all years', { timestamp: published * 1e6 }, { publishedAt: 0 }],
    [
      'no date under the first name',
      { timestamp: false, published_at: published },
      { publishedAt: published },
    ],
    ['an empty timestamp ends the search', { timestamp: '', date: '2026-03-08' }, { publishedAt: 0 }],
    ['an ISO duration', { duration: 'PT1H2M3S' }, { durationSeconds: 3723 }],
    ['a clock duration', { duration: '05:30' }, { durationSeconds: 330 }],
    ['a duration in milliseconds', { duration_ms: 90_000 }, { durationSeconds: 90 }],
    ['a duration of nothing', { duration: 0 }, { durationSeconds: undefined }],
    [
      'the video’s own duration first',
      { duration: 9, video: [{ url: 'v.mp4', length: '12', autoplay: '1' }] },
      { durationSeconds: 12, videoUrl: 'v.mp4', autoplay: true },
    ],
    [
      'a video address as article address',
      { url: 'https://youtu.be/abcdefghijk', images: [{ url: 'a.jpg' }] },
      { videoUrl: 'https://youtu.be/abcdefghijk' },
    ],
    [
      'a column without a picture is no video of its own page',
      { opinion: { title: 'T', url: 'https://example.org/a' } },
      { videoUrl: '', mediaUrl: 'https://example.org/a' },
    ],
    ['another address is no video', { url: 'https://example.org/a' }, { videoUrl: '' }],
    [
      'HTML needs a tag',
      { html: 'sin marcas', type: 'html', content: ' <div>1</div> ' },
      { htmlContent: '<div>1</div>' },
    ],
  ])('%s', (_, json, expected) => {
    expect(articleFromJson(json)).toMatchObject(expected)
  })

  it('loses a damaged part, never the article', () => {
    const article = articleFromJson({
      id: 7,
      title: 'T',
      sponsor: 'texto',
      authors: [null, { signature: 'Ana', mail: false }],
      images: 'a.jpg',
      related_links: [
        { text: 'sin destino' },
        { link: { href: '/b' } },
        { title: 'Con destino', link: { href: '/a' } },
      ],
    })
    expect(article.authors).toEqual([
      { name: 'Ana', image: '', description: '', cargo: '', slug: '', mail: '' },
    ])
    expect(article.relatedLinks).toEqual([{ href: '/a', text: 'Con destino', type: '' }])
    expect(article).toMatchObject({ id: 7, title: 'T', sponsor: undefined, images: undefined })
  })
})
