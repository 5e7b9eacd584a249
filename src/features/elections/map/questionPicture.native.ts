import type { PictureAsset } from '@/ui/pictures/LocalPicture'

export const questionPicture: PictureAsset = require('../../../../public/elecciones/mapa_permisos_ubicacion.webp')
