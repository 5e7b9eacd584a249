import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { isJsonObject } from '@/core/text/json'
import type { Country } from '@/ui/fields/countries'
import type { AuthDatasource } from './AuthDatasource'

/** Nearly all readers have a number of Colombia. */
const defaultCountry = (countries: readonly Country[]) =>
  countries.find(({ phoneCode }) => phoneCode === '57') ?? countries[0]

/** Where phone numbers can be from, for the form that asks for one. */
export class CountriesProvider {
  selectedCountry: Country | undefined = undefined
  private readonly list: Loaded<readonly Country[]>

  constructor(
    accounts: Pick<AuthDatasource, 'getCountries'>,
    connection: Pick<Connection, 'reloadOnReturn'> | undefined,
  ) {
    this.list = new Loaded(() => accounts.getCountries(), {
      lifetime: () => Number.POSITIVE_INFINITY,
      connection,
      onAnswer: (countries) => {
        this.selectedCountry ??= defaultCountry(countries)
      },
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get countries(): readonly Country[] {
    return this.list.value ?? []
  }

  /** Without them the form does with Colombia. */
  loadOnce(): Promise<void> {
    return this.list.ask()
  }

  select(country: Country) {
    this.selectedCountry = country
  }
}

export function countriesFromJson(json: unknown): Country[] {
  const countries = isJsonObject(json) ? (json.countries ?? []) : undefined
  if (!Array.isArray(countries)) throw new TypeError('Formato de respuesta inválido para países')
  return countries.filter(isJsonObject).map((country) => ({
    countryName: String(country.country_name ?? ''),
    url: String(country.url ?? ''),
    phoneCode: String(country.phone_code ?? ''),
  }))
}
