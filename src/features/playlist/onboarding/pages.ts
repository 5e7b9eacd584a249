import type { playlistImages } from './playlistImages'

interface OnboardingPage {
  text: string
  image: keyof typeof playlistImages
  /** The picture comes first. */
  isTextBelow?: boolean
}

export const playlistOnboardingPages: readonly OnboardingPage[] = [
  { text: 'Escucha artículos sin necesidad de mirar tu celular', image: 'handsFree' },
  { text: 'Agrega tus audios a la lista de reproducción', image: 'adding', isTextBelow: true },
  { text: 'Reproduce tu lista mientras te mueves, trabajas o descansas.', image: 'anywhere' },
]
