/** Where most readers live comes first. */
const codes = [
  ['Colombia', '57'],
  ['Argentina', '54'],
  ['Bolivia', '591'],
  ['Ecuador', '593'],
  ['España', '34'],
  ['México', '52'],
  ['Perú', '51'],
  ['Venezuela', '58'],
] as const

export function countries(origin: string) {
  return codes.map(([name, code], index) => ({
    country_name: name,
    url: `${origin}/uploads/banderas/${code}.svg`,
    phone_code: code,
    priority: index + 1,
  }))
}
