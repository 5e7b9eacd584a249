type Fields = Record<string, unknown>

const eachField = (change: (value: unknown, name: string) => unknown) => (record: Fields) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]))
const eachText = (change: (text: string, name: string) => unknown) =>
  eachField((value, name) => (typeof value === 'string' ? change(value, name) : value))

const isDate = (name: string) => /date|timestamp|fecha/i.test(name)
const isHeadline = (name: string) => /^(title|titulo|name|nombre|text)/i.test(name)

/** What becomes of a record in old systems and under the hands of people in a hurry. */
const slips: ((record: Fields) => unknown)[] = [
  () => null,
  eachText(() => undefined),
  eachText(() => false),
  eachText((_, position) => position.length),
  eachField(() => null),
  eachField((value) => (typeof value === 'number' ? String(value) : value)),
  eachField((value, name) => (isDate(name) ? '0000-00-00 00:00:00' : value)),
  eachField((value, name) => (isDate(name) && typeof value === 'number' ? value * 1_000_000 : value)),
  eachField((value) => (typeof value === 'object' ? [] : value)),
  eachText((text, name) => (isHeadline(name) ? `<strong>&quot;${text}&quot;</strong> &minus; fin` : text)),
  () => 'x',
]

/** The same answer with one damaged record in each of its lists, in another way in each. The same words damage it alike. */
export function untidy(body: Buffer, words: string): Buffer {
  let turn = [...words].reduce((sum, letter) => sum + letter.charCodeAt(0), 0)
  const spoil = (value: unknown): unknown => {
    if (typeof value !== 'object' || value === null) return value
    const entries = Object.entries(value).map(([key, each]): [string, unknown] => [key, spoil(each)])
    if (entries.length > 2 && entries.every(isRecordOfList)) {
      const place = ++turn % entries.length
      const slip = slips[turn % (slips.length + 1)]
      // A list with a gap is written down as an object.
      if (!slip) return Object.fromEntries(entries.toSpliced(place, 1))
      entries[place]![1] = slip(entries[place]![1] as Fields)
    }
    return Array.isArray(value) ? entries.map(([, each]) => each) : Object.fromEntries(entries)
  }
  try {
    return Buffer.from(JSON.stringify(spoil(JSON.parse(body.toString()))))
  } catch {
    return body
  }
}

const isRecordOfList = ([key, value]: [string, unknown]) =>
  /^\d+$/.test(key) && typeof value === 'object' && value !== null
