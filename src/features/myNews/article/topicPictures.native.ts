import type { PictureAsset } from '@/ui/pictures/LocalPicture'
import type { TopicIllustration } from './topicIllustration'

export const topicPictures: Record<TopicIllustration, { light: PictureAsset; dark: PictureAsset }> = {
  apuestasdeportivas: {
    light: require('../../../../public/topics/apuestasdeportivas.webp'),
    dark: require('../../../../public/topics/apuestasdeportivas_dark.webp'),
  },
  nerca: {
    light: require('../../../../public/topics/nerca.webp'),
    dark: require('../../../../public/topics/nerca_dark.webp'),
  },
  bogota: {
    light: require('../../../../public/topics/bogota.webp'),
    dark: require('../../../../public/topics/bogota_dark.webp'),
  },
  colombia: {
    light: require('../../../../public/topics/colombia.webp'),
    dark: require('../../../../public/topics/colombia_dark.webp'),
  },
  cultura: {
    light: require('../../../../public/topics/cultura.webp'),
    dark: require('../../../../public/topics/cultura_dark.webp'),
  },
  datos: {
    light: require('../../../../public/topics/datos.webp'),
    dark: require('../../../../public/topics/datos_dark.webp'),
  },
  deportes: {
    light: require('../../../../public/topics/deportes.webp'),
    dark: require('../../../../public/topics/deportes_dark.webp'),
  },
  economia: {
    light: require('../../../../public/topics/economia.webp'),
    dark: require('../../../../public/topics/economia_dark.webp'),
  },
  elecciones: {
    light: require('../../../../public/topics/elecciones.webp'),
    dark: require('../../../../public/topics/elecciones_dark.webp'),
  },
  internacional: {
    light: require('../../../../public/topics/internacional.webp'),
    dark: require('../../../../public/topics/internacional_dark.webp'),
  },
  justicia: {
    light: require('../../../../public/topics/justicia.webp'),
    dark: require('../../../../public/topics/justicia_dark.webp'),
  },
  lecturas: {
    light: require('../../../../public/topics/lecturas.webp'),
    dark: require('../../../../public/topics/lecturas_dark.webp'),
  },
  opinion: {
    light: require('../../../../public/topics/opinion.webp'),
    dark: require('../../../../public/topics/opinion_dark.webp'),
  },
  podcast: {
    light: require('../../../../public/topics/podcast.webp'),
    dark: require('../../../../public/topics/podcast_dark.webp'),
  },
  politica: {
    light: require('../../../../public/topics/politica.webp'),
    dark: require('../../../../public/topics/politica_dark.webp'),
  },
  salud: {
    light: require('../../../../public/topics/salud.webp'),
    dark: require('../../../../public/topics/salud_dark.webp'),
  },
  tecnologia: {
    light: require('../../../../public/topics/tecnologia.webp'),
    dark: require('../../../../public/topics/tecnologia_dark.webp'),
  },
  unidadinvesti: {
    light: require('../../../../public/topics/unidadinvesti.webp'),
    dark: require('../../../../public/topics/unidadinvesti_dark.webp'),
  },
  vida: {
    light: require('../../../../public/topics/vida.webp'),
    dark: require('../../../../public/topics/vida_dark.webp'),
  },
}
