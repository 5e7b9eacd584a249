import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const playlistImages: Record<'handsFree' | 'adding' | 'anywhere' | 'nothingKept', PictureAsset> = {
  handsFree: { uri: '/tour/imageplaylistonb.1.webp' },
  adding: { uri: '/tour/imageplaylistonb.2.webp' },
  anywhere: { uri: '/tour/imageplaylistonb.3.webp' },
  nothingKept: { uri: '/tour/imageunsavedaudiofiles.webp' },
}
