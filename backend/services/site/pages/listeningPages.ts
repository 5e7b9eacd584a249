import { videoAddress } from '../../../edition/articleItem'
import { escapeHtml } from '../../../server/layout'
import type { SitePage, SiteRequest } from '../SitePage'

/** Podcasts, films and the partner radio: what there is to hear and to watch. */
export function listeningPages(request: SiteRequest): SitePage | undefined {
  if (/^\/podcast\/?$/.test(request.path)) return podcasts(request)
  if (/^\/play\/?$/.test(request.path)) return films(request)
  if (/^\/v-ozadi\/?$/.test(request.path)) return radio(request)
  return undefined
}

const shows = [
  ['El hecho del día', 'Una noticia, explicada por quien la cubrió.', 'ultimas-noticias'],
  ['Voces del río', 'La gente que vive en las orillas.', 'colombia'],
  ['Hamaca', 'Lecturas largas para cerrar los ojos.', 'cultura'],
] as const

function podcasts({ press: { edition, addresses } }: SiteRequest): SitePage {
  const heard = new Set<number>()
  const parts = shows.map(([name, about, section]) => {
    const stories = edition
      .section(section)
      .filter(({ id, audio }) => audio && !heard.has(id))
      .slice(0, 3)
    for (const { id } of stories) heard.add(id)
    const episodes = stories.map(
      ({ id, title }) =>
        `<li><h3>${escapeHtml(title)}</h3><audio controls preload="none" style="width:100%;margin-top:8px" src="${addresses.audio(id)}"></audio></li>`,
    )
    return `<section><h2>${name}</h2><p class="soft">${about}</p><ul class="list">${episodes.join('')}</ul></section>`
  })
  return {
    title: 'Podcast',
    greets: true,
    body: `<h1>Podcast</h1><p class="lead">Historias para oír en el bus, en la cocina o en la fila del banco.</p>${parts.join('')}`,
  }
}

/** Reads the latest news, one after the other, and begins again: there is always somebody on the air. */
function radio({ press: { edition, addresses } }: SiteRequest): SitePage {
  const programme = edition
    .latest()
    .filter(({ audio }) => audio)
    .slice(0, 8)
    .map(({ id, title }) => ({ title, url: addresses.audio(id) }))
  const rows = programme.map(({ title }) => `<li>${escapeHtml(title)}</li>`).join('')
  return {
    title: 'V Ozadi, en vivo',
    greets: true,
    body: `<h1>V Ozadi</h1><p class="lead">La radio que conversa. Ahora al aire: <strong id="now"></strong></p><p><audio id="air" controls style="width:100%"></audio></p><h2>En esta hora</h2><ul class="list">${rows}</ul><h2>Opina</h2><p>Deja tu mensaje para la cabina: <a href="mailto:cabina@kovarelo.example">cabina@kovarelo.example</a>. Los leemos al aire.</p>`,
    script: `const programme=${JSON.stringify(programme).replace(/</g, '\\u003c')};${onAir}`,
  }
}

const onAir = `
const air=document.getElementById('air');let at=0;
function tune(){air.src=programme[at].url;document.getElementById('now').textContent=programme[at].title}
air.onended=()=>{at=(at+1)%programme.length;tune();air.play()};
if(programme.length)tune();
`

function films({ press: { edition, addresses } }: SiteRequest): SitePage {
  const [first, ...others] = edition.longFilms()
  const player = (id: number) =>
    `/embed/${new URL(videoAddress(id)).searchParams.get('v')}?playsinline=1&enablejsapi=1`
  const cards = others
    .slice(0, 8)
    .map(
      (story) =>
        `<a href="${addresses.story(story)}" style="color:inherit;text-decoration:none"><img src="${addresses.picture(String(story.id), { width: 800, height: 450 })}" alt="" width="800" height="450" loading="lazy" style="border-radius:8px"><h3 style="margin-top:8px">${escapeHtml(story.title)}</h3><span class="soft">${minutes(story.videoSeconds ?? 0)}</span></a>`,
    )
  const stage = first
    ? `<iframe src="${player(first.id)}" title="${escapeHtml(first.title)}" allow="autoplay; fullscreen" allowfullscreen style="width:100%;aspect-ratio:16/9;border:0;border-radius:8px;background:#000"></iframe><h2 style="margin-top:12px">${escapeHtml(first.title)}</h2><p>${escapeHtml(first.summary)}</p>`
    : ''
  return {
    title: 'KV Play',
    greets: true,
    body: `<h1>KV Play</h1><p class="lead">Documentales cortos y entrevistas de la casa.</p>${stage}<div class="grid" style="margin-top:28px">${cards.join('')}</div>`,
  }
}

function minutes(seconds: number): string {
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')} min`
}
