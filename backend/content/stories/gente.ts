/*
 * Builds five feature stories as plain data, all filed under one section, and exports them as a
 * single array. Each record pairs listing data (title, summary, age, authors, tags, picture) with
 * a body, an ordered list of blocks made by calling text and, in one story, quote. Those calls run
 * once, when the module is first imported, so every importer shares the same array and the same
 * block values, and a change made in place by one is seen by the others. Stories refer to each
 * other by number through related, not by object reference, so their position in the array does
 * not matter to those links.
 */
import { quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Records stand in id order, which here is also newest first: hoursAgo climbs 4, 30, 57, 84, 130.
 * Ages are relative, so 30 means one day and six hours, and no calendar date needs upkeep. Links
 * in related run both ways, 3501601 with 3501603 and 3501602 with 3501604, while 3501605 omits the
 * field; changing an id means changing its partner's list too. Leaving out audio, related or
 * caption is allowed, so readers must handle undefined. Body strings may carry inline tags such as
 * <i>, unlike titles and summaries. The quote call takes words, speaker and role, without
 * quotation marks around the words.
 */
export const genteStories: Story[] = [
  {
    id: 3501601,
    kind: 'gente',
    section: 'cultura/gente',
    title: 'Aurora Bermúdez, la soprano que canta en las plazas de mercado',
    summary:
      'Dejó los teatros de Europa para volver a Ibagué. Su nuevo disco se grabó entre puestos de yuca.',
    hoursAgo: 4,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Gente', 'Música', 'Ibagué'],
    picture: {
      scene: 'street-market',
      mood: 'day',
      variant: 73,
      alt: 'Puestos de frutas y verduras bajo toldos de colores',
      caption: 'La plaza de la 21, en Ibagué, fue el estudio de grabación.',
    },
    audio: true,
    related: [3501603],
    body: [
      text(
        'A las once de la mañana, entre el aguacate y las hierbas, Aurora Bermúdez abre la boca y la plaza se calla. Un carnicero deja el cuchillo en el aire. La soprano, de 44 años, canta una guabina de su abuela con la misma técnica con la que durante 13 temporadas sostuvo notas imposibles en teatros de Alemania y Austria.',
      ),
      text(
        'Volvió hace dos años para cuidar a su padre y pensaba quedarse seis meses. “Un día fui por cilantro, tarareé algo y una señora me corrigió la letra. Llevaba 20 años esperando un público así”, cuenta. De esas correcciones salió <i>Canasto</i>, un disco de 11 canciones grabado en la plaza, con regateos al fondo.',
      ),
      text(
        'Ensaya a las cinco de la mañana para no despertar a los vecinos, que ya están despiertos para oírla. Tiene una perra llamada Fuga, colecciona tapas de olla por su sonido y asegura que la mejor acústica del Tolima está en la sección de pescados: “Mucha baldosa, poca paciencia”.',
      ),
      text(
        'De Europa conserva la disciplina y un abrigo que en Ibagué no le sirve para nada. Lo prestó para una obra de teatro del barrio, en la que hace de oso. Su padre, sastre jubilado, la acompaña a todos los ensayos con un banquito plegable y le pone nota al final. La más alta, hasta ahora, ha sido un ocho. “El diez era de su mamá”, explica.',
      ),
      text(
        'El lanzamiento será en la misma plaza, con entrada libre y un coro de 30 vendedores que nunca había cantado en público. La gira que sigue pasará por 14 mercados. Ningún teatro, por ahora, aunque tres han llamado.',
      ),
    ],
  },
  {
    id: 3501602,
    kind: 'gente',
    section: 'cultura/gente',
    title: 'Se casaron en el teleférico porque allí se conocieron',
    summary:
      'Yesid y Milena compartieron cabina cada mañana durante cuatro años. La ceremonia duró un trayecto: 17 minutos.',
    hoursAgo: 30,
    authors: ['paola-tibaquira'],
    tags: ['Gente', 'Bodas', 'Bogotá'],
    picture: {
      scene: 'cable-car',
      mood: 'dusk',
      variant: 74,
      alt: 'Cabinas de teleférico sobre un barrio de ladera al atardecer',
    },
    related: [3501604],
    body: [
      text(
        'Se vieron por primera vez un día de lluvia, con los vidrios empañados. Él iba para una obra en el norte; ella, para el hospital donde es auxiliar de laboratorio. En la cabina caben diez personas y en los primeros ocho meses no se dijeron más que “buenos días”. Yesid Cárdenas y Milena Rativa acaban de casarse ahí mismo, 60 metros por encima de Ciudad Bolívar.',
      ),
      text(
        'La ceremonia duró los 17 minutos del recorrido. En la cabina iban los novios, el notario, las dos madres, un violinista y una sobrina con los anillos cosidos al guante para que no se cayeran. Los otros 46 invitados ocuparon las cabinas siguientes y oyeron el “sí” por un parlante conectado a un teléfono.',
      ),
      text(
        'Fue Milena quien rompió el silencio, hace tres años, cuando él se quedó dormido y casi se pasa de estación. “Le toqué el hombro y le dije: aquí es. Él dice que fue una declaración de amor. Yo le estaba avisando la parada”. Desde entonces cada uno guardó puesto para el otro.',
      ),
      text(
        'Conseguir el permiso fue más difícil que escoger el vestido. La empresa del sistema nunca había recibido una solicitud así y la pasó por cuatro oficinas. La respuesta llegó con tres condiciones: nada de arroz, nada de velas y que los novios pagaran su pasaje. Pagaron los dos con la misma tarjeta.',
      ),
      text(
        'La fiesta fue en el salón comunal de El Paraíso, con ajiaco para 120 personas y torta en forma de cabina. La luna de miel será en el mar, que ninguno de los dos conoce. Van en bus. “Ya tuvimos suficiente altura”, dice el novio.',
      ),
    ],
  },
  {
    id: 3501603,
    kind: 'gente',
    section: 'cultura/gente',
    title: 'Rogelio Pinto, el galán que ahora hace reír en silencio',
    summary:
      'Tras 30 años de telenovelas, el actor bumangués estrena un espectáculo de mimo. No dice una palabra y habla de todo.',
    hoursAgo: 57,
    authors: ['sara-piedrahita'],
    tags: ['Gente', 'Teatro', 'Actores'],
    picture: {
      scene: 'theatre-stage',
      mood: 'night',
      variant: 75,
      alt: 'Escenario vacío con telón rojo y un solo reflector',
      caption: 'El montaje tiene una silla, una maleta y 70 minutos de silencio.',
    },
    related: [3501601],
    audio: true,
    body: [
      text(
        'Hizo llorar a tres generaciones con la misma frase: “Yo no nací para perderte”. La dijo en tres telenovelas distintas. A los 62 años, Rogelio Pinto decidió que ya había hablado bastante y estrena <i>Equipaje</i>, un espectáculo de mimo sobre un hombre que intenta cerrar una maleta.',
      ),
      text(
        'La idea le llegó en una clínica. Un nódulo en las cuerdas vocales lo obligó a callar cuatro meses, en los que descubrió que el tendero, los nietos y el perro lo entendían mejor que antes. “Mi exesposa dice que fue la mejor época de nuestro matrimonio, y eso que llevábamos ocho años separados”, cuenta, ya con la voz de vuelta.',
      ),
      text(
        'Entrenó dos años con una maestra de circo de 29, que no había visto ninguna de sus novelas y lo hizo caerse 300 veces. Perdió nueve kilos y una uña. En la obra interpreta a 14 personajes, entre ellos una puerta giratoria que roba aplausos.',
      ),
      text(
        'En el camerino tiene una sola foto, la del perro que lo entendió durante los meses de silencio. Se llamaba Apuntador. También guarda el libreto de la primera telenovela, en el que su personaje moría en el capítulo doce. Le cayó tan bien al público que lo revivieron dos veces, cosa que, asegura, ningún mimo aceptaría.',
      ),
      quote('A esta edad uno aprende que la pausa es la mejor parte del texto.', 'Rogelio Pinto', 'Actor'),
      text(
        'La temporada comienza en Bucaramanga, su ciudad, y sigue en pueblos que solo lo conocen por televisión. En San Gil, en un ensayo abierto, una señora del público no aguantó y le gritó la famosa frase. Él se llevó la mano al pecho, hizo como que la guardaba en la maleta y, por fin, la cerró.',
      ),
    ],
  },
  {
    id: 3501604,
    kind: 'gente',
    section: 'cultura/gente',
    title: 'La modista de 90 años que viste a las reinas de su cuadra',
    summary:
      'Elodia Charris cose desde 1949. Este año su taller de Barranquilla hizo 61 trajes y un vestido para una burra.',
    hoursAgo: 84,
    authors: ['rafael-insignares'],
    tags: ['Gente', 'Moda', 'Barranquilla'],
    picture: {
      scene: 'colonial-street',
      mood: 'day',
      variant: 76,
      alt: 'Calle de casas de colores con balcones y flores',
    },
    audio: true,
    related: [3501602],
    body: [
      text(
        'En la calle 10 de Rebolo todo el mundo sabe cuánto mide de cintura el vecino. Lo sabe Elodia Charris, que lo tiene anotado en una libreta de tapas verdes. A los 90 años enhebra la aguja sin gafas, corta sin molde y se niega a decir cuántas reinas ha vestido, “porque las que perdieron también cuentan”.',
      ),
      text(
        'Compró su máquina de pedal en 1949 con lo que ganó haciendo uniformes escolares. Todavía la usa para los dobladillos finos. Esta temporada entregó 61 trajes de cumbiamba y uno muy especial: una falda de volantes para la burra de un vendedor de agua, que desfila con más garbo que varias candidatas.',
      ),
      text(
        'Trabaja con dos bisnietas y un aprendiz de 17 años, Jeison, que llegó a arreglar el techo y resultó tener mano para las lentejuelas. Pagan las clientas que pueden. Las que no, dejan un plato de comida o barren la terraza, un sistema de crédito que nunca ha fallado.',
      ),
      text(
        'En la pared hay un solo diploma, de corte y confección por correspondencia, y una fila de fotos en orden estricto de escote. Cuando le preguntan por la moda de ahora, mueve la mano como quien espanta un mosquito. Le interesan más las costuras por dentro. “Al traje barato se le conoce como a la gente”, dice: “por el revés”.',
      ),
      text(
        'Para ella reserva siempre el mismo vestido, azul y sin adornos. Se lo pone el último día, saca la mecedora a la puerta y ve pasar su trabajo por la calle. “Yo no voy al desfile”, aclara. “El desfile viene a que yo lo revise”.',
      ),
    ],
  },
  {
    id: 3501605,
    kind: 'gente',
    section: 'cultura/gente',
    title: 'El chef que perdió el olfato y ganó una estrella de barrio',
    summary: 'Tomás Ucrós no huele nada desde hace tres años. Sus vecinos de Getsemaní prueban por él.',
    hoursAgo: 130,
    authors: ['natalia-ordosgoitia'],
    tags: ['Gente', 'Cocina', 'Cartagena'],
    picture: {
      scene: 'plate-of-food',
      mood: 'dusk',
      variant: 77,
      alt: 'Plato de pescado con arroz de coco servido en una terraza',
    },
    body: [
      text(
        'Un virus le apagó la nariz en una semana. Tomás Ucrós, que dirigía la cocina de un hotel en Cartagena, quemó dos salsas, sirvió un pescado que no debía y renunció antes de que lo echaran. Tres años después tiene un comedor de 20 puestos en Getsemaní y una lista de catadores que ningún hotel podría pagar: sus vecinos.',
      ),
      text(
        'Cada tarde, a las cuatro, una campana avisa. Llegan la señora Nury, que manda en los fritos; un pescador que olfatea la pesca del día, y dos niñas expertas en postres. Él cocina de memoria, por la textura y por el ruido que hace el aceite. Ellos le dicen qué falta. “Antes yo imponía el sabor. Ahora lo negocio”, dice.',
      ),
      text(
        'El plato más pedido nació de un desacuerdo: un arroz de coco con mango biche que Nury encontró ácido y las niñas, perfecto. Quedó en el punto medio. En la pared cuelga una estrella de cartón dorado que le hicieron en la cuadra, con una fecha y la frase “Nos consta”.',
      ),
      text(
        'Del hotel se trajo un cuchillo y una costumbre, la de servir a las ocho en punto. Los primeros meses llegaban turistas por curiosidad, a ver al cocinero sin nariz. Hoy la mitad de los puestos se reserva para el barrio, con un precio distinto y un derecho adicional: devolver el plato si le falta algo. Ha pasado once veces. Las lleva contadas y corregidas.',
      ),
      text(
        'Los médicos le han dicho que el olfato podría volver. Ucrós hace ejercicios con frascos de clavo, limón y café, sin mucha prisa. Hace un mes creyó percibir algo al abrir la puerta. Era lluvia. Se sentó en el andén y, por una vez, el almuerzo salió tarde.',
      ),
    ],
  },
]
