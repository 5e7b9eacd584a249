/*
 * Supplies the stories of the "vida" section as plain data, with no logic beyond the calls that
 * build their bodies. Each story pairs listing metadata (title, summary, picture, tags) with a
 * body assembled by the block helpers, whose calls run once, when the module is first imported.
 * Argument order inside those calls carries meaning: a note takes its title before its text, a
 * quote takes the words, then the speaker, then the role, and a list takes one argument per item.
 * Stories refer to one another by numeric id through their related arrays, while authors are given
 * as slugs, not display names.
 */
import { heading, list, note, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids must stay unique, since related points at them: 3501208 lists 3501207, which doesn't link
 * back, and 3501206 lists 3501304, which isn't in this array, so a lookup limited to these entries
 * would miss it. That id also ends an href inside the same story's body, so change both together.
 * Entries run by id, not by age: hoursAgo goes 7, 36, 11, so newest-first output needs a sort.
 * Only the video entry sets videoSeconds (195 is 3 min 15 s); audio, mood, caption and related may
 * be absent. Some strings hold inline HTML, so keep their tags balanced.
 */
export const vidaStories: Story[] = [
  {
    id: 3501201,
    kind: 'article',
    section: 'vida/ciencia',
    title: 'El cielo del desierto de la Tatacoa tendrá el primer gran telescopio público del país',
    summary:
      'El espejo, de 1,6 metros, viajó 19 días por carretera y río. Los colegios podrán reservar una hora de observación por internet.',
    hoursAgo: 7,
    authors: ['diego-sanclemente'],
    tags: ['Astronomía', 'Huila', 'Tatacoa'],
    picture: {
      scene: 'telescope-night',
      mood: 'night',
      variant: 80,
      alt: 'Un telescopio apunta a un cielo lleno de estrellas',
      caption: 'En la Tatacoa hay cerca de 160 noches despejadas al año.',
    },
    audio: true,
    related: [3501202, 3501209],
    body: [
      text(
        'Cabía por seis centímetros en el puente de Natagaima. El espejo de 1,6 metros que será el corazón del nuevo observatorio de la Tatacoa llegó a Villavieja, Huila, después de 19 días de viaje, escoltado por dos motos y 30 niños en bicicleta. Cuando entre en servicio, dentro de siete meses, será el telescopio público más grande del país.',
      ),
      text(
        'El desierto ofrece lo que las ciudades perdieron: oscuridad. Está cerca de la línea ecuatorial, desde donde se ven las constelaciones de los dos hemisferios, y tiene unas 160 noches despejadas al año. “Un astrónomo del norte nunca ve la Cruz del Sur y uno del sur nunca ve la Osa Menor. Aquí basta con girar la silla”, dice la astrofísica Natalia Perdomo, directora científica del proyecto.',
      ),
      text(
        'El instrumento buscará asteroides cercanos a la Tierra y medirá la luz de estrellas variables, dos tareas que exigen paciencia más que tamaño. El 40 por ciento del tiempo será para 26 grupos de investigación; otro tanto, para colegios, que podrán mover el telescopio por internet durante una hora. El resto se reservará a visitantes.',
      ),
      heading('Apagar para ver'),
      text(
        'La condición era proteger la noche. Villavieja cambió 640 bombillas por lámparas cálidas que iluminan solo hacia abajo y los hoteles apagan sus avisos a las nueve. El municipio ahorró 31 por ciento en alumbrado y, de paso, volvieron las luciérnagas a la quebrada. Los ganaderos, que al principio protestaron, piden ahora lo mismo para las veredas.',
      ),
      text(
        'La obra cuesta 38.000 millones de pesos, financiados por la región y cuatro universidades. Falta terminar la cúpula y una línea de fibra óptica de 22 kilómetros. Mientras tanto, los 14 guías locales, antiguos pastores de chivos en su mayoría, estudian para la certificación. El examen final se hace a medianoche y sin linterna.',
      ),
    ],
  },
  {
    id: 3501202,
    kind: 'article',
    section: 'vida/ciencia',
    title: 'Hallan en Villa de Leyva el cuello completo de un reptil marino de 118 millones de años',
    summary:
      'El fósil conserva 32 vértebras en su lugar y restos de la última comida. Lo encontró una campesina que araba para sembrar arveja.',
    hoursAgo: 36,
    authors: ['diego-sanclemente'],
    tags: ['Paleontología', 'Villa de Leyva', 'Fósiles'],
    picture: {
      scene: 'fossil-dig',
      variant: 81,
      alt: 'Una excavación con el esqueleto de un reptil parcialmente descubierto',
      caption: 'El bloque de roca pesa 1.900 kilos y se trasladará en una sola pieza.',
    },
    related: [3501201],
    audio: true,
    body: [
      text(
        'Blanca Cecilia Monroy pensó que el arado había pegado con una tubería. Era una vértebra. Detrás de esa había otras 31, una tras otra, como cuentas: el cuello casi completo de un plesiosaurio que nadó hace 118 millones de años sobre lo que hoy es su cultivo de arveja, a siete kilómetros de Villa de Leyva.',
      ),
      text(
        'Los paleontólogos trabajaron 11 semanas bajo un toldo. Lo extraordinario no es el tamaño, pues el animal medía unos seis metros, sino el orden: los huesos están articulados, con parte del cráneo y, a la altura del vientre, un puñado de escamas y anzuelos de calamar. “Es raro saber de qué murió alguien. Saber qué almorzó es un lujo”, dice el investigador Rodrigo Acero.',
      ),
      text(
        'En el Cretácico, esta parte de Boyacá era el fondo de un mar tibio. El barro sin oxígeno cubrió pronto a los animales muertos y los protegió de los carroñeros. De la misma formación han salido tortugas con huevos, ictiosaurios y miles de amonitas, que aquí adornan fachadas y sirven para trancar puertas.',
      ),
      text(
        'Para las maestras de la vereda, el hallazgo ha sido un regalo. Los niños de la escuela ayudaron a cernir la tierra con coladores de cocina y encontraron 14 dientes que los expertos habían pasado por alto. Cada uno quedó registrado con el nombre de quien lo vio primero. El más afortunado, Duván, de ocho años, firma ahora sus tareas como “paleontólogo y arquero”.',
      ),
      text(
        'La pieza se quedará en la región. La familia Monroy cedió el terreno de la excavación y pidió dos cosas: que la especie, si resulta nueva, lleve el nombre de la vereda, y que le repusieran los dos surcos de arveja. El museo local construye una sala para exhibir el bloque tal como apareció.',
      ),
      note(
        'Si encuentra un fósil',
        'No lo limpie ni lo mueva. Tome una foto con una moneda al lado, anote el lugar y avise al museo o a la alcaldía. Los fósiles son <b>patrimonio de la Nación</b> y no se pueden vender.',
      ),
    ],
  },
  {
    id: 3501203,
    kind: 'article',
    section: 'vida/educacion',
    title: 'El colegio donde las matemáticas se aprenden en la tienda',
    summary:
      'En Ciénaga, Magdalena, los niños llevan las cuentas de un negocio real. Sus resultados subieron 24 puntos en tres años.',
    hoursAgo: 11,
    authors: ['natalia-ordosgoitia'],
    tags: ['Educación', 'Matemáticas', 'Magdalena'],
    picture: {
      scene: 'classroom',
      variant: 82,
      alt: 'Un salón de clase con pupitres y un tablero escrito',
      caption: 'La tienda escolar vende 140.000 pesos diarios, casi todo en fruta.',
    },
    audio: true,
    related: [3501204],
    body: [
      text(
        'El examen final de cuarto grado consiste en cuadrar la caja. En la escuela rural Sevillano, en Ciénaga, Magdalena, 212 niños administran desde hace tres años una tienda de verdad, con proveedores, inventario y deudas. Los de segundo cuentan bananos; los de quinto calculan si conviene comprar la caja de mangos con descuento o que no se madure toda al tiempo.',
      ),
      text(
        'La idea fue de la profesora Leidis Manjarrés, que se cansó de un libro en el que los trenes salían de ciudades donde no hay tren. “Yo preguntaba por fracciones y se dormían. Pregunté cuánto le toca a cada uno si vendemos la torta en octavos y casi se pelean”, cuenta. En la última prueba regional de matemáticas, la escuela subió 24 puntos y superó el promedio urbano del departamento.',
      ),
      text(
        'Los errores son parte del programa. Una semana fiaron de más, el balance dio en rojo y hubo que cerrar dos días para estudiar qué era un interés. En otra, un grupo descubrió que el yogur perdía dinero y propuso cambiarlo por patilla picada. El acta de esa reunión, con firmas en crayón, cuelga enmarcada en la rectoría.',
      ),
      text(
        'Las ganancias, unos 900.000 pesos al mes, se reparten por votación. Han comprado balones, un ventilador y el arreglo de la bicicleta de un compañero que vive a nueve kilómetros. Un grupo de evaluación de una universidad de Santa Marta acompaña la experiencia para saber cuánto del avance se debe a la tienda y cuánto a una maestra que no se rinde.',
      ),
      text(
        'Dieciocho escuelas del Magdalena y La Guajira empezarán con el modelo el próximo semestre. Manjarrés les mandó una guía de 30 páginas y una advertencia: los papás también van a querer trabajar en la tienda.',
      ),
    ],
  },
  {
    id: 3501204,
    kind: 'article',
    section: 'vida/educacion',
    title: 'Una de cada tres carreras cambió su nombre; casi ninguna cambió sus clases',
    summary:
      'Un estudio de 1.900 programas universitarios encontró mucha “innovación” en los títulos y poca en los planes de estudio.',
    hoursAgo: 75,
    authors: ['nicolas-arzuaga'],
    tags: ['Universidades', 'Datos', 'Empleo'],
    picture: {
      scene: 'university',
      variant: 83,
      alt: 'Edificio universitario con columnas y estudiantes en las escaleras',
    },
    related: [3501203],
    body: [
      text(
        'Ingeniería de Sistemas pasó a llamarse Ingeniería de Sistemas Inteligentes. Administración, Gestión Estratégica de la Innovación. Al comparar los planes de estudio de 1.900 programas durante ocho años, un grupo de economistas encontró que el 34 por ciento había cambiado de nombre y que, entre esos, apenas uno de cada nueve modificó más de la quinta parte de sus materias.',
      ),
      text(
        'El rebautizo funciona en la taquilla. Los programas con palabras como “digital”, “global” o “creativo” aumentaron sus inscritos en 17 por ciento durante el primer año y subieron la matrícula un 9 por ciento en promedio. Al quinto año, el salario de sus egresados era igual al de quienes estudiaron lo mismo con el nombre viejo.',
      ),
      text(
        'Los investigadores hablaron además con 240 estudiantes. Casi la mitad dijo que el nombre influyó mucho en su elección y uno de cada cuatro confesó que no sabía explicarlo en una entrevista de trabajo. “Me preguntaron qué hace un gestor de ecosistemas digitales y contesté que por eso había estudiado, para averiguarlo”, recuerda Lina Parra, egresada de Cali.',
      ),
      text(
        'Hay excepciones. Las carreras técnicas de energía, las de enfermería y varias licenciaturas sí transformaron sus contenidos, con más práctica y menos memoria, y sus estudiantes desertan menos. Comparten un rasgo: el cambio lo discutieron con empleadores y egresados antes de llamar al diseñador del folleto.',
      ),
      heading('Qué mirar antes de matricularse'),
      list(
        'Compare el plan de estudios con el de hace cinco años; debe estar publicado.',
        'Pregunte cuántas horas de práctica son obligatorias y dónde se hacen.',
        'Averigüe qué porcentaje de los que empiezan se gradúa. El promedio nacional es de 48 por ciento.',
        'Hable con dos egresados que no aparezcan en la publicidad.',
      ),
      text(
        'Las universidades respondieron que el nombre ayuda a explicar oficios nuevos a los jóvenes. Los autores no lo niegan. Solo proponen una regla sencilla: que nadie pueda cambiar el letrero de la puerta sin mostrar qué cambió en el salón.',
      ),
    ],
  },
  {
    id: 3501205,
    kind: 'article',
    section: 'vida/medio-ambiente',
    title: 'El río Bogotá respira 14 kilómetros más: volvieron los peces a la cuenca alta',
    summary:
      'Un censo encontró capitán de la sabana en tramos donde no se veía desde 1987. Aguas abajo, el panorama sigue siendo crítico.',
    hoursAgo: 20,
    authors: ['hernan-cubides'],
    tags: ['Río Bogotá', 'Agua', 'Biodiversidad'],
    picture: {
      scene: 'river-boat',
      mood: 'day',
      variant: 84,
      alt: 'Un río tranquilo entre árboles con una lancha pequeña',
      caption: 'Los biólogos recorrieron 61 kilómetros con redes y trampas de luz.',
    },
    audio: true,
    related: [3501206],
    body: [
      text(
        'Era del largo de una mano, bigotudo y estaba furioso. Los biólogos lo midieron en 40 segundos y lo devolvieron al agua. Ese pez capitán, capturado en Suesca, es el primero que se registra en ese tramo del río Bogotá desde 1987, y con él aparecieron otros 57 en un censo que extendió en 14 kilómetros la zona donde hay vida.',
      ),
      text(
        'La mejoría tiene explicación en las cifras de oxígeno: pasaron de 2,1 a 5,8 miligramos por litro en seis años, por encima del mínimo que necesita la mayoría de los peces. Lo atribuyen a dos plantas de tratamiento municipales, al control de 90 curtiembres y a la siembra de 120.000 árboles en las orillas.',
      ),
      text(
        '“No es un río recuperado, es un paciente que salió de cuidados intensivos y al que le falta casi todo el cuerpo”, dice la ecóloga Lucía Chaves. Al cruzar la ciudad, el agua recibe la descarga de ocho millones de personas y el oxígeno vuelve a cero. De los 380 kilómetros del cauce, apenas 75 tienen hoy condiciones para la vida.',
      ),
      text(
        'La siguiente prueba es la ampliación de la planta que debe limpiar las aguas del sur y el occidente de la capital, prevista para dentro de cinco años. Hasta entonces, los expertos piden cuidar lo ganado: en época seca, un solo vertimiento ilegal puede matar en una noche lo que tardó seis años en volver.',
      ),
      text(
        'En Suesca, entretanto, un grupo de vecinos se turna para vigilar. Los mayores recuerdan cuando el capitán se comía frito en las fiestas. Los niños lo pintaron en el muro de la escuela, con una capa de superhéroe y, por si acaso, un letrero: “No se pesca”.',
      ),
    ],
  },
  {
    id: 3501206,
    kind: 'video',
    section: 'vida/medio-ambiente',
    title: 'Las ballenas llegaron antes: así se oye el Pacífico en esta temporada',
    summary:
      'Micrófonos a 30 metros de profundidad registraron el canto de las yubartas tres semanas antes de lo habitual.',
    hoursAgo: 49,
    authors: ['wilmer-palomeque'],
    tags: ['Ballenas', 'Pacífico', 'Clima'],
    videoSeconds: 195,
    picture: {
      scene: 'whale',
      mood: 'dawn',
      variant: 85,
      alt: 'La cola de una ballena sobresale del mar al amanecer',
      caption: 'Una hembra y su cría frente a Bahía Solano.',
    },
    audio: true,
    related: [3501205, 3501304],
    body: [
      text(
        'Primero se oye un quejido largo, luego algo parecido a una puerta vieja y después una escala que sube y se corta. Es el canto de un macho de yubarta grabado frente a Bahía Solano, Chocó, tres semanas antes de la fecha en que solían llegar. El video reúne los mejores momentos de 212 horas de sonido.',
      ),
      text(
        'Las ballenas jorobadas viajan unos 8.000 kilómetros desde la Antártida para reproducirse en aguas cálidas. Cada año pasan por <a href="/vida/viajar/nuqui-donde-la-selva-llega-hasta-la-toalla-3501304">el Pacífico colombiano</a> alrededor de 3.500. Los investigadores creen que el adelanto se debe a cambios en el alimento: si el krill se reduce pronto, ellas se ponen en camino.',
      ),
      text(
        'El canto también delata el ruido humano. Cuando se acerca una lancha con dos motores, los machos callan o repiten la misma frase más alto. Por eso, los boteros de cuatro comunidades acordaron mantenerse a 200 metros, apagar un motor y quedarse como máximo 20 minutos con cada grupo.',
      ),
      text(
        'La comunidad aprovecha el ruido, o mejor, la falta de él. Las mujeres de El Valle venden un paseo sin lancha: se camina hasta un acantilado, se baja el micrófono con una cuerda y se escucha desde la piedra. Cuesta la mitad y no molesta a nadie. La espera promedio hasta el primer canto, en plena temporada, es de 11 minutos.',
      ),
      text(
        '“El turista quiere el salto. Nosotros le enseñamos a oír”, dice el guía Harlinton Bermúdez, que baja un hidrófono por la borda y reparte audífonos. La mejor hora es la primera de la mañana, con mar plano y el motor en silencio.',
      ),
    ],
  },
  {
    id: 3501207,
    kind: 'article',
    section: 'vida/mujeres',
    title: 'Las mujeres que manejan las máquinas amarillas',
    summary:
      'Son el 6 por ciento de los operadores de maquinaria pesada, el doble que hace cinco años. Cuestan menos en reparaciones.',
    hoursAgo: 62,
    authors: ['paola-tibaquira'],
    tags: ['Mujeres', 'Trabajo', 'Construcción'],
    picture: {
      scene: 'construction-cranes',
      variant: 86,
      alt: 'Grúas y una excavadora en una obra bajo un cielo despejado',
      caption: 'Una retroexcavadora como la de Sandra pesa 22 toneladas.',
    },
    audio: true,
    body: [
      text(
        'Sandra Milena Tovar mide un metro cincuenta y cuatro y mueve 22 toneladas con dos dedos. En la variante de la vía que se construye cerca de Villeta, su retroexcavadora se reconoce desde lejos: es la única sin abolladuras. “Los compañeros decían que yo manejaba muy suave. Después vieron la cuenta del taller”, cuenta a la hora del almuerzo.',
      ),
      text(
        'El gremio de la construcción calcula que unas 2.300 mujeres operan hoy maquinaria pesada en el país, el 6 por ciento del total y el doble que hace cinco años. En un seguimiento a 14 obras, los equipos a cargo de mujeres gastaron 11 por ciento menos en combustible y 19 por ciento menos en repuestos.',
      ),
      text(
        'Llegar a la cabina no es fácil. El curso exige 400 horas de práctica, que los contratistas suelen dar a conocidos, y muchas obras no tienen baño ni vestier para ellas. Tovar, que antes vendía tintos en el mismo campamento, aprendió de noche con un operador jubilado que le cobró en empanadas.',
      ),
      text(
        'Tres cooperativas abrieron este año cursos nocturnos con guardería y simulador, un aparato que reproduce los pedales y el peligro sin derrumbar nada. De las 140 inscritas terminaron 126, y 97 ya trabajan. Los contratistas que las recibieron deben cumplir una lista corta: baño con seguro, botas de su talla y que nadie les pida hacer el tinto.',
      ),
      quote(
        'La máquina no sabe quién la maneja. Los que sabían eran los demás.',
        'Sandra Milena Tovar',
        'Operadora',
      ),
      text(
        'El salario es la otra razón: ronda los tres millones y medio de pesos, más del doble de lo que ganaba con los termos. Con eso paga la universidad de su hija mayor, que estudia topografía. Hace un mes coincidieron en la obra. La hija marcó la línea con estacas, la madre abrió la zanja y ninguna de las dos se torció.',
      ),
    ],
  },
  {
    id: 3501208,
    kind: 'article',
    section: 'vida/religion',
    title: 'Tres credos, una cocina: el comedor interreligioso que sirve 600 almuerzos en Maicao',
    summary:
      'Musulmanes, católicos y evangélicos se turnan los fogones. La regla es una sola: nadie predica mientras alguien come.',
    hoursAgo: 118,
    authors: ['rafael-insignares'],
    tags: ['Religión', 'La Guajira', 'Solidaridad'],
    picture: {
      scene: 'kitchen-table',
      mood: 'dawn',
      variant: 87,
      alt: 'Una mesa larga con platos y ollas a primera hora del día',
    },
    related: [3501207],
    body: [
      text(
        'El arroz lo pone la mezquita, las lentejas la parroquia y el agua un pastor que tiene camión. En un galpón de Maicao, La Guajira, tres comunidades religiosas sirven 600 almuerzos diarios a migrantes, niños wayuu y vendedores del mercado. Empezaron hace cuatro años por separado, en la misma cuadra, y cocinaban todas demasiado poco.',
      ),
      text(
        'Fue la cocinera, Zulay Iguarán, quien los juntó. Llevaba una olla vacía de puerta en puerta y les dijo a los tres lo mismo: los otros dos ya aceptaron. “Fue mentira durante media hora”, admite. Hoy existe un comité que se reúne los lunes, reparte turnos y decide el menú, que no lleva cerdo y los viernes tampoco carne.',
      ),
      text(
        'No todo ha sido armonía. Hubo una discusión de semanas por un mural y otra, más seria, cuando alguien propuso separar a los comensales por nacionalidad. Ganó la mesa larga. El imán Yusef Darwiche, que llegó de niño a La Guajira, recuerda la frase con que la zanjó una feligresa católica: “Si Dios los quisiera separados, no les habría dado la misma hambre”.',
      ),
      text(
        'Las fechas sagradas se volvieron una ventaja. En el mes de ayuno musulmán cocinan los cristianos; en la Semana Santa, los musulmanes. Durante las dos épocas, el comedor abre además a la caída del sol, con dátiles y chicha de maíz. A la entrada hay un letrero escrito en español, árabe y wayuunaiki: “Aquí no se pregunta”.',
      ),
      text(
        'Los voluntarios son 85. Entre ellos hay un sastre palestino, tres catequistas, una exboxeadora y un grupo de estudiantes que cambió las horas obligatorias de servicio por turnos de lavaplatos. Varios terminaron el bachillerato y siguen yendo. Los domingos, después de limpiar, se quedan a jugar dominó. Ahí sí, reconocen, cada quien le reza al suyo.',
      ),
      text(
        'El costo de cada plato es de 4.100 pesos. El 70 por ciento viene de donaciones de comerciantes y el resto de una rifa mensual. No reciben dinero de campañas políticas, aunque se lo han ofrecido: en ese punto, dicen, los tres credos tuvieron su acuerdo más rápido.',
      ),
    ],
  },
  {
    id: 3501209,
    kind: 'article',
    section: 'vida/ciencia',
    title: 'Un satélite del tamaño de una caja de zapatos vigilará los páramos',
    summary:
      'Lo construyeron 31 estudiantes de Manizales. Medirá la humedad de la turba dos veces al día para anticipar incendios.',
    hoursAgo: 150,
    authors: ['diego-sanclemente'],
    tags: ['Espacio', 'Páramos', 'Manizales'],
    picture: {
      scene: 'satellite',
      mood: 'night',
      variant: 88,
      alt: 'Un satélite pequeño con paneles solares sobre la Tierra',
      caption: 'El aparato pesa 5,4 kilos y orbita a 520 kilómetros de altura.',
    },
    related: [3501201],
    body: [
      text(
        'Durante tres años vivió en un laboratorio de Manizales, cubierto con una bolsa antiestática y un tapete tejido por la abuela de una ingeniera. Ahora da una vuelta a la Tierra cada 95 minutos. El satélite <i>Frailejón-1</i>, hecho por 31 estudiantes, envió su primera señal: una temperatura de batería, 17 grados, que el equipo celebró como un gol.',
      ),
      text(
        'Su tarea es mirar lo que se ve poco desde arriba. Una cámara de infrarrojo y un sensor de microondas calcularán dos veces al día la humedad del suelo en 36 complejos de páramo. Cuando la turba baja de cierto nivel, una colilla basta para encender un fuego que arde bajo tierra durante semanas.',
      ),
      text(
        'Los datos llegarán en menos de una hora a los cuerpos de bomberos y serán abiertos. En las pruebas con imágenes antiguas, el modelo anticipó con seis días 19 de los 24 incendios ocurridos en la cordillera Central. También dio ocho falsas alarmas, que los estudiantes esperan reducir con mediciones de guardaparques.',
      ),
      text(
        'El nombre lo escogieron los niños de una escuela de Murillo, Tolima, donde se instaló una antena auxiliar. Cada pasada del satélite sobre el pueblo dura nueve minutos y los alumnos de sexto se turnan para recibirla. Anotan la temperatura, la carga y, por iniciativa propia, si el cielo está despejado. Ese último dato resultó tan útil que ahora lo piden los ingenieros.',
      ),
      text(
        'El proyecto costó 2.100 millones de pesos, una fracción de lo que vale un satélite comercial, porque usa piezas de teléfonos y un diseño abierto. Tendrá una vida útil de unos tres años y luego se quemará en la atmósfera. El tapete de la abuela quedó en tierra. Lo tiene puesto, por cábala, la antena de control.',
      ),
    ],
  },
  {
    id: 3501210,
    kind: 'article',
    section: 'vida/mascotas',
    title: 'Antes de adoptar, haga estas siete cuentas',
    summary:
      'Un perro mediano cuesta unos 290.000 pesos al mes y vive 13 años. Los refugios explican cómo elegir sin arrepentirse.',
    hoursAgo: 24,
    authors: ['natalia-ordosgoitia'],
    tags: ['Mascotas', 'Adopción', 'Perros', 'Gatos'],
    picture: {
      scene: 'dog-and-cat',
      variant: 89,
      alt: 'Un perro y un gato sentados juntos',
      caption: 'Uno de cada cinco animales adoptados regresa al refugio en el primer año.',
    },
    body: [
      text(
        'Bruno volvió tres veces al refugio. No mordía ni ladraba; era, dijeron sus adoptantes, “más perro de lo que esperábamos”. Una red de 48 albergues calcula que el 21 por ciento de los animales entregados regresa antes de un año y que casi siempre la razón se podía prever con lápiz y papel.',
      ),
      text(
        'Las cuentas que siguen las prepararon veterinarios, entrenadores y familias que ya pasaron por la experiencia. No buscan desanimar a nadie: quien las hace antes de adoptar, dicen los refugios, devuelve al animal cuatro veces menos.',
      ),
      list(
        '<b>Dinero.</b> Un perro mediano gasta unos 290.000 pesos mensuales; un gato, 180.000. Sume una urgencia al año.',
        '<b>Horas.</b> Un cachorro no debería pasar más de cuatro solo. Un adulto, hasta ocho.',
        '<b>Años.</b> Un gato de apartamento puede vivir 18. ¿Dónde estará usted?',
        '<b>Espacio.</b> Importa menos el área que los paseos: tres al día, llueva o no.',
        '<b>Vecinos.</b> Lea el reglamento del edificio antes, no después.',
        '<b>Alergias.</b> Pase dos tardes en el refugio con el animal en las piernas.',
        '<b>Vacaciones.</b> Tenga el nombre de quien lo cuidará. Si no se le ocurre nadie, espere.',
      ),
      text(
        'La veterinaria Johanna Leguizamón, que coordina adopciones en Soacha, recomienda fijarse en los adultos. “La gente pide cachorros porque quiere ver crecer algo. Con uno de cinco años usted ya sabe con quién va a vivir”, explica. Los perros mayores y los gatos negros esperan el doble de tiempo.',
      ),
      text(
        'La primera semana conviene que sea aburrida: sin visitas, con la misma comida del refugio y un rincón tranquilo. A los tres días el animal empieza a explorar, a las tres semanas entiende las rutinas y a los tres meses se siente en casa. La mayoría de las devoluciones ocurre antes de los veinte días.',
      ),
      text(
        'Bruno, por cierto, encontró puesto en una vulcanizadora de Kennedy. Duerme entre llantas, recibe a los clientes y sale a caminar con el turno de la noche. Resultó ser justo el perro que esperaban.',
      ),
    ],
  },
]
