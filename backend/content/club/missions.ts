/** Tasks that the club sets its members. */
export interface Mission {
  idMission: number
  title: string
  /** 1 for all members, 2 and 3 for the higher ones. */
  idSegment: 1 | 2 | 3
  reward: string
  mechanics: string
  termsConditions: string
}

const terms = (until: string) =>
  `<p>Válido hasta el ${until}. Una participación por socio. El premio no se cambia por dinero.</p>`

export const missions: readonly Mission[] = [
  {
    idMission: 1,
    title: 'Tres desayunos en tres barrios',
    idSegment: 1,
    reward: 'Gana un desayuno para dos',
    mechanics:
      '<p>Usa tu descuento en <strong>tres cafés distintos</strong> del club, cada uno en otro barrio, antes de que termine el mes.</p><p>No tienes que guardar recibos: el club cuenta tus visitas.</p>',
    termsConditions: terms('31 de diciembre'),
  },
  {
    idMission: 2,
    title: 'Lleva a alguien al teatro',
    idSegment: 2,
    reward: 'Dos entradas para la próxima función',
    mechanics:
      '<p>Compra dos entradas con tu descuento en cualquiera de las salas del club e invita a alguien que no haya ido al teatro este año.</p>',
    termsConditions: terms('30 de noviembre'),
  },
  {
    idMission: 3,
    title: 'Un fin de semana sin carro',
    idSegment: 3,
    reward: 'Una noche de hotel en la sabana',
    mechanics:
      '<p>Sal de la ciudad en tren, bus o bicicleta y usa el club <strong>dos veces</strong> en el camino.</p>',
    termsConditions: terms('15 de diciembre'),
  },
]
