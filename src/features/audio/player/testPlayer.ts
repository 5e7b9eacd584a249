import { SoundFloor } from '@/core/sound/SoundFloor'
import { type AudioListener, type AudioOutput, type Sound, silence } from '@/platform/audio/AudioOutput'
import { GlobalAudioService } from './GlobalAudioService'
import { PlayerMemory } from './PlayerMemory'

export const track = (name: string) => ({ url: `/${name}.wav`, title: name, album: '' })

/** A loudspeaker that writes down what it is told; `hears` plays the device's part. */
export function openPlayer(kept = { text: '' }) {
  const told: string[] = []
  let listener!: AudioListener
  let tellNetwork!: (isOnline: boolean) => void
  const output: AudioOutput = {
    hasVolume: true,
    listen: (theListener) => (listener = theListener),
    load: (recording, position) => told.push(`load ${recording?.title}${position ? ` at ${position}` : ''}`),
    prepare: () => {},
    play: async () => void told.push('play'),
    pause: () => told.push('pause'),
    seek: (position) => told.push(`seek ${position}`),
    setSpeed: () => {},
    setVolume: () => {},
  }
  const lifecycle = { isInForeground: true }
  const floor = new SoundFloor()
  const internet = { isThere: true }
  const broken: string[] = []
  const player = new GlobalAudioService({
    output,
    lifecycle,
    floor,
    hasInternet: async () => internet.isThere,
    connectivity: {
      subscribe(listen) {
        tellNetwork = listen
        return () => {}
      },
    },
    reports: { refused() {}, broken: ({ title }, { why }) => void broken.push(`${title}: ${why}`) },
    memory: new PlayerMemory({ read: () => kept.text, write: (text) => (kept.text = text) }),
  })
  const hears = (phase: Sound['phase'], isPlaying: boolean, position = 0) =>
    listener.soundChanged({ ...silence, phase, isPlaying, position, duration: 60 })
  /** The player finds out whether that was the network's fault. */
  const fails = async () => {
    hears('failed', false)
    for (let step = 0; step < 5; step++) await undefined
  }
  return { player, hears, fails, told, broken, lifecycle, floor, tellNetwork, internet }
}
