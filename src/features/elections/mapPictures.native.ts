import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const questionPicture: PictureAsset = require('../../../public/elecciones/mapa_permisos_ubicacion.webp')
export const teaserPicture: PictureAsset = require('../../../public/elecciones/img_mapa_interactivo.webp')
