import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const accountPictures: Record<'upright' | 'landscape', PictureAsset> = {
  upright: require('../../../../public/account/login_background.webp'),
  landscape: require('../../../../public/account/backgroundland.webp'),
}
