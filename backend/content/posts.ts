export type Network = 'twitter' | 'facebook' | 'instagram' | 'tiktok' | 'spotify'

/** What readers wrote on other companies' pages. Nobody of them exists. */
export interface Post {
  id: string
  network: Network
  author: string
  handle: string
  text: string
  hoursAgo: number
  likes: number
  /** Name of a picture of ours that stands for theirs. */
  picture?: string
}

export const posts: Post[] = [
  {
    id: '900000000000001001',
    network: 'twitter',
    author: 'Marta, Teusaquillo',
    handle: 'marta_del_ascensor',
    text: 'En mi edificio pegamos el recibo en el ascensor. Gastamos 18 % menos.',
    hoursAgo: 9,
    likes: 412,
  },
  {
    id: '900000000000001002',
    network: 'twitter',
    author: 'El Copetón',
    handle: 'copeton_informado',
    text: 'Hilo: por qué la llave gotea justo cuando uno se acuesta (no es personal, es la presión).',
    hoursAgo: 14,
    likes: 2830,
    picture: '3599999-1',
  },
  {
    id: '900000000000002001',
    network: 'facebook',
    author: 'Jairo, La Calera',
    handle: 'jairo.del.tunel',
    text: 'Mi abuelo trabajó en ese túnel. Decía que adentro siempre era de noche y siempre era domingo.',
    hoursAgo: 11,
    likes: 1264,
    picture: '3599998',
  },
  {
    id: 'Kv3001muestra',
    network: 'instagram',
    author: 'Ana, Guasca',
    handle: 'ana.mira.pajaros',
    text: 'Foto: la regla del embalse, con un copetón encima.',
    hoursAgo: 7,
    likes: 5321,
    picture: '3599999',
  },
  {
    id: '7300000000000004001',
    network: 'tiktok',
    author: 'Sofía, Suba',
    handle: 'sofia.canta.rapido',
    text: 'Reto: ducha de una sola canción.',
    hoursAgo: 18,
    likes: 48200,
    picture: '3502101',
  },
  {
    id: 'kvEpisodio5001',
    network: 'spotify',
    author: 'Kovarelo',
    handle: 'El hecho del día',
    text: 'De dónde viene el agua que sale del grifo',
    hoursAgo: 20,
    likes: 0,
    picture: '3599999',
  },
]
