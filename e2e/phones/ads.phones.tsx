import { screen, waitFor } from '@testing-library/react-native'
import { NativeModules } from 'react-native'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'
import { filmsInAds, NativeAudio } from './native/audio'
import { advertisingModules } from './native/modules'
import { Phone } from './Phone'

for (const [name, value] of Object.entries(advertisingModules))
  Object.defineProperty(NativeModules, name, { value, configurable: true })

test("a slot of the front page shows Google's banner once it has loaded", async () => {
  const phone = await Phone.open()
  const banner = () => screen.container.queryAll(({ type }) => type === 'RNGoogleMobileAdsBannerView')[0]
  await waitFor(() => expect(banner()?.props.sizeConfig.sizes).toEqual(['MEDIUM_RECTANGLE']))
  // Other parts of the page may still be on their way.
  const isWaiting = (place: ReturnType<typeof banner> | null) =>
    place !== null &&
    place !== undefined &&
    place.queryAll(({ type }) => type === 'ActivityIndicator').length > 0
  let slot = banner()!.parent
  while (slot && !isWaiting(slot)) slot = slot.parent
  await phone.tell(banner()!.props.onNativeEvent, { type: 'onAdLoaded', width: 300, height: 250 })
  expect(banner()?.props.style).toEqual({ width: 300, height: 250 })
  expect(isWaiting(slot)).toBe(false)
})

test('a film in an advertisement leaves alone what the reader hears', async () => {
  const output = openAudioOutput()
  output.load({ url: 'https://kovarelo.test/one.wav', title: 'One', album: 'En 3 minutos' })
  await output.play()
  const { current } = NativeAudio
  await waitFor(() => expect(current.playing).toBe(true))
  filmsInAds.play()
  expect(current.playing).toBe(true)
  // Other apps go on to sound beside it, as soon as this one has nothing to say.
  output.load(undefined)
  expect(filmsInAds.isKeptOut).toBe(false)
})
