import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const accountPictures: Record<'upright' | 'landscape', PictureAsset> = {
  upright: { uri: '/account/login_background.webp' },
  landscape: { uri: '/account/backgroundland.webp' },
}
