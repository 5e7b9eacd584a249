import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

/** Where the reader was last, as "Bogotá, Colombia"; empty while the app doesn't know. */
export function currentLocationText(preferences: Pick<SharedPreferencesService, 'getText'>): string {
  const read = (key: string) => preferences.getText(key)?.trim() ?? ''
  const [city, country] = [read('current_location_city_v1'), read('current_location_country_v1')]
  if (city === '') return country
  return country === '' || city.toLowerCase() === country.toLowerCase() ? city : `${city}, ${country}`
}
