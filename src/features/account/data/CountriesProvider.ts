import { makeAutoObservable } from 'mobx'
import { Loaded } from '@/core/async/Loaded'
import type { AuthDatasource } from './AuthDatasource'
import { type Country, defaultCountry } from './Country'

/** Where phone numbers can be from, for the form that asks for one. */
export class CountriesProvider {
  selectedCountry: Country | undefined = undefined
  private readonly list: Loaded<readonly Country[]>

  constructor(accounts: Pick<AuthDatasource, 'getCountries'>) {
    this.list = new Loaded(() => accounts.getCountries(), {
      lifetime: () => Number.POSITIVE_INFINITY,
      onAnswer: (countries) => {
        this.selectedCountry ??= defaultCountry(countries)
      },
    })
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get countries(): readonly Country[] {
    return this.list.value ?? []
  }

  /** Without them the form does with Colombia; the next visit asks again. */
  loadOnce(): Promise<void> {
    return this.list.ask()
  }

  select(country: Country) {
    this.selectedCountry = country
  }
}
