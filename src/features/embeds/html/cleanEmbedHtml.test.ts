import { expect, it } from 'vitest'
import { cleanEmbedHtml } from './cleanEmbedHtml'

const clean = (html: string) =>
  cleanEmbedHtml(html, (address) => address.startsWith('https://known.example/'))

it.each([
  ['<p class=a onclick="x()">Uno<br/>dos</p>', '<p class="a">Uno<br>dos</p>'],
  ['<script>steal()</script>fin', 'fin'],
  [
    '<script src="https://known.example/w.js" async>x</script>',
    '<script src="https://known.example/w.js" async=""></script>',
  ],
  ['<script src="https://known.example.evil.example/w.js"></script>', ''],
  ['<SCRIPT\n>steal()', ''],
  ['<a href="java\tscript:x()">a</a>', '<a>a</a>'],
  ['<a href="&#106;avascript:x()">a</a>', '<a>a</a>'],
  ['<a href="tel:+57">a</a>', '<a href="tel:+57">a</a>'],
  ['<iframe src="data:text/html,x" srcdoc="<script>x</script>">y</iframe>', '<iframe></iframe>'],
  ['<img src=x onerror=x()>', '<img src="x">'],
  ['<svg><a xlink:href="javascript:x()"><text>a</text></a></svg>', '<svg><a><text>a</text></a></svg>'],
  ['<svg><a xlink:href="/a"><g></g></a></svg>', '<svg><a xlink:href="/a"><g></g></a></svg>'],
  [
    '<base href="https://evil.example/"><meta http-equiv="refresh" content="0"><form action="/x"><b>a</b></form>',
    '<b>a</b>',
  ],
  ['<div style="position : fixed;inset:0">a</div>', '<div style="position:static;inset:0">a</div>'],
  ['<style>p{position:fixed}@import url(x);</style>', '<style>p{position:static}@none url(x);</style>'],
  ['<style>@im@import x;port url(x);a/* @import */b</style>', '<style>@im@none x;port url(x);a b</style>'],
  ['<style></style ><img src=x onerror=x()></style>', '<style></style><img src="x">'],
  ['<p title="&quot;><script>x</script>">a</p>', '<p title="&quot;&gt;&lt;script&gt;x&lt;/script&gt;">a</p>'],
  ['<svg><path d="M0"/><g /><text>a</text></svg>', '<svg><path d="M0"></path><g></g><text>a</text></svg>'],
  [
    '<script src="https://other.example/w.js"></script><noscript><a href="/a"><img src="a.png"></a></noscript>',
    '<img src="a.png">',
  ],
  [
    '<script src="https://known.example/w.js"></script><noscript><img src="a.png"></noscript>',
    '<script src="https://known.example/w.js"></script>',
  ],
  ['<img src="a.png"><noscript><img src="a.png"></noscript>', '<img src="a.png">'],
  ['<noscript><img src="https://ads.example/i" width="1" height="1"></noscript>', ''],
  ['3 <4 <', '3 &lt;4 &lt;'],
  [
    '<html><head><title>Tabla</title></head><body>a</body></html>',
    '<html><head></head><body>a</body></html>',
  ],
])('%s', (html, expected) => {
  expect(clean(html)).toBe(expected)
})
