import { text } from '../../blocks'
import type { Story } from '../../types'

/** The columns of today and of the two days before. */
export const columnas: Story[] = [
  {
    id: 3501721,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Elogio de la sala de espera',
    summary: 'El único lugar donde todavía somos iguales ante un televisor sin volumen.',
    hoursAgo: 2,
    authors: ['amparo-quintanar'],
    tags: ['Columna', 'Vida cotidiana'],
    audio: true,
    body: [
      text(
        'Pasé la mañana de ayer en una sala de espera de Cali, con el número 87 en la mano y una revista de hace tres años en las piernas. Iban por el 41. Una persona sensata habría maldecido. Yo, que soy novelista y por lo tanto ociosa con certificado, me dediqué a mirar.',
      ),
      text(
        'Una señora de turbante le contaba a un desconocido su operación de vesícula con un suspenso que ya quisiera yo para mis capítulos. Un muchacho tatuado hasta los párpados le sostenía la cartera a una anciana que no era su abuela. Dos hombres que jamás se habrían saludado en la calle discutían, muy serios, si en el televisor mudo estaban dando un entierro o un reinado.',
      ),
      text(
        'Nos han convencido de que esperar es perder. Hay aplicaciones para saltarse filas, pagar más y llegar antes. Las entiendo y las uso. Pero sospecho que con cada fila que desaparece se va también un pedazo de ciudad: ese rato en que uno está obligado a convivir con gente que no escogió, que vota distinto y que huele a otro jabón.',
      ),
      text(
        'No idealizo. Hay esperas que humillan, y la del enfermo que aguarda seis meses una cita no tiene nada de poética. Esa hay que acabarla. Hablo de la otra, la de una hora, la que sobra. En mi infancia se llamaba visita y se hacía con galletas.',
      ),
      text(
        'Cuando por fin cantaron el 87, la señora del turbante me agarró del brazo. Faltaba el final de la vesícula. Dejé pasar al 88. El muchacho de los párpados también se quedó. La piedra, por si les interesa, la tiene en un frasquito sobre la nevera, al lado del Divino Niño.',
      ),
    ],
  },
  {
    id: 3501722,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Un andén no es lo que sobra de la calle',
    summary: 'Seis de cada diez viajes incluyen caminar. El presupuesto no se ha enterado.',
    hoursAgo: 6,
    authors: ['camilo-dussanier'],
    tags: ['Columna', 'Ciudad', 'Peatones'],
    related: [3501736],
    audio: true,
    body: [
      text(
        'Hice un experimento con mi tía Lucrecia, que tiene 77 años y un bastón con calcomanías. Le pedí que fuera de su casa a la farmacia, cuatro cuadras, mientras yo dibujaba el recorrido. En 380 metros encontró nueve rampas de garaje, dos postes en la mitad, un carro estacionado, un hueco con una rama adentro a modo de advertencia y un tramo en el que el andén, sencillamente, se acababa.',
      ),
      text(
        'Bajó a la calzada tres veces. “Es que por aquí todo el mundo hace eso”, me explicó, como disculpando a la ciudad. Esa frase es el triunfo de un modo de construir: primero se traza el carril, después se ponen los postes, los contadores y los árboles, y lo que quede, si queda, se llama andén.',
      ),
      text(
        'Los técnicos decimos que el 60 por ciento de los viajes incluye una caminata larga. Quien toma el bus camina, quien parquea camina. Sin embargo, de cada cien pesos que las ciudades gastan en sus vías, menos de siete van a las aceras, y la mayoría a las del centro, donde se toman las fotos.',
      ),
      text(
        'No pido bulevares. Pido tres reglas que caben en una servilleta: metro y medio libre de obstáculos, superficie pareja y que las entradas de los carros suban al nivel del peatón, no al revés. Arreglar una cuadra así cuesta lo que 12 metros de avenida. Los comerciantes que se oponían en otras ciudades fueron los primeros en pedir la segunda etapa: la gente que camina despacio compra más.',
      ),
      text(
        'Le mandé el dibujo a la alcaldía local. Me contestaron que el andén, según los planos, mide dos metros y está en buen estado. Tía Lucrecia pide que le digan dónde queda esa calle, que ella se muda.',
      ),
    ],
  },
  {
    id: 3501723,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La plata que se devuelve',
    summary:
      'Cada año vuelven al Tesoro recursos que nadie alcanzó a gastar. No es austeridad: es incapacidad.',
    hoursAgo: 10,
    authors: ['gustavo-adolfo-manrrique'],
    tags: ['Columna', 'Hacienda pública', 'Presupuesto'],
    body: [
      text(
        'A mis alumnos les ponía un ejercicio cruel. Les entregaba el presupuesto de un municipio imaginario y les pedía gastarlo bien, con todas las normas, en 12 meses. Ninguno pasaba de 80 por ciento. “Profesor, es imposible”, protestaban. Exacto, les decía yo, y les subía la nota.',
      ),
      text(
        'La discusión pública se concentra en cuánto recauda el Estado. Yo propongo mirar, por una vez, cuánto deja de gastar. En inversión, las entidades suelen comprometer casi todo en diciembre, a las carreras, y ejecutar de verdad dos terceras partes. El resto se aplaza, se devuelve o se pierde en un acta de suspensión.',
      ),
      text(
        'No falta quien celebre: menos gasto, menos déficit. Es una ilusión contable. El acueducto que no se hizo este año costará 12 por ciento más el siguiente, y entretanto el hospital seguirá atendiendo diarreas. Un peso que se devuelve no se ahorra; se encarece.',
      ),
      text(
        'Las causas son aburridas y, por eso, no salen en los debates. Proyectos mal formulados, predios sin comprar, un solo ingeniero para 14 obras y el miedo de los funcionarios a firmar. A un alcalde lo investigan por contratar mal, nunca por no contratar. Cualquiera que entienda de incentivos sabe lo que sigue.',
      ),
      text(
        'Hay remedios. Un banco de estudios y diseños terminados, para que el dinero no espere al plano. Equipos regionales de contratación que presten ayuda a los municipios pequeños. Y una regla de vergüenza: publicar en la puerta de cada entidad cuánto tiene, cuánto gastó y en qué se le fue el año. Con lápiz rojo, si hace falta. Yo presto el mío.',
      ),
    ],
  },
  {
    id: 3501724,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Instrucciones para un desayuno patriótico',
    summary: 'La unidad nacional es posible, pero solo antes de las nueve de la mañana.',
    hoursAgo: 17,
    authors: ['prospero-garcerant'],
    tags: ['Columna', 'Humor'],
    body: [
      text(
        'Este país no se pone de acuerdo ni en el nombre del pan. Lo que en Santa Marta es un “mogollo”, en otra parte es un insulto. Y sin embargo, cada mañana, a la misma hora, cincuenta millones de personas creen con fe absoluta que el desayuno correcto es el de su casa. Ahí hay una nación. Dividida, pero con hambre.',
      ),
      text(
        'Yo propongo una mesa de diálogo, en sentido literal. Se sienta el bogotano con su changua, que es una sopa de leche con huevo y con pan, o sea, un accidente. Frente a él, el paisa, que llega con una arepa sin sal y se la defiende a uno como si la hubiera escrito. El costeño pone el cayeye y los demás preguntan si eso es comida o es pegante.',
      ),
      text(
        'Primera regla: nadie puede hablar de un plato que no haya probado. Con eso se acaba el 80 por ciento de las discusiones, y si la aplicáramos en el Congreso, el otro 20. Segunda: se desayuna sin teléfono. El huevo se enfría mientras usted se indigna, y la indignación recalentada sabe horrible.',
      ),
      text(
        'Tercera regla, la más difícil: hay que repetir del plato del otro. No un bocadito diplomático, no. Repetir. Yo lo hice con la changua, delante de testigos. Lloré un poco. A la segunda taza entendí algo sobre el frío, sobre las madres y sobre la razón por la cual esa gente camina con las manos en los bolsillos.',
      ),
      text(
        'No digo que así se firme la paz. Digo que nadie ha declarado una guerra con la boca llena. Y que si un día de estos amanecemos de acuerdo, habrá sido por el café, que es lo único que servimos igual en todas partes: aguado, caliente y con una historia larga.',
      ),
    ],
  },
  {
    id: 3501725,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La prisa también es una forma de poder',
    summary: 'Cuando todo es urgente, quien decide el reloj decide la ley.',
    hoursAgo: 25,
    authors: ['leonor-santacoloma'],
    tags: ['Columna', 'Congreso', 'Constitución'],
    audio: true,
    body: [
      text(
        'La Constitución permite al Gobierno pedir que un proyecto se tramite con urgencia. Es una herramienta sensata para una inundación o una quiebra. Pero en los últimos años, gobiernos de signos opuestos descubrieron que también sirve para otra cosa: para que nadie alcance a leer.',
      ),
      text(
        'He revisado con mis estudiantes 60 leyes aprobadas en la última década. Las que llevaron mensaje de urgencia se discutieron en promedio 19 días; las demás, siete meses. Hasta ahí, nada extraño. Lo revelador es lo que ocurrió después: los jueces tumbaron, total o parcialmente, el doble de las primeras. Corrimos para llegar más tarde.',
      ),
      text(
        'El trámite tiene mala prensa. Se le llama traba, papeleo, obstáculo. A mí me gusta pensar que es el nombre que la democracia le da a la paciencia. Los cuatro debates no se inventaron para aburrir a los congresistas, sino para que entre uno y otro alguien, un campesino, una gremialista, un profesor de provincia, tenga tiempo de levantar la mano.',
      ),
      text(
        'Me dirán que hay problemas que no esperan. Es verdad, y para esos existe la urgencia. Lo que no puede existir es la urgencia permanente, ese estado de ánimo en el que toda pregunta parece sabotaje. Un congreso que no tiene tiempo de dudar termina aprobando lo que le ponen enfrente, o rechazándolo, que es la misma pereza con otro signo.',
      ),
      text(
        'Propongo algo modesto: que quien pida urgencia explique por escrito qué daño causaría esperar tres meses, y que esa explicación se vote primero. Dos páginas bastan. Si no se pueden llenar, ya tendremos la respuesta. La ley, como el pan, necesita un rato de reposo para que no se le caiga la miga.',
      ),
    ],
  },
  {
    id: 3501726,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'El paciente de las 3:40',
    summary: 'Tengo quince minutos por persona. La tristeza suele aparecer en el minuto trece.',
    hoursAgo: 30,
    authors: ['ignacio-belalcua'],
    tags: ['Columna', 'Salud', 'Médicos'],
    related: [3501009],
    audio: true,
    body: [
      text(
        'El paciente de las 3:40 vino por la tensión. Hombre, 61 años, camisa planchada. Le tomé la presión, revisé los exámenes, ajusté la dosis. Minuto once. Cuando ya tenía la mano en la puerta, se volteó y dijo: “Doctor, ¿es normal que uno no quiera levantarse?”. En el pasillo esperaban seis personas.',
      ),
      text(
        'Los médicos conocemos esa escena. Los libros la llaman “la pregunta del picaporte”: lo importante se dice cuando ya no hay que mirar a nadie a los ojos. Con consultas de 15 minutos, de los cuales seis se van en llenar casillas, el sistema está diseñado para que esa pregunta no quepa.',
      ),
      text(
        'No escribo esto para quejarme del computador, que también evita errores. Escribo porque hicimos cuentas en mi hospital. A los pacientes crónicos a quienes les dimos 30 minutos cada cuatro meses les fue mejor que a los que vimos 15 minutos cada dos. Gastamos lo mismo en salarios y un 14 por ciento menos en urgencias. Mismo dinero, distinto reloj.',
      ),
      text(
        'La medicina se volvió extraordinaria midiendo cosas y un poco torpe para oírlas. Sé el potasio del señor de las 3:40 con dos decimales. No sabía que su esposa había muerto en marzo. Él tampoco me lo había dicho, es cierto. Yo tampoco había tenido dónde ponerlo: no hay casilla.',
      ),
      text(
        'Le pedí que se sentara otra vez. Hablamos 20 minutos, se me dañó la tarde y una señora de la fila me regañó con toda la razón. A ella le di las gracias por esperar y le pregunté cómo estaba. Se quedó pensando. “¿De verdad quiere saber?”, me dijo. Eran las 4:15 y apenas empezaba la consulta.',
      ),
    ],
  },
  {
    id: 3501727,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'En mi lengua el agua no se tiene',
    summary:
      'El wayuunaiki dice que uno está con el agua, nunca que la posee. Las concesiones se escriben en otro idioma.',
    hoursAgo: 36,
    authors: ['rosalba-epieyu'],
    tags: ['Columna', 'La Guajira', 'Agua', 'Lenguas'],
    audio: true,
    related: [3501732],
    body: [
      text(
        'Mi abuela tenía un verbo para encontrarse con el agua. No servía para encontrar una aguja ni un chivo perdido. Se usaba después de caminar mucho, cuando el jagüey aparecía detrás del trupillo y había que acercarse despacio y saludar. En wayuunaiki, lluvia es Juya, un hombre que viaja y a veces vuelve. Nadie diría que es dueño de él.',
      ),
      text(
        'Pienso en esa palabra cada vez que asisto a una reunión donde se habla del “recurso hídrico”. Los funcionarios son amables, traen mapas y refrigerio. En sus documentos el agua se concede, se capta, se oferta. Las mayores escuchan la traducción y preguntan siempre lo mismo: ¿y ella qué come? El intérprete no sabe qué poner.',
      ),
      text(
        'No es un malentendido pintoresco. Si el agua es una cosa, basta con entregar carrotanques y contar litros. Si es un pariente, hay que cuidar el lugar donde vive. En los últimos 15 años se han construido en La Guajira decenas de pozos que hoy no funcionan. Los inauguraron con banda. Nadie dejó a quién avisarle cuando se dañara la bomba.',
      ),
      text(
        'En cambio, he visto molinos de los años cincuenta que todavía giran. Cuando pregunto por qué, me muestran a un señor con una llave inglesa heredada de su padre. La comunidad lo alimenta, él lo engrasa. Ese arreglo no está en ningún contrato y lleva tres generaciones cumpliéndose.',
      ),
      text(
        'No pido que los ingenieros aprendan mi lengua, aunque serían bienvenidos y se reirían mucho. Pido que antes de abrir un pozo se pregunte quién lo va a saludar cada mañana. Es una pregunta técnica. Solo que en español todavía no tiene nombre.',
      ),
    ],
  },
  {
    id: 3501728,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Vivir con desconocidos a los treinta',
    summary: 'Compartir apartamento dejó de ser una etapa. Ahora es la vivienda.',
    hoursAgo: 42,
    authors: ['juana-valentina-cerchar'],
    tags: ['Columna', 'Vivienda', 'Jóvenes'],
    body: [
      text(
        'En la nevera de mi casa hay cuatro mantequillas. Cada una tiene nombre. Somos una socióloga, un enfermero, una contadora y un señor de 52 años recién separado que llegó “por un mes” y ya lleva catorce. Nos conocimos por un anuncio. Sumamos siete títulos universitarios y ninguna escritura.',
      ),
      text(
        'Cuando mis papás compartían apartamento, era un cuento que terminaba en matrimonio o en crédito. A mi edad ya debían una casa. Yo hice la cuenta: con mi sueldo, ahorrando la quinta parte, completo la cuota inicial a los 47 años. Si el precio se queda quieto. El precio no se queda quieto.',
      ),
      text(
        'La respuesta habitual es que gastamos en café. Me encantaría. Un tinto diario durante diez años equivale a tres metros cuadrados, sin ventana. El problema no es mi desayuno, sino que en las grandes ciudades los arriendos subieron el doble que los salarios y se construye, sobre todo, para quien ya tiene otra vivienda.',
      ),
      text(
        'Lo curioso es que las leyes imaginan una familia que ya no existe. El subsidio pide cónyuge o hijos. El contrato de arriendo quiere un solo responsable, con fiador y finca raíz. Para el Estado, las cuatro mantequillas son invisibles. Y sin embargo, cuando tuve dengue, fue el señor de 52 quien me llevó el suero cada media hora.',
      ),
      text(
        'Pediría cosas concretas: contratos colectivos donde cada quien responda por su parte, arriendo social para solteros, edificios con cocinas grandes y cuartos pequeños, como los hay en otras partes. No quiero que me regalen una casa. Quiero que dejen de tratar la mía como si fuera una sala de espera.',
      ),
    ],
  },
  {
    id: 3501729,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La frontera es un lugar, no una línea',
    summary: 'Desde la capital se abre y se cierra. Allá, mientras tanto, la gente almuerza.',
    hoursAgo: 49,
    authors: ['simon-aristiguieta'],
    tags: ['Columna', 'Frontera', 'Diplomacia'],
    body: [
      text(
        'En un puente de la frontera oriental conocí a una mujer que vive en un país, trabaja en otro y tiene al odontólogo en el primero porque la anestesia es mejor. Cruza cuatro veces al día. Cuando le pregunté su nacionalidad, miró el reloj. “Depende de la hora”, me dijo.',
      ),
      text(
        'La política exterior que se discute en las capitales trata la frontera como un interruptor. Se cierra para mostrar enojo y se abre para mostrar buena voluntad. Cada vez que alguien lo oprime, en los pueblos de ambos lados se pierden citas médicas, se dañan cargas de tomate y prosperan las trochas, que no piden pasaporte pero sí cobran.',
      ),
      text(
        'Los datos son tercos. En los periodos de cierre, el comercio legal se desploma y el ilegal ocupa su sitio en menos de tres semanas. Volver atrás toma años. No hay un solo caso reciente en la región en que cerrar un paso haya cambiado la conducta del gobierno vecino. Sí hay muchos en que enriqueció a los mismos de siempre.',
      ),
      text(
        'Existe una alternativa menos teatral: que ciertas cosas no dependan del humor de los presidentes. Un acuerdo de mínimos entre alcaldes para ambulancias, colegios, vacunas y agua. Lo tienen islas enemigas y ciudades divididas en otros continentes. Se llama cooperación de proximidad y casi nunca sale en las noticias, prueba de que funciona.',
      ),
      text(
        'La diplomacia suele imaginarse con copas y banderas. Yo la he visto en una caseta con un ventilador dañado, donde dos funcionarios de países que no se hablaban compartían el mismo sello porque a uno se le había acabado la tinta. Ese día pasaron 31.000 personas. Ninguna supo que habíamos retirado al embajador.',
      ),
    ],
  },
  {
    id: 3501730,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La escuela de siete alumnos',
    summary: 'Cerrarla ahorra poco y cuesta una vereda.',
    hoursAgo: 54,
    authors: ['elvira-tunjano'],
    tags: ['Columna', 'Educación rural'],
    related: [3501203],
    body: [
      text(
        'Mi último año como maestra tuve siete alumnos, repartidos en cinco grados. El más pequeño no sabía leer y la mayor resolvía ecuaciones. Un visitador llegó en camioneta, contó las cabezas, contó los pupitres y anotó en su planilla una palabra que después me tocó buscar: “ineficiente”.',
      ),
      text(
        'Entiendo la aritmética. Un niño en una escuela así cuesta tres veces lo que en un colegio de pueblo. Si se cierra y se paga un transporte, la cuenta mejora. En el papel, claro. El papel no madruga a las cuatro, no cruza la quebrada crecida ni se queda esperando una buseta cuyo contrato, todos los años, empieza en abril.',
      ),
      text(
        'He visto cerrar nueve escuelas. En las nueve pasó lo mismo. Primero se van los niños, después las mamás, que arriendan una pieza en el pueblo para no dejarlos solos. Al año, el papá vende las vacas. A los tres, en la escuela vive un perro. Nadie decidió acabar con la vereda. Solo optimizaron.',
      ),
      text(
        'Además, con siete se enseña muy bien. Los grandes les explican a los chicos y así aprenden dos veces. No hay dónde esconderse del dictado. De mis siete, seis terminaron el bachillerato y una es veterinaria. Ningún colegio grande de la provincia tiene ese promedio, pero su planilla se ve más bonita.',
      ),
      text(
        'Yo no digo que toda escuela deba durar para siempre. Digo que antes de ponerle candado a una, el visitador pase allá una semana. Que prenda el fogón, que vea quién usa el salón para la junta de acción comunal, la vacuna, el velorio. Y que luego busque en el diccionario, con calma, la palabra “eficiente”. A mí me gustaría saber qué dice.',
      ),
    ],
  },
  {
    id: 3501731,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Un páramo no se siembra, se deja',
    summary:
      'Las jornadas de plantar frailejones salen bien en las fotos. La montaña pide otra cosa: que no la pisemos.',
    hoursAgo: 59,
    authors: ['magdalena-uricochea'],
    tags: ['Columna', 'Páramos', 'Ecología'],
    related: [3501209],
    audio: true,
    body: [
      text(
        'Cada cierto tiempo me invitan a sembrar frailejones. Van 200 personas con camiseta nueva, un parlante y un dron. Al final hay discurso. Yo agradezco y pregunto cuántos de los que plantaron el año anterior siguen vivos. Suele hacerse un silencio muy parecido al del páramo.',
      ),
      text(
        'Un frailejón crece alrededor de un centímetro al año. El que le llega a usted al hombro nació antes que la república. Sobrevive gracias a un suelo que es como una esponja de mil capas, y que una bota aplasta en un segundo. Doscientas personas son 400 botas, ida y vuelta. En algunos sitios hemos medido que la jornada de siembra mató más plantas de las que puso.',
      ),
      text(
        'No es mala fe. Nos educaron para creer que cuidar es hacer algo, y mejor si es con pala. Pero buena parte de la ecología moderna llegó a una conclusión antipática: muchas veces lo más útil es cercar, quitar las vacas y las retamas, tapar los drenajes y marcharse. La montaña sabe qué hacer. Lleva diez mil años de ventaja.',
      ),
      text(
        'Eso sí, cuesta. Las vacas tienen dueños, y los dueños, hijos que estudian. Pagarle a una familia para que su lote vuelva a ser páramo vale menos que una planta potabilizadora y dura más. En Boyacá conozco a 64 que lo hacen. Cuidan el agua de una ciudad que no sabe sus nombres.',
      ),
      text(
        'Si usted quiere ayudar, le propongo un plan sin foto. Averigüe de qué páramo viene el agua de su casa. Pregunte en la factura cuánto de lo que paga llega hasta allá. Y el próximo domingo, cuando le provoque ir a abrazar un frailejón, quédese en la cama. Él se lo va a agradecer. Despacio, como hace todo.',
      ),
    ],
  },
  {
    id: 3501733,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La sopa como constitución',
    summary: 'Ajiaco, sancocho, mote, mute: cada olla dice quién cabe en la mesa.',
    hoursAgo: 64,
    authors: ['consuelo-arbelaiz'],
    tags: ['Columna', 'Cocina', 'Sopas'],
    audio: true,
    related: [3501110],
    body: [
      text(
        'Cuando tuve librería, un cliente me pidió un buen libro para entender a Colombia. Le presté una olla. No es una frase: se llevó la olla, y a la semana volvió con cara de haber leído mucho. Había hecho mute santandereano con la receta de su suegra, 19 ingredientes, dos días. “Aquí cabe todo el mundo”, me dijo, “pero hay que saber en qué orden entra”.',
      ),
      text(
        'Una sopa es un acuerdo entre cosas que no se parecen. La papa criolla se deshace para que el ajiaco tenga cuerpo; la pastusa aguanta para que tenga sustancia. En el sancocho, el plátano pide tiempo y el cilantro, no. El que los echa juntos consigue un caldo gris donde todos han perdido y nadie ha cedido.',
      ),
      text(
        'Las recetas de olla casi nunca dicen para cuántas personas. Dicen “para los que haya”. Si llega uno más, se le pone agua; si llegan tres, otra yuca. Con un filete eso no se puede hacer. Por eso desconfío de los países que comen solo platos contados: en algún momento alguien tiene que sobrar.',
      ),
      text(
        'Me preocupa que la olla grande esté desapareciendo. Las cocinas nuevas tienen estufas de dos puestos y los apartamentos, extractores que se ofenden. Comemos cada uno su tarrito a su hora, y luego nos extrañamos de no saber qué piensa el vecino. Nadie discute con calma de pie y frente al microondas.',
      ),
      text(
        'Mi propuesta es pequeña. Una vez al mes, una olla. La más grande que tenga. Invite a alguien que le caiga regular y póngalo a pelar papas: es difícil odiar a quien se corta el mismo dedo. Y no corrija la sal hasta el final. En la sopa, como en las repúblicas, la primera cucharada siempre parece que necesita un golpe de algo. Casi nunca es cierto.',
      ),
    ],
  },
]
