import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { Connection } from '@/core/network/connection/Connection'
import { isJsonObject, listOf, textOf } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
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

  /** It could not be had, or nobody is in it. */
  get isMissing(): boolean {
    return this.list.failure !== undefined || this.list.value?.length === 0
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
  if (!listOf(countries)) throw new TypeError('Formato de respuesta inválido para países')
  return readEach(countries, (country) => ({
    countryName: textOf(country.country_name),
    url: textOf(country.url),
    phoneCode: textOf(country.phone_code),
  })).filter(({ countryName, phoneCode }) => countryName !== '' && phoneCode !== '')
}
