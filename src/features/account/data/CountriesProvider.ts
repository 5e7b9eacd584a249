import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'
import type { AuthDatasource } from './AuthDatasource'
import { type Country, defaultCountry } from './Country'

/** Where phone numbers can be from, for the form that asks for one. */
export class CountriesProvider {
  countries: readonly Country[] = []
  selectedCountry: Country | undefined = undefined
  private isLoading = false

  constructor(private readonly accounts: Pick<AuthDatasource, 'getCountries'>) {
    makeAutoObservable<this, 'accounts' | 'isLoading'>(
      this,
      { countries: observableRef, selectedCountry: observableRef, accounts: false, isLoading: false },
      { autoBind: true },
    )
  }

  /** Without them the form does with Colombia; the next visit asks again. */
  async loadOnce(): Promise<void> {
    if (this.isLoading || this.countries.length > 0) return
    this.isLoading = true
    try {
      const countries = await this.accounts.getCountries()
      runInAction(() => {
        this.countries = countries
        this.selectedCountry ??= defaultCountry(countries)
      })
    } catch (error) {
      log.debug(`Error al obtener la lista de países: ${error}`)
    } finally {
      this.isLoading = false
    }
  }

  select(country: Country) {
    this.selectedCountry = country
  }
}
