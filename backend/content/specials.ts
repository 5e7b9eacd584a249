import { heading, picture, text } from './blocks'
import type { Story } from './types'

/** Stories whose pages have parts that no manuscript holds; `feeds/special/` adds them. */
export const specialIds = {
  everyBlock: 3599999,
  liveCoverage: 3599998,
  withoutAddress: 3599997,
  manyEmbeds: 3599996,
  troubledEmbeds: 3599995,
  electionNight: 3500004,
}

export const specialStories: Story[] = [
  {
    id: specialIds.liveCoverage,
    kind: 'article',
    section: 'colombia/cali',
    alsoIn: ['colombia/otras-ciudades'],
    title: 'Vía Cali-Buenaventura, minuto a minuto: así avanza la remoción del derrumbe',
    summary:
      'Nueve máquinas trabajan en el kilómetro 63. El paso alterno por Dagua está abierto para carros y motos.',
    hoursAgo: 0.3,
    authors: ['wilmer-palomeque'],
    tags: ['En vivo', 'Vías', 'Valle del Cauca'],
    picture: {
      scene: 'mountain-road',
      mood: 'rain',
      variant: 5,
      alt: 'Maquinaria junto a un tramo de carretera cubierto de tierra',
      caption: 'Los trabajos se suspenden cuando llueve fuerte.',
    },
    related: [3500308, 3500002],
    audio: true,
    body: [
      text(
        'El deslizamiento cayó esta mañana sobre la carretera que une a Cali con el puerto de Buenaventura. No hubo heridos. Aquí contamos lo que pasa en la vía, con la información de la concesión, de las autoridades y de nuestro corresponsal.',
      ),
      picture({
        scene: 'construction-cranes',
        mood: 'rain',
        variant: 6,
        alt: 'Máquinas amarillas bajo la lluvia',
        caption: 'Las volquetas llevan la tierra a un lote a cuatro kilómetros.',
      }),
    ],
  },
  {
    id: specialIds.everyBlock,
    kind: 'article',
    section: 'vida/medio-ambiente',
    alsoIn: ['datos'],
    title: 'Todo en una página: el viaje del agua, del páramo al grifo',
    summary:
      'Cuatro días, 63 kilómetros de túneles y una planta que nunca duerme. Seguimos una gota desde un frailejón hasta una cocina de Kennedy.',
    hoursAgo: 20,
    authors: ['natalia-ordosgoitia', 'nicolas-arzuaga'],
    tags: ['Agua', 'Páramos', 'Bogotá'],
    picture: {
      scene: 'paramo',
      mood: 'dawn',
      variant: 7,
      alt: 'Frailejones al amanecer junto a una laguna de páramo',
      caption: 'Un frailejón adulto crece un centímetro al año.',
    },
    related: [3500202, 3500302],
    audio: true,
    body: [
      text(
        'A las cinco y media de la mañana, el páramo suena. No es el viento: son los frailejones, que sueltan gota a gota la niebla que atraparon en la noche. Hernando Chitiva, guardabosques desde hace 22 años, pone la mano debajo de una hoja. “Esta agua la toma usted el viernes”, dice. Es lunes.',
      ),
      text(
        'Entre esa hoja y un vaso hay <b>cuatro días</b>, tres embalses, 63 kilómetros de túneles y 214 personas por turno. Casi nadie las conoce. Siete de cada diez habitantes de la ciudad dependen de ellas <i>cada mañana</i>.',
      ),
      heading('Primera parada: la laguna'),
      picture({
        scene: 'dry-reservoir',
        mood: 'day',
        variant: 8,
        alt: 'Embalse entre montañas con la orilla a la vista',
        caption: 'El nivel se mide tres veces al día, con regla y con satélite.',
      }),
      picture({
        scene: 'mountain-road',
        mood: 'day',
        variant: 9,
        upright: true,
        alt: 'Camino angosto que baja por la montaña',
        caption: 'El camino de los guardabosques sigue el trazado del túnel.',
      }),
    ],
  },
  {
    id: specialIds.withoutAddress,
    kind: 'article',
    section: 'cultura/gastronomia',
    title: 'La receta que solo se publica en la aplicación: changua para una madrugada fría',
    summary: 'Leche, agua, cebolla larga y un huevo que no se rompe. Diez minutos y una olla.',
    hoursAgo: 31,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Recetas'],
    picture: {
      scene: 'plate-of-food',
      mood: 'dawn',
      variant: 7,
      alt: 'Plato hondo humeante sobre una mesa de madera',
    },
    body: [
      text(
        'Ponga a hervir dos tazas de leche con una de agua, sal y el tallo de una cebolla larga. Cuando suba, baje el fuego y deje caer los huevos con cuidado, uno por persona.',
      ),
      text(
        'Tres minutos después, apague. Sirva sobre calado tostado, con cilantro picado y la parte verde de la cebolla. El huevo se rompe en la mesa, nunca antes: esa es toda la ciencia.',
      ),
    ],
  },
  {
    id: specialIds.manyEmbeds,
    kind: 'article',
    isUnlisted: true,
    section: 'colombia/otras-ciudades',
    title: 'Veinte maneras de contar un río',
    summary: 'Lo que dicen las orillas, las cifras, los mapas y quienes lo navegan.',
    hoursAgo: 70,
    authors: ['oscar-chindoy'],
    tags: ['Río Magdalena'],
    picture: {
      scene: 'river-boat',
      mood: 'day',
      variant: 91,
      alt: 'Una canoa con pasajeros en medio del río',
    },
    body: [text('Recorrimos el río de abajo arriba, contra la corriente y contra el reloj.')],
  },
  {
    id: specialIds.troubledEmbeds,
    kind: 'article',
    isUnlisted: true,
    section: 'zonatec/tutoriales',
    title: 'Todo lo que se rompe en una página, y qué hacer',
    summary: 'Videos borrados, documentos a medias y códigos con malas intenciones.',
    hoursAgo: 71,
    authors: ['marcela-yepez'],
    tags: ['Tutoriales'],
    body: [text('Nada de lo que sigue funciona. Lo importante es que el resto de la nota sí.')],
  },
]
