import { fireEvent, render, screen } from '@testing-library/react-native'
import { App } from '@/app/App'
import { setLogWriter } from '@/core/diagnostics/log'

jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default)
jest.mock('react-native-webview', () => ({ WebView: () => null }))
jest.mock('expo-network', () => {
  throw new Error('This build comes without it')
})

const patience = { timeout: 30_000 }

test('on a phone without any outside service the app opens and leads through the tour to the home', async () => {
  setLogWriter(undefined)
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed')
  }
  await render(<App />)
  await fireEvent.press(await screen.findByText('Continuar como invitado', {}, patience))
  for (let page = 1; page < 4; page++)
    await fireEvent.press(await screen.findByText('Siguiente', {}, patience))
  await fireEvent.press(await screen.findByText('Ingresar', {}, patience))
  expect(await screen.findByText(/^Portada/, {}, patience)).toBeTruthy()
}, 120_000)
