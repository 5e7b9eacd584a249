import { expect, it } from 'vitest'
import { findInfographicImages, pickInfographicImages } from './infographicImages'

const address = 'https://diario.example/infografias/agua-12/index.html'
const at = (file: string) => `https://diario.example/infografias/agua-12/${file}`

it.each([
  [
    '<picture><source srcset="a.jpg 1x, b.jpg 2x"><source media="(max-width: 598px)" srcset="m.jpg"></picture>',
    { desktop: at('a.jpg'), mobile: at('m.jpg') },
  ],
  [
    '<img class="imagen2" src="/m.png">',
    { desktop: 'https://diario.example/m.png', mobile: 'https://diario.example/m.png' },
  ],
  [
    '<img src="data:image/png;x"><img src="a.jpg"><img src="a-m.jpg">',
    { desktop: at('a.jpg'), mobile: at('a-m.jpg') },
  ],
  [
    '<img src="logo.png"><picture><source media="(min-width: 700px)" srcset="a.jpg"><img src="b.jpg"></picture>',
    { desktop: at('a.jpg'), mobile: at('b.jpg') },
  ],
  [
    '<base href="https://cdn.example/x/"><img src="//i.example/a.jpg?b=1&amp;c=2">',
    { desktop: 'https://i.example/a.jpg?b=1&c=2', mobile: undefined },
  ],
  [
    '<img src="/bundles/davavuduv/images/logo.png"><img src="a.jpg">',
    { desktop: at('a.jpg'), mobile: undefined },
  ],
  ['<p>Nada</p>', undefined],
])('%s', (html, images) => {
  expect(pickInfographicImages(html, address)).toEqual(images)
})

it.each([
  ['agua-12/index.html', { desktop: at('agua-D.jpg'), mobile: at('agua-M.jpg') }],
  ['agua-12/', { desktop: at('agua-D.jpg'), mobile: at('agua-M.jpg') }],
  ['agua/index.html', undefined],
])('without the page the names of its pictures are guessed: %s', async (path, images) => {
  const missing = async () => new Response('', { status: 404 })
  const url = `https://diario.example/infografias/${path}`
  expect(await findInfographicImages(url, undefined, missing)).toEqual(images)
  const before = { desktop: at('a.jpg') }
  expect(await findInfographicImages(url, before, missing)).toBe(before)
})

it('a page that holds no picture is told from one that could not be had', async () => {
  const page = async () => new Response('<canvas></canvas>')
  expect(await findInfographicImages('https://diario.example/infografias/agua/', undefined, page)).toBe(
    'none',
  )
})

it('a browser may ask another host for the page without asking for leave first', async () => {
  let asked = new Headers()
  const page = async (_: unknown, init?: RequestInit) => {
    asked = new Headers(init?.headers)
    return new Response('')
  }
  await findInfographicImages(address, undefined, page)
  expect([...asked.keys()]).toEqual(['accept'])
})
