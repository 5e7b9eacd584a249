// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen, within } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, it } from 'vitest'
import { CountryField } from './CountryField'

afterEach(cleanup)

const countries = [
  { countryName: 'Colombia', phoneCode: '57', url: '' },
  { countryName: 'Perú', phoneCode: '51', url: '' },
]

function Form() {
  const [country, setCountry] = useState(countries[0])
  return <CountryField label="Indicativo" countries={countries} selected={country} onSelect={setCountry} />
}

it('takes the country that was searched and chosen, and starts the next search anew', () => {
  render(<Form />)
  fireEvent.click(screen.getByRole('button', { name: 'Indicativo: Colombia +57' }))
  const sheet = within(screen.getByRole('dialog', { name: 'Selecciona un país' }))
  expect(sheet.getByRole('button', { current: true }).textContent).toBe('Colombia+57')
  fireEvent.change(sheet.getByRole('searchbox'), { target: { value: 'peru' } })
  expect(sheet.queryByText('Colombia')).toBeNull()
  fireEvent.click(sheet.getByText('Perú'))

  const field = screen.getByRole('button', { name: 'Indicativo: Perú +51', expanded: false })
  fireEvent.click(field)
  expect(screen.getByText('Colombia')).toBeTruthy()
})
