import { isJsonObject } from '@/core/text/json'

/** Where a phone number can be from. */
export interface Country {
  readonly countryName: string
  /** Picture of its flag. */
  readonly url: string
  readonly phoneCode: string
  readonly priority: number
}

const usualCode = '57'

export function countriesFromJson(json: unknown): Country[] {
  const countries = isJsonObject(json) ? (json.countries ?? []) : undefined
  if (!Array.isArray(countries)) throw new TypeError('Formato de respuesta inválido para países')
  return countries.filter(isJsonObject).map((country) => ({
    countryName: String(country.country_name ?? ''),
    url: String(country.url ?? ''),
    phoneCode: String(country.phone_code ?? ''),
    priority: Number(country.priority ?? 0),
  }))
}

export function defaultCountry(countries: readonly Country[]): Country | undefined {
  return countries.find(({ phoneCode }) => phoneCode === usualCode) ?? countries[0]
}
