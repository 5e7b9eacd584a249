import type { GlobalAudioService } from './GlobalAudioService'

/** What was paused meanwhile doesn't go on by itself. */
export function cutOffText({ isCutOff, isPlaying }: Pick<GlobalAudioService, 'isCutOff' | 'isPlaying'>) {
  if (!isCutOff) return ''
  return isPlaying ? 'Sin conexión. El audio sigue cuando vuelva.' : 'Sin conexión'
}
