import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const joyPictures: Record<
  'marcas' | 'gastronomia' | 'entretenimiento' | 'ropa' | 'turismo',
  PictureAsset
> = {
  marcas: { uri: '/club/marcas.webp' },
  gastronomia: { uri: '/club/gastronomia.webp' },
  entretenimiento: { uri: '/club/entretenimiento.webp' },
  ropa: { uri: '/club/ropa.webp' },
  turismo: { uri: '/club/turismo.webp' },
}
