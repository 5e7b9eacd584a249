import { expect, it } from 'vitest'
import { matchingCountries } from './countries'

const countries = [
  ['Colombia', '57'],
  ['Perú', '51'],
  ['España', '34'],
  ['Estados Unidos', '1'],
  ['República Dominicana', '1809'],
].map(([countryName = '', phoneCode = '']) => ({ countryName, phoneCode, url: '' }))

it.each([
  ['', countries.map(({ countryName }) => countryName)],
  ['+', countries.map(({ countryName }) => countryName)],
  [' peru ', ['Perú']],
  ['ESPAÑA', ['España']],
  ['unidos', ['Estados Unidos']],
  ['+5', ['Colombia', 'Perú']],
  ['1', ['Estados Unidos', 'República Dominicana']],
  ['Atlántida', []],
])('finds for %j %j', (search, names) => {
  expect(matchingCountries(countries, search).map(({ countryName }) => countryName)).toEqual(names)
})

it('finds a country by the name that its reader sees, too', () => {
  const shown = ['Colombia', 'Peru', 'Spain', 'United States', 'Dominican Republic']
  for (const search of ['spain', 'españa'])
    expect(matchingCountries(countries, search, shown)).toEqual([countries[2]])
})
