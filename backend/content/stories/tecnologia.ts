/*
 * Supplies the technology stories as plain data: nine records in Spanish, seven articles and two
 * videos, whose sections all sit under `zonatec/`. Each record joins its listing data (title,
 * summary, age, authors, tags, picture) to a body built by calling the block helpers in reading
 * order, so the order of those calls is the order of paragraphs, subheadings, lists and the one
 * quote. The calls run once, when the module loads, and the exported array is then shared by every
 * importer. Records point to each other by numeric id through `related`, and one body also links
 * to another story by path.
 */
import { heading, list, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Array order is not recency: `hoursAgo` runs 2.5, 29, 13, so a newest-first view has to sort. Ids
 * are unique, and every `related` id resolves inside this array, so removing a story means
 * clearing its id elsewhere; links may be one-way, as 3501503 lists 3501504 but not the reverse.
 * Story 3501504 also hard-codes a path made of the section, title slug and id of 3501508, which
 * won't follow edits to them. Only `video` entries carry `videoSeconds`; 228 is 3 min 48 s,
 * matching that summary's "menos de cuatro minutos". Optional `audio`, `mood` and `caption` are
 * omitted when not set. Body strings may hold inline HTML tags.
 */
export const tecnologiaStories: Story[] = [
  {
    id: 3501501,
    kind: 'article',
    section: 'zonatec/novedades-tecnologia',
    title: 'Un guante hecho en Neiva convierte la lengua de señas en voz',
    summary:
      'Reconoce 1.400 señas colombianas con un acierto del 93 por ciento. Lo diseñó una ingeniera sorda para hablar con su abuelo.',
    hoursAgo: 2.5,
    authors: ['diego-sanclemente'],
    tags: ['Inclusión', 'Lengua de señas', 'Neiva', 'Inteligencia artificial'],
    picture: {
      scene: 'laptop-code',
      variant: 140,
      alt: 'Un computador portátil con líneas de código sobre una mesa',
      caption: 'El modelo cabe en un procesador que cuesta 28.000 pesos.',
    },
    audio: true,
    related: [3501502, 3501508],
    body: [
      text(
        'La primera frase que dijo el guante fue “abuelo, se le quemó el arroz”. La formó con las manos Paula Andrea Losada, ingeniera electrónica de 28 años, sorda de nacimiento, y la pronunció un parlante del tamaño de una moneda. El abuelo, que ve mal y nunca aprendió señas, apagó la estufa. Llevaban toda la vida hablándose por notas en letra grande.',
      ),
      text(
        'El aparato, fabricado en Neiva, tiene cinco sensores flexibles, un detector de movimiento y una pila que dura nueve horas. Reconoce 1.400 señas de la lengua colombiana con un acierto del 93 por ciento. Todo se procesa en el guante, sin internet, una condición que la autora puso desde el principio: “Mis conversaciones no tienen por qué pasar por el servidor de nadie”.',
      ),
      text(
        'Para entrenarlo, 212 personas sordas de nueve departamentos repitieron cada seña 30 veces. Aparecieron acentos: “bueno” se dice distinto en Pasto y en Riohacha, y los mayores hacen movimientos más amplios. El sistema pregunta la región al encenderse y aprende los gestos propios de cada dueño durante la primera semana.',
      ),
      heading('Lo que un guante no traduce'),
      text(
        'Las asociaciones de personas sordas reciben el invento con interés y una advertencia. La lengua de señas también se hace con la cara, los hombros y la mirada, que el guante no ve. “Sirve para comprar pan, no para una audiencia”, dice el intérprete Nelson Ricaurte. Losada está de acuerdo y añadió un aviso que el parlante dice al comenzar: “Esta es una traducción aproximada”.',
      ),
      text(
        'Un par cuesta hoy 640.000 pesos, contra varios millones de los prototipos extranjeros. Los planos serán abiertos y un taller público de la ciudad enseñará a armarlos. La siguiente versión hará el camino contrario: convertirá la voz en texto sobre una pantalla en la muñeca. El abuelo ya pidió que la letra sea grande.',
      ),
    ],
  },
  {
    id: 3501502,
    kind: 'article',
    section: 'zonatec/novedades-tecnologia',
    title: 'Los centros de datos piden tanta luz como una ciudad mediana',
    summary:
      'Hay 11 proyectos en fila en la sabana de Bogotá y el Caribe. Los operadores de energía quieren saber quién paga las redes.',
    hoursAgo: 29,
    authors: ['diego-sanclemente'],
    tags: ['Centros de datos', 'Energía', 'Inteligencia artificial'],
    picture: {
      scene: 'server-room',
      variant: 141,
      alt: 'Pasillo de un centro de datos con hileras de servidores',
      caption: 'Cuatro de cada diez kilovatios se gastan en enfriar las máquinas.',
    },
    related: [3501501],
    body: [
      text(
        'Once centros de datos han pedido conexión a la red eléctrica en los últimos 18 meses. Si se construyen todos, consumirán 740 megavatios, más o menos lo que gasta Ibagué con sus fábricas. Seis están en la sabana de Bogotá, atraídos por el clima frío, y cinco en la costa Caribe, cerca de los cables submarinos y del sol.',
      ),
      text(
        'La demanda viene de los programas de inteligencia artificial, cuyos procesadores usan hasta ocho veces más energía que un servidor tradicional. “Antes conectábamos un edificio con computadores. Ahora nos piden una fundición que piensa”, explica la ingeniera Claudia Rincón, planificadora de redes.',
      ),
      text(
        'El debate es quién paga las líneas y subestaciones, que costarían 1,3 billones de pesos. Si la inversión entra en la tarifa general, un hogar podría ver un aumento de entre 1,5 y 2 por ciento. Los operadores proponen que cada proyecto financie su conexión y se comprometa a apagarse unas horas cuando falte agua en los embalses.',
      ),
      heading('También tienen sed'),
      text(
        'Enfriar un centro mediano con agua evaporada puede gastar 900.000 litros diarios. Por eso, cuatro de los proyectos de la sabana usarán aire exterior, que a 14 grados de promedio alcanza durante diez meses del año. Otro ofrece entregar el calor sobrante a los invernaderos de flores vecinos.',
      ),
      text(
        'El empleo es la otra cuenta. La construcción ocupa a unas 900 personas por sitio; la operación, a 60. Varios alcaldes pidieron a cambio fibra óptica para escuelas y un impuesto local por consumo. Las reglas deberían estar listas en tres meses. La fila, entretanto, ya tiene un proyecto número doce.',
      ),
    ],
  },
  {
    id: 3501503,
    kind: 'article',
    section: 'zonatec/apps',
    title: 'La aplicación que avisa cuándo pasa la chiva',
    summary:
      'Campesinos de Nariño reportan por mensajes la posición de 320 carros escaleras. Ha reducido a la mitad las esperas.',
    hoursAgo: 13,
    authors: ['diego-sanclemente'],
    tags: ['Apps', 'Transporte rural', 'Nariño'],
    picture: {
      scene: 'smartphone',
      mood: 'day',
      variant: 142,
      alt: 'Un teléfono muestra un mapa con un punto en movimiento',
      caption: 'También funciona por mensaje de texto, sin plan de datos.',
    },
    audio: true,
    related: [3501504],
    body: [
      text(
        'En la vereda El Motilón, Nariño, la chiva pasa a las seis. O a las siete y cuarto. O no pasa, porque se varó en El Encano. Desde hace diez meses, un mensaje lo aclara: “Salió de la plaza, lleva dos marranos, llega en 40 minutos”. Lo envía <i>Ya Viene</i>, una aplicación creada por cuatro hermanos que perdieron una matrícula por llegar tarde a Pasto.',
      ),
      text(
        'El sistema no usa satélites ni aparatos en los carros. Se apoya en las personas: tenderos, profesoras y pasajeros mandan un mensaje cuando ven pasar el vehículo, y un programa calcula el resto según la hora, la lluvia y la fama del conductor. “Don Segundo para a tomar café, así que le sumamos 12 minutos”, explica Fernanda Criollo, la menor de los hermanos.',
      ),
      text(
        'Ya sigue a 320 carros escaleras en 22 municipios y lo consultan 41.000 personas. La espera media pasó de 68 a 31 minutos. Los comerciantes descubrieron otra utilidad: encargar remesas al saber qué chiva va vacía, lo que bajó en una quinta parte el costo del flete de la leche.',
      ),
      text(
        'El servicio es gratuito para los pasajeros. Se mantiene con una cuota mensual de 9.000 pesos por vehículo, que los conductores pagan porque les llegan más clientes. Varias empresas han querido comprar los datos de los viajes. Los Criollo contestaron que eso lo decide la asamblea de usuarios, y que la próxima es después de la cosecha de papa.',
      ),
      text(
        'Cauca y Huila serán los siguientes. Habrá que ajustar el modelo a otras costumbres: en una ruta de prueba, el programa no entendía por qué todos los carros se detenían 20 minutos en el mismo kilómetro. Los hermanos fueron a ver. Era un puesto de empanadas.',
      ),
    ],
  },
  {
    id: 3501504,
    kind: 'article',
    section: 'zonatec/apps',
    title: 'Revise hoy estos seis permisos de su teléfono',
    summary:
      'Una linterna no necesita saber dónde vive. Cómo encontrar las aplicaciones que piden de más y qué pasa si les dice que no.',
    hoursAgo: 43,
    authors: ['diego-sanclemente'],
    tags: ['Privacidad', 'Apps', 'Consejos'],
    picture: {
      scene: 'smartphone',
      mood: 'night',
      variant: 143,
      alt: 'Pantalla de un teléfono encendida en la oscuridad',
    },
    related: [3501508],
    audio: true,
    body: [
      text(
        'Analizamos las 60 aplicaciones gratuitas más descargadas en el país y encontramos que 38 piden al menos un permiso que no necesitan para funcionar. El caso más llamativo es una linterna que solicita ubicación, contactos y micrófono. Alumbra igual sin los tres.',
      ),
      text(
        'No todas lo hacen con mala intención. Algunas piden de más porque usan piezas de programas ajenos que recogen datos para la publicidad. El resultado para el usuario es el mismo: una ficha con sus rutinas que se compra y se vende. Estos son los permisos que conviene mirar primero.',
      ),
      list(
        '<b>Ubicación.</b> Elija “solo mientras se usa” y desactive la ubicación exacta en el clima y las noticias.',
        '<b>Micrófono.</b> Déjelo únicamente en llamadas, notas de voz y grabadoras.',
        '<b>Cámara.</b> Un banco la necesita para verificar su cara; un juego de cartas, no.',
        '<b>Contactos.</b> Al compartirlos entrega datos de otros, que no le dieron permiso.',
        '<b>Fotos.</b> Autorice las que escoja, no el álbum completo.',
        '<b>Accesibilidad.</b> El más delicado: permite leer la pantalla. Es el preferido de los <a href="/zonatec/tutoriales/tutorial-cree-una-clave-que-usted-recuerde-y-nadie-adivine-3501508">programas que roban claves</a>.',
      ),
      text(
        'Para revisarlos, entre en los ajustes, busque “privacidad” y luego “administrador de permisos”. Verá qué aplicaciones los tienen y cuándo los usaron por última vez. Quitarlos no borra nada. Si algo deja de funcionar, el propio teléfono volverá a preguntar.',
      ),
      text(
        'Si administra el teléfono de un hijo o de sus padres, haga la revisión con ellos y no por ellos. Explicar por qué se niega un permiso toma dos minutos y protege más que cualquier programa. Los mayores, en nuestra prueba, fueron los más rápidos en entenderlo: “Es como no darle las llaves al que viene a leer el contador”, resumió un lector de 81 años.',
      ),
      text(
        'Aproveche para desinstalar lo que lleva tres meses sin abrir. En nuestra prueba con 25 lectores, cada uno tenía 34 aplicaciones olvidadas en promedio, y la batería mejoró entre 8 y 15 por ciento después de la limpieza. Uno de ellos encontró un juego que llevaba dos años enviando su ubicación cada media hora. Nunca había pasado del primer nivel.',
      ),
    ],
  },
  {
    id: 3501505,
    kind: 'article',
    section: 'zonatec/dispositivos',
    title: '¿Vale la pena un teléfono reparado? Probamos ocho durante dos meses',
    summary: 'Cuestan entre 35 y 60 por ciento menos. Dos fallaron y uno resultó mejor que el nuevo.',
    hoursAgo: 60,
    authors: ['diego-sanclemente'],
    tags: ['Teléfonos', 'Consumo', 'Reparación'],
    picture: {
      scene: 'robot-arm',
      mood: 'day',
      variant: 144,
      alt: 'Brazo mecánico sobre una mesa de reparación de equipos',
      caption: 'Los talleres certificados cambian batería, pantalla y puerto de carga.',
    },
    audio: true,
    related: [3501504, 3501506],
    body: [
      text(
        'Compramos ocho teléfonos reacondicionados en tiendas de Bogotá, Medellín y Cali, todos de hace dos o tres años, con precios entre 480.000 y 1.350.000 pesos. Los usamos como propios durante dos meses: bus, lluvia, fútbol por video y una caída involuntaria en plena avenida Caracas. Seis salieron bien librados.',
      ),
      text(
        'La batería fue lo que más los distinguió. En los equipos con repuesto nuevo, la carga duró entre 14 y 17 horas; en los que conservaban la original, menos de nueve. Pida el porcentaje de salud por escrito y no acepte menos de 85. Es la diferencia entre un buen negocio y un teléfono de escritorio.',
      ),
      heading('Dos que no pasaron'),
      text(
        'Uno se calentaba al grabar y otro tenía una pantalla genérica que perdía el tacto en una esquina, justo donde queda la letra eñe. Las dos tiendas respondieron por la garantía, una en tres días y la otra después de un reclamo formal. La ley da garantía también a los productos usados; si el vendedor no la informa, se presume de tres meses.',
      ),
      text(
        'Comparamos también las cámaras, con la misma escena de noche en la plaza de Bolívar. El mejor resultado fue el de un equipo de hace tres años, por encima de un básico nuevo que cuesta lo mismo. En cambio, los reacondicionados abren más despacio las aplicaciones pesadas, y dos de ellos dejarán de recibir actualizaciones en menos de un año.',
      ),
      list(
        'Marque el código que muestra el IMEI y confirme que no esté reportado.',
        'Pruebe cámara, micrófono, parlante y carga antes de pagar.',
        'Pregunte hasta cuándo recibirá actualizaciones de seguridad.',
        'Exija factura con el número de serie.',
      ),
      text(
        'Nuestra conclusión: para quien gaste menos de un millón, un gama alta de hace tres años suele tomar mejores fotos y durar más que uno básico recién salido de la caja. Y hay otra cuenta que no aparece en la vitrina. Fabricar un teléfono emite unos 60 kilos de carbono; repararlo, cinco.',
      ),
    ],
  },
  {
    id: 3501506,
    kind: 'article',
    section: 'zonatec/dispositivos',
    title: 'El reloj que detecta caídas llega a los ancianatos',
    summary:
      'Mil doscientos adultos mayores de Caldas lo llevan desde hace medio año. Dio 81 avisos reales y 300 falsos, casi todos por bailar.',
    hoursAgo: 99,
    authors: ['diego-sanclemente'],
    tags: ['Dispositivos', 'Adultos mayores', 'Caldas'],
    picture: {
      scene: 'office-desk',
      mood: 'day',
      variant: 145,
      alt: 'Un escritorio con un reloj digital, papeles y una lámpara',
    },
    related: [3501505],
    body: [
      text(
        'Doña Inés, de 84 años, se cayó en la ducha a las 5:12 de la mañana. A las 5:13, el reloj le preguntó si estaba bien. Como no contestó, llamó al hogar geriátrico y a su hija, en ese orden. A las 5:20 tenía encima una cobija y un enfermero. Es uno de los 81 avisos reales que ha dado un programa piloto con 1.200 adultos mayores de Caldas.',
      ),
      text(
        'El dispositivo mide la aceleración y el giro de la muñeca y espera 40 segundos de quietud antes de alertar. No tiene pantalla de aplicaciones ni contador de pasos. “Les quitamos todo lo que hace que un reloj inteligente termine en un cajón”, dice el ingeniero Esteban Marulanda. La correa es de velcro y la carga dura 11 días.',
      ),
      text(
        'Hubo también 300 falsas alarmas. Al revisar los horarios, los técnicos notaron que se concentraban los sábados, entre las tres y las cinco. Era la tarde de baile. El programa aprendió a distinguir un pasodoble de un accidente, aunque el tango, con sus caídas dramáticas, sigue dando problemas.',
      ),
      text(
        'Una de cada tres personas mayores de 65 años se cae al menos una vez al año, y permanecer más de una hora en el suelo duplica el riesgo de hospitalización. En los hogares del piloto, ese tiempo pasó de 74 a seis minutos. Cada reloj cuesta 210.000 pesos, que paga el departamento.',
      ),
      text(
        'Los datos de ubicación se guardan 24 horas y solo los ve la familia, con una excepción que pidieron los propios usuarios: poder apagarlos. Don Gilberto, de 79, lo hace todos los jueves durante dos horas. No ha querido explicar por qué y el reglamento lo protege.',
      ),
    ],
  },
  {
    id: 3501507,
    kind: 'video',
    section: 'zonatec/videojuegos',
    title: 'Jugamos la aventura bogotana en la que el villano es el trancón',
    summary:
      '“Última ruta” convierte el regreso a casa en un laberinto. Lo hicieron cinco amigos en un apartamento de Suba.',
    hoursAgo: 19,
    authors: ['andres-felipe-guaqueta'],
    tags: ['Videojuegos', 'Bogotá', 'Industria creativa'],
    videoSeconds: 376,
    picture: {
      scene: 'videogame',
      mood: 'night',
      variant: 146,
      alt: 'Un control de videojuego frente a una pantalla encendida',
      caption: 'La lluvia cambia de lugar en cada partida, como en la ciudad.',
    },
    related: [3501509],
    body: [
      text(
        'Son las seis de la tarde, llueve y su personaje tiene 4.000 pesos, un paraguas torcido y 19 kilómetros por delante. No hay monstruos: hay charcos, buses que no paran y un celular al 7 por ciento. <i>Última ruta</i> es un videojuego sobre volver a la casa, y en este video recorremos su primer nivel con dos de sus creadoras.',
      ),
      text(
        'La ciudad se dibuja de nuevo en cada partida, pero conserva un aire reconocible: el vendedor de minutos, el edificio que nunca terminan, la señora que sabe por dónde meterse. Ayudar a otros peatones abre atajos. Correr solo, en cambio, casi siempre termina en el mismo semáforo.',
      ),
      text(
        'El equipo, de cinco personas, trabajó tres años en una sala de Suba. Grabaron los sonidos en la calle, incluido un frenazo que a los probadores extranjeros les pareció exagerado. “Les mandamos el video original y no volvieron a decir nada”, cuenta la programadora Ángela Cubillos.',
      ),
      text(
        'La música también sale de la calle. El compositor, Iván Tocarruncho, tomó los pitos de un cruce de la avenida Boyacá, los afinó y construyó con ellos una cumbia lenta que suena cuando el jugador lleva más de diez minutos quieto. Varios transmisores de partidas aseguran que se dejan atrapar en el trancón a propósito, para oírla completa.',
      ),
      text(
        'Vendieron 38.000 copias en diez días, la mitad fuera del país. En los foros, jugadores de Manila, Lagos y Estambul aseguran que el juego ocurre en su ciudad. Cuesta 45.000 pesos, dura unas nueve horas y tiene un logro secreto que apenas el 2 por ciento ha conseguido: llegar sentado.',
      ),
    ],
  },
  {
    id: 3501508,
    kind: 'video',
    section: 'zonatec/tutoriales',
    title: 'Tutorial: cree una clave que usted recuerde y nadie adivine',
    summary:
      'Cuatro palabras al azar son más seguras que un jeroglífico. Paso a paso, en menos de cuatro minutos.',
    hoursAgo: 70,
    authors: ['diego-sanclemente'],
    tags: ['Tutoriales', 'Seguridad digital', 'Contraseñas'],
    videoSeconds: 228,
    picture: {
      scene: 'laptop-code',
      mood: 'night',
      variant: 147,
      alt: 'Computador portátil encendido en una habitación a oscuras',
    },
    audio: true,
    related: [3501504],
    body: [
      text(
        'Cambiar la “a” por una arroba no engaña a nadie, y menos a un programa que prueba miles de millones de combinaciones por segundo. Una clave de ocho caracteres con símbolos cae en horas. Cuatro palabras sin relación, como “mecedora trueno cilantro brújula”, resisten siglos y se recuerdan con un dibujo en la cabeza.',
      ),
      heading('Paso a paso'),
      list(
        'Abra un libro en cuatro páginas al azar y tome de cada una el primer sustantivo.',
        'Invente una escena absurda que las una. Mientras más ridícula, mejor.',
        'Escríbalas separadas por guiones y añada un número que no sea su año de nacimiento.',
        'Active la verificación en dos pasos en el correo, que es la llave de todo lo demás.',
        'Para las otras cuentas, use un gestor de contraseñas y deje que él las invente.',
      ),
      text(
        'No repita la clave del correo en ningún otro sitio. Cuando roban los datos de una tienda pequeña, lo primero que hacen es probarlos en bancos y redes. Y si alguien lo llama a pedirle un código que acaba de llegarle, cuelgue: ningún banco lo necesita.',
      ),
      text(
        'La verificación en dos pasos merece un minuto más. Con ella, aunque alguien robe su clave, necesitará también su teléfono. Prefiera la aplicación que genera códigos a los mensajes de texto, que pueden ser interceptados si duplican su línea. Y guarde los códigos de recuperación impresos, junto al registro civil y las escrituras.',
      ),
      text(
        '¿Puede anotarla en un papel? Sí, si el papel vive en la casa y no dice para qué sirve. Un cuaderno en la cocina no se puede atacar desde otro continente. Lo que no debe hacer es pegarla en el monitor, como todavía vimos en tres de las diez oficinas que visitamos para este tutorial.',
      ),
    ],
  },
  {
    id: 3501509,
    kind: 'article',
    section: 'zonatec/videojuegos',
    title: 'Las abuelas de Envigado que dominan un juego de granjas',
    summary:
      'El equipo se llama Las Gallinas Bravas, promedia 71 años y ocupa el puesto 12 de América Latina.',
    hoursAgo: 145,
    authors: ['luz-dary-echavarria'],
    tags: ['Videojuegos', 'Adultos mayores', 'Envigado'],
    picture: {
      scene: 'videogame',
      mood: 'day',
      variant: 148,
      alt: 'Pantalla con un juego de colores y un control sobre la mesa',
      caption: 'Entrenan los martes y jueves, después de la novela.',
    },
    related: [3501507],
    body: [
      text(
        'Amparo Saldarriaga no usa alias. En la pantalla aparece con nombre, dos apellidos y una vaca que se llama Contabilidad. Tiene 74 años y es la capitana de Las Gallinas Bravas, un equipo de seis jubiladas de Envigado que ocupa el puesto 12 de América Latina en un juego en línea de administración de granjas. Sus rivales tienen, en promedio, 23.',
      ),
      text(
        'Empezaron en un curso de computador de la biblioteca. El profesor les mostró el juego para que practicaran con el ratón y al mes siguiente ellas le estaban explicando cómo rotar cultivos. Cuatro crecieron en el campo. “Los muchachos siembran todo de una vez y después lloran cuando llega la plaga. Eso pasa también en la vida”, comenta.',
      ),
      text(
        'El reflejo no es lo suyo, pero la estrategia sí. Guardan semilla, negocian con los vecinos y nunca se endeudan. En el último torneo vencieron a un equipo de Santiago de Chile que se confió. Los muchachos pidieron la revancha y, luego, la receta de los buñuelos que Amparo recomendó por el chat.',
      ),
      text(
        'La familia ha tenido que acostumbrarse. Los martes no hay almuerzo hasta que termine la partida y en el grupo de mensajes se avisa de las cosechas con más puntualidad que de los cumpleaños. El esposo de Amparo, que al comienzo se burlaba, lleva ahora el registro de precios en un cuaderno de contabilidad. Aspira, dice, a que lo dejen ordeñar.',
      ),
      quote(
        'Mi nieto me enseñó a prenderlo. Yo le enseñé a no arruinarse.',
        'Amparo Saldarriaga',
        'Capitana',
      ),
      text(
        'Una geriatra de la ciudad sigue su caso y el de otras 90 personas. Después de seis meses de juego en grupo, observó mejoras en la memoria de trabajo y, sobre todo, en el ánimo. No cree que el mérito sea de la pantalla, sino de la cita de los martes. La final regional será en dos semanas. Ya hay uniforme: delantal.',
      ),
    ],
  },
]
