import type { PictureAsset } from '@/ui/pictures/LocalPicture'
import type { TourImage } from './tourPages'
import type { WalkthroughImage } from './walkthroughPages'

/** As wide as the screen, in two sizes. */
const upright = (name: string): PictureAsset => ({
  uri: `/tour/${name}.webp`,
  srcSet: `/tour/${name}_800.webp 800w, /tour/${name}.webp 1080w`,
})

export const tourImages: Record<TourImage, { upright: PictureAsset; landscape: PictureAsset }> = {
  saved: { upright: upright('image2'), landscape: { uri: '/tour/image2land.webp' } },
  club: { upright: upright('image1'), landscape: { uri: '/tour/image1land.webp' } },
  depth: { upright: upright('image3'), landscape: { uri: '/tour/image3land.webp' } },
}

export const walkthroughImages: Record<WalkthroughImage, { light: PictureAsset; dark: PictureAsset }> = {
  sections: { light: upright('ic_1'), dark: upright('ic_1_darkmode') },
  minutes: { light: upright('ic_2'), dark: upright('ic_2_darkmode') },
  club: { light: upright('ic_3'), dark: upright('ic_3_darkmode') },
  topics: { light: upright('ic_4'), dark: upright('ic_4_darkmode') },
}
