import { plainLetters } from '@/core/text/plainLetters'

export interface Country {
  countryName: string
  /** Picture of its flag. */
  url: string
  /** What one dials before a number there, without the plus sign. */
  phoneCode: string
}

export const dialCode = ({ phoneCode }: Country) => `+${phoneCode}`

const plain = (text: string) => plainLetters(text).trim()

/**
 * Finds a country by any part of its name, with or without accents, or by the start of its code. `shown` are their names in
 * the reader's language.
 */
export function matchingCountries(
  countries: readonly Country[],
  search: string,
  shown: readonly string[] = [],
): Country[] {
  const wanted = plain(search)
  // With the plus sign alone nothing is ruled out yet.
  const code = /^\+?\s*(\d*)$/.exec(wanted)?.[1]
  return countries.filter(({ countryName, phoneCode }, place) =>
    code !== undefined
      ? phoneCode.startsWith(code)
      : [countryName, shown[place] ?? ''].some((name) => plain(name).includes(wanted)),
  )
}
