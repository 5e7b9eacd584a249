import type { PictureAsset } from '@/ui/pictures/LocalPicture'
import type { TourImage } from './tourPages'
import type { WalkthroughImage } from './walkthroughPages'

export const tourImages: Record<TourImage, { upright: PictureAsset; landscape: PictureAsset }> = {
  saved: { upright: { uri: '/tour/image2.webp' }, landscape: { uri: '/tour/image2land.webp' } },
  club: { upright: { uri: '/tour/image1.webp' }, landscape: { uri: '/tour/image1land.webp' } },
  depth: { upright: { uri: '/tour/image3.webp' }, landscape: { uri: '/tour/image3land.webp' } },
}

export const walkthroughImages: Record<WalkthroughImage, { light: PictureAsset; dark: PictureAsset }> = {
  sections: { light: { uri: '/tour/ic_1.webp' }, dark: { uri: '/tour/ic_1_darkmode.webp' } },
  minutes: { light: { uri: '/tour/ic_2.webp' }, dark: { uri: '/tour/ic_2_darkmode.webp' } },
  club: { light: { uri: '/tour/ic_3.webp' }, dark: { uri: '/tour/ic_3_darkmode.webp' } },
  topics: { light: { uri: '/tour/ic_4.webp' }, dark: { uri: '/tour/ic_4_darkmode.webp' } },
}
