export const joyPictures = {
  marcas: { uri: '/club/marcas.webp' },
  gastronomia: { uri: '/club/gastronomia.webp' },
  entretenimiento: { uri: '/club/entretenimiento.webp' },
  ropa: { uri: '/club/ropa.webp' },
  turismo: { uri: '/club/turismo.webp' },
}
