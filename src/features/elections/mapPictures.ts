import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const questionPicture: PictureAsset = { uri: '/elecciones/mapa_permisos_ubicacion.webp' }
export const teaserPicture: PictureAsset = { uri: '/elecciones/img_mapa_interactivo.webp' }
