import { escapeHtml, layout } from '../../server/layout'

/**
 * One article's debate as a page, to be shown in a frame. Whoever may write has their token behind the address's "#",
 * where it reaches the page and no log. Where its links lead, the address has no say in.
 */
export function debatePage(article: number, url: string): string {
  return layout({
    title: 'Comentarios',
    embedded: true,
    // Its links belong into a window, not into the frame.
    body: '<base target="_blank"><div id="logora_comments"></div>',
    script: `const given=new URLSearchParams(location.hash.slice(1));const theme=given.get('theme');if(theme)document.documentElement.style.colorScheme=theme;window.logora_config={shortname:'kovarelo',remote_auth:given.get('token')||'',resource:{id:'${article}',url:${JSON.stringify(url)}}};document.body.append(Object.assign(document.createElement('script'),{src:'/comments.js'}));new ResizeObserver(()=>parent.postMessage({debateHeight:document.documentElement.offsetHeight},'*')).observe(document.body)`,
  })
}

const page = (title: string, body: string) =>
  layout({ title, embedded: true, body: `<h1>${escapeHtml(title)}</h1>${body}` })

export function charterPage(): string {
  return page(
    'Carta de moderación',
    '<p class="lead">Aquí se discuten ideas, no personas.</p><h2>Se publica</h2><p>Lo que aporta: un dato, una experiencia, una duda, una opinión contraria dicha con respeto.</p><h2>No se publica</h2><p>Insultos, amenazas, datos personales de otros, publicidad y mensajes repetidos.</p><h2>Quién decide</h2><p>Si retiramos un comentario, su autor recibe la razón y puede pedir que otra persona lo revise.</p>',
  )
}

export function termsPage(): string {
  return page(
    'Términos de servicio',
    '<p>Lo que escribes sigue siendo tuyo. Al publicarlo permites que se muestre junto al artículo y que otros lectores lo compartan. Puedes borrarlo cuando quieras.</p>',
  )
}

export function profilePage(name: string): string {
  return page(name, '<p class="soft">Participa en los debates de Kovarelo.</p>')
}
