/** Small drawings that stand beside a headline: sponsors, games, services. None belongs to anybody. */

const blue = '#0b5891'
const gold = '#f2b33d'
const red = '#c8473a'
const cream = '#f7f1e4'

const square = (body: string, ground = cream) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100"><rect width="100" height="100" rx="14" fill="${ground}"/>${body}</svg>`

const brand = (mark: string, name: string, ink: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="160" viewBox="0 0 200 80">${mark}<text x="68" y="47" font-family="Georgia, 'DejaVu Serif', serif" font-size="20" font-weight="700" fill="${ink}">${name}</text></svg>`

const cells = (count: number, cell: (column: number, row: number) => string) =>
  Array.from({ length: count * count }, (_, index) => cell(index % count, Math.floor(index / count))).join('')

/** In a grey that can be seen on a light page and on a dark one. */
const network = (lines: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24" fill="none" stroke="#808a91" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round">${lines}</svg>`

const emblems: Record<string, string> = {
  'redes/whatsapp': network('<path d="M3.5 20.5l1.3-4.2a8.5 8.5 0 1 1 3.1 3zM8.5 10.5h7M8.5 14h4.5"/>'),
  'redes/facebook': network(
    '<path d="M14 21v-8h3l.5-3.5H14V7.5c0-1 .5-2 2-2h1.7V2.6c-3.7-.7-7 .4-7 4.4v2.5H7.5V13h3.2v8"/>',
  ),
  'redes/email': network('<rect x="2.5" y="5" width="19" height="14" rx="2"/><path d="M3 7l9 6.5L21 7"/>'),
  'redes/twitter': network('<path d="M4 4h4.5l11.5 16h-4.5zM19.5 4l-6.5 7M11 13.5L4.5 20"/>'),
  'redes/telegram': network(
    '<path d="M21.5 3.5L2.5 11l6 2.5M21.5 3.5L17.5 20l-9-6.5M21.5 3.5l-13 10v6l3.5-3.5"/>',
  ),
  'marcas/fundacion-guadua': brand(
    `<g stroke="#3c7a4b" stroke-width="5" stroke-linecap="round"><path d="M22 64V18M34 64V26M46 64V14"/></g><g stroke="#fff" stroke-width="2"><path d="M18 34h8M30 44h8M42 30h8M42 48h8"/></g>`,
    'Guadua',
    '#3c7a4b',
  ),
  'marcas/cafe-tres-filos': brand(
    `<path d="M10 60L26 30L36 46L44 34L58 60Z" fill="#6b3f24"/><circle cx="44" cy="20" r="7" fill="${gold}"/>`,
    'Tres Filos',
    '#6b3f24',
  ),
  'juegos/crucigrama': square(
    cells(5, (x, y) => {
      const dark = [2, 6, 8, 12, 16, 18, 22].includes(y * 5 + x)
      return `<rect x="${15 + x * 14}" y="${15 + y * 14}" width="13" height="13" fill="${dark ? blue : '#fff'}"/>`
    }),
    '#cfe0ec',
  ),
  'juegos/sudoku': square(
    cells(3, (x, y) => {
      const digits = ['7', '', '2', '', '5', '', '9', '', '4']
      return `<rect x="${17 + x * 22}" y="${17 + y * 22}" width="21" height="21" fill="#fff"/><text x="${27.5 + x * 22}" y="${33 + y * 22}" text-anchor="middle" font-family="Georgia, 'DejaVu Serif', serif" font-size="16" fill="${red}">${digits[y * 3 + x]}</text>`
    }),
    '#f3d9d3',
  ),
  'juegos/palabra-oculta': square(
    cells(5, (x, y) => {
      const colours = ['#fff', gold, '#3c7a4b']
      return y > 3
        ? ''
        : `<rect x="${14 + x * 14.6}" y="${20 + y * 15}" width="13" height="13" rx="2" fill="${colours[(x * 2 + y * y) % 3]}"/>`
    }),
    '#dfe9d8',
  ),
  'servicios/puesto-de-votacion': square(
    `<path d="M50 18c-13 0-22 9-22 21 0 16 22 40 22 40s22-24 22-40c0-12-9-21-22-21z" fill="${red}"/><circle cx="50" cy="40" r="9" fill="#fff"/>`,
  ),
  'servicios/documentos': square(
    `<rect x="16" y="28" width="68" height="44" rx="5" fill="${gold}"/><circle cx="34" cy="46" r="8" fill="#fff"/><path d="M22 64c2-8 22-8 24 0z" fill="#fff"/><path d="M54 42h22M54 51h22M54 60h14" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`,
  ),
  'servicios/jurados': square(
    `<rect x="22" y="46" width="56" height="34" rx="3" fill="${blue}"/><path d="M38 46h24" stroke="#fff" stroke-width="4"/><path d="M40 16h22v28H40z" fill="#fff" stroke="${blue}" stroke-width="2"/><path d="M45 28l5 5 8-10" fill="none" stroke="${red}" stroke-width="3"/>`,
  ),
}

/** By telephone code, as horizontal or vertical stripes; "*" makes one twice as wide. */
const flags: Record<string, { stripes: string; upright?: boolean }> = {
  51: { stripes: '#d91023 #fff #d91023', upright: true },
  52: { stripes: '#006847 #fff #ce1126', upright: true },
  54: { stripes: '#74acdf #fff #74acdf' },
  57: { stripes: '#fcd116* #003893 #ce1126' },
  58: { stripes: '#ffcc00 #00247d #cf142b' },
  591: { stripes: '#d52b1e #f9e300 #007934' },
  593: { stripes: '#ffdd00* #034ea2 #ed1c24' },
  34: { stripes: '#aa151b #f1bf00* #aa151b' },
}

function drawFlag(code: string): string | undefined {
  if (!Object.hasOwn(flags, code)) return undefined
  const { stripes, upright } = flags[code] as (typeof flags)[string]
  const colours = stripes
    .split(' ')
    .flatMap((each) => Array(each.endsWith('*') ? 2 : 1).fill(each.slice(0, 7).replace('*', '')))
  const width = 60 / colours.length
  const bands = colours.map((colour, index) =>
    upright
      ? `<path d="M${index * width} 0h${width}v40h-${width}z" fill="${colour}"/>`
      : `<path d="M0 ${(index * width * 2) / 3}h60v${(width * 2) / 3}H0z" fill="${colour}"/>`,
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" width="60" height="40" viewBox="0 0 60 40">${bands.join('')}</svg>`
}

export function drawEmblem(folder: string, name: string): string | undefined {
  if (folder === 'banderas') return drawFlag(name)
  return Object.hasOwn(emblems, `${folder}/${name}`) ? emblems[`${folder}/${name}`] : undefined
}

/** Stands in where the newspaper has no picture. */
export function drawPlaceholder(width: number, height: number): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="#dfe6ec"/><text x="50%" y="50%" dy=".35em" text-anchor="middle" font-family="Georgia, 'DejaVu Serif', serif" font-weight="700" font-size="${Math.round(Math.min(width / 7, height / 3))}" fill="#9db3c4">Kovarelo</text></svg>`
}
