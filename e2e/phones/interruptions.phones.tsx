import { configure, waitFor } from '@testing-library/react-native'
import { AppState, Platform } from 'react-native'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'
import { hearOtherApp, lockScreen, NativeAudio, pullOutHeadphones, telephone } from './native/audio'
import { later, pace } from './native/clocks'
import { nativeSide } from './native/state'

configure({ asyncUtilTimeout: 20_000 })
jest.setTimeout(120_000)
const moment = () => new Promise<void>((resolve) => later(resolve, 60))

const track = (name: string) => ({ url: `https://kovarelo.test/${name}.wav`, title: name, album: '' })

/** Somebody listens with the phone in a pocket. */
async function listen() {
  NativeAudio.delay = 5
  telephone.isBusy = false
  let tellNetwork!: (isOnline: boolean) => void
  const subscribe = (tell: typeof tellNetwork) => {
    tellNetwork = tell
    return () => {}
  }
  const player = new GlobalAudioService({
    output: openAudioOutput(),
    lifecycle: { isInForeground: true },
    floor: new SoundFloor(),
    connectivity: { subscribe },
    hasInternet: async () => nativeSide.hasNetwork,
  })
  let endInterlude!: () => void
  const interlude = () => new Promise<void>((resolve) => (endInterlude = resolve))
  player.replaceSharedQueue([track('one'), track('two')], { interlude })
  await player.playWithLifecycleCheck()
  Object.assign(AppState, { currentState: 'background' })
  const phone = NativeAudio.current
  const isHeard = () => waitFor(() => expect([player.phase, phone.playing]).toEqual(['ready', true]))
  const lose = (isTold: boolean) => {
    nativeSide.hasNetwork = false
    if (isTold) tellNetwork(false)
    if (phone.playing) phone.fail()
  }
  const find = (isTold: boolean) => {
    nativeSide.hasNetwork = true
    if (isTold) tellNetwork(true)
  }
  return { player, phone, isHeard, lose, find, endInterlude: () => endInterlude() }
}
type Listening = Awaited<ReturnType<typeof listen>>

/** Each comes to a moment, and gives what would go on by itself there. */
const moments = {
  async 'before the first sound'({ player }: Listening) {
    NativeAudio.delay = 40
    player.goTo(1)
  },
  'in the middle': ({ isHeard }: Listening) => isHeard(),
  async 'between two recordings'({ isHeard, phone, player, endInterlude }: Listening) {
    await isHeard()
    phone.end()
    await waitFor(() => expect(player.phase).toBe('ended'))
    return endInterlude
  },
  async 'in a tunnel'({ isHeard, lose, find, player }: Listening) {
    await isHeard()
    lose(true)
    await waitFor(() => expect(player.isCutOff).toBe(true))
    return () => find(true)
  },
  async 'after the end'({ isHeard, phone, player }: Listening) {
    player.next()
    await isHeard()
    phone.end()
    await waitFor(() => expect([player.phase, player.isPlaying]).toEqual(['ended', false]))
  },
  async 'after a drive'({ isHeard, player }: Listening) {
    await isHeard()
    player.pause()
  },
  async 'after a sign-out'({ isHeard, player }: Listening) {
    await isHeard()
    player.stopAndClearPlayer()
  },
}

/** Each begins, and gives its end. */
const interruptions = {
  'a pause on the lock screen': () => lockScreen.press('pause'),
  'headphones that are pulled out': pullOutHeadphones,
  'another app': hearOtherApp,
  'a call'() {
    telephone.ring()
    return telephone.hangUp
  },
  'a lost network'({ lose, find }: Listening) {
    lose(true)
    return () => find(true)
  },
  'a network that leads nowhere'({ lose, find }: Listening) {
    lose(false)
    return () => find(false)
  },
  '"play" on the lock screen': () => lockScreen.press('play'),
}

type Interruption = keyof typeof interruptions
const networks: Interruption[] = ['a lost network', 'a network that leads nowhere']
const wish: Interruption = '"play" on the lock screen'
/** iPhones forget what was silent when the call came. */
const call: Interruption[] = Platform.OS === 'android' ? ['a call'] : []

/** After everything else it stays silent. */
const goesOnAfter: Record<keyof typeof moments, Interruption[]> = {
  'before the first sound': [...networks, ...call, wish],
  'in the middle': [...networks, 'a call', wish],
  'between two recordings': [...networks, ...call, wish],
  'in a tunnel': [...networks, ...call, wish],
  'after the end': [wish],
  'after a drive': [wish],
  'after a sign-out': [],
}

beforeEach(() => {
  pace.is = 500
})
afterEach(() => {
  pace.is = 1
  Object.assign(AppState, { currentState: 'active' })
})

const cases = Object.entries(goesOnAfter).flatMap(([when, survived]) =>
  (Object.keys(interruptions) as Interruption[]).map(
    (what) => [what, when as keyof typeof moments, survived.includes(what)] as const,
  ),
)

test.each(cases)('%s %s: the voice goes on: %s', async (what, when, goesOn) => {
  const listening = await listen()
  const goOn = await moments[when](listening)
  const end = interruptions[what](listening)
  await moment()
  goOn?.()
  await moment()
  if (what === 'a call') expect(listening.phone.playing).toBe(false)
  end?.()
  if (goesOn) return listening.isHeard()
  await moment()
  expect([listening.phone.playing, listening.player.isPlaying]).toEqual([false, false])
})
