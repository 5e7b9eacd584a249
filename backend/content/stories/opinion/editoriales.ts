/*
 * Supplies the newspaper's unsigned editorials as a ready-made array of story records, with
 * headline data and body text held together in each entry. The body paragraphs pass through text()
 * while the module is being evaluated, so the blocks are built once, on first import, and every
 * importer then shares the same array and objects; changing one in place would be seen by all of
 * them. Story is a type-only import, used to check the literals at compile time and gone at run
 * time, which leaves the blocks module as the single runtime dependency here. Links to other
 * stories are written by id, not by object reference.
 */
import { text } from '../../blocks'
import type { Story } from '../../types'

/**
 * Entries run newest first, with ids rising as they age: 3501701 has hoursAgo 4, 3501702 has 27,
 * and each later one adds 24, ending at 147 for 3501707. Ages are relative, so putting a new piece
 * on top means raising the others to keep the daily spacing. An empty authors array marks a piece
 * as unsigned, while audio and related are left out where they don't apply. Inline links are raw
 * HTML inside the string, and the compiler can't check them: the id closing an href, such as
 * 3501402, must be kept in step by hand with the one in related.
 */
export const editoriales: Story[] = [
  {
    id: 3501701,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Un contrato que faltaba',
    summary:
      'La nueva liga femenina de fútbol corrige una injusticia. Falta que los clubes la cumplan cuando se apaguen las cámaras.',
    hoursAgo: 4,
    authors: [],
    tags: ['Editorial', 'Fútbol femenino', 'Trabajo'],
    audio: true,
    related: [3501402],
    body: [
      text(
        '<a href="/deportes/futbol-colombiano/la-liga-femenina-tendra-20-equipos-y-duracion-de-ocho-meses-3501402">El acuerdo que convierte el torneo femenino</a> de fútbol en una liga de ocho meses, con contratos de año completo, es una buena noticia que llega tarde. Durante más de una década, las mejores jugadoras del país llenaron estadios con vínculos laborales que duraban menos que una incapacidad. Que una arquera deba manejar un taxi para llegar a fin de mes no es una anécdota simpática: es la medida de un sistema que las aplaudía sin pagarles.',
      ),
      text(
        'Las cifras desmienten la vieja excusa de que el fútbol de mujeres no vende. La asistencia promedio se triplicó en tres temporadas y la última final tuvo más público que la mitad de los partidos masculinos de la misma semana. Lo que faltaba no era interés, sino calendario. Ninguna afición echa raíces en un campeonato que empieza y termina antes de que se aprendan los nombres.',
      ),
      text(
        'El documento tiene aciertos. Duplica el salario base, protege la maternidad y destina las multas a las divisiones menores. También deja flancos. El plazo de un año para que los clubes ofrezcan canchas y atención médica dignas es razonable si alguien lo verifica, y el texto no dice quién. La experiencia de otros compromisos deportivos aconseja no confiarlo a los mismos que deben cumplirlos.',
      ),
      text(
        'Convendría que las jugadoras tuvieran un puesto con voto en la comisión de seguimiento y que sus informes fueran públicos. Y que las autoridades laborales recordaran algo elemental: un vestuario es también un lugar de trabajo. El primer partido se jugará en siete semanas. El más importante, el de la constancia, empieza al día siguiente.',
      ),
    ],
  },
  {
    id: 3501702,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Médicos donde hacen falta',
    summary:
      'Las becas con compromiso de regreso son un buen comienzo, pero nadie echa raíces en un hospital sin insumos.',
    hoursAgo: 27,
    authors: [],
    tags: ['Editorial', 'Salud', 'Regiones'],
    related: [3501005, 3501002],
    body: [
      text(
        'Que la única anestesióloga de San José del Guaviare se enferme y el quirófano tenga que cerrar resume mejor que cualquier discurso la desigualdad de nuestro sistema de salud. <a href="/salud/faltan-3-600-anestesiologos-y-pediatras-fuera-de-las-grandes-ciudades-3501005">El censo de talento humano</a> conocido esta semana calcula que faltan 3.600 especialistas por fuera de las grandes ciudades. No es un problema nuevo. Nuevo es tener, por fin, el mapa exacto de las ausencias.',
      ),
      text(
        'La propuesta de crear 800 cupos anuales de residencia financiados por las regiones, a cambio de trabajar allí al terminar, merece apoyo. Ha funcionado en países de geografía difícil y reconoce que formar a un especialista es una inversión pública que debe volver a quien la pagó. Pero sería ingenuo creer que basta con la firma de un joven de 26 años.',
      ),
      text(
        'Los propios médicos lo dijeron en la encuesta: antes que el sueldo, piden un colega con quien turnarse, medicamentos completos y un colegio para los hijos. Un compromiso forzoso con un hospital que debe ocho meses de salarios no forma vocaciones, sino renuncias. Por eso es sensata la idea de vincularlos a redes de varios municipios y no a uno solo.',
      ),
      text(
        'Mientras la medida rinde frutos, lo que tomará no menos de cuatro años, hay soluciones al alcance: equipos quirúrgicos que rotan, consultas a distancia, un transporte pagado a tiempo. Las han inventado las regiones con poca plata y mucha urgencia. Al Gobierno le corresponde algo menos vistoso que anunciar un programa: copiar los que ya sirven.',
      ),
    ],
  },
  {
    id: 3501703,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Ahorrar agua cuando llueve',
    summary:
      'Los aguaceros no llenan de un día para otro los embalses ni reparan los tubos. La prudencia no debería depender del clima.',
    hoursAgo: 51,
    authors: [],
    tags: ['Editorial', 'Agua', 'Ciudades'],
    audio: true,
    body: [
      text(
        'Bastaron dos semanas de lluvia para que el consumo de agua en las principales ciudades volviera al nivel anterior a las campañas de ahorro. Es comprensible: cuesta cerrar la llave con el paraguas abierto. Pero el agua que inunda una avenida no es la que sale por la ducha, y los embalses que la guardan tardan meses, no días, en recuperarse.',
      ),
      text(
        'El llamado a los ciudadanos sería más convincente si las empresas públicas predicaran con el ejemplo. Cerca de cuatro de cada diez litros tratados se pierden en el camino, por fugas, conexiones ilegales y medidores que no miden. Ningún balde en el patio compensa una tubería rota durante semanas a la vista de todo el barrio.',
      ),
      text(
        'Hay ciudades intermedias que bajaron esas pérdidas a la mitad con una receta modesta: sensores de presión, cuadrillas nocturnas y un tablero público con los daños reportados y el tiempo de reparación. No hubo grandes obras ni ceremonias de inauguración, lo que quizá explica que el ejemplo se haya copiado tan poco.',
      ),
      text(
        'La temporada de lluvias es el mejor momento para prepararse, precisamente porque no hay angustia. Proteger los nacimientos, cambiar redes de más de 50 años y cobrar de manera justa el consumo excesivo son decisiones que se toman mal en medio de un racionamiento. El próximo verano llegará, como todos. La pregunta es si nos encontrará otra vez mirando al cielo.',
      ),
    ],
  },
  {
    id: 3501704,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'El Estado que no contesta',
    summary:
      'Uno de cada tres derechos de petición se responde fuera de plazo. La tutela no puede ser la ventanilla de siempre.',
    hoursAgo: 75,
    authors: [],
    tags: ['Editorial', 'Trámites', 'Tutela'],
    body: [
      text(
        'Un ciudadano pregunta por qué le negaron un auxilio. Pasan 15 días hábiles, luego 30. Acude entonces a un juez, que ordena responder, y la entidad contesta que la solicitud está en estudio. La escena se repite miles de veces al mes. Según un balance de organizaciones de veeduría, uno de cada tres derechos de petición recibe respuesta tardía y uno de cada ocho, ninguna.',
      ),
      text(
        'El costo es mayor de lo que parece. Cada tutela por silencio administrativo ocupa a un juzgado, a un abogado de la entidad y a un notificador para obtener lo que debía resolverse con una carta. Y premia a quien sabe reclamar: la señora que no conoce el mecanismo, o no tiene para el bus, se queda sin respuesta y sin auxilio.',
      ),
      text(
        'Sería injusto culpar solo a los funcionarios. Muchas oficinas reciben el triple de solicitudes que hace diez años con la misma planta, y una parte proviene de otras entidades que piden papeles que el propio Estado expidió. La ley prohíbe exigirlos desde hace tiempo. Es, tal vez, la más incumplida de nuestras normas amables.',
      ),
      text(
        'La solución no requiere otra reforma. Publicar cada mes el tiempo real de respuesta de cada dependencia, con nombre del responsable, haría más que muchas circulares. Responder a tiempo, incluso para decir que no, es la forma más barata de respeto que un gobierno puede ofrecer.',
      ),
    ],
  },
  {
    id: 3501705,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Motos: la cifra que dejó de conmover',
    summary:
      'Trece motociclistas mueren al día en las vías. La mayoría no iba rápido ni estaba lejos de su casa.',
    hoursAgo: 99,
    authors: [],
    tags: ['Editorial', 'Seguridad vial', 'Motos'],
    body: [
      text(
        'Trece personas que salieron en moto no volverán hoy a su casa. Mañana serán otras trece. La cifra se repite con tanta regularidad que ha dejado de ser noticia, y ese es el síntoma más grave. Si un avión cayera cada diez días, el país se detendría. Como caen de a uno, en una curva o en un cruce sin luz, apenas se detiene el tráfico.',
      ),
      text(
        'Conviene desmontar el estereotipo del muchacho imprudente. Los registros muestran que buena parte de las víctimas iba a trabajar, a menos de ocho kilómetros de su vivienda y a velocidades moderadas. La moto es el transporte de quienes no tienen otro: un vehículo que cuesta lo que dos años de pasajes y que permite llegar a turnos que ningún bus cubre.',
      ),
      text(
        'Exigir cascos certificados y frenos que no se bloqueen es necesario, igual que una licencia que pruebe algo más que la capacidad de dar una vuelta en un parqueadero. También lo es reparar los huecos, iluminar los cruces y separar el tráfico pesado. Un bache que a un carro le daña una llanta, a una moto le cuesta una vida.',
      ),
      text(
        'Varias ciudades redujeron las muertes en una quinta parte con controles constantes, no con operativos de puente festivo. Se puede. Para empezar, haría falta recuperar el asombro: leer la cifra en voz alta, todos los días, hasta que vuelva a sonar como lo que es.',
      ),
    ],
  },
  {
    id: 3501706,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Apostar no es un plan de ahorro',
    summary:
      'La publicidad del juego en línea habla a los jóvenes en su idioma. Las reglas siguen escritas en otro.',
    hoursAgo: 123,
    authors: [],
    tags: ['Editorial', 'Apuestas', 'Jóvenes'],
    audio: true,
    body: [
      text(
        'Un sondeo entre estudiantes de últimos grados de bachillerato encontró que uno de cada cinco ha apostado dinero por internet, casi siempre con la cuenta de un adulto. La mitad cree que, si estudia las estadísticas, puede vivir de eso. Nadie les mintió de manera directa. Les mostraron, mil veces, a alguien de su edad celebrando.',
      ),
      text(
        'Las apuestas son un negocio legal que paga impuestos y financia parte de la salud. Prohibirlas las devolvería a la sombra, donde no hay límites ni garantías. Pero entre la prohibición y la fiesta hay un terreno amplio que otros países ya exploran: horarios para la publicidad, topes de depósito, verificación de edad que no se burle con una casilla.',
      ),
      text(
        'También haría falta un lenguaje honesto. Al pie de cada anuncio se advierte que el juego puede causar adicción, en la letra más pequeña que permite la pantalla. Más útil sería decir cuánto pierde en promedio un jugador habitual al año. Es un dato que las plataformas conocen con precisión.',
      ),
      text(
        'Los medios de comunicación no estamos por fuera del problema, pues también publicamos esos avisos. Por eso creemos que las reglas deben ser iguales para todos y fijarse pronto. Un país que se toma en serio la educación financiera no puede dejar que la primera lección la dé una ruleta.',
      ),
    ],
  },
  {
    id: 3501707,
    kind: 'editorial',
    section: 'opinion/editorial',
    title: 'Memoria con goteras',
    summary:
      'Un tercio de los archivos municipales guarda sus documentos en condiciones de riesgo. Perderlos es perder derechos.',
    hoursAgo: 147,
    authors: [],
    tags: ['Editorial', 'Archivos', 'Patrimonio'],
    body: [
      text(
        'En un municipio del sur del país, las escrituras de 90 años de historia reposan en el baño de la alcaldía. No es una metáfora. Un inventario de archivos públicos señala que uno de cada tres guarda sus papeles con humedad, sin extintores o en cajas que nadie ha abierto desde que se cerraron. Cada temporada de lluvias se lleva unos cuantos metros de pasado.',
      ),
      text(
        'Suele pensarse que es un asunto de historiadores. Lo es, ante todo, de campesinos que necesitan probar que una tierra fue suya, de trabajadores que buscan los aportes de una empresa liquidada, de familias que quieren saber qué le ocurrió a alguien. Un archivo en orden es una oficina de derechos; uno perdido, una forma silenciosa de despojo.',
      ),
      text(
        'Digitalizar ayuda, pero no es magia. Escanear sin clasificar produce montañas de imágenes tan inútiles como las cajas, y un disco duro dura menos que un buen papel. Los municipios que han salido adelante hicieron primero lo básico: un techo sano, estantes metálicos y una persona con contrato estable que sepa qué hay y dónde.',
      ),
      text(
        'Ese cargo cuesta menos que la tarima de unas fiestas patronales. Ningún alcalde será recordado por nombrar a una buena archivista. Pero gracias a ella, dentro de 50 años, podremos saber qué hizo cada alcalde. Tal vez por eso sea tan urgente insistir.',
      ),
    ],
  },
]
