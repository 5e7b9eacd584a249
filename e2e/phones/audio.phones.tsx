import { configure, waitFor } from '@testing-library/react-native'
import { reaction } from 'mobx'
import { Platform } from 'react-native'
import { SoundFloor } from '@/core/sound/SoundFloor'
import { GlobalAudioService } from '@/features/audio/player/GlobalAudioService'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'
import { lockScreen, NativeAudio } from './native/audio'
import { nativeSide } from './native/state'

// The machine may be busy.
configure({ asyncUtilTimeout: 60_000 })
jest.setTimeout(240_000)

const track = (name: string) => ({
  url: `https://kovarelo.test/${name}.wav`,
  title: name,
  album: 'En 3 minutos',
})

/** Android would take all of it into memory. */
const isLong = (address: string) => address.includes('four')
globalThis.fetch = (async (address: string) => {
  if (!nativeSide.hasNetwork) throw new TypeError('Network request failed')
  return { ok: true, headers: new Map([['content-length', isLong(address) ? '60000000' : '900000']]) }
}) as unknown as typeof fetch

test('the next recording is heard although a tunnel lay where it would have been fetched ahead', async () => {
  const player = new GlobalAudioService({
    output: openAudioOutput(),
    lifecycle: { isInForeground: true },
    floor: new SoundFloor(),
    connectivity: { subscribe: () => () => {} },
    hasInternet: async () => true,
  })
  player.replaceSharedQueue([track('one'), track('two'), track('three')])
  void player.playWithLifecycleCheck()
  await waitFor(() => expect(player).toMatchObject({ phase: 'ready', sound: { duration: 60 } }))

  const phone = NativeAudio.current
  nativeSide.hasNetwork = false
  phone.currentTime = 40
  phone.tell()
  await waitFor(() => expect(player.sound.position).toBe(40))
  nativeSide.hasNetwork = true
  phone.end()
  await waitFor(() => expect(player).toMatchObject({ phase: 'ready', current: { title: 'two' } }))

  player.stopAndClearPlayer()
  await waitFor(() => expect(NativeAudio.isActive).toBe(false))
  NativeAudio.calls = []
})

test('the bulletin goes on by itself on a locked phone, past a missing recording, with one set of controls', async () => {
  const lifecycle = { isInForeground: true }
  let tellNetwork!: (isOnline: boolean) => void
  const subscribe = (listen: typeof tellNetwork) => {
    tellNetwork = listen
    return () => {}
  }
  const player = new GlobalAudioService({
    output: openAudioOutput(),
    lifecycle,
    floor: new SoundFloor(),
    connectivity: { subscribe },
    hasInternet: async () => true,
  })
  const becomes = (state: object) => waitFor(() => expect(player).toMatchObject(state))
  // Older pieces still have addresses from before encryption, which phones refuse.
  const old = { ...track('three'), url: 'http://kovarelo.test/three.wav' }
  player.replaceSharedQueue([track('one'), track('missing'), old, track('four')])
  void player.playWithLifecycleCheck()
  await becomes({ phase: 'ready', isPlaying: true, sound: { duration: 60 } })

  const phone = NativeAudio.current
  // Most listeners stop long before the next one.
  expect(NativeAudio.calls).toEqual(['shows one'])
  phone.currentTime = 40
  phone.tell()
  await waitFor(() => expect(NativeAudio.calls).toHaveLength(2))
  lifecycle.isInForeground = false
  phone.end()
  await becomes({
    phase: 'ready',
    isPlaying: true,
    current: { title: 'three' },
    missing: { title: 'missing' },
  })
  expect(phone).toMatchObject({ playing: true, source: track('three').url })

  phone.currentTime = 40
  phone.tell()
  await becomes({ sound: { position: 40 } })
  // The reader goes on in the moment in which the recording ends by itself.
  phone.end()
  lockScreen.press('next')
  await becomes({ phase: 'ready', isPlaying: true, current: { title: 'four' } })
  expect(lockScreen.buttons).toEqual(['previous'])

  // iOS goes on at the usual speed after a telephone call.
  player.setSpeed(1.2)
  phone.playbackRate = 1
  phone.tell()
  await waitFor(() => expect(phone.playbackRate).toBeCloseTo(1.2))

  // In a tunnel: the place is kept, and the sound returns with the network.
  phone.currentTime = 31
  phone.tell()
  await becomes({ sound: { position: 31 } })
  tellNetwork(false)
  phone.tell({ error: 'Unable to connect' })
  await becomes({ isCutOff: true, current: { title: 'four' } })
  tellNetwork(true)
  await becomes({ phase: 'ready', isPlaying: true, isCutOff: false, sound: { position: 31 } })

  // Twice in a hurry: nobody is taken back to where they were.
  const places: number[] = []
  const stop = reaction(
    () => player.sound.position,
    (place) => void places.push(place),
  )
  player.skipForward10()
  await new Promise(setImmediate)
  player.skipForward10()
  await waitFor(() => expect(phone.currentTime).toBe(51))
  stop()
  expect(places).toEqual([41, 51])

  // The same while the next one is still loading.
  player.goTo(0)
  await becomes({ phase: 'ready', current: { title: 'one' } })
  lockScreen.press('next')
  lockScreen.press('next')
  await becomes({ phase: 'ready', isPlaying: true, current: { title: 'three' } })

  player.replaceSharedQueue([])
  await becomes({ phase: 'none', isPlaying: false })
  await waitFor(() => expect(NativeAudio.isActive).toBe(false))
  await waitFor(() =>
    expect(NativeAudio.calls).toEqual([
      'shows one',
      'fetches https://kovarelo.test/missing.wav',
      'shows missing',
      'shows three',
      ...(Platform.OS === 'ios' ? ['fetches https://kovarelo.test/four.wav'] : []),
      'shows four',
      'shows four',
      'shows one',
      'shows missing',
      'shows three',
      'shows nothing',
    ]),
  )
})
