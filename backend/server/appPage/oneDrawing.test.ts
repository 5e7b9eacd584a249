import { expect, test } from 'vitest'
import { type Drawing, oneDrawing } from './oneDrawing'

const draw = (width: number, isDark: boolean, text = 'Sube el agua'): Drawing => ({
  width,
  isDark,
  css: '.r-1{margin:0px}',
  html:
    `<div class="r-1" style="width:${width - 40}px;color:${isDark ? '#fff' : '#000'};margin:1px">` +
    `<svg stroke="${isDark ? '#fff' : '#000'}"></svg><p>${text}</p></div>`,
})

test('what depends on the window moves into the style sheet, said once', () => {
  const drawing = oneDrawing([draw(390, false), draw(390, true), draw(360, true), draw(360, false)])
  expect(drawing).toContain('<div class="at0 r-1" style="margin:1px">')
  expect(drawing).toContain('<p>Sube el agua</p>')
  expect(drawing.match(/@media [^{]+(?=\{#kept \.)/g)).toEqual([
    '@media (min-width:360px) and (max-width:360.98px)',
    '@media (min-width:390px) and (max-width:390.98px)',
    '@media (prefers-color-scheme:light)',
    '@media (prefers-color-scheme:dark)',
  ])
  expect(drawing).toContain('#kept .at1{stroke:#fff;}')
})

test('a text that is longer on wider phones has both lengths', () => {
  const drawing = oneDrawing([draw(360, false, 'Sube'), draw(390, false, 'Sube el agua')])
  expect(drawing).toContain('<span class="at4-0">Sube</span><span class="at4-1">Sube el agua</span>')
})

test('what looks alike on two phones is for those between them, too', () => {
  const alike = { ...draw(0, false), html: '<p>Sube el agua</p>' }
  const drawing = oneDrawing([
    { ...alike, width: 430 },
    { ...alike, width: 360 },
  ])
  expect(drawing).toContain('(min-width:360px) and (max-width:430.98px){#kept{display:flex}}')
})

test.each([
  ['a script', '<p>Sube</p><script>alert(1)</script>'],
  ['a listener', '<p onclick="alert(1)">Sube</p>'],
  ['a page in the page', '<iframe src="/x"></iframe>'],
])('%s is never part of it', (_, html) => {
  expect(oneDrawing([{ ...draw(390, false), html }])).toBe('')
})

test('a style that would end the sheet is left out', () => {
  const drawing = oneDrawing([
    { ...draw(360, false), html: '<p style="color:red}body{color:red">Sube</p>' },
    { ...draw(390, false), html: '<p style="color:blue">Sube</p>' },
  ])
  expect(drawing).toContain('color:blue')
  expect(drawing).not.toContain('red')
})
