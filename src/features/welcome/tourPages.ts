export interface TourPage {
  title: string
  description: string
  image: TourImage
}

export type TourImage = 'saved' | 'club' | 'depth'

export const tourPages: readonly TourPage[] = [
  {
    title: 'Guarda tus preferencias y  descubre las historias que te interesan',
    description:
      "Guarda tus artículos y accede sin conexión. Personaliza 'Mis Noticias' para descubrir historias a tu medida, cuando y donde quieras.",
    image: 'saved',
  },
  {
    title: 'Descubre un mundo de posibilidades a través del Club Brisala',
    description:
      'Disfruta descuentos exclusivos en tus marcas y comercios favoritos. Ahorra y aprovecha al máximo los beneficios del Club Brisala. ¡Únete hoy!',
    image: 'club',
  },
  {
    title: 'Mantente informado en profundidad',
    description:
      'Periodismo de calidad para que tomes decisiones informadas. Accede a contenido riguroso y mantente al día con nuestra agenda noticiosa.',
    image: 'depth',
  },
]
