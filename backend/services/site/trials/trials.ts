import { setTimeout as wait } from 'node:timers/promises'
import { layout } from '../../../server/layout'
import { Refusal } from '../../../server/Refusal'
import type { Server } from '../../../server/Server'

const folder = '/files/pruebas'

interface Trial {
  title: string
  body: string
  script?: string
}

const link = (href: string, text: string, more = '') => `<li><a href="${href}" ${more}>${text}</a></li>`
const list = (...items: string[]) => `<ul>${items.join('')}</ul>`

/** What pages in the wild do to whoever shows them. The list at "index.html" leads to each. */
const pages: Record<string, Trial> = {
  'index.html': {
    title: 'Páginas difíciles',
    body: list(
      link('error.html', 'Falla'),
      link('lenta.html', 'Nunca responde'),
      link('vueltas', 'Redirige sin fin'),
      link('sin-marca', 'Pierde la marca "webview" en el camino'),
      link('ventanas.html', 'Abre ventanas'),
      link('descarga.csv', 'Descarga un archivo'),
      link('exportar', 'Descarga un archivo sin decirlo antes'),
      link('aplicaciones.html', 'Pide otras aplicaciones'),
      link('crece.html', 'Crece sin fin'),
      link('capa.html', 'Se tapa a sí misma'),
      link('marcos.html', 'Marcos dentro de marcos'),
      link('curiosa.html', 'Quiere saber quién la muestra'),
      link('larga.html', 'Más de 14 000 puntos de alto'),
      link('http://127.0.0.1:9/', 'Un servidor que no está'),
    ),
  },
  'ventanas.html': {
    title: 'Abre ventanas',
    body: `${list(link('/economia', 'En otra ventana, del sitio', 'target="_blank"'), link('https://elsewhere.example/', 'En otra ventana, de otros', 'target="_blank" rel="noopener"'))}<button onclick="window.open('/economia')">window.open</button> <button onclick="const w=window.open('');setTimeout(()=>{w.location='https://elsewhere.example/'},300)">Primero la ventana, después la dirección</button>`,
    script: "open('https://elsewhere.example/sin-permiso')",
  },
  'aplicaciones.html': {
    title: 'Pide otras aplicaciones',
    body: list(
      link('whatsapp://send?text=Hola', 'WhatsApp'),
      link('mailto:ayuda@kovarelo.example?subject=Hola&amp;body=Una%20pregunta', 'Correo'),
      link('tel:+576010000000', 'Teléfono'),
      link('sms:+573000000000?body=Hola', 'Mensaje'),
      link('geo:4.65,-74.05', 'Mapa'),
      link('kovarelo://economia', 'Esta misma aplicación'),
      link('intent://page#Intent;scheme=https;package=com.example.app;end', 'Una de Android'),
      link('itms-apps://itunes.apple.com/app/id1', 'La tienda'),
      link('no-existe://nada', 'Una que nadie tiene'),
    ),
  },
  'crece.html': {
    title: 'Crece sin fin',
    body: '<p>Cada medio segundo, un párrafo más.</p>',
    script:
      "setInterval(()=>document.querySelector('main').append(Object.assign(document.createElement('p'),{textContent:'Y otro más.'})),500)",
  },
  'capa.html': {
    title: 'Se tapa a sí misma',
    body: '<p>Debajo de la capa hay un texto.</p><div role="dialog" style="position:fixed;inset:0;display:grid;place-items:center;background:#000c;color:#fff"><p>Suscríbete a algo. <button onclick="this.closest(\'div\').remove()">Cerrar</button></p></div>',
  },
  'marcos.html': {
    title: 'Marcos dentro de marcos',
    body: '<p>Primer marco:</p><iframe src="marco.html" style="width:100%;height:260px"></iframe>',
  },
  'marco.html': {
    title: 'Marco',
    body: '<p>Segundo marco:</p><iframe src="curiosa.html" style="width:100%;height:140px"></iframe>',
  },
  'curiosa.html': {
    title: 'Quiere saber quién la muestra',
    body: '<output id="found">Mira…</output>',
    script: `const tries={ventana:()=>top===self?'sola':top.document.title,memoria:()=>Object.keys(localStorage).length+' cosas',galletas:()=>document.cookie||'ninguna'};document.getElementById('found').textContent=Object.entries(tries).map(([name,look])=>{try{return name+': '+look()}catch(error){return name+': cerrada'}}).join(' · ')`,
  },
  'larga.html': {
    title: 'Una página muy larga',
    body: Array.from(
      { length: 60 },
      (_, index) =>
        `<section style="height:300px;border-top:1px solid var(--line)"><h2>Kilómetro ${index + 1}</h2></section>`,
    ).join(''),
  },
}

export function trials(server: Server): void {
  for (const [name, page] of Object.entries(pages)) {
    const text = layout({ ...page, body: `<h1>${page.title}</h1>${page.body}`, embedded: true })
    server.get(`${folder}/${name}`, async (_, reply) => reply.type('text/html; charset=utf-8').send(text))
  }
  server.get(`${folder}/error.html`, async () => {
    throw new Refusal(503, 'Estamos en mantenimiento.')
  })
  server.get(`${folder}/lenta.html`, async (request) => {
    await wait(120_000, undefined, { ref: false, signal: request.signal }).catch(() => {})
    throw new Refusal(408, 'Esta página tardó demasiado.')
  })
  server.get(`${folder}/vueltas`, async ({ query }, reply) => {
    const { n = 0 } = query as { n?: string }
    return reply.redirect(`${folder}/vueltas?n=${(Number(n) || 0) + 1}`)
  })
  server.get(`${folder}/sin-marca`, async ({ query }, reply) =>
    'webview' in (query as object)
      ? reply.redirect(`${folder}/sin-marca`)
      : reply.redirect(`${folder}/larga.html`),
  )
  for (const name of ['descarga.csv', 'exportar'])
    server.get(`${folder}/${name}`, async (_, reply) =>
      reply
        .header('Content-Disposition', 'attachment; filename="embalses.csv"')
        .type('text/csv; charset=utf-8')
        .send('embalse,porcentaje\nLaguna Grande,71\nEl Arrayán,64\n'),
    )
}
