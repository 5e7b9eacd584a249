import { isJsonObject } from '@/core/text/json'
import { plainLetters } from '@/core/text/plainLetters'

/** Where a phone number can be from. */
export interface Country {
  readonly countryName: string
  /** Picture of its flag. */
  readonly url: string
  /** What one dials before a number there, without the plus sign. */
  readonly phoneCode: string
}

const usualCode = '57'

export function countriesFromJson(json: unknown): Country[] {
  const countries = isJsonObject(json) ? (json.countries ?? []) : undefined
  if (!Array.isArray(countries)) throw new TypeError('Formato de respuesta inválido para países')
  return countries.filter(isJsonObject).map((country) => ({
    countryName: String(country.country_name ?? ''),
    url: String(country.url ?? ''),
    phoneCode: String(country.phone_code ?? ''),
  }))
}

export function defaultCountry(countries: readonly Country[]): Country | undefined {
  return countries.find(({ phoneCode }) => phoneCode === usualCode) ?? countries[0]
}

export const dialCode = ({ phoneCode }: Country) => `+${phoneCode}`

const plain = (text: string) => plainLetters(text).trim()

/** Finds a country by any part of its name, with or without accents, or by the start of its code. */
export function matchingCountries(countries: readonly Country[], search: string): Country[] {
  const wanted = plain(search)
  const code = /^\+?\s*(\d+)$/.exec(wanted)?.[1]
  return countries.filter((country) =>
    code ? country.phoneCode.startsWith(code) : plain(country.countryName).includes(wanted),
  )
}
