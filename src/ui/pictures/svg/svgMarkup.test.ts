import { expect, it } from 'vitest'
import {
  inlineSvgCssClasses,
  shapeOfDrawing,
  stripUnsupportedSvgImages,
  withBareReferences,
  withoutStrangeBlends,
  withViewBox,
} from './svgMarkup'

const sheet = (css: string) => `<style>${css}</style>`

it.each([
  [
    'merges classes',
    '.a{fill:#f00;stroke:none} .b{fill:#0f0}',
    '<path class="a b" style="opacity:.5" d="M0"/>',
    '<path class="a b" style="opacity:.5; fill:#0f0;stroke:none" d="M0"/>',
  ],
  [
    'lists of classes',
    '.a, .b{fill:red}',
    '<g id="x" class="b"></g>',
    '<g id="x" class="b" style="fill:red"></g>',
  ],
  [
    'the own style wins',
    '.a{fill:red;stroke:blue}',
    '<rect style="fill:tan" class="a"/>',
    '<rect class="a" style="fill:tan; stroke:blue"/>',
  ],
  [
    'quotes and colons',
    '.a{clip-path:url("https://x.co/#a")}',
    '<path class="a"/>',
    '<path class="a" style="clip-path:url(&quot;https://x.co/#a&quot;)"/>',
  ],
  [
    'what drawing programs write around them',
    '<![CDATA[ .a{fill:red} /* Layer 2 */ .b{stroke:blue} ]]>',
    '<path class="a b"/>',
    '<path class="a b" style="fill:red;stroke:blue"/>',
  ],
  ['hidden layers', '.a{display:none}', '<g class="a"></g>', '<g class="a" style="display:none"></g>'],
  ['unknown classes', '.a{fill:red}', '<path class="z"/>', '<path class="z"/>'],
])('writes class colours into the shapes: %s', (_, css, shape, expected) => {
  expect(inlineSvgCssClasses(sheet(css) + shape).replace(/ {2,}/g, ' ')).toBe(expected)
})

it.each(['.a .b{fill:red}', 'path.a{fill:red}', '#a{fill:red}', '.a{font-family:Arial}'])(
  'leaves %s alone',
  (css) => {
    const svg = `${sheet(css)}<path class="a"/>`
    expect(inlineSvgCssClasses(svg)).toBe(svg)
  },
)

it('takes out only pictures that lie elsewhere', () => {
  const embedded = `<image xlink:href='data:image/png;base64,AA=='/>`
  const svg = `<svg><image href="https://x.co/a.png" /> <path d="M0"/>${embedded}<image></image><image href="b.png"><title>b</title></image></svg>`
  expect(stripUnsupportedSvgImages(svg)).toBe(`<svg><path d="M0"/>${embedded}</svg>`)
})

it.each([
  [
    '<svg width="120" height="40px"><a/></svg>',
    '<svg viewBox="0 0 120 40" width="120" height="40px"><a/></svg>',
  ],
  ['<svg width="12" height="4" viewBox="0 0 3 1"/>', '<svg width="12" height="4" viewBox="0 0 3 1"/>'],
  ['<svg width="100%" height="100%"/>', '<svg width="100%" height="100%"/>'],
])('a drawing fits into its frame: %s', (svg, expected) => {
  expect(withViewBox(svg)).toBe(expected)
})

it.each([
  [withViewBox('<svg width="120" height="40px"/>'), 3],
  ['<?xml version="1.0"?><svg width="100%" viewBox="0,0, 60 120.0"><a/></svg>', 0.5],
  ['<svg viewBox="0 0 0 9"/>', undefined],
  ['<svg><symbol viewBox="0 0 2 1"/></svg>', undefined],
])('the shape of %s is known before it is drawn', (svg, shape) => {
  expect(shapeOfDrawing(svg)).toBe(shape)
})

it.each([
  [
    `<style>.a{fill:url("#b")}.c{fill:url( '#d' )}</style>`,
    '<style>.a{fill:url(#b)}.c{fill:url(#d)}</style>',
  ],
  ['<path style="fill:url(&quot;#b&quot;)"/>', '<path style="fill:url(#b)"/>'],
])('what %s refers to is found', (svg, expected) => {
  expect(withBareReferences(svg)).toBe(expected)
})

it('blends only in ways that our renderer knows', () => {
  const svg = (blend: string, composite: string) =>
    `<feBlend${blend} in2="a"/><feComposite${composite} in="a"/><feColorMatrix type="matrix"/>`
  const known = svg(' mode="multiply"', " operator='in'")
  expect(withoutStrangeBlends(known)).toBe(known)
  expect(withoutStrangeBlends(svg(' mode="overlay"', " operator='lighter'"))).toBe(svg('', ''))
})
