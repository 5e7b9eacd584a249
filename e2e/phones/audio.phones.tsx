import { waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { AudioPlayer } from '@/features/audio/AudioPlayer'
import { openAudioOutput } from '@/platform/audio/openAudioOutput'
import { NativeAudio } from './native/audio'

const track = (name: string) => ({
  url: `https://kovarelo.test/${name}.wav`,
  title: name,
  album: 'En 3 minutos',
})

test('the bulletin goes on by itself on a locked phone, past a missing recording, with one set of controls', async () => {
  const lifecycle = { isInForeground: true }
  const player = new AudioPlayer(openAudioOutput()!, lifecycle)
  const becomes = (state: object) => waitFor(() => expect(player).toMatchObject(state))
  player.replaceQueue([track('one'), track('missing'), track('three'), track('four')])
  void player.play()
  await becomes({ phase: 'ready', isPlaying: true, sound: { duration: 60 } })

  const phone = NativeAudio.current
  lifecycle.isInForeground = false
  phone.end()
  await becomes({
    phase: 'ready',
    isPlaying: true,
    current: { title: 'three' },
    missing: { title: 'missing' },
  })
  expect(phone).toMatchObject({ playing: true, source: track('three').url })

  // The reader goes on in the moment in which the recording ends by itself.
  phone.end()
  player.next()
  await becomes({ phase: 'ready', isPlaying: true, current: { title: 'four' } })

  player.replaceQueue([])
  await becomes({ phase: 'none', isPlaying: false })
  await waitFor(() =>
    expect(NativeAudio.calls).toEqual([
      'controls for one',
      'fetches https://kovarelo.test/missing.wav',
      'shows missing',
      'shows three',
      'fetches https://kovarelo.test/four.wav',
      'shows four',
      ...(Platform.OS === 'android' ? ['no controls'] : []),
    ]),
  )
})
