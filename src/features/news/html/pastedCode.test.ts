import { expect, it } from 'vitest'
import { pastedCode } from './pastedCode'

const flag = '<img height="16" width="16" alt="🇨🇴" src="https://a.example/1.png">'

it.each([
  ['<p>Uno</p><script>dataLayer.push("//a.example/")</script>', '<p>Uno</p>'],
  [
    `<div></div><script>!function(d,s){s.src=p+'://a.example/js/load.js#v=1';d.head.append(s)}()</script>`,
    '<div></div><script async src="https://a.example/js/load.js#v=1"></script>',
  ],
  ['<div id="a"></div><script>draw("#a")</script>', '<div id="a"></div><script></script>'],
  ['<script>count()</script>', ''],
  ['&lt;b&gt; es <b>una etiqueta</b>', '&lt;b&gt; es <b>una etiqueta</b>'],
  ['&lt;p&gt;Uno &amp;amp; dos&lt;/p&gt;', '<p>Uno &amp; dos</p>'],
  ['<amp-img src="a.png" width="4"></amp-img>', '<img src="a.png" width="4"></img>'],
  [
    '<object width="4"><param name="movie" value="x"><embed src="http://www.youtube.com/v/abcdefghijk&hl=es" width="4"></embed></object>',
    '<iframe src="https://www.youtube.com/embed/abcdefghijk"></iframe></embed>',
  ],
  [
    '<img src="data:image/gif;base64,R0" data-src="a.png?b=1&amp;c=2">',
    '<img src="a.png?b=1&amp;c=2" src="data:image/gif;base64,R0" data-src="a.png?b=1&amp;c=2">',
  ],
  [`¡Vamos ${flag}!`, '¡Vamos 🇨🇴!'],
  ['<img height="16" alt="Logo" src="a.png">', '<img height="16" alt="Logo" src="a.png">'],
])('the code %s', (written, code) => {
  expect(pastedCode(written)).toBe(code)
})

const counter = '<IMG SRC="https://ads.example/i" HEIGHT="1" WIDTH="1" ALT="Advertisement">'
const program = '<script>add("https://connect.facebook.net/en_US/fbevents.js")</script>'

it.each([
  counter,
  `${program}<noscript>${counter}</noscript>`,
  '<noscript>Active JavaScript</noscript>',
  '<script async src="https://ads.example/a.js"></script>',
  '<iframe src="https://ads.example/" width="0" height="0"></iframe>',
  '<iframe src="https://ads.example/" style="display: none"></iframe>',
])('what only counts readers is not there: %s', (code) => {
  expect(pastedCode(`<p>Uno</p>${code}`)).toBe('<p>Uno</p>')
})

it.each([
  '<iframe src="https://mapas.example/" width="100%" height="1"></iframe>',
  '<div data-id="a"></div><script async src="https://graficas.example/a.js"></script>',
  '<noscript><img src="a.png"></noscript>',
])('what is still to come, or stands for it, is there: %s', (code) => {
  expect(pastedCode(`<p>Uno</p>${code}`)).toBe(`<p>Uno</p>${code}`)
})
