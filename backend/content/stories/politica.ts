/*
 * Supplies the politics stories as one array literal, built once when the module loads and
 * exported for other modules to read. Each entry pairs metadata with a body, an ordered run of
 * blocks made by the helpers imported here, so the order of the calls is the order of the blocks.
 * The name picture has two roles: as a property key it holds a story's own image, while as a
 * function call inside a body it makes an image block between paragraphs. Stories refer to one
 * another by numeric id in related and by full path in links written inside the text strings.
 */
import { heading, list, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Every section here is 'politica' or a path below it; alsoIn adds further sections, some outside
 * politics. Ids are unique in this array and repeated elsewhere: related holds them, including ids
 * not defined here, and inline links end in them. The link to 3500010 is '/politica/', then the
 * title in lower case with hyphens and no accents, then '-3500010', so changing that title or id
 * leaves the written link out of step. hoursAgo is a relative age that may be fractional (0.4 is
 * 24 minutes), and entries are not sorted by it: 3.2, 18 and 6.5 follow one another.
 */
export const politicaStories: Story[] = [
  {
    id: 3500001,
    kind: 'article',
    section: 'politica/congreso',
    title: 'Cámara aprueba la ley de acueductos rurales tras once horas de debate',
    summary:
      'El proyecto reconoce a 14.000 juntas de vecinos que llevan agua a cuatro millones de personas. Le falta un debate en el Senado.',
    hoursAgo: 0.4,
    authors: ['mariela-oquendo'],
    tags: ['Congreso', 'Agua', 'Campo'],
    picture: {
      scene: 'congress-chamber',
      mood: 'day',
      variant: 1,
      alt: 'Salón de sesiones del Congreso con las curules llenas y un tablero de votación encendido',
      caption: 'La plenaria votó el articulado en cuatro bloques.',
    },
    audio: true,
    related: [3500006, 3500010, 3500302],
    body: [
      text(
        'Con 118 votos a favor y 23 en contra, la Cámara de Representantes aprobó en tercer debate la ley de acueductos comunitarios, una norma que las juntas de agua de veredas y barrios periféricos piden desde hace casi veinte años. La sesión empezó con retraso, tuvo dos recesos por falta de quórum y terminó con aplausos en las barras, donde esperaban delegados de 42 municipios.',
      ),
      text(
        'El proyecto crea una categoría legal propia para las organizaciones sin ánimo de lucro que captan, tratan y reparten agua con trabajo de sus propios usuarios. Hoy, una junta de 80 familias debe presentar los mismos informes que una empresa con un millón de clientes. Por eso, según los ponentes, seis de cada diez funcionan sin concesión y se arriesgan a multas que superan su presupuesto de un año.',
      ),
      text(
        '“Esta ley no regala nada: deja de castigar a quien ya hace el trabajo”, dijo la ponente, Nubia Carreño Tabares, representante por Boyacá. La oposición pidió sin éxito que los informes de calidad del agua siguieran siendo trimestrales. Quedó una fórmula intermedia: análisis cada cuatro meses, pagados por los departamentos cuando la junta tenga menos de 500 suscriptores.',
      ),
      heading('Lo que cambia'),
      list(
        'Las juntas podrán recibir subsidios directos, sin pasar por una empresa municipal.',
        'La concesión de agua durará veinte años y se tramitará en una sola ventanilla.',
        'Cada departamento tendrá un equipo técnico de apoyo, con al menos un ingeniero por cada 60 acueductos.',
      ),
      text(
        'El Ministerio de Hacienda calculó el costo en 310.000 millones de pesos en cuatro años y avaló el texto con una condición: que la mitad salga de las regalías de cada departamento. Ese punto puede complicar el último debate, porque varios senadores de regiones productoras de petróleo sostienen que esos recursos <a href="/politica/una-votacion-de-madrugada-deja-en-el-aire-el-reparto-de-las-regalias-3500010">ya están comprometidos</a>.',
      ),
      text(
        'En las barras, Aurelio Pinchao, fontanero de una vereda de Pasto, escuchó la votación con un cuaderno en el que apunta desde 1997 los daños de la tubería. “Son 212”, contó. “El último lo arreglamos el domingo, entre nueve, con una olla de sancocho”. Su junta cobra 6.000 pesos al mes por familia y, dijo, tiene menos morosos que la empresa de la ciudad.',
      ),
      text(
        'El Senado tiene seis semanas para discutir el proyecto antes de que termine la legislatura. Si lo modifica, habrá que conciliar los dos textos; si se agota el plazo, la ley se hunde y el trámite vuelve a empezar. La presidencia de la Comisión Quinta se comprometió a ponerlo de primero en el orden del día.',
      ),
    ],
  },
  {
    id: 3500002,
    kind: 'article',
    section: 'politica/gobierno',
    alsoIn: ['colombia'],
    title: 'Gobierno pagará a las comunidades por mantener 9.000 kilómetros de trochas',
    summary:
      'Las juntas de acción comunal recibirán contratos de hasta 180 millones de pesos. Los ingenieros piden vigilancia y los alcaldes, maquinaria.',
    hoursAgo: 3.2,
    authors: ['julian-barrientos'],
    tags: ['Vías terciarias', 'Gobierno', 'Campo'],
    picture: {
      scene: 'plains-cattle',
      mood: 'day',
      variant: 1,
      alt: 'Un hombre a caballo entre el ganado, en una sabana sin carreteras',
      caption: 'El 68 por ciento de las vías veredales está en mal estado, según el inventario oficial.',
    },
    related: [3500101, 3500308],
    body: [
      text(
        'El Ministerio de Transporte presentó un programa para que las propias comunidades se encarguen del mantenimiento de 9.000 kilómetros de vías veredales, los caminos por los que sale la mayor parte de los alimentos del país. Las juntas de acción comunal firmarán contratos anuales para limpiar cunetas, tapar huecos y reparar alcantarillas, con pagos de hasta 180 millones de pesos.',
      ),
      text(
        'La primera convocatoria cubrirá 214 municipios, escogidos por el estado de sus caminos y por la distancia a una plaza de mercado. “Hay lugares donde un bulto de papa cuesta más por el viaje que por la papa”, dijo el viceministro de Infraestructura Regional, Germán Arboleda Tique, durante el anuncio en Ventaquemada.',
      ),
      text(
        'El modelo no es nuevo. Entre 1994 y 2002 funcionó algo parecido en Nariño y Santander con cooperativas de caminos, y una evaluación posterior encontró que el kilómetro mantenido por vecinos costaba un 40 por ciento menos que el contratado con empresas. También encontró el punto débil: cuando el derrumbe era grande, nadie tenía con qué moverlo.',
      ),
      text(
        'Eso es lo que preocupa a los alcaldes. La asociación que los agrupa calcula que uno de cada tres municipios pequeños no tiene una motoniveladora en funcionamiento. “Con pala y carretilla se cuida un camino sano, pero no se rescata uno perdido”, advirtió Dorancé Umbarila, alcalde de un municipio de la provincia de Lengupá.',
      ),
      text(
        'La sociedad de ingenieros pidió que cada contrato tenga un interventor y que los pagos se hagan por tramo terminado, con fotografías georreferenciadas. El Ministerio aceptó la primera sugerencia y estudia la segunda, pues en muchas veredas no hay señal para enviar las imágenes.',
      ),
      text(
        'Las juntas interesadas tienen cuarenta y cinco días para inscribirse en las oficinas de planeación de sus municipios. Deben acreditar seis meses de existencia, un libro de actas al día y al menos un 30 por ciento de mujeres en los equipos de trabajo. Los primeros contratos empezarían a ejecutarse antes de la próxima temporada de lluvias.',
      ),
    ],
  },
  {
    id: 3500003,
    kind: 'article',
    section: 'politica/proceso-de-paz',
    alsoIn: ['justicia/paz-y-derechos-humanos'],
    title:
      'La escuela donde se negocia la paz: siete días en una mesa que aprendió a callarse a la hora del recreo',
    summary:
      'En una vereda del norte del Cauca, delegados del Gobierno y de un grupo armado discuten a treinta metros de un salón de tercero de primaria. Esta es la historia de lo que han acordado, de lo que no, y de la campana que los interrumpe.',
    hoursAgo: 18,
    authors: ['julian-barrientos', 'oscar-chindoy'],
    tags: ['Paz', 'Cauca', 'Negociación', 'Crónica'],
    picture: {
      scene: 'negotiation-table',
      mood: 'dawn',
      variant: 1,
      alt: 'Mesa larga con sillas enfrentadas y vasos de agua, vista al amanecer',
      caption: 'La mesa se instala cada mañana en la biblioteca de la escuela.',
    },
    audio: true,
    related: [3500008, 3500506, 3500304],
    body: [
      text(
        'La campana suena a las diez y cuarto y los negociadores se callan. No es una regla escrita en ninguna de las 31 actas que han firmado. Sucedió el primer día, cuando 46 niños salieron corriendo al patio y nadie pudo oír al delegado que leía un párrafo sobre corredores humanitarios. Desde entonces, los veinte minutos del recreo son también los de la mesa.',
      ),
      text(
        'La escuela queda en una vereda del norte del Cauca, a dos horas de trocha del pueblo más cercano. Tiene tres salones, una huerta, un tanque de agua pintado de azul y una biblioteca con 600 libros donde, desde hace once semanas, se sientan de un lado cinco representantes del Gobierno y del otro cinco de un grupo armado que opera en la cordillera.',
      ),
      text(
        'La comunidad puso tres condiciones para prestar el lugar: que no entrara un solo fusil, que las clases no se interrumpieran y que cada viernes alguien explicara en la cancha qué se había hablado. Las tres se han cumplido, con un retraso. Un viernes llovió tanto que la explicación se dio el sábado, en la misa.',
      ),
      heading('Lo que hay sobre la mesa'),
      text(
        'El temario tiene seis puntos. Dos están cerrados: la prohibición de reclutar menores de 18 años y el retiro de explosivos de los caminos que llevan a escuelas y puestos de salud. El tercero, el más largo, es el de los cultivos. El grupo pide cinco años de plazo para la sustitución; el Gobierno ofrece tres, con compra garantizada de café y cacao.',
      ),
      text(
        '“Aquí nadie cree que la coca se acabe con un discurso”, dice Ligia Menza, gobernadora de un resguardo vecino y una de las cuatro garantes. Tiene 58 años y un termo de café que pasa de un lado al otro de la mesa. “Se acaba cuando el camión que viene por el café llegue con la misma puntualidad que el que viene por lo otro”.',
      ),
      text(
        'Los otros tres puntos son el cese del fuego, el futuro jurídico de los combatientes y las garantías para participar en política. Sobre el primero hay un borrador con 19 párrafos, 14 de ellos aprobados. Los cinco que faltan se refieren a una misma pregunta: quién comprueba, con qué gente y en cuántas horas, que alguien lo ha roto.',
      ),
      quote(
        'Una mesa no sirve para ponerse de acuerdo. Sirve para saber exactamente en qué no se está de acuerdo.',
        'Ligia Menza',
        'Gobernadora indígena y garante',
      ),
      picture({
        scene: 'hillside-houses',
        mood: 'dawn',
        variant: 11,
        alt: 'Casas dispersas en la ladera de una montaña al amanecer',
        caption: 'Desde la escuela se ven las veredas que la mesa recorre con el dedo en el mapa.',
      }),
      heading('El mapa de los silencios'),
      text(
        'En la pared de la biblioteca hay un mapa hecho a mano por los alumnos de quinto. Muestra la quebrada, la cancha, la casa de cada niño y unas zonas coloreadas de gris. La profesora Yamileth Ulcué explica que el gris significa “por ahí no”. Nadie les enseñó a pintarlo. Cuando el equipo de desminado llegó, en la tercera semana, pidió permiso para fotografiar el dibujo.',
      ),
      text(
        'De las nueve zonas grises, seis han sido revisadas. Se encontraron y destruyeron once artefactos, y un camino que llevaba cuatro años cerrado volvió a usarse. Por allí pasan hoy 23 estudiantes que antes daban un rodeo de cincuenta minutos. En el mapa, ese tramo está ahora pintado de amarillo.',
      ),
      text(
        'No todo avanza. Dos veces en los últimos dos meses la mesa se levantó: una, por un ataque a un puesto de policía a 80 kilómetros, en el que murieron dos agentes; otra, porque una delegación se enteró por la radio de una operación militar. En ambos casos pasaron varios días antes de volver a sentarse. Los familiares de los policías enviaron una carta que se leyó completa y quedó en el acta.',
      ),
      heading('Las víctimas, los jueves'),
      text(
        'Los jueves no hay negociación. Ese día llegan personas que han sufrido la guerra, de a cuatro o cinco, escogidas por las organizaciones de la región. Hablan el tiempo que quieran. Los delegados de los dos lados solo pueden responder si les preguntan. Hasta ahora han ido 38 personas; la más joven tiene 19 años y la mayor, 84.',
      ),
      text(
        'Una de ellas, Rosa Elvira Chocué, buscó durante dieciséis años a un hermano. No pidió cárcel ni dinero. Pidió una coordenada. Tres semanas después recibió, a través de la Iglesia, un papel doblado con un punto dibujado junto a un río. La unidad de búsqueda verifica el lugar y por eso aquí no se menciona el municipio.',
      ),
      text(
        'El delegado del Gobierno que estuvo presente ese jueves, Álvaro Restán Pulido, dice que aquella tarde cambió el tono de la mesa. “Uno llega con minutas y con incisos. Después de oír eso, el inciso tiene cara”. Del otro lado, uno de los voceros, que pide ser citado sin nombre, dice algo parecido con menos palabras: “Ese día nadie almorzó”.',
      ),
      heading('Lo que falta'),
      text(
        'El calendario prevé cuatro ciclos más. El próximo debe cerrar el protocolo del cese del fuego, que <a href="/politica/sesenta-verificadores-vigilaran-el-cese-del-fuego-de-noventa-dias-en-el-cauca-y-narino-3500008">una misión de 60 verificadores</a> ya se prepara para vigilar. Los dos siguientes tratarán la situación jurídica, el punto que más divide a la opinión y el que exigirá el visto bueno del Congreso y de las altas cortes.',
      ),
      text(
        'Quienes han estudiado estos procesos piden prudencia. Marina Sotelo, investigadora de un centro de estudios de Popayán, revisó 22 diálogos regionales en cuatro países y encontró que la mitad se rompió en el primer año. Los que resistieron tenían en común un territorio pequeño, una comunidad que vigilaba y un acuerdo temprano que la gente pudo tocar. “Un camino abierto, por ejemplo”, dice.',
      ),
      text(
        'A las doce y media vuelve a sonar la campana. Los niños salen para sus casas y la mesa se queda con la escuela para ella sola. Alguien ha dejado un balón en la puerta de la biblioteca. Un asesor jurídico y un hombre que pasó nueve años en el monte se miran, y el segundo lo devuelve a la cancha de una patada. Después entran y siguen con el párrafo quince.',
      ),
    ],
  },
  {
    id: 3500004,
    kind: 'article',
    section: 'politica/partidos-politicos',
    alsoIn: ['politica/elecciones-colombia-2026'],
    title: 'Seis movimientos irán juntos a una consulta para escoger un solo candidato',
    summary:
      'El acuerdo fija tres debates, un tope de gastos y una regla inusual: quien pierda no podrá apoyar a nadie más.',
    hoursAgo: 6.5,
    authors: ['mariela-oquendo'],
    tags: ['Partidos', 'Elecciones', 'Consulta'],
    picture: {
      scene: 'ballot-box',
      mood: 'day',
      variant: 1,
      alt: 'Urna de cartón con una tarjeta electoral que entra por la ranura',
      caption: 'La consulta será abierta: podrá votar cualquier ciudadano.',
    },
    related: [3500005, 3500009],
    body: [
      text(
        'Seis movimientos de centro anunciaron que escogerán en una consulta abierta a su candidato presidencial único y que los perdedores se comprometen, por escrito y ante notario, a no respaldar a nadie más. El acuerdo, firmado después de cuatro meses de conversaciones, reúne a tres fuerzas nacionales y a tres regionales que en las últimas elecciones sumaron 2,9 millones de votos por separado.',
      ),
      text(
        'La cláusula de lealtad fue la última en acordarse y la que casi rompe la reunión. La propuso Esperanza Vidales, dirigente de un movimiento santandereano, que recordó lo ocurrido en consultas anteriores. “La gente vota por uno de seis y al mes siguiente encuentra a los otros cinco repartidos en tres campañas. Así nadie vuelve”, dijo.',
      ),
      text(
        'El pacto prevé tres debates, en Barranquilla, Cali y una ciudad intermedia que se sorteará, y un tope de gastos de 4.000 millones de pesos por aspirante, la mitad de lo que permite la ley. Cada precandidato publicará la lista de sus donantes todos los viernes, con nombre y monto desde el primer peso.',
      ),
      text(
        'Hasta ahora hay ocho nombres inscritos, entre ellos una exgobernadora, un rector universitario, una empresaria de confecciones y un médico rural. El reglamento exige 50.000 firmas para quedar en firme en la tarjeta, requisito que según los organizadores dejará entre cuatro y cinco.',
      ),
      text(
        'Los analistas consultados ven una apuesta razonable y un calendario difícil. “Una consulta le da al ganador un mes de atención gratuita, pero también tres meses de fuego amigo”, observa el politólogo Rodolfo Sanint, profesor en Medellín. En su opinión, el éxito dependerá de que voten más de tres millones de personas: con menos, el ganador nacería débil.',
      ),
      text(
        'La organización electoral confirmó que la jornada coincidirá con la de Congreso, como pide la ley cuando hay más de dos consultas inscritas. Los otros partidos tienen plazo de ocho semanas para decidir si usan el mismo mecanismo.',
      ),
    ],
  },
  {
    id: 3500005,
    kind: 'article',
    section: 'politica',
    alsoIn: ['politica/elecciones-colombia-2026'],
    title: 'Nueve de cada diez jurados de votación tendrán menos de 30 años',
    summary:
      'El sorteo privilegió a universitarios y aprendices. Los capacitarán con simulacros y no con cartillas.',
    hoursAgo: 27,
    authors: ['julian-barrientos'],
    tags: ['Elecciones', 'Jóvenes', 'Jurados de votación'],
    picture: {
      scene: 'university',
      mood: 'dawn',
      variant: 2,
      alt: 'Estudiantes frente a una universidad a la luz de la mañana',
    },
    audio: true,
    related: [3500004, 3500702],
    body: [
      text(
        'La organización electoral sorteó a los 690.000 jurados que atenderán las mesas en las próximas elecciones y, por primera vez, nueve de cada diez tendrán menos de 30 años. El cambio se debe a que las bases de datos se tomaron de universidades, institutos técnicos y programas de aprendizaje, y no solo de las nóminas de empresas y entidades públicas, como era costumbre.',
      ),
      text(
        'La razón es práctica. En la última jornada, 61.000 jurados no se presentaron y 3.400 mesas abrieron tarde. Al revisar los datos, los técnicos encontraron que la ausencia entre estudiantes había sido de apenas el 4 por ciento, frente al 13 por ciento del total. “Llegan temprano y saben usar la aplicación. Lo que no saben es llenar un formulario en papel carbón”, resumió la directora de Censo, Patricia Lemos Zarate.',
      ),
      text(
        'De ahí que la capacitación también cambie. En lugar de una charla de tres horas y una cartilla de 64 páginas, habrá simulacros en gimnasios universitarios, con votantes que discuten, tarjetas mal marcadas y un corte de luz a las cuatro en punto. Quien pase la prueba recibirá un certificado que algunas universidades aceptarán como servicio social.',
      ),
      text(
        'No todos están conformes. Asociaciones de pensionados que habían ofrecido voluntarios recordaron que la experiencia también cuenta, sobre todo en los conteos reñidos. El organismo les respondió que cada puesto con más de diez mesas tendrá un coordinador de más de 45 años.',
      ),
      text(
        'Los jurados tendrán un día compensatorio de descanso y, si son estudiantes, podrán aplazar exámenes que coincidan con la semana siguiente. Quien no asista sin justificación pagará una multa de hasta diez salarios mínimos. Las excusas médicas se reciben por internet hasta quince días antes de la votación.',
      ),
    ],
  },
  {
    id: 3500006,
    kind: 'article',
    section: 'politica/congreso',
    title: 'El cementerio de las buenas ideas: 312 proyectos de ley murieron sin que nadie los discutiera',
    summary:
      'Revisamos los archivos de la última legislatura. Uno de cada cuatro tenía el apoyo de todas las bancadas.',
    hoursAgo: 52,
    authors: ['mariela-oquendo', 'nicolas-arzuaga'],
    tags: ['Congreso', 'Transparencia', 'Leyes'],
    picture: {
      scene: 'archive-papers',
      mood: 'day',
      variant: 1,
      alt: 'Pilas de expedientes atados con cinta en estantes de archivo',
      caption: 'El archivo de las comisiones ocupa dos pisos del edificio nuevo del Congreso.',
    },
    related: [3500001, 3500703],
    body: [
      text(
        'En un cuarto sin ventanas del edificio nuevo del Congreso hay 312 carpetas de color crema con un sello idéntico: “archivado por tránsito de legislatura”. Son los proyectos de ley que nadie discutió a tiempo. No fueron derrotados ni retirados. Simplemente, el calendario pasó por encima de ellos sin que una comisión los llamara a lista.',
      ),
      text(
        'Los revisamos uno por uno. Hay proposiciones de homenaje y cambios de nombre de aeropuertos, pero también 41 normas sobre salud, 36 sobre educación y 19 que corrigen errores reconocidos de leyes vigentes. Una de ellas, de dos artículos, habría arreglado una coma que desde hace seis años impide a los conductores de ambulancia jubilarse con el régimen que les corresponde.',
      ),
      text(
        'Setenta y ocho de esos textos, uno de cada cuatro, llevaban la firma de congresistas de todas las bancadas. “El consenso no da turno en el orden del día. El turno lo da la pelea”, explica Clemencia Rueda Boada, que fue secretaria de comisión durante dieciocho años. Los proyectos que dividen, dice, atraen cámaras; los que unen se van quedando para la próxima semana.',
      ),
      heading('Dónde se atascan'),
      text(
        'El embudo está en el primer debate. Las comisiones sesionan en promedio 2,3 días por semana y dedican un tercio del tiempo a citaciones de control a funcionarios. De los 498 proyectos presentados, 186 llegaron a ser discutidos, 94 pasaron a plenaria y 37 son hoy ley. La espera media entre la radicación y la designación de ponente fue de 71 días.',
      ),
      text(
        'Hay remedios conocidos. Otros países reservan una sesión al mes para asuntos sin controversia, que se votan en bloque si nadie objeta. Un borrador de reforma al reglamento propone lo mismo para los textos con apoyo de cinco bancadas o más. Fue radicado hace ocho meses y tiene ponente, pero no fecha.',
      ),
      text(
        'Quienes redactaron los proyectos suelen volver a presentarlos. El de la coma va por su cuarto intento. Wilson Guarín, conductor de ambulancia en Pereira, tiene 63 años y guarda copia de las tres versiones anteriores. “Yo ya me sé la exposición de motivos de memoria”, dice. “Lo que no sé es a quién recitársela”.',
      ),
    ],
  },
  {
    id: 3500007,
    kind: 'article',
    section: 'politica/gobierno',
    alsoIn: ['justicia/servicios', 'politica/elecciones-colombia-2026'],
    title: 'Adiós a la fotocopia de la cédula',
    summary:
      'Las entidades públicas no podrán pedir documentos que el Estado ya tiene. La norma elimina 1.100 requisitos.',
    hoursAgo: 31,
    authors: ['adriana-fonnegra'],
    tags: ['Trámites', 'Gobierno digital', 'Servicio'],
    picture: {
      scene: 'office-desk',
      mood: 'day',
      variant: 1,
      alt: 'Funcionario en un escritorio con una pantalla, junto a una ventana',
      caption: 'Los colombianos hacen en promedio nueve trámites al año.',
    },
    body: [
      text(
        'A partir del próximo trimestre, ninguna entidad pública podrá exigir fotocopia de la cédula, registro civil reciente ni certificados que ya reposen en otra oficina del Estado. El decreto, publicado por el Departamento de la Función Pública, suprime 1.100 requisitos y obliga a las entidades a consultarse entre ellas antes de molestar al ciudadano.',
      ),
      text(
        'La medida afecta trámites tan comunes como la inscripción en un colegio oficial, la solicitud de un subsidio o el traslado de una historia clínica. Según un estudio del Gobierno, los colombianos gastan 54 millones de horas al año en buscar papeles que alguna oficina pública ya les había entregado antes.',
      ),
      text(
        '“El documento más pedido del país es la copia de un documento que el funcionario tiene delante”, dijo el director de Trámites, Humberto Sarasti. Mostró como ejemplo el caso de una señora de Montería que presentó en un solo año catorce fotocopias de la misma cédula, tres de ellas en el mismo edificio.',
      ),
      text(
        'El punto débil es la conexión. De las 1.870 entidades obligadas, 620 todavía no están en la plataforma de intercambio de datos, la mayoría alcaldías pequeñas. Tendrán un año de plazo y, mientras tanto, deberán hacer la consulta por teléfono o correo, pero nunca enviar al ciudadano de vuelta a la fila.',
      ),
      note(
        'Si le piden un papel que no deben',
        'Pida el nombre del funcionario y la norma en que se apoya. Puede dejar la queja en la línea gratuita de atención o en la misma entidad, que tiene <b>cinco días hábiles</b> para responder. El trámite sigue su curso mientras tanto.',
      ),
      text(
        'Organizaciones de protección de datos pidieron que cada consulta deje rastro y que el ciudadano pueda ver quién miró su información. El decreto lo contempla: habrá un registro personal, accesible con la cédula digital, con fecha, entidad y motivo de cada consulta. Empezará a funcionar seis meses después que el resto de la norma.',
      ),
    ],
  },
  {
    id: 3500008,
    kind: 'article',
    section: 'politica/proceso-de-paz',
    alsoIn: ['justicia/conflicto-y-narcotrafico', 'justicia/paz-y-derechos-humanos'],
    title: 'Sesenta verificadores vigilarán el cese del fuego de noventa días en el Cauca y Nariño',
    summary:
      'La misión tendrá seis sedes, un teléfono abierto y un plazo de 48 horas para responder a cada denuncia.',
    hoursAgo: 1.6,
    authors: ['julian-barrientos'],
    tags: ['Paz', 'Cese del fuego', 'Cauca', 'Nariño'],
    picture: {
      scene: 'map-colombia',
      mood: 'day',
      variant: 1,
      alt: 'Mapa de Colombia con el suroccidente resaltado',
      caption: 'Las seis sedes estarán entre Santander de Quilichao y Ricaurte.',
    },
    audio: true,
    related: [3500003, 3500507],
    body: [
      text(
        'La mesa de diálogo entre el Gobierno y el grupo armado que opera en el suroccidente acordó el protocolo de un cese del fuego de noventa días, prorrogable, que empezará a regir en dos semanas. Lo vigilarán sesenta personas: veinte designadas por la comunidad internacional, veinte por las iglesias y las universidades de la región, y diez por cada parte.',
      ),
      text(
        'El protocolo prohíbe 17 tipos de acciones, desde los hostigamientos y el reclutamiento hasta los retenes, las extorsiones y el uso de escuelas como refugio. También compromete a la fuerza pública a informar con 24 horas de antelación sus movimientos en nueve corredores, sin que eso limite las órdenes de captura contra terceros.',
      ),
      text(
        'La diferencia con intentos anteriores está en los tiempos. Cada denuncia tendrá un número, un responsable y 48 horas para una primera respuesta pública. “Lo que mató otros ceses no fueron las violaciones, sino las tres semanas de versiones cruzadas que venían después”, dijo la jefa de la misión, la diplomática Ingrid Solheim-Navas.',
      ),
      text(
        'Alcaldes de la zona celebraron el anuncio con cautela. En Argelia y en Barbacoas, donde el año pasado hubo desplazamientos masivos, piden que las sedes estén en los cascos urbanos y no en los cuarteles. “La gente no va a denunciar donde la vean entrar uniformados”, advirtió el personero Jesús Cabezas Angulo.',
      ),
      text(
        'Quedan fuera del acuerdo otros dos grupos que actúan en la costa de Nariño, por lo que las autoridades descartan un alivio completo. Aun así, la oficina de asuntos humanitarios calcula que 186.000 habitantes de 23 municipios podrían moverse con menos restricciones.',
      ),
      text(
        'La línea telefónica de la misión atenderá las 24 horas en español, nasa yuwe y awapit. El primer informe se publicará al cumplirse treinta días y, según el protocolo, se leerá en voz alta en las seis sedes el mismo día en que llegue a Bogotá.',
      ),
    ],
  },
  {
    id: 3500009,
    kind: 'article',
    section: 'politica/partidos-politicos',
    alsoIn: ['politica/elecciones-colombia-2026'],
    title: 'Los partidos deberán contar en línea cada peso que reciban',
    summary:
      'Las campañas tendrán 72 horas para reportar donaciones. Las multas pueden llegar al doble de lo que se oculte.',
    hoursAgo: 74,
    authors: ['mariela-oquendo'],
    tags: ['Partidos', 'Financiación', 'Transparencia'],
    picture: {
      scene: 'flags',
      mood: 'day',
      variant: 1,
      alt: 'Banderas de varios colores que ondean frente a un edificio público',
    },
    related: [3500004, 3500602],
    body: [
      text(
        'La autoridad electoral expidió las reglas de financiación para las próximas campañas, con una novedad que los partidos habían resistido durante años: los ingresos se publicarán en línea en un máximo de 72 horas y no dos meses después de las elecciones, cuando ya a nadie le sirve saber quién pagó la tarima.',
      ),
      text(
        'El reporte incluirá nombre, documento, monto y, en el caso de las empresas, los contratos que tengan con el Estado. También los aportes en especie, que en la última campaña fueron apenas el 3 por ciento de lo declarado, una cifra que los propios auditores consideran “de fantasía”, en palabras de su coordinador, Hugo Bernate.',
      ),
      text(
        'Los partidos pequeños temen que la obligación los ahogue. Un movimiento con dos empleados tendrá los mismos plazos que una organización con cincuenta contadores. Para atender ese reclamo, habrá un programa gratuito que genera el informe a partir de los movimientos bancarios y un equipo de apoyo en cada departamento.',
      ),
      text(
        'La norma fija multas de hasta el doble de la suma no reportada y permite retener los dineros de la reposición de votos. En casos graves, la lista puede perder la curul. Esa sanción existe en la ley desde hace más de una década, pero solo se ha aplicado dos veces.',
      ),
      text(
        'Organizaciones de vigilancia ciudadana aplauden el plazo y dudan de los controles. “Sabremos rápido lo que quieran contar. Lo que no cuenten seguirá dependiendo de que alguien lo busque”, dice Sonia Abril Casas, directora de un observatorio en Bogotá. Su equipo cruzará los reportes con los precios reales de vallas, transporte y publicidad digital.',
      ),
      text(
        'El sistema se abrirá al público dentro de seis semanas con los datos de las consultas internas. Cualquier ciudadano podrá descargar las tablas completas y suscribirse a una campaña para recibir un aviso cada vez que declare un nuevo ingreso.',
      ),
    ],
  },
  {
    id: 3500010,
    kind: 'article',
    section: 'politica/congreso',
    alsoIn: ['economia'],
    title: 'Una votación de madrugada deja en el aire el reparto de las regalías',
    summary:
      'El Senado levantó la sesión a las 2:40 a. m., con un empate que nadie recordaba. Están en juego 3,8 billones de pesos.',
    hoursAgo: 9,
    authors: ['mariela-oquendo'],
    tags: ['Regalías', 'Senado', 'Regiones'],
    picture: {
      scene: 'congress-chamber',
      mood: 'night',
      variant: 2,
      alt: 'Hemiciclo iluminado de noche con varias curules vacías',
      caption: 'El empate se repitió tres veces antes de que se levantara la sesión.',
    },
    related: [3500001, 3500110, 3500601],
    body: [
      text(
        'El Senado levantó la sesión a las 2:40 de la madrugada con un empate a 49 votos, el tercero de la noche, y sin decidir cómo se repartirán 3,8 billones de pesos de regalías en los próximos dos años. Los funcionarios más antiguos de la Secretaría no recuerdan otro caso igual. El reglamento prevé una nueva votación; no dice qué hacer después de la tercera.',
      ),
      text(
        'La disputa enfrenta a los departamentos que producen petróleo y carbón con los que no lo hacen. La propuesta del Gobierno pasa del 25 al 18 por ciento la parte directa de los productores y lleva la diferencia a un fondo para acueductos y colegios en los 300 municipios más pobres.',
      ),
      text(
        '“Nosotros ponemos el pozo, la carretera dañada y el polvo. No es mucho pedir que quede algo”, dijo la senadora Marta Inírida Cuenca, del Meta. Desde el otro lado, el senador chocoano Fermín Asprilla Lozano respondió que en su departamento hay 14 municipios sin agua potable y ningún pozo. “El subsuelo es de todos, o no es de nadie”, afirmó.',
      ),
      text(
        'A la una de la mañana apareció una fórmula intermedia: bajar la participación un punto por año, con revisión si cae el precio del petróleo. Dos senadores que la apoyaban habían salido ya para el aeropuerto. Cuando regresaron, llamados por sus bancadas, otros tres se habían ido a dormir.',
      ),
      text(
        'La presidencia del Senado convocó a una comisión de siete congresistas para redactar un texto único antes de la próxima plenaria. Si no lo logran, seguirá vigente el reparto actual por decreto y los proyectos nuevos quedarán congelados al menos seis meses, entre ellos 212 obras de acueducto con diseños terminados.',
      ),
      text(
        'Los gobernadores de ambas orillas se reunirán esta semana en Villavicencio. Según dos asistentes, llevarán una idea que en el Capitolio no prosperó: que una parte de los recursos siga al daño ambiental y no al pozo, de modo que también reciban dinero los pueblos por los que pasan los camiones y los oleoductos.',
      ),
    ],
  },
  {
    id: 3500011,
    kind: 'article',
    section: 'politica',
    title: 'Miles de maestros rurales marchan por transporte y conectividad',
    summary:
      'La jornada transcurrió en calma en 26 ciudades. El Ministerio ofreció una mesa técnica y un plazo.',
    hoursAgo: 5.1,
    authors: ['paola-tibaquira', 'julian-barrientos'],
    tags: ['Educación', 'Marchas', 'Campo'],
    picture: {
      scene: 'march-crowd',
      mood: 'day',
      variant: 1,
      alt: 'Multitud que camina por una avenida con pancartas y sombrillas',
      caption: 'En Bogotá, la marcha salió del Parque Nacional y terminó en la Plaza de Bolívar.',
    },
    related: [3500312, 3500701],
    body: [
      text(
        'Miles de maestros de escuelas rurales marcharon en 26 ciudades para pedir un auxilio de transporte acorde con las distancias que recorren y conexión a internet en las 11.400 sedes que todavía no la tienen. Las autoridades calcularon 62.000 participantes en todo el país; los sindicatos hablaron de 110.000. No se reportaron incidentes de gravedad.',
      ),
      text(
        'El reclamo principal cabe en una cifra. El auxilio que reciben es de 200.000 pesos al mes, y un estudio del propio magisterio estima que llegar a una escuela de difícil acceso cuesta, en promedio, 486.000. Hay casos extremos: en el medio Baudó, un viaje de ida en lancha vale 90.000 pesos y solo sale dos veces por semana.',
      ),
      text(
        'Gladys Nomelín, maestra de una escuela unitaria en Sumapaz, caminó con un letrero hecho en el respaldo de un mapa. Enseña a 14 niños de seis grados distintos en un mismo salón. “Yo no vine a quejarme de los niños. Vine porque el río se lleva el puente cada año y cada año me dicen que lo están estudiando”, contó.',
      ),
      text(
        'El Ministerio de Educación recibió a una delegación en la tarde y propuso una mesa técnica de tres semanas para revisar la tabla de auxilios según distancia y medio de transporte. Sobre la conectividad, ofreció 4.000 antenas satelitales en ocho meses, con prioridad para las sedes que tienen computadores guardados en sus cajas.',
      ),
      text(
        'En Bogotá hubo desvíos de buses en la carrera Séptima durante cuatro horas, y en Cali se cerró una calzada de la calle Quinta. Los comerciantes del centro de ambas ciudades mantuvieron abiertos sus locales. Varios repartieron agua a los caminantes, que habían llegado en la madrugada en buses contratados por las juntas de padres.',
      ),
      text(
        'La organización sindical decidirá en asamblea si acepta la propuesta. Entretanto, las clases se reanudarán con normalidad y el día perdido se repondrá un sábado, con un detalle que pidieron los propios maestros: que ese sábado también haya refrigerio escolar.',
      ),
    ],
  },
  {
    id: 3500012,
    kind: 'video',
    section: 'politica/gobierno',
    alsoIn: ['colombia/otras-ciudades'],
    title: 'En video: el ministerio que atiende desde una lancha',
    summary:
      'Durante tres semanas, una oficina flotante recorre el río Magdalena para registrar tierras, bodas y nacimientos atrasados.',
    hoursAgo: 44,
    authors: ['rafael-insignares'],
    tags: ['Río Magdalena', 'Estado', 'Video'],
    picture: {
      scene: 'river-boat',
      mood: 'day',
      variant: 1,
      alt: 'Lancha con pasajeros que navega por un río ancho',
      caption: 'La embarcación atiende hasta 120 personas por día.',
    },
    videoSeconds: 214,
    body: [
      text(
        'Una lancha de 22 metros, con toldo blanco y dos impresoras que sufren con la humedad, es por estos días la oficina pública más concurrida del sur de Bolívar. A bordo van un notario, dos registradoras, una abogada de tierras y un cocinero. En nueve puertos han expedido 1.340 documentos que sus dueños esperaban, en algunos casos, desde hacía décadas.',
      ),
      text(
        'La escena que abre este video ocurrió en un caserío de Morales. Eufrasia Turizo, de 71 años, obtuvo allí su primer registro civil. Hasta ahora había votado, criado cinco hijos y enterrado a un esposo con una partida de bautismo manchada por una creciente. “Ya existo”, dijo, y pidió que le repitieran la foto porque había cerrado los ojos.',
      ),
      text(
        'El programa, financiado por tres ministerios, seguirá hasta Magangué y volverá a subir en la temporada de aguas altas, cuando las ciénagas permiten llegar a otros 31 poblados. El costo por documento es de 38.000 pesos, la quinta parte de lo que gasta una familia de la zona en viajar hasta la notaría más próxima.',
      ),
    ],
  },
  {
    id: 3502006,
    kind: 'article',
    section: 'politica/congreso',
    title: 'Una errata obliga a votar otra vez el Día Nacional del Maíz',
    summary:
      'La ley lo fijaba el 31 de septiembre. La corrección necesita los mismos cuatro debates que el original.',
    hoursAgo: 99,
    authors: ['mariela-oquendo'],
    tags: ['Congreso', 'Leyes', 'Maíz'],
    picture: {
      scene: 'congress-chamber',
      mood: 'day',
      variant: 120,
      alt: 'Orador ante la plenaria de un congreso lleno',
    },
    body: [
      text(
        'El país iba a celebrar el Día Nacional del Maíz el 31 de septiembre. La fecha pasó por dos comisiones, dos plenarias, una conciliación y 41 intervenciones sin que nadie notara que septiembre tiene 30 días. Lo advirtió una alumna de cuarto de primaria de Ciénaga de Oro, cuando su profesora le pidió marcarlo en el calendario.',
      ),
      text(
        'Corregir un número parece fácil. No lo es: según el reglamento, un texto sancionado solo se cambia con otro, y ese otro debe recorrer los mismos cuatro debates. La mesa directiva calcula dos meses. El autor, el representante Liborio Negrete Sáenz, pidió disculpas y ofreció envueltos.',
      ),
      text(
        'El episodio revivió una propuesta archivada: que una oficina de estilo lea cada proyecto antes de la última votación. Costaría lo que valen seis tiquetes aéreos al mes. En el último periodo, 17 leyes tuvieron que ser enmendadas por errores de redacción, entre ellas una que prohibía por descuido los parques.',
      ),
    ],
  },
  {
    id: 3502007,
    kind: 'article',
    section: 'politica/gobierno',
    alsoIn: ['economia'],
    title: 'El presupuesto de la nación cabe, por primera vez, en doce páginas',
    summary:
      'Una versión para ciudadanos explica en qué se va cada 100 pesos. La completa sigue pesando tres kilos.',
    hoursAgo: 107,
    authors: ['julian-barrientos', 'adriana-fonnegra'],
    tags: ['Presupuesto', 'Impuestos', 'Transparencia'],
    picture: {
      scene: 'office-desk',
      mood: 'day',
      variant: 121,
      alt: 'Persona que trabaja en un escritorio frente a una ventana',
    },
    body: [
      text(
        'De cada 100 pesos que gastará el Estado el próximo año, 21 irán a pagar deudas, 17 a pensiones, 14 a educación y 12 a salud. La inversión en carreteras se lleva 3. Estas cifras estaban siempre en el presupuesto, pero había que buscarlas en un documento de 1.946 páginas. Ahora ocupan la primera de un cuadernillo de doce.',
      ),
      text(
        'Lo escribió un equipo de cuatro economistas y una maestra de Tunja, Odilia Saganome, contratada con una instrucción: tachar todo lo que no entendiera. Tachó bastante. “Rubro”, “apropiación” y “vigencia futura” no pasaron. “Cuando preguntaba qué querían decir, a veces tampoco ellos estaban de acuerdo”, cuenta.',
      ),
      text(
        'El cuadernillo llegará a 9.000 colegios y bibliotecas. Las organizaciones que vigilan el gasto lo celebran con una reserva: falta la otra mitad de la historia, qué se hizo con el dinero del año anterior. El Ministerio de Hacienda promete una segunda entrega en abril, con el mismo número de páginas.',
      ),
    ],
  },
  {
    id: 3502008,
    kind: 'article',
    section: 'politica/congreso',
    title: 'El Senado tendrá intérprete de señas en todas las sesiones, también en las largas',
    summary:
      'Ocho profesionales se turnarán cada veinte minutos. Ya inventaron una seña para “proposición sustitutiva”.',
    hoursAgo: 118,
    authors: ['mariela-oquendo'],
    tags: ['Congreso', 'Inclusión', 'Lengua de señas'],
    picture: {
      scene: 'press-podium',
      mood: 'day',
      variant: 122,
      alt: 'Mujer que habla desde un atril entre dos banderas',
    },
    body: [
      text(
        'Las plenarias del Senado se transmitirán completas en lengua de señas colombiana. Hasta ahora el intérprete acompañaba solo los discursos de instalación, es decir, la parte en la que no se decide nada. El cambio lo logró una tutela de Yesid Perilla, un profesor sordo de Ibagué que quería saber qué había pasado con la ley de su pensión.',
      ),
      text(
        'Ocho intérpretes se relevarán cada veinte minutos, el tiempo que aguantan las manos y la concentración. El vocabulario fue un reto. No existían señas para “quórum decisorio” ni para “proposición sustitutiva”, y las crearon junto con asociaciones de sordos de seis ciudades. La de “aplazado” ya existía y se usa a diario.',
      ),
      text(
        'En el país viven unas 315.000 personas sordas. Perilla siguió la primera sesión desde su sala, con dos colegas. Duró siete horas. “Ahora entiendo todo”, escribió al final en el chat de la transmisión. “No sé si estaba mejor antes”.',
      ),
    ],
  },
  {
    id: 3502009,
    kind: 'article',
    section: 'politica/partidos-politicos',
    title: 'El partido que sorteó sus candidatos y encontró a una panadera',
    summary:
      'Un movimiento del Huila reservó al azar la mitad de su lista al concejo. Dos de los sorteados fueron elegidos.',
    hoursAgo: 131,
    authors: ['julian-barrientos'],
    tags: ['Partidos', 'Huila', 'Concejos'],
    picture: {
      scene: 'ballot-box',
      mood: 'day',
      variant: 123,
      alt: 'Mano que deposita un voto en una urna',
    },
    body: [
      text(
        'A Nohora Inés Vargas la llamaron un martes mientras sacaba almojábanas. Su nombre había salido en una balota, entre 640 afiliados, y si quería podía ser candidata al concejo de Pitalito. Pensó que era una broma de la radio. Hoy preside la comisión de presupuesto y sigue abriendo la panadería a las cuatro de la mañana.',
      ),
      text(
        'El movimiento Surco, que cabe en una casa de dos pisos, decidió llenar por sorteo seis de los doce renglones de su lista. Los sorteados recibieron un curso de cinco sábados y la misma plata para la campaña que los demás. Salieron elegidos dos, tantos como entre los que se habían postulado.',
      ),
      text(
        'La politóloga Irene Caballero Munar, que siguió el experimento, señala una diferencia. Los sorteados faltaron menos a las sesiones y preguntaron más. También les costó más negociar. “No tenían a quién deberle un favor, pero tampoco sabían pedirlo”, anota. Otros cuatro partidos locales han pedido las reglas del sorteo. Caben en una hoja.',
      ),
    ],
  },
  {
    id: 3502010,
    kind: 'article',
    section: 'politica/proceso-de-paz',
    title: 'El vivero donde trabajan juntos los que se disparaban',
    summary: 'Treinta excombatientes y once soldados retirados han sembrado 400.000 árboles en el Caquetá.',
    hoursAgo: 142,
    authors: ['julian-barrientos'],
    tags: ['Paz', 'Caquetá', 'Bosques'],
    picture: {
      scene: 'rainforest',
      mood: 'dawn',
      variant: 124,
      alt: 'Persona que camina por una selva de árboles altos',
    },
    body: [
      text(
        'Aldemar y Fabio tardaron cuatro meses en descubrir que habían estado en el mismo combate. Se dieron cuenta por un puente. Uno lo cuidaba, el otro tenía orden de volarlo. Esa tarde sembraron 300 achapos sin decir palabra, y al día siguiente Fabio llevó café para los dos.',
      ),
      text(
        'El vivero Monte Nuevo, a dos horas de San Vicente del Caguán, reúne a treinta firmantes de la paz y once militares retirados. Producen 16.000 plántulas al mes de 22 especies nativas y las venden a fincas obligadas a recuperar sus orillas. Cada socio recibe un salario mínimo y, en diciembre, una parte de lo que sobra.',
      ),
      text(
        'No todo es ejemplar. Dos socios se fueron por amenazas y la vía se cierra con cada aguacero. Pero de los árboles sembrados hace tres años vive el 81 por ciento, una cifra que los ingenieros forestales piden que se les repita. “Es que aquí nadie planta para la foto”, dice Aldemar. “La foto nos da pena”.',
      ),
    ],
  },
  {
    id: 3502011,
    kind: 'article',
    section: 'politica',
    alsoIn: ['colombia/otras-ciudades'],
    title: 'Los concejos juveniles piden menos diplomas y más presupuesto',
    summary: 'Delegados de 280 municipios proponen administrar el uno por ciento de la inversión local.',
    hoursAgo: 156,
    authors: ['paola-tibaquira'],
    tags: ['Jóvenes', 'Municipios', 'Presupuesto'],
    picture: {
      scene: 'university',
      mood: 'day',
      variant: 125,
      alt: 'Estudiantes frente al edificio de una universidad',
    },
    body: [
      text(
        'A Darwin Mosquera, concejero de juventud de Istmina, le han entregado siete diplomas en dos años. Los tiene todos en la misma carpeta. “Muy bonitos. Con siete diplomas no se arregla una cancha”, dijo en el encuentro que reunió en Armenia a delegados de 280 municipios, y lo aplaudieron de pie.',
      ),
      text(
        'Los concejos juveniles existen para opinar sobre lo que afecta a quienes tienen entre 14 y 28 años. La propuesta que salió de Armenia va más lejos: que decidan en qué se gasta el uno por ciento de la inversión municipal, con las mismas auditorías que cualquier secretaría. En un pueblo mediano serían 90 millones de pesos al año.',
      ),
      text(
        'Cinco alcaldes aceptaron ensayarlo. En Salamina, donde ya ocurrió, los jóvenes compraron alumbrado para un camino y un horno para la escuela de panadería. Sobraron 212.000 pesos. Los devolvieron, y la tesorería tardó tres semanas en encontrar cómo recibirlos.',
      ),
    ],
  },
  {
    id: 3502012,
    kind: 'article',
    section: 'politica/gobierno',
    title: 'Un tablero público mostrará cuánto tarda cada ministerio en contestar una carta',
    summary: 'El promedio es de 23 días hábiles; la ley permite quince. El más rápido responde en seis.',
    hoursAgo: 168,
    authors: ['nicolas-arzuaga'],
    tags: ['Trámites', 'Transparencia', 'Datos'],
    picture: {
      scene: 'archive-papers',
      mood: 'day',
      variant: 126,
      alt: 'Hombre que busca una carpeta en los estantes de un archivo',
    },
    body: [
      text(
        'Toda persona puede preguntarle algo al Estado y recibir respuesta en quince días hábiles. Eso dice la ley. Los registros de 19 ministerios, que desde ahora se publicarán cada lunes, dicen otra cosa: el promedio es de 23, y una de cada nueve cartas no se contesta nunca.',
      ),
      text(
        'La diferencia entre entidades es grande. La más veloz tarda seis días y la más lenta, 51. No depende del número de cartas ni del de empleados, sino de quién las abre. Donde una sola oficina recibe, reparte y pregunta cómo va la cosa, el plazo se cumple. Donde cada dependencia tiene su buzón, se pierde.',
      ),
      text(
        'Probamos el sistema con una pregunta sencilla: cuántas sillas tiene el ministerio. Contestaron once a tiempo. Uno pidió aclarar si las de la cafetería contaban. El mejor envió, además del número, una disculpa por las que están rotas.',
      ),
    ],
  },
]
