import type { PictureAsset } from '@/ui/pictures/LocalPicture'

const pictures: Readonly<Record<string, PictureAsset>> = {
  'candidatos/1.webp': require('../../../../public/candidatos/1.webp'),
  'candidatos/2.webp': require('../../../../public/candidatos/2.webp'),
  'candidatos/3.webp': require('../../../../public/candidatos/3.webp'),
  'candidatos/4.webp': require('../../../../public/candidatos/4.webp'),
  'candidatos/5.webp': require('../../../../public/candidatos/5.webp'),
  'candidatos/6.webp': require('../../../../public/candidatos/6.webp'),
  'candidatos/7.webp': require('../../../../public/candidatos/7.webp'),
  'candidatos/8.webp': require('../../../../public/candidatos/8.webp'),
  'candidatos/9.webp': require('../../../../public/candidatos/9.webp'),
  'candidatos/10.webp': require('../../../../public/candidatos/10.webp'),
  'candidatos/11.webp': require('../../../../public/candidatos/11.webp'),
  'candidatos/12.webp': require('../../../../public/candidatos/12.webp'),
  'candidatos/13.webp': require('../../../../public/candidatos/13.webp'),
}

/** The portrait that comes with the app. */
export const candidatePicture = (imageUrl: string): PictureAsset | undefined => pictures[imageUrl]
