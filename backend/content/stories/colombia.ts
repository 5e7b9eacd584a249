/*
 * Builds the Colombia section's stories as one in-memory array of literal records, with no lookup,
 * sorting or validation done here. Each record pairs listing data (section, title, summary, age,
 * tags, lead picture) with a body whose blocks come from the imported helpers, called in reading
 * order while the module loads. Records refer to one another by numeric id through `related`, and
 * several of those ids, such as 3500107, belong to no record in this array. `Story` is a type-only
 * import, so it checks the records' shape at compile time and leaves nothing at run time.
 */
import { heading, list, picture, text } from '../blocks'
import type { Story } from '../types'

/**
 * Entries follow ascending id, not recency: the first three have `hoursAgo` 23, 35 and 10, so
 * newest-first output needs a sort on a copy, since importers share this mutable array. `hoursAgo`
 * is a relative age and accepts fractions: 0.9 is 54 minutes. Keep ids unique and stable, because
 * `related` repeats them, one way only: 3500301 lists 3500308, but not the reverse. The link
 * inside 3500302 also ends in an id, 3500001, and is raw HTML within a `text` string. `alsoIn`
 * adds sections without repeating `section`. In 3500312, the `picture` property is the lead image,
 * while `picture(...)` makes a body block.
 */
export const colombiaStories: Story[] = [
  {
    id: 3500301,
    kind: 'article',
    section: 'colombia/otras-ciudades',
    title: 'El tren que salió de una bodega: Armenia estrena un recorrido entre cafetales',
    summary:
      'Once kilómetros de vía, una locomotora de 1954 y una maquinista de 26 años. Los fines de semana ya están vendidos por dos meses.',
    hoursAgo: 23,
    authors: ['luz-dary-echavarria'],
    tags: ['Quindío', 'Tren', 'Turismo'],
    picture: {
      scene: 'coffee-farm',
      mood: 'dawn',
      variant: 2,
      alt: 'Laderas de café con neblina y una vía que las atraviesa',
      caption: 'El recorrido dura 55 minutos, con una parada para tomar café.',
    },
    audio: true,
    related: [3500107, 3500308],
    body: [
      text(
        'Durante 31 años, la locomotora número 117 durmió en una bodega de Armenia con un árbol de guayaba creciéndole por la chimenea. Esta semana volvió a pitar. Arrastra tres vagones de madera por once kilómetros de vía restaurada entre la ciudad y un caserío cafetero, y en sus primeros cuatro días transportó a 1.900 personas.',
      ),
      text(
        'La recuperación costó 14.800 millones de pesos y empezó con un mecánico jubilado, Hernando Cifuentes Marmolejo, que tenía los planos debajo de la cama. Enseñó a doce aprendices a fabricar las piezas que ya no existen. El árbol de guayaba también se salvó: lo trasplantaron junto a la estación y dio fruto.',
      ),
      text(
        'Conduce Daniela Ocampo Lesmes, de 26 años, tecnóloga en electromecánica. Es la primera maquinista del departamento. “La máquina avisa todo. Hay que aprender a oírla y no hablarle feo”, dice. Su abuela vendía empanadas en esa misma línea y viajó en la inauguración con una canasta vacía, “por nostalgia”.',
      ),
      text(
        'El boleto cuesta 38.000 pesos, la mitad para los habitantes del Quindío. El 60 por ciento de la tripulación y de los guías vive en las veredas del trayecto, y las nueve paradas de comida funcionan en los corredores de las fincas. Una de ellas ofrece una cata de café a ciegas en la que, según la dueña, siempre pierden los que más saben.',
      ),
      text(
        'Los fines de semana están vendidos hasta dentro de dos meses. La Gobernación quiere extender el servicio otros 19 kilómetros, para lo que debe estabilizar un talud y negociar con 26 propietarios. Los vecinos han pedido que además haya un vagón de pasajeros corriente, con tarifa de bus, a las seis de la mañana. El proyecto lo tiene previsto y lo llama, con buen criterio, “el vagón de verdad”.',
      ),
    ],
  },
  {
    id: 3500302,
    kind: 'article',
    section: 'colombia/santander',
    title:
      'La vereda santandereana que logró agua potable con tres mangueras, un filtro de arena y mucha terquedad',
    summary: 'En Charalá, 86 familias administran un acueducto con mejores resultados que el de la cabecera.',
    hoursAgo: 35,
    authors: ['luz-dary-echavarria'],
    tags: ['Agua', 'Santander', 'Comunidad'],
    picture: {
      scene: 'paramo',
      mood: 'dawn',
      variant: 1,
      alt: 'Montaña con frailejones y una laguna entre la neblina',
      caption: 'El nacimiento queda a 2.900 metros de altura, en la parte alta de la vereda.',
    },
    related: [3500001, 3500202],
    body: [
      text(
        'El laboratorio repitió el análisis porque no creyó el resultado. El agua de una vereda de Charalá, tratada con arena, grava y una bomba de segunda mano, tenía un índice de riesgo del 2 por ciento. La de la cabecera municipal, con planta y empresa, marcó 11. Por debajo de 5 se considera apta para beber.',
      ),
      text(
        'El acueducto lo construyeron 86 familias entre 2009 y 2013. Pagaron la tubería con la venta de dos novillos, una rifa y 1.400 jornales. Desde entonces lo administra una junta de cinco personas que se reúne el primer sábado del mes y que ha cambiado todas las reglas menos una: el que daña, arregla.',
      ),
      text(
        '“El agua llega sola; lo que no llega solo es el cloro”, dice la fontanera, Edilia Chacón, mientras anota en una libreta la dosis del día. Gana 420.000 pesos mensuales por medio tiempo. Aprendió con un manual y con un hijo que estudia química en Bucaramanga y le contesta las dudas por mensajes de voz.',
      ),
      text(
        'El secreto está más arriba. Hace quince años la junta compró seis hectáreas alrededor del nacimiento y dejó que creciera el bosque. En la temporada seca, cuando otras veredas reciben carrotanques, por la quebrada siguen bajando dos litros por segundo. Alcanzan justo.',
      ),
      text(
        'A la vereda llegan ahora delegaciones de otros municipios. La junta cobra la visita en especie: media mañana de pala para todo el que venga a aprender. Su caso fue citado en el debate de la <a href="/politica/camara-aprueba-la-ley-de-acueductos-rurales-tras-once-horas-de-debate-3500001">ley de acueductos rurales</a>, que de ser aprobada les permitiría recibir subsidios y, por fin, tener concesión.',
      ),
      text(
        'Edilia fue invitada al Congreso y no pudo ir. Ese día se había roto un codo de la tubería. “Le mandé decir al doctor que me guardara el puesto”, cuenta. “Y que trajera pala”.',
      ),
    ],
  },
  {
    id: 3500303,
    kind: 'article',
    section: 'colombia/barranquilla',
    title: 'Barranquilla siembra 60.000 árboles para bajar tres grados',
    summary:
      'El plan empieza por los paraderos y las escuelas del suroccidente, donde el asfalto llega a los 58 grados al mediodía.',
    hoursAgo: 10,
    authors: ['rafael-insignares'],
    tags: ['Calor', 'Barranquilla', 'Árboles'],
    picture: {
      scene: 'caribbean-coast',
      mood: 'day',
      variant: 1,
      alt: 'Costa caribe con palmeras y un muelle bajo un sol fuerte',
      caption: 'La temperatura media de la ciudad subió 1,4 grados en cuatro décadas.',
    },
    audio: true,
    related: [3500114, 3500309],
    body: [
      text(
        'A las doce y media del día, en un paradero del barrio El Bosque, el termómetro marca 36 grados en el aire y 58 en el suelo. A doce pasos, bajo un roble morado, el suelo está a 33. Con esa diferencia, medida en 240 puntos por estudiantes de once colegios, Barranquilla justificó el mayor programa de siembra de su historia: 60.000 árboles en tres años.',
      ),
      text(
        'La meta es bajar tres grados la temperatura de las cuadras más calientes. Los mapas muestran que no son las de mayor tráfico sino las de menos sombra, casi todas en el suroccidente, donde hay un árbol por cada 19 habitantes. En el norte hay uno por cada cuatro.',
      ),
      text(
        'Se plantarán nueve especies nativas, escogidas por su copa ancha y porque sus raíces no levantan el andén. El roble, el trébol y el olivo negro irán en las avenidas; los mangos, solo en parques. “El mango da sombra, comida y demandas: siempre le cae encima a un carro”, explica la ingeniera forestal Betsy Manotas.',
      ),
      text(
        'El problema histórico ha sido el segundo año. De los árboles sembrados en campañas anteriores murió el 44 por ciento por falta de riego. Esta vez cada uno tendrá un padrino con nombre y teléfono, un descuento de 8.000 pesos en la factura de agua y un código que permite avisar si está enfermo.',
      ),
      text(
        'Milena de la Hoz apadrinó cuatro frente a su puesto de fritos. Les puso nombre y los riega con el agua de enjuagar el arroz. “Ese de allá es Enrique y es flojo”, señala. En dos años, si todos cumplen, podrá quitar la sombrilla y ganar un metro cuadrado de negocio.',
      ),
      text(
        'El programa cuesta 27.000 millones de pesos. Los médicos ven en él una medida de salud: en los días más calurosos, las urgencias de la ciudad atienden un 18 por ciento más de pacientes con problemas cardíacos. Los resultados de cada cuadra se publicarán con las mediciones de los mismos estudiantes.',
      ),
    ],
  },
  {
    id: 3500304,
    kind: 'article',
    section: 'colombia/cali',
    title: 'Cali ensaya una tregua de barrio: 38 días sin disparos en la comuna 15',
    summary:
      'Antiguos integrantes de pandillas median en los conflictos antes de que escalen. La Alcaldía quiere llevar el programa a otras cuatro comunas.',
    hoursAgo: 19,
    authors: ['wilmer-palomeque'],
    tags: ['Cali', 'Convivencia', 'Jóvenes'],
    picture: {
      scene: 'street-market',
      mood: 'dusk',
      variant: 2,
      alt: 'Calle de barrio al atardecer con puestos de frutas y gente que conversa',
    },
    audio: true,
    related: [3500003, 3500508, 3500702],
    body: [
      text(
        'En la pared de la panadería de la calle 48, en el oriente de Cali, hay un tablero blanco con un número que cambia cada mañana. Esta semana dice 38. Son los días que la comuna 15 lleva sin un herido de bala, el periodo más largo desde que la Secretaría de Seguridad tiene registros.',
      ),
      text(
        'El número lo escribe Jamilton Cuero, de 34 años. Hasta los 22 perteneció a una pandilla; pasó seis en la cárcel y salió con un diploma de soldador y una cicatriz de la que no habla. Hoy coordina a 26 mediadores, 17 de ellos con historias parecidas. Ganan un salario mínimo y medio y atienden un teléfono que no se apaga.',
      ),
      text(
        'Su trabajo es llegar antes. Un reto en redes, una moto que no se devolvió, una novia en común: el equipo ha intervenido en 143 conflictos en seis meses. Hablan por separado con cada parte, proponen una salida que no humille a nadie y vuelven al día siguiente. “El orgullo también necesita una puerta por donde salir”, dice Cuero.',
      ),
      text(
        'Un grupo de investigadores compara la comuna con otra de características similares. Los resultados preliminares muestran un 31 por ciento menos de homicidios, aunque advierten que seis meses son pocos y que también influyeron el alumbrado nuevo y la extensión de la jornada en tres colegios.',
      ),
      text(
        'No hay acuerdo sobre el método. La Policía pide que los mediadores informen de las armas que vean y ellos responden que, si lo hicieran, nadie volvería a abrirles la puerta. Se buscó un punto medio: no denuncian por hechos pasados, pero avisan si alguien corre peligro inmediato.',
      ),
      text(
        'Ruby Arroyo, madre de un muchacho que murió hace cuatro años a dos cuadras de la panadería, colabora con el programa los sábados. Prepara chontaduro para las reuniones y no suele hablar. Cuando lo hace, cuentan los mediadores, se acaba la discusión. Cada mañana, al ir por el pan, mira el tablero. “Que pase de cien”, pide.',
      ),
    ],
  },
  {
    id: 3500305,
    kind: 'article',
    section: 'colombia/medellin',
    title: 'Medellín convierte 14 quebradas escondidas en parques',
    summary: 'Los arroyos corrían bajo losas de cemento desde los años setenta. El primero ya tiene garzas.',
    hoursAgo: 8.3,
    authors: ['luz-dary-echavarria'],
    tags: ['Medellín', 'Quebradas', 'Urbanismo'],
    picture: {
      scene: 'park-trees',
      mood: 'day',
      variant: 2,
      alt: 'Parque de la ciudad con árboles y gente que descansa en una banca',
      caption: 'El tramo abierto en Belén mide 900 metros.',
    },
    audio: true,
    related: [3500303, 3500306],
    body: [
      text(
        'Cuando las máquinas levantaron la última losa de la calle 26, en el barrio Belén de Medellín, los vecinos descubrieron que aquel ruido que se oía desde siempre debajo de los carros no era una tubería. Era una quebrada. Llevaba 49 años a oscuras. Hoy tiene 900 metros de orillas con bancas, guaduas y, desde hace dos semanas, tres garzas.',
      ),
      text(
        'Es la primera de catorce corrientes que la ciudad piensa destapar en ocho años. En los setenta se cubrieron para hacer calles y evitar malos olores. El resultado fue el contrario del esperado: sin espacio para crecer, el agua se desquitaba en cada aguacero. Solo en Belén hubo 22 inundaciones en una década.',
      ),
      text(
        'El parque funciona también como una esponja. Las orillas escalonadas retienen 11.000 metros cúbicos de agua, cuatro piscinas olímpicas, y la sueltan despacio. En la tormenta del mes pasado, la mayor del año, se mojaron las bancas de la primera fila y ninguna sala.',
      ),
      text(
        'El costo no fue solo el del dinero, 46.000 millones de pesos. Se eliminaron 180 puestos de parqueo y un carril. “Los primeros tres meses me gritaban desde las ventanas de los buses”, recuerda Piedad Lopera, la arquitecta que dirigió el diseño. Los comerciantes, que habían recogido firmas en contra, recogen ahora las hojas que caen en sus terrazas.',
      ),
      text(
        'Queda el problema de siempre: 61 casas de la parte alta vierten aún sus desagües a la quebrada. Las conexiones al alcantarillado estarán listas en cinco meses. Hasta entonces se recomienda no tocar el agua, por cristalina que parezca.',
      ),
      text(
        'La siguiente en ver la luz será una de Manrique. Allí los niños de una escuela ya la dibujaron como la imaginan: con peces, un puente amarillo y un letrero que dice “Perdón por la demora”.',
      ),
    ],
  },
  {
    id: 3500306,
    kind: 'article',
    section: 'colombia/medellin',
    alsoIn: ['cultura'],
    title: 'La silletera que aprendió a hacer flores de papel para no faltar al desfile',
    summary:
      'Una helada dañó la cosecha de Santa Elena. Las familias encontraron una respuesta en los cuadernos viejos.',
    hoursAgo: 120,
    authors: ['luz-dary-echavarria'],
    tags: ['Santa Elena', 'Flores', 'Tradiciones'],
    picture: {
      scene: 'colonial-street',
      mood: 'day',
      variant: 1,
      alt: 'Calle de pueblo con balcones llenos de flores y faroles',
    },
    related: [3500305],
    body: [
      text(
        'La noche de la helada, el termómetro de la finca de Rosalina Atehortúa bajó a menos un grado. Al amanecer, los pompones parecían de vidrio. En Santa Elena, el corregimiento de Medellín donde se arman las silletas, se perdió la tercera parte de las flores a seis semanas del desfile.',
      ),
      text(
        'Rosalina tiene 67 años y ha cargado silletas desde los 15. Esa tarde abrió el baúl donde guardaba los cuadernos de la primaria de sus hijos y empezó a recortar. Había aprendido a hacer flores de papel con su madre, que las ponía en el altar cuando el verano se alargaba. A los tres días tenía 200. Al décimo, once vecinas en la cocina.',
      ),
      text(
        'Ya suman 14.000. Están hechas con cuadernos, bolsas de azúcar, planos de una notaría y una enciclopedia que nadie quiso recibir donada. Se enceran para que resistan la llovizna. Si uno se acerca a una dalia, puede leer en un pétalo la tabla del siete o la capital de Hungría.',
      ),
      text(
        'Hubo debate, por supuesto. El reglamento exige flores naturales en las silletas tradicionales. La corporación de silleteros resolvió crear una categoría por una sola vez, “silleta de memoria”, con 22 participantes que llevarán tres cuartos de papel y uno de flor fresca. “La tradición es cargar, no quejarse”, zanjó el más viejo de la asamblea.',
      ),
      text(
        'El Ministerio de Agricultura entregó semillas y techos plásticos a 130 familias, y los meteorólogos instalarán una estación que avisa de las heladas con ocho horas de anticipación. Rosalina ya decidió qué escribirá en el centro de su silleta. No lo quiere contar. Solo dice que hacía tiempo le debía una flor a su mamá y que esta, por lo menos, no se marchita.',
      ),
    ],
  },
  {
    id: 3500307,
    kind: 'article',
    section: 'colombia/cali',
    alsoIn: ['cultura'],
    title: 'Diecisiete bibliotecas en moto recorren las laderas de Cali',
    summary: 'Cada una lleva 90 libros, un toldo y una silla plegable. Los niños ponen la hora.',
    hoursAgo: 84,
    authors: ['sara-piedrahita', 'wilmer-palomeque'],
    tags: ['Libros', 'Cali', 'Niños'],
    picture: {
      scene: 'bookshelf',
      mood: 'day',
      variant: 1,
      alt: 'Estante pequeño con libros de colores junto a una ventana',
    },
    related: [3500304, 3500312],
    body: [
      text(
        'El ruido de la moto de Stiven Lucumí se reconoce desde tres cuadras, porque lleva una campana de bicicleta amarrada al escape. Cuando la oyen, los niños de Siloé saben que hay cuento. En el cajón donde otros cargan domicilios, Stiven carga noventa libros, un toldo verde y una silla plegable para quien llegue cansado.',
      ),
      text(
        'Son diecisiete motos y recorren 64 puntos de las laderas de Cali, adonde no llegan los buses ni, con frecuencia, las bibliotecas. En un año prestaron 41.000 libros. Volvieron 39.800. Entre los que faltan, según la lista, hay siete copias de un mismo cuento sobre un dragón que tiene miedo a la candela.',
      ),
      text(
        'No se pide carné ni fiador. Se anota el nombre y el color de la puerta. “La multa por devolver tarde es contar el final a los demás”, dice la coordinadora, Aracelly Viáfara, bibliotecaria con 22 años de oficio. También hay libros para mayores; los más pedidos son los de cocina y los de leyes laborales, en ese orden.',
      ),
      text(
        'El programa cuesta 900 millones de pesos al año, que aportan la red de bibliotecas y una fundación. Cada promotor hizo un curso de seis meses de lectura en voz alta y otro de mecánica. Casi todos son del barrio que atienden y a seis los escogieron los mismos lectores.',
      ),
      text(
        'Una evaluación entre 420 niños encontró que quienes asisten al menos una vez por semana leen en promedio 19 palabras más por minuto que sus compañeros. A Stiven le interesa otra cifra. Cuando empezó, los niños se sentaban a verlo leer. Ahora, en tres de sus cuatro paradas, lo sientan a él.',
      ),
    ],
  },
  {
    id: 3500308,
    kind: 'article',
    section: 'colombia',
    alsoIn: ['colombia/cali'],
    title: 'Un derrumbe cierra la vía entre Cali y Buenaventura: hay paso alterno para vehículos pequeños',
    summary:
      'No hubo heridos. El Gobierno calcula entre tres y cinco días para despejar 40.000 metros cúbicos de tierra.',
    hoursAgo: 0.9,
    authors: ['wilmer-palomeque'],
    tags: ['Vías', 'Valle del Cauca', 'Lluvias'],
    picture: {
      scene: 'mountain-road',
      mood: 'rain',
      variant: 2,
      alt: 'Carretera de montaña bajo la lluvia con tierra y piedras en un carril',
      caption: 'El deslizamiento ocurrió en el kilómetro 63.',
    },
    audio: true,
    related: [3500002, 3500310, 3500111],
    body: [
      text(
        'Un deslizamiento de unos 40.000 metros cúbicos de tierra bloqueó por completo la carretera entre Cali y Buenaventura, a la altura del kilómetro 63. No hay víctimas. Un camionero que había notado piedras pequeñas en el asfalto atravesó su vehículo y detuvo el tráfico minutos antes de que cayera la ladera.',
      ),
      text(
        '“Mi papá decía que la montaña tose antes de hablar”, contó Absalón Riascos, de 51 años, que llevaba 28 toneladas de maíz. Detrás de él había una fila con dos buses intermunicipales y 76 pasajeros. La empresa concesionaria le ofreció un reconocimiento. Él pidió una grúa.',
      ),
      text(
        'Por esa vía pasa el 46 por ciento de la carga que entra y sale por el Pacífico, cerca de 3.800 camiones diarios. El Ministerio de Transporte calcula entre tres y cinco días de trabajos si no vuelve a llover. Hay nueve máquinas en el lugar y un equipo de geólogos vigila con sensores una grieta en la parte alta.',
      ),
      heading('Qué hacer si va a viajar'),
      list(
        'Automóviles y motos pueden usar la carretera antigua por Dagua, entre las 6 a. m. y las 6 p. m.',
        'Los buses salen de las terminales hasta Loboguerrero, donde hay transbordo a pie de 700 metros.',
        'Los camiones deben esperar en los parqueaderos de Buga y de Buenaventura, sin costo durante la emergencia.',
      ),
      text(
        'El puerto sigue funcionando y tiene espacio para unos cuatro días de contenedores. Las centrales de abastos del suroccidente descartan por ahora problemas de suministro, aunque esperan alzas en pescado y plátano. Los exportadores de fruta desviaron nueve embarques hacia Cartagena.',
      ),
      text(
        'Este tramo ha tenido once cierres en dos años. La segunda calzada y un túnel de 1,2 kilómetros que lo evitaría están diseñados desde hace cuatro y tienen el 55 por ciento del presupuesto. El director de la agencia de infraestructura, Luciano Herreño, dijo que la licitación se abrirá en el próximo trimestre. Es la tercera fecha que se anuncia.',
      ),
    ],
  },
  {
    id: 3500309,
    kind: 'video',
    section: 'colombia/barranquilla',
    alsoIn: ['cultura', 'economia/empresas'],
    title: 'Carnaval todo el año: el taller donde las marimondas enseñan a coser',
    summary: 'En Rebolo, 120 personas viven de fabricar disfraces. Ahora exportan máscaras a nueve países.',
    hoursAgo: 140,
    authors: ['rafael-insignares'],
    tags: ['Carnaval', 'Barranquilla', 'Oficios', 'Video'],
    picture: {
      scene: 'carnival',
      mood: 'day',
      variant: 1,
      alt: 'Comparsa con máscaras de orejas grandes y trajes de colores',
      caption: 'Una máscara de marimonda lleva entre tres y cinco horas de trabajo.',
    },
    videoSeconds: 192,
    related: [3500303],
    body: [
      text(
        'Falte lo que falte para el carnaval, en una casa del barrio Rebolo hay siempre unas 340 narices colgadas de un alambre. Son largas, de fieltro, y esperan su cara. “La nariz se hace primero porque es la que tiene el carácter”, explica Eloísa Padilla Berdugo, de 73 años, que cosió su primera marimonda con un saco viejo de su padre.',
      ),
      text(
        'El taller nació como un patio con dos máquinas y hoy es una asociación de 120 artesanos, la mitad menores de 30 años. Producen 18.000 máscaras al año, además de capuchones, cabezas de toro y faldas de cumbia. El 30 por ciento se vende fuera del país a colegios, museos y colombianos con nostalgia.',
      ),
      text(
        'Para que el dinero no llegue solo en febrero, los socios crearon un fondo. Cada pieza aporta 2.000 pesos, con los que se paga un ingreso mensual de 700.000 pesos a quienes cosen en temporada baja. Antes, cuentan, el Miércoles de Ceniza empezaba la cuaresma y también el hambre.',
      ),
      text(
        'Los jóvenes trajeron el corte con láser, una tienda en internet y una discusión: si una máscara impresa en plástico sigue siendo una marimonda. Se votó. Ganó la tela por 84 a 31, y el plástico quedó permitido solo para las hebillas.',
      ),
      text(
        'Los sábados el taller abre sus puertas y cualquiera puede aprender. La clase cuesta 25.000 pesos e incluye jugo de corozo. Al final, Eloísa revisa cada trabajo por dentro, por donde nadie mira. “La marimonda se burla de los elegantes”, dice mientras corta un hilo suelto. “Pero ella va bien cosida”.',
      ),
    ],
  },
  {
    id: 3500310,
    kind: 'article',
    section: 'colombia',
    title: 'La Mojana sube las casas antes de que suba el agua',
    summary:
      'Mil cien familias del norte del país tendrán viviendas sobre pilotes y huertas que flotan. El río empezó a crecer y la obra va a la mitad.',
    hoursAgo: 30,
    authors: ['rafael-insignares'],
    tags: ['Inundaciones', 'La Mojana', 'Vivienda'],
    picture: {
      scene: 'flooded-village',
      mood: 'dusk',
      variant: 1,
      alt: 'Casas de madera sobre pilotes rodeadas de agua al atardecer',
      caption: 'En La Mojana confluyen los ríos Magdalena, Cauca y San Jorge.',
    },
    audio: true,
    related: [3500308, 3500012, 3500303],
    body: [
      text(
        'En la pared de la cocina de Nelcy Sampayo, en San Marcos, Sucre, hay cuatro rayas de lápiz. Marcan hasta dónde llegó el agua en las cuatro últimas crecientes. La más alta queda a la altura de los ojos. La nueva cocina, que estrenó hace dos semanas, está veinte centímetros por encima de esa raya.',
      ),
      text(
        'Su casa es una de las 1.100 que se construyen sobre pilotes en La Mojana, una región de ciénagas de medio millón de hectáreas, donde la inundación no es un accidente sino una estación del año. Van 560. Los técnicos reconocen que la temporada de lluvias se adelantó tres semanas y que varias familias esperarán el agua en albergues.',
      ),
      text(
        'El programa partió de una idea que los mayores repetían y que los ingenieros tardaron en oír: el río siempre vuelve. Durante décadas se gastó en diques que se rompían por el mismo sitio. Con lo que costó reparar uno solo, en dos ocasiones, se pagan todas las casas de esta fase, 88.000 millones de pesos.',
      ),
      text(
        'Junto a las viviendas flotan las huertas. Son balsas de guadua y botellas con treinta centímetros de tierra en las que crecen ají, cebollín y habichuela. “Antes el agua nos quitaba la comida. Ahora la levanta”, dice Nelcy. Su balsa está amarrada a la baranda de la cocina con un nudo que se corre solo a medida que el nivel sube.',
      ),
      text(
        'Los biólogos acompañan otra parte del trabajo: reabrir 47 caños tapados para que el agua pueda entrar y, sobre todo, salir. Con los primeros doce regresó el bocachico a dos ciénagas. Los pescadores pactaron no usar allí mallas pequeñas durante un año, y hasta ahora han cumplido casi todos.',
      ),
      text(
        'Las autoridades mantienen la alerta naranja en once municipios y piden no cruzar corrientes de noche. Hay 3.200 personas en albergues. En el de San Marcos, una maestra abrió escuela en la primera mañana. La lección del día, contó, era de geografía y bastaba con mirar por la ventana.',
      ),
    ],
  },
  {
    id: 3500311,
    kind: 'article',
    section: 'colombia/santander',
    title: 'Un fósil hallado en una cantera de Barichara reescribe la edad del cañón',
    summary: 'Es una tortuga marina del tamaño de una mesa de comedor. Vivió hace 120 millones de años.',
    hoursAgo: 77,
    authors: ['diego-sanclemente'],
    tags: ['Paleontología', 'Santander', 'Ciencia'],
    picture: {
      scene: 'fossil-dig',
      mood: 'day',
      variant: 1,
      alt: 'Investigadores en una excavación con un esqueleto fósil',
      caption: 'El animal medía algo más de dos metros de la cabeza a la cola.',
    },
    audio: true,
    body: [
      text(
        'Reinaldo Fuentes Gualdrón llevaba 26 años cortando piedra para las aceras de Barichara cuando una losa le salió, dice, “con dibujo”. En lugar de partirla llamó a la profesora de Ciencias de su hija. La profesora llamó a un museo. El dibujo era el caparazón de una tortuga marina de 120 millones de años, una de las más antiguas y completas que se conocen.',
      ),
      text(
        'El animal medía algo más de dos metros de la cabeza a la cola y nadaba en un mar tibio que cubría lo que hoy es el cañón del Chicamocha. Junto a él había conchas y restos de peces cuya edad obliga a corregir la de toda la capa de roca: es cinco millones de años más vieja de lo que indicaban los mapas.',
      ),
      text(
        '“Cuando el fósil está tan bien conservado, casi siempre es porque murió en aguas tranquilas. Este tiene hasta la marca de un mordisco que sanó”, explica la paleontóloga Irene Balcázar Mutis. Fue un animal con suerte. La segunda le llegó con un cantero que miraba las piedras antes de pegarles.',
      ),
      text(
        'El equipo excavó durante siete semanas con la ayuda de once canteros, que resultaron más hábiles que los estudiantes con el cincel fino. Todos firmarán el informe. La pieza pesa 430 kilos y quedará en el pueblo, en una casa restaurada que abrirá como museo dentro de un año.',
      ),
      text(
        'La cantera se cerró en un tercio de su extensión y el municipio paga a los dueños una compensación. En el resto se sigue trabajando, con una cartilla de dibujos que enseña a reconocer huesos, hojas y huellas. Desde que se repartió, han aparecido otros nueve fósiles.',
      ),
      text(
        'Falta el nombre. Los científicos propondrán uno en latín que incluya el de Reinaldo, como es costumbre con los descubridores. Él pidió otra cosa: que la losa vecina, la que no tenía dibujo, termine como estaba previsto en la acera de la escuela.',
      ),
    ],
  },
  {
    id: 3500312,
    kind: 'article',
    section: 'colombia/otras-ciudades',
    title: 'Navegar dos horas para llegar a primero de primaria',
    summary:
      'En el medio Baudó, en Chocó, 640 niños van a clase en lancha. Acompañamos a nueve de ellos durante una semana de lluvia.',
    hoursAgo: 100,
    authors: ['wilmer-palomeque'],
    tags: ['Educación', 'Chocó', 'Crónica'],
    picture: {
      scene: 'river-boat',
      mood: 'rain',
      variant: 3,
      alt: 'Bote con pasajeros en un río bajo la lluvia',
      caption: 'La lancha escolar lleva chalecos para 14 pasajeros.',
    },
    audio: true,
    related: [3500011, 3500701, 3500209],
    body: [
      text(
        'A las 4:40 de la mañana, Yarleison Mena, de siete años, ya tiene puesto el chaleco salvavidas encima de la camisa del uniforme. Los zapatos los lleva en una bolsa. Se los pondrá en el salón. La lancha que lo recoge en el medio Baudó tarda dos horas y diez minutos en llegar a la escuela, si el río trae agua. Si no trae, hay que bajarse a empujar.',
      ),
      text(
        'Con él viajan otros ocho niños, un sábalo que alguien mandó de regalo a la profesora y el motorista, Crispín Perea, que conoce cada tronco sumergido por su nombre. A los más peligrosos les puso apodos de familiares. “A ese de allá le digo mi cuñado”, señala. “Nunca se sabe dónde va a amanecer”.',
      ),
      text(
        'En Chocó hay 640 estudiantes que dependen del transporte escolar por río. El contrato cubre 120 días al año y las clases duran 200. En los 80 restantes, las familias juntan para la gasolina, que aquí vale el doble que en Quibdó, o los niños se quedan donde una tía que vive más cerca. La mitad tiene una tía. La otra mitad pierde el año.',
      ),
      text(
        'El martes llovió tanto que la lancha se arrimó a una playa y esperaron cincuenta minutos bajo un plástico. Los mayores le enseñaron a leer a los pequeños con la única letra disponible, la de un bulto de cemento. “Re-sis-ten-te”, deletreó Yarleison. Aplaudieron.',
      ),
      picture({
        scene: 'classroom',
        mood: 'rain',
        variant: 16,
        alt: 'Salón de madera con pupitres mientras llueve afuera',
        caption: 'La escuela recibe a 71 alumnos de once caseríos.',
      }),
      text(
        'La escuela tiene tres maestros para 71 alumnos, paneles solares y una caja con diez tabletas que funcionan sin internet. La profesora Emilsen Murillo duerme allí de lunes a viernes. El almuerzo escolar es la razón por la que varios llegan, reconoce, y no le parece mal motivo: “El que viene por el arroz se queda por las fracciones”.',
      ),
      text(
        'La Secretaría de Educación anunció que el próximo contrato cubrirá los 200 días y que se construirá un internado pequeño, con 40 camas, para las semanas de creciente. El dinero está asignado; falta el lote, cuyo título dice que mide “desde el palo de guayacán hasta donde alcance la voz”.',
      ),
      text(
        'El viernes, de regreso, Yarleison se durmió sobre el morral. Crispín bajó la velocidad al pasar junto a su cuñado y otra vez frente a la casa del niño, donde una lámpara se movía en la orilla. Son diez lanchadas a la semana. Cuando sea grande, había dicho por la mañana, quiere ser motorista. O profesor, pero de los que llegan.',
      ),
    ],
  },
  {
    id: 3500313,
    kind: 'article',
    section: 'colombia/santander',
    title: 'Bucaramanga ensaya una calle sin carros y los comerciantes piden que no se los devuelvan',
    summary: 'La prueba en la carrera 27 duraría dos semanas. Ya va por la sexta.',
    hoursAgo: 43,
    authors: ['hernan-cubides'],
    tags: ['Bucaramanga', 'Espacio público', 'Comercio'],
    picture: {
      scene: 'colonial-street',
      mood: 'day',
      variant: 4,
      alt: 'Calle peatonal con árboles, materas y mesas frente a los locales',
      caption: 'El tramo peatonal tiene 600 metros.',
    },
    related: [3500305, 3500204],
    body: [
      text(
        'La idea era quitar los carros durante dos semanas, medir y devolver la calle. Van seis. En 600 metros de la carrera 27 de Bucaramanga, donde antes pasaban 1.100 vehículos por hora, hay ahora mesas, materas y una cancha de microfútbol pintada en el asfalto. Los comerciantes, que habían anunciado un plantón en contra, hicieron uno a favor.',
      ),
      text(
        'Las cuentas los convencieron. De 74 locales, 58 venden más que antes, en promedio un 19 por ciento. A los talleres y a un almacén de colchones les va peor, y la Alcaldía les ofreció un muelle de carga a media cuadra. El ruido bajó 11 decibeles, lo que en la práctica significa que se puede conversar sin inclinarse.',
      ),
      text(
        '“Yo pensaba que mis clientes llegaban en carro. Resulta que llegaban a pesar de los carros”, reconoce Orlando Jaimes, dueño de una cafetería. Una encuesta entre 2.000 visitantes mostró que solo el 12 por ciento iba en vehículo propio; los tenderos creían que era la mitad.',
      ),
      text(
        'No todo el mundo celebra. En las dos calles paralelas el tráfico aumentó un 14 por ciento y los buses tardan cuatro minutos más. Los vecinos de la carrera 26 colgaron sábanas con una frase cortés: “Nosotros también queremos dormir”. Para ellos se probarán reductores de velocidad y cambios de sentido.',
      ),
      text(
        'El Concejo decidirá el próximo mes si la medida se vuelve permanente. El costo de las obras definitivas sería de 5.200 millones de pesos. Entretanto, el torneo de microfútbol va en cuartos de final. El equipo de los taxistas sigue invicto.',
      ),
    ],
  },
  {
    id: 3500314,
    kind: 'article',
    section: 'colombia/barranquilla',
    alsoIn: ['vida/medio-ambiente'],
    title:
      'Pescadores de Las Flores cambian la red por la cámara y cuentan delfines en la boca del Magdalena',
    summary: 'El río que todos creían vacío tiene 64 visitantes fijos. Uno de ellos responde a un silbido.',
    hoursAgo: 61,
    authors: ['rafael-insignares'],
    tags: ['Barranquilla', 'Río Magdalena', 'Fauna'],
    picture: {
      scene: 'river-boat',
      mood: 'dusk',
      variant: 5,
      alt: 'Lancha de pescadores en la desembocadura de un río al atardecer',
      caption: 'Los recorridos salen del barrio Las Flores a las cinco y media de la mañana.',
    },
    audio: true,
    related: [3500303, 3500012, 3500310],
    body: [
      text(
        'Dámaso Charris pescó durante 40 años en Bocas de Ceniza, donde el Magdalena se encuentra con el mar, y siempre supo que allí había delfines. Cuando una bióloga le dijo que según los libros no era así, la subió a la lancha. “Doctora, traiga los libros también”, le propuso. “Para que los vean”.',
      ),
      text(
        'Dos años después, el censo que hicieron juntos registra 64 delfines nariz de botella que viven todo el año en la desembocadura. Se reconocen por las marcas de la aleta. Veintitrés pescadores del barrio Las Flores toman las fotografías, anotan la hora y la marea, y reciben por cada salida lo mismo que por un buen día de pesca.',
      ),
      text(
        'El agua allí es turbia, con troncos, plástico y barcos que pasan cada cuarenta minutos. Los investigadores creen que los animales aprovechan la mezcla de corrientes, que aturde a los peces. También encontraron un problema: uno de cada cinco tiene cicatrices de hélice. La capitanía del puerto redujo la velocidad permitida en tres kilómetros del canal.',
      ),
      text(
        'Los turistas empezaron a llegar. Para no repetir errores de otras playas, los pescadores fijaron sus reglas: tres lanchas por turno, motor apagado a cien metros y nada de comida. Quien grite paga el jugo de todos. En siete meses recibieron 5.100 visitantes y solo han tenido que suspender a un lanchero, primo del presidente de la asociación.',
      ),
      text(
        'A las crías les ponen nombre los niños de la escuela. La más conocida se llama Butifarra y se acerca cuando Dámaso silba un porro. La bióloga pide prudencia: puede ser casualidad. Él está de acuerdo y, por si acaso, nunca cambia de canción.',
      ),
    ],
  },
]
