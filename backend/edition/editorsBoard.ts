interface Figure {
  name: string
  value: string
  change: string
  /** Whether the change is good news. */
  isGood: boolean
  /** The last eight measurements. */
  course: number[]
}

const figures: Figure[] = [
  {
    name: 'Agua en los embalses',
    value: '70 %',
    change: '12 puntos más que en abril',
    isGood: true,
    course: [58, 55, 51, 49, 54, 61, 66, 70],
  },
  {
    name: 'Inflación anual',
    value: '4,8 %',
    change: 'la más baja en tres años',
    isGood: true,
    course: [9, 8.4, 7.7, 7, 6.4, 5.8, 5.2, 4.8],
  },
  {
    name: 'Minutos en un trancón',
    value: '47',
    change: '3 más que hace un año',
    isGood: false,
    course: [41, 42, 44, 43, 45, 44, 46, 47],
  },
  {
    name: 'Libros prestados hoy',
    value: '18.204',
    change: 'uno cada cinco segundos',
    isGood: true,
    course: [12, 13, 15, 14, 16, 15, 17, 18],
  },
]

const style =
  '.cifras{--ink:#000;--soft:#535353;--line:#d8d8d8;--tint:#f3f6f8;--blue:#0b5891;--warm:#b4531a;color:var(--ink);font:16px/1.4 IBMPlexSans,system-ui,sans-serif}@media(prefers-color-scheme:dark){.cifras{--ink:#fff;--soft:#bbb;--line:#4c4c4c;--tint:#2a2a2a;--blue:#52bff7;--warm:#ff9d5c}}.cifras *{box-sizing:border-box;margin:0}.cifras h2{font:700 24px/1.15 PublicoHeadline,Georgia,serif;border-top:3px solid var(--blue);padding:14px 0 12px}.cifras ul{list-style:none;padding:0;display:grid;grid-template-columns:repeat(auto-fit,minmax(150px,1fr));gap:10px}.cifras li{background:var(--tint);border-radius:10px;padding:14px 14px 12px;display:flex;flex-direction:column}.cifras li b{font:700 32px/1.1 PublicoHeadline,Georgia,serif;color:var(--blue);margin:4px 0}.cifras li.mal b{color:var(--warm)}.cifras small{color:var(--soft);font-size:13px}.cifras svg{width:100%;height:34px;margin-top:auto;padding-top:8px;display:block;overflow:visible}.cifras details{border-bottom:1px solid var(--line);margin-top:10px}.cifras summary{cursor:pointer;padding:12px 0;font-weight:600;min-height:44px}.cifras details p{padding:0 0 14px;color:var(--soft)}'

/** What editors build by hand for the front page: a piece of HTML with its own styles, and a part that opens. */
export function editorsBoard(): string {
  const cards = figures.map(
    ({ name, value, change, isGood, course }) =>
      `<li${isGood ? '' : ' class="mal"'}><small>${name}</small><b>${value}</b><small>${change}</small>${sparkline(course, isGood)}</li>`,
  )
  return `<section class="cifras" data-kv-embed-root><style>${style}</style><h2>El país en cuatro cifras</h2><ul>${cards.join('')}</ul><details data-kv-collapsible-trigger><summary>¿De dónde salen?</summary><p data-kv-collapsible-panel>La Unidad de Datos las actualiza cada mañana con mediciones públicas. Si una cambia mucho, llamamos a preguntar por qué antes de publicarla. <a href="/datos">Todos los datos</a></p></details></section>`
}

function sparkline(course: number[], isGood: boolean): string {
  const [low, high] = [Math.min(...course), Math.max(...course)]
  const points = course.map(
    (value, index) => `${(index * 100) / (course.length - 1)},${24 - ((value - low) / (high - low)) * 22}`,
  )
  return `<svg viewBox="0 0 100 26" preserveAspectRatio="none" aria-hidden="true"><polyline points="${points.join(' ')}" fill="none" stroke="var(--${isGood ? 'blue' : 'warm'})" stroke-width="2" vector-effect="non-scaling-stroke"/></svg>`
}
