export const joyPictures = {
  marcas: require('../../../../public/club/marcas.webp'),
  gastronomia: require('../../../../public/club/gastronomia.webp'),
  entretenimiento: require('../../../../public/club/entretenimiento.webp'),
  ropa: require('../../../../public/club/ropa.webp'),
  turismo: require('../../../../public/club/turismo.webp'),
}
