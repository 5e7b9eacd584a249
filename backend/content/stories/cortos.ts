/*
 * Turns a compact list of short vertical films into full Story records. Each entry holds just what
 * differs from film to film, and one map call at the end adds what they share: the video kind, the
 * short flag, the tag and the upright pictures. The first shot of an entry becomes the story's
 * picture, while the other two follow the single paragraph in the body. Ids and picture variants
 * are computed from an entry's position in the list, so the order of the entries is part of the
 * data.
 */
import { picture, text } from '../blocks'
import type { Mood, SceneName, Story } from '../types'

/**
 * A positional triple, so that a shot fits on one line of the list. The labels are for the reader
 * and the editor and have no effect at run time; the mapping below unpacks by position, so scene,
 * mood and alt must stay in this order. The alt text is required here, which means a shot can't be
 * added without a description of its image.
 */
type Shot = [scene: SceneName, mood: Mood, alt: string]

/**
 * The hand-written form of a film, kept apart from Story so that an entry can't set the values the
 * mapping works out or fixes, such as id, kind, isShort, tags and videoSeconds. A new field here
 * has no effect on the result until the mapping also unpacks it and places it in the returned
 * object.
 */
interface Short {
  /**
   * A slug path copied unchanged into the story. It is either a top-level name, as in 'bogota', or
   * a parent and child joined by a slash, as in 'cultura/gastronomia'. The type is a plain string,
   * so the compiler accepts a misspelled path.
   */
  section: string
  /**
   * Free to be reworded: the id comes from the entry's position, not from the title, so editing
   * this text leaves the id as it was.
   */
  title: string
  /**
   * Goes to the story's own summary and is not repeated in the body, whose paragraph comes from
   * words. The two should therefore read well one after the other without saying the same thing.
   */
  summary: string
  /**
   * Whole seconds, renamed to videoSeconds in the result. The present entries run from 20 to 52,
   * which keeps them under the minute promised for these films, but the number type doesn't
   * enforce that limit: 75 would compile and pass straight through.
   */
  seconds: number
  /**
   * An age in hours, not a date, and copied as it stands. Fractions are allowed: 1.2 means 72
   * minutes. A larger number means an older film, so 44 is the oldest in the list.
   */
  hoursAgo: number
  /**
   * One author slug, where Story takes a list; the mapping wraps it in a one-element array. A film
   * with two authors would need a change to both this type and the mapping, since joining two
   * slugs in one string would give a single unknown name. The same author may appear on several
   * films.
   */
  author: string
  /**
   * The whole text of the body, as one string that becomes exactly one text block placed before
   * the pictures. The mapping doesn't split it, so a longer piece would still come out as a single
   * block.
   */
  words: string
  /**
   * Exactly three, enforced by the tuple type, and their order matters. The first becomes the
   * story's picture, and the second and third become body blocks in the order written. In the film
   * about the singing driver, the bus at dusk leads, then the skyline at night and the empty
   * street at dawn follow the text. Swapping the first two would change the lead image as well as
   * the body.
   */
  shots: [Shot, Shot, Shot]
}

/**
 * Ordered from newest to oldest by hoursAgo, from 1.2 to 44, and the mapping keeps that order
 * without sorting. Position also fixes identity: the sixteen entries get ids 3502101 to 3502116.
 * Inserting or removing one shifts the id and the variant of all the entries after it, which would
 * break a link that stores an id; adding at the end leaves the existing ones alone. The Short[]
 * annotation is needed too, because without it the shots would be inferred as loose string arrays
 * and lose the checks on scene, mood and count.
 */
