/*
 * Supplies the world-news articles of the site as one literal array, with no logic beyond building
 * it. Each paragraph of a body passes through text(), so the blocks are created once, when the
 * module is first imported, and importers share the same array and objects. Articles refer to one
 * another by numeric id and to sections by slash-separated path strings, so neither link is tied
 * to a position in the array. Story is imported as a type only: it checks the shape of the
 * literals and leaves nothing behind at run time.
 */
import { text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids must stay unique and stable, because related holds bare numbers that the type checker cannot
 * match to a story; some point outside this array, such as 3500111. Links are one-way: 3500401
 * lists 3500411, which doesn't list it back. Every section here starts with mundo/, while alsoIn
 * names places outside it. Entries run by ascending id, not by age: 3500412, at hoursAgo 0.5, sits
 * twelfth, behind 3500401 at 12.5. Ages are relative and may be fractional, so no entry stores a
 * publication date. audio, alsoIn, related and the picture caption are left out when they don't
 * apply, so readers must accept undefined.
 */
export const mundoStories: Story[] = [
  {
    id: 3500401,
    kind: 'article',
    section: 'mundo/latinoamerica',
    title: 'El canal de Panamá vuelve a dejar pasar 36 barcos al día tras el regreso de las lluvias',
    summary:
      'La sequía obligó a reducir el tránsito durante diez meses. La solución de largo plazo es un embalse que divide a tres pueblos.',
    hoursAgo: 12.5,
    authors: ['tomas-urrutegui'],
    tags: ['Panamá', 'Comercio', 'Sequía'],
    picture: {
      scene: 'container-port',
      mood: 'dusk',
      variant: 2,
      alt: 'Barco cargado de contenedores junto a una grúa al atardecer',
      caption: 'Cada cruce consume unos 200 millones de litros de agua dulce.',
    },
    audio: true,
    related: [3500111, 3500411],
    body: [
      text(
        'El canal de Panamá autorizó de nuevo el paso de 36 barcos diarios, su ritmo normal, después de diez meses de restricciones por falta de agua. El lago que alimenta las esclusas recuperó 2,6 metros gracias a una temporada de lluvias generosa. En el peor momento solo cruzaban 24 buques y había 130 en fila.',
      ),
      text(
        'La espera encareció el transporte en todo el continente. Llevar un contenedor de Guayaquil a Nueva York llegó a costar 1.900 dólares más. Algunas navieras rodearon el cabo de Hornos, doce días adicionales de viaje; otras descargaban en un océano, cruzaban por tren y volvían a cargar en el otro.',
      ),
      text(
        'Los países del Pacífico suramericano son los que más lo notan. El 22 por ciento del comercio exterior de Colombia pasa por las esclusas, y en los puertos de Buenaventura y Callao los exportadores de fruta pedían la normalización desde la cosecha anterior. Las tarifas bajarán, según los agentes de carga, en unas ocho semanas.',
      ),
      text(
        'La autoridad que administra el canal insiste en que el problema volverá. De los últimos doce años, cuatro han sido de sequía severa. Su propuesta es un embalse en el río Indio, de 4.600 hectáreas y 1.600 millones de dólares, que aseguraría agua para los barcos y para la mitad de los hogares del país.',
      ),
      text(
        'En ese valle viven 2.300 personas. En Limón de Chagres, uno de los pueblos que quedarían bajo el agua, las opiniones están repartidas casa por casa. “A mi hermano le ofrecen una finca mejor y tiene razón. A mí me ofrecen lo mismo y digo que no, y también tengo razón”, resume el agricultor Eliécer Madrid Oses.',
      ),
      text(
        'La consulta con las comunidades durará otros cuatro meses. Entretanto, los técnicos prueban una alternativa más modesta: reutilizar en la esclusa siguiente el 60 por ciento del agua de la anterior. Funciona, aunque añade media hora a cada cruce.',
      ),
    ],
  },
  {
    id: 3500402,
    kind: 'article',
    section: 'mundo/venezuela',
    alsoIn: ['colombia/otras-ciudades'],
    title: 'El puente que volvió a sonar: un día en la frontera entre Cúcuta y San Antonio',
    summary:
      'Por el Simón Bolívar cruzan cada día 48.000 personas y 210 camiones. La vida de lado y lado se cuenta en bolsas, uniformes y dos monedas.',
    hoursAgo: 36,
    authors: ['ines-albornett'],
    tags: ['Venezuela', 'Frontera', 'Crónica'],
    picture: {
      scene: 'border-bridge',
      mood: 'dawn',
      variant: 1,
      alt: 'Puente peatonal con gente que camina cargando bolsas al amanecer',
      caption: 'El puente mide 315 metros de largo.',
    },
    audio: true,
    related: [3500409, 3500011],
    body: [
      text(
        'A las cinco de la mañana el puente suena a ruedas pequeñas. Son maletas, coches de bebé, carretillas y una nevera montada en un monopatín. Cuando abren el paso, la gente no corre: avanza con la calma de quien hace todos los días lo mismo. Por aquí cruzan 48.000 personas entre Cúcuta y San Antonio del Táchira, tantas como antes de los cierres.',
      ),
      text(
        'Entre las primeras van 3.100 niños de uniforme. Viven en Venezuela y estudian en Colombia. Un funcionario los saluda por el apellido. Yorgelis, de diez años, lleva dos loncheras, la suya y la de un compañero que vive del lado de acá. “Él me guarda el puesto, yo le traigo arepa”, explica, con la precisión de un tratado comercial.',
      ),
      text(
        'Luego pasan los camiones. Fueron 210 ayer, con cerámica, papel higiénico y aceite en un sentido, y en el otro, con chatarra, carbón y pescado. El comercio formal entre los dos países suma 1.300 millones de dólares al año: cuatro veces más que hace cinco y menos de la quinta parte que hace dos décadas.',
      ),
      text(
        'El contrabando no ha desaparecido. Por las trochas del río, dicen los comerciantes, cruzar una carga de carne cuesta la mitad que en la aduana. La cámara de comercio de Cúcuta propone una ventanilla única para envíos de menos de 500 dólares. “La señora que lleva tres cajas de jabón no puede llenar los mismos papeles que un barco”, argumenta su directora, Zoraida Contreras Peñaloza.',
      ),
      text(
        'A mediodía, bajo las carpas de una organización humanitaria, se atienden tensiones altas, embarazos y ampollas. La mayoría de quienes llegan va y vuelve el mismo día. También los hay de regreso definitivo. En los últimos seis meses, 29.000 personas retornaron a Venezuela, y 34.000 hicieron el camino contrario.',
      ),
      text(
        'Wuilmer Rosales cambia monedas en una mesa plegable desde hace quince años. Recibe pesos, bolívares y dólares, y lleva la cuenta en el reverso de una caja de zapatos. Su termómetro de la política es simple. “Cuando hay líos, la gente compra dólares. Cuando hay calma, compra torta”, dice. ¿Y hoy? Señala la panadería del otro lado, donde la fila dobla la esquina.',
      ),
      text(
        'El paso cierra a las nueve de la noche. Un poco antes cruza, siempre, un señor con una guitarra al hombro que vive en un país y toca en el otro. Los guardias de ambos lados le piden una canción de despedida. Él cobra peaje a la inversa: no canta hasta que los dos uniformes hagan el coro.',
      ),
    ],
  },
  {
    id: 3500403,
    kind: 'article',
    section: 'mundo/eeuu-y-canada',
    title: 'Inundaciones en el oeste de Canadá obligan a evacuar a 17.000 personas',
    summary:
      'En dos días cayó la lluvia de dos meses. Rescatistas de ocho países, 64 de ellos colombianos, viajan a ayudar.',
    hoursAgo: 2.9,
    authors: ['ines-albornett'],
    tags: ['Canadá', 'Inundaciones', 'Clima'],
    picture: {
      scene: 'flooded-village',
      mood: 'rain',
      variant: 3,
      alt: 'Casas rodeadas de agua bajo una lluvia intensa, con una lancha de rescate',
      caption: 'El río Fraser subió 3,8 metros en treinta horas.',
    },
    audio: true,
    related: [3500411, 3500310, 3500417],
    body: [
      text(
        'Las autoridades de la Columbia Británica ordenaron la evacuación de 17.000 personas por la crecida del río Fraser y de nueve de sus afluentes. No hay víctimas mortales. En 48 horas cayeron 290 milímetros de lluvia, lo que en la región se registra normalmente en dos meses, y el agua cubrió 21.000 hectáreas de cultivos.',
      ),
      text(
        'Un dique cedió al este de Abbotsford poco después de que pasara el último bus con evacuados. El conductor había dado una vuelta de más para buscar a un señor que no quería irse sin sus canarios. La mayoría de los afectados está en escuelas y polideportivos; 900 familias fueron recibidas en casas particulares.',
      ),
      text(
        'Ocho países enviaron equipos. El de Colombia está formado por 64 rescatistas de Córdoba, Antioquia y Cundinamarca, especializados en aguas rápidas. “Ellos vinieron cuando se nos creció el Sinú. Es devolver la visita”, dijo la capitana Lorena Quemba antes de subir al avión. Trabajarán catorce días en turnos de doce horas.',
      ),
      text(
        'Dos carreteras y la línea férrea que unen Vancouver con el resto del país están cortadas. El puerto, el mayor de Canadá, funciona a la mitad y tiene 38 barcos en espera. Los supermercados limitaron la venta de leche y huevos, más por prudencia que por escasez, según el gobierno provincial.',
      ),
      text(
        'Los científicos atribuyen la tormenta a un río atmosférico, una franja larga y estrecha de aire muy húmedo que llega desde el trópico. Son fenómenos conocidos, pero el aire más cálido los carga hoy con un 10 por ciento más de agua. Varias comunidades indígenas piden devolverle al Fraser un lago que se desecó hace un siglo para sembrar.',
      ),
      text(
        'El pronóstico anuncia una pausa de tres días. El Consulado de Colombia en Vancouver habilitó una línea de emergencia y confirmó que 230 connacionales viven en la zona evacuada; todos los que han sido contactados se encuentran bien.',
      ),
    ],
  },
  {
    id: 3500404,
    kind: 'article',
    section: 'mundo/europa',
    title: 'Lisboa pone límite a las maletas',
    summary:
      'La capital portuguesa no dará más licencias de alquiler turístico en siete barrios y reservará 1.200 viviendas para quienes nacieron allí.',
    hoursAgo: 41,
    authors: ['tomas-urrutegui'],
    tags: ['Portugal', 'Turismo', 'Vivienda'],
    picture: {
      scene: 'colonial-street',
      mood: 'dusk',
      variant: 2,
      alt: 'Calle empinada con fachadas antiguas, balcones y faroles encendidos',
      caption: 'En el barrio de Alfama hay más camas para turistas que habitantes.',
    },
    related: [3500206, 3500409],
    body: [
      text(
        'En la escalera de Santo Estêvão, en Alfama, Maria do Céu Farinha reconoce a los vecinos por el sonido. Los que viven allí suben despacio y apoyan el pie entero. Los otros suben a golpes, con una maleta detrás. “Antes contaba pasos. Ahora cuento ruedas”, dice. De los catorce apartamentos de su edificio, once se alquilan por noches.',
      ),
      text(
        'El Concejo de Lisboa aprobó una norma que congela las licencias de alquiler turístico en siete barrios del centro y retirará las que no se usen al menos 60 días al año. También compró 1.200 viviendas vacías para arrendarlas por menos de un tercio del ingreso familiar, con prioridad para quienes nacieron o trabajan en la zona.',
      ),
      text(
        'El turismo deja en la ciudad uno de cada cinco euros y emplea a 94.000 personas. Por eso la discusión no tiene bandos claros. Tiago Reboredo, cocinero, vive de los visitantes y viaja cada día hora y media porque ya no puede pagar un cuarto cerca de su restaurante. “Quiero que vengan. Quiero también verlos desde mi ventana”, afirma.',
      ),
      text(
        'Los propietarios anunciaron demandas. Sostienen que restauraron edificios que se caían y que la norma castiga a los pequeños: el 58 por ciento tiene un solo apartamento. El municipio responde que esos casos podrán renovar su licencia por cinco años.',
      ),
      text(
        'Barcelona, Florencia y Ámsterdam aplicaron medidas similares con resultados desiguales. En los dos primeros casos los arriendos dejaron de subir, pero no bajaron. Los expertos coinciden en que limitar sirve poco si no se construye. Lisboa levantó el año pasado 3.100 viviendas; los estudios estiman que necesita 9.000.',
      ),
      text(
        'Entre los arrendatarios de Alfama hay unos 600 latinoamericanos, muchos de ellos cuidadores de personas mayores. Maria do Céu, que tiene 83 años, comparte el almuerzo de los jueves con Ximena, una enfermera de Palmira. Cuando la muchacha sube la escalera con las compras, cuenta la señora, suena exactamente como un vecino.',
      ),
    ],
  },
  {
    id: 3500405,
    kind: 'article',
    section: 'mundo/mexico',
    title: 'La Ciudad de México aprende a beber lluvia',
    summary:
      'Setenta mil casas ya recogen el agua de sus techos. En Iztapalapa, algunas familias pasan ocho meses sin llamar a un carrotanque.',
    hoursAgo: 58,
    authors: ['ines-albornett'],
    tags: ['México', 'Agua', 'Ciudades'],
    picture: {
      scene: 'city-skyline',
      mood: 'rain',
      variant: 2,
      alt: 'Edificios de una gran ciudad bajo un aguacero con nubes bajas',
      caption: 'En la capital mexicana llueve más que en Londres, pero en la mitad de los días.',
    },
    audio: true,
    related: [3500202, 3500302, 3500407],
    body: [
      text(
        'En la azotea de Lourdes Xolalpa, en Iztapalapa, hay un tinaco azul, una canaleta y una regla de madera. Cada vez que llueve sube a medir. “Doce milímetros son tres días de baño”, calcula. Hasta hace cuatro años compraba el agua a un camión cisterna que a veces llegaba y a veces no. Ahora lo llama solo en marzo y abril.',
      ),
      text(
        'Su casa es una de las 70.000 que participan en un programa de cosecha de lluvia. El equipo cuesta unos 900 dólares, que paga el gobierno de la ciudad en las zonas con peor servicio. Un tanque pequeño descarta los primeros litros, los que lavan el techo, y un filtro de tres capas limpia el resto.',
      ),
      text(
        'La paradoja de la Ciudad de México es antigua. Fue fundada sobre un lago, se inunda cada verano y tiene sed cada primavera. Uno de cada cuatro litros que consume viene de otra cuenca, a más de cien kilómetros y mil metros más abajo. Otros cuatro de cada diez se pierden por fugas.',
      ),
      text(
        'Un estudio universitario midió la calidad en 400 viviendas. El agua era adecuada para lavar y bañarse en el 97 por ciento de los casos, y para beber en el 71, cifra que subía al 94 cuando se cambiaban los filtros a tiempo. Cada repuesto vale 18 dólares; la mitad de las familias lo aplaza.',
      ),
      text(
        '“La lluvia no reemplaza la red. Compra tiempo para arreglarla”, advierte el ingeniero hidráulico Abundio Tecuapetla. Si todas las azoteas posibles tuvieran el sistema, aportarían el 12 por ciento de lo que la ciudad necesita. Es poco para un titular y mucho para una tubería.',
      ),
      text(
        'Bogotá, Lima y Quito enviaron técnicos a estudiar el modelo. Lourdes ya recibió a dos delegaciones. Les muestra la regla, les ofrece un vaso de agua de jamaica hecha con lluvia y espera a que se lo terminen para decirles de dónde salió.',
      ),
    ],
  },
  {
    id: 3500406,
    kind: 'article',
    section: 'mundo/africa',
    title: 'El muro verde del Sahel crece más despacio de lo previsto y mejor de lo esperado',
    summary:
      'Senegal y Níger cambiaron la siembra masiva por una técnica campesina: dejar que los árboles vuelvan solos.',
    hoursAgo: 92,
    authors: ['tomas-urrutegui'],
    tags: ['África', 'Desierto', 'Árboles'],
    picture: {
      scene: 'desert',
      mood: 'dawn',
      variant: 1,
      alt: 'Dunas con arbustos y árboles jóvenes en hilera al amanecer',
      caption: 'En la región caen entre 200 y 600 milímetros de lluvia al año.',
    },
    related: [3500411, 3500407],
    body: [
      text(
        'La idea original cabía en una postal: una franja de árboles de 8.000 kilómetros, de Dakar a Yibuti, para frenar el avance del desierto. Quince años después, la franja no existe. En su lugar hay miles de manchas verdes que en el mapa parecen una camisa remendada y que, según los científicos que las midieron, funcionan bastante mejor.',
      ),
      text(
        'Las primeras siembras fracasaron. De cada diez árboles plantados en hilera murieron ocho. Entonces los técnicos se fijaron en lo que hacían algunos campesinos de Zinder, en Níger: protegían los brotes que salían de raíces viejas, los podaban y los dejaban crecer entre el mijo. No costaba casi nada y sobrevivían siete de cada diez.',
      ),
      text(
        'Con ese método se han recuperado cinco millones de hectáreas solo en Níger. Los suelos guardan más humedad y las cosechas aumentaron entre un 15 y un 30 por ciento. “Tuvimos que desaprender. Nos enseñaron que un campo limpio era un campo sin árboles”, cuenta Hadiza Maïrogo, agricultora y presidenta de una asociación de 340 mujeres.',
      ),
      text(
        'En el norte de Senegal el camino ha sido otro. Alrededor de los pozos se hicieron huertos circulares, con mangos en el centro y hortalizas en los bordes. Cada uno alimenta a unas 60 familias y da trabajo a jóvenes que pensaban embarcarse hacia Europa. Hay 48 y el plan es llegar a 300.',
      ),
      text(
        'Falta dinero y, en varios países, falta paz. De los 19.000 millones de dólares prometidos se ha entregado un tercio, y en algunas regiones los equipos no pueden trabajar por los enfrentamientos armados. La meta de cien millones de hectáreas para el final de la década se alcanzará, con suerte, en una cuarta parte.',
      ),
      text(
        'Los investigadores colombianos que trabajan en la Alta Guajira estudian la experiencia. Un intercambio llevó a seis pastoras wayuu a Senegal. Volvieron con semillas que no pudieron pasar la aduana y con una técnica que sí: medias lunas de piedra que detienen la lluvia el tiempo justo para que la tierra alcance a beber.',
      ),
    ],
  },
  {
    id: 3500407,
    kind: 'article',
    section: 'mundo/medio-oriente',
    title: 'Jordania enciende la mayor planta que convierte mar en agua potable con energía solar',
    summary: 'Abastecerá a tres millones de personas. El reto es llevarla 400 kilómetros cuesta arriba.',
    hoursAgo: 75,
    authors: ['ines-albornett'],
    tags: ['Jordania', 'Agua', 'Energía solar'],
    picture: {
      scene: 'solar-field',
      mood: 'day',
      variant: 1,
      alt: 'Filas de paneles solares en un terreno árido junto al mar',
      caption: 'Los paneles ocupan 690 hectáreas cerca de Áqaba.',
    },
    audio: true,
    related: [3500405, 3500406],
    body: [
      text(
        'Jordania, uno de los países con menos agua del mundo, puso en marcha en el golfo de Áqaba una planta que desala 300 millones de metros cúbicos al año con energía del sol. Cuando funcione al ciento por ciento abastecerá a tres millones de personas, casi un tercio de la población.',
      ),
      text(
        'Un jordano dispone hoy de 61 metros cúbicos de agua al año para todos los usos. Un colombiano, de más de 40.000. En Amán, el servicio llega una vez por semana y los edificios se reconocen por los tanques del techo. “El miércoles es día de agua: nadie sale, nadie se casa, todo el mundo lava”, dice Rania Khasawneh-Adwan, maestra de primaria.',
      ),
      text(
        'La desalación consume mucha electricidad y deja una salmuera que puede dañar los corales. La planta reduce lo primero con 1,1 gigavatios de paneles y baterías. Para lo segundo usa 42 difusores que mezclan el residuo con agua de mar a gran profundidad. Los biólogos vigilarán el arrecife con 30 puntos de medición.',
      ),
      text(
        'Queda el camino. Amán está a 400 kilómetros y a mil metros de altura. La tubería cruza el desierto con siete estaciones de bombeo que gastan tanto como la planta misma. El agua costará 1,9 dólares por metro cúbico. El Gobierno subsidiará la mitad para los hogares, lo que preocupa a los economistas.',
      ),
      text(
        'El proyecto incluye una reserva para los campamentos de refugiados, donde viven unas 110.000 personas. También se negocia con los vecinos un canje de agua por electricidad, una idea que ha ido y venido con las tensiones de la región y que los ingenieros de ambos lados mantienen viva en reuniones discretas.',
      ),
      text(
        'Países del Caribe siguen la prueba con interés. En San Andrés y en la Alta Guajira operan plantas pequeñas que dependen del diésel. Un centro de investigación de Áqaba recibirá a doce técnicos colombianos el próximo semestre.',
      ),
    ],
  },
  {
    id: 3500408,
    kind: 'article',
    section: 'mundo/asia',
    alsoIn: ['zonatec'],
    title: 'Corea del Sur prueba a llamar por teléfono a quien no habla con nadie',
    summary:
      'Un sistema conversa cada dos días con 90.000 mayores que viven solos. Si algo suena raro, aparece un vecino de carne y hueso.',
    hoursAgo: 64,
    authors: ['diego-sanclemente'],
    tags: ['Corea del Sur', 'Soledad', 'Inteligencia artificial'],
    picture: {
      scene: 'robot-arm',
      mood: 'dusk',
      variant: 1,
      alt: 'Brazo robótico que acerca una taza a una mesa pequeña',
      caption: 'En Corea del Sur, uno de cada tres hogares tiene un solo habitante.',
    },
    audio: true,
    related: [3500702, 3500404],
    body: [
      text(
        'A las diez de la mañana suena el teléfono de Han Bok-nyeo, de 84 años, en un apartamento de Daegu. Una voz amable le pregunta si durmió bien, qué desayunó y cómo sigue la rodilla. Ella contesta largo. Sabe que habla con una máquina. “Pero se acuerda de la rodilla”, dice. “Mi hijo a veces no”.',
      ),
      text(
        'El programa llama cada dos días a 90.000 personas mayores que viven solas. No vende nada ni da consejos médicos. Escucha cambios: una voz más lenta, un desayuno que falta, una palabra repetida. Cuando encuentra alguno, avisa a una red de 11.000 vecinos, repartidores de yogur y carteros que tocan a la puerta.',
      ),
      text(
        'En dos años se enviaron 64.000 avisos. La mayoría eran falsas alarmas: un resfriado, una telenovela triste. En 1.900 casos hizo falta una ambulancia. Una evaluación independiente encontró menos ingresos hospitalarios y, sobre todo, un dato inesperado: los participantes hablaban también más con sus familiares.',
      ),
      text(
        'Hay críticas. Las llamadas se graban y los datos se guardan tres años. Una organización de consumidores exigió que cualquiera pueda borrarlos, lo que ya se permite, y que la voz diga siempre que es artificial, lo que hace solo la primera vez. “La soledad es un problema de todos. No deberíamos tercerizarla”, afirma la socióloga Seo Yun-ha.',
      ),
      text(
        'El debate llegará pronto a otros países. En Colombia vivían solas, según el último censo, 860.000 personas mayores de 60 años, el doble que quince años antes. En Manizales y Envigado hay pilotos en los que llaman estudiantes, sin máquina, dos veces por semana.',
      ),
      text(
        'La señora Han ha encontrado otra utilidad al sistema. Los jueves le cuenta recetas. Está convencida de que alguien, en algún lugar, las anota. El equipo que revisa las conversaciones confirmó que, en efecto, una ingeniera de 27 años ha aprendido a preparar por esa vía once platos de su abuela.',
      ),
    ],
  },
  {
    id: 3500409,
    kind: 'article',
    section: 'mundo/eeuu-y-canada',
    alsoIn: ['economia'],
    title: 'La avenida de Queens donde el lunes huele a pandebono y a giro',
    summary:
      'Cada semana salen de Jackson Heights millones de dólares hacia Colombia. Detrás de cada envío hay una lista escrita a mano.',
    hoursAgo: 49,
    authors: ['ines-albornett'],
    tags: ['Migración', 'Remesas', 'Estados Unidos'],
    picture: {
      scene: 'shop-counter',
      mood: 'dusk',
      variant: 2,
      alt: 'Mostrador de una tienda con panes, un calendario y una ventanilla de giros',
      caption: 'En la avenida Roosevelt hay 23 locales de envío de dinero en doce cuadras.',
    },
    audio: true,
    related: [3500112, 3500402, 3500404],
    body: [
      text(
        'Debajo del tren elevado de la avenida Roosevelt, en Queens, hay que hablar en las pausas. Cada tres minutos pasa un convoy y la conversación se detiene, con la boca abierta, hasta que se aleja. En una de esas pausas, Ferney Toquica, obrero de 44 años, entrega por la ventanilla 320 dólares y una lista: 180 para la mamá, 90 para el colegio, 50 “para lo que sea”.',
      ),
      text(
        'Es lunes, el día de más movimiento. Los 23 locales de giros de estas doce cuadras mueven unos cuatro millones de dólares por semana y dos de cada cinco van a Colombia. El barrio tiene el grupo de colombianos más antiguo de Nueva York. Los primeros llegaron en los años sesenta; sus nietos compran pandebono y lo piden en inglés.',
      ),
      text(
        'El último semestre ha sido de cuentas nerviosas. La caída del dólar hace que cada envío rinda menos en pesos, y los rumores sobre impuestos o redadas llenan los locales unos días y los vacían otros. “La gente manda más cuando tiene miedo”, observa Gloria Stella Machuca, que atiende la misma ventanilla desde 1996.',
      ),
      text(
        'Los envíos por teléfono ganan terreno y ya son el 61 por ciento. Cuestan la mitad. Pero muchos prefieren la fila, donde además se consigue un cuarto, un abogado o un plomero. En la pared hay 140 tarjetas. Una ofrece clases de inglés; otra, compañía para ir a una cita de migración y esperar afuera.',
      ),
      text(
        'Un centro comunitario organiza los sábados talleres sobre derechos laborales. El año pasado ayudó a recuperar 1,7 millones de dólares en salarios que los patronos no habían pagado. Ferney cobró así 4.200. Con una parte techó la casa de Tunja, que conoce por videollamada: la compró hace tres años y no ha podido ir.',
      ),
      text(
        'Antes de salir dobla el recibo y le toma una foto. A los veinte segundos le responde una nota de voz de su madre. Va a oírla y pasa el tren. Todos en la acera se quedan quietos, él con el teléfono pegado a la oreja y la otra mano en alto, pidiéndole al ruido un poco de paciencia.',
      ),
    ],
  },
  {
    id: 3500410,
    kind: 'article',
    section: 'mundo/mas-regiones',
    title: 'Una aldea de Fiyi se muda dos kilómetros para no mudarse de país',
    summary:
      'Ciento cuarenta personas llevaron sus casas, su campana y sus muertos a una colina. Otras 42 comunidades esperan turno.',
    hoursAgo: 130,
    authors: ['tomas-urrutegui'],
    tags: ['Oceanía', 'Clima', 'Mar'],
    picture: {
      scene: 'island-beach',
      mood: 'dawn',
      variant: 1,
      alt: 'Playa con palmeras y casas de madera cerca de la orilla al amanecer',
      caption: 'El mar avanzó 60 metros sobre la aldea en cuatro décadas.',
    },
    related: [3500303, 3500310],
    body: [
      text(
        'Lo primero que subieron fue la campana. Después, las ollas, los cerdos, el libro de bautismos y, al final, tras una noche de cantos, los restos de los antepasados. Los 140 habitantes de una aldea de la isla de Vanua Levu, en Fiyi, terminaron de trasladarse a una colina situada a dos kilómetros, porque el mar entraba ya en las cocinas.',
      ),
      text(
        'El traslado tardó siete años. El agua había avanzado 60 metros en cuatro décadas y la sal mató los huertos de taro. Hubo que encontrar tierra, convencer a los dueños y ponerse de acuerdo sobre el orden de las casas. Decidieron conservarlo. Quien vivía junto al carpintero sigue viviendo junto al carpintero.',
      ),
      text(
        'Fiyi es el primer país con reglas escritas para mover comunidades por el clima. Exigen el acuerdo de nueve de cada diez adultos, una votación aparte de las mujeres y otra de los jóvenes, y prohíben vender la tierra abandonada. Se han trasladado seis aldeas y otras 42 están en lista.',
      ),
      text(
        'Cada mudanza cuesta en promedio 2,3 millones de dólares. La mitad la paga un fondo creado con un impuesto a los cruceros. “Los barcos vienen a ver la playa que estamos perdiendo. Nos pareció justo”, dijo la funcionaria encargada, Litia Vuetibau-Ralulu.',
      ),
      text(
        'Los mayores bajan casi todas las tardes. Los pescadores guardan allí las canoas y los niños juegan en una cancha con un arco dentro del agua. Sobre los cimientos de la antigua iglesia quedó una placa con una frase que, según el pastor, costó más discusiones que la mudanza: “Aquí seguimos”.',
      ),
    ],
  },
  {
    id: 3500411,
    kind: 'article',
    section: 'mundo/latinoamerica',
    title: 'Ocho países amazónicos acuerdan vigilar juntos la selva con un solo mapa',
    summary:
      'El sistema avisará de cada tala en menos de 72 horas. Falta decidir quién llega después al lugar.',
    hoursAgo: 6,
    authors: ['tomas-urrutegui'],
    tags: ['Amazonia', 'Diplomacia', 'Medio ambiente'],
    picture: {
      scene: 'rainforest',
      mood: 'day',
      variant: 1,
      alt: 'Selva tropical con árboles altos, una guacamaya y un caminante',
      caption: 'La cuenca amazónica pierde cada año una superficie similar a la del Valle del Cauca.',
    },
    audio: true,
    related: [3500603, 3500403, 3500406],
    body: [
      text(
        'Los ocho países que comparten la Amazonia firmaron en Leticia un acuerdo para vigilar la selva con un mismo sistema de satélites y un mismo mapa, algo que parecía obvio y que llevaba trece años discutiéndose. Cada tala de más de media hectárea generará una alerta en menos de 72 horas, visible para todos los gobiernos y para el público.',
      ),
      text(
        'Hasta ahora cada país medía a su manera. Lo que en un lado de un río se contaba como bosque, en el otro figuraba como rastrojo. En la triple frontera entre Colombia, Perú y Brasil había 31.000 hectáreas que, según el mapa que se consultara, estaban en pie, taladas o en otro país.',
      ),
      text(
        'El texto crea una oficina permanente con 60 técnicos y un fondo inicial de 480 millones de dólares. Un tercio irá directamente a organizaciones indígenas, que cuidan la mitad del bosque mejor conservado. Fue el punto más difícil de la reunión y se aprobó a la una y veinte de la madrugada.',
      ),
      text(
        '“El satélite ve el árbol cuando ya cayó. Nosotros oímos la motosierra”, recordó Nazareth Kumarini, delegada de los pueblos del río Putumayo. Su propuesta de que las guardias indígenas puedan enviar alertas con el mismo valor que las del satélite quedó en el artículo séptimo.',
      ),
      text(
        'El acuerdo no fija metas de deforestación ni sanciones, y los ambientalistas lo consideran su mayor debilidad. Tampoco resuelve la pregunta de quién acude cuando se enciende una alerta. En cinco de los ocho países, la autoridad más cercana está, en promedio, a dos días de viaje.',
      ),
      text(
        'El mapa se abrirá al público dentro de cinco meses. La próxima reunión será en Iquitos, y los anfitriones prometieron que los delegados llegarán por el río. “Para que vean de qué están hablando”, dijo el canciller de un país que pidió no ser identificado porque, reconoció, solo conocía la Amazonia desde el avión.',
      ),
    ],
  },
  {
    id: 3500412,
    kind: 'article',
    section: 'mundo/latinoamerica',
    title: 'Un sismo de 6,7 sacude el norte de Chile sin dejar víctimas',
    summary: 'Se sintió en Perú y Bolivia. Las autoridades descartaron un tsunami 22 minutos después.',
    hoursAgo: 0.5,
    authors: ['ines-albornett'],
    tags: ['Chile', 'Sismo', 'Emergencias'],
    picture: {
      scene: 'map-world',
      mood: 'day',
      variant: 1,
      alt: 'Mapa del mundo con un punto resaltado en la costa de Suramérica',
      caption: 'El epicentro se ubicó en el mar, a 74 kilómetros de Iquique.',
    },
    related: [3500308],
    body: [
      text(
        'Un sismo de magnitud 6,7 sacudió el norte de Chile y obligó a 85.000 personas a caminar hacia zonas altas, como indican los protocolos. No se reportan víctimas. El epicentro se ubicó en el mar, a 74 kilómetros de Iquique y a 38 de profundidad. La alerta preventiva de tsunami se levantó 22 minutos después.',
      ),
      text(
        'El movimiento duró cerca de cincuenta segundos y se sintió en Tacna, Arequipa y La Paz. Hay 31.000 hogares sin electricidad, dos carreteras con piedras en la calzada y grietas en una escuela que, por el horario, estaba vacía. Los hospitales funcionan con normalidad.',
      ),
      text(
        '“Salimos todos con el bolso listo, hasta el gato”, contó por teléfono Marisol Choque Tancara, vecina del barrio costero de Cavancha. La ciudad practica la evacuación tres veces al año y los edificios tienen pintada en la fachada la ruta más corta hacia el cerro.',
      ),
      text(
        'Los sismólogos registraron 19 réplicas, la mayor de 5,1, y esperan que continúen durante varios días, cada vez más débiles. El temblor ocurrió en una zona donde las placas acumulan energía desde hace más de un siglo. Los expertos aclaran que este sismo no permite saber si habrá otro mayor.',
      ),
      text(
        'La Cancillería colombiana informó que no tiene noticias de connacionales afectados. En el norte de Chile viven unos 64.000. El consulado en Antofagasta atiende consultas por teléfono y pidió evitar las llamadas de larga duración, para dejar libres las líneas.',
      ),
    ],
  },
  {
    id: 3500413,
    kind: 'article',
    section: 'mundo/venezuela',
    title: 'Maracaibo vuelve a encender el alumbrado de 900 calles',
    summary: 'Dos estudiantes diseñaron lámparas con baterías usadas. Los vecinos las cuidan por turnos.',
    hoursAgo: 53,
    authors: ['ines-albornett'],
    tags: ['Venezuela', 'Energía', 'Ciudades'],
    picture: {
      scene: 'city-skyline',
      mood: 'night',
      variant: 3,
      alt: 'Perfil de una ciudad de noche con ventanas y calles iluminadas',
      caption: 'Cada lámpara funciona once horas sin conexión a la red.',
    },
    related: [3500402, 3500407],
    body: [
      text(
        'En la avenida Los Haticos de Maracaibo, la gente salió a la acera a ver algo que no ocurría desde hacía seis años: las lámparas de la calle encendidas. No dependen de la red eléctrica, que falla varias horas al día, sino de baterías de teléfono descartadas y de un panel del tamaño de una bandeja.',
      ),
      text(
        'La idea fue de dos estudiantes de ingeniería, Anyelo Urdaneta Paz y Maribel Fuenmayor. Probaron el primer modelo frente a la casa de una tía que se negaba a visitar a sus amigas después de las seis. Hoy hay 7.200 lámparas en 900 calles, pagadas por comerciantes, parroquias y familiares que viven en el exterior.',
      ),
      text(
        'Cada una cuesta 64 dólares y tiene un responsable que limpia el panel dos veces por semana. El polvo le quita un tercio de la energía. Se han robado 310, menos del 5 por ciento. “Las que tienen nombre no se las llevan”, dice Maribel. Por eso los niños les pintan uno: Estrella, Chinita, Don Chucho.',
      ),
      text(
        'Los tenderos notaron el cambio en la caja. Una encuesta de la universidad entre 180 negocios encontró que cierran hora y media más tarde y venden un 22 por ciento más. También volvieron los juegos de dominó en las esquinas y, con ellos, las quejas por el ruido del dominó.',
      ),
      text(
        'Ingenieros eléctricos advierten que el proyecto alivia y no sustituye. La ciudad necesita reparar dos subestaciones, con un costo cercano a 90 millones de dólares. Los estudiantes están de acuerdo. Quieren que algún día sus lámparas sobren y ya pensaron qué hacer con ellas: hay 41 escuelas rurales en lista de espera.',
      ),
    ],
  },
  {
    id: 3500414,
    kind: 'article',
    section: 'mundo/venezuela',
    title: 'Los libros que cruzaron el Orinoco en balsa',
    summary:
      'Una biblioteca de Ciudad Bolívar salvó 12.000 ejemplares de una inundación con ayuda de pescadores.',
    hoursAgo: 118,
    authors: ['tomas-urrutegui'],
    tags: ['Venezuela', 'Libros', 'Inundaciones'],
    picture: {
      scene: 'flooded-village',
      mood: 'dawn',
      variant: 2,
      alt: 'Casas junto a un río crecido con una balsa cargada de cajas',
      caption: 'El Orinoco alcanzó su segundo nivel más alto en medio siglo.',
    },
    related: [3500402, 3500307],
    body: [
      text(
        'A las tres de la madrugada el agua llegó al segundo escalón de la biblioteca y Josefina Bermúdez Aray, que la dirige desde hace 24 años, llamó a quien tenía más cerca: un vendedor de pescado. Él llamó a otro. Al amanecer había 19 balsas amarradas a las ventanas y una cadena de ochenta personas que sacaba libros.',
      ),
      text(
        'El Orinoco subió en Ciudad Bolívar hasta los 18,2 metros, la segunda marca más alta en medio siglo. En 31 horas se pusieron a salvo 12.000 volúmenes, entre ellos la colección de periódicos del siglo XIX y el único ejemplar conocido de un diccionario pemón. Se perdieron unos 900, casi todos códigos legales.',
      ),
      text(
        'Los libros se repartieron en casas de la parte alta. Cada familia firmó en un cuaderno cuántos recibía y en qué cuarto los guardaba. Cuando bajó el agua y llegó la hora de devolverlos, faltaban 43 y sobraban 112: varios vecinos habían añadido los suyos, por si servían.',
      ),
      text(
        'Para secar los más delicados se usaron neveras apagadas, ventiladores y arroz. Dos restauradoras de Bogotá orientaron el trabajo por videollamada. “Página por página, sin afán, como quien peina a una niña”, les dijeron. La frase está ahora escrita sobre la mesa del taller.',
      ),
      text(
        'La sala de lectura reabrió con los estantes a metro y medio del suelo. La directora pidió conservar en una pared la línea del agua. Encima colgaron una balsa pequeña con un cartel que explica el nuevo reglamento: los pescadores de la ciudad no pagan multas, aunque se demoren.',
      ),
    ],
  },
  {
    id: 3500415,
    kind: 'article',
    section: 'mundo/europa',
    title: 'Los trenes nocturnos vuelven a unir Madrid y París después de doce años',
    summary:
      'El viaje dura once horas y cuesta desde 59 euros. Los boletos del primer mes se agotaron en una tarde.',
    hoursAgo: 20,
    authors: ['tomas-urrutegui'],
    tags: ['Europa', 'Trenes', 'Viajes'],
    picture: {
      scene: 'snow-peak',
      mood: 'night',
      variant: 1,
      alt: 'Montañas nevadas bajo un cielo nocturno con estrellas',
      caption: 'La ruta cruza los Pirineos por la costa de madrugada.',
    },
    audio: true,
    related: [3500404, 3500416],
    body: [
      text(
        'A las 21:40, con una campanilla en lugar de altavoces, salió de Madrid el primer tren nocturno hacia París en doce años. Llevaba 342 pasajeros, once bicicletas y un cocinero que preparó tortilla para todos porque la cafetería, estrenada ese día, no quiso encender el horno. Llegó a las 8:52, siete minutos tarde.',
      ),
      text(
        'El viaje cuesta entre 59 euros, en asiento, y 189, en cabina con ducha. El avión tarda dos horas, a las que hay que sumar traslados, filas y controles. Por persona, el tren emite la octava parte de gases. “Y uno no pierde un día: pierde una noche, que de todos modos iba a perder”, dijo Agnès Rouvellac, profesora, con el cepillo de dientes en la mano.',
      ),
      text(
        'Europa tuvo hace cuarenta años más de 200 rutas nocturnas. Quedaban menos de 30 cuando la demanda empezó a crecer de nuevo, impulsada por los jóvenes y por normas que restringen los vuelos cortos. Hoy son 58. El principal obstáculo es encontrar vagones: fabricar uno toma tres años.',
      ),
      text(
        'También hay que poner de acuerdo a los países. El tren cambia de electricidad, de señales y de maquinista en la frontera, y paga peajes distintos por cada kilómetro de vía. Un tercio del precio del boleto se va en eso. La Comisión Europea propuso una tarifa única que los gobiernos discutirán en su próxima cumbre.',
      ),
      text(
        'Los boletos del primer mes se agotaron en una tarde. La empresa pública que opera la línea añadirá dos vagones y estudia llegar hasta Bruselas. Entre las sugerencias que dejaron los pasajeros, la más repetida fue que los colchones sean más anchos. La segunda, que no se apague tan temprano la luz del pasillo, donde se hacen los amigos.',
      ),
    ],
  },
  {
    id: 3500416,
    kind: 'article',
    section: 'mundo/europa',
    alsoIn: ['vida/educacion'],
    title: 'Finlandia enseña a los niños a dudar de lo que ven en la pantalla',
    summary:
      'Desde los seis años aprenden a reconocer imágenes falsas, anuncios disfrazados y sus propias ganas de creer.',
    hoursAgo: 86,
    authors: ['diego-sanclemente'],
    tags: ['Finlandia', 'Educación', 'Desinformación'],
    picture: {
      scene: 'classroom',
      mood: 'dawn',
      variant: 2,
      alt: 'Salón con mesas bajas, dibujos en la pared y una pantalla apagada',
    },
    related: [3500408, 3500415],
    body: [
      text(
        'En una escuela de Tampere, veinte niños de nueve años miran la fotografía de un reno sentado en un sofá. La maestra no les pregunta si es verdadera. Les pregunta quién ganaría algo si la creyeran. “El que vende el sofá”, responde una niña. Un compañero disiente: “El reno”. Los dos tienen un punto y la clase sigue durante cuarenta minutos.',
      ),
      text(
        'La asignatura no existe como tal. La educación en medios está repartida entre todas las materias desde hace años y el Gobierno acaba de ampliarla a las imágenes y voces creadas por computador. En Matemáticas se estudian gráficos tramposos; en Arte, retoques; en Historia, la propaganda de hace un siglo.',
      ),
      text(
        'Los alumnos también fabrican engaños. En sexto grado deben inventar una noticia falsa, publicarla en una red interna y ver cuántos caen. “Cuando descubres lo fácil que es hacerlo, te vuelves más humilde al leer”, explica la profesora Outi Lehmusvirta-Salo. La de este año sobre pizza gratis engañó a dos docentes y al rector.',
      ),
      text(
        'Los resultados se notan. En una prueba europea, siete de cada diez adolescentes finlandeses distinguieron información de publicidad; el promedio fue de cuatro. Pero la confianza en los medios bajó un poco, y los expertos advierten que enseñar a dudar de todo puede ser tan dañino como creerlo todo.',
      ),
      text(
        'Por eso el nuevo programa dedica un tercio del tiempo a reconocer lo fiable: quién firma, qué datos muestra y si corrige sus errores. Ministerios de once países, entre ellos el colombiano, pidieron las guías. Están traducidas al español. En la portada aparece el reno, que era, por cierto, verdadero.',
      ),
    ],
  },
  {
    id: 3500417,
    kind: 'article',
    section: 'mundo/eeuu-y-canada',
    title: 'Una ciudad de Texas cambia estacionamientos por árboles',
    summary: 'San Antonio levantará 31 hectáreas de asfalto. La idea salió de un paramédico.',
    hoursAgo: 72,
    authors: ['ines-albornett'],
    tags: ['Estados Unidos', 'Ciudades', 'Calor'],
    picture: {
      scene: 'park-trees',
      mood: 'dusk',
      variant: 3,
      alt: 'Parque con árboles jóvenes y senderos en medio de edificios al atardecer',
    },
    related: [3500303, 3500409],
    body: [
      text(
        'El paramédico Dwayne Escajeda-Moore marcó en un mapa dónde había atendido a personas desmayadas por el calor durante tres veranos. Los puntos formaban rectángulos. Eran estacionamientos. Llevó el mapa al Concejo de San Antonio, en Texas, y de allí salió un plan para levantar 31 hectáreas de asfalto y sembrar en ellas 9.400 árboles.',
      ),
      text(
        'La ciudad tiene 2,4 puestos de parqueo por cada carro. Un estudio demostró que 117 de los grandes lotes del centro no se llenan nunca, ni siquiera en la víspera de Navidad. A las cuatro de la tarde, su superficie alcanza los 66 grados y calienta las cuadras vecinas hasta la medianoche.',
      ),
      text(
        'Los dueños que acepten transformar la mitad de un lote recibirán una rebaja de impuestos durante diez años. Se han inscrito 43. Una iglesia bautista fue la primera: quitó 90 puestos y puso robles, mesas y una fuente. El pastor temía perder fieles. Dice que ahora la gente se queda dos horas después del culto.',
      ),
      text(
        'Los comerciantes de una avenida se oponen y piden que antes mejore el transporte. El bus pasa allí cada 40 minutos. El municipio se comprometió a reducir la espera a 15 y a no empezar las obras hasta que lo logre.',
      ),
      text(
        'El plan cuesta 38 millones de dólares, cerca de lo que el sistema de salud gasta en cuatro veranos por golpes de calor. Escajeda-Moore sigue en la ambulancia. En el primer parque abierto ha tenido una sola emergencia: un señor que se cayó de una hamaca.',
      ),
    ],
  },
  {
    id: 3500418,
    kind: 'article',
    section: 'mundo/mexico',
    alsoIn: ['zonatec'],
    title: 'Oaxaca pone a hablar en zapoteco a los cajeros automáticos',
    summary: 'El sistema funciona en 68 municipios y ofrece once variantes de la lengua.',
    hoursAgo: 34,
    authors: ['ines-albornett'],
    tags: ['México', 'Lenguas indígenas', 'Tecnología'],
    picture: {
      scene: 'colonial-street',
      mood: 'dawn',
      variant: 3,
      alt: 'Calle de pueblo con casas de colores y montañas al fondo al amanecer',
      caption: 'En Oaxaca se hablan 16 lenguas originarias.',
    },
    audio: true,
    related: [3500405, 3500419],
    body: [
      text(
        'Cuando el cajero le dio los buenos días en su lengua, Eufemia Jarquín Luis, de 69 años, le respondió. Después miró alrededor, por si alguien la había oído, y sacó el dinero de su pensión sin ayuda de nadie por primera vez en su vida. Antes le pedía el favor a un sobrino que cobraba, dice, “su propia pensión”.',
      ),
      text(
        'El programa empezó a funcionar ayer en 240 cajeros de 68 municipios de Oaxaca, en el sur de México. Ofrece once variantes del zapoteco, con voz y con dibujos, porque muchos hablantes no la leen. La grabaron 26 personas de los mismos pueblos, entre ellas un locutor, una curandera y un portero de fútbol.',
      ),
      text(
        'No fue una traducción sencilla. Para “saldo” se usó una expresión que significa “lo que te queda en la canasta”. “Transferencia” se convirtió en “mandar de mano en mano”. La palabra “comisión” provocó tres reuniones y quedó como “lo que se come el banco”, después de que la entidad la aceptara con resignación.',
      ),
      text(
        'El 32 por ciento de los habitantes del estado habla una lengua originaria. Según una encuesta, la mitad de las personas mayores había entregado alguna vez su clave a otra. En el piloto, que duró cinco meses, las quejas por retiros no reconocidos bajaron un 41 por ciento.',
      ),
      text(
        'El siguiente paso son las farmacias y los juzgados, donde un malentendido cuesta más caro. Lingüistas de Colombia y Guatemala participan en el proyecto para adaptarlo al nasa yuwe y al k’iche’. Eufemia tiene una sola queja: el cajero habla con el acento del pueblo de al lado.',
      ),
    ],
  },
  {
    id: 3500419,
    kind: 'article',
    section: 'mundo/mexico',
    alsoIn: ['vida/medio-ambiente'],
    title: 'Las mariposas monarca duplicaron su refugio en los bosques de Michoacán',
    summary:
      'En la última temporada ocuparon 4,1 hectáreas, el doble que un año antes. Los vecinos patrullan de noche.',
    hoursAgo: 108,
    authors: ['natalia-ordosgoitia'],
    tags: ['México', 'Biodiversidad', 'Bosques'],
    picture: {
      scene: 'rainforest',
      mood: 'dawn',
      variant: 5,
      alt: 'Bosque de montaña con luz de amanecer entre los troncos',
      caption: 'Las mariposas pasan el invierno en bosques de oyamel, a 3.000 metros de altura.',
    },
    related: [3500405, 3500411],
    body: [
      text(
        'Primero llegó una. Se posó en la campana de la capilla de un ejido de Michoacán, en el centro de México, y el sacristán, según la costumbre, no la tocó hasta que se fue sola. Cuatro días después, el bosque estaba naranja. Las mariposas monarca habían completado un viaje de 4.000 kilómetros desde Canadá, con diez días de retraso.',
      ),
      text(
        'Los biólogos no las cuentan de una en una. Miden la superficie de los árboles que cubren. En la última temporada, según el censo recién publicado, fueron 4,1 hectáreas, el doble que en la anterior y todavía menos de la cuarta parte que hace tres décadas. En cada hectárea caben unos 21 millones.',
      ),
      text(
        'La mejoría tiene dos explicaciones. Llovió a tiempo en el norte, donde crece el algodoncillo, la única planta que comen las orugas. Y en el sur se taló menos. Desde hace cinco años 38 comunidades reciben un pago por conservar el bosque, y grupos de vecinos lo recorren de noche con linternas rojas, que no molestan a las mariposas.',
      ),
      text(
        '“Mi abuelo decía que son las almas que vienen de visita. Yo digo que son las que pagan la escuela”, cuenta Rufina Colín Marín, guardabosques. Cada temporada deja en la zona unos 2,8 millones de dólares del turismo. Los caminos se cierran cuando hay más de 800 personas, aunque protesten los hoteles.',
      ),
      text(
        'Ninguna de las que llegan conoce el camino. Son bisnietas de las que se fueron. Cómo encuentran el mismo bosque, y a veces el mismo árbol, sigue sin respuesta completa. En el ejido no les preocupa. Para ellas dejan abierta, de día y de noche, la puerta de la capilla.',
      ),
    ],
  },
  {
    id: 3502013,
    kind: 'article',
    section: 'mundo/asia',
    title: 'Japón llena de abuelos las escuelas que se quedaron sin niños',
    summary: 'En un pueblo de Shikoku, doce jubilados viven en las aulas donde aprendieron a leer.',
    hoursAgo: 136,
    authors: ['tomas-urrutegui'],
    tags: ['Japón', 'Vejez', 'Escuelas'],
    picture: {
      scene: 'classroom',
      mood: 'dusk',
      variant: 120,
      alt: 'Profesor ante el tablero de un salón de clases',
    },
    body: [
      text(
        'Haruko Minase duerme en el salón de tercero. Lo reconoció por la ventana, desde la que en 1951 miraba pasar el tren en lugar de mirar el tablero. La escuela de su pueblo, en la isla de Shikoku, cerró hace siete años con dos alumnos. Reabrió en otoño con doce inquilinos cuya edad promedio es de 82.',
      ),
      text(
        'Cada año cierran en Japón unas 450 escuelas. Convertirlas en vivienda cuesta la tercera parte que construir, y tienen lo que un edificio de apartamentos no: un patio, una cocina grande y un piano. El alquiler equivale a 900.000 pesos con almuerzo. La campana sigue sonando al mediodía porque los vecinos la pidieron.',
      ),
      text(
        'El gimnasio recibe los sábados a los niños de los pueblos cercanos. Los residentes les enseñan ábaco y ellos, a mandar fotos. Hay una norma heredada del antiguo reglamento que nadie quiso quitar: en los pasillos no se corre. “Es la única que hoy cumplimos todos”, dice Minase.',
      ),
    ],
  },
  {
    id: 3502014,
    kind: 'article',
    section: 'mundo/latinoamerica',
    title: 'Montevideo prueba buses que se cargan mientras suben los pasajeros',
    summary:
      'Cuarenta segundos en la parada bastan para llegar a la siguiente. La línea cruza la ciudad sin una gota de diésel.',
    hoursAgo: 144,
    authors: ['ines-albornett'],
    tags: ['Uruguay', 'Transporte', 'Energía'],
    picture: {
      scene: 'transit-bus',
      mood: 'dawn',
      variant: 121,
      alt: 'Pasajeros que esperan junto a un bus en una avenida',
    },
    body: [
      text(
        'El bus se detiene, un brazo baja del techo de la parada y durante cuarenta segundos pasan dos cosas a la vez: sube la gente y sube la carga. Con eso alcanza para los 900 metros que faltan hasta la parada siguiente. La línea 14, de Montevideo, lleva tres meses cruzando así la ciudad, con baterías que pesan la quinta parte de las habituales.',
      ),
      text(
        'El ahorro está en lo que no se transporta. Un bus eléctrico común carga tres toneladas de batería; este, 600 kilos, y por eso admite a 22 pasajeros más. La electricidad viene casi toda del viento y del agua. El punto débil son las paradas: cada una cuesta lo que un apartamento pequeño.',
      ),
      text(
        'Los conductores tuvieron que aprender a frenar en una franja de treinta centímetros. El primer mes, uno de cada seis se pasaba. Rubén Olascoaga, que lleva 31 años al volante, encontró la solución antes que los ingenieros: pegó en el vidrio una calcomanía que coincide con un poste. Ahora la trae el bus de fábrica.',
      ),
    ],
  },
  {
    id: 3502015,
    kind: 'article',
    section: 'mundo/africa',
    title: 'En el lago Turkana, la médica llega por radio',
    summary:
      'Una emisora comunitaria de Kenia atiende consultas al aire en cinco lenguas. Las urgencias bajaron un tercio.',
    hoursAgo: 159,
    authors: ['tomas-urrutegui'],
    tags: ['Kenia', 'Salud', 'Radio'],
    picture: {
      scene: 'desert',
      mood: 'dusk',
      variant: 122,
      alt: 'Mujer y niña que caminan por un desierto al atardecer',
    },
    body: [
      text(
        'A las siete de la noche, en las orillas del lago Turkana, los pescadores apagan el motor y suben el volumen. Habla la doctora Akiru Lomoni. Durante una hora responde preguntas que llegan por mensaje, por llamada o, si no hay señal, en papelitos que trae el conductor del camión del pescado.',
      ),
      text(
        'En la región hay un hospital para 190.000 personas dispersas en un territorio del tamaño del Tolima, dos veces. El programa no reemplaza la consulta, pero enseña a distinguir lo que puede esperar de lo que no. En dieciocho meses, las urgencias que llegaban demasiado tarde bajaron un 34 por ciento.',
      ),
      text(
        'La emisora funciona con nueve paneles solares y cinco locutores, uno por lengua. La sección más escuchada no es de medicina. Al final, la doctora lee los nombres de los niños que nacieron esa semana. “Una madre caminó dos días para corregir una letra”, cuenta. La corrigieron al aire.',
      ),
    ],
  },
  {
    id: 3502016,
    kind: 'article',
    section: 'mundo/medio-oriente',
    title: 'El taller de Beirut que repara los violines de media región',
    summary:
      'Tres hermanas heredaron el oficio, 400 instrumentos sin dueño y una clientela que paga cuando puede.',
    hoursAgo: 176,
    authors: ['ines-albornett'],
    tags: ['Líbano', 'Música', 'Oficios'],
    picture: {
      scene: 'city-skyline',
      mood: 'dusk',
      variant: 123,
      alt: 'Edificios de una ciudad al atardecer',
    },
    body: [
      text(
        'En la pared del taller Sarraf cuelgan 400 instrumentos con una etiqueta: nombre, fecha y lo que se debe. Algunos esperan desde hace treinta años. Sus dueños emigraron, murieron o no tuvieron cómo pagar, y las hermanas Rima, Dalal y Yumna Sarraf les cambian las cuerdas cada primavera por si vuelven.',
      ),
      text(
        'Aprendieron de su padre, que no aceptaba aprendices porque decía que hablaban mucho. Ellas hablan sin parar. Restauran violines, laúdes y algún contrabajo que llega en taxi con la ventana abierta. Cuando falta la electricidad, y falta seis horas al día, lijan junto a la puerta y dejan el barniz para la mañana.',
      ),
      text(
        'El año pasado un hombre entró con una etiqueta de 1994. Pidió el laúd de su hermano y preguntó cuánto era. Dalal miró el papel, la moneda ya no valía nada, y le dijo que tocara algo. Tocó mal. Se lo llevó igual.',
      ),
    ],
  },
]
