/*
 * Holds the culture section's stories as literal data, exported as one array in which each element
 * is a complete Story. The body of a story is a list of blocks made by the imported helpers, and
 * their order in the array is the reading order. The helpers run once, when the module is loaded,
 * so the array is built before an importer can read it. Stories point to one another by numeric id
 * through related, so an id has to stay the same for as long as another story mentions it.
 */
import { heading, list, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids run from 3501101 to 3501112 and are written by hand, so moving an entry changes no id. Array
 * order isn't age order: hoursAgo starts 5, 12, 22, 52, 2. Links in related go both ways, as when
 * 3501101 lists 3501108 and is listed back; removing a story means cleaning its partners too.
 * Picture variants run from 60 to 72 without repeats, 61 being a picture inside the first body.
 * The one video, 3501104, sets videoSeconds to 268, or 4 minutes 28 seconds. Some strings carry
 * inline italic or bold tags, which must be closed within the same string.
 */
export const culturaStories: Story[] = [
  {
    id: 3501101,
    kind: 'article',
    section: 'cultura/musica-y-libros',
    title: 'El afinador de Guapi: la vida de un hombre que le pone oído a la madera',
    summary:
      'Don Silvino Angulo fabrica marimbas sin diapasón ni planos. A sus 81 años graba, tecla por tecla, la afinación que aprendió de su abuelo, antes de que se pierda.',
    hoursAgo: 5,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Marimba', 'Guapi', 'Música del Pacífico', 'Perfil'],
    picture: {
      scene: 'guitar',
      mood: 'dusk',
      variant: 60,
      alt: 'Instrumentos de cuerda y madera colgados en la pared de un taller',
      caption: 'En el taller de Guapi conviven marimbas, cununos y dos guitarras en reparación.',
    },
    audio: true,
    related: [3501102, 3501108],
    body: [
      text(
        'Silvino Angulo golpea una tabla de chonta con el nudillo, la acerca a la oreja izquierda, que es la buena, y niega con la cabeza. “Está peleando con la otra”, dice. Le quita una viruta del ancho de una uña y vuelve a golpear. La diferencia, para quien llega de afuera, no existe. Para él es la que hay entre una marimba y un montón de leña.',
      ),
      text(
        'Tiene 81 años y vive en una casa de palafito en Guapi, Cauca, a donde se llega en avioneta o en lancha, nunca por carretera. Ha hecho 214 marimbas. Lleva la cuenta con rayas en un horcón de la cocina, como los presos, aunque él prefiere decir que como los pescadores. Ninguna tiene la misma afinación que un piano, y ahí está el problema y también la maravilla.',
      ),
      text(
        'El taller es un cuarto sin paredes del lado del río. Hay un serrucho heredado, dos formones, una olla de brea y una guitarra a la que le falta la prima, que un vecino dejó hace tres años y no ha reclamado. No hay prensas ni lijadora. Para sostener la tabla usa los pies, que tiene anchos y exactos como manos. “El día que el pie no sienta, dejo de hacer marimbas”, advierte.',
      ),
      heading('Una escala que no cabe en el teclado'),
      text(
        'Las marimbas antiguas del Pacífico sur dividen la octava en siete pasos casi iguales, y no en los tonos y semitonos que suenan en la radio. Esa distancia, un poco más ancha aquí y más angosta allá, es la que hace que un currulao viejo parezca flotar. Desde hace 40 años, para poder tocar con guitarras y trompetas, casi todos los talleres afinan con un aparato. Los instrumentos suenan correctos. Y, según Angulo, suenan a visita.',
      ),
      text(
        'Él aprendió de su abuelo Eustaquio, que afinaba de noche, con la marea subiendo, porque decía que el río daba la nota más grave. El niño sostenía la vela. “Mi abuelo no me decía sube o baja. Me decía: esa tabla está triste, esa está brava. Yo tardé 15 años en saber de qué hablaba”, recuerda. Cuando por fin lo entendió, el abuelo ya estaba sordo y comprobaba la afinación con los dientes, mordiendo el mango del taco.',
      ),
      quote(
        'La marimba no se afina con el número. Se afina con el recuerdo.',
        'Silvino Angulo',
        'Constructor de marimbas',
      ),
      text(
        'Hace tres años, una etnomusicóloga de Popayán, Juliana Velasco, llegó con un micrófono y una pregunta: si él faltaba, ¿cómo se sabría cuál era el sonido? Angulo le ofreció café y le contestó cuatro días después. Empezaron entonces una tarea minuciosa: grabar cada tabla de las 17 marimbas antiguas que quedan en las casas de la región, medirlas, pesarlas y anotar lo que él dice de cada una.',
      ),
      text(
        'El archivo suma ya 391 tablas. Al lado de la frecuencia en hercios hay una columna titulada “Don Silvino”, donde se lee: “alegre pero floja”, “llama a la del lado”, “esta se crió en agua salada”. Velasco pensó al principio que era un adorno. Después cruzó los datos y encontró que las palabras coincidían con los armónicos. Las tablas “bravas” tenían todas el segundo armónico alto. “Había un sistema completo, solo que estaba escrito en adjetivos”, explica.',
      ),
      text(
        'El trabajo también encontró pérdidas. En Timbiquí, una familia guardaba los restos de una marimba de 1911, comida por el comején salvo en tres tablas. Angulo las hizo sonar, se quedó callado y luego reconstruyó las otras 20 de memoria, cantando la que seguía. Al compararlas con una grabación de los años sesenta, hallada después en un archivo, la diferencia era menor que la que produce un cambio de clima.',
      ),
      picture({
        scene: 'river-boat',
        mood: 'dusk',
        variant: 61,
        alt: 'Una canoa cargada de tablas cruza un río ancho al atardecer',
        caption: 'La chonta viaja dos días por agua desde las cabeceras del río.',
      }),
      heading('La madera se corta en menguante'),
      text(
        'Una marimba comienza en el monte. La palma de chontaduro se tumba en luna menguante, cuando tiene menos savia, y se deja bajar por el río. Luego pasa entre seis meses y un año encima del fogón, tomando humo, para que el comején no la quiera. Los tubos son de guadua y se cortan al largo del sonido: si el aire de adentro no responde a la tabla, el golpe se apaga como una piedra en el barro.',
      ),
      text(
        'Por una marimba de 23 tablas, que le toma cuatro meses, cobra dos millones y medio de pesos. En las ciudades se consiguen por la mitad, hechas en serie. Él no se queja de la competencia; se queja de que a los muchachos les regalen un instrumento mudo. En la casa de la cultura del pueblo hay ocho marimbas afinadas con aparato. Los viernes, cuando nadie mira, Angulo entra con un formón en el bolsillo y les hace lo que llama “una visita médica”.',
      ),
      heading('La heredera inesperada'),
      text(
        'De sus nueve hijos, ninguno quiso el oficio. Tres están en Cali, uno en Chile y los demás prefirieron la pesca. Quien se sienta hoy a su lado es Daryeli Cuero, una vecina de 16 años que llegó a pedir prestado un martillo y se quedó mirando. En el pueblo hubo murmullos: las mujeres cantan, cargan la tradición de los arrullos, pero no construyen. Él zanjó el asunto en la puerta de la iglesia: “El oído no tiene falda ni pantalón”.',
      ),
      text(
        'Cuero ha terminado dos marimbas. La primera se la compró el propio maestro para poder corregirla. La segunda está en la escuela de la vereda Limones y ya tiene una tabla rota, buena señal, porque quiere decir que la tocan. La muchacha usa el archivo de grabaciones en el teléfono, con un audífono en un oído y la madera en el otro. Al comienzo a él le pareció trampa. Después le pidió que le consiguiera un audífono.',
      ),
      text(
        'En las tardes practican lo más difícil, que es no hacer nada. El maestro toca una tabla y los dos esperan a que se apague del todo. Son siete u ocho segundos. Ella debe decir en qué momento dejó de oírla y él, con la oreja buena, confirma. Al principio la muchacha perdía siempre. Ahora a veces levanta la mano después que él, y entonces don Silvino se ríe y le echa la culpa a los años.',
      ),
      text(
        'El resultado de todo ese trabajo se escuchará el próximo mes en Popayán y en Cali: un concierto con cuatro marimbas de afinación antigua, seis cantadoras y ningún instrumento que las obligue a ceder. Las grabaciones quedarán abiertas para cualquier taller, con una sola condición, que dictó Angulo y que la etnomusicóloga transcribió en la primera página: quien copie el sonido debe decir de qué río es.',
      ),
      text(
        'Al caer la tarde, el maestro arma por fin la tabla que peleaba. Toca tres notas, luego cinco. Del otro lado del agua alguien contesta con un grito largo. Él sonríe sin dejar de mirar la madera. “¿Oyó? Ya no está peleando. Ahora están conversando”. Saca la navaja del bolsillo, se levanta con trabajo y va a la cocina a marcar la raya número 215.',
      ),
    ],
  },
  {
    id: 3501102,
    kind: 'article',
    section: 'cultura/musica-y-libros',
    title: 'Una novela escrita en notas de voz gana el premio de narrativa joven',
    summary:
      'La autora, una domiciliaria de Pereira, dictó “Semáforo en rojo” entre un pedido y otro. El jurado destacó su “oído feroz”.',
    hoursAgo: 12,
    authors: ['sara-piedrahita'],
    tags: ['Libros', 'Premios', 'Pereira'],
    picture: {
      scene: 'bookshelf',
      variant: 62,
      alt: 'Una biblioteca doméstica con libros de lomos de colores',
      caption: 'El libro llegará a las librerías en dos meses, en una edición de 4.000 ejemplares.',
    },
    audio: true,
    related: [3501101, 3501109],
    body: [
      text(
        'Karen Lizeth Ospina, de 27 años, repartió comida en bicicleta durante tres años por las lomas de Pereira. En cada semáforo grababa en el teléfono lo que acababa de oír en las porterías. De esos 1.146 audios salió <i>Semáforo en rojo</i>, la novela que acaba de ganar el premio de narrativa joven, dotado con 60 millones de pesos y la publicación del libro.',
      ),
      text(
        'La historia sigue a una repartidora que empieza a recibir pedidos de un apartamento vacío. Cada capítulo dura lo que un trayecto y ninguno pasa de seis páginas. El jurado, que leyó 312 manuscritos sin firma, habló de “un oído feroz para la cortesía y la humillación” y de un humor que “no le pide permiso a la tristeza”.',
      ),
      text(
        'Ospina estudió dos semestres de licenciatura y se retiró para trabajar. Transcribió los audios en la biblioteca pública de Cuba, su barrio, donde un bibliotecario le reservaba el computador de la esquina. “Al principio borraba las muletillas para que pareciera literatura. Un día las dejé todas y ahí empezó a parecer literatura”, dice.',
      ),
      heading('Lo que viene'),
      text(
        'Con el dinero piensa comprar tiempo: calcula que le alcanza para escribir 20 meses sin montarse en la bicicleta, aunque no descarta volver a ella los fines de semana, “porque en la casa nadie le habla a uno tan raro”. Prepara un libro de cuentos sobre vigilantes nocturnos.',
      ),
      text(
        'Los lectores de la edición final no encontrarán mapas ni direcciones, aunque en Pereira ya juegan a reconocer los edificios. Una administradora se dio por aludida en el capítulo nueve y le escribió para protestar. Ospina le contestó que el personaje estaba inspirado en otras cuatro. Terminaron tomando tinto, y de esa conversación salió un cuento.',
      ),
      text(
        'El premio, que se entrega desde hace 14 años a autores menores de 35, ha descubierto a varios de los nombres que hoy se leen en los clubes de lectura del país. Es la segunda vez que lo gana alguien de Risaralda y la primera en que el manuscrito llegó con una nota que advertía: “Leer en voz alta”.',
      ),
    ],
  },
  {
    id: 3501103,
    kind: 'article',
    section: 'cultura/cine-y-tv',
    title: 'El cine de barrio vuelve por la puerta de la panadería',
    summary:
      'Cuarenta y tres salas de menos de 60 sillas abrieron en dos años en locales que antes fueron talleres, iglesias y hornos. La mayoría ya cubre sus gastos.',
    hoursAgo: 22,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Cine', 'Barrios', 'Industrias culturales'],
    picture: {
      scene: 'cinema',
      mood: 'night',
      variant: 63,
      alt: 'Una pequeña sala de cine con la pantalla encendida',
      caption: 'La sala de Barrio Triste, en Medellín, tiene 38 sillas de tres modelos distintos.',
    },
    related: [3501104],
    body: [
      text(
        'En el barrio San Antonio de Cali, el olor a pandebono entra a la función. La sala se llama El Horno, tiene 44 sillas y ocupa lo que fue la trastienda de una panadería. La boleta cuesta 9.000 pesos y da derecho a un café. En su primer año vendió 11.300, casi todas a personas que viven a menos de diez cuadras.',
      ),
      text(
        'No es un caso aislado. Una red de exhibidores independientes contó 43 microsalas abiertas en dos años en 19 ciudades, de Riohacha a Ipiales. Ninguna tiene más de 60 puestos. Entre todas suman menos pantallas que dos centros comerciales grandes, pero proyectaron el 58 por ciento de las funciones de películas colombianas del último semestre.',
      ),
      text(
        'El modelo se sostiene con cuentas de tienda. Un proyector usado vale 14 millones de pesos, el arriendo se comparte con otro negocio y la programación se arma con los vecinos, que votan en un tablero. “Si una película no llena, no es que el público sea malo: es que la pusimos el día del partido”, dice Mauricio Hurtado, fundador de la sala caleña.',
      ),
      heading('Niños por la mañana, clásicos por la noche'),
      text(
        'Seis de cada diez salas trabajan con colegios en la jornada de la mañana, lo que paga los servicios públicos. En la noche caben el cine negro, los documentales y las películas que duraron una semana en la cartelera comercial. En Barrancabermeja, una cinta sobre pescadores del Magdalena lleva 26 semanas en cartel: los protagonistas viven en la cuadra.',
      ),
      text(
        'Falta resolver lo legal. Las normas exigen a una sala de 40 sillas la misma salida de emergencia y los mismos permisos que a una de 400, y tres debieron cerrar por eso. Los exhibidores presentaron una propuesta de categorías por tamaño, que las autoridades locales de cuatro ciudades aceptaron estudiar. Entretanto, en Cali, la función de las siete empieza cuando sale la última bandeja.',
      ),
    ],
  },
  {
    id: 3501104,
    kind: 'video',
    section: 'cultura/cine-y-tv',
    title: 'Así se dibuja una nube: detrás de la serie animada hecha en Tunja',
    summary:
      'Veintidós animadores pintaron a mano 31.000 fondos del altiplano para contar la amistad entre una niña y un frailejón.',
    hoursAgo: 52,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Animación', 'Televisión', 'Boyacá'],
    videoSeconds: 268,
    picture: {
      scene: 'paramo',
      mood: 'dawn',
      variant: 64,
      alt: 'Frailejones en un páramo cubierto de niebla al amanecer',
      caption: 'El equipo pasó dos semanas en el páramo para copiar los tonos de la niebla.',
    },
    related: [3501103],
    body: [
      text(
        'La niebla del páramo no es blanca. En el estudio de Tunja donde se hace <i>Nana y el Viejo Verde</i> la pintan con once grises distintos, casi todos con una gota de violeta. En este video, la directora de arte Lorena Pulido muestra cómo se construye un fondo de la serie, desde la acuarela hasta el momento en que la nube empieza a moverse.',
      ),
      text(
        'La historia tiene 13 capítulos de 11 minutos y una pareja improbable: una niña que se muda a la casa de su abuelo y un frailejón de 200 años que ha olvidado por qué está enojado. Los guiones se leyeron antes en cuatro escuelas rurales de Boyacá. Los niños hicieron cambiar el final del tercer episodio, que les pareció “de regaño”.',
      ),
      text(
        'Veintidós animadores, la mayoría menores de 30 años, trabajaron durante 28 meses. Cada segundo de la serie lleva 12 dibujos y cada dibujo pasa por tres manos. El presupuesto, 2.900 millones de pesos, es la quinta parte del que tendría una producción similar en Europa, y se reunió con estímulos públicos, una coproductora y la preventa a dos canales.',
      ),
      text(
        'La música se grabó en la iglesia de un pueblo vecino, con tiple, chirimía y un coro de niños que ya salieron de la niñez: entre el primer ensayo y el último, a tres les cambió la voz. Los directores decidieron no reemplazarlos. En el capítulo final, cuando la protagonista crece, se oye que el coro también.',
      ),
      text(
        'El estreno será en la televisión pública regional y después en salas pequeñas, con un taller de dibujo al final de cada función. El equipo ya escribe una segunda temporada, en la que aparecerá un oso de anteojos “que no sabe que es famoso”.',
      ),
    ],
  },
  {
    id: 3501105,
    kind: 'article',
    section: 'cultura/arte-y-teatro',
    title: 'Doce actrices, un bus y ninguna silla: el montaje que recorre la ciudad en marcha',
    summary:
      'La obra sucede en una ruta real entre Bosa y Chapinero. El público paga el pasaje y nunca sabe quién actúa.',
    hoursAgo: 2,
    authors: ['sara-piedrahita'],
    tags: ['Teatro', 'Bogotá', 'Transporte'],
    picture: {
      scene: 'transit-bus',
      mood: 'dusk',
      variant: 65,
      alt: 'Un bus urbano avanza por una avenida con las luces encendidas al atardecer',
      caption: 'La función dura lo que dure el trancón: entre 70 y 115 minutos.',
    },
    related: [3501106],
    audio: true,
    body: [
      text(
        'Una mujer sube en la avenida Ciudad de Cali con una torta de cumpleaños y pide que alguien se la sostenga. Tres paraderos después llama por teléfono a una hija que no contesta. Nadie en el bus sabe si es de verdad. Así empieza <i>Próxima parada</i>, la obra del colectivo Las Pasajeras que ocurre en una ruta contratada entre Bosa y Chapinero, con 40 espectadores y 12 actrices mezcladas entre ellos.',
      ),
      text(
        'El texto nació de 85 entrevistas con empleadas domésticas, enfermeras y vendedoras que pasan hasta cuatro horas diarias en el transporte. “El bus es el único lugar donde muchas están solas, y están solas con 90 personas encima”, dice la directora, Maritza Cuéllar, que durante un año hizo el trayecto con una libreta.',
      ),
      text(
        'No hay escenario ni aplausos. Las escenas se cruzan, se interrumpen por los frenazos y a veces se pierden: quien va adelante ve una discusión por un puesto y quien va atrás, una despedida. La luz la ponen los semáforos. En la función de estreno, un pasajero regañó a una actriz por hablar duro y otro, conmovido, le ofreció trabajo.',
      ),
      text(
        'Es un teatro de riesgos calculados. Dos personas del equipo van de civil para cuidar al público, el conductor ensayó durante seis semanas y hay una versión corta por si se daña el motor. La boleta vale lo mismo que un pasaje y el 30 por ciento de los cupos se reserva para trabajadoras que hacen esa ruta.',
      ),
      text(
        'Las 18 funciones previstas se agotaron en dos días y el colectivo negocia una segunda temporada. Medellín y Quito preguntaron por la obra. Cuéllar contestó que sí, con una condición: que antes la dejen montarse al bus tres meses.',
      ),
    ],
  },
  {
    id: 3501106,
    kind: 'article',
    section: 'cultura/arte-y-teatro',
    title: 'Museos: la noche en que se puede tocar todo',
    summary:
      'Réplicas en arcilla, madera y bronce permiten recorrer con las manos 60 piezas precolombinas. La idea nació de un vigilante ciego.',
    hoursAgo: 77,
    authors: ['sara-piedrahita'],
    tags: ['Museos', 'Accesibilidad', 'Arte precolombino'],
    picture: {
      scene: 'museum-hall',
      mood: 'night',
      variant: 66,
      alt: 'Sala de museo en penumbra con piezas sobre pedestales iluminados',
      caption: 'Las visitas son a oscuras también para quienes ven.',
    },
    audio: true,
    related: [3501105, 3501107],
    body: [
      text(
        'En la sala no hay luz ni letreros que digan “no tocar”. Hay 60 réplicas de urnas, ocarinas y figuras de los antiguos pobladores del Magdalena, puestas a la altura de la cintura, y 20 personas que las recorren con los dedos. Nueve de ellas son ciegas; las demás llevan los ojos vendados. La visita nocturna del museo arqueológico de Honda dura una hora y tiene lista de espera hasta dentro de cinco semanas.',
      ),
      text(
        'La propuso Efrén Bocanegra, vigilante del museo durante 19 años, que perdió la vista por un glaucoma. Cuando volvió de la incapacidad descubrió que conocía la colección entera y que ya no tenía cómo entrar en ella. “Yo le había dicho a miles de personas que no tocaran. Me tocó pedirles perdón”, bromea. Hoy es el guía principal.',
      ),
      text(
        'Las copias las hicieron ceramistas de La Chamba, en Tolima, con la misma técnica de bruñido con piedra de las originales. Cada una pesa y se enfría igual que la pieza de la vitrina. Un detalle que los arqueólogos no esperaban: al tocar una urna funeraria, varios visitantes encontraron en la base la huella de un pulgar que no aparecía en las fichas de catálogo.',
      ),
      text(
        'Para quienes ven, la experiencia resulta extraña. La mayoría comienza tocando con un dedo, como si la pieza quemara, y a los diez minutos usa las dos manos. Al final se quitan las vendas y se les muestra una foto de lo que tuvieron entre los dedos. Casi nadie acierta. Una arquitecta juró que había acariciado un jaguar durante un buen rato; era una señora sentada.',
      ),
      quote(
        'Con los ojos uno entra a un museo. Con las manos, el museo entra en uno.',
        'Efrén Bocanegra',
        'Guía',
      ),
      text(
        'El proyecto costó 210 millones de pesos y sus moldes se compartirán con otros siete museos regionales. En Colombia viven cerca de dos millones de personas con alguna dificultad para ver, y apenas 14 de los más de 400 museos registrados tienen material táctil permanente.',
      ),
    ],
  },
  {
    id: 3501107,
    kind: 'article',
    section: 'cultura/arte-y-teatro',
    title: 'Un escultor funde 4.000 llaves perdidas para hacer una puerta',
    summary:
      'La obra se instalará en la plaza de mercado de Armenia. Cada llave llegó con la historia de una casa que ya no existe.',
    hoursAgo: 125,
    authors: ['luz-dary-echavarria'],
    tags: ['Escultura', 'Armenia', 'Memoria'],
    picture: {
      scene: 'sculpture',
      variant: 67,
      alt: 'Una escultura de metal sobre un pedestal en una plaza',
      caption: 'La puerta mide cuatro metros y no tiene cerradura.',
    },
    related: [3501106],
    audio: true,
    body: [
      text(
        'La primera llave se la dio su madre: abría la casa del barrio Brasilia, en Armenia, que se cayó en el terremoto de 1999. Con esa en el bolsillo, el escultor Gildardo Londoño Mejía puso un cajón en la plaza de mercado y un aviso que decía “Recibo llaves que ya no abren nada”. En dos años le dejaron 4.126.',
      ),
      text(
        'Con ellas levanta una puerta de bronce de cuatro metros que quedará abierta para siempre en la misma plaza. Unas llaves están fundidas; otras, enteras, sobresalen del metal como un relieve. Hay candados de bicicleta, llaves de hotel con número, una de cinturón de cuero y la de un consultorio odontológico que nadie ha reclamado.',
      ),
      text(
        'Casi todas vinieron con un papel. Londoño los copió en 11 cuadernos: “De la finca que vendimos mal”, “De cuando éramos cinco”, “La boté tres veces y volvió”. Los textos se podrán oír en la plaza, leídos por los propios donantes, al arrimar la oreja a unos tubos de cobre junto a la puerta.',
      ),
      text(
        'La pieza más pequeña es la llave de un diario. La entregó una mujer de 70 años, que tenía nueve cuando la perdió y rompió el candado con una piedra para seguir escribiendo. La más grande, de 31 centímetros, era de la cárcel vieja. Londoño las puso juntas, a la altura de los ojos de un niño.',
      ),
      text(
        'La fundición se hace en Calarcá, en un taller que repara campanas. Cada colada reúne 90 kilos de metal y exige separar a mano el aluminio, que estropea la mezcla. El artista, de 63 años, no cobra honorarios; los comerciantes pagaron el carbón y el gremio de cerrajeros, con humor, los guantes.',
      ),
      text(
        'La inauguración será en cinco semanas. No habrá cinta ni discurso. Habrá un cajón nuevo, dice Londoño, porque las llaves siguen llegando: en los últimos días aparecieron tres con el barro de la creciente todavía encima.',
      ),
    ],
  },
  {
    id: 3501108,
    kind: 'article',
    section: 'cultura/musica-y-libros',
    title: 'Las bandas de viento de Córdoba llenan por primera vez un teatro de la capital',
    summary:
      'Cuatrocientos músicos de nueve pueblos tocarán porros durante seis horas. El más joven tiene ocho años; la mayor, 79.',
    hoursAgo: 33,
    authors: ['rafael-insignares'],
    tags: ['Porro', 'Córdoba', 'Conciertos'],
    picture: {
      scene: 'concert',
      mood: 'night',
      variant: 68,
      alt: 'Músicos en un escenario iluminado frente al público',
      caption: 'Las bandas ensayaron durante cuatro meses en la plaza de San Pelayo.',
    },
    related: [3501101],
    body: [
      text(
        'Salieron de San Pelayo, Cereté y Ciénaga de Oro en 13 buses, con los bombardinos acostados en las sillas y los músicos en el pasillo. Son 400 y vienen a Bogotá a hacer algo que ninguna banda pelayera había hecho: tocar seis horas seguidas en un teatro con terciopelo, sin toro, sin barro y con las 1.900 boletas vendidas.',
      ),
      text(
        'El programa va del porro palitiao al fandango de lenguas, y cierra con las nueve bandas juntas. El arreglo lo escribió Edilma Doria, clarinetista de 34 años y primera mujer que dirige una de las agrupaciones tradicionales del Sinú. “En la plaza uno toca para que la gente baile. Aquí van a estar sentados. Nos toca tocar para que les duelan las sillas”, dice.',
      ),
      text(
        'Las bandas son también escuelas. En los nueve pueblos hay 1.260 niños que aprenden por las tardes, muchos con instrumentos que pasan de una familia a otra. Un saxofón nuevo cuesta lo que un maestro gana en cuatro meses, y la mitad del recaudo se irá en boquillas, cañas y reparaciones.',
      ),
      text(
        'El viaje, además, es un reencuentro. En Bogotá viven unos 70.000 cordobeses y muchos compraron boletas por familias completas. A la entrada del teatro habrá un puesto de abanicos, aunque la ciudad esté a nueve grados, porque nadie concibe un porro sin algo en la mano. El reglamento de la sala prohíbe bailar en los pasillos. El administrador ha dicho que ese día tendrá mala vista.',
      ),
      text(
        'El mayor temor de la delegación era el frío. Los metales bajan de afinación cuando la temperatura cae, así que los músicos llegaron dos días antes para aclimatar trompetas y pulmones. Ensayaron en un parqueadero de Fontibón. A los 20 minutos había 300 vecinos bailando entre los carros, y un vigilante preguntó, sin mucha convicción, si tenían permiso.',
      ),
      text(
        'El concierto se grabará para un disco doble y una serie de partituras abiertas. La mayoría de estos porros se ha transmitido de oído durante más de un siglo; apenas una tercera parte está escrita.',
      ),
    ],
  },
  {
    id: 3501109,
    kind: 'article',
    section: 'cultura',
    title: 'Las bibliotecas públicas prestan más que libros: ahora también taladros, ollas y telescopios',
    summary:
      'En 26 municipios, el carné sirve para llevarse a la casa herramientas e instrumentos. La tasa de devolución es del 97 por ciento.',
    hoursAgo: 90,
    authors: ['sara-piedrahita'],
    tags: ['Bibliotecas', 'Comunidad'],
    picture: {
      scene: 'bookshelf',
      mood: 'dusk',
      variant: 69,
      alt: 'Estantes de una biblioteca pública con libros y objetos',
    },
    audio: true,
    related: [3501102],
    body: [
      text(
        'En la biblioteca de Sopetrán, entre la poesía y los atlas, hay un taladro percutor. Tiene código de barras, se presta por cinco días y ha salido 74 veces este año, más que cualquier novela. El bibliotecario, Jaime Andrés Puerta, lo puso en el catálogo por una razón práctica: una usuaria devolvió un libro de carpintería y contó que no tenía con qué hacer el primer hueco.',
      ),
      text(
        'La “biblioteca de las cosas” funciona ya en 26 municipios de Antioquia, Caldas, Boyacá y Nariño. El inventario depende del lugar: en Villa de Leyva hay telescopios; en Sandoná, máquinas para tejer; en Aguadas, ollas de 50 litros para los velorios y los cumpleaños. En total suman 2.300 objetos, donados en su mayoría.',
      ),
      text(
        'El temor era que las cosas no regresaran. Ocurrió lo contrario: el 97 por ciento se devuelve a tiempo, ocho puntos más que los libros. Los bibliotecarios creen que influye la vergüenza, porque todo el pueblo sabe quién tiene la olla. Las demoras se pagan leyendo en voz alta una hora en el hogar de adultos mayores.',
      ),
      text(
        'El sistema resuelve también asuntos que no estaban previstos. En Aguadas, dos familias que no se hablaban desde hace 11 años tuvieron que acordar quién recogía la olla grande, reservada para el mismo sábado. Hicieron un solo sancocho. La bibliotecaria, Luz Marina Osorio, guardó la ficha de préstamo con las dos firmas y la puso en el estante de historia local.',
      ),
      text(
        'También cambió el público. El 41 por ciento de quienes sacaron una herramienta no pisaba una biblioteca desde el colegio, y uno de cada tres se llevó además un libro. El más pedido por los usuarios del taladro es un manual de instalaciones eléctricas. El segundo, para sorpresa de Puerta, una antología de poemas de amor.',
      ),
      note(
        'Cómo sumar un objeto',
        'Las bibliotecas reciben herramientas e instrumentos <b>en buen estado</b>. Cada donación queda con el nombre de la familia en la etiqueta, si así lo quiere.',
      ),
    ],
  },
  {
    id: 3501110,
    kind: 'article',
    section: 'cultura/gastronomia',
    title: 'El regreso del cubio: ocho cocineras rescatan los tubérculos que el altiplano olvidó',
    summary:
      'Chuguas, ibias y cubios vuelven a los menús de Bogotá y Boyacá. Los campesinos reciben tres veces más que por la papa.',
    hoursAgo: 39,
    authors: ['natalia-ordosgoitia'],
    tags: ['Gastronomía', 'Boyacá', 'Tubérculos andinos'],
    picture: {
      scene: 'plate-of-food',
      variant: 70,
      alt: 'Un plato hondo servido con tubérculos y hierbas sobre una mesa de madera',
      caption: 'Cubios asados con queso de hoja y aceite de guascas.',
    },
    audio: true,
    related: [3501111],
    body: [
      text(
        'El cubio tiene mala fama: es amargo, ensucia las manos y recuerda a la sopa obligatoria de las abuelas. María del Tránsito Suárez, cocinera de Ventaquemada, sabe que todo eso se arregla con sol. Los deja tres días al aire antes de meterlos al horno, y el almidón se vuelve azúcar. “No era que fueran feos. Era que nos entró el afán”, dice.',
      ),
      text(
        'Ella y otras siete cocineras de Boyacá y Cundinamarca formaron una red que compra cubios, ibias y chuguas a 112 familias. Hace diez años solo quedaban 40 hectáreas sembradas en la zona; hoy son 260. El kilo se paga a 4.500 pesos en la finca, tres veces el precio promedio de la papa, y no hay que fumigar, porque la planta espanta sola a los gusanos.',
      ),
      text(
        'La compra tiene reglas poco comunes: se paga el mismo día, se acepta el tubérculo torcido y se reserva una décima parte de la cosecha como semilla. Las familias jóvenes empezaron a volver al cultivo por esa seguridad. Yeison Cuervo, de 24 años, dejó un empleo de vigilante en Tunja y sembró media hectárea. “Cuido matas de noche y de día, pero estas no me piden la cédula”, bromea.',
      ),
      text(
        'En 17 restaurantes de Bogotá aparecen ahora en puré, encurtidos o en un helado de ibia con panela que nadie adivina. Suárez mira esos platos con cariño y algo de sospecha. Su receta lleva cuatro ingredientes, cabe en una olla de barro y alcanza para ocho.',
      ),
      heading('Cubios al horno, como en Ventaquemada'),
      list(
        'Asolee un kilo de cubios durante tres días, volteándolos por la tarde.',
        'Lávelos con cepillo, pártalos a lo largo y cocínelos diez minutos con sal.',
        'Escúrralos y llévelos al horno muy caliente, con manteca y ajo, durante 35 minutos.',
        'Sírvalos con queso fresco, guascas picadas y limón.',
      ),
      text(
        'La red prepara un banco de semillas con 38 variedades, algunas conservadas por una sola familia. La más rara es una chugua casi negra que crece en una ladera de Turmequé. La dueña del lote, de 88 años, la seguía sembrando por costumbre. No sabía que era la última.',
      ),
    ],
  },
  {
    id: 3501111,
    kind: 'article',
    section: 'cultura/gastronomia',
    title: 'En Tumaco, el mejor restaurante abre cuando baja la marea',
    summary:
      'Las piangüeras cocinan lo que recogen ese mismo día. Hay doce puestos, un menú y ninguna reserva.',
    hoursAgo: 160,
    authors: ['wilmer-palomeque'],
    tags: ['Gastronomía', 'Tumaco', 'Manglar'],
    picture: {
      scene: 'kitchen-table',
      mood: 'day',
      variant: 71,
      alt: 'Una mesa de cocina con ollas, limones y un mantel de cuadros',
      caption: 'El encocado se sirve en la misma olla, al centro de la mesa.',
    },
    related: [3501110],
    body: [
      text(
        'Para saber a qué hora se almuerza hay que mirar la tabla de mareas. Si el agua baja a las siete, las mujeres entran al manglar con botas y humo de coco para espantar los mosquitos, sacan las pianguas del barro con la mano y a la una hay comida. Si baja a las once, se almuerza a las cinco. En la casa de Florencia Quiñones, en Tumaco, nadie discute con la luna.',
      ),
      text(
        'El comedor tiene doce puestos y un solo menú: caldo, encocado de piangua, arroz con titoté, patacón y jugo de naidí. Cuesta 32.000 pesos. Quiñones, de 57 años, lo abrió con seis compañeras de una asociación de recolectoras, cansadas de vender el ciento de conchas a precios que no alcanzaban para el pasaje.',
      ),
      text(
        'La regla de la casa es ecológica antes que culinaria: toda piangua de menos de cinco centímetros vuelve al barro. Cada comensal recibe una regla de madera y puede medir la suya. Desde que se acordó la talla, hace cuatro años, las recolectoras encuentran un 22 por ciento más de animales adultos en los mismos raiceros.',
      ),
      text(
        'El secreto del encocado es la segunda leche, la que sale de exprimir el coco ya exprimido, y una hierba que crece en las azoteas, esos jardines en canoas viejas levantadas sobre estacas. “La chillangua no se cambia por cilantro”, advierte la cocinera. “Con cilantro queda rico. Con chillangua queda Tumaco”.',
      ),
      text(
        'Los fines de semana llegan visitantes de Pasto, a cinco horas por carretera, y se quedan a dormir para acompañar la recolección. Salen con barro hasta la cintura, dos docenas de pianguas en el mejor de los casos y un respeto nuevo por el precio del plato.',
      ),
    ],
  },
  {
    id: 3501112,
    kind: 'article',
    section: 'cultura/entretenimiento',
    title: 'Guía para un fin de semana de carnaval sin salir de su ciudad',
    summary:
      'Comparsas, cuenteros, planetario y una verbena de barrio: nueve planes gratuitos o de menos de 20.000 pesos.',
    hoursAgo: 16,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Planes', 'Agenda', 'Carnaval'],
    picture: {
      scene: 'carnival',
      variant: 72,
      alt: 'Comparsa con trajes de colores y máscaras en una calle',
      caption: 'Las comparsas de barrio salen a las tres de la tarde.',
    },
    body: [
      text(
        'No hace falta tiquete de avión para ponerse una máscara. Este fin de semana, ocho ciudades abren sus calles a comparsas que ensayaron desde hace meses, y hay planes para quien prefiera el silencio. Esta es una selección de la redacción, probada con niños, con suegros y con lluvia.',
      ),
      text(
        'Escogimos planes que no necesitan reserva ni madrugada heroica, y que se pueden combinar entre sí. Los precios son por persona. En todos hay baños cerca, asunto que las agendas culturales olvidan y que decide la suerte de cualquier tarde con niños.',
      ),
      heading('Para moverse'),
      list(
        '<b>Barranquilla</b>: desfile de disfraces hechos con material reciclado, en el barrio Abajo. Gratis, desde las tres de la tarde.',
        '<b>Pasto</b>: taller abierto de carrozas, donde los artesanos dejan pegar papel encolado a los visitantes.',
        '<b>Cali</b>: salsa en los andenes de El Obrero, con orquesta de vecinos y baldosa resbalosa.',
      ),
      heading('Para sentarse'),
      list(
        '<b>Medellín</b>: maratón de cuenteros al aire libre. Lleve ruana: el último empieza a las diez de la noche.',
        '<b>Bogotá</b>: función de planetario con música de cámara en vivo, 15.000 pesos.',
        '<b>Bucaramanga</b>: cine mudo con pianista en el parque San Pío.',
      ),
      heading('Para comer'),
      list(
        '<b>Ibagué</b>: feria de la lechona, con concurso de crujientes.',
        '<b>Popayán</b>: ruta de empanadas de pipián a pie, con mapa y antiácido incluido.',
        '<b>Santa Marta</b>: desayuno de cayeye en el mercado, antes de las nueve.',
      ),
      text(
        'Tres consejos valen para todas: llegue en transporte público, porque habrá cierres; lleve efectivo en billetes pequeños, que los vendedores agradecen; y pregunte antes de fotografiar de cerca a quien va disfrazado. La mayoría dice que sí y además posa mejor.',
      ),
      text(
        'Si llueve, los desfiles se corren, no se cancelan. En Barranquilla, el año pasado, el aguacero llegó a mitad del recorrido y la comparsa de las garzas fue la única que pareció haberlo planeado.',
      ),
    ],
  },
]