const shorts: Short[] = [
  {
    section: 'bogota',
    title: 'El conductor que canta las paradas',
    summary: 'Nelson Arévalo anuncia cada estación con un verso. Nadie se pasa de la suya.',
    seconds: 34,
    hoursAgo: 1.2,
    author: 'paola-tibaquira',
    words: 'Empezó para no dormirse en el turno de las cuatro de la mañana. Ahora hay quien espera su bus.',
    shots: [
      ['transit-bus', 'dusk', 'Pasajeros esperan un bus rojo al atardecer'],
      ['city-skyline', 'night', 'La ciudad encendida, vista desde lejos'],
      ['colonial-street', 'dawn', 'Una calle de piedra casi vacía'],
    ],
  },
  {
    section: 'cultura/gastronomia',
    title: 'Cómo se voltea una tortilla de medio metro',
    summary: 'Doña Eufemia tiene 81 años, una sartén de hierro y un secreto: no dudar.',
    seconds: 28,
    hoursAgo: 2.4,
    author: 'andres-felipe-guaqueta',
    words: 'Se cuenta hasta tres. En el dos ya tiene que estar en el aire.',
    shots: [
      ['plate-of-food', 'day', 'Un plato lleno sobre un mantel a cuadros'],
      ['kitchen-table', 'dawn', 'Tres personas desayunan junto a la ventana'],
      ['street-market', 'day', 'Un puesto de frutas en la plaza'],
    ],
  },
  {
    section: 'vida/medio-ambiente',
    title: 'Treinta segundos bajo el agua con una ballena',
    summary: 'No se mueva, no respire fuerte y déjela pasar. Va con su cría.',
    seconds: 30,
    hoursAgo: 3.5,
    author: 'wilmer-palomeque',
    words: 'La grabación es de un buzo de Nuquí. Lo que suena al fondo es ella.',
    shots: [
      ['whale', 'day', 'Una ballena nada entre rayos de luz'],
      ['caribbean-coast', 'dusk', 'Una mujer camina por la playa'],
      ['river-boat', 'dusk', 'Una lancha con tres pasajeros sobre el río'],
    ],
  },
  {
    section: 'deportes/ciclismo',
    title: 'La última curva del alto de Letras, sin cortes',
    summary: 'Ochenta kilómetros de subida caben en una cara. Esta es la de Yeferson Tunarrosa.',
    seconds: 41,
    hoursAgo: 5,
    author: 'fabian-cifuentes',
    words: 'Llegó de quinto. Al bajarse preguntó si alguien tenía un pan.',
    shots: [
      ['cycling-climb', 'day', 'Un ciclista sube entre la gente que lo anima'],
      ['snow-peak', 'dawn', 'Dos caminantes frente a un nevado'],
      ['mountain-road', 'day', 'Una carretera da vueltas por la montaña'],
    ],
  },
  {
    section: 'vida/mascotas',
    title: 'El perro que atiende una ferretería',
    summary: 'Se llama Tornillo y sabe dónde está cada cosa. Menos los tornillos.',
    seconds: 25,
    hoursAgo: 6.5,
    author: 'sara-piedrahita',
    words: 'Los clientes le piden a él. El dueño solo cobra.',
    shots: [
      ['dog-and-cat', 'day', 'Un perro y un gato se miran junto a la ventana'],
      ['shop-counter', 'day', 'El mostrador de una tienda de barrio'],
      ['hillside-houses', 'dusk', 'Casas de colores en una ladera'],
    ],
  },
  {
    section: 'cultura/musica-y-libros',
    title: 'Una guitarra hecha con la puerta de una iglesia',
    summary: 'El cedro tenía 140 años. Ahora tiene seis cuerdas.',
    seconds: 46,
    hoursAgo: 8,
    author: 'diego-sanclemente',
    words: 'El luthier Aurelio Chitagá la encontró en un depósito de leña, entre dos camas.',
    shots: [
      ['guitar', 'night', 'Un hombre de sombrero toca la guitarra sentado'],
      ['concert', 'night', 'Tres músicos en un escenario iluminado'],
      ['colonial-street', 'dusk', 'Un pueblo de calles empedradas al caer la tarde'],
    ],
  },
  {
    section: 'colombia/medellin',
    title: 'Lo que se ve desde el cable a las seis de la mañana',
    summary: 'Cuatro minutos de viaje, media ciudad que se despierta y un gallo que no se calla.',
    seconds: 38,
    hoursAgo: 10,
    author: 'luz-dary-echavarria',
    words: 'En la segunda torre siempre huele a café. Nadie sabe de qué casa sale.',
    shots: [
      ['cable-car', 'dawn', 'Una cabina amarilla pasa sobre los techos de un barrio'],
      ['hillside-houses', 'dawn', 'La primera luz sobre las casas de la ladera'],
      ['park-trees', 'dawn', 'Un parque con árboles y poca gente'],
    ],
  },
  {
    section: 'zonatec/novedades-tecnologia',
    title: 'El robot que empaca arepas y a veces se equivoca',
    summary: 'Hace 4.000 por hora. La que se le cae se la come el ingeniero.',
    seconds: 33,
    hoursAgo: 12,
    author: 'marcela-yepez',
    words: 'Lo programaron tres estudiantes con un brazo de segunda mano y mucho hambre.',
    shots: [
      ['robot-arm', 'day', 'Un brazo mecánico trabaja sobre una banda'],
      ['factory-line', 'day', 'Operarios junto a una línea de producción'],
      ['laptop-code', 'night', 'Una pantalla con líneas de código'],
    ],
  },
  {
    section: 'cultura/arte-y-teatro',
    title: 'Diecisiete vueltas en una falda de carnaval',
    summary: 'Nueve metros de tela, dos kilos de lentejuelas y una bailarina que no se marea.',
    seconds: 27,
    hoursAgo: 14,
    author: 'rafael-insignares',
    words: 'El truco está en mirar siempre el mismo balcón. Ella escogió el de su abuela.',
    shots: [
      ['carnival', 'day', 'Dos bailarinas giran con faldas de colores'],
      ['theatre-stage', 'night', 'Un escenario antes de la función'],
      ['caribbean-coast', 'day', 'Una ciudad amurallada frente al mar'],
    ],
  },
  {
    section: 'vida/ciencia',
    title: 'Así se ve Saturno desde una terraza de Villa de Leyva',
    summary: 'Con un telescopio hecho de tubos de PVC y un espejo pulido a mano.',
    seconds: 36,
    hoursAgo: 17,
    author: 'marcela-yepez',
    words: 'Los anillos caben en la uña del meñique. La fila para mirar daba la vuelta a la plaza.',
    shots: [
      ['telescope-night', 'night', 'Una familia mira el cielo con un telescopio'],
      ['desert', 'night', 'El desierto bajo las estrellas'],
      ['satellite', 'night', 'Un satélite sobre la curva de la Tierra'],
    ],
  },
  {
    section: 'colombia/otras-ciudades',
    title: 'La biblioteca que viaja en canoa',
    summary: 'Ciento veinte libros, once caseríos y un bibliotecario que no sabe nadar.',
    seconds: 52,
    hoursAgo: 20,
    author: 'oscar-chindoy',
    words: 'El libro más pedido es uno de cocina japonesa. Nadie ha devuelto el segundo tomo.',
    shots: [
      ['river-boat', 'dawn', 'Una canoa larga cruza un río en calma'],
      ['bookshelf', 'dusk', 'Un hombre lee de pie frente a un estante'],
      ['rainforest', 'day', 'Alguien camina entre hojas muy grandes'],
    ],
  },
  {
    section: 'deportes/mas-deportes',
    title: 'Doscientos metros mariposa con los ojos cerrados',
    summary: 'Valentina Orjuela cuenta brazadas: 19 de ida, 20 de vuelta.',
    seconds: 44,
    hoursAgo: 24,
    author: 'fabian-cifuentes',
    words: 'Perdió la vista a los nueve años. El carril, dice, se oye.',
    shots: [
      ['swimming-pool', 'day', 'Nadadores en plena carrera, vistos de frente'],
      ['running-track', 'day', 'Una pista de atletismo con corredores'],
      ['tennis-court', 'day', 'Una tenista saca ante la tribuna llena'],
    ],
  },
  {
    section: 'economia/finanzas-personales',
    title: 'La regla de la alcancía, en 20 segundos',
    summary: 'Lo que se guarda primero no se gasta después. Lo demás es aritmética.',
    seconds: 20,
    hoursAgo: 28,
    author: 'mariela-oquendo',
    words: 'Funciona con mil pesos y con un millón. Con mil, eso sí, tarda más.',
    shots: [
      ['banknotes-coins', 'day', 'Monedas y billetes sobre una mesa'],
      ['office-desk', 'dusk', 'Un escritorio con papeles y una lámpara'],
      ['supermarket', 'day', 'El pasillo de un supermercado'],
    ],
  },
  {
    section: 'vida/medio-ambiente',
    title: 'Un frailejón crece un centímetro al año: este es el de 1926',
    summary: 'Mide 96 centímetros. Lo saludan por su nombre.',
    seconds: 31,
    hoursAgo: 33,
    author: 'natalia-ordosgoitia',
    words: 'Se llama Gabriel. El guardabosques que lo bautizó no ha querido decir por quién.',
    shots: [
      ['paramo', 'dawn', 'Frailejones altos y una caminante'],
      ['snow-peak', 'day', 'Un nevado detrás de una laguna'],
      ['coffee-farm', 'dawn', 'Una finca cafetera al amanecer'],
    ],
  },
  {
    section: 'cultura/gente',
    title: 'La siesta más larga del Caribe',
    summary: 'Concurso en San Bernardo del Viento: gana quien menos haga.',
    seconds: 29,
    hoursAgo: 38,
    author: 'rafael-insignares',
    words: 'El campeón no recibió el premio. Seguía dormido.',
    shots: [
      ['hammock', 'dusk', 'Un hombre duerme en una hamaca frente al mar'],
      ['island-beach', 'day', 'Una playa con palmeras'],
      ['plains-cattle', 'dusk', 'Ganado en la llanura al atardecer'],
    ],
  },
  {
    section: 'bogota',
    title: 'El semáforo donde todos bajan la ventana',
    summary: 'Una saxofonista toca 40 segundos por rojo. Afina en amarillo.',
    seconds: 40,
    hoursAgo: 44,
    author: 'julian-barrientos',
    words: 'Estudia noveno semestre. Con cada turno paga una clase.',
    shots: [
      ['bicycles-avenue', 'dusk', 'Una avenida con bicicletas al atardecer'],
      ['concert', 'dusk', 'Músicos bajo las luces de un escenario'],
      ['city-skyline', 'rain', 'Edificios bajo la lluvia'],
    ],
  },
]

