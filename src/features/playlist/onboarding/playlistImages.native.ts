import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const playlistImages: Record<'handsFree' | 'adding' | 'anywhere' | 'nothingKept', PictureAsset> = {
  handsFree: require('../../../../public/tour/imageplaylistonb.1.webp'),
  adding: require('../../../../public/tour/imageplaylistonb.2.webp'),
  anywhere: require('../../../../public/tour/imageplaylistonb.3.webp'),
  nothingKept: require('../../../../public/tour/imageunsavedaudiofiles.webp'),
}
