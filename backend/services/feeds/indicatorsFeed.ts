interface Quote {
  name: string
  price: number
  prefix?: string
  suffix?: string
  /** In per cent; 0 hides the line. */
  change: number
}

const quotes: Quote[] = [
  { name: 'Dólar TRM', price: 3891, prefix: '$', change: -0.62 },
  { name: 'Euro', price: 4236.9, prefix: '$', change: 0.18 },
  { name: 'Petróleo Brent', price: 68.4, prefix: 'US$', change: -1.27 },
  { name: 'Café', price: 3.12, prefix: 'US$', suffix: '/lb', change: 0.84 },
  { name: 'Acciones Colombia', price: 1386.2, change: -0.31 },
  { name: 'UVR', price: 389.4471, prefix: '$', change: 0.02 },
  { name: 'Inflación anual', price: 4.8, suffix: '%', change: 0 },
  { name: 'Tasa de interés', price: 8.25, suffix: '%', change: 0 },
]

const swing = 0.0008

/** Made-up quotes that move a little from day to day, so that the board is never yesterday's. */
export function indicatorsFeed(now: Date) {
  const day = Math.floor(now.getTime() / 86_400_000)
  return {
    quote: quotes.map(({ name, price, prefix = '', suffix = '', change }, index) => {
      const moved = change === 0 ? price : price * (1 + swing * Math.sin(day * 1.7 + index * 2.3))
      const net = (moved * change) / 100
      return {
        Status: 'OK',
        ItemHumanReadableName: name,
        ItemDetails: {
          lastprice: {
            value: colombian(moved),
            isNegative: false,
            prefixLastPrice: prefix,
            suffixLastPrice: suffix,
          },
          changepercent: {
            value: change === 0 ? false : colombian(Math.abs(change)),
            isNegative: change < 0,
            prefixChangePercent: '',
            suffixChangePercent: '%',
          },
          netchangevalue: {
            value: change === 0 ? false : colombian(Math.abs(net)),
            isNegative: change < 0,
            prefixNetChangeValue: prefix,
            suffixNetChangeValue: '',
          },
        },
      }
    }),
  }
}

function colombian(value: number): string {
  return value.toLocaleString('es-CO', { minimumFractionDigits: 2, maximumFractionDigits: 2 })
}
