/*
 * Supplies the sports coverage as one typed constant, spread over subsections through each story's
 * section path. Block helpers build the bodies at module load, so the array is complete as soon as
 * it is imported, and block order is reading order. Stories are tied together in two independent
 * ways: numeric ids in related, and hand-written anchors inside the prose. Neither is derived from
 * the target story, so renaming, moving or removing one means searching for both. Recurring teams
 * and athletes also carry facts from one article to another, which makes a change to a result or a
 * name a change to several bodies.
 */
import { heading, list, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Inline links follow section, then a title slug, then the id: in the slug for 3501406 "3.100"
 * becomes "3-100" and "niños" becomes "ninos". Editing that title, section or id leaves the
 * written href behind. The related ids all resolve within this array but need not be mutual:
 * 3502017 points to 3501401, which does not point back. Array order is not chronological, since an
 * hoursAgo of 21 precedes 3 in cycling, and fractions such as 1.2 occur. Picture variants repeat,
 * so they cannot serve as keys. In 3501414 the listed places must total the headline: 16 + 9 + 12
 * + 5 + 4 + 4 + 8 = 58.
 */
export const deportesStories: Story[] = [
  {
    id: 3501401,
    kind: 'article',
    section: 'deportes/futbol-colombiano',
    title: 'Deportivo Nevado remonta dos goles en el barro y es el primer finalista',
    summary:
      'El equipo de Manizales perdía 0-2 al minuto 71 y ganó 3-2 a Unión Ribereña. El tercero lo marcó un juvenil de 17 años.',
    hoursAgo: 1.2,
    authors: ['fabian-cifuentes'],
    tags: ['Fútbol', 'Liga', 'Deportivo Nevado', 'Manizales'],
    picture: {
      scene: 'football-stadium',
      mood: 'rain',
      variant: 120,
      alt: 'Estadio de fútbol iluminado bajo la lluvia',
      caption: 'El partido estuvo detenido 22 minutos por el aguacero.',
    },
    audio: true,
    related: [3501402, 3501403],
    body: [
      text(
        'Cuando el balón dejó de rodar, Deportivo Nevado empezó a jugar. Bajo un aguacero que convirtió el área en una piscina, el equipo de Manizales volteó un 0-2 en 19 minutos, derrotó 3-2 a Unión Ribereña de Barranquilla y se clasificó a la final de la liga, a la que no llegaba hacía 14 años. El gol de la victoria, al minuto 90, fue de Samuel Tabares, que tiene 17 años y examen de física esta semana.',
      ),
      text(
        'Los visitantes habían manejado la noche con el oficio de su capitán, Jáder Pacheco, autor del primero de tiro libre y asistente en el segundo. Con la serie 4-2 en el global y media tribuna buscando la salida, el técnico local, Orlando Castrillón, hizo lo que no había hecho en todo el año: sacó a sus dos volantes de marca y metió tres delanteros.',
      ),
      text(
        '“No fue valentía, fue que ya no cabía el miedo”, explicó después, con los zapatos en la mano. El descuento llegó a los 72, en un rebote que Edwin Zuleta empujó con la rodilla. El empate, a los 83, en un cabezazo de Brayan Loaiza tras un córner que el viento devolvió hacia el arco.',
      ),
      heading('La jugada del charco'),
      text(
        'Lo que siguió se contará durante años. Tabares persiguió un pase largo que parecía del arquero, el balón se frenó en un charco y el muchacho llegó primero. Tocó con la punta, casi con pena. La pelota tardó cuatro segundos en cruzar la línea. “Yo sabía que se iba a parar, porque en mi cancha siempre se para ahí”, dijo el juvenil, que aprendió a jugar en la vereda La Cabaña.',
      ),
      list(
        'Remates: Nevado 21, Ribereña 9.',
        'Posesión: 43 y 57 por ciento.',
        'Global de la serie: 5-4 para los manizaleños, que habían empatado 2-2 en Barranquilla.',
      ),
      text(
        'Ribereña reclamó una falta previa al segundo gol y dejó la cancha entre aplausos, algo raro en estos tiempos. El rival de Nevado saldrá del cruce entre <a href="/deportes/futbol-colombiano/real-altiplano-apuesta-por-un-tecnico-que-no-grita-3501403">Real Altiplano</a> y Atlético Farallones, que igualaron 1-1 en la ida. La final comenzará dentro de ocho días. La boletería se abre mañana y la fila ya le da la vuelta al estadio.',
      ),
      text(
        'La tribuna popular tardó una hora en vaciarse. Los bomberos sacaban agua de la pista mientras varios miles de personas cantaban bajo los techos, y en el carril contrario de la avenida un bus de servicio público llevaba escrito el marcador con jabón. Castrillón, que estuvo cerca de ser despedido en la séptima fecha, salió por la puerta de atrás con el juvenil: había prometido dejarlo en la casa.',
      ),
    ],
  },
  {
    id: 3501402,
    kind: 'article',
    section: 'deportes/futbol-colombiano',
    title: 'La liga femenina tendrá 20 equipos y duración de ocho meses',
    summary:
      'Las jugadoras tendrán contrato todo el año por primera vez. El salario mínimo del torneo se duplica.',
    hoursAgo: 14,
    authors: ['yuliana-mosquera'],
    tags: ['Fútbol femenino', 'Liga', 'Contratos'],
    picture: {
      scene: 'football-player',
      mood: 'day',
      variant: 121,
      alt: 'Una futbolista conduce el balón en una cancha verde',
      caption: 'El torneo pasado reunió un promedio de 6.300 espectadores por partido.',
    },
    related: [3501401],
    audio: true,
    body: [
      text(
        'El torneo femenino dejará de ser un campeonato de 11 semanas para convertirse en una liga de verdad: 20 equipos, ocho meses de competencia y contratos de año completo. El acuerdo entre clubes y jugadoras, firmado tras cinco meses de negociación, incluye además un salario base que duplica el actual y licencia de maternidad sin perder el puesto.',
      ),
      text(
        'Hasta ahora, siete de cada diez futbolistas tenían otro trabajo. Luisa Fernanda Ararat, arquera de Atlético Farallones, conduce un taxi en Cali de lunes a jueves. “Atajaba un penal el domingo y el martes me preguntaban si aceptaba billete de 50.000”, cuenta. Su nuevo contrato, dice, le permitirá hacer algo insólito en su carrera: descansar.',
      ),
      text(
        'La plata sale de tres fuentes: derechos de televisión vendidos por separado de los masculinos, un patrocinio a cuatro años y la taquilla. La asistencia promedio pasó de 1.900 a 6.300 personas en tres temporadas, y la última final llevó 34.000 al estadio de Cali. Los organizadores calculan que el torneo cubrirá sus costos al tercer año.',
      ),
      heading('Lo que sigue pendiente'),
      text(
        'No todos los clubes llegan igual. Cuatro no tienen cancha propia de entrenamiento y dos comparten médico con el equipo masculino, que usa primero la camilla. El reglamento les da un año para cumplir, con multas que irán a un fondo para divisiones menores. Las jugadoras pidieron una cláusula más, que quedó escrita con todas sus letras: los uniformes serán de su talla.',
      ),
      text(
        'El campeonato comenzará en siete semanas. Deportivo Nevado y Sporting del Sinú debutan en la categoría, y el primer partido será en Montería, a las cinco de la tarde, con entrada gratuita para quien llegue con una niña de la mano.',
      ),
    ],
  },
  {
    id: 3501403,
    kind: 'article',
    section: 'deportes/futbol-colombiano',
    title: 'Real Altiplano apuesta por un técnico que no grita',
    summary: 'Evaristo Munévar dirige sentado, con una libreta. Su equipo es el menos goleado del semestre.',
    hoursAgo: 46,
    authors: ['fabian-cifuentes'],
    tags: ['Fútbol', 'Real Altiplano', 'Entrenadores'],
    picture: {
      scene: 'football-stadium',
      mood: 'dusk',
      variant: 122,
      alt: 'Tribunas de un estadio al atardecer',
    },
    related: [3501401],
    body: [
      text(
        'En el banco de Real Altiplano hay una silla plegable, un termo de agua de panela y un hombre de 58 años que no se levanta. Evaristo Munévar lleva 21 partidos dirigiendo al equipo bogotano y no le han visto una protesta. Los rivales le han hecho nueve goles, la cifra más baja del torneo en una década.',
      ),
      text(
        'Fue profesor de ajedrez en un colegio de Chía antes de entrenar, y se le nota. Sus jugadores reciben la noche anterior una hoja con tres ideas, nunca cuatro. “Si uno grita en el partido es porque no explicó en la semana”, dice. Durante los 90 minutos solo anota. En el descanso lee dos frases y reparte naranjas.',
      ),
      text(
        'El método tuvo un comienzo difícil. Perdió cuatro de los primeros seis encuentros y la hinchada, que extrañaba a un técnico con garganta, le dedicó un canto poco amable. Él lo copió en la libreta. “Rimaba bien”, recuerda. Luego llegaron 15 partidos sin derrota y una defensa que se mueve como si estuviera amarrada con pita.',
      ),
      text(
        'El central Cristian Balanta, que había pasado por ocho entrenadores, lo resume a su manera: “Con los otros yo corría asustado. Con el profe corro menos y llego antes”. Los números le dan la razón: el equipo recorre cuatro kilómetros menos por partido que el promedio y recupera siete balones más.',
      ),
      text(
        'En la semifinal, Altiplano visitará a Atlético Farallones con el 1-1 de la ida. Hay quien dice que una serie así se gana con carácter. Munévar no lo discute. Pidió que revisen la silla, porque la de Cali, la última vez, cojeaba.',
      ),
    ],
  },
  {
    id: 3501404,
    kind: 'article',
    section: 'deportes/futbol-internacional',
    title: 'Un central chocoano levanta la copa en Hamburgo después de 11 operaciones',
    summary:
      'Yeferson Murillo fue titular en la final que Nordhafen ganó por penaltis. Hace tres años le dijeron que no volvería a correr.',
    hoursAgo: 8,
    authors: ['yuliana-mosquera'],
    tags: ['Fútbol', 'Colombianos en el exterior', 'Alemania'],
    picture: {
      scene: 'football-player',
      mood: 'night',
      variant: 123,
      alt: 'Un futbolista corre con el balón bajo las luces del estadio',
      caption: 'Murillo jugó los 120 minutos y convirtió el cuarto penalti.',
    },
    audio: true,
    related: [3501405],
    body: [
      text(
        'La rodilla izquierda de Yeferson Murillo tiene cuatro tornillos, un injerto y un letrero imaginario que dice “no”. Con ella jugó 120 minutos, sacó un balón en la raya y pateó el cuarto penalti de la tanda en la que Nordhafen, de Hamburgo, ganó la copa por primera vez desde 1978. Al final no corrió a celebrar. Se sentó en el punto blanco y se tocó la cicatriz.',
      ),
      text(
        'El defensor de 29 años nació en Istmina y llegó a Europa a los 19. Tres años después, en un entrenamiento, se rompió los ligamentos y el cartílago. Siguieron 11 operaciones, una infección y un cirujano que le sugirió buscar otro oficio. Él buscó uno: durante 14 meses trabajó en la panadería de un compatriota, de tres a ocho de la mañana, y se rehabilitó por las tardes.',
      ),
      text(
        'Volvió en la cuarta división, con un contrato que se pagaba por partido jugado. Nordhafen lo llevó hace dos temporadas para completar la plantilla. Desde entonces disputó 61 encuentros, ganó el 68 por ciento de los duelos aéreos y se volvió el dueño de la frase que cuelga en el camerino: “Despacio, pero de primero”.',
      ),
      text(
        'El entrenador Jürgen Albers lo puso en la final en contra del consejo de los médicos, que le daban una hora de rodilla. Lo reemplazaría en el descanso, luego a los 60, después al comienzo del alargue. Cada vez que miró hacia la raya, Murillo estaba de espaldas. “No quería verle la cara al tablero”, explicó el defensor.',
      ),
      quote(
        'Me operaron once veces la rodilla y ninguna la terquedad.',
        'Yeferson Murillo',
        'Defensa de Nordhafen',
      ),
      text(
        'En Istmina vieron la final en una pantalla montada sobre el muelle. Su madre, doña Élida, no miró los penaltis: se quedó en la cocina contando en voz alta y supo que habían ganado por el ruido de las canoas. El jugador viajará en dos semanas para inaugurar una cancha. La pagó con la prima del título y pidió que tuviera, al lado, un consultorio de fisioterapia.',
      ),
    ],
  },
  {
    id: 3501405,
    kind: 'article',
    section: 'deportes/futbol-internacional',
    title: 'La Copa del Sur ensaya el fuera de lugar con sensores en los guayos',
    summary:
      'Las decisiones tardarán cuatro segundos en lugar de 70. Los árbitros piden que la última palabra siga siendo humana.',
    hoursAgo: 79,
    authors: ['diego-sanclemente'],
    tags: ['Fútbol', 'Arbitraje', 'Tecnología'],
    picture: {
      scene: 'football-stadium',
      mood: 'day',
      variant: 124,
      alt: 'Cancha de fútbol vista desde la tribuna en un día claro',
    },
    related: [3501404],
    body: [
      text(
        'Un chip de 11 gramos en la suela y otro en el balón bastarán para saber si un delantero estaba adelantado. La Copa del Sur, que reúne a 32 equipos del continente, probará el sistema en las 16 primeras fechas. La promesa es reducir de 70 a cuatro segundos la espera que hoy congela los goles.',
      ),
      text(
        'En los ensayos, hechos con juveniles en Montevideo, los sensores ubicaron cada pie con un error de 1,8 centímetros, tres veces menos que las líneas trazadas sobre la imagen. Hubo fallas curiosas: un jugador cambió de guayos en el descanso y, para la máquina, siguió en el camerino durante 20 minutos.',
      ),
      text(
        'Los árbitros apoyan la prueba con reservas. “La máquina sabe dónde está el pie, no si el jugador estorba al arquero”, advierte la jueza Maribel Saldarriaga, que participó en las sesiones. El protocolo deja esa interpretación en la cancha y prohíbe que la señal llegue antes de que termine la jugada.',
      ),
      text(
        'El costo también entra en la discusión. Equipar una cancha vale cerca de 160.000 dólares, una suma que 11 de los 32 participantes no puede asumir. La organización prestará los equipos durante la prueba y, si el sistema se adopta, propone descontarlo de los premios. Los clubes pequeños responden que ellos rara vez llegan a la ronda donde hay premios.',
      ),
      text(
        'Queda otra pregunta, la de los datos. Los chips registran también velocidad, fatiga y golpes, información valiosa en una negociación de contrato. El sindicato regional de futbolistas logró que se borre a las 48 horas, salvo autorización del jugador. Los hinchas, por su parte, quieren saber algo más simple: si por fin van a poder abrazarse sin mirar la pantalla.',
      ),
    ],
  },
  {
    id: 3501406,
    kind: 'article',
    section: 'deportes/ciclismo',
    title: 'La escuela de los 3.100 metros: donde los niños aprenden a subir antes que a ganar',
    summary:
      'En una vereda de Boyacá, una exciclista entrena a 74 niños con bicicletas armadas con sobras. Tres ya son profesionales. Ella insiste en que eso es lo de menos.',
    hoursAgo: 21,
    authors: ['fabian-cifuentes'],
    tags: ['Ciclismo', 'Boyacá', 'Niños', 'Crónica'],
    picture: {
      scene: 'cycling-climb',
      mood: 'dawn',
      variant: 125,
      alt: 'Ciclistas suben una carretera de montaña al amanecer',
      caption: 'El Alto de la Guacharaca tiene once kilómetros y una pendiente media del 8 por ciento.',
    },
    audio: true,
    related: [3501407, 3501408],
    body: [
      text(
        'A las cuatro y media de la mañana, en la vereda Siatoca, lo primero que se oye no son los gallos sino las cadenas. Vienen bajando por los caminos, una luz roja aquí, otra allá, hasta juntarse frente a un galpón de tejas de zinc donde Rosalbina Cely reparte agua de panela en pocillos de peltre. Hay 74 niños en la lista. Hoy llegaron 71. A los otros tres, dice ella, les toca ordeñar.',
      ),
      text(
        'La escuela se llama Rueda Libre y está a 3.100 metros de altura, en un pliegue de la cordillera entre Sogamoso y el páramo. No tiene página de internet ni patrocinador en la camiseta. Tiene 52 bicicletas, todas distintas, y una regla escrita con pintura de aceite en la pared: “Se sube conversando”. El que llega arriba sin aire para hablar, explica la profesora, subió mal.',
      ),
      heading('Una carrera de 19 minutos'),
      text(
        'Cely tiene 51 años y fue profesional cuando la palabra se usaba poco para las mujeres. Corrió seis temporadas, tres de ellas en Italia, con un sueldo que no alcanzaba para el arriendo. Su mejor resultado fue un segundo puesto en una etapa de montaña, a 19 segundos de la ganadora. “Diecinueve segundos que todavía estoy tratando de explicar”, dice mientras ajusta un sillín con una llave que cuelga de su cuello.',
      ),
      text(
        'Volvió a la vereda con dos clavículas remendadas y la intención de no ver una bicicleta en su vida. Se dedicó a la papa. Un día encontró a su vecino Ferney, de nueve años, subiendo al colegio en una cicla sin frenos, con un costal de cuadernos en la espalda. Lo regañó, le arregló los frenos y al día siguiente había cuatro niños en la puerta. De eso hace 13 años.',
      ),
      text(
        'La tercera semana tuvo que pedirle a su madre el corral de las ovejas. La sexta, una mamá llegó furiosa porque su hija había regresado con las rodillas raspadas; Cely le mostró las suyas, con cicatrices de cuatro países, y le sirvió un tinto. La señora volvió al día siguiente con una bolsa de retazos para hacer rodilleras. Hoy es la tesorera.',
      ),
      text(
        'El primer taller se hizo con las sobras de otros. Hay marcos que fueron de un cartero, ruedas de una panadería que quebró y un juego de cambios que mandó un turista suizo después de perderse en la niebla y ser rescatado por dos alumnas de 11 años. Los muchachos aprenden a soldar antes que a competir. Nadie puede montar una bicicleta que no sepa desarmar.',
      ),
      heading('El alto que enseña'),
      text(
        'A las cinco salen en fila, los pequeños adelante. El ascenso a la Guacharaca tiene 11 kilómetros y una pendiente media del 8 por ciento, con dos rampas que pasan del 14. Los grandes no pueden adelantar a los chicos hasta el último kilómetro. Parece una cortesía y es un método: obliga a los fuertes a regular y a los débiles a marcar el ritmo. En la curva 17, donde el viento pega de frente, todos se cierran como un puño.',
      ),
      quote(
        'El que sube con otro aprende a ganar. El que sube solo apenas aprende a llegar.',
        'Rosalbina Cely',
        'Fundadora de Rueda Libre',
      ),
      text(
        'La fisiología ayuda. A esta altura hay cerca de un 30 por ciento menos de oxígeno disponible que al nivel del mar, y los niños que crecen aquí desarrollan más glóbulos rojos. Un equipo de la universidad regional midió a 40 alumnos y encontró capacidades pulmonares 18 por ciento superiores a las de niños de la misma edad en tierra baja. Cely recibió el informe, dio las gracias y lo usó para nivelar una mesa.',
      ),
      text(
        'Los sábados hay una clase que ningún manual incluye: caerse. Sobre un potrero recién llovido, los niños aprenden a soltar el manubrio, esconder los codos y rodar. Se ríen tanto que la lección parece recreo. La profesora mira en silencio. En su época nadie enseñaba eso, y las dos clavículas se lo recuerdan cada vez que cambia el clima.',
      ),
      picture({
        scene: 'paramo',
        mood: 'day',
        variant: 126,
        alt: 'Camino de tierra entre frailejones en un páramo soleado',
        caption: 'Los domingos la escuela sube al páramo a pie, para llevar agua y recoger basura.',
      }),
      text(
        'Lo que le importa está en otro cuaderno. En él anota las notas del colegio, si desayunaron, si alguien llegó con los ojos hinchados. Quien pierde más de dos materias no corre, pero va: le toca mecánica y tareas, con una exalumna que estudia ingeniería. En 13 años, la deserción escolar de la vereda pasó del 38 al 4 por ciento. “La gente me pregunta cuántos campeones he sacado. Nadie me pregunta cuántos bachilleres”, se queja.',
      ),
      heading('Los que se fueron'),
      text(
        'Campeones hay. Tres alumnos corren en equipos profesionales y una cuarta, Dayana Pérez, firmó hace un mes con uno de Bélgica. El más conocido es aquel Ferney de la cicla sin frenos: Ferney Siachoque, que hace un año terminó quinto en la Vuelta de los Tres Picos y por estos días la corre de nuevo. Cada diciembre regresa, sube la Guacharaca detrás de los pequeños y lava los pocillos.',
      ),
      text(
        'También están los que volvieron sin contrato. Uno maneja el camión de la leche; otra es enfermera. La escuela los recibe con la misma panela y un turno en la lista de acompañantes. Cely sabe lo que es bajarse de un bus en Sogamoso con la maleta llena de uniformes que ya no sirven. Por eso cada niño, cuando cumple 15, escribe una carta que empieza: “Si no soy ciclista, seré…”. Ella las guarda en una caja de galletas.',
      ),
      text(
        'Dayana Pérez, la que viaja a Bélgica, pasa estos días despidiéndose a su manera: arregla bicicletas hasta que se va la luz. Tiene 19 años, no ha visto nunca el mar y le preocupa que las carreras allá sean planas. La profesora le empacó una llave de pedales, una libra de panela y un papel doblado que no puede abrir hasta la primera caída. “Ya sé lo que dice”, sonríe la muchacha. “Dice: ¿y ahora?”.',
      ),
      text(
        'El dinero es la cuesta más larga. Mantener la escuela vale unos 5,2 millones de pesos al mes, que salen de una rifa, de la cosecha de papa y de una carrera para aficionados donde 600 adultos pagan por ser derrotados por menores de edad. Varias marcas han ofrecido financiarla a cambio de quedarse con los mejores a los 14 años. La respuesta ha sido siempre la misma taza de agua de panela, y hasta luego.',
      ),
      text(
        'A las seis y diez, el grupo corona el alto. El sol sale por detrás del páramo y les pone a todos la misma sombra larga. Nadie levanta los brazos. Un niño de siete años, Maicol, que hoy subió completo por primera vez, mira hacia abajo, busca su casa entre los potreros y la señala con el casco. Está conversando. No ha parado de conversar desde la curva 17.',
      ),
      note(
        'Cómo ayudar',
        'Rueda Libre recibe repuestos usados, cascos y libros. No recibe bicicletas completas: <b>las arman los niños</b>.',
      ),
    ],
  },
  {
    id: 3501407,
    kind: 'article',
    section: 'deportes/ciclismo',
    title: 'Siachoque ataca a 41 kilómetros de la meta y es nuevo líder',
    summary:
      'El boyacense ganó la etapa reina de la Vuelta de los Tres Picos con 1:12 de ventaja. Faltan cuatro días.',
    hoursAgo: 3,
    authors: ['fabian-cifuentes'],
    tags: ['Ciclismo', 'Vuelta de los Tres Picos', 'Ferney Siachoque'],
    picture: {
      scene: 'cycling-climb',
      mood: 'rain',
      variant: 127,
      alt: 'Un ciclista solitario sube una montaña bajo la lluvia',
      caption: 'La temperatura en la cima era de tres grados.',
    },
    related: [3501406],
    audio: true,
    body: [
      text(
        'Todos esperaban el ataque en la última subida. Ferney Siachoque lo hizo en la penúltima, a 41 kilómetros de la meta, mientras los favoritos se ponían la chaqueta. Cruzó solo, empapado y con las manos tan frías que no pudo cerrarse el uniforme para la foto. Ganó la undécima etapa por 1 minuto y 12 segundos y es el líder de la Vuelta de los Tres Picos.',
      ),
      text(
        'La jornada, de 176 kilómetros y 4.900 metros de ascenso, se rompió temprano. Una fuga de 14 hombres llegó a tener seis minutos, el equipo del hasta entonces líder, el neerlandés Joost Verhagen, se desgastó persiguiéndola y en el alto de Lagunas Negras quedaron nueve. Ahí, en una curva sin público, el colombiano se paró en los pedales.',
      ),
      text(
        '“No lo tenía planeado. Vi que todos buscaban la chaqueta al mismo tiempo y pensé: el que se moje más, gana”, contó. En el descenso tomó 38 segundos; en el llano intermedio apenas perdió diez. La subida final, con rampas del 13 por ciento, la hizo con la boca cerrada, señal que sus compañeros conocen desde niño.',
      ),
      text(
        'Detrás de él, el bogotano Dumar Africano hizo el trabajo invisible. Marcó a Brandolin en el descenso, perdió a propósito la rueda de los perseguidores y frenó el relevo cuando intentaron organizarse. Cruzó la meta a siete minutos, tiritando, y preguntó quién había ganado. Se lo dijeron. Se sentó en el andén y pidió que se lo repitieran.',
      ),
      list(
        '1. Ferney Siachoque (Colombia), 45 h 41 min 08 s',
        '2. Joost Verhagen (Países Bajos), a 0:49',
        '3. Matteo Brandolin (Italia), a 1:33',
        '4. Iker Zubeldain (España), a 2:05',
        '14. Dumar Africano (Colombia), a 7:20',
      ),
      text(
        'Quedan una jornada plana, dos de media montaña y una contrarreloj de 29 kilómetros, terreno de Verhagen, que suele descontarle dos segundos por kilómetro. La cuenta no da. Siachoque la conoce y no se inmuta: “Para eso faltan cuatro días y en cuatro días llueve”. En su vereda, <a href="/deportes/ciclismo/la-escuela-de-los-3-100-metros-donde-los-ninos-aprenden-a-subir-antes-que-a-ganar-3501406">74 niños que madrugaron a verlo</a> llegaron tarde a clase, con permiso.',
      ),
    ],
  },
  {
    id: 3501408,
    kind: 'video',
    section: 'deportes/ciclismo',
    title: 'Así se arregla una cadena rota en tres minutos y sin ensuciarse (mucho)',
    summary: 'Una mecánica de equipo profesional enseña el truco que salva una salida de domingo.',
    hoursAgo: 92,
    authors: ['fabian-cifuentes'],
    tags: ['Ciclismo', 'Mecánica', 'Consejos'],
    videoSeconds: 184,
    picture: {
      scene: 'bicycles-avenue',
      mood: 'day',
      variant: 128,
      alt: 'Ciclistas en una avenida arbolada',
    },
    related: [3501406],
    body: [
      text(
        'Pasa siempre en el punto más lejano de la casa: un chasquido, los pedales giran en falso y la cadena queda en el asfalto como una culebra. Yurani Pineda, mecánica de un equipo profesional de Antioquia, muestra en este video cómo repararla con una herramienta del tamaño de una caja de fósforos.',
      ),
      list(
        'Retire el eslabón dañado empujando el pasador con el tronchacadenas, sin sacarlo del todo.',
        'Pase la cadena por el desviador siguiendo la letra S.',
        'Una los extremos con un eslabón rápido y pise el pedal con la rueda trasera frenada: el clic indica que cerró.',
      ),
      text(
        'La cadena quedará un eslabón más corta, así que evite cruzar plato grande con piñón grande hasta cambiarla. Pineda recomienda hacerlo cada 3.000 kilómetros, o cuando un medidor de 20.000 pesos lo indique. Una cadena estirada se come los piñones, que cuestan diez veces más.',
      ),
      text(
        'Antes de volver a montar, gire los pedales hacia atrás con la mano. Si la cadena salta siempre en el mismo punto, el eslabón quedó rígido: flexiónelo de lado a lado con los pulgares hasta que se suelte. Una gota de aceite ayuda, aunque en una emergencia Pineda ha usado el de las papas fritas, con resultados aceptables y olor duradero.',
      ),
      text(
        '¿Y las manos? El secreto es viejo: una bolsa de tela con dos guantes de cocina debajo del sillín. Si se le olvidaron, el polvo del camino y un poco de agua sacan la grasa mejor que el pantalón. Lo segundo, admite ella, lo hemos probado todos.',
      ),
    ],
  },
  {
    id: 3501409,
    kind: 'article',
    section: 'deportes/tenis',
    title: 'Antonia Restrepo Calle, 18 años, elimina a la segunda del mundo en Lima',
    summary:
      'La antioqueña levantó tres puntos de partido y está en semifinales. Entró al torneo como perdedora afortunada.',
    hoursAgo: 10,
    authors: ['yuliana-mosquera'],
    tags: ['Tenis', 'Antonia Restrepo Calle', 'Lima'],
    picture: {
      scene: 'tennis-court',
      mood: 'dusk',
      variant: 129,
      alt: 'Cancha de arcilla con las sombras largas de la tarde',
      caption: 'El partido duró dos horas y 51 minutos.',
    },
    audio: true,
    related: [3501410],
    body: [
      text(
        'Ya había empacado. Antonia Restrepo Calle perdió en la última ronda de la clasificación de Lima y esperaba un taxi cuando la llamaron: una jugadora se había lesionado y había un puesto. Cinco días después, la antioqueña de 18 años derrotó 4-6, 7-6 y 6-3 a la checa Jitka Moravcová, segunda del mundo, y jugará la primera semifinal de su carrera.',
      ),
      text(
        'El partido estuvo perdido tres veces. Con 5-6 y 15-40 en el segundo set, salvó dos puntos con saques abiertos y el tercero con una dejada que botó en la cinta, dudó y cayó del otro lado. “Esa no la jugué yo, esa la jugó mi abuela”, dijo mirando al cielo. Luego ganó el desempate por 9-7.',
      ),
      text(
        'Restrepo ocupa el puesto 164 de la clasificación y subirá al menos hasta el 95. Entrena en una cancha pública de Envigado que alquila por horas y viaja con su padre, que es conductor de bus y lee los partidos como el tráfico: “Cuando la otra acelera, usted frene”. El cambio de ritmo, en efecto, desarmó a la checa, que cometió 52 errores no forzados.',
      ),
      text(
        'En las tribunas de Lima había unos 200 colombianos, la mayoría trabajadores de un restaurante cercano que pidieron permiso por turnos. Cuando salvó el tercer punto de partido, un cocinero abrazó al juez de silla, que acababa de bajar a revisar la marca. El público pidió silencio. Restrepo, que no había cambiado de expresión en dos horas, se rio y perdió el punto siguiente.',
      ),
      text(
        'Su rival en semifinales será la argentina Pilar Echegoyen, de 31 años, con quien compartió habitación en el torneo anterior para ahorrar. Se conocen los golpes y los ronquidos. El premio por llegar hasta aquí equivale a 190 millones de pesos, más de lo que la colombiana había ganado en toda su vida. Ya sabe en qué gastará una parte: debe el taxi.',
      ),
    ],
  },
  {
    id: 3501410,
    kind: 'article',
    section: 'deportes/tenis',
    title: 'El pádel le quita canchas al tenis, y los clubes sacan cuentas',
    summary:
      'En tres años se construyeron 640 pistas en el país. La hora se llena con cuatro personas en lugar de dos.',
    hoursAgo: 134,
    authors: ['yuliana-mosquera'],
    tags: ['Tenis', 'Pádel', 'Negocio'],
    picture: {
      scene: 'tennis-court',
      mood: 'day',
      variant: 130,
      alt: 'Una cancha de tenis vacía a pleno sol',
    },
    related: [3501409],
    body: [
      text(
        'Donde había una cancha de tenis caben tres de pádel. Esa división explica casi todo. En tres años se construyeron 640 pistas en Colombia, la mitad en Bogotá, Medellín y Cali, y al menos 90 ocupan el lugar de la vieja arcilla. Una hora cuesta alrededor de 120.000 pesos y se reparte entre cuatro.',
      ),
      text(
        'El atractivo es que se aprende pronto. “En tenis, el primer mes uno recoge bolas. En pádel, el primer día hace un punto y se ríe”, dice Mauricio Vélez, profesor de los dos deportes en Pereira. Tiene 14 alumnos de tenis y 96 de pádel; el más joven cumplió seis años y el mayor, 79.',
      ),
      text(
        'Los puristas lamentan la pérdida de las escuelas infantiles. Los médicos, por su parte, ven más codos y tobillos: las consultas por epicondilitis crecieron 40 por ciento en dos centros deportivos de Bogotá, sobre todo en personas que juegan cinco veces por semana sin haber hecho ejercicio en diez años.',
      ),
      text(
        'La federación teme por el relevo. De los diez mejores tenistas juveniles del país, siete comenzaron en clubes que hoy tienen la mitad de las canchas de entonces. Formar a un jugador exige unas 15 horas semanales durante ocho años, y ninguna administración aguanta ese arriendo con la lista de espera del pádel en la puerta.',
      ),
      text(
        'Algunos clubes ensayan una tregua. En Bucaramanga, por cada dos pistas nuevas se conserva una cancha de arcilla con clases gratuitas para colegios públicos, pagadas con la taquilla de las noches. El primer torneo mixto tuvo una regla inventada por los niños: quien pierda en una disciplina puede pedir la revancha en la otra.',
      ),
    ],
  },
  {
    id: 3501411,
    kind: 'article',
    section: 'deportes/automovilismo',
    title: 'Valentina Arboleda gana en Tocancipá con un motor que reparó de madrugada',
    summary:
      'La piloto caleña rompió la caja en la clasificación, durmió tres horas y remontó desde el puesto 17.',
    hoursAgo: 58,
    authors: ['fabian-cifuentes'],
    tags: ['Automovilismo', 'Valentina Arboleda'],
    picture: {
      scene: 'racing-car',
      mood: 'day',
      variant: 131,
      alt: 'Un carro de carreras toma una curva a gran velocidad',
      caption: 'Arboleda adelantó a nueve rivales en la primera vuelta.',
    },
    audio: true,
    body: [
      text(
        'A las tres de la mañana, Valentina Arboleda estaba debajo del carro con una linterna entre los dientes. Diez horas más tarde estaba en lo más alto del podio. La piloto caleña, de 26 años, ganó la quinta válida del campeonato nacional de turismos después de salir de la última fila, con una caja de cambios armada con piezas de tres equipos distintos.',
      ),
      text(
        'La avería llegó en la clasificación: se partió el eje de la tercera marcha. Su mecánico, que también es su tío, calculó dos días de trabajo. Los rivales prestaron repuestos, un torno y café. “En la pista nos cerramos la puerta; en los pits dejamos la llave pegada”, dijo Arboleda, que remontó nueve puestos en la primera vuelta.',
      ),
      text(
        'El resto fue paciencia. Cuidó las llantas, esperó el relevo del carro de seguridad y pasó al líder, Santiago Otálora, a dos giros del final, por fuera, en la curva más lenta del trazado. Cruzó con 0,4 segundos de ventaja y la tercera marcha saltándose sola. Las últimas cinco vueltas las hizo sosteniendo la palanca con la rodilla.',
      ),
      text(
        'El público de Tocancipá, unas 9.000 personas, vio la última vuelta de pie. En la torre de control, una jueza recordó que la abuela de Arboleda vendió durante 20 años refrescos en ese mismo autódromo y que la niña dormía la siesta sobre las llantas apiladas. Al bajar del podio, la piloto fue directo a esa esquina y dejó allí el ramo.',
      ),
      text(
        'Con este resultado queda a 12 puntos de Otálora, con tres fechas por disputar. Si gana el título será la primera mujer en lograrlo desde que se creó la categoría, hace 36 años. La próxima carrera es en tres semanas. El carro, por ahora, duerme. El tío también.',
      ),
    ],
  },
  {
    id: 3501412,
    kind: 'article',
    section: 'deportes/mas-deportes',
    title: 'El tejo entra a los colegios, sin cerveza y con física',
    summary:
      'Doscientas instituciones de Cundinamarca y Boyacá enseñan el deporte nacional con discos de menor peso y mechas de papel.',
    hoursAgo: 105,
    authors: ['yuliana-mosquera'],
    tags: ['Tejo', 'Colegios', 'Más deportes'],
    picture: {
      scene: 'classroom',
      mood: 'day',
      variant: 132,
      alt: 'Salón escolar con ventanas abiertas a un patio',
      caption: 'Las canchas escolares miden ocho metros, menos de la mitad de las oficiales.',
    },
    body: [
      text(
        'La profesora pregunta por el ángulo y un niño de Turmequé responde con la muñeca. El disco sube, describe una parábola perfecta y se clava en la greda. Hay 200 colegios de Boyacá y Cundinamarca que incluyeron el tejo en educación física, con piezas de 250 gramos y mechas de papel que suenan sin pólvora.',
      ),
      text(
        'El juego tiene al menos cinco siglos y es, por ley, el deporte nacional. También arrastra la fama de ser un pretexto para tomar cerveza. “Llevamos años defendiéndolo con discursos y resulta que bastaba con sacarlo de la tienda”, dice Aurelio Fonseca, campeón departamental y uno de los 60 instructores.',
      ),
      text(
        'Las maestras de matemáticas fueron las primeras aliadas. Con una cinta métrica y un teléfono, los alumnos calculan velocidad, altura máxima y error promedio. En Sutatausa, un grupo de séptimo descubrió que lanzar a 41 grados mejora la puntería, y los mayores del pueblo, que lo hacían sin saberlo, pidieron copia del trabajo.',
      ),
      text(
        'No faltaron las dudas. Un grupo de padres de Chía pidió retirarlo por miedo a los golpes, y los colegios respondieron con una jornada abierta: separación de tres metros, un lanzador a la vez, gafas y silbato. En año y medio se ha registrado un solo accidente, el de un rector que quiso demostrar cómo se hacía antes.',
      ),
      text(
        'La final escolar reunirá a 48 equipos, mitad niñas y mitad niños por reglamento. Los favoritos son los de Turmequé, cuna del juego. El trofeo es un disco de hierro de 1920 que pesa más que la ganadora del año pasado, Laura Sofía, de nueve años, quien tuvo que recibirlo sentada.',
      ),
    ],
  },
  {
    id: 3501413,
    kind: 'article',
    section: 'deportes/ciclo-olimpico',
    title: 'Natación: un apneísta de San Andrés cambia el silencio por los 200 metros',
    summary:
      'Delroy Hooker se entrenó buceando langostas. Bajó cuatro segundos en un año y tiene la marca para los Juegos.',
    hoursAgo: 31,
    authors: ['yuliana-mosquera'],
    tags: ['Natación', 'Ciclo olímpico', 'San Andrés'],
    picture: {
      scene: 'swimming-pool',
      mood: 'day',
      variant: 133,
      alt: 'Carriles de una piscina olímpica de agua azul',
      caption: 'Hooker recorre 15 metros bajo el agua en cada salida, el máximo permitido.',
    },
    audio: true,
    related: [3501414],
    body: [
      text(
        'Delroy Hooker aprendió a nadar hacia abajo. A los 12 años bajaba 18 metros con su padre a buscar langostas frente a San Andrés; a los 21, un entrenador lo vio cruzar la piscina del hotel por el fondo, dos veces, sin respirar. Acaba de marcar 1:46,3 en los 200 metros libres, tiempo que le da un cupo en los <a href="/deportes/ciclo-olimpico/asi-va-la-cuenta-58-deportistas-colombianos-ya-tienen-cupo-para-los-juegos-3501414">próximos Juegos</a>.',
      ),
      text(
        'La ventaja está donde las cámaras casi no miran. En cada viraje, Hooker se desliza bajo el agua los 15 metros permitidos, con una patada de delfín que lo hace salir medio cuerpo adelante. Sus pulmones tienen una capacidad de 8,1 litros, contra seis de un hombre de su talla, y su pulso en reposo es de 41.',
      ),
      text(
        'Lo difícil fue la superficie. “Arriba hay ruido, olas, gente al lado. Abajo yo estaba en mi casa”, cuenta. Su entrenadora, la húngara Zsófia Karády, radicada en Cali, le hizo nadar cuatro meses con un metrónomo en el gorro. Mejoró cuatro segundos en un año, una eternidad en una prueba que se decide por centésimas.',
      ),
      text(
        'Con la marca llegaron también las preguntas de los médicos del deporte, que estudian su tolerancia a la falta de aire. Para descartar riesgos, entrena siempre con alguien que lo observa desde el borde y tiene prohibido hacer apnea solo, una regla que su padre aplicaba en el mar con menos ciencia: amarrarle una cuerda al tobillo.',
      ),
      text(
        'Su isla no tiene piscina olímpica. La que se empezó a construir hace 11 años es hoy un rectángulo con agua lluvia y garzas. Cuando vuelve, entrena en el mar entre dos boyas separadas por 50 metros, medidas con cuerda de pescar. El comité deportivo anunció que retomará la obra. Las garzas, de momento, no han sido notificadas.',
      ),
    ],
  },
  {
    id: 3501414,
    kind: 'article',
    section: 'deportes/ciclo-olimpico',
    title: 'Así va la cuenta: 58 deportistas colombianos ya tienen cupo para los Juegos',
    summary:
      'Atletismo, pesas y BMX lideran la lista. Faltan 17 torneos clasificatorios y la meta es llegar a 95.',
    hoursAgo: 155,
    authors: ['nicolas-arzuaga'],
    tags: ['Ciclo olímpico', 'Datos', 'Atletismo', 'Pesas'],
    picture: {
      scene: 'running-track',
      mood: 'dawn',
      variant: 134,
      alt: 'Pista de atletismo vacía al amanecer',
      caption: 'El relevo mixto de 4 por 400 se clasificó con récord nacional.',
    },
    related: [3501413],
    body: [
      text(
        'Con el tercer lugar de la velocista vallecaucana Kelly Caicedo en el campeonato continental, Colombia llegó a 58 cupos para los próximos Juegos, nueve más que en el mismo punto del ciclo anterior. Treinta y uno son de mujeres. Es la primera vez que son mayoría.',
      ),
      list(
        'Atletismo: 16 cupos, seis de ellos en marcha.',
        'Levantamiento de pesas: 9, el máximo posible.',
        'Ciclismo, con BMX, pista y ruta: 12.',
        'Boxeo: 5. Lucha: 4. Natación y clavados: 4.',
        'Tiro con arco, judo, vela y escalada: 8 entre todos.',
      ),
      text(
        'La meta técnica es clasificar a 95, y quedan 17 torneos. Los mayores riesgos están en los deportes de equipo, donde solo el rugby femenino conserva opciones. El baloncesto perdió el repechaje por dos puntos, en un partido que se decidió con un triple desde la mitad de la cancha.',
      ),
      text(
        'El análisis de los apoyos muestra otro contraste. Los 20 deportistas con mayores posibilidades de medalla concentran el 61 por ciento de los recursos, mientras 22 de los clasificados se pagan buena parte de la preparación. La marchista Yesenia Guasca, por ejemplo, vende obleas en Tunja con una foto suya en la caja.',
      ),
      text(
        'La marcha es la gran sorpresa. Seis atletas lograron el tiempo exigido, cuatro de ellos en la misma carrera, disputada en Pasto con niebla. Todos entrenan por encima de los 2.500 metros y con frecuencia juntos, hombres y mujeres. El país nunca había podido llenar los seis puestos. Ahora hay un séptimo clasificado que tendrá que quedarse en casa.',
      ),
      text(
        'Los médicos de la delegación preparan desde ya un plan de sueño y calor, pues se esperan tardes de 34 grados. Los más tranquilos son los pesistas de Barrancabermeja: allá entrenan a 37, sin ventilador y con la puerta cerrada, “para que no se salga la fuerza”.',
      ),
    ],
  },
  {
    id: 3502017,
    kind: 'article',
    section: 'deportes/futbol-colombiano',
    title: 'Unión Ribereña vuelve a su estadio después de 19 meses de jugar en casa ajena',
    summary: 'La tribuna nueva tiene 14.000 sillas y una columna vieja que nadie se atrevió a tumbar.',
    hoursAgo: 66,
    authors: ['yuliana-mosquera'],
    tags: ['Unión Ribereña', 'Estadios', 'Liga'],
    picture: {
      scene: 'football-stadium',
      mood: 'dusk',
      variant: 120,
      alt: 'Estadio de fútbol con las tribunas llenas al atardecer',
    },
    related: [3501401],
    body: [
      text(
        'Durante 19 meses, Unión Ribereña fue local en cuatro ciudades distintas y visitante en todas. Este domingo vuelve a Barrancabermeja, a un estadio con 14.000 sillas, camerinos con agua caliente y césped que llegó en 62 camiones. Las entradas se agotaron en cuarenta minutos; la fila, que empezó el jueves, tenía parrilla.',
      ),
      text(
        'Los planos mandaban demoler una columna de la tribuna sur que tapa parte de la cancha. Los hinchas se opusieron. Detrás de ella se sentaba siempre don Eliécer Pacheco, utilero del club durante 44 años, que decía oír los goles mejor que los que los veían. La columna se quedó y la silla, también. Lleva su nombre y no se vende.',
      ),
      text(
        'El equipo perdió la semifinal frente a Deportivo Nevado y ya no juega por el título. Da igual, según el capitán, Jhon Freddy Ospino: “Llevamos año y medio sin saber en qué lado del camerino cuelga uno la camisa. Yo solo quiero colgarla”.',
      ),
    ],
  },
  {
    id: 3502018,
    kind: 'article',
    section: 'deportes/futbol-internacional',
    title: 'La arquera que estudió a sus rivales en el bus detiene tres penales en una noche',
    summary:
      'Leidy Palacios, de Quibdó, clasificó a su equipo a la final continental con un cuaderno escolar en la mano.',
    hoursAgo: 73,
    authors: ['yuliana-mosquera'],
    tags: ['Fútbol femenino', 'Penales', 'Quibdó'],
    picture: {
      scene: 'football-player',
      mood: 'night',
      variant: 121,
      alt: 'Futbolista que patea el balón en un estadio lleno',
    },
    body: [
      text(
        'Antes de cada cobro, Leidy Palacios caminó hasta el palo, abrió un cuaderno de hojas cuadriculadas y lo cerró. Tres veces se lanzó hacia el lado correcto. Su equipo, que había empatado 1-1 en Asunción, ganó la serie 3-1 y jugará por primera vez la final continental.',
      ),
      text(
        'El cuaderno lo llenó en el viaje: 31 horas de bus, porque el club no tenía para los aviones. Anotó 118 penales de las once rivales, que su hermano le iba mandando en videos cortos cada vez que había señal. “De la número nueve no tenía nada”, admitió. “A ella le miré los guayos”.',
      ),
      text(
        'Palacios tiene 24 años, estudia contaduría a distancia y debía entregar un trabajo a medianoche. Pidió una prórroga desde el camerino. El profesor, que había visto el partido, le respondió con el número de su calificación: cinco, y una pregunta sobre el tercer penal.',
      ),
    ],
  },
  {
    id: 3502019,
    kind: 'article',
    section: 'deportes/ciclismo',
    title: 'La Vuelta al Sur tendrá una etapa que los jueces seguirán en canoa',
    summary: 'Son 148 kilómetros por la orilla del Putumayo, con once puentes y ningún hotel en la meta.',
    hoursAgo: 85,
    authors: ['fabian-cifuentes'],
    tags: ['Ciclismo', 'Putumayo', 'Vuelta al Sur'],
    picture: {
      scene: 'bicycles-avenue',
      mood: 'dawn',
      variant: 122,
      alt: 'Ciclistas que avanzan por una avenida al amanecer',
    },
    related: [3501407],
    body: [
      text(
        'La carretera es tan angosta que no caben los carros de los equipos. Por eso, en la sexta etapa de la Vuelta al Sur, los jueces, la médica y las ruedas de repuesto irán por el río. Nueve lanchas acompañarán a 112 corredores durante 148 kilómetros, entre Puerto Caicedo y un caserío que este año tendrá, por un día, más bicicletas que habitantes.',
      ),
      text(
        'La organización ensayó el sistema en febrero. Un pinchazo se atiende en dos minutos y medio si el ciclista baja a la orilla, y en seis si espera a que alguien suba. Los directores deportivos protestaron y después pidieron chalecos salvavidas de su talla.',
      ),
      text(
        'En la meta no hay hotel. Las familias del caserío alojarán a los equipos de a cuatro por casa, sorteados. A Mercedes Chindoy le tocó el del líder, Siachoque. Quiso saber qué come. Le mandaron una tabla con gramos de arroz, de pollo y de pasta. “Aquí se sirve hasta que diga que no”, contestó.',
      ),
    ],
  },
  {
    id: 3502020,
    kind: 'article',
    section: 'deportes/tenis',
    title: 'El recogebolas de 61 años que nadie ha podido jubilar',
    summary:
      'Hernando Tuta empezó en 1978. En el club calculan que ha corrido detrás de cuatro millones de pelotas.',
    hoursAgo: 97,
    authors: ['fabian-cifuentes'],
    tags: ['Tenis', 'Oficios', 'Bogotá'],
    picture: {
      scene: 'tennis-court',
      mood: 'dawn',
      variant: 123,
      alt: 'Partido de tenis en una cancha de arcilla',
    },
    body: [
      text(
        'A Hernando Tuta le han hecho tres despedidas. En la primera le dieron un reloj; en la segunda, una bicicleta; en la tercera, nada, porque ya nadie le creyó. El martes siguiente estaba otra vez junto a la red de la cancha dos, agachado y con las manos en la espalda, como le enseñaron en 1978.',
      ),
      text(
        'Dice que el oficio no está en correr, sino en adivinar. Sabe por el hombro del que saca a dónde irá la pelota si pega en la cinta. Los entrenadores lo consultan. A una campeona juvenil le dijo hace años que avisaba el revés con la ceja; ella se puso visera y ganó once partidos seguidos.',
      ),
      text(
        'El torneo de la ciudad, que empieza el lunes, le ofreció una silla en la tribuna de honor. La aceptó para los descansos. Entrena a dieciséis muchachos y les repite una sola instrucción: que nadie se acuerde de ustedes. “Si el público lo aplaude a uno”, explica, “es que se cayó”.',
      ),
    ],
  },
  {
    id: 3502021,
    kind: 'article',
    section: 'deportes/mas-deportes',
    title: 'La partida de ajedrez que lleva cuatro años en una plaza de Popayán',
    summary: 'Cada vecino puede hacer una jugada. Van 1.212, y las blancas tienen un peón de ventaja.',
    hoursAgo: 111,
    authors: ['yuliana-mosquera'],
    tags: ['Ajedrez', 'Popayán', 'Espacio público'],
    picture: {
      scene: 'colonial-street',
      mood: 'day',
      variant: 124,
      alt: 'Mujer que camina por una calle colonial con balcones',
    },
    body: [
      text(
        'Las reglas están pintadas en una tabla. Una jugada por persona y por día, las pares para las negras, y quien mueva debe dejar su nombre en el libro. La partida empezó un domingo de lluvia en el parque de San Agustín, con piezas de madera de 60 centímetros, y va en el movimiento 1.212 porque cada jaque mate se resuelve por asamblea.',
      ),
      text(
        'La inventó Aura Dulcey, profesora de matemáticas, para que sus alumnos salieran del salón. Ahora juegan vendedores de helados, jueces, un monje y dos patrulleros que fotografían el tablero al cambiar de turno. El libro registra 830 nombres y una disculpa: la de quien movió un alfil como si fuera torre.',
      ),
      text(
        'Dos maestros internacionales pasaron por la ciudad y coincidieron en que la posición es absurda y está viva. Las blancas tienen un peón más; las negras, la diagonal. ¿Quién va a ganar? Dulcey prefiere no pensarlo. “El día que se acabe, toca volver a hablar del clima”.',
      ),
    ],
  },
  {
    id: 3502022,
    kind: 'article',
    section: 'deportes/ciclo-olimpico',
    title: 'La lanzadora de jabalina que entrena entre vacas y mide con pasos',
    summary: 'Yaneth Cuero, de Patía, está a dos metros del cupo olímpico. Su potrero tiene 74.',
    hoursAgo: 122,
    authors: ['fabian-cifuentes'],
    tags: ['Atletismo', 'Juegos', 'Cauca'],
    picture: {
      scene: 'plains-cattle',
      mood: 'dawn',
      variant: 125,
      alt: 'Jinete entre el ganado en una llanura a primera hora',
    },
    related: [3501414],
    body: [
      text(
        'El potrero donde entrena Yaneth Cuero mide 74 metros hasta la cerca. Le sobran once. Su mejor lanzamiento es de 62 con 40, y la marca que exigen los Juegos, de 64. Antes de cada serie, su padre arrea las vacas hacia el guadual. “Nunca le ha dado a ninguna, pero ellas no saben estadística”, dice.',
      ),
      text(
        'Empezó a los 15 años con una vara de guayabo, y a los 17 rompió con ella el récord del departamento. Los jueces no lo homologaron: la vara pesaba de más. Hoy tiene dos jabalinas reglamentarias y un entrenador en Cali al que ve un fin de semana de cada tres. El resto lo corrigen por video, cuando sube hasta el tanque de agua, que es donde hay internet.',
      ),
      text(
        'Le quedan cuatro competencias para conseguir el cupo. La próxima será en Medellín, en una pista azul que solo ha visto por televisión. Ya pidió llevar algo del potrero. No un amuleto: un bulto de la tierra donde apoya el pie izquierdo, para acordarse de qué tan duro se frena.',
      ),
    ],
  },
  {
    id: 3502023,
    kind: 'article',
    section: 'deportes/automovilismo',
    title: 'El campeonato donde los carros los hacen los colegios y nadie pasa de 45',
    summary:
      'Treinta y ocho equipos escolares corrieron en Tunja con motores de lavadora y frenos de bicicleta.',
    hoursAgo: 146,
    authors: ['fabian-cifuentes'],
    tags: ['Automovilismo', 'Colegios', 'Tunja'],
    picture: {
      scene: 'racing-car',
      mood: 'day',
      variant: 126,
      alt: 'Carro de carreras en una pista con las tribunas llenas',
    },
    body: [
      text(
        'El carro ganador pesa 61 kilos, tiene un motor de lavadora y lo condujo una niña de doce años que, al bajarse, pidió que revisaran el ruido de la rueda izquierda. El colegio técnico de Samacá se llevó el campeonato escolar de vehículos eléctricos, en el que compitieron 38 equipos de once departamentos.',
      ),
      text(
        'El reglamento premia dar más vueltas con una misma batería, no llegar primero. Por eso las curvas importan más que las rectas y los mejores pilotos son los que menos frenan. La velocidad máxima está fijada en 45 kilómetros por hora. Solo un equipo la superó, cuesta abajo, y él mismo se denunció.',
      ),
      text(
        'Entre el público había dos ingenieros de una fábrica de buses. No buscaban carros, sino al grupo de Soatá que hizo una caja de cambios con piñones impresos. Tienen 15 y 16 años. Les ofrecieron una práctica de vacaciones y respondieron que debían consultarlo: en junio se recoge la papa.',
      ),
    ],
  },
  {
    id: 3502024,
    kind: 'article',
    section: 'deportes/mas-deportes',
    title: 'Buga celebra un título de baloncesto que se ganó sin levantarse de la silla',
    summary:
      'Los Halcones remontaron 14 puntos en el último cuarto y son campeones nacionales por primera vez.',
    hoursAgo: 163,
    authors: ['yuliana-mosquera'],
    tags: ['Baloncesto', 'Deporte paralímpico', 'Buga'],
    picture: {
      scene: 'march-crowd',
      mood: 'dusk',
      variant: 127,
      alt: 'Multitud que avanza por una avenida al atardecer',
    },
    body: [
      text(
        'A falta de ocho minutos, los Halcones de Buga perdían por 14 puntos y habían roto dos ruedas. Ganaron 61-58. El título nacional de baloncesto en silla de ruedas, que en nueve años no había salido de Bogotá y Medellín, se quedó en una ciudad que hasta marzo no tenía ni una cancha con rampa.',
      ),
      text(
        'El último triple fue de Óscar Iván Tenorio, mecánico, que fabrica las sillas de medio equipo con tubos de andamio. Cada una cuesta 1,8 millones de pesos; las importadas, 22. “Giran igual. Y si se dañan, sé a quién reclamarle”, dijo con la medalla en la boca, porque tenía las manos ocupadas.',
      ),
      text(
        'La caravana de celebración tardó tres horas en recorrer 18 cuadras, en parte por la gente y en parte por los andenes. Al alcalde le tocó empujar en cuatro esquinas. Prometió 60 rampas antes de que acabe el año. El equipo le pidió que lo pusiera por escrito, y allí mismo apareció un esfero.',
      ),
    ],
  },
]
