import { expect, it } from 'vitest'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { partsAroundFrames } from './partsAroundFrames'

const hosts = { siteDomain: 'diario.example', helpDeskHost: '' } as WebHosts
const map = 'https://mapas.example/embed?pb=1'

it.each([
  [`<p><iframe src="${map}" width="600" height="450"></iframe></p>`, [{ address: map, aspectRatio: 4 / 3 }]],
  [`<iframe src="${map.slice(6)}" width="100%" height="450"></iframe>`, [{ address: map, height: 450 }]],
  [`<iframe src="${map}" width="100%" height="100%"></iframe>`, [{ address: map }]],
  [`<iframe src="${map}" style="width:100%;height:600px;"></iframe>`, [{ address: map, height: 600 }]],
  [
    `<div class="a"><p>El <b>trazado <iframe src="${map}"></iframe> nuevo</b></p></div><img src="b.png">`,
    [
      '<div class="a"><p>El <b>trazado </b></p></div>',
      { address: map },
      '<div class="a"><p><b> nuevo</b></p></div><img src="b.png">',
    ],
  ],
  [
    `<iframe src="${map}"></iframe><br><iframe src="${map}"></iframe><p>Fuente: el acueducto</p>`,
    [{ address: map }, { address: map }, '<p>Fuente: el acueducto</p>'],
  ],
  // What only works as a whole, and what isn't theirs.
  [`<iframe src="${map}"></iframe><script src="https://mapas.example/a.js"></script>`, []],
  [`<table><tr><td><iframe src="${map}"></iframe></td></tr></table>`, []],
  ['<iframe src="http://mapas.example/"></iframe>', []],
  ['<p>Agua</p><iframe src="//www.diario.example/infografias/agua-12/index.html"></iframe>', []],
])('frames of others and what stands around them: %s', (html, parts) => {
  expect(partsAroundFrames(html, hosts)).toEqual(parts)
})
