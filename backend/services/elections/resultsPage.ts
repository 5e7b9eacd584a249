import { escapeHtml, layout } from '../../server/layout'
import { pageScript } from '../../server/pageScript'
import type { Bulletin } from './writeBulletin'

interface Row {
  nca: string
  tv: string
  pv: string
}
interface Place {
  nd: string
  cdts: Row[]
}

/** What another bulletin changes. */
const parts = ['h2', 'h2 + p', '.contain-curules', '.contenedor-lista-depto']
/** As often as the app asks. */
const pause = 45_000

/** The results for whoever reads them as a page: the country, then each department in a list that opens. */
export async function resultsPage(bulletin: Bulletin): Promise<string> {
  const country = bulletin['colombiaglobal.json'] as { nb: number; pme: string; ua: string; cdts: Row[] }
  const { dpto } = bulletin['departamentosglobal.json'] as { dpto: Place[] }
  const places = dpto.map(({ nd, cdts }) => {
    const [first] = [...cdts].sort((one, other) => shareOf(other) - shareOf(one))
    return `<li><b>${escapeHtml(nd)}</b> <span class="soft">${escapeHtml(first!.nca)}, ${first!.pv}</span></li>`
  })
  return layout({
    title: 'Resultados en vivo',
    embedded: true,
    script: await pageScript('services/elections/renewResults.page.ts', { pause, parts }),
    body: `<h2 style="margin-top:0">Boletín nacional #${country.nb}</h2><p class="soft">${country.pme} de las mesas · ${country.ua}</p><ul class="list contain-curules" tabindex="0" aria-label="Candidatos" style="max-height:300px;overflow:auto">${[
      ...country.cdts,
    ]
      .sort((one, other) => shareOf(other) - shareOf(one))
      .map(candidate)
      .join(
        '',
      )}</ul><details><summary class="btn-lista-depto" style="min-height:44px;padding:12px 0;cursor:pointer;font-weight:600">Quién va ganando en cada departamento</summary><ul class="contenedor-lista-depto" style="max-height:300px;overflow:auto">${places.join('')}</ul></details>`,
  })
}

const shareOf = ({ pv }: Row) => Number(pv.replace(',', '.').replace('%', '')) || 0
const candidate = ({ nca, tv, pv }: Row) =>
  `<li style="padding:10px 0"><b style="float:right">${pv}</b>${escapeHtml(nca)}<span class="soft">${tv} votos</span></li>`
