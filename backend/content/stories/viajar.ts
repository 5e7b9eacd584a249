/*
 * Supplies the travel section's stories as one literal array, built once when the module loads.
 * Each entry pairs listing data (headline, summary, age, authors, picture) with a body whose
 * paragraphs, headings, lists, notes and quotes come from the block helpers, called in reading
 * order. Entries refer to one another only by numeric id, through related lists and through links
 * written inside the text, so nothing here checks that a target exists. The Story annotation makes
 * the compiler check each entry's shape, and the type-only import leaves no trace at run time.
 */
import { heading, list, note, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids run in sequence and must stay unique, because related lists and inline links point at them:
 * the href in 3501310 ends in 3501311, so renumbering a story means editing those strings too.
 * Related may name ids outside this array (3501206, 3501207) and need not be mutual: 3501301 lists
 * 3501310, which lists nothing. Array order follows id, not recency, as hoursAgo goes 6, 41, 88
 * and later 17. Each picture variant is the id minus 3501201, so 3501305 has 104. Only the video
 * entry sets videoSeconds; 318 is 5 min 18 s. Body strings carry inline HTML, so a literal angle
 * bracket would need escaping.
 */
export const viajarStories: Story[] = [
  {
    id: 3501301,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Caño Cristales, despacio: cómo ver el río de colores sin gastarlo',
    summary:
      'La temporada arranca con cupos de 180 visitantes diarios. Guía para llegar a La Macarena, elegir sendero y no llevar bloqueador.',
    hoursAgo: 6,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Meta', 'Naturaleza'],
    picture: {
      scene: 'rainforest',
      mood: 'day',
      variant: 100,
      alt: 'Un río de aguas claras corre entre rocas y vegetación',
      caption: 'El rojo lo pone una planta acuática que florece cuando baja el nivel del agua.',
    },
    audio: true,
    related: [3501302, 3501310],
    body: [
      text(
        'El rojo no es el del agua sino el de una planta, <i>Macarenia clavigera</i>, que vive pegada a la roca y se enciende cuando el sol la alcanza. Durante unos cinco meses al año, este río del Meta parece pintado por alguien con poca moderación. Luego vuelven las lluvias fuertes, el cauce sube y el espectáculo se apaga.',
      ),
      text(
        'Se llega en avioneta desde Villavicencio o Bogotá a La Macarena, un pueblo de calles anchas donde todo queda a diez minutos. De ahí se sigue en lancha por el Guayabero y en camioneta hasta la entrada. El plan básico de tres días cuesta desde 1.400.000 pesos por persona, con guía obligatorio, comidas y permisos.',
      ),
      heading('Tres senderos, tres ritmos'),
      list(
        '<b>Los Pianos</b>: cascadas en escalera y pozos profundos. Seis kilómetros, sombra escasa.',
        '<b>Los Ochos</b>: el más corto, ideal con niños y rodillas veteranas.',
        '<b>Cristalitos</b>: menos gente, a dos horas del pueblo y con vista al atardecer del llano.',
      ),
      text(
        'Las reglas son estrictas porque el río es frágil. No se permite bloqueador ni repelente: se va con camisa de manga larga y sombrero. Solo se nada en los pozos señalados, nunca sobre las plantas, y cada sendero recibe un máximo de visitantes al día. “Una pisada tarda dos años en borrarse”, advierte la guía Nubia Castañeda.',
      ),
      text(
        'El cupo diario se reparte entre los senderos y se asigna con antelación, así que conviene comprar con al menos seis semanas. Si no encuentra, pregunte por los días de mitad de semana o por la primera quincena de la temporada, cuando la planta está más verde que roja y el río es casi suyo. Los guías insisten en que ese es su momento preferido.',
      ),
      text(
        'En el pueblo, reserve una noche para el joropo y pida la mamona, ternera asada en varas durante cuatro horas. Y guarde un día de margen para el regreso: las avionetas esperan a que se abra el cielo, y el cielo de la sierra no entiende de conexiones.',
      ),
    ],
  },
  {
    id: 3501302,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Mompox en tres noches: el pueblo que el río dejó en paz',
    summary:
      'Procesiones, filigrana y mecedoras en la puerta. Un recorrido a pie por la ciudad más callada del Caribe.',
    hoursAgo: 41,
    authors: ['rafael-insignares'],
    tags: ['Viajar', 'Bolívar', 'Pueblos patrimonio'],
    picture: {
      scene: 'colonial-street',
      mood: 'dusk',
      variant: 101,
      alt: 'Calle colonial con faroles y casas blancas al atardecer',
      caption: 'A las seis de la tarde, las mecedoras salen a los andenes.',
    },
    related: [3501301, 3501303],
    body: [
      text(
        'Mompox fue uno de los puertos más ricos del Nuevo Reino hasta que el Magdalena decidió irse por otro brazo. Los comerciantes se marcharon detrás del agua y la ciudad se quedó como estaba: seis iglesias, tres calles largas paralelas al río y una costumbre de hablar bajito que sorprende en el Caribe.',
      ),
      text(
        'La primera noche es para sentarse. En la plaza de la Concepción, las familias sacan las mecedoras a la puerta cuando cede el calor, y basta un “buenas” para recibir silla y noticias. Coma un pescado con yuca en el mercado viejo, frente al agua, y deje que pasen los murciélagos de la torre de Santa Bárbara.',
      ),
      text(
        'El segundo día se va en talleres. En la calle Real del Medio, unas 80 familias hacen filigrana, hilos de plata del grosor de un cabello, retorcidos y soldados a soplete. Un par de aretes toma dos días y cuesta desde 90.000 pesos. Pida ver el proceso; casi todos los orfebres dejan probar, y casi todos los visitantes queman la pieza.',
      ),
      text(
        'Al caer el sol camine hasta el cementerio. No es un plan lúgubre: las tumbas blancas están llenas de flores y de gatos, y los vecinos entran a conversar con sus muertos como quien pasa por la casa. Un cuidador, don Alfonso, cuenta la historia de cada familia a cambio de que le pregunten por la suya.',
      ),
      text(
        'Para el tercero, madrugue a la ciénaga de Pijiño. La lancha sale a las cinco y media, con garzas, iguanas y pescadores que tiran la atarraya sin levantarse. De regreso, busque el queso de capa, que se deshoja como un libro, y el dulce de limón que venden las señoras de la calle de Atrás.',
      ),
      note(
        'Cómo llegar',
        'Por carretera, seis horas desde Cartagena o cinco desde Barranquilla. El puente evita el viejo planchón. Hay hoteles en casas coloniales <b>desde 160.000 pesos</b> la noche. En Semana Santa, reserve con cuatro meses.',
      ),
    ],
  },
  {
    id: 3501303,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Una semana en bicicleta por el Camino Real de Santander',
    summary:
      'De Barichara a Guane, Zapatoca y el cañón del Chicamocha, con pedaleo asistido y piedra del siglo XIX.',
    hoursAgo: 88,
    authors: ['fabian-cifuentes'],
    tags: ['Viajar', 'Santander', 'Cicloturismo'],
    picture: {
      scene: 'mountain-road',
      mood: 'dawn',
      variant: 102,
      alt: 'Carretera de montaña con curvas al amanecer',
      caption: 'El descenso al Chicamocha pierde 1.300 metros en 18 kilómetros.',
    },
    audio: true,
    related: [3501302],
    body: [
      text(
        'El primer consejo lo da un señor en la tienda de Guane: “No mire para arriba, que se desanima”. La ruta que une siete pueblos de Santander tiene 190 kilómetros, 4.600 metros de subida acumulada y un secreto que la ha vuelto popular: desde hace un año se puede hacer con bicicletas de pedaleo asistido, que se cargan en las posadas mientras uno se toma la limonada.',
      ),
      text(
        'Salimos de Barichara a las seis, cuando la piedra amarilla todavía está fría. El camino empedrado hasta Guane se hace a pie, con la bicicleta al lado. En la iglesia hay un museo con fósiles y, en el parque, chivo con pepitoria para el que no tenga que seguir pedaleando. Nosotros teníamos. Nos arrepentimos de comerlo y lo repetiríamos.',
      ),
      heading('Los siete días'),
      list(
        'Días 1 y 2: Barichara, Guane y Villanueva. Suave, para medir fuerzas.',
        'Día 3: Zapatoca, el “pueblo de clima de seda”, con 900 metros de ascenso.',
        'Días 4 y 5: bajada al Chicamocha y noche en Jordán, que tiene 50 habitantes y un puente de 1864.',
        'Días 6 y 7: Los Santos y regreso a San Gil, con baño en el río.',
      ),
      text(
        'El cuarto día es el que se recuerda. Se desciende al fondo del cañón entre cactus y cabras, con un calor que sube de la tierra. Jordán aparece como un espejismo: cinco calles, una iglesia blanca y la señora Hermelinda, que alquila tres camas y prepara un caldo de huevo capaz de resucitar a un gregario.',
      ),
      text(
        'Zapatoca merece una tarde. En el parque se vende un dulce de apio que suena mal y sabe a otra cosa, y a las cuatro abre la cueva del Nitro, donde hay que dejar el casco de la bicicleta y ponerse uno de minero. El ascenso del día se olvida pronto. Las piernas, en cambio, llevan la cuenta hasta la mañana siguiente.',
      ),
      text(
        'El alquiler de la bicicleta cuesta 120.000 pesos diarios y un carro de apoyo, entre cuatro viajeros, 75.000 por persona. Lleve dos litros de agua, guantes y repuesto de pastillas de freno. Los meses secos son los mejores; con lluvia, la piedra del camino real se vuelve jabón.',
      ),
    ],
  },
  {
    id: 3501304,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Nuquí, donde la selva llega hasta la toalla',
    summary:
      'Playas sin carretera, aguas termales y ballenas desde la hamaca. Qué saber antes de ir al Pacífico.',
    hoursAgo: 112,
    authors: ['wilmer-palomeque'],
    tags: ['Viajar', 'Chocó', 'Ballenas', 'Playas'],
    picture: {
      scene: 'island-beach',
      mood: 'rain',
      variant: 103,
      alt: 'Playa oscura con palmas bajo una lluvia fina',
      caption: 'En Guachalito, la arena es gris y la marea sube hasta cuatro metros.',
    },
    related: [3501206],
    body: [
      text(
        'En Nuquí no se pregunta si va a llover, sino a qué hora. La selva del Chocó baja hasta la arena, suelta tres cascadas por el camino y deja una franja de playa gris que aparece y desaparece con la marea. No hay carretera ni bulevar. Hay una pista de aterrizaje, lanchas y posadas de madera con luz hasta las diez.',
      ),
      text(
        'El vuelo desde Medellín dura 50 minutos. Desde el muelle, otra hora por mar lleva a Guachalito, Termales o Joví, tres caseríos con alojamientos familiares que cobran entre 220.000 y 380.000 pesos por noche con las tres comidas. El pescado llega del agua al plato en menos tiempo del que tarda uno en secarse.',
      ),
      text(
        'Entre la mitad y el final del año pasan las yubartas. Las lanchas salen con mar tranquilo y guardan 200 metros de distancia, pero no es raro verlas desde la hamaca. El resto del año hay surf en Pico de Loro, caminatas a la cascada del Amor y, en Termales, una poza de agua caliente en medio de la selva, administrada por las mujeres del pueblo.',
      ),
      text(
        'Con los niños hay que hablar antes de las corrientes. El mar es fuerte y no hay salvavidas; los lugareños señalan los sitios seguros con una rama clavada en la arena y conviene hacerles caso. Cuando la marea baja, aparecen pozas tibias llenas de peces diminutos, que son piscina, acuario y salón de clase.',
      ),
      quote(
        'El que viene con afán se aburre el primer día. El que se queda tres, ya no se quiere ir.',
        'Nelsy Moreno',
        'Dueña de una posada',
      ),
      text(
        'Lleve botas de caucho, linterna, efectivo suficiente, porque no hay cajeros en las playas, y una bolsa para regresar con su basura. El equipaje de avioneta se limita a diez kilos. Vacúnese contra la fiebre amarilla al menos diez días antes y descargue los mapas: la señal del teléfono llega, cuando llega, al pie de la iglesia.',
      ),
    ],
  },
  {
    id: 3501305,
    kind: 'video',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Amanecer en el nevado: la caminata al borde del hielo del Cocuy',
    summary:
      'Cinco minutos de silencio a 4.800 metros, por el sendero que bordea uno de los últimos glaciares del país.',
    hoursAgo: 138,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Boyacá', 'Glaciares', 'Montaña'],
    videoSeconds: 318,
    picture: {
      scene: 'snow-peak',
      mood: 'dawn',
      variant: 104,
      alt: 'Un pico nevado teñido de rosado por el primer sol',
      caption: 'El hielo retrocede entre 15 y 25 metros cada año.',
    },
    body: [
      text(
        'A las dos de la mañana el agua de las cantimploras ya está congelada. El grupo sale de las cabañas con linternas, sube entre frailejones que parecen gente y, cuatro horas después, ve cómo el primer sol pinta de rosado la pared de hielo. Nadie habla. El video recoge ese momento completo, sin música.',
      ),
      text(
        'El parque permite el ascenso por tres senderos, siempre con guía local y sin pisar el glaciar. El más conocido suma 19 kilómetros de ida y vuelta y llega a 4.800 metros. No exige técnica, pero sí pulmones: se recomienda dormir dos noches en Güicán o El Cocuy, por encima de los 2.700, antes de intentarlo.',
      ),
      text(
        'La comunidad u’wa considera sagrada la montaña y pidió que nadie toque la nieve. La norma, que al comienzo molestó a algunos escaladores, coincide con la recomendación de los glaciólogos. Desde 1850 el nevado perdió más del 90 por ciento de su hielo y podría desaparecer antes de mediados de siglo.',
      ),
      text(
        'Los guías, 42 hombres y mujeres de los dos municipios, llevan su propio registro. Cada mes pintan una marca en la roca donde termina el hielo y anotan la fecha. La primera quedó hoy a varias cuadras de distancia. “A los turistas les muestro la raya del año en que nació mi hija”, dice Óscar Ibáñez. “Ella tiene nueve y ya no la alcanza con una piedra”.',
      ),
      text(
        'El ingreso se reserva por internet y tiene un cupo diario. Lleve tres capas de ropa, gafas oscuras y panela. Si aparecen dolor de cabeza fuerte y náuseas, la única medicina es bajar. La montaña, dicen los guías, no se ofende porque uno vuelva otro día.',
      ),
    ],
  },
  {
    id: 3501306,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'Oaxaca a cucharadas: mercados, mole y un árbol de dos mil años',
    summary:
      'Cinco días en el sur de México con presupuesto de 180.000 pesos diarios, sin contar el tiquete.',
    hoursAgo: 17,
    authors: ['tomas-urrutegui'],
    tags: ['Viajar', 'México', 'Gastronomía'],
    picture: {
      scene: 'street-market',
      mood: 'dusk',
      variant: 105,
      alt: 'Mercado con toldos y canastos al caer la tarde',
      caption: 'En el pasillo del humo, cada quien elige su carne y su brasa.',
    },
    audio: true,
    related: [3501307],
    body: [
      text(
        'El mole negro lleva 31 ingredientes y ninguna prisa. En el mercado 20 de Noviembre, doña Eulalia lo revuelve desde las cuatro de la mañana con un remo de madera y calcula que en su vida ha dado “unas siete vueltas al mundo con el brazo”. Por ese plato, servido con pollo y tortillas, se pagan unos 18.000 pesos colombianos.',
      ),
      text(
        'Oaxaca se camina. El centro cabe en 12 cuadras de cantera verde, con talleres de grabado que abren hasta tarde y bandas que ensayan en los atrios. Reserve una mañana para el antiguo convento de Santo Domingo y su jardín de cactus, donde solo se entra con guía y donde uno entiende que el desierto también es barroco.',
      ),
      heading('Fuera de la ciudad'),
      text(
        'A media hora en bus está Monte Albán, la ciudad zapoteca construida sobre una montaña aplanada a mano; vaya a la apertura, antes de que llegue el sol. En Santa María del Tule espera un ahuehuete con un tronco de 14 metros de diámetro y unos dos mil años. Un niño con un espejito señala en la corteza el elefante, el león y “la cara de mi suegra”.',
      ),
      text(
        'Los pueblos del valle se reparten los oficios: alfombras en Teotitlán, barro negro en Coyotepec, alebrijes en Arrazola. Los domingos, Tlacolula reúne todo en un mercado donde todavía se cambia maíz por chile. Pregunte antes de regatear: muchas piezas tienen precio fijo, acordado por la comunidad.',
      ),
      text(
        'Desde Bogotá se vuela con una escala en Ciudad de México. Los colombianos no necesitan visa, pero deben hacer un registro previo y llevar comprobante de alojamiento. La temporada seca va de noviembre a abril. Para el picante hay un truco local: no beba agua, muerda la tortilla y siga conversando.',
      ),
    ],
  },
  {
    id: 3501307,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'El tren que baja de los Andes al Pacífico en un solo día',
    summary:
      'Entre Cusco y Arequipa hay una ruta sobre rieles que sube hasta 4.313 metros. Lo que se ve por la ventana y lo que cuesta.',
    hoursAgo: 65,
    authors: ['ines-albornett'],
    tags: ['Viajar', 'Perú', 'Trenes'],
    picture: {
      scene: 'mountain-road',
      mood: 'day',
      variant: 106,
      alt: 'Una vía serpentea entre montañas altas y secas',
      caption: 'El punto más alto del recorrido es el paso de La Raya.',
    },
    related: [3501306, 3501311],
    body: [
      text(
        'A las once de la mañana, el inspector pasa por los vagones con un termo de mate de coca y la voz baja. Faltan 20 minutos para La Raya, 4.313 metros sobre el nivel del mar, y a esa altura conviene no reírse demasiado. Afuera, las alpacas miran pasar el tren con la expresión de quien ya lo vio ayer.',
      ),
      text(
        'El viaje entre Cusco y el altiplano atraviesa primero un valle de maíz y tejas, luego una puna amarilla y al final la orilla de lagunas con flamencos. Hay dos formas de hacerlo: el tren de turismo, con vagón abierto y almuerzo, que cuesta desde 950.000 pesos, o el bus que va por la carretera paralela, con las mismas montañas y un precio diez veces menor.',
      ),
      text(
        'Elegimos ir en tren y volver en bus. En el primero se conversa: una pareja de jubilados de Cuenca, un afinador de pianos, una geóloga que bautizaba los cerros. En el segundo se duerme. La diferencia entre ambos no está en el paisaje, sino en el tiempo que a uno le dejan para mirarlo.',
      ),
      text(
        'El almuerzo en el vagón comedor es correcto y algo solemne. Más memorable resultó la parada en Marangani, de 15 minutos, donde una señora sube con una canasta de choclo con queso y vende todo antes de que el tren vuelva a moverse. Lleva 26 años calculando el tiempo. Baja siempre con el vagón ya andando, sin mirar el suelo.',
      ),
      text(
        'Arequipa recibe con sol y volcán. La ciudad, hecha de una piedra blanca y porosa que se corta como queso, tiene un convento del tamaño de un barrio y unas picanterías donde el rocoto relleno separa a los valientes de los prudentes. El mar queda a dos horas y media, cuesta abajo.',
      ),
      list(
        'Duerma dos noches en Cusco antes de subir más.',
        'Siéntese a la derecha en dirección al sur: tiene los nevados.',
        'Lleve soles en efectivo para las estaciones, donde se venden los mejores tejidos.',
      ),
    ],
  },
  {
    id: 3501308,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'Lisboa para quienes odian las filas',
    summary:
      'Miradores sin taquilla, azulejos en el metro y una isla fluvial a diez minutos. La ciudad fuera del circuito.',
    hoursAgo: 108,
    authors: ['tomas-urrutegui'],
    tags: ['Viajar', 'Portugal', 'Europa'],
    picture: {
      scene: 'hillside-houses',
      mood: 'dusk',
      variant: 107,
      alt: 'Casas de colores sobre una colina al atardecer',
      caption: 'Graça, el barrio más alto, se queda con el último sol.',
    },
    audio: true,
    body: [
      text(
        'La fila para el tranvía amarillo daba la vuelta a la plaza. Un jubilado que vendía castañas nos miró con lástima y señaló una escalera: “Son 180 pasos y no cobran”. Arriba había un mirador vacío, un quiosco y la ciudad entera bajando hacia el río. Esa es la regla para disfrutar Lisboa: cuando vea una fila, busque la escalera.',
      ),
      text(
        'Los azulejos, por ejemplo. El museo es magnífico, pero la mitad de la colección está, sin vidrio ni taquilla, en las estaciones del metro. Con un pasaje de un día se recorren diez de ellas, cada una confiada a un artista distinto desde los años cincuenta. La línea azul es la mejor; vaya después de las diez.',
      ),
      text(
        'Para comer, camine tres cuadras más allá del último menú con fotos. En Graça y Campo de Ourique hay tascas de ocho mesas donde el plato del día, sopa incluida, cuesta unos 40.000 pesos. El bacalao tiene mil recetas, según los portugueses, y todos los meseros conocen la única verdadera, que es la de su madre.',
      ),
      text(
        'El mejor paseo sale de un muelle al que casi nadie mira. Un transbordador cruza el Tajo en diez minutos y deja en Cacilhas, frente a bodegas abandonadas cubiertas de murales. Desde allí se ve Lisboa como la veían los marineros: lejos, clara y un poco inclinada.',
      ),
      text(
        'Los colombianos pueden entrar por 90 días sin visa, con pasaporte vigente, seguro y tiquete de regreso. Los meses amables son mayo, junio, septiembre y octubre. Los zapatos, de suela de goma: el empedrado blanco es precioso y, con llovizna, una pista de patinaje.',
      ),
    ],
  },
  {
    id: 3501309,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'Dormir en el desierto: tres noches bajo las dunas de Marruecos',
    summary:
      'Camellos, té y un frío inesperado. Cómo escoger un campamento que trate bien a los animales y a la gente.',
    hoursAgo: 172,
    authors: ['ines-albornett'],
    tags: ['Viajar', 'Marruecos', 'Desierto'],
    picture: {
      scene: 'desert',
      mood: 'dusk',
      variant: 108,
      alt: 'Dunas altas con sombras largas al final de la tarde',
      caption: 'La duna mayor de Merzouga supera los 150 metros.',
    },
    related: [3501308],
    body: [
      text(
        'Nadie avisa del silencio. El carro se va, el polvo se asienta y de pronto se oye el propio pulso. Estamos en el borde del Sahara, a nueve horas de Marrakech, en un campamento de seis tiendas donde Brahim, nacido en una familia nómada, calienta agua y aclara las expectativas: “El desierto no tiene nada. A eso vienen ustedes”.',
      ),
      text(
        'La oferta de campamentos se triplicó en diez años y no todos son iguales. Los baratos amontonan 60 personas con parlante; los de lujo instalan piscinas en una región que se queda sin agua. En el medio hay cooperativas familiares con baño seco, comida de huerta y tarifas desde 250.000 pesos por noche.',
      ),
      heading('Cuatro preguntas antes de reservar'),
      list(
        '¿Cuántas personas duermen en el campamento? Más de 20 son multitud.',
        '¿De dónde viene el agua y qué se hace con la basura?',
        '¿Los dromedarios descansan entre las once y las cuatro?',
        '¿Los guías son de la región y tienen contrato?',
      ),
      text(
        'De día se camina temprano, se duerme la siesta y se visita a los músicos de Khamlia, descendientes de esclavos traídos del sur, que tocan tambores de piel durante horas. De noche la temperatura cae de 34 a seis grados. El cielo está tan lleno que cuesta encontrar las constelaciones conocidas.',
      ),
      text(
        'La segunda noche, Brahim apagó la última lámpara y nos pidió subir a la duna descalzos. La arena estaba fría por encima y tibia por debajo, como si guardara el día. Arriba no se veía ninguna luz humana en todo el horizonte. Una viajera de Medellín preguntó qué había detrás. “Más”, contestó él.',
      ),
      text(
        'Los colombianos requieren visa, que se tramita por internet y tarda cerca de una semana. Evite el verano, cuando se superan los 45 grados. Y lleve un pañuelo largo: sirve de sombrero, bufanda, colador de arena y, la última mañana, para despedirse desde lejos sin que se note la cara.',
      ),
    ],
  },
  {
    id: 3501310,
    kind: 'article',
    section: 'vida/viajar',
    title: 'Maleta de diez kilos: la lista que de verdad funciona',
    summary: 'Siete días, tres climas y un solo equipaje de mano. Qué llevar, qué dejar y cómo doblarlo.',
    hoursAgo: 26,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Consejos', 'Equipaje'],
    picture: {
      scene: 'aeroplane-window',
      mood: 'day',
      variant: 109,
      alt: 'Vista de nubes desde la ventanilla de un avión',
    },
    body: [
      text(
        'La mayoría de los viajeros usa menos de la mitad de lo que empaca. Lo comprobó una azafata de Rionegro, Patricia Gil, que durante un año revisó su propia maleta al regreso y dejó en casa todo lo que volvía doblado. Hoy viaja con 8,6 kilos a cualquier parte y dicta talleres a los que la gente llega con maletas enormes y cara de culpa.',
      ),
      text(
        'Su método empieza por los zapatos, que son lo más pesado: dos pares, uno puesto. La ropa se escoge en tres colores que combinen entre sí, de modo que cinco camisas y tres pantalones den quince mudas. Y se lava a mitad de viaje, en el lavamanos, con jabón de barra.',
      ),
      list(
        'Cinco prendas de arriba, tres de abajo y una chaqueta impermeable.',
        'Seis juegos de ropa interior; uno en el bolso de mano.',
        'Neceser de menos de un litro, con cepillo, medicinas y fórmula médica.',
        'Cargador doble, adaptador y un cable, no cuatro.',
        'Una bolsa de tela vacía, para lo que inevitablemente se compra.',
      ),
      text(
        'Enrollar ahorra espacio en algodón y arruga el lino, que conviene doblar sobre papel de seda. Lo pesado va junto a las ruedas. Los líquidos, arriba, para sacarlos en el control. Fotografíe el contenido antes de cerrar: si la maleta se pierde, esa imagen <a href="/vida/viajar/vuelo-cancelado-lo-que-le-deben-y-como-reclamarlo-sin-perder-la-calma-3501311">agiliza el reclamo</a>.',
      ),
      text(
        'Para climas distintos, la clave son las capas. Una camiseta térmica, un saco delgado y la chaqueta impermeable protegen igual que un abrigo y ocupan la tercera parte. Lo más voluminoso se lleva puesto en el avión, aunque uno parezca listo para el polo en el aeropuerto de Cartagena.',
      ),
      text(
        'La última regla es la más difícil. Cuando haya terminado, saque tres cosas. “Si duda de cuáles, son las que empiezan por por si acaso”, dice Gil. En todos sus años de vuelo solo extrañó una que dejó por fuera: un paraguas, en Quibdó.',
      ),
    ],
  },
  {
    id: 3501311,
    kind: 'article',
    section: 'vida/viajar',
    title: 'Vuelo cancelado: lo que le deben y cómo reclamarlo sin perder la calma',
    summary:
      'Comida, hotel, reubicación o reembolso: los derechos cambian según las horas de espera. Guarde los recibos.',
    hoursAgo: 54,
    authors: ['catalina-rengifo'],
    tags: ['Viajar', 'Consumidor', 'Aeropuertos'],
    picture: {
      scene: 'aeroplane-window',
      mood: 'rain',
      variant: 110,
      alt: 'Ventanilla de avión con gotas de lluvia',
      caption: 'La lluvia y la niebla causan una de cada cuatro cancelaciones.',
    },
    audio: true,
    related: [3501310],
    body: [
      text(
        'El tablero cambió a rojo y 160 personas corrieron hacia el mismo mostrador. Fue la reacción equivocada. En una cancelación, el puesto en la fila importa menos que saber qué pedir, y casi todo se puede pedir desde el teléfono. Estas son las reglas generales en los vuelos que salen de Colombia.',
      ),
      heading('Según el reloj'),
      list(
        '<b>Entre una y tres horas de demora:</b> refrigerio y una llamada o mensaje.',
        '<b>Entre tres y cinco:</b> además, desayuno, almuerzo o comida según la hora.',
        '<b>Más de cinco, o cancelación:</b> compensación económica, y hotel con transporte si hay que pasar la noche.',
      ),
      text(
        'Si el vuelo se cancela, usted escoge: lo reubican en el siguiente con cupo o le devuelven el dinero del trayecto. No está obligado a aceptar un bono. La compensación económica no aplica cuando la causa es el clima o un cierre del aeropuerto, pero la comida y la información sí.',
      ),
      text(
        'Pida por escrito la razón de la demora, fotografíe el tablero y guarde los recibos de lo que tuvo que pagar. Presente el reclamo ante la aerolínea, que tiene 15 días hábiles para contestar, y si la respuesta no llega o no convence, ante la autoridad del transporte. El trámite es gratuito y no necesita abogado.',
      ),
      text(
        'En los vuelos internacionales pueden regir además las normas del país de salida, que a veces son más generosas. En los viajes con conexión, lo que cuenta es si los tramos se compraron juntos: si es así, la aerolínea responde por el segundo aunque lo haya perdido por culpa del primero. Si los compró por separado para ahorrar, la espera corre por su cuenta.',
      ),
      text(
        'Una lectora de Pereira, Diana Marcela Hoyos, recuperó así 1.240.000 pesos después de dormir en una silla. Su consejo no está en ningún reglamento: “Sea amable con la persona del mostrador. Es la única que está teniendo un día peor que el suyo”.',
      ),
    ],
  },
  {
    id: 3501312,
    kind: 'article',
    section: 'vida/viajar',
    title: 'Viajar sola después de los 60: ocho mujeres cuentan cómo empezaron',
    summary:
      'Reservan hostales, aprenden idiomas y no piden permiso. El segmento crece el doble que el turismo familiar.',
    hoursAgo: 96,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Adultos mayores', 'Mujeres'],
    picture: {
      scene: 'caribbean-coast',
      mood: 'dawn',
      variant: 111,
      alt: 'Costa con palmas y mar en calma al amanecer',
    },
    related: [3501310, 3501207],
    body: [
      text(
        'Ligia Manrique enterró a su esposo un martes y el viernes encontró el mapa. Era el de un viaje que habían aplazado 31 años. Lo hizo sola, a los 64, con <a href="/vida/viajar/maleta-de-diez-kilos-la-lista-que-de-verdad-funciona-3501310">una maleta prestada</a> y un cuaderno donde anotaba las palabras que no entendía. Lleva 19 países. “La primera noche lloré por miedo. La segunda, de la risa que me dio el miedo”, dice en su apartamento de Bucaramanga.',
      ),
      text(
        'Ella y otras siete mujeres de entre 61 y 78 años forman un grupo que se reúne cada mes a intercambiar rutas. No viajan juntas. Se prestan adaptadores, traducen menús y se llaman a una hora fija. Según las agencias, las mayores de 60 que viajan solas crecieron 26 por ciento en dos años, el doble que el turismo familiar.',
      ),
      heading('Lo que aprendieron'),
      list(
        'Llegar siempre de día y con la primera noche pagada.',
        'Dormir en hostales con habitación privada: hay conversación en el desayuno y puerta en la noche.',
        'Contratar un seguro que cubra enfermedades previas y leer la letra pequeña con lupa.',
        'Comer en la barra, donde una persona sola no ocupa una mesa sino un lugar.',
      ),
      text(
        'La mayor resistencia estuvo en casa. Los hijos de Teresa Lizarazo, de 72, le instalaron tres aplicaciones de ubicación. Ella las desactivó en Cusco y les mandó una postal: “Estoy donde dice el sello”. Hoy es la menor de sus nietas quien le pide consejos para hacer autostop, que ella niega por principio y conoce por experiencia.',
      ),
      text(
        'La salud se planea sin dramatismo. Todas llevan una hoja con sus medicinas en el idioma del país, dosis para diez días de más y el teléfono de un médico que las conoce. Esperanza Rueda, de 75, viajó con marcapasos a cuatro desiertos. En los aeropuertos muestra el carné, sonríe y se salta la fila. “Algún privilegio tenía que dar el corazón”, dice.',
      ),
      text(
        'Para el próximo año, el grupo planea algo nuevo: un viaje colectivo a la Alta Guajira. Hay una condición para inscribirse, haber viajado sola al menos una vez. “No es por exigentes”, aclara Manrique. “Es para que todas sepamos quedarnos calladas mirando”.',
      ),
    ],
  },
  {
    id: 3501313,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Salento sin multitudes: la hora secreta del valle de Cocora',
    summary:
      'Las palmas de cera se ven mejor cuando el último carro turístico ya bajó. Y hay otro valle, a 40 minutos, con diez veces más.',
    hoursAgo: 34,
    authors: ['luz-dary-echavarria'],
    tags: ['Viajar', 'Quindío', 'Eje Cafetero'],
    picture: {
      scene: 'coffee-farm',
      mood: 'dawn',
      variant: 112,
      alt: 'Cafetales y una casa campesina entre montañas al amanecer',
      caption: 'Las fincas del camino ofrecen desayuno desde las seis.',
    },
    audio: true,
    related: [3501314],
    body: [
      text(
        'A las once de la mañana, el valle de Cocora tiene más drones que colibríes. A las cinco y media de la tarde quedan 15 personas, una neblina que baja a ras del pasto y unas palmas de 50 metros que parecen dibujadas por un niño optimista. La diferencia es un tiquete de carro de regreso que se compra para el último turno y una linterna.',
      ),
      text(
        'El sendero circular tiene 12 kilómetros, siete puentes colgantes y, a mitad de camino, una casa donde sirven chocolate con queso mientras los colibríes pelean a la altura de la oreja. Hágalo en sentido contrario al de casi todos: se sube por el lado de la montaña y las palmas quedan para el final, como el postre.',
      ),
      text(
        'Quien quiera ver el bosque completo debe seguir hacia Toche, en el Tolima, por una carretera destapada que se hace en campero. Allí crecen unas 600.000 palmas de cera, la mayor concentración del mundo, entre fincas de papa y dos volcanes. No hay miradores con forma de mano. Hay una tienda, una banca y silencio.',
      ),
      text(
        'La palma tarda 80 años en empezar a crecer hacia arriba y vive unos dos siglos. Las que se ven en los potreros son viejas y no dejarán hijas, porque el ganado se come los retoños. Varias familias cercan lotes y siembran. Por 25.000 pesos, el visitante puede plantar una, con la promesa de que la conocerán sus bisnietos.',
      ),
      text(
        'Duerma en una finca cafetera y no en el parque de Salento, donde la música termina tarde. Las habitaciones cuestan desde 130.000 pesos con desayuno. La mejor época va de diciembre a febrero y de julio a agosto, aunque la niebla, que estropea las fotos, mejora los recuerdos.',
      ),
    ],
  },
  {
    id: 3501314,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Tres días en los llanos de Casanare, entre chigüiros y canciones de ordeño',
    summary:
      'Los hatos abren sus puertas a quien madrugue. Se ven anacondas, garzas y un cielo sin esquinas.',
    hoursAgo: 58,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Casanare', 'Fauna'],
    picture: {
      scene: 'plains-cattle',
      mood: 'dawn',
      variant: 113,
      alt: 'Ganado en una llanura inundada a la salida del sol',
      caption: 'En la época seca, los animales se reúnen alrededor de los últimos esteros.',
    },
    related: [3501313],
    body: [
      text(
        'El vaquero Eccehomo Barreto le canta a la vaca para que suelte la leche. No es una metáfora ni un espectáculo: si se calla, el animal se tensa y el balde queda a medias. La tonada, larga y sin rima, se oye a las cuatro de la mañana en un hato de Paz de Ariporo que hace cinco años recibe viajeros.',
      ),
      text(
        'El safari llanero se hace en un camión con sillas de madera. En una sola mañana contamos 300 chigüiros, cuatro babillas, un oso palmero y una anaconda de cinco metros que tomaba el sol con la serenidad de un pensionado. Los guías son los mismos peones, que distinguen 140 aves por el canto y, dicen, dos por el mal genio.',
      ),
      text(
        'Por la tarde el calor obliga a la hamaca. A las cinco se ensilla: incluso quien nunca haya montado puede ir al paso por la sabana, con el horizonte en redondo. De noche hay carne a la llanera, arpa, y una conversación que siempre termina en espantos. El Silbón, aseguran, no molesta a los turistas.',
      ),
      text(
        'La conservación resultó mejor negocio que el conflicto con la fauna. Antes se mataba al jaguar que bajaba por terneros; ahora, cada avistamiento paga el equivalente a tres. Doce hatos de la zona instalaron cámaras y reportan 29 felinos identificados por las manchas. Todos tienen nombre. El más fotografiado se llama Contador, porque aparece a fin de mes.',
      ),
      list(
        'Cuándo ir: de diciembre a abril, en la época seca.',
        'Cómo llegar: vuelo a Yopal y tres horas por carretera.',
        'Cuánto cuesta: desde 390.000 pesos por noche con comidas y recorridos.',
        'Qué llevar: manga larga, botas, binóculos y repelente sin perfume.',
      ),
      text(
        'La última madrugada pida permiso para ir al corral. Le prestarán un banco y una vaca paciente. Lo del balde se aprende en diez minutos. Lo de la canción toma más, pero Barreto ofrece consuelo: “Cante lo que sepa. A Mariposa le gustan los boleros”.',
      ),
    ],
  },
  {
    id: 3501315,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Providencia a pie: la isla que se recorre en un día y no se olvida',
    summary: 'Diecisiete kilómetros de carretera, un cerro y el tercer arrecife más grande del planeta.',
    hoursAgo: 82,
    authors: ['rafael-insignares'],
    tags: ['Viajar', 'Providencia', 'Caribe', 'Buceo'],
    picture: {
      scene: 'island-beach',
      mood: 'day',
      variant: 114,
      alt: 'Playa de arena clara con palmas y un bote de colores',
      caption: 'En la bahía Suroeste se corren carreras de caballos sobre la arena.',
    },
    audio: true,
    related: [3501302],
    body: [
      text(
        'La vuelta a Providencia tiene 17 kilómetros y se tarda lo que uno demore en saludar. En cada curva hay alguien en un porche, y aquí pasar de largo es una grosería. “Good morning, mi amor”, dice miss Olivia, de 80 años, en las tres lenguas de la isla al mismo tiempo. Desayunamos en su casa sin haberlo planeado.',
      ),
      text(
        'El mar tiene, según los vecinos, siete colores; los buzos afirman que son más. La barrera de coral, de 32 kilómetros, es la tercera del mundo, y a diez minutos en lancha de Aguadulce ya hay jardines a cinco metros de profundidad. Una inmersión con equipo cuesta unos 220.000 pesos. Con careta, casi nada y casi lo mismo.',
      ),
      text(
        'El segundo día suba a El Pico, 360 metros, por un sendero entre lagartijas azules y ceibas. Salga antes de las siete. Arriba se ve toda la isla, verde hasta la orilla, y las marcas de su historia más reciente: los techos nuevos, las palmas jóvenes, los troncos que el huracán dejó de pie. La gente habla de esa noche con calma y en voz baja.',
      ),
      text(
        'Se come lo que dio el mar. El rondón, un guiso de pescado, caracol, yuca y leche de coco, se hace en leña los domingos y alcanza para quien aparezca. Entre abril y julio, miles de cangrejos negros bajan del monte a desovar; la carretera se cierra de noche y los niños dirigen el tráfico con linternas.',
      ),
      text(
        'Se llega desde San Andrés, en avioneta de 20 minutos o en catamarán de tres horas, más barato y más movido. Hay unas 30 posadas nativas, desde 180.000 pesos. No hay grandes hoteles, por decisión de los raizales, ni semáforos, por falta de motivo. El efectivo escasea: lleve lo necesario y un poco más para repetir.',
      ),
    ],
  },
  {
    id: 3501316,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-nacionales'],
    title: 'Las Lajas, Ipiales y el cuy: un viaje al extremo sur',
    summary:
      'La basílica colgada del abismo es solo el comienzo. Alrededor hay lagunas, volcanes y los mejores helados de paila.',
    hoursAgo: 190,
    authors: ['natalia-ordosgoitia'],
    tags: ['Viajar', 'Nariño', 'Pueblos'],
    picture: {
      scene: 'mountain-road',
      mood: 'rain',
      variant: 115,
      alt: 'Carretera entre montañas verdes con lluvia fina',
      caption: 'La vía entre Pasto e Ipiales bordea el cañón del río Guáitara.',
    },
    body: [
      text(
        'La iglesia está donde no debería. Sale de la pared de un cañón, a 100 metros sobre el río Guáitara, y para terminarla hicieron falta casi 40 años y muchos albañiles sin vértigo. El santuario de Las Lajas, a siete kilómetros de Ipiales, recibe a 750.000 personas al año. La mayoría se toma la foto y se va. Es un error.',
      ),
      text(
        'Baje primero por el camino de las placas, miles de ellas, donde la gente agradece curaciones, grados y visas. Después cruce el puente y siga el sendero del río, por el que casi nadie camina. Desde allí, la basílica se ve completa y a la medida humana: más alta que la fe, decía un vendedor de velas, y más baja que la montaña.',
      ),
      text(
        'En Pasto, a dos horas, el carnaval no termina nunca en los talleres de barniz, una resina de la selva que se estira con los dientes hasta volverse una tela y se pega sobre madera. A media hora está la laguna de La Cocha, con casas de colores, truchas y una isla diminuta que es, entera, un bosque protegido.',
      ),
      text(
        'Sobre la comida conviene llegar con la mente abierta. El cuy asado se sirve con papas y ají de maní, sabe a algo entre el pollo y el conejo, y ofenderse no está bien visto. Para el postre, helado de paila: jugo de mora batido a mano en una olla de cobre que gira sobre hielo y sal. El heladero de la plaza lleva 41 años girando.',
      ),
      text(
        'Hay vuelos a Pasto e Ipiales, ambos con aterrizajes que despiertan devoción. Lleve abrigo, porque las noches bajan a cinco grados, y documento de identidad: el puente internacional queda a diez minutos y en Tulcán, del lado ecuatoriano, hay un cementerio con árboles podados en forma de ángeles que justifica el sello.',
      ),
    ],
  },
  {
    id: 3501317,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'Panamá en tránsito: qué hacer con ocho horas entre dos vuelos',
    summary: 'Un casco viejo, un canal y un ceviche caben en una escala. Con cronómetro.',
    hoursAgo: 146,
    authors: ['catalina-rengifo'],
    tags: ['Viajar', 'Panamá', 'Escalas'],
    picture: {
      scene: 'city-skyline',
      mood: 'dusk',
      variant: 116,
      alt: 'Rascacielos frente al mar al caer la tarde',
      caption: 'La cinta costera une el centro moderno con el barrio antiguo.',
    },
    related: [3501311],
    body: [
      text(
        'Hay dos clases de viajeros: los que duermen en una silla del aeropuerto con el morral amarrado a la pierna y los que salen. Para los segundos, Panamá es una ciudad agradecida. El aeropuerto queda a 25 minutos del centro, los colombianos no necesitan visa y ocho horas de escala alcanzan para cinco afuera, sin correr.',
      ),
      text(
        'Empiece por las esclusas de Miraflores, donde barcos del tamaño de un edificio acostado suben 16 metros con la paciencia de un ascensor viejo. Los horarios de paso cambian; consulte la tabla del día antes de tomar el taxi. Ver a un marinero saludar desde la baranda, mientras el barco flota a la altura de la tribuna, sigue siendo extraño y feliz.',
      ),
      text(
        'Luego vaya al Casco Antiguo. En 12 cuadras hay conventos en ruinas, balcones afrancesados y cafés donde el grano de las montañas de Chiriquí se sirve casi con cubiertos. La plaza de Francia tiene sombra, brisa y una placa que cuenta cuántos obreros murieron en el canal. Muchos habían nacido en el Caribe colombiano.',
      ),
      text(
        'Para comer, el mercado de mariscos. Los vasos de ceviche cuestan entre 12.000 y 20.000 pesos y se eligen por la cara del vendedor, método tan bueno como cualquiera. Si su conexión es corta, pida el de corvina y evite el picante: el asiento del medio no es lugar para el arrepentimiento.',
      ),
      list(
        'Con seis horas: solo el Casco Antiguo.',
        'Con ocho: canal, Casco y almuerzo.',
        'Con diez: añada la cinta costera en bicicleta.',
        'Regrese siempre tres horas antes del vuelo y guarde el pase de abordar en papel.',
      ),
      text(
        'El equipaje de bodega sigue solo hasta el destino, pero pregúntelo dos veces. Tenga la vacuna de fiebre amarilla y un comprobante de la conexión. Y ponga una alarma. El único peligro real de esta excursión es el segundo vaso de ceviche.',
      ),
    ],
  },
  {
    id: 3501318,
    kind: 'article',
    section: 'vida/viajar',
    alsoIn: ['vida/viajar-internacionales'],
    title: 'Kioto bajo la lluvia, o cómo perder un paraguas con elegancia',
    summary: 'Los templos se vacían, el musgo se enciende y los bares de ocho puestos abren la puerta.',
    hoursAgo: 198,
    authors: ['tomas-urrutegui'],
    tags: ['Viajar', 'Japón', 'Asia'],
    picture: {
      scene: 'park-trees',
      mood: 'rain',
      variant: 117,
      alt: 'Jardín de árboles con charcos bajo la lluvia',
      caption: 'Algunos jardines cobran menos los días de aguacero.',
    },
    audio: true,
    body: [
      text(
        'En la puerta del templo había un paragüero con 40 cerraduras diminutas. Dejé el mío, transparente y comprado en una tienda de esquina, y al salir encontré 39 idénticos. Un monje joven me ofreció una solución que no está en las guías: “Lleve cualquiera. Todos vuelven”. En Kioto, la lluvia es un servicio público.',
      ),
      text(
        'Los que tienen prisa se quedan en el hotel. Mejor. El jardín de piedras de Ryoan-ji, que un día de sol se mira por encima de los hombros, estaba casi solo. Con el agua, las 15 rocas se oscurecen y la grava brilla. Desde ningún punto se ven todas a la vez. Un señor llevaba una hora moviéndose de a diez centímetros para comprobarlo.',
      ),
      text(
        'Hay que reservar para entrar al templo de los musgos, y lo piden por carta. Antes de pasear se copia a pincel un texto budista que uno no entiende. Toma 40 minutos y obliga a bajar el pulso. Cuando por fin se abre la puerta, 120 especies de verde esperan afuera, y ya nadie levanta la voz.',
      ),
      text(
        'Por la noche, en la calle Pontocho, los bares son del tamaño de un ascensor. Hay un truco de cortesía: asome la cabeza, muestre con los dedos cuántos son y espere. Si hay lugar, le tocará beber con alguien. A nosotros nos tocó una profesora de geografía que sabía pronunciar Zipaquirá, cosa que demostró cuatro veces.',
      ),
      text(
        'El viaje desde Bogotá toma más de 24 horas, con una o dos escalas, y cuesta desde seis millones de pesos en temporada baja. Los colombianos deben tramitar visa, gratuita, con itinerario y extractos. La lluvia más constante cae entre junio y julio. Compre el paraguas allá. No intente traerlo: alguien lo está esperando.',
      ),
    ],
  },
]
