import type { PictureAsset } from '@/ui/pictures/LocalPicture'
import type { TourImage } from './tourPages'
import type { WalkthroughImage } from './walkthroughPages'

export const tourImages: Record<TourImage, { upright: PictureAsset; landscape: PictureAsset }> = {
  saved: {
    upright: require('../../../public/tour/image2.webp'),
    landscape: require('../../../public/tour/image2land.webp'),
  },
  club: {
    upright: require('../../../public/tour/image1.webp'),
    landscape: require('../../../public/tour/image1land.webp'),
  },
  depth: {
    upright: require('../../../public/tour/image3.webp'),
    landscape: require('../../../public/tour/image3land.webp'),
  },
}

export const walkthroughImages: Record<WalkthroughImage, { light: PictureAsset; dark: PictureAsset }> = {
  sections: {
    light: require('../../../public/tour/ic_1.webp'),
    dark: require('../../../public/tour/ic_1_darkmode.webp'),
  },
  minutes: {
    light: require('../../../public/tour/ic_2.webp'),
    dark: require('../../../public/tour/ic_2_darkmode.webp'),
  },
  club: {
    light: require('../../../public/tour/ic_3.webp'),
    dark: require('../../../public/tour/ic_3_darkmode.webp'),
  },
  topics: {
    light: require('../../../public/tour/ic_4.webp'),
    dark: require('../../../public/tour/ic_4_darkmode.webp'),
  },
}
