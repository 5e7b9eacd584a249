import { note, text } from '../blocks'
import type { Story } from '../types'

export const bogotaStories: Story[] = [
  {
    id: 3500201,
    kind: 'article',
    section: 'bogota',
    title:
      'El primer tren del metro recorre cinco kilómetros sin pasajeros y llega con ocho segundos de adelanto',
    summary:
      'La prueba entre Bosa y Kennedy duró catorce minutos. El servicio comercial empezaría dentro de año y medio.',
    hoursAgo: 0.3,
    authors: ['hernan-cubides'],
    tags: ['Metro de Bogotá', 'Movilidad', 'Obras'],
    picture: {
      scene: 'metro-works',
      mood: 'day',
      variant: 1,
      alt: 'Viaducto de metro en construcción con columnas de concreto y un tren en la vía',
      caption: 'El viaducto está terminado en un 83 por ciento.',
    },
    audio: true,
    related: [3500203, 3500205, 3500206],
    body: [
      text(
        'A las 5:12 de la mañana, con 22 ingenieros a bordo y 300 costales de arena en lugar de pasajeros, un tren de seis vagones salió del patio de Bosa y recorrió por primera vez cinco kilómetros del viaducto de la primera línea del metro de Bogotá. Tardó catorce minutos y llegó ocho segundos antes de lo calculado. En los balcones de la avenida hubo aplausos, pijamas y al menos una trompeta.',
      ),
      text(
        'La prueba sirvió para medir frenos, ruido y vibración. El tren llegó a 42 kilómetros por hora, la mitad de su velocidad máxima. Los sonómetros instalados en doce apartamentos marcaron 61 decibeles, cuatro menos que la avenida a la hora pico, según la gerente de la obra, Amanda Riaño Tovar.',
      ),
      text(
        'Los próximos tres meses habrá recorridos nocturnos, de once de la noche a cuatro de la mañana, con cierres parciales en dos carriles. Después vendrá la prueba que más preocupa a los técnicos: cuatro trenes a la vez, sin conductor, con intervalos de noventa segundos.',
      ),
      text(
        'La obra avanza un 74 por ciento. El viaducto está más adelantado que las estaciones, y de estas la más retrasada es la de la calle 26, donde apareció una red de acueducto de 1938 que no figuraba en ningún plano. El consorcio asegura que recuperará allí once semanas; la interventoría cree que serán seis.',
      ),
      text(
        'Para los comerciantes de la avenida Primero de Mayo la cuenta es otra. De 1.140 locales censados al comienzo de los trabajos han cerrado 212. Rubiela Amado, dueña de una ferretería, resistió vendiendo botas a los obreros. “Hoy lo vi pasar y lloré, no sé si de emoción o de cansancio”, dijo.',
      ),
      text(
        'Si el calendario se cumple, los primeros pasajeros subirán dentro de año y medio. Un viaje desde Bosa hasta la calle 72 tomará 27 minutos; hoy, en bus, son 74. La Alcaldía decidirá en los próximos meses si el pasaje costará lo mismo que el de los buses y si servirá para los dos sistemas.',
      ),
    ],
  },
  {
    id: 3500202,
    kind: 'article',
    section: 'bogota',
    title: 'Los embalses llegan al 70 % y Bogotá aplaza el racionamiento de agua',
    summary: 'Las lluvias en Chingaza dieron un respiro. El consumo, sin embargo, volvió a subir.',
    hoursAgo: 7.4,
    authors: ['paola-tibaquira'],
    tags: ['Agua', 'Chingaza', 'Clima'],
    picture: {
      scene: 'dry-reservoir',
      mood: 'rain',
      variant: 1,
      alt: 'Embalse entre montañas con las orillas descubiertas bajo la lluvia',
      caption: 'El sistema de Chingaza abastece a siete de cada diez bogotanos.',
    },
    audio: true,
    related: [3500302, 3500207],
    body: [
      text(
        'Tres semanas de lluvia sobre el páramo de Chingaza llevaron los embalses al 70 por ciento de su capacidad y la empresa de acueducto descartó, por ahora, los turnos de racionamiento que había preparado para el próximo mes. Es el nivel más alto en dieciséis meses, aunque todavía está nueve puntos por debajo de lo normal para la época.',
      ),
      text(
        'El alivio tiene un pero. El consumo de la ciudad subió a 16,9 metros cúbicos por segundo, uno más que durante la campaña de ahorro. “Cuando dejamos de hablar de agua, la gente abre la llave”, dijo la gerente técnica, Sandra Murillo Espitia. La meta es no pasar de 16.',
      ),
      text(
        'Un metro cúbico por segundo parece una cifra de ingeniero. Equivale a que cada hogar gaste 35 litros menos al día: cuatro minutos de ducha, media carga de lavadora o el goteo de un inodoro que nadie ha arreglado. La empresa calcula que una de cada seis viviendas tiene una fuga y no lo sabe.',
      ),
      note(
        'Cómo descubrir una fuga en una noche',
        'Cierre todas las llaves antes de acostarse y anote los números rojos del contador. Si por la mañana cambiaron, hay un escape. En siete de cada diez casos está en el tanque del inodoro y el repuesto cuesta <b>menos de 20.000 pesos</b>.',
      ),
      text(
        'Los conjuntos que redujeron su gasto durante el último año recibirán un descuento del 5 por ciento en la factura. Son 41.000 edificios. En el otro extremo, 2.300 grandes consumidores, entre ellos lavaderos de carros y clubes con piscina, deberán presentar un plan para reutilizar agua antes de noventa días.',
      ),
      text(
        'Los meteorólogos prevén seis semanas más de lluvias y luego un periodo seco que podría ser largo. Por eso la ciudad acelera dos obras: la ampliación de la planta de Tibitoc, lista en un 88 por ciento, y un anillo de tuberías que permitirá llevar agua del norte a los barrios del sur.',
      ),
    ],
  },
  {
    id: 3500203,
    kind: 'article',
    section: 'bogota',
    title: 'El cable de San Cristóbal ya tiene cabinas: subir al barrio Altamira tomará once minutos',
    summary:
      'Llegaron 164 góndolas. Los vecinos escogieron el color por votación y ganó el amarillo de los girasoles.',
    hoursAgo: 13,
    authors: ['paola-tibaquira'],
    tags: ['Cable aéreo', 'Movilidad', 'San Cristóbal'],
    picture: {
      scene: 'cable-car',
      mood: 'day',
      variant: 1,
      alt: 'Cabina de teleférico sobre las casas de colores de un barrio en la montaña',
      caption: 'Cada cabina llevará diez pasajeros sentados.',
    },
    related: [3500201, 3500211],
    body: [
      text(
        'Las primeras 40 cabinas del cable aéreo de San Cristóbal subieron en camión por las curvas del suroriente de Bogotá escoltadas por motociclistas, niños y dos perros que no se cansaron. Son amarillas. Los vecinos escogieron el color en una consulta con 9.300 votos, y el de los girasoles venció por estrecho margen al azul.',
      ),
      text(
        'El sistema tendrá 2,8 kilómetros, tres estaciones y capacidad para 4.000 pasajeros por hora en cada sentido. Entre el portal de buses y el barrio Altamira habrá once minutos de viaje; en los buses alimentadores el mismo trayecto toma entre 35 y 50, según la lluvia y la paciencia de los camiones de gaseosa.',
      ),
      text(
        'Rosana Beltrán sale de su casa a las 3:50 de la mañana para cuidar a una señora en Chapinero. “Con el cable dormiría cuarenta minutos más por día. Eso son diez días al año. Ya le dije a mi jefa que no los pienso trabajar, los pienso dormir”, dice desde la puerta de su casa, por encima de la cual pasará la línea.',
      ),
      text(
        'Las estaciones incluirán una biblioteca, un centro de cuidado para niños y mayores y un lavadero comunitario, a imitación de lo que funcionó en Ciudad Bolívar. El 58 por ciento de los empleos de la obra fue para gente de la localidad, entre ellos 36 mujeres que se certificaron para trabajar en altura.',
      ),
      text(
        'Quedan dos pendientes. Uno es el reasentamiento de nueve familias que aún negocian el precio de sus casas. El otro, el viento: las pruebas de la próxima temporada dirán con cuánta fuerza habrá que detener las cabinas. La inauguración está prevista para dentro de siete meses.',
      ),
    ],
  },
  {
    id: 3500204,
    kind: 'article',
    section: 'bogota',
    title: 'Un millón de viajes en bici al día: así cambió la ciudad de las siete de la mañana',
    summary:
      'La cifra supera por primera vez a la de viajes en taxi. Faltan parqueaderos y seguridad después de las ocho de la noche.',
    hoursAgo: 25,
    authors: ['hernan-cubides', 'nicolas-arzuaga'],
    tags: ['Bicicleta', 'Movilidad', 'Seguridad vial'],
    picture: {
      scene: 'bicycles-avenue',
      mood: 'dawn',
      variant: 1,
      alt: 'Ciclistas con cascos y morrales en una avenida al amanecer',
      caption: 'Los contadores automáticos registran el paso de bicicletas en 41 puntos.',
    },
    audio: true,
    related: [3500105, 3500205],
    body: [
      text(
        'A las siete de la mañana, en el cruce de la avenida Boyacá con calle 80, pasa una bicicleta cada segundo y medio. Lo cuenta un sensor enterrado en el asfalto, uno de los 41 que permitieron calcular la cifra que la Secretaría de Movilidad publicó ayer: los bogotanos hacen 1.020.000 viajes en bicicleta al día, un 16 por ciento más que hace dos años.',
      ),
      text(
        'Por primera vez son más que los viajes en taxi. El recorrido medio es de 8,4 kilómetros y dura 36 minutos. Los ciclistas ya no son, como antes, casi todos hombres jóvenes: las mujeres pasaron del 24 al 33 por ciento y los mayores de 50 años se duplicaron, en buena parte gracias a las bicicletas con asistencia eléctrica.',
      ),
      text(
        'La ciudad tiene 680 kilómetros de ciclorrutas, de los cuales 140 están en mal estado. El mapa de los daños coincide con el de los accidentes. En el último año murieron 71 ciclistas, doce menos que el anterior; dos de cada tres, en vías sin carril propio y en choques con vehículos de carga.',
      ),
      text(
        '“Si quiere saber si una ruta es segura, mire si pasa una mamá con un niño atrás”, dice Tatiana Zubieta, que pedalea con su hijo desde Engativá hasta un jardín infantil en Teusaquillo. Su grupo, Ruedas en Fila, acompaña cada tarde a 60 personas que no quieren hacer solas el tramo del canal Salitre.',
      ),
      text(
        'El robo sigue siendo el principal temor. Se denunciaron 7.900 casos en doce meses, una reducción del 9 por ciento que los colectivos atribuyen más a la falta de denuncias que a la de ladrones. La Alcaldía promete iluminar 52 kilómetros y abrir 3.000 cupos de parqueo vigilado en estaciones de bus en los próximos diez meses.',
      ),
      text(
        'Los comerciantes también se adaptan. En la carrera 50, una panadería que quitó dos puestos de carro y puso doce de bicicletas vende un 20 por ciento más en el desayuno. Su dueña ofrece aire gratis para las llantas. “Mientras inflan, huelen”, explica.',
      ),
    ],
  },
  {
    id: 3500205,
    kind: 'article',
    section: 'bogota',
    title: '“Última vuelta”: una noche con los conductores que apagan la ciudad',
    summary:
      'Entre las once y las cuatro, 62 buses recorren Bogotá casi vacíos. Llevan enfermeras, meseros, enamorados y un señor que no va a ninguna parte.',
    hoursAgo: 42,
    authors: ['paola-tibaquira'],
    tags: ['Crónica', 'Transporte', 'Noche'],
    picture: {
      scene: 'transit-bus',
      mood: 'night',
      variant: 1,
      alt: 'Bus urbano iluminado por dentro en una calle nocturna',
      caption: 'La ruta nocturna entre Suba y el centro tiene 44 paradas.',
    },
    audio: true,
    related: [3500201, 3500204],
    body: [
      text(
        'Libardo Chitiva sube al bus con el pie derecho, un termo de agua de panela y un destornillador para la puerta de atrás, que se traba cuando hace frío. Son las 10:51 de la noche. Durante las próximas cinco horas dará tres vueltas entre Suba y el centro de Bogotá. “De día uno lleva gente”, dice. “De noche uno lleva historias, y a veces se duermen”.',
      ),
      text(
        'El servicio nocturno existe desde hace tres años en once rutas. Lo usan 9.400 personas por noche, un pasajero por cada 300 del día. Cuesta más de lo que recauda. La ciudad lo paga porque una encuesta reveló que seis de cada diez trabajadores nocturnos gastaban en taxis la tercera parte del sueldo.',
      ),
      text(
        'A medianoche suben las cocineras. Vienen de la zona de restaurantes con bolsas que huelen a pan y se sientan siempre en las mismas sillas. Una de ellas, Dolly, reparte lo que sobró. A Libardo le toca un pedazo de torta de zanahoria envuelto en una servilleta, que guarda para la segunda vuelta.',
      ),
      text(
        'A la 1:20 sube don Evelio. Tiene 77 años, un sombrero de fieltro y un abono de transporte para mayores. Se sienta adelante y se baja en el mismo lugar donde subió, hora y media después. Fue conductor de trolebús. “No puedo dormir sin motor”, explica. Nadie le ha dicho nunca que no se puede dar la vuelta completa.',
      ),
      text(
        'Hay también ratos malos. En el último año cuatro conductores nocturnos fueron agredidos; desde entonces los buses llevan botón de alarma y una pareja de gestores acompaña las rutas los viernes. Libardo lo oprimió una vez, por un muchacho que no respiraba bien. Condujo sin paradas hasta el hospital. “Los pasajeros hicieron silencio. Todos se pasaron de su paradero y ninguno reclamó”.',
      ),
      text(
        'A las 3:30 se montan las enfermeras del turno que acaba y, en la misma parada, las aseadoras del que empieza. Durante doce minutos el bus va lleno. Unas cierran los ojos y otras se maquillan con el espejo del teléfono. Libardo baja las luces del pasillo sin que nadie se lo pida.',
      ),
      text(
        'La última vuelta termina a las 4:05. El primer bus del día arranca a las 4:10 y los dos conductores se cruzan en el patio, como siempre, sin saber muy bien si decirse buenas noches o buenos días. Optaron hace tiempo por una solución intermedia: se pitan.',
      ),
    ],
  },
  {
    id: 3500206,
    kind: 'article',
    section: 'bogota',
    alsoIn: ['economia/finanzas-personales'],
    title: 'Arrendar en Bogotá: qué barrios subieron más y dónde todavía se consigue por menos de un millón',
    summary:
      'El arriendo promedio llegó a 1.480.000 pesos. Analizamos 38.000 avisos de las veinte localidades.',
    hoursAgo: 68,
    authors: ['nicolas-arzuaga', 'paola-tibaquira'],
    tags: ['Vivienda', 'Arriendos', 'Datos'],
    picture: {
      scene: 'construction-cranes',
      mood: 'day',
      variant: 1,
      alt: 'Edificios de apartamentos en obra con dos grúas',
      caption: 'La oferta de vivienda para arrendar creció menos que el número de hogares.',
    },
    audio: true,
    related: [3500108, 3500201],
    body: [
      text(
        'El arriendo promedio de un apartamento de dos habitaciones en Bogotá es de 1.480.000 pesos, un 8 por ciento más que hace un año, según el análisis de 38.000 avisos que hizo este diario. Chapinero sigue siendo la localidad más cara, con 2,6 millones. La que más subió, sin embargo, fue Kennedy: 14 por ciento.',
      ),
      text(
        'La explicación está en las columnas del metro. En los barrios a menos de 600 metros de una futura estación, los precios crecieron el doble que en el resto de la ciudad. Hay dueños que esperan para arrendar y otros que ya cobran por un tren que no ha llegado. “Me subieron 200.000 y lo que tengo al frente es una polisombra”, cuenta Germán Nonsoque, inquilino en Carvajal.',
      ),
      text(
        'Por menos de un millón de pesos todavía se encuentran apartamentos de dos habitaciones en 31 barrios. Los grupos más grandes están en San Carlos, Venecia, Quirigua y Bosa Centro. Casi todos quedan en pisos altos sin ascensor y una cuarta parte no acepta mascotas ni, aunque sea ilegal preguntarlo, niños.',
      ),
      text(
        'La ley permite subir el arriendo una vez al año y como máximo lo que aumentó la inflación del año anterior. Ese límite vale para quien ya vive allí. Cuando entra un inquilino nuevo, el propietario puede fijar otro precio, con un tope del uno por ciento del valor comercial de la vivienda.',
      ),
      note(
        'Antes de firmar',
        'No entregue dinero sin ver el inmueble y el certificado de propiedad, que cuesta unos <b>21.000 pesos</b>. Está prohibido pedir depósitos en efectivo para vivienda. Tome fotos de cada cuarto el día de la entrega y envíelas por correo al arrendador.',
      ),
      text(
        'Si le suben más de lo permitido, escriba primero al arrendador con el cálculo. Si no responde, la Secretaría de Hábitat atiende quejas en once puntos y por internet. El año pasado resolvió 3.700, y en seis de cada diez el inquilino recuperó lo que había pagado de más.',
      ),
    ],
  },
  {
    id: 3500207,
    kind: 'article',
    section: 'bogota',
    title: 'Reabren el sendero de la quebrada La Vieja con cupo para 800 caminantes',
    summary: 'Estará abierto de cinco a diez de la mañana. La entrada es gratuita y se reserva en línea.',
    hoursAgo: 16,
    authors: ['hernan-cubides'],
    tags: ['Cerros orientales', 'Medio ambiente', 'Planes'],
    picture: {
      scene: 'park-trees',
      mood: 'dawn',
      variant: 1,
      alt: 'Caminantes y árboles en un sendero al amanecer',
      caption: 'El recorrido tiene 2,1 kilómetros y 420 metros de ascenso.',
    },
    related: [3500202, 3500210],
    body: [
      text(
        'Después de siete meses cerrado para que la montaña descansara, el sendero de la quebrada La Vieja, en los cerros orientales de Bogotá, volverá a recibir caminantes este fin de semana. Habrá 800 cupos diarios, entre las cinco y las diez de la mañana. La entrada es gratuita y se reserva en la página del acueducto con un máximo de tres acompañantes.',
      ),
      text(
        'El cierre dejó resultados. Los biólogos instalaron 14 cámaras y registraron por primera vez en ese tramo un borugo de páramo y una pareja de tigrillos. También se sembraron 3.800 árboles nativos y se rehicieron 310 escalones con piedra del lugar, que drena mejor que la madera tratada.',
      ),
      text(
        '“Los animales usan el camino mejor que nosotros: van en silencio y no se salen”, dijo Patricio Amórtegui, coordinador del equipo de monitoreo. Por eso se mantienen las reglas que algunos visitantes discutían: sin perros, sin parlantes y sin comida, aparte de agua y fruta.',
      ),
      text(
        'La ruta es exigente. Sube 420 metros en poco más de dos kilómetros y el piso se vuelve resbaloso con la llovizna. Los equipos de socorro recomiendan zapatos con labrado, una chaqueta impermeable y no madrugar en ayunas. El año anterior al cierre se atendieron 96 torceduras de tobillo, la mitad en los mismos tres recodos.',
      ),
      text(
        'Policías y guías voluntarios acompañarán el trayecto cada 250 metros. Si el plan funciona, en dos meses se abrirán otros dos senderos, en Usme y en San Cristóbal, que tienen vistas más amplias, menos fama y bastante más espacio.',
      ),
    ],
  },
  {
    id: 3500208,
    kind: 'article',
    section: 'bogota',
    title: 'La plaza del Samper Mendoza vende hierbas de noche y ahora también las estudia',
    summary:
      'Una universidad clasifica 500 plantas con la ayuda de las yerbateras. Ya encontraron dos que no estaban en los libros.',
    hoursAgo: 89,
    authors: ['paola-tibaquira'],
    tags: ['Plazas de mercado', 'Plantas', 'Ciencia'],
    picture: {
      scene: 'street-market',
      mood: 'night',
      variant: 1,
      alt: 'Puestos de mercado con manojos de hierbas bajo luces amarillas',
      caption: 'El mercado de hierbas abre los lunes y los jueves a partir de las diez de la noche.',
    },
    related: [3500101],
    body: [
      text(
        'A las once de la noche llegan los camiones de Choachí, de Fómeque y del Tolima, y la plaza del Samper Mendoza empieza a oler a menta, a ruda y a tierra mojada. Es el único mercado nocturno de hierbas de Bogotá. Desde hace seis meses, entre los bultos, se mueven también estudiantes con cuadernos, prensas de madera y la cara de quien no ha dormido.',
      ),
      text(
        'Pertenecen a un proyecto que quiere clasificar las 500 plantas que se venden en la plaza. Llevan 317. Cada una recibe una ficha con nombre científico, nombres populares, origen y usos. En la última casilla se anota lo que dicen las vendedoras y en la de al lado lo que dice la evidencia médica. No siempre coinciden, y eso también se escribe.',
      ),
      text(
        'Dos de las plantas no aparecían en los herbarios consultados. Una es una variedad de salvia que crece cerca de Une. La otra, un poleo que doña Herminda Ladino vende desde 1979 con el nombre de “poleo de don Jorge”. Si se confirma que es una especie nueva, llevará un nombre en latín. “Don Jorge era mi papá”, aclara ella. “Póngalo también en latín”.',
      ),
      text(
        'Las 94 vendedoras reciben un pago por las entrevistas y serán autoras del catálogo. Además aprendieron a reconocer seis plantas que pueden ser peligrosas en el embarazo o mezcladas con medicinas para la tensión. Ahora las entregan con una advertencia escrita a mano.',
      ),
      text(
        'El catálogo se publicará en línea dentro de tres meses y habrá una copia de papel encadenada al mostrador central, como las guías telefónicas de antes. La plaza abre los lunes y los jueves por la noche. Conviene ir con abrigo, billetes pequeños y alguna pregunta: casi nadie sale con una sola respuesta.',
      ),
    ],
  },
  {
    id: 3500209,
    kind: 'article',
    section: 'bogota',
    title: 'Volver a clase a los 60: los colegios nocturnos gradúan a 4.200 adultos',
    summary: 'El más veterano tiene 81 años y quiere estudiar contaduría.',
    hoursAgo: 112,
    authors: ['natalia-ordosgoitia'],
    tags: ['Educación', 'Adultos mayores', 'Bogotá'],
    picture: {
      scene: 'classroom',
      mood: 'night',
      variant: 1,
      alt: 'Salón de clases de noche con pupitres y un tablero lleno de cuentas',
      caption: 'Las clases van de seis a diez de la noche.',
    },
    audio: true,
    related: [3500312, 3500701],
    body: [
      text(
        'Saúl Pedraza cruzó el escenario con toga, birrete y el mismo maletín con el que hace 64 años salió de la escuela, en tercero de primaria, para ayudar a recoger una cosecha. Tiene 81 años y es el más veterano de los 4.200 adultos que este semestre se gradúan de bachilleres en los colegios nocturnos de Bogotá.',
      ),
      text(
        'Son un 22 por ciento más que el año pasado. El aumento se debe, según la Secretaría de Educación, a tres cambios sencillos: refrigerio caliente, sala de cuidado para los hijos de los estudiantes y permiso para faltar en semana de turnos sin perder el periodo. La deserción bajó del 41 al 27 por ciento.',
      ),
      text(
        'Siete de cada diez alumnos trabajan. En el curso de Saúl había dos taxistas, una peluquera, un celador que estudiaba historia en la garita y una madre que se sentó todo el año junto a su hija de 19. “La niña me soplaba en inglés y yo le soplaba en la vida”, dice la señora, Nury Valbuena.',
      ),
      text(
        'Los profesores también aprenden. “A un muchacho uno le dice que un ángulo es importante y bosteza. Aquí hay un señor que lleva treinta años poniendo techos”, cuenta Mauricio Cely, profesor de Matemáticas en Fontibón. La clase de trigonometría terminó en una visita a la cubierta del colegio, que goteaba. Ya no gotea.',
      ),
      text(
        'Las inscripciones para el próximo periodo están abiertas en 63 colegios. Solo hace falta el documento de identidad; si no hay certificados de los años cursados, se presenta un examen. Saúl, entretanto, averigua por una carrera de Contaduría. “Son cinco años”, calcula. “Salgo de 86, con experiencia”.',
      ),
    ],
  },
  {
    id: 3500210,
    kind: 'article',
    section: 'bogota',
    title: 'Alerta por calidad del aire en el suroccidente: qué hacer y qué actividades evitar',
    summary:
      'La medida cubre cinco localidades durante al menos 48 horas. No habrá clases de educación física al aire libre.',
    hoursAgo: 1.9,
    authors: ['hernan-cubides', 'marcela-yepez'],
    tags: ['Calidad del aire', 'Salud', 'Movilidad'],
    picture: {
      scene: 'city-skyline',
      mood: 'dusk',
      variant: 1,
      alt: 'Horizonte de edificios y montañas cubierto por una bruma anaranjada',
      caption: 'La bruma se concentra en las primeras horas del día.',
    },
    related: [3500207, 3500204],
    body: [
      text(
        'La Secretaría de Ambiente declaró alerta amarilla por contaminación del aire en Kennedy, Bosa, Puente Aranda, Fontibón y Tunjuelito. Las estaciones de esas localidades registraron durante 24 horas un promedio de 41 microgramos de partículas finas por metro cúbico, casi el triple de lo que recomiendan los organismos de salud.',
      ),
      text(
        'La bruma tiene dos orígenes. Hay poco viento, lo que deja el humo de los vehículos quieto sobre la ciudad, y llegan partículas de quemas en los Llanos y la Amazonia. Los meteorólogos esperan que una masa de aire húmedo limpie el ambiente en dos o tres días.',
      ),
      text(
        'Mientras dure la alerta, los camiones con más de 20 años no podrán circular en la zona entre las 6 y las 10 de la mañana, y las industrias con caldera deberán reducir su actividad en un 30 por ciento. No cambia el pico y placa de los carros particulares.',
      ),
      text(
        'Los colegios suspenderán las clases de educación física al aire libre. Se aconseja no hacer ejercicio en avenidas de mucho tráfico, ventilar la casa después del mediodía y usar tapabocas de filtro si tiene asma, bronquitis o una enfermedad del corazón. Los niños menores de cinco años y las embarazadas deberían evitar salidas largas.',
      ),
      text(
        '“Si hay silbido en el pecho, labios morados o cansancio al hablar, no espere al día siguiente”, advierte la neumóloga Clara Inés Estupiñán. Los hospitales del sur ampliaron sus salas de atención respiratoria con 120 sillas. El informe de las estaciones se actualiza cada hora en la página de la Secretaría.',
      ),
    ],
  },
  {
    id: 3500211,
    kind: 'video',
    section: 'bogota',
    title: 'En video: 312 fachadas, 47 colores y un barrio que se volvió ave',
    summary:
      'Los vecinos de Los Puentes pintaron sus casas durante cuatro meses. El dibujo solo se entiende desde el aire.',
    hoursAgo: 60,
    authors: ['paola-tibaquira'],
    tags: ['Arte urbano', 'Barrios', 'Video'],
    picture: {
      scene: 'hillside-houses',
      mood: 'day',
      variant: 1,
      alt: 'Casas pintadas de muchos colores en la ladera de una montaña',
      caption: 'Cada familia pintó su propia fachada.',
    },
    videoSeconds: 168,
    related: [3500203],
    body: [
      text(
        'Desde la calle, la casa de Abelardo Munévar es una pared turquesa con una mancha roja que él mismo no sabe explicar. Desde el aire es el ojo de un colibrí. Los vecinos del barrio Los Puentes, en el sur de Bogotá, pintaron 312 fachadas y techos para formar un ave de 260 metros de largo, que este video muestra completa por primera vez.',
      ),
      text(
        'El plano lo dibujó una profesora de arte del colegio de la zona, Lizeth Barajas, con una cuadrícula de 312 casillas, una por familia. Hubo discusiones. Nadie quería ser cola. Se resolvió con un sorteo en la cancha y con la promesa de que las plumas de atrás tendrían los colores más vivos.',
      ),
      text(
        'La pintura costó 96 millones de pesos, que pusieron la Alcaldía local, una fábrica y un bazar de tres días. Trabajaron cuadrillas de cinco vecinos. En las semanas que duró la obra se arreglaron, de paso, 41 goteras, dos escaleras y una pelea de doce años entre dos hermanos que vivían pared con pared.',
      ),
    ],
  },
]
