/*
 * Builds the data for three long-form Spanish articles and exports it as one typed array. Nothing
 * is fetched or computed later: the block helpers run once, while the module loads, and their
 * results sit inside each article's body. A body is an ordered list, so the position of a heading,
 * paragraph, quote, picture or closing note in the array is its place in the narrative. The
 * articles refer to one another, and to stories that are not in this array, by numeric id alone,
 * so the compiler cannot catch a mistyped reference.
 */
import { heading, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Entries run from newest to oldest by hoursAgo (17, 66, 145), an age rather than a date. Ids must
 * stay unique, because related lists point at them; links need not be mutual: 3500603 lists
 * 3500601, but not the reverse. Figures recur across summary, captions, paragraphs and notes, so
 * edit them together. Some are derived: in 3500602, 3.900 less 640, 410 and 280 leaves 2.570, and
 * the 1.330 removed is the quoted 34 per cent. Note strings contain inline bold tags, which must
 * stay balanced. The Story[] annotation checks every literal and keeps kind from widening to
 * string.
 */
export const unidadInvestigativaStories: Story[] = [
  {
    id: 3500601,
    kind: 'article',
    section: 'unidad-investigativa',
    alsoIn: ['justicia/investigacion'],
    title: 'Las 63 obras que se pagaron y no existen',
    summary:
      'Acueductos sin tubos, un puente sin río y un hospital que es un letrero. Durante siete meses seguimos el rastro de 412.000 millones de pesos de regalías en 38 municipios. Estos son los documentos, los lugares y las respuestas.',
    hoursAgo: 17,
    authors: ['beatriz-larrota', 'nicolas-arzuaga', 'rafael-insignares'],
    tags: ['Regalías', 'Contratación', 'Corrupción', 'Investigación'],
    picture: {
      scene: 'construction-cranes',
      mood: 'dusk',
      variant: 2,
      alt: 'Obra detenida al atardecer con columnas a medio levantar y una grúa quieta',
      caption: 'De 214 obras visitadas, 63 no existían y 48 estaban abandonadas.',
    },
    audio: true,
    related: [3500010, 3500110, 3500602, 3500703],
    body: [
      text(
        'El puente está en medio de un potrero. Tiene 24 metros de largo, barandas amarillas y una placa de bronce con el nombre de un alcalde. No lo cruza nadie, porque por debajo no pasa agua y por encima no llega ninguna carretera. Costó 3.100 millones de pesos. Las vacas lo agradecen: es la única sombra en dos kilómetros.',
      ),
      text(
        'Ese puente, en un municipio del sur del Cesar, por lo menos se ve. De las 214 obras pagadas con regalías que visitó esta unidad en los últimos siete meses, 63 no existen. Hay contratos, facturas, informes de avance, fotografías y actas de entrega con firma y huella. Lo que no hay es obra. En total se desembolsaron por ellas 412.000 millones de pesos.',
      ),
      text(
        'El trabajo comenzó con una tabla pública de 19.400 proyectos. Buscamos los que figuraban como “terminados” y los comparamos con imágenes de satélite de antes y después. En 340 casos el terreno se veía idéntico. Escogimos 214, por su valor y por la posibilidad de llegar, y fuimos. Ocho reporteros viajamos 11.000 kilómetros en bus, lancha, mula y, una vez, en el platón de un camión de yuca.',
      ),
      heading('Un hospital de cinco metros cuadrados'),
      text(
        'En un corregimiento de Córdoba, el centro de salud es una valla. Mide cinco metros cuadrados y muestra un dibujo con palmeras, ambulancia y una familia sonriente. Según el expediente, detrás hay doce camas, una sala de partos y un consultorio odontológico. Detrás hay un lote con dos cabras.',
      ),
      text(
        'Luz Marina Hoyos, promotora de salud, atiende en el corredor de su casa desde hace nueve años. Guarda las vacunas en la nevera de la tienda. Cuando le mostramos el acta de entrega encontró su propia firma. “Yo firmé una lista para un refrigerio”, dijo. Se quedó mirando el papel un rato largo. “Era un jugo de caja”.',
      ),
      text(
        'Encontramos el mismo procedimiento en 17 de los 63 casos: asistencias a reuniones convertidas en constancias de recibo. En otros 22 las fotografías del informe final pertenecen a obras distintas. Un mismo tanque de agua, reconocible por una mancha con forma de zapato, aparece como prueba de cuatro acueductos en tres departamentos.',
      ),
      picture({
        scene: 'plains-cattle',
        mood: 'day',
        variant: 11,
        alt: 'Vacas en un potrero extenso bajo un sol fuerte',
        caption: 'En el lote del centro de salud pastan los animales de una finca vecina.',
      }),
      heading('El club de los siete'),
      text(
        'Las obras fantasma se repartieron entre 91 contratistas en el papel. En la práctica fueron muchos menos. Al cruzar direcciones, teléfonos, contadores y representantes legales aparecen siete grupos. El mayor, formado por once empresas, ganó 26 contratos por 167.000 millones de pesos. Cinco de esas compañías comparten una oficina en Montería, que encontramos cerrada, con recibos de luz de tres años debajo de la puerta.',
      ),
      text(
        'En 19 licitaciones del mismo grupo hubo tres oferentes, y los tres tenían el mismo contador. Las propuestas contienen los mismos errores: “acueduto”, “vijencia” y una tabla de precios en la que el cemento se cobra por litros. El ganador rotaba. Los otros dos recibían después un subcontrato por el 6 por ciento.',
      ),
      text(
        'El representante de dos de las empresas, Rodrigo Ibán Salgar, aceptó una conversación telefónica de nueve minutos. Negó que existiera un acuerdo y aseguró que las obras “están en proceso de materialización”. Cuando le preguntamos por una que se entregó hace cinco años, respondió que el invierno había sido fuerte. Su abogado envió luego una carta en la que anuncia acciones legales y no controvierte ningún dato.',
      ),
      quote(
        'Una obra fantasma necesita cinco firmas. El ladrón pone una. Las otras cuatro las ponen personas que estaban ocupadas.',
        'Stella Barguil',
        'Exauditora de regalías',
      ),
      picture({
        scene: 'archive-papers',
        mood: 'night',
        variant: 13,
        alt: 'Carpetas y expedientes apilados bajo una lámpara',
        caption: 'Los 3.700 documentos revisados ocuparon durante meses un cuarto de la redacción.',
      }),
      heading('Quién debía mirar'),
      text(
        'Cada proyecto tiene un interventor, pagado para comprobar que se haga lo contratado. En 58 de los 63 casos, el interventor no visitó el lugar o no pudo demostrar que lo hizo. Uno firmó informes el mismo día en tres municipios separados por 400 kilómetros. Consultado, explicó que era “muy madrugador”.',
      ),
      text(
        'También debían mirar las alcaldías, las gobernaciones y tres entidades nacionales. El sistema genera alertas cuando un proyecto se atrasa, pero no cuando avanza demasiado bien. Una planta de tratamiento de Sucre pasó en un mes del 4 al 100 por ciento. Nadie preguntó. En la pantalla, se veía verde.',
      ),
      text(
        'Enviamos cuestionarios a 38 alcaldías. Contestaron 21. Nueve dijeron que los contratos eran de administraciones anteriores; siete anunciaron denuncias, y cinco adjuntaron fotografías de otras obras. La dirección nacional de regalías reconoció el problema, abrió una revisión de 340 proyectos y suspendió los giros a 29 contratistas.',
      ),
      text(
        'La Fiscalía confirmó que existen indagaciones por 14 de los casos y recibió de esta unidad la tabla completa. La Contraloría abrió procesos por 96.000 millones de pesos. Hasta hoy no hay condenas y todas las personas mencionadas tienen derecho a que se presuma su inocencia.',
      ),
      heading('El acueducto que apareció'),
      text(
        'Hubo una excepción. En una vereda de Magangué, Bolívar, el satélite no mostraba nada y encontramos agua. El contratista desapareció con el anticipo hace seis años, y los vecinos, con los planos que dejó olvidados en una tienda, hicieron el acueducto ellos mismos. Les costó la novena parte. En la entrada hay una placa de cemento escrita con un palo: “Este sí”.',
      ),
      text(
        'Cuando nos íbamos del pueblo del hospital dibujado, Luz Marina pidió una copia del acta. La quiere enmarcar, explicó, y ponerla en el corredor donde atiende. Preguntamos para qué. “Para que la gente sepa que aquí hay doce camas”, dijo, y acomodó la única silla. “Y para acordarme de leer antes de firmar”.',
      ),
      note(
        'Cómo se hizo esta investigación',
        'Comparamos 19.400 registros públicos con imágenes de satélite, visitamos 214 lugares y revisamos 3.700 documentos. Cada caso tiene al menos <b>dos pruebas independientes</b>. Las personas mencionadas recibieron las preguntas con dos semanas de anticipación. Si conoce una obra parecida, escríbanos: protegemos a nuestras fuentes.',
      ),
    ],
  },
  {
    id: 3500602,
    kind: 'article',
    section: 'unidad-investigativa',
    alsoIn: ['politica/partidos-politicos', 'justicia/investigacion'],
    title:
      'El pan que viajaba 900 kilómetros: cuatro empresas sin cocina reciben uno de cada cinco pesos del almuerzo escolar, y sus dueños ayudaron a pagar las campañas de quienes les firmaron los contratos',
    summary:
      'Revisamos 312 contratos y pesamos los platos de 60 escuelas en nueve departamentos. En el camino se pierde, en promedio, la tercera parte de cada ración.',
    hoursAgo: 66,
    authors: ['beatriz-larrota', 'julian-barrientos'],
    tags: ['Alimentación escolar', 'Contratación', 'Campañas', 'Investigación'],
    picture: {
      scene: 'factory-line',
      mood: 'night',
      variant: 2,
      alt: 'Operarios junto a la banda de una fábrica, de noche',
      caption: 'Las raciones industriales reemplazaron la comida caliente en 1.180 escuelas.',
    },
    audio: true,
    related: [3500009, 3500601, 3500312],
    body: [
      text(
        'El pan llegó a la escuela un jueves y los niños de cuarto hicieron el experimento. Pusieron uno en la ventana y otro en la caja de las tizas. Al mes siguiente seguían iguales. “Ni las hormigas”, anotó un alumno en el cuaderno de Ciencias, que la profesora guardó y que es hoy la página 212 de un expediente.',
      ),
      text(
        'La escuela queda en el norte de Nariño. El pan se horneaba en un parque industrial de Cundinamarca, a 900 kilómetros, y viajaba cuatro días. A dos cuadras del salón hay una panadería. Su dueña, Carmen Tulia Getial, vende el mismo peso de pan por 600 pesos. El Estado pagaba 1.950.',
      ),
      text(
        'Durante cinco meses revisamos 312 contratos de alimentación escolar de nueve departamentos. Cuatro empresas que no tienen cocina, ni bodega, ni un solo cocinero en la nómina concentran el 21 por ciento del presupuesto: 386.000 millones de pesos en tres años. Contratan a otros, que contratan a otros. En el camino se queda, en promedio, el 34 por ciento de cada ración.',
      ),
      heading('Anatomía de una merienda'),
      text(
        'Tomamos una ración de 3.900 pesos y le seguimos el rastro. El primer intermediario se queda con 640 por “gestión”. El segundo, con 410 por “logística”. Hay 280 en pólizas y estampillas. Quedan 2.570 para comida, transporte y la manipuladora. Ella recibe 310 por niño. Cocina para 45, en una estufa prestada, y compra de su bolsillo la sal.',
      ),
      text(
        'La ley permite que los padres, las cooperativas o los agricultores de la zona se encarguen del servicio y pide que un 30 por ciento de las compras se haga en la región. En los contratos de las cuatro empresas la cifra real fue del 7 por ciento. El resto se justificó con certificados de una asociación de productores de Ipiales que nos recibió sorprendida: se dedica a los caballos.',
      ),
      heading('Los amigos de la campaña'),
      text(
        'En los registros de la autoridad electoral aparecen 41 aportes de los socios de esas firmas, sus cónyuges o sus contadores a las campañas de 16 alcaldes y dos gobernadores. Suman 2.300 millones de pesos. Catorce de los 18 elegidos firmaron después contratos con las mismas empresas, por 117 veces esa cantidad.',
      ),
      text(
        'Donar es legal y un aporte no prueba un delito. Pero las fechas hablan. En un municipio, la empresa se creó doce días después de las elecciones. En otro, el pliego exigía haber entregado “exactamente 1.142.000 raciones”, cifra que en todo el país cumplía un solo proponente.',
      ),
      text(
        'Los dos gobernadores negaron cualquier relación entre los aportes y las adjudicaciones. “Gana quien cumple los requisitos”, respondió por escrito la oficina de uno de ellos. De los alcaldes, nueve contestaron en el mismo sentido, dos se declararon sorprendidos y tres no respondieron. Los abogados de las empresas afirman que el modelo de subcontratación está permitido y que su margen neto es del 4 por ciento.',
      ),
      quote(
        'A mí no me diga cuántas raciones entregaron. Dígame cuántas se comieron.',
        'Martha Cecilia Pantoja',
        'Manipuladora de alimentos',
      ),
      picture({
        scene: 'classroom',
        mood: 'day',
        variant: 14,
        alt: 'Salón de una escuela rural con pupitres y una ventana abierta',
        caption: 'En la ventana de cuarto grado se hizo el experimento del pan.',
      }),
      heading('Lo que pasa en el plato'),
      text(
        'Pesamos los almuerzos de 60 escuelas con la ayuda de tres nutricionistas. En 37, la porción de proteína era inferior a la del contrato; en once no había ninguna. En cambio sobraban las galletas. Los maestros de ocho sedes contaron que los viernes guardan un poco para los alumnos que, saben, no volverán a comer bien hasta el lunes.',
      ),
      text(
        'Las consecuencias se miden despacio. En los municipios donde se pasó de comida caliente a raciones empacadas, la asistencia bajó tres puntos en un año. Donde se hizo lo contrario, subió cuatro. “El olor del arroz a las once de la mañana es la mejor política educativa que conozco”, dice Bernardo Insuasti, rector en Samaniego.',
      ),
      text(
        'Hay municipios que lo hacen de otra manera. En uno del oriente de Antioquia, 22 madres organizadas atienden 31 escuelas. Compran a 140 campesinos y publican el menú y las cuentas en la puerta de la cocina. La ración cuesta 3.600 pesos y llega completa. El contrato se renueva cada año si los niños, que votan con caritas, lo aprueban.',
      ),
      text(
        'El Ministerio de Educación reconoció que solo tiene 48 supervisores para 41.000 sedes. Después de recibir nuestras preguntas anunció que prohibirá más de un nivel de subcontratación y que exigirá cocina propia o comunitaria. Los organismos de control abrieron 23 investigaciones, cuatro de ellas por los casos descritos aquí.',
      ),
      heading('La panadería'),
      text(
        'En la escuela del experimento el contrato terminó hace dos meses. La alcaldía hizo una compra pequeña, por el procedimiento más simple de la ley, y ahora el pan lo hornea Carmen Tulia. Llega tibio, a las nueve y cuarto, en un canasto que cargan dos alumnos elegidos por turno. Es el cargo más disputado del colegio.',
      ),
      text(
        'Los de cuarto, que ya están en quinto, quisieron repetir la prueba. Pusieron un pan en la ventana y otro en la caja de las tizas. Al tercer día los dos estaban verdes. La profesora les puso cinco. “Conclusión”, escribió el mismo alumno: “este pan sí se daña, o sea que sí era pan”.',
      ),
      note(
        'Método',
        'Revisamos 312 contratos, 1.900 facturas y 41 reportes de campaña, y visitamos <b>60 escuelas</b>. Los nombres de los menores se omiten. Los datos pueden descargarse y los errores que nos señalen se corregirán a la vista de todos.',
      ),
    ],
  },
  {
    id: 3500603,
    kind: 'article',
    section: 'unidad-investigativa',
    alsoIn: ['justicia/investigacion'],
    title: 'La carretera que no está en ningún mapa',
    summary:
      'En el Guaviare, 138 kilómetros de trocha avanzan hacia un parque nacional. Nadie la ordenó, nadie la paga y todos la usan. Seguimos el dinero de quienes compran selva a un lado y venden potreros al otro.',
    hoursAgo: 145,
    authors: ['beatriz-larrota', 'oscar-chindoy'],
    tags: ['Deforestación', 'Guaviare', 'Tierras', 'Investigación'],
    picture: {
      scene: 'rainforest',
      mood: 'dawn',
      variant: 3,
      alt: 'Caminante entre los troncos altos de la selva al amanecer',
      caption: 'La trocha creció 31 kilómetros en el último año.',
    },
    audio: true,
    related: [3500411, 3500503, 3500601],
    body: [
      text(
        'Para el Ministerio de Transporte no existe. Para la Gobernación es “un camino de herradura”. Para el satélite es una línea de color barro, recta como una decisión, que sale de un caserío del Guaviare y entra 138 kilómetros en la selva. La recorrimos en tres días. Contamos 411 vehículos, dos peajes, una gallera y un letrero que anuncia lotes “con vista al parque natural”.',
      ),
      text(
        'Donde llega la trocha, llega la motosierra. En una franja de cinco kilómetros a cada lado se han talado 46.000 hectáreas en seis años. Los expertos la llaman espina de pescado, por la forma en que los caminos pequeños salen del principal. La punta está hoy a nueve kilómetros de un resguardo del pueblo nukak.',
      ),
      text(
        'Nadie dice haberla hecho. Los vecinos hablan de una junta que recogió cuotas para sacar el maíz. La junta habla de unas máquinas que aparecieron. De las máquinas habla una factura: tres buldóceres alquilados por 1.280 millones de pesos a nombre de una empresa ganadera de Villavicencio, con un solo empleado.',
      ),
      heading('Comprar barato, esperar, vender caro'),
      text(
        'El negocio tiene cuatro pasos. Un colono tala 50 hectáreas por encargo y recibe entre 800.000 y 1,2 millones de pesos por cada una. Se siembra pasto. Se meten unas pocas vacas para que parezca finca. A los dos años, cuando la trocha mejora, la tierra se vende por 7 u 8 millones la hectárea. El colono ya está más adelante, con otra motosierra prestada.',
      ),
      text(
        'Obtuvimos 226 documentos de compraventa, casi todos escritos a mano y sin valor legal. En 94 se repiten los mismos cinco apellidos. Detrás hay inversionistas de tres ciudades: un distribuidor de licores, un odontólogo, dos ganaderos y la dueña de una cadena de gimnasios. Entre todos han reunido 17.300 hectáreas en una zona donde está prohibido tener más de unas pocas decenas.',
      ),
      text(
        'Tres de ellos aceptaron responder. El odontólogo dijo que compró “de buena fe” a un amigo. La empresaria afirmó que desconocía que hubiera un parque cerca, aunque la publicidad de sus lotes lo menciona. Uno de los ganaderos fue más directo: “Eso ya estaba tumbado cuando llegué”. Los registros del satélite muestran que la tala ocurrió cuatro meses después del pago.',
      ),
      quote(
        'El que tumba el árbol no tiene finca. El que tiene la finca no ha visto nunca un árbol de esos.',
        'Ezequiel Tovar',
        'Colono, 61 años',
      ),
      heading('Vacas con pasaporte'),
      text(
        'Ezequiel Tovar llegó de Caquetá en 1998 y ha cortado bosque en seis lugares. Vive en una casa de tablas con su nieta y un panel solar. No es dueño de nada. “Me da tristeza, pero más tristeza da la niña sin botas”, dice. Sabe los nombres de 40 árboles y los recita cuando apaga la máquina, como quien pasa lista.',
      ),
      text(
        'Las vacas también tienen papeles. Para vender un animal hace falta una guía que certifique su origen. Encontramos que 31.000 reses nacidas junto a la trocha figuran como criadas en fincas legales a 200 kilómetros. El truco es simple: viajan un fin de semana a otro predio, reciben allí su número y continúan hacia el matadero. Llegan a las mismas neveras que todas las demás.',
      ),
      text(
        'Dos cadenas de supermercados a las que mostramos los datos anunciaron que pedirán a sus proveedores la historia completa de cada res. Un frigorífico rompió su contrato con cuatro fincas. Los ganaderos que cumplen la ley, y que son mayoría, llevan años reclamando esa vigilancia: el animal de la selva talada se vende un 15 por ciento más barato.',
      ),
      picture({
        scene: 'plains-cattle',
        mood: 'dusk',
        variant: 15,
        alt: 'Ganado en un potrero al atardecer con troncos secos al fondo',
        caption: 'Unas pocas vacas bastan para que un terreno talado parezca una finca.',
      }),
      heading('Los que vigilan'),
      text(
        'El parque tiene 21 guardas para una superficie mayor que la del departamento del Atlántico. En los últimos tres años fueron amenazados once y dos cabañas fueron quemadas. Trabajan de día y duermen en lugares distintos. Un grupo armado cobra en los dos peajes: 50.000 pesos por camioneta, 20.000 por moto. A los guardas les prohíbe pasar.',
      ),
      text(
        'Hay quienes resisten de otra manera. En una vereda a mitad de camino, 63 familias firmaron acuerdos para conservar el bosque a cambio de un pago mensual y asistencia para producir asaí, miel y madera de ramas caídas. Ganan menos que con la tala el primer año y más a partir del tercero. De las que empezaron hace cuatro, siguen 58.',
      ),
      text(
        'El Gobierno respondió a esta unidad que la trocha “no cuenta con autorización” y que hay un plan para cerrar 60 kilómetros. Un juez lo había ordenado hace dos años. El alcalde del municipio se opone: por allí sale también la comida de 900 familias y, en las noches, los enfermos. Propone controlarla en vez de borrarla. Los ambientalistas replican que eso se dijo de las anteriores.',
      ),
      heading('El final del camino'),
      text(
        'La trocha termina de golpe. Hay un buldócer amarillo, apagado, con un nido en la cabina. Adelante, una pared verde y un ruido de agua que no se ve. Según el conductor que nos llevó, están esperando el verano. Son nueve kilómetros hasta el resguardo. A un ritmo de 85 metros por día, faltan tres meses y medio.',
      ),
      text(
        'Al otro lado vive Yeimi, joven nukak que aprendió castellano en San José y que nos habló por radio. Su gente oye las motosierras desde hace dos lunas. Los mayores están decidiendo si se mueven hacia el sur, donde ya hay otra familia. Le preguntamos qué querría que se supiera. Lo pensó y lo consultó con alguien. “Que aquí no es el final de la carretera”, dijo. “Aquí es la casa”.',
      ),
      note(
        'Sobre esta investigación',
        'Analizamos seis años de imágenes de satélite, <b>226 compraventas</b> y 74.000 guías de ganado. Por seguridad se cambiaron algunos nombres y se omiten los de varias veredas. La información sobre posibles delitos se entregó a las autoridades antes de publicarla.',
      ),
    ],
  },
]
