import type { PictureAsset } from '@/ui/pictures/LocalPicture'

/** The portrait that comes with the app. */
export const candidatePicture = (imageUrl: string): PictureAsset | undefined =>
  /^candidatos\/\d+\.webp$/.test(imageUrl) ? { uri: `/${imageUrl}` } : undefined