/** Films of less than a minute, held upright like the phone that shows them. */
export const shortFilms: Story[] = shorts.map(
  ({ section, title, summary, seconds, hoursAgo, author, words, shots }, index) => {
    // Expands the three triples into picture objects and separates the lead from the rest. All
    // three get the same variant, which depends on the film and not on the shot: the first film
    // uses 301 and the sixteenth 316. A scene that returns in another film therefore carries a
    // different variant, as 'colonial-street' does with 301 in the first and 306 in the sixth. The
    // upright flag is set here for each shot, so the lead and the body pictures can't disagree
    // about the format.
    const [lead, ...others] = shots.map(([scene, mood, alt]) => ({
      scene,
      mood,
      alt,
      upright: true,
      variant: 301 + index,
    }))
    // The id is the base plus the zero-based index, so the second film is 3502102. Calling map on
    // a tuple gives an ordinary array type, which no longer promises a first element; the
    // conditional spread covers that by leaving the picture key out altogether when lead is
    // undefined, rather than setting it to undefined. Since picture is passed directly to map, it
    // also receives the index and the array as extra arguments, so an optional second parameter
    // added to it would be filled with the index here.
    return {
      id: 3502101 + index,
      kind: 'video',
      isShort: true,
      section,
      title,
      summary,
      hoursAgo,
      authors: [author],
      tags: ['En corto'],
      videoSeconds: seconds,
      ...(lead && { picture: lead }),
      body: [text(words), ...others.map(picture)],
    }
  },
)
