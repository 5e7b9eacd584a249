export interface Advertiser {
  /** As its addresses have it. */
  name: string
  company: string
  headline: string
  action: string
  ground: string
  ink: string
  /** SVG on a field of 300 by 250. Its lower half stays free for the words. */
  drawing: string
}

const cloud = (x: number, y: number, size: number, colour: string) =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="${colour}" d="M6 20a10 10 0 0 1 2-20 14 14 0 0 1 25-2 11 11 0 0 1 9 22z"/>`

const wheel = (x: number) =>
  `<circle cx="${x}" cy="98" r="29" fill="none" stroke="#fff" stroke-width="5"/><circle cx="${x}" cy="98" r="5" fill="#ffc94a"/>`

const bun = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><ellipse rx="36" ry="27" fill="#d98a45"/><ellipse cx="-3" cy="-5" rx="29" ry="19" fill="#eeb069"/><path d="M-16 -9q6 -7 12 -7M2 -15q8 0 12 6" stroke="#fff3df" stroke-width="3.5" stroke-linecap="round" fill="none"/></g>`

const book = (x: number, y: number, width: number, colour: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="21" rx="3" fill="${colour}"/><rect x="${x + 12}" y="${y}" width="5" height="21" fill="#fff" opacity=".55"/>`

/** Who advertises in the newspaper. None of them exists. */
export const advertisers: readonly Advertiser[] = [
  {
    name: 'cafe-tres-nubes',
    company: 'Café Tres Nubes',
    headline: 'Tostado ayer.\nEn tu taza mañana.',
    action: 'Pedir una libra',
    ground: '#4a2c1d',
    ink: '#fff3e0',
    drawing: `${cloud(60, 32, 1, '#8a5c40')}${cloud(128, 16, 1.25, '#a9754f')}${cloud(204, 38, 0.9, '#8a5c40')}<circle cx="193" cy="86" r="14" fill="none" stroke="#f4ead8" stroke-width="8"/><path d="M104 62h88v20a40 40 0 0 1-40 40h-8a40 40 0 0 1-40-40z" fill="#f4ead8"/><path d="M104 62h88v9h-88z" fill="#d9a05b"/><rect x="92" y="126" width="112" height="6" rx="3" fill="#f4ead8"/>`,
  },
  {
    name: 'ruedas-lucero',
    company: 'Ruedas Lucero',
    headline: 'Sube a La Calera\nsin despeinarte.',
    action: 'Probar una bicicleta',
    ground: '#0e5c63',
    ink: '#ffffff',
    drawing: `<path d="M0 134L70 48l36 40 52-74 70 84 30-32 42 68z" fill="#1b7a80"/><path d="M0 127h300v7H0z" fill="#0a484e"/>${wheel(104)}${wheel(196)}<path d="M104 98l26-42h48l18 42M130 56l22 42h-48M152 98l28-46M122 46h18M176 40l14-4" stroke="#ffc94a" stroke-width="6" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`,
  },
  {
    name: 'hamacas-ventolera',
    company: 'Hamacas Ventolera',
    headline: 'Hechas a mano\npara no hacer nada.',
    action: 'Ver colores',
    ground: '#f6c453',
    ink: '#3a2410',
    drawing:
      '<circle cx="150" cy="46" r="30" fill="#fbe3a4"/><path d="M36 134V22M264 134V22" stroke="#7a4a21" stroke-width="11" stroke-linecap="round"/><path d="M38 40Q150 176 262 40Q150 128 38 40z" fill="#c8473a"/><path d="M52 54Q150 160 248 54M68 66Q150 146 232 66" stroke="#fff1cf" stroke-width="5" fill="none"/><path d="M38 40L30 32M262 40l8-8" stroke="#3a2410" stroke-width="4"/>',
  },
  {
    name: 'vuelos-guacamaya',
    company: 'Vuelos Guacamaya',
    headline: 'El mar queda\na una siesta de aquí.',
    action: 'Buscar vuelos',
    ground: '#17375e',
    ink: '#ffffff',
    drawing:
      '<circle cx="222" cy="66" r="34" fill="#f2b33d"/><path d="M0 96q25-14 50 0t50 0 50 0 50 0 50 0 50 0v38H0z" fill="#2e78a8"/><path d="M0 114q25-12 50 0t50 0 50 0 50 0 50 0 50 0v20H0z" fill="#5aa7cf"/><path d="M54 76l88-38q14-5 18 3t-8 14l-26 13-14 34-10 3 3-28-25 11-8 13-8 1 1-19z" fill="#fff"/><path d="M92 58l-30-22 11-4 40 17z" fill="#e2574c"/>',
  },
  {
    name: 'el-ultimo-renglon',
    company: 'Librería El Último Renglón',
    headline: 'Una novela prestada\nno cuenta como propia.',
    action: 'Elegir la próxima',
    ground: '#efe6d6',
    ink: '#2b2622',
    drawing: `${book(70, 112, 152, '#0b5891')}${book(84, 90, 134, '#c8473a')}${book(66, 68, 146, '#2f7d5b')}${book(92, 46, 116, '#f2a93b')}<path d="M150 42q-26-18-52-8l-3-24q28-8 55 8 27-16 55-8l-3 24q-26-10-52 8z" fill="#fff" stroke="#2b2622" stroke-width="3.5" stroke-linejoin="round"/><path d="M150 18v24" stroke="#2b2622" stroke-width="3"/>`,
  },
  {
    name: 'dona-migaja',
    company: 'Panadería Doña Migaja',
    headline: 'A las cuatro sale\nel pan de la tarde.',
    action: 'Apartar el tuyo',
    ground: '#f8dcc7',
    ink: '#5a2413',
    drawing: `${bun(94, 62, 0.95)}${bun(206, 62, 0.95)}${bun(150, 44, 1)}${bun(116, 92, 1)}${bun(186, 92, 1)}<path d="M42 100h216l-18 32H60z" fill="#b5643a"/><path d="M52 112h196" stroke="#f8dcc7" stroke-width="4" stroke-dasharray="14 9"/>`,
  },
  {
    name: 'seguros-la-ceiba',
    company: 'Seguros La Ceiba',
    headline: 'Tu casa, a la sombra\nde algo grande.',
    action: 'Calcular en un minuto',
    ground: '#1f4d36',
    ink: '#ffffff',
    drawing:
      '<path d="M0 126q150-22 300 0v8H0z" fill="#173b29"/><path d="M142 126q8-30 4-60h22q-4 30 6 60z" fill="#8d6a45"/><circle cx="112" cy="56" r="34" fill="#5fa05f"/><circle cx="202" cy="56" r="34" fill="#5fa05f"/><circle cx="156" cy="42" r="40" fill="#7fbf6a"/><path d="M212 128v-26l21-17 21 17v26z" fill="#f7efe0"/><path d="M205 104l28-23 28 23" stroke="#d8563f" stroke-width="7" stroke-linejoin="round" fill="none"/><path d="M227 128v-15h12v15z" fill="#1f4d36"/>',
  },
  {
    name: 'colchones-siesta-larga',
    company: 'Colchones Siesta Larga',
    headline: 'Cien noches de prueba.\nNo hay que madrugar.',
    action: 'Acostarse un rato',
    ground: '#dcd5f3',
    ink: '#2b2350',
    drawing: `<path d="M236 20a30 30 0 1 0 26 46 25 25 0 0 1-26-46z" fill="#f2b33d"/>${cloud(46, 30, 1, '#ffffff')}<path d="M54 132V74M246 132v-26" stroke="#2b2350" stroke-width="8" stroke-linecap="round"/><rect x="54" y="98" width="192" height="24" rx="9" fill="#fff"/><path d="M112 98q6-24 40-24h62q32 0 32 30v6H112z" fill="#7667c6"/><rect x="62" y="80" width="48" height="20" rx="10" fill="#f7f4ff"/>`,
  },
]
