import { expect, test } from 'vitest'
import { type AudioListener, type AudioOutput, type Sound, silence } from '@/platform/audio/AudioOutput'
import { AudioPlayer, type Repeat } from './AudioPlayer'

const track = (name: string) => ({ url: `/${name}.wav`, title: name, album: '' })
const [a, b, c, d] = [track('a'), track('b'), track('c'), track('d')]

/** A loudspeaker that writes down what it is told; `hears` plays the device's part. */
function openPlayer() {
  const told: string[] = []
  let listener!: AudioListener
  const output: AudioOutput = {
    listen: (theListener) => (listener = theListener),
    load: (recording) => told.push(`load ${recording?.title}`),
    prepare: () => {},
    play: async () => void told.push('play'),
    pause: () => told.push('pause'),
    seek: (position) => told.push(`seek ${position}`),
    setSpeed: () => {},
    setVolume: () => {},
  }
  const player = new AudioPlayer(output, { isInForeground: true })
  const hears = (phase: Sound['phase'], isPlaying: boolean) =>
    listener.soundChanged({ ...silence, phase, isPlaying })
  return { player, hears, told }
}

test('a queue that has the current recording goes on with it; any other one is loaded and waits', () => {
  const { player, hears, told } = openPlayer()
  player.replaceQueue([a, b])
  hears('ready', true)
  player.replaceQueue([c, a, d], 1)
  expect([player.current, player.isPlaying]).toEqual([a, true])
  player.replaceQueue([b, c], 9)
  expect([player.current, player.isPlaying]).toEqual([c, false])
  expect(told).toEqual(['load a', 'load c'])
})

test.each<[Repeat, string[]]>([
  ['off', []],
  ['one', ['seek 0', 'play']],
  ['all', ['load a', 'play']],
])('at the end of the queue, with repeat %s', (repeat, expected) => {
  const { player, hears, told } = openPlayer()
  player.setRepeat(repeat)
  player.replaceQueue([a, b], 1)
  hears('ready', true)
  told.length = 0
  hears('ended', false)
  expect(told).toEqual(expected)
})

test('a queue of which nothing can be had ends, even when it repeats', () => {
  const { player, hears, told } = openPlayer()
  player.setRepeat('all')
  player.replaceQueue([a, b])
  hears('loading', true)
  hears('failed', false)
  hears('failed', false)
  expect(told).toEqual(['load a', 'load b', 'play'])
  expect([player.phase, player.missing]).toEqual(['failed', b])
})
