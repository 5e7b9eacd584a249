import { Platform } from 'react-native'
import { AudioPlayer } from '@/features/audio/AudioPlayer'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'

const calls: unknown[] = []
let phone: NativePlayer

/** The native side of the library: what it tells arrives a moment later, and doesn't say of which recording. */
class NativePlayer {
  source?: string
  isLoaded = false
  isBuffering = false
  duration = 60
  currentTime = 0
  private isStarted = false
  private listener?: (status: object) => void

  constructor() {
    phone = this
  }
  get playing() {
    return this.isStarted && this.isLoaded
  }
  addListener(_: string, listener: (status: object) => void) {
    this.listener = listener
  }
  tell(status: object = {}) {
    setImmediate(() => this.listener?.({ error: null, didJustFinish: false, ...status }))
  }
  replace({ uri }: { uri?: string }) {
    this.source = uri
    this.currentTime = 0
    this.isLoaded = false
    setTimeout(() => {
      this.isLoaded = !uri?.includes('missing')
      this.tell(this.isLoaded ? {} : { error: 'Response code: 404' })
      this.tell()
    }, 5)
  }
  play() {
    this.isStarted = true
    this.tell()
  }
  pause() {
    this.isStarted = false
    this.tell()
  }
  async seekTo(position: number) {
    this.currentTime = position
  }
  end() {
    this.currentTime = this.duration
    this.isStarted = false
    this.tell({ didJustFinish: true })
  }
  setPlaybackRate() {}
  setActiveForLockScreen = (_: boolean, shown: { title: string }) => calls.push(`controls for ${shown.title}`)
  updateLockScreenMetadata = (shown: { title: string }) => calls.push(`shows ${shown.title}`)
  clearLockScreenControls = () => calls.push('no controls')
}

globalThis.expo.modules.ExpoAudio = {
  AudioPlayer: NativePlayer,
  AudioRecorder: class {},
  setAudioModeAsync: async () => {},
  preload: async ({ uri }: { uri: string }) => void calls.push(`fetches ${uri}`),
  clearPreloadedSource: async () => {},
} as never

const track = (name: string) => ({
  url: `https://kovarelo.test/${name}.wav`,
  title: name,
  album: 'En 3 minutos',
})
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 50))

test('the bulletin goes on by itself on a locked phone, past a missing recording, with one set of controls', async () => {
  const lifecycle = { isInForeground: true }
  const player = new AudioPlayer(openAudioOutput()!, lifecycle)
  player.replaceQueue([track('one'), track('missing'), track('three'), track('four')])
  await player.play()
  await aMoment()
  expect(player).toMatchObject({ phase: 'ready', isPlaying: true, sound: { duration: 60 } })

  lifecycle.isInForeground = false
  phone.end()
  await aMoment()
  expect(player).toMatchObject({
    isPlaying: true,
    current: { title: 'three' },
    missing: { title: 'missing' },
  })
  expect(phone).toMatchObject({ playing: true, source: track('three').url })

  // The reader goes on in the moment in which the recording ends by itself.
  phone.end()
  player.next()
  await aMoment()
  expect(player).toMatchObject({ isPlaying: true, current: { title: 'four' } })

  player.replaceQueue([])
  await aMoment()
  expect(player).toMatchObject({ phase: 'none', isPlaying: false })
  expect(calls).toEqual([
    'controls for one',
    'fetches https://kovarelo.test/missing.wav',
    'shows missing',
    'shows three',
    'fetches https://kovarelo.test/four.wav',
    'shows four',
    ...(Platform.OS === 'android' ? ['no controls'] : []),
  ])
})
