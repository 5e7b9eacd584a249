import type { Story } from '../../content/types'
import { escapeHtml } from '../../server/layout'

/** What the newsroom fills in. Everything but the words or the article can stay empty. */
export function deskForm(stories: readonly Story[]): string {
  const choices = stories
    .map(({ id, title }) => `<option value="${id}">${escapeHtml(title)}</option>`)
    .join('')
  return `<h1>Enviar una notificación</h1>
<p class="soft">Llega a los navegadores que tienen la app abierta y las notificaciones activas.</p>
<form style="display:grid;gap:16px">
${field('Artículo', `<select name="article"><option value="">Ninguno</option>${choices}</select>`)}
${field('Título', '<input name="title" placeholder="Kovarelo">')}
${field('Texto', '<input name="body" placeholder="El titular del artículo">')}
${field('Enlace', '<input name="link" placeholder="El del artículo">')}
${field('Imagen', '<input name="picture" placeholder="La del artículo">')}
${field('Solo para quienes siguen un tema', '<input name="topic" placeholder="ultima-hora">')}
${field('Solo para una persona', '<input name="reader" type="email" placeholder="ana@example.test">')}
<div><button>Enviar</button></div><p role="status" class="soft"></p>
</form>`
}

const field = (label: string, control: string) =>
  `<label style="display:grid;gap:4px"><span>${label}</span>${control}</label>`
