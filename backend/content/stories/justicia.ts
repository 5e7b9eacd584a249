/*
 * Assembles eight news articles spread over several sections and exports them as one array of
 * plain records. Bodies are ordered block lists in which text carries the prose, while heading,
 * list and note add a subtitle, bullet points and a titled advice box where an article needs them.
 * Each record has one main section, and some add further paths through alsoIn, so a lookup by
 * section that reads the main field alone would miss those placements. Numeric ids tie articles
 * together, including ids that belong to no record in this array, so links have to be resolved
 * against a wider set of stories.
 */
import { heading, list, note, text } from '../blocks'
import type { Story } from '../types'

/**
 * Order follows id, not age: hoursAgo runs 1.2, 15, 39, 105, 4.1, 22, 54, 79, so code wanting the
 * latest first must sort. Fractions are valid; 1.2 is 72 minutes. Links in related may be one-way:
 * 3500508 lists 3500506, which does not list it back. An alsoIn list never repeats the record's
 * own section. Article 3500507 also embeds an <a> whose path ends in 3500008, an id repeated in
 * its related list; the compiler does not check inside that string, so a changed id or path must
 * be edited by hand. Figures recur across title, caption and body, such as 18.700 hectares in
 * 3500503, and must be changed together.
 */
export const justiciaStories: Story[] = [
  {
    id: 3500501,
    kind: 'article',
    section: 'justicia/cortes',
    title: 'El jefe no puede escribir a medianoche y esperar respuesta, dice la Corte',
    summary:
      'La sentencia ordena respetar el descanso también en los grupos de mensajería. Una trabajadora será indemnizada.',
    hoursAgo: 1.2,
    authors: ['gloria-matallana'],
    tags: ['Corte Constitucional', 'Trabajo', 'Derechos'],
    picture: {
      scene: 'gavel',
      mood: 'day',
      variant: 1,
      alt: 'Mazo de juez sobre una mesa de madera junto a un libro',
      caption: 'La decisión se tomó por siete votos contra dos.',
    },
    audio: true,
    related: [3500504, 3500508],
    body: [
      text(
        'La Corte Constitucional falló a favor de una auxiliar contable de Pereira que fue despedida por no contestar mensajes de trabajo a las 11:40 de la noche. La sentencia precisa que el derecho a la desconexión incluye los grupos de mensajería y que un “visto” fuera del horario no puede usarse como prueba contra nadie.',
      ),
      text(
        'La trabajadora, cuyo nombre se mantiene en reserva, recibió en siete meses 1.346 mensajes fuera de su jornada; 212 llegaron en domingo. Cuando dejó de responder, la empresa la acusó de falta de compromiso. Dos jueces le dieron la razón al empleador porque los textos empezaban con “cuando puedas”.',
      ),
      text(
        '“La cortesía no convierte en voluntario lo que se exige”, escribió la magistrada ponente, Berenice Alzate Forero. La Corte ordenó pagarle una indemnización equivalente a once salarios y ofrecerle el reintegro. Ella, según su abogado, prefirió lo primero y silenciar el grupo.',
      ),
      heading('Qué cambia para empresas y trabajadores'),
      list(
        'Las empresas deben tener una política escrita de desconexión y entregarla al firmar el contrato.',
        'Los mensajes pueden enviarse a cualquier hora, pero el plazo para responder empieza en la siguiente jornada.',
        'Hay excepciones para emergencias reales y para cargos de dirección, que deberán justificarse por escrito.',
      ),
      text(
        'Dos magistrados se apartaron de la decisión. A su juicio, la regla es difícil de aplicar en oficios con horarios flexibles y debería fijarla el Congreso. Los gremios empresariales pidieron una guía para las compañías pequeñas, donde el mismo grupo sirve para coordinar turnos y para felicitar cumpleaños.',
      ),
      text(
        'El Ministerio del Trabajo tiene seis meses para expedirla. Entretanto, quien reciba exigencias fuera de horario puede guardar capturas y acudir al comité de convivencia de su empresa o a una inspección laboral. El trámite es gratuito y no requiere abogado.',
      ),
    ],
  },
  {
    id: 3500502,
    kind: 'article',
    section: 'justicia/delitos',
    title: 'Cae una red que robaba números de celular para vaciar cuentas',
    summary:
      'Hay 16 detenidos en cuatro ciudades. Se cree que afectaron a 730 personas, casi todas mayores de 60 años.',
    hoursAgo: 15,
    authors: ['oscar-chindoy'],
    tags: ['Fraude', 'Ciberseguridad', 'Bancos'],
    picture: {
      scene: 'smartphone',
      mood: 'night',
      variant: 2,
      alt: 'Teléfono en la oscuridad con la pantalla encendida y sin señal',
      caption: 'La primera señal del fraude es que el teléfono se queda sin servicio.',
    },
    audio: true,
    related: [3500109, 3500504],
    body: [
      text(
        'La Fiscalía y la Policía detuvieron en Bogotá, Cali, Ibagué y Soledad a 16 personas señaladas de duplicar líneas de celular para entrar a las cuentas bancarias de sus dueños. Según la investigación, afectaron a unas 730 víctimas en catorce meses y se apropiaron de 9.400 millones de pesos.',
      ),
      text(
        'El método empezaba con una llamada. Alguien que decía trabajar en el operador ofrecía un plan más barato y pedía el código que acababa de llegar por mensaje. Con ese dato y una cédula falsa, otro integrante obtenía una tarjeta SIM nueva. El teléfono de la víctima se quedaba sin señal y el de los ladrones empezaba a recibir las claves.',
      ),
      text(
        'Tres de los detenidos eran empleados de puntos de atención. Un juez de control de garantías legalizó las capturas y envió a nueve personas a prisión preventiva. Todos se declararon inocentes. La Fiscalía les imputó hurto por medios informáticos, concierto para delinquir y violación de datos personales.',
      ),
      text(
        'Siete de cada diez afectados tenían más de 60 años. Uno de ellos, un profesor jubilado de Ibagué, perdió 38 millones en once minutos, mientras reiniciaba el aparato una y otra vez. Su banco le devolvió el dinero cuatro meses después, al comprobarse que la operación no correspondía a sus hábitos.',
      ),
      note(
        'Si su celular se queda sin señal de repente',
        'Pida otro teléfono y llame a su <b>banco</b> antes que a su operador. Bloquee la cuenta, cambie las claves desde un computador y denuncie. Nadie que trabaje en un operador necesita el código que le llega por mensaje.',
      ),
      text(
        'Los investigadores buscan a otras cinco personas y piden a quienes hayan perdido la línea sin explicación en el último año que presenten su denuncia, aunque no les falte dinero. Los operadores deberán instalar lectores de huella en todos los puntos de atención dentro de noventa días.',
      ),
    ],
  },
  {
    id: 3500503,
    kind: 'article',
    section: 'justicia/investigacion',
    alsoIn: ['justicia/delitos'],
    title: 'Los muertos que vendían fincas: así operaba una notaría de papel en los Llanos',
    summary:
      'Al menos 41 escrituras llevan la firma de personas fallecidas. Un funcionario detectó el engaño por un error de ortografía.',
    hoursAgo: 39,
    authors: ['gloria-matallana'],
    tags: ['Tierras', 'Corrupción', 'Meta'],
    picture: {
      scene: 'archive-papers',
      mood: 'dusk',
      variant: 2,
      alt: 'Escrituras antiguas con sellos sobre un escritorio a media luz',
      caption: 'Las escrituras corresponden a 18.700 hectáreas.',
    },
    audio: true,
    related: [3500603, 3500507],
    body: [
      text(
        'Don Arístides Barragán vendió su finca del Meta un martes por la tarde, delante de un notario y dos testigos. Llevaba once años muerto. Su firma es una de las 41 que investiga la Fiscalía en un caso de despojo de tierras que abarca 18.700 hectáreas en cinco municipios de los Llanos Orientales.',
      ),
      text(
        'El engaño se descubrió por una tilde. Hildebrando Cruz, auxiliar de una oficina de registro, notó que en nueve escrituras de distintos años la palabra “lindéro” aparecía mal escrita de la misma forma. Buscó los libros originales de la notaría y encontró que los números de página existían, pero correspondían a un matrimonio, dos testamentos y la venta de una mula.',
      ),
      text(
        'Según los investigadores, el grupo escogía predios abandonados por familias desplazadas o sin herederos conocidos. Fabricaba una venta antigua, la registraba con ayuda de funcionarios y revendía la tierra dos veces antes de ofrecerla a compradores que, en algunos casos, no sospechaban nada.',
      ),
      text(
        'Hay nueve procesados, entre ellos un exnotario encargado, dos topógrafos y una abogada. Ninguno aceptó los cargos. La defensa del exnotario sostiene que también falsificaron su firma. Un juez congeló los títulos, de modo que nadie puede vender ni hipotecar esas tierras hasta que haya sentencia.',
      ),
      text(
        'Para los herederos comienza otra espera. Nohora Barragán, hija de don Arístides, supo de la venta cuando fue a pagar el impuesto predial y le dijeron que la finca ya no era de ella. Guarda el registro de defunción en una bolsa plástica. “Me ha tocado demostrar tres veces que mi papá se murió”, dice. “Eso también cansa”.',
      ),
      text(
        'La Superintendencia revisará 2.300 escrituras con el mismo formato. Recomienda a los propietarios consultar al menos una vez al año el certificado de tradición de sus predios y activar la alerta gratuita, que avisa por correo cuando alguien intenta modificarlo. De los 18 millones de predios del país, la tienen 640.000.',
      ),
    ],
  },
  {
    id: 3500504,
    kind: 'article',
    section: 'justicia/servicios',
    title: 'Cómo poner una denuncia y qué pasa después: guía en siete preguntas',
    summary: 'Qué llevar, dónde ir, cuánto esperar y qué hacer si le dicen que vuelva mañana.',
    hoursAgo: 105,
    authors: ['gloria-matallana'],
    tags: ['Guía', 'Denuncias', 'Servicios'],
    picture: {
      scene: 'office-desk',
      mood: 'day',
      variant: 2,
      alt: 'Mujer sentada ante un escritorio, junto a una ventana',
    },
    related: [3500502, 3500501],
    body: [
      text(
        'Tres de cada cuatro personas que sufren un delito en Colombia no lo denuncian. La razón más repetida en las encuestas es que “no sirve para nada”. A veces es cierto. Pero una denuncia es también lo que permite reclamar un seguro, bloquear un documento, pedir protección o sumar el caso número cien contra la misma banda. Esta es la ruta.',
      ),
      text(
        '<b>¿Dónde se presenta?</b> Los hurtos sin violencia, la pérdida de documentos y varios delitos informáticos pueden denunciarse por internet. Para los demás, acuda a una sala de recepción de la Fiscalía o a una estación de Policía. No importa si el hecho ocurrió en otra ciudad: deben recibirla en cualquiera.',
      ),
      text(
        '<b>¿Qué debo llevar?</b> Su documento, si lo tiene. Ayudan las fotos, los números de serie, los nombres de testigos y la hora aproximada. No hace falta abogado ni pagar un peso. Tampoco tiene que saber quién fue.',
      ),
      text(
        '<b>¿Y si me dicen que vuelva después?</b> Pida que le den la razón por escrito. La ley obliga a recibir toda denuncia en el momento. Puede quejarse en la Personería, que tiene un funcionario de turno en las ciudades grandes. Por lo general basta con mencionarlo.',
      ),
      text(
        '<b>¿Qué pasa luego?</b> Recibirá un número de 21 dígitos. Con él puede consultar en línea el fiscal asignado y las actuaciones. Si en dos meses no hay movimiento, envíe un derecho de petición. Si aparecen datos nuevos, agréguelos al mismo número en lugar de abrir otro caso.',
      ),
      text(
        '<b>¿Puedo retirarla?</b> Solo en algunos delitos, como las lesiones leves o la injuria. La violencia intrafamiliar y los delitos sexuales se investigan aunque la víctima cambie de opinión. En esos casos no necesita contar lo ocurrido más de una vez: pida una entrevista única y acompañamiento psicológico.',
      ),
      text(
        '<b>¿Y si corro peligro?</b> Dígalo antes que cualquier otra cosa. El funcionario puede pedir medidas inmediatas, entre ellas patrullajes, traslado a un refugio o una orden que prohíba acercarse. En una emergencia llame al 123. La línea 155 orienta a mujeres víctimas de violencia las 24 horas.',
      ),
    ],
  },
  {
    id: 3500505,
    kind: 'article',
    section: 'justicia/conflicto-y-narcotrafico',
    title: 'La Armada intercepta un semisumergible con dos toneladas de cocaína frente a Tumaco',
    summary:
      'Los cuatro tripulantes fueron rescatados con vida. El casco hacía agua desde la noche anterior.',
    hoursAgo: 4.1,
    authors: ['wilmer-palomeque'],
    tags: ['Narcotráfico', 'Pacífico', 'Armada'],
    picture: {
      scene: 'caribbean-coast',
      mood: 'night',
      variant: 2,
      alt: 'Costa de noche con el mar en calma y una luz lejana en el horizonte',
      caption: 'La operación se realizó a 62 millas náuticas de la costa.',
    },
    related: [3500507, 3500008],
    body: [
      text(
        'Una patrulla de la Armada interceptó a 62 millas de Tumaco, en Nariño, un semisumergible cargado con 2.050 kilos de cocaína. Sus cuatro tripulantes, tres colombianos y un ecuatoriano, fueron rescatados con signos de deshidratación: la nave, hecha de madera y fibra de vidrio, hacía agua desde la noche anterior.',
      ),
      text(
        'El casco medía 15 metros y sobresalía apenas 30 centímetros sobre la superficie. Dentro no había baño ni ventilación. Según los médicos que atendieron a los detenidos, llevaban 40 horas respirando vapores de combustible. Dos de ellos son pescadores de 22 y 24 años sin antecedentes.',
      ),
      text(
        'Es el undécimo aparato de este tipo decomisado en el Pacífico en los últimos doce meses. Las autoridades estiman que cada viaje a Centroamérica mueve hasta 50 millones de dólares. A los tripulantes, de acuerdo con expedientes anteriores, se les prometen entre 20 y 40 millones de pesos, que muchas familias nunca llegan a ver.',
      ),
      text(
        'La Fiscalía atribuye el cargamento a uno de los grupos armados que operan en los ríos de la costa nariñense y que no participan en los diálogos de paz. Los cuatro hombres quedaron a disposición de un juez en Tumaco. La droga será destruida después de las pruebas de laboratorio.',
      ),
      text(
        'Líderes de los consejos comunitarios insisten en que los decomisos no bastan. El precio del pescado cayó un 20 por ciento y el hielo cuesta el doble que en Cali. “Al muchacho lo buscan cuando debe el motor”, explica Digna Quiñones Landázuri, presidenta de una asociación de pescadoras que tramita un crédito para comprar su propio cuarto frío.',
      ),
    ],
  },
  {
    id: 3500506,
    kind: 'article',
    section: 'justicia/jep-colombia',
    alsoIn: ['justicia/paz-y-derechos-humanos', 'politica/proceso-de-paz'],
    title: '“Dígame dónde”: una audiencia para buscar a 29 personas desaparecidas en el Ariari',
    summary:
      'Antiguos enemigos dibujaron juntos el mapa de un cementerio sin nombres. Las familias pusieron las condiciones.',
    hoursAgo: 22,
    authors: ['oscar-chindoy'],
    tags: ['Justicia transicional', 'Desaparecidos', 'Meta'],
    picture: {
      scene: 'courthouse',
      mood: 'day',
      variant: 1,
      alt: 'Fachada de un tribunal con columnas y gente en las escaleras',
      caption: 'La audiencia se realizó en la casa de la cultura de Granada, Meta.',
    },
    audio: true,
    related: [3500003, 3500507, 3500503],
    body: [
      text(
        'La primera pregunta de la audiencia la hizo una señora de 79 años y tenía dos palabras. “Dígame dónde”, le pidió Ana Delia Rozo al hombre sentado al frente, un exguerrillero que operó en la región del Ariari, en el Meta, entre 1999 y 2006. Él no miró a los magistrados ni a su abogada. Pidió un lápiz.',
      ),
      text(
        'Durante tres días, la justicia de paz reunió en Granada a 46 familiares de personas desaparecidas, a seis excombatientes y a cuatro militares retirados. El propósito no era juzgar, lo que ocurre en otro expediente, sino encontrar. Buscan a 29 personas de las que no se sabe nada desde hace más de dos décadas.',
      ),
      text(
        'Las familias fijaron las reglas: nada de togas, nada de discursos, una psicóloga por cada tres asistentes y sillas en círculo. También pidieron que nadie dijera “el cuerpo”, sino el nombre. A mediodía se almorzaba en mesas separadas. El tercer día alguien juntó dos.',
      ),
      text(
        'Sobre una tela de tres metros, unos y otros dibujaron el río como era entonces. Discutieron si el puente estaba antes o después de la ceiba. Un sargento retirado y un antiguo miliciano, que según descubrieron allí habían estado la misma noche en orillas opuestas, coincidieron en un punto. Los forenses lo llaman ahora sitio 4.',
      ),
      text(
        'De la jornada salieron siete lugares por explorar. Las excavaciones empezarán en cinco semanas, si baja el río. “No prometemos hallazgos. Prometemos ir, y contar lo que haya y lo que no haya”, dijo la magistrada Ofir Landinez. En los últimos dos años se han identificado en la zona once personas, que fueron entregadas a sus familias.',
      ),
      text(
        'Quienes aportan verdad pueden recibir penas que no implican cárcel. Algunas víctimas lo aceptan y otras no, y en la sala se dijo con franqueza. Ana Delia no quiso hablar de castigos. Su hijo se llamaba Reinel, tenía 20 años y había salido a comprar una pila para el radio. Al terminar pidió quedarse con el lápiz.',
      ),
    ],
  },
  {
    id: 3500507,
    kind: 'article',
    section: 'justicia/paz-y-derechos-humanos',
    alsoIn: ['justicia/conflicto-y-narcotrafico', 'politica/proceso-de-paz'],
    title: 'Volver a Ricaurte: 212 familias awá regresan a sus casas después de catorce meses',
    summary:
      'Encontraron las puertas abiertas y las huertas vivas. La comunidad pidió que el retorno fuera lento y sin cámaras.',
    hoursAgo: 54,
    authors: ['oscar-chindoy'],
    tags: ['Desplazamiento', 'Pueblo awá', 'Nariño'],
    picture: {
      scene: 'mountain-road',
      mood: 'dawn',
      variant: 3,
      alt: 'Camino entre montañas verdes al amanecer con una fila de caminantes a lo lejos',
      caption: 'El recorrido hasta el resguardo tomó entre seis y nueve horas a pie.',
    },
    audio: true,
    related: [3500008, 3500506, 3500505],
    body: [
      text(
        'Salieron de noche y en silencio, y quisieron regresar igual, pero de día. Doscientas doce familias del pueblo indígena awá volvieron a su resguardo en las montañas de Ricaurte, Nariño, catorce meses después de haber huido de los combates entre dos grupos armados. Caminaron entre seis y nueve horas. Adelante iban los mayores; atrás, las gallinas.',
      ),
      text(
        'Durante ese tiempo vivieron en un coliseo, una escuela y 31 casas prestadas. Nacieron 26 niños que no conocían su territorio. Murieron cuatro ancianos, que la comunidad llevó consigo para enterrarlos donde habían pedido. Fue lo primero que hicieron al llegar, antes de entrar a sus casas.',
      ),
      text(
        'El retorno se preparó durante tres meses. Un equipo de desminado revisó 18 kilómetros de senderos y la guardia indígena recorrió después cada tramo. Los awá exigieron una condición más: que durante una semana no hubiera periodistas ni funcionarios. Por eso este texto se escribió con lo que ellos quisieron contar después.',
      ),
      text(
        'Contaron que las puertas estaban abiertas y que faltaban ollas, tejas y un motor. Que la yuca había seguido creciendo sola y que los perros que se quedaron salieron al camino. “La casa lo reconoce a uno por el ruido de los pies”, dice en awapit Oliva Nastacuás, partera, y su nieta traduce.',
      ),
      text(
        'La seguridad es la duda. El <a href="/politica/sesenta-verificadores-vigilaran-el-cese-del-fuego-de-noventa-dias-en-el-cauca-y-narino-3500008">cese del fuego acordado en la mesa de diálogo</a> cubre a uno de los dos grupos. Del otro solo hay un mensaje verbal. La Defensoría mantendrá a dos funcionarios en la zona durante cuatro meses y habrá un radio en cada una de las once comunidades.',
      ),
      text(
        'Las familias recibirán semillas, herramientas y alimentos para medio año. Los maestros abrieron la escuela al cuarto día. En la primera clase, los niños nacidos lejos aprendieron los nombres de los cuatro ríos del resguardo. Los demás los repitieron con ellos, por si acaso.',
      ),
    ],
  },
  {
    id: 3500508,
    kind: 'article',
    section: 'justicia/cortes',
    alsoIn: ['justicia/delitos', 'colombia/cali'],
    title: 'Un juez, dos familias y una moto: la justicia que pone a hablar a los adolescentes',
    summary:
      'El 81 por ciento de los jóvenes que pasan por estos encuentros no vuelve a cometer un delito en dos años.',
    hoursAgo: 79,
    authors: ['gloria-matallana'],
    tags: ['Justicia restaurativa', 'Jóvenes', 'Cali'],
    picture: {
      scene: 'courthouse',
      mood: 'dawn',
      variant: 2,
      alt: 'Edificio de juzgados a primera hora con dos personas en una banca',
    },
    related: [3500304, 3500506, 3500501],
    body: [
      text(
        'En la sala no hay estrado. Hay una mesa redonda, una caja de pañuelos y una moto que nadie ve, pero de la que todos hablan. El muchacho que la robó tiene 16 años. El hombre que la perdió tiene 41 y la usaba para repartir almuerzos. Cada uno llegó con su madre.',
      ),
      text(
        'El juez les explica las reglas. Pueden irse cuando quieran. Nadie interrumpe. El encuentro no borra el delito, pero lo que acuerden contará en la sentencia. Es uno de los 3.900 que se hicieron el año pasado en 22 ciudades dentro del programa de justicia restaurativa para adolescentes.',
      ),
      text(
        '“Yo no quiero que me pidas perdón todavía. Quiero que sepas lo que pasó el miércoles”, empieza el repartidor. El miércoles perdió once clientes. El viernes, el arriendo. El muchacho mira la mesa. Pregunta, muy bajo, si todavía hacen los almuerzos. Sí, con un triciclo prestado.',
      ),
      text(
        'El acuerdo tomó tres sesiones. El joven trabajará los sábados durante ocho meses en la cocina, volverá al colegio y pagará una parte de la moto con un auxilio del programa. Un tutor lo visitará cada semana. Si incumple, el proceso sigue por la vía ordinaria, que puede terminar en un centro cerrado.',
      ),
      text(
        'Una universidad siguió a 1.100 participantes. El 81 por ciento no cometió otro delito en dos años, frente al 58 de quienes pasaron por sanciones corrientes. También hay fracasos, y casi siempre se parecen: familias sin apoyo, barrios con ofertas más rápidas y encuentros apurados porque un solo facilitador lleva 70 casos.',
      ),
      text(
        'No todos los delitos sirven para esto, advierten los jueces, y ninguna víctima está obligada. Una de cada tres dice que no. El repartidor estuvo a punto. Lo convenció su madre, que se sentó durante las tres sesiones junto a la del muchacho. En la última, cuenta el juez, las dos habían llevado empanadas sin ponerse de acuerdo.',
      ),
    ],
  },
]
