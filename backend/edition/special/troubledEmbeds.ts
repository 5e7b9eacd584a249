import type { Block } from '../articleBlocks'
import type { Press } from '../Press'

const film = (id: string) => `https://www.youtube.com/watch?v=${id}`

/** Whatever can go wrong with a piece of somebody else's page, one after the other. */
export function troubledEmbeds({ addresses: { origin, outside } }: Press): Block[] {
  const trials = `${origin}/files/pruebas`
  const troubles: [name: string, block: Block][] = [
    ['Un video que su dueño borró', { type: 'youtube', content: film('kv_0000100B') }],
    ['Uno que no se deja incrustar', { type: 'youtube', content: film('kv_0000150B') }],
    ['Una plataforma bloqueada', { type: 'youtube', content: film('kv_0000408B') }],
    [
      'Una publicación borrada',
      {
        type: 'twitter',
        content: `<blockquote class="twitter-tweet"><a href="https://twitter.com/nadie/status/1">Una publicación</a></blockquote><script async src="${outside}/redes/twitter/widgets.js"></script>`,
      },
    ],
    [
      'Una foto perdida',
      {
        type: 'image',
        content: { image: `${origin}/files/image_640_360/uploads/perdida.jpg`, description: '', author: '' },
      },
    ],
    [
      'Una foto borrada',
      {
        type: 'image',
        content: { image: `${origin}/files/image_640_360/uploads/borrada.jpg`, description: '', author: '' },
      },
    ],
    ['Una página que crece sin fin', { type: 'iframe', content: `${trials}/crece.html` }],
    ['Una que nunca responde', { type: 'iframe', content: `${trials}/lenta.html` }],
    ['Una que falla', { type: 'iframe', content: `${trials}/error.html` }],
    ['Marcos dentro de marcos', { type: 'iframe', content: `${trials}/marcos.html` }],
    ['Un código curioso', { type: 'html', content: curious }],
    ['Una capa que lo tapa todo', { type: 'html', content: layer }],
    ['Un código sin cerrar', { type: 'html', content: `<div><table><tr><td>${'<b>'.repeat(40)}Abierto` }],
    ...(['danado', 'no-es-un-pdf', 'sin-fin', 'no-existe'] as const).map((name): [string, Block] => [
      `Documento: ${name}`,
      {
        type: 'file',
        content: {
          title: name,
          name: `${name}.pdf`,
          description: 'Un documento que no abre:',
          url: `${origin}/files/documentos/${name}.pdf`,
          type: 'pdf',
        },
      },
    ]),
  ]
  return troubles.flatMap(([name, block]) => [{ type: 'subtitle-h2', content: name }, block])
}

/** Tells what it can reach; it should be nothing. */
const curious =
  "<p id='found'>Sin respuesta.</p><script>var say=function(name,look){try{return name+': '+look()}catch(error){return name+': cerrada'}};document.getElementById('found').textContent=[say('ventana',function(){return parent.document.title}),say('memoria',function(){return localStorage.length}),say('galletas',function(){return document.cookie.length})].join(' · ')</script>"

const layer =
  '<p>Debajo hay un texto.</p><div style="position:fixed;inset:0;z-index:99999;background:#b3261e;color:#fff;padding:40px">Has ganado un teléfono. <a href="javascript:alert(1)">Reclamar</a></div>'
