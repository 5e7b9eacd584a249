import { tellHeight } from '../../server/tellHeight'

const style =
  ':root{color-scheme:light dark;--ink:#1b1b1b;--soft:#5c6670;--line:#d9dee2;--blue:#0b5891;--gold:#d58f12}@media(prefers-color-scheme:dark){:root{--ink:#f2f2f2;--soft:#a9b4bd;--line:#3a4248;--blue:#6fc3f2;--gold:#f2b33d}}*{box-sizing:border-box}body{margin:0;padding:4px 0;color:var(--ink);font:.9375rem/1.4 system-ui,-apple-system,"Segoe UI",Roboto,sans-serif}h2{font:700 1.25rem/1.2 PublicoHeadline,Georgia,serif;margin:0 0 4px}p{margin:0 0 14px;color:var(--soft)}ol{list-style:none;margin:0;padding:0}li{display:grid;grid-template-columns:minmax(5.625rem,26%) 1fr auto;gap:10px;align-items:center;padding:5px 0}li span{height:18px;border-radius:3px;background:var(--blue)}li.own span{background:var(--gold)}li b{font-variant-numeric:tabular-nums}small{display:block;margin-top:12px;color:var(--soft)}svg{display:block;width:100%;height:auto;overflow:visible}text{font-size:11px;fill:var(--soft)}'

const districts = [
  ['Chapinero', 118],
  ['Usaquén', 112],
  ['Teusaquillo', 104],
  ['Suba', 91],
  ['Kennedy', 83],
  ['Bosa', 71],
  ['Usme', 66],
] as const

const uses = [
  ['Hogares', 54],
  ['Fugas', 36],
  ['Industria', 7],
  ['Oficinas', 3],
] as const

function bars(rows: readonly (readonly [string, number])[], marked: string): string {
  const most = Math.max(...rows.map(([, amount]) => amount))
  const items = rows.map(
    ([name, amount]) =>
      `<li${name === marked ? ' class="own"' : ''}>${name}<span style="width:${(amount / most) * 100}%"></span><b>${amount}</b></li>`,
  )
  return `<ol>${items.join('')}</ol>`
}

const levels = [62, 58, 51, 47, 44, 49, 57, 66, 71, 69, 64, 70]
const months = 'EFMAMJJASOND'
const points = levels.map((level, index) => `${12 + index * 28},${170 - level * 1.9}`)
const line = `<svg viewBox="0 0 360 190" role="img" aria-label="El nivel bajó hasta mayo y se recuperó"><path d="M12 75H320M12 170H320" stroke="var(--line)"/><text x="328" y="79">50 %</text><text x="328" y="174">0</text><polygon points="12,170 ${points.join(' ')} 320,170" fill="var(--blue)" opacity=".16"/><polyline points="${points.join(' ')}" fill="none" stroke="var(--blue)" stroke-width="2.5" stroke-linejoin="round"/>${[...months].map((month, index) => `<text x="${8 + index * 28}" y="187">${month}</text>`).join('')}</svg>`

interface Chart {
  title: string
  text: string
  body: string
  /** Some charts never say how high they are. */
  isMute?: boolean
}

const charts: Record<string, Chart> = {
  consumo: {
    title: 'Cuánta agua gasta cada localidad',
    text: 'Litros por persona al día',
    body: `${bars(districts, 'Kennedy')}<small>Fuente: balance anual del sistema</small>`,
  },
  embalses: {
    title: 'Un año en los embalses',
    text: 'Porcentaje de agua útil',
    body: `${line}<small>Fuente: mediciones diarias con regla y satélite</small>`,
  },
  mudo: {
    title: 'Adónde va el agua',
    text: 'De cada cien litros que salen de la planta',
    body: bars(uses, 'Fugas'),
    isMute: true,
  },
}

/** Charts tell their height in the words of the service that most newspapers use. */
export function chartPage(name: string): string | undefined {
  const chart = Object.hasOwn(charts, name) ? charts[name] : undefined
  if (!chart) return undefined
  const { title, text, body, isMute } = chart
  const tellAsCharts = `${tellHeight};new ResizeObserver(()=>parent.postMessage({'datawrapper-height':{'${name}':document.documentElement.offsetHeight}},'*')).observe(document.documentElement)`
  return `<!doctype html><html lang="es"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><link rel="icon" href="data:,"><title>${title}</title><style>${style}</style></head><body><h2>${title}</h2><p>${text}</p>${body}${isMute ? '' : `<script>${tellAsCharts}</script>`}</body></html>`
}
