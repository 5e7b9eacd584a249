import type { Network, Post } from '../../content/posts'
import { postAddress } from '../../edition/postEmbeds'
import { escapeHtml } from '../../server/layout'
import { tellHeight } from '../../server/tellHeight'

const looks: Record<Network, { name: string; colour: string; avatar: string }> = {
  twitter: { name: 'X', colour: '#46525c', avatar: '50%' },
  facebook: { name: 'Facebook', colour: '#2d5fb4', avatar: '50%' },
  instagram: { name: 'Instagram', colour: '#b4347a', avatar: '50%' },
  tiktok: { name: 'TikTok', colour: '#12727a', avatar: '50%' },
  spotify: { name: 'Spotify', colour: '#1f7a45', avatar: '10px' },
}

const style =
  ':root{color-scheme:light dark;--ink:#16191c;--soft:#5c6670;--line:#d5dce1;--card:#fff}@media(prefers-color-scheme:dark){:root{--ink:#f2f2f2;--soft:#a9b4bd;--line:#3d464d;--card:#191e22}}*{box-sizing:border-box}body{margin:0;padding:1px 0;font:1rem/1.45 system-ui,-apple-system,"Segoe UI",Roboto,sans-serif;color:var(--ink)}article{border:1px solid var(--line);border-radius:14px;background:var(--card);overflow:hidden;max-width:550px;margin:0 auto}header{display:flex;flex-wrap:wrap;gap:4px 12px;align-items:center;padding:14px 16px 0}i{flex:none;width:44px;height:44px;display:grid;place-items:center;color:#fff;background:var(--own);font:700 20px PublicoHeadline,Georgia,serif}b{display:block;line-height:1.2}small{color:var(--soft);font-size:.875rem}header em{margin-left:auto;font:700 .8125rem system-ui;color:var(--own);filter:saturate(1.2)}p{margin:0;padding:12px 16px 14px;font-size:1.0625rem;overflow-wrap:anywhere}img{display:block;width:100%;height:auto;object-fit:cover}footer{display:flex;flex-wrap:wrap;gap:2px 16px;justify-content:space-between;padding:10px 16px 12px;border-top:1px solid var(--line);font-size:.875rem;color:var(--soft)}a{color:inherit}audio{width:calc(100% - 32px);margin:0 16px 14px;display:block}@media(prefers-color-scheme:dark){header em{color:var(--soft)}}'

const page = (body: string, own = '#5c6670') =>
  `<!doctype html><html lang="es" style="--own:${own}"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><link rel="icon" href="data:,"><title>Publicación</title><style>${style}</style></head><body>${body}<script>${tellHeight}</script></body></html>`

export function postPage(post: Post, site: string, now: Date): string {
  const { network, id, author, handle, text, likes, hoursAgo, picture } = post
  const { name, colour, avatar } = looks[network]
  const when = new Date(now.getTime() - hoursAgo * 3_600_000).toLocaleDateString('es-CO', {
    timeZone: 'America/Bogota',
    day: 'numeric',
    month: 'long',
  })
  const shapes = { instagram: [800, 800], tiktok: [720, 960] }
  const [width, height] = shapes[network as keyof typeof shapes] ?? [800, 450]
  const image =
    picture && network !== 'spotify'
      ? `<img src="${site}/files/image_${width}_${height}/uploads/${picture}.jpg" alt="" width="${width}" height="${height}" style="aspect-ratio:${width}/${height}">`
      : ''
  const sound =
    network === 'spotify'
      ? `<audio controls preload="none" src="${site}/summaryandheadlines/3599999/summary_3599999.mp3"></audio>`
      : ''
  const thanks = likes > 0 ? `${likes.toLocaleString('es-CO')} me gusta` : 'Episodio'
  return page(
    `<article data-post="${id}"><header><i style="border-radius:${avatar}" aria-hidden="true">${escapeHtml(author[0] ?? '')}</i><span><b>${escapeHtml(author)}</b><small>${network === 'spotify' ? escapeHtml(handle) : `@${escapeHtml(handle)}`}</small></span><em>${name}</em></header><p>${escapeHtml(text)}</p>${image}${sound}<footer><span>${thanks}</span><a href="${postAddress[network](post)}" target="_blank" rel="noopener">${when}</a></footer></article>`,
    colour,
  )
}

export const missingPostPage = page(
  '<article><p>Esta publicación ya no está disponible. Su autor la borró o la hizo privada.</p></article>',
)
