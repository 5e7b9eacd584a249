export interface WalkthroughPage {
  /** Its second line is set smaller. */
  headline: string
  title: string
  description: string
  image: WalkthroughImage
  /** The headline stands over the picture, in a card of its own. */
  isTall: boolean
}

export type WalkthroughImage = 'sections' | 'minutes' | 'club' | 'topics'

export const walkthroughPages: readonly WalkthroughPage[] = [
  {
    headline: 'Filtra tus noticias y personaliza tu experiencia',
    title: 'Elige los temas que más te interesan',
    description: 'Personaliza la barra de navegación seleccionando y ordenando las secciones que prefieras.',
    image: 'sections',
    isTall: true,
  },
  {
    headline: 'En 3 Minutos para que te enteres de tus noticias en un formato rápido',
    title: 'Lo que no te debes perder hoy',
    description:
      'Recibe las noticias clave del día en resumen, audio o video. Infórmate rápido con una experiencia ágil.',
    image: 'minutes',
    isTall: false,
  },
  {
    headline: 'Club Kovarelo Brisala \nSuscríbete y obtén descuentos en muchas marcas aliadas',
    title: '',
    description:
      'Con tu suscripción podrás ahorrar en grande y disfrutar experiencias exclusivas para compartir con aquellos que más quieres.',
    image: 'club',
    isTall: false,
  },
  {
    headline: 'Elige los temas que más te gustan',
    title: 'Mis noticias',
    description:
      'Personaliza tu experiencia y accede a tu propio espacio con las noticias y temas que más te interesan.',
    image: 'topics',
    isTall: true,
  },
]
