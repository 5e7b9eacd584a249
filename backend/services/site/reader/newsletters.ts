export interface Newsletter {
  slug: string
  name: string
  about: string
  when: string
}

export const newsletters: Newsletter[] = [
  {
    slug: 'primer-tinto',
    name: 'Con el primer tinto',
    about: 'Cinco noticias para empezar el día.',
    when: 'De lunes a viernes, 6 a. m.',
  },
  { slug: 'bolsillo-sano', name: 'Bolsillo sano', about: 'Finanzas personales sin jerga.', when: 'Martes' },
  {
    slug: 'fin-de-semana',
    name: 'Fin de semana',
    about: 'Una crónica, una receta y un paseo.',
    when: 'Viernes por la tarde',
  },
  {
    slug: 'la-contraria',
    name: 'La contraria',
    about: 'Las columnas que más discusión dieron.',
    when: 'Domingos',
  },
  {
    slug: 'paramo',
    name: 'Páramo',
    about: 'Agua, montaña y quienes las cuidan.',
    when: 'El primero de cada mes',
  },
]
