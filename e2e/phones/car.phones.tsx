import { waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { answerCars } from '@/app/start/answerCars'
import { CarLine } from '@/platform/car/CarLine'
import { NativeAudio } from './native/audio'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('a driver hears the bulletin though nobody has opened the app; who opens it finds it there', async () => {
  await Phone.switchOn()
  answerCars()
  const isIos = Platform.OS === 'ios'
  const car = new CarLine(isIos ? 'carplay' : 'android_auto', (text) => nativeSide.sayToApp(text))
  nativeSide.sayToCar = (text) => car.receive(text)
  const told: Record<string, unknown> = {}
  car.answer((method, details) => {
    told[method] = details
  })

  type Item = { id: number; title: string; source: string }
  const news = (await car.call(isIos ? 'getNewsForCarPlay' : 'getNewsForAndroidAuto')) as Item[]
  const { id, title, source } = news.find((each) => each.source === (isIos ? 'threeMin' : 'audios-3-min'))!
  expect(await car.call('playAudio', { newsId: id, category: source })).toMatchObject({ success: true })
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  expect(told.syncSharedPlayerState).toMatchObject({ title, isPlaying: true })

  const phone = await Phone.open()
  await phone.press('Pausar')
  await waitFor(() => expect(told.syncSharedPlayerState).toMatchObject({ title, isPlaying: false }))
})
