import type { AudioOutput } from './AudioOutput'

/** Nobody listens to a drawing, but what it shows is as if somebody could. */
export function openAudioOutput(): AudioOutput {
  const nothing = () => {}
  return new Proxy({} as AudioOutput, { get: () => nothing })
}
