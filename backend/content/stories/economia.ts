/*
 * Supplies the economy section's stories as one literal array, with no logic beyond the block
 * builder calls that run when the module loads. Each entry pairs listing data (section, title,
 * summary, age, authors, tags, lead picture) with a body whose order is the reading order of its
 * blocks. Entries refer to one another by numeric id, both in `related` and at the end of links
 * typed inside paragraph strings, and some of those ids belong to no entry in this array. The
 * imported `picture` builds an illustration inside a body, while the `picture:` key on an entry is
 * a plain object.
 */
import { heading, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids must stay unique and stable, because `related` and the inline links repeat them by hand. A
 * link joins the top-level section, the title without accents or punctuation, and the id: story
 * 3500102 sits in 'economia/sector-financiero' yet is linked as
 * /economia/el-banco-central-…-a-8-25-en-…-3500102, so retitling it means editing the link in
 * 3500101 too. `hoursAgo` is a relative age, 0.7 being 42 minutes, and entries aren't sorted by
 * it. Chart `values` must agree with their alt text: 4180 first and 3894 last match "de 4.180 a
 * 3.894". Paragraph strings carry HTML such as <b>, so a literal < needs care.
 */
export const economiaStories: Story[] = [
  {
    id: 3500101,
    kind: 'article',
    section: 'economia',
    title: 'La inflación baja a 4,8 % y la papa explica casi la mitad',
    summary:
      'Es el dato más bajo en tres años y medio. Arriendos y comidas fuera del hogar siguen subiendo más que el promedio.',
    hoursAgo: 0.7,
    authors: ['adriana-fonnegra'],
    tags: ['Inflación', 'Alimentos', 'Costo de vida'],
    picture: {
      scene: 'chart-line',
      mood: 'day',
      variant: 1,
      values: [7.4, 7.1, 6.9, 6.8, 6.3, 6.1, 5.8, 5.7, 5.4, 5.2, 5.1, 4.8],
      alt: 'Gráfico de línea que baja de 7,4 a 4,8 por ciento en doce meses',
      caption: 'Variación anual de los precios, mes a mes.',
    },
    audio: true,
    related: [3500102, 3500002],
    body: [
      text(
        'El costo de vida subió 4,8 por ciento en los últimos doce meses, el menor aumento en tres años y medio, según la autoridad estadística. El dato sorprendió a los analistas, que esperaban 5,0, y se explica sobre todo por una abundante cosecha de papa: el kilo se vende un 31 por ciento más barato que hace un año en las centrales mayoristas.',
      ),
      text(
        'Sin la papa, la cebolla y el tomate, la inflación habría sido de 5,6 por ciento. Por eso el resultado no se siente igual en todas las casas. En los hogares de menores ingresos, que destinan casi un tercio del gasto a la comida, los precios subieron 4,1 por ciento. En los de clase media, 5,2.',
      ),
      text(
        'La otra mitad de la historia está en los arriendos, que aumentaron 6,7 por ciento, y en las comidas fuera del hogar, con 7,9. “Un almuerzo ejecutivo tiene adentro salario, gas y alquiler del local. La papa es lo de menos”, explica Lucía Bertel Anaya, investigadora de un centro de estudios económicos. En su muestra de 60 restaurantes, el menú del día pasó en promedio de 16.500 a 17.800 pesos.',
      ),
      text(
        'En la central de abastos de Bogotá, Nelson Forigua descarga bultos de papa pastusa desde las tres de la mañana. Los vende a 68.000 pesos; hace un año los vendía a 99.000. “El cliente está contento y el campesino está llorando”, dice. Un productor de Villapinzón necesita recibir al menos 60.000 para no perder, y de los 68.000 le llegan 49.000.',
      ),
      text(
        'Esa es la advertencia de los gremios agrícolas. Con precios por debajo del costo, muchos sembrarán menos en el próximo semestre y la papa volverá a encarecerse. El Ministerio de Agricultura anunció compras para comedores escolares por 22.000 toneladas, cerca del 2 por ciento de la cosecha.',
      ),
      text(
        'El dato le abre espacio al banco central para <a href="/economia/el-banco-central-recorta-la-tasa-de-interes-a-8-25-en-una-decision-dividida-3500102">seguir bajando su tasa de interés</a>. La meta de inflación es del 3 por ciento y, según el consenso de los analistas, se alcanzaría dentro de año y medio, si el clima no dispone otra cosa.',
      ),
    ],
  },
  {
    id: 3500102,
    kind: 'article',
    section: 'economia/sector-financiero',
    alsoIn: ['economia/finanzas-personales'],
    title: 'El banco central recorta la tasa de interés a 8,25 % en una decisión dividida',
    summary:
      'Cuatro codirectores votaron por bajar medio punto y tres por ir más despacio. Así se reflejará en los créditos.',
    hoursAgo: 2.4,
    authors: ['adriana-fonnegra', 'catalina-rengifo'],
    tags: ['Tasas de interés', 'Créditos', 'Banco central'],
    picture: {
      scene: 'banknotes-coins',
      mood: 'day',
      variant: 1,
      alt: 'Billetes y monedas ordenados en columnas sobre una mesa',
    },
    audio: true,
    related: [3500101, 3500103, 3500108],
    body: [
      text(
        'La junta del banco central redujo en medio punto su tasa de interés, que queda en 8,25 por ciento, el nivel más bajo en treinta meses. La decisión se tomó por cuatro votos contra tres. Los de la minoría preferían un recorte de un cuarto de punto, pues temen que el aumento de los arriendos impida que la inflación llegue pronto a la meta.',
      ),
      text(
        'En el comunicado, la junta destacó que la economía creció 2,6 por ciento en el último trimestre y que el desempleo urbano bajó a 8,9. También mencionó tres riesgos: el precio internacional del gas, un posible fenómeno de El Niño y el faltante de las cuentas públicas, que obliga al Gobierno a competir por el crédito con empresas y familias.',
      ),
      text(
        '¿Cuándo llega la rebaja al bolsillo? Depende del préstamo. Los créditos comerciales suelen reaccionar en un mes, los de vivienda en tres y las tarjetas de crédito, las más lentas, en cinco o seis. Un préstamo hipotecario de 150 millones a quince años cuesta hoy unos 128.000 pesos menos al mes que hace un año.',
      ),
      text(
        'Quien tenga ahorros verá la otra cara. Los certificados a un año, que llegaron a pagar 13 por ciento, se ofrecen ahora alrededor del 8,4. “Todavía le ganan a la inflación, pero hay que comparar: entre dos bancos de la misma cuadra encontramos un punto y medio de diferencia”, anota Iván Restrán, asesor de una asociación de consumidores.',
      ),
      text(
        'Los bancos anunciaron que trasladarán la reducción de forma gradual. La cartera vencida, que había subido al 5,1 por ciento, lleva cuatro meses en descenso, y varias entidades volvieron a ofrecer préstamos de libre inversión a trabajadores independientes, un segmento que tenían casi cerrado.',
      ),
      text(
        'La próxima reunión será dentro de seis semanas. De diez analistas que consultó este diario, siete esperan otro recorte y tres creen que la junta hará una pausa. Ninguno prevé un aumento.',
      ),
    ],
  },
  {
    id: 3500103,
    kind: 'article',
    section: 'economia/finanzas-personales',
    alsoIn: ['economia/sector-financiero'],
    title: 'Tres tarjetas, 14 millones y un plan: cómo salir de las deudas sin vender la nevera',
    summary:
      'Una familia de Soacha nos abrió sus cuentas durante ocho meses. Esto fue lo que funcionó, lo que no y lo que haría distinto.',
    hoursAgo: 21,
    authors: ['catalina-rengifo'],
    tags: ['Deudas', 'Tarjetas de crédito', 'Ahorro'],
    picture: {
      scene: 'kitchen-table',
      mood: 'dusk',
      variant: 1,
      alt: 'Mesa de cocina con cuentas, una calculadora y dos tazas de café',
      caption: 'La primera reunión duró dos horas y terminó en discusión.',
    },
    audio: true,
    related: [3500102, 3500104, 3500109],
    body: [
      text(
        'En la puerta de la nevera de Yamile Poveda y Edwin Corredor hay una hoja cuadriculada con ocho columnas. En la primera dice 14.260.000. En la última, 5.900.000. Son las cifras de lo que debían en tres tarjetas de crédito hace ocho meses y de lo que deben ahora. Ganan entre los dos 3,4 millones al mes y tienen una hija de nueve años.',
      ),
      text(
        'No hubo milagro ni herencia. Hubo, primero, una lista. Durante un mes anotaron cada gasto, hasta el de las fotocopias. Descubrieron que se iban 186.000 pesos en suscripciones, seguros y cuotas de manejo que no recordaban haber aceptado. Cancelaron cinco en una tarde. Para la sexta tuvieron que ir tres veces.',
      ),
      text(
        'Después llamaron a los bancos. Dos aceptaron rebajar la tasa a cambio de congelar la tarjeta; el tercero se negó. Con esa deuda hicieron algo que casi nadie sabe que puede hacer: la trasladaron a una cooperativa que cobraba 17 por ciento en lugar de 26. Solo ese paso les ahorró 94.000 pesos mensuales en intereses.',
      ),
      heading('La bola de nieve o la avalancha'),
      text(
        'Hay dos métodos para pagar. El de la <b>avalancha</b> empieza por la deuda más cara y es el que menos intereses cuesta. El de la <b>bola de nieve</b> empieza por la más pequeña y es el que menos gente abandona. Yamile y Edwin eligieron el segundo. En el tercer mes recortaron la primera tarjeta con las tijeras de la niña.',
      ),
      text(
        '“Matemáticamente no era lo mejor. Psicológicamente fue lo que nos salvó”, dice ella. Lo confirma Armando Niebles, orientador financiero que atiende gratis en una casa de la cultura: de las familias que acompañó el año pasado, terminó el plan el 71 por ciento de las que empezaron por la deuda pequeña y el 48 de las que empezaron por la cara.',
      ),
      note(
        'Cuatro llamadas que valen la pena',
        '<b>1.</b> Pida a su banco la tasa exacta de cada deuda. <b>2.</b> Pregunte por la compra de cartera en otra entidad. <b>3.</b> Cancele los seguros que no pidió. <b>4.</b> Difiera a menos cuotas, no a más: un millón a 36 meses cuesta casi el doble de intereses que a 18.',
      ),
      text(
        'También se equivocaron. En el quinto mes usaron el dinero de la cuota para arreglar la moto y la mora les costó 78.000 pesos. Desde entonces guardan 50.000 quincenales en un frasco que la niña marcó “por si acaso”. Lo abrieron una vez, para unas gafas. “El frasco no es ahorro”, aclara Edwin. “Es lo que evita que uno vuelva a sacar la tarjeta”.',
      ),
    ],
  },
  {
    id: 3500104,
    kind: 'article',
    section: 'economia/finanzas-personales',
    title: 'Lo que debe saber si le faltan menos de diez años para pensionarse',
    summary:
      'Semanas cotizadas, cambio de régimen, periodos en el exterior: las dudas más frecuentes de los lectores, con respuestas cortas.',
    hoursAgo: 63,
    authors: ['catalina-rengifo'],
    tags: ['Pensiones', 'Ahorro', 'Consultorio'],
    picture: {
      scene: 'hammock',
      mood: 'dusk',
      variant: 1,
      alt: 'Hamaca colgada entre dos árboles frente a un atardecer',
    },
    related: [3500103],
    body: [
      text(
        'Cada semana llegan a esta redacción unas 200 preguntas sobre pensiones. Seleccionamos las más repetidas por quienes tienen entre 47 y 61 años y las resolvimos con la ayuda de tres abogados laborales y de la defensora del consumidor financiero Amira Pezzotti. La primera recomendación es común a todas: pida hoy mismo su historia laboral.',
      ),
      text(
        'Uno de cada cinco reportes tiene huecos. Suelen ser empleadores que descontaron el aporte y no lo pagaron, números de cédula mal digitados o meses cotizados en dos sitios a la vez. Corregirlos toma entre tres y nueve meses si la empresa existe y años si se liquidó. Guarde desprendibles, carnés y hasta las fotos del uniforme: han servido como indicio.',
      ),
      text(
        '<b>“Me faltan 60 semanas y ya cumplí la edad. ¿Perdí todo?”.</b> No. Puede seguir cotizando como independiente hasta completarlas. El aporte mínimo es cercano a 230.000 pesos mensuales. También puede pedir la devolución de saldos, aunque casi siempre es peor negocio: quien la recibe renuncia a un ingreso de por vida.',
      ),
      text(
        '<b>“Trabajé ocho años en España. ¿Esas semanas cuentan?”.</b> Sí, para completar el requisito de tiempo. Colombia tiene convenios con varios países y cada uno paga la parte que le corresponde. El trámite se inicia en el país donde usted vive y tarda alrededor de un año.',
      ),
      text(
        '<b>“Soy ama de casa y cuidé a mis papás. ¿Tengo algún beneficio?”.</b> Las madres pueden descontar 50 semanas por cada hijo, hasta tres, según las reglas vigentes. Para quienes cuidaron a una persona con discapacidad existe una pensión anticipada con requisitos específicos; conviene asesorarse antes de solicitarla.',
      ),
      text(
        'Desconfíe de quien le ofrezca “aumentar semanas” a cambio de una comisión adelantada. La defensora recibió el año pasado 2.900 quejas por ese engaño, casi siempre a través de mensajes de texto. Ninguna entidad seria cobra por entregar la historia laboral ni pide la clave de la cuenta por teléfono.',
      ),
    ],
  },
  {
    id: 3500105,
    kind: 'video',
    section: 'economia/empresas',
    alsoIn: ['colombia/medellin'],
    title: 'La fábrica de Itagüí que convirtió repuestos de lavadora en bicicletas eléctricas',
    summary:
      'Pedalea empezó en un garaje con tres motores usados. Hoy emplea a 164 personas y exporta a seis países.',
    hoursAgo: 11.5,
    authors: ['luz-dary-echavarria'],
    tags: ['Empresas', 'Antioquia', 'Movilidad'],
    picture: {
      scene: 'factory-line',
      mood: 'day',
      variant: 1,
      alt: 'Línea de montaje con piezas metálicas y operarios',
      caption: 'La planta ensambla 90 bicicletas al día.',
    },
    videoSeconds: 146,
    related: [3500204, 3500106],
    body: [
      text(
        'El primer motor de Pedalea salió de una lavadora que botaba agua en el patio de la señora Ofelia Marulanda, en Itagüí. Su hijo Sebastián lo desarmó, le cambió el embobinado y lo montó en el marco de una bicicleta de reparto. Subió la loma de la casa sin despeinarse y, en la bajada, descubrió que había olvidado los frenos. Doce años después, la empresa fabrica noventa bicicletas eléctricas al día.',
      ),
      text(
        'La planta ocupa una antigua textilera. Trabajan allí 164 personas, 71 de ellas mujeres, y la mitad llegó sin experiencia en mecánica. El 62 por ciento de las piezas se hace en el Valle de Aburrá. El resto, sobre todo las celdas de las baterías, viene de Asia y es la parte del negocio que más desvela a su fundador.',
      ),
      text(
        'El año pasado las ventas llegaron a 41.000 millones de pesos, un 38 por ciento más que el anterior. Dos de cada tres compradores usan la bicicleta para trabajar: mensajeros, vendedores de arepas, cobradores, una partera de Támesis. El modelo más vendido cuesta 4,9 millones y puede cargar 120 kilos en una pendiente del 18 por ciento.',
      ),
      text(
        '“Nosotros no competimos con los carros sino con las lomas”, dice Sebastián Marulanda, que tiene 39 años y conserva el motor de la lavadora en una urna de vidrio. La compañía exporta a Ecuador, Perú, Costa Rica, Guatemala, México y Portugal, donde una cooperativa de carteros de Coímbra compró 80 unidades.',
      ),
      text(
        'Los competidores importados cuestan un tercio menos, y el gremio de ciclistas pide un arancel más bajo para las baterías, no para las bicicletas completas. La empresa respalda esa idea y, entretanto, abrió un taller para reparar celdas usadas: de cada diez que llegan descartadas, seis vuelven a servir, aunque sea para alumbrar un puesto de frutas.',
      ),
      text(
        'El próximo paso es un triciclo para recicladores, diseñado con doce de ellos. Lleva techo, espejo y un freno que se queda puesto en la cuesta. Las primeras cincuenta unidades rodarán en Medellín y en Manizales en cuatro meses. La señora Ofelia, que es accionista, pidió una sola modificación: un gancho para colgar el almuerzo.',
      ),
    ],
  },
  {
    id: 3500106,
    kind: 'article',
    section: 'economia/empresas',
    title: 'Mil doscientos lecheros compran la planta que les compraba la leche',
    summary:
      'Una cooperativa de Ubaté se queda con la fábrica que iba a cerrar. Pagará 58.000 millones en nueve años.',
    hoursAgo: 38,
    authors: ['ernesto-villamarin'],
    tags: ['Empresas', 'Campo', 'Cooperativas'],
    picture: {
      scene: 'plains-cattle',
      mood: 'dawn',
      variant: 1,
      alt: 'Vacas en una sabana verde con neblina al amanecer',
      caption: 'En el valle de Ubaté se ordeñan cerca de 700.000 litros diarios.',
    },
    related: [3500105, 3500113],
    body: [
      text(
        'Cuando la multinacional dueña de la planta de leche en polvo anunció que se iba de Ubaté, los 1.200 productores que le vendían tuvieron seis semanas para encontrar otro comprador. No apareció ninguno. Entonces, en una asamblea que terminó a medianoche en el coliseo municipal, decidieron comprar la planta.',
      ),
      text(
        'La operación se firmó ayer y vale 58.000 millones de pesos. La cooperativa Leche del Valle Alto aporta 9.000 millones, reunidos con cuotas de entre 500.000 pesos y 30 millones; dos bancos prestan el resto a nueve años, con una garantía del Estado sobre la mitad del crédito. Los 210 trabajadores conservarán sus contratos.',
      ),
      text(
        'El trato tiene un riesgo que nadie esconde. La planta perdió dinero en tres de los últimos cinco años por el bajo precio internacional de la leche en polvo. El plan de los nuevos dueños es dedicar solo un tercio de la capacidad a ese producto y el resto a yogur, quesos frescos y leche larga vida para colegios.',
      ),
      text(
        '“La multinacional necesitaba ganar el 14 por ciento. Nosotros necesitamos que nos reciban la leche los domingos”, explica la gerente elegida, Flor Alba Rativa, zootecnista y dueña de 17 vacas. Para los socios pequeños, que entregan menos de 100 litros, la alternativa era vender los animales.',
      ),
      text(
        'Expertos en cooperativismo recuerdan casos de éxito y de quiebra. La diferencia, según el profesor Eusebio Tamara, ha estado en la disciplina de los socios: “Cuando un intermediario ofrece 50 pesos más por litro, medio mundo se olvida de que es dueño de una fábrica”. Los estatutos obligan a entregar a la planta al menos el 80 por ciento de la producción.',
      ),
      text(
        'El primer lote con la nueva marca saldrá al mercado dentro de un mes. En la etiqueta aparecerá una vaca llamada Paloma, que existe, vive en Carmen de Carupa y ganó por votación entre 46 candidatas.',
      ),
    ],
  },
  {
    id: 3500107,
    kind: 'article',
    section: 'economia/sectores',
    alsoIn: ['colombia/otras-ciudades'],
    title: 'Café: la mejor cosecha en 28 años llega con poca gente para recogerla',
    summary:
      'Faltan unos 40.000 recolectores. Las fincas ofrecen mejor paga, colchones nuevos y hasta internet.',
    hoursAgo: 14,
    authors: ['luz-dary-echavarria'],
    tags: ['Café', 'Empleo', 'Campo'],
    picture: {
      scene: 'coffee-farm',
      mood: 'day',
      variant: 1,
      alt: 'Cafetal en una ladera con granos rojos y una casa campesina al fondo',
      caption: 'En Antioquia, Huila y Caldas la recolección alcanza su punto más alto en cinco semanas.',
    },
    audio: true,
    related: [3500111, 3500301],
    body: [
      text(
        'Colombia producirá este año 14,3 millones de sacos de café, la cifra más alta en casi tres décadas, si encuentra quién los recoja. Los comités cafeteros calculan que hacen falta 40.000 personas para la cosecha principal. En algunas fincas del suroeste antioqueño el grano maduro ya empieza a caerse de las ramas.',
      ),
      text(
        'La renovación de cafetales y dos años de lluvias bien repartidas explican la abundancia. La escasez de brazos tiene causas más hondas: los recolectores envejecen, sus hijos trabajan en construcción o en plataformas de reparto, y muchos jornaleros venezolanos que llegaron hace unos años se instalaron en las ciudades.',
      ),
      text(
        'La paga ha subido. Por kilo recogido se ofrecen entre 1.100 y 1.400 pesos, un 30 por ciento más que en la cosecha anterior. Un buen recolector coge 120 kilos al día. “Pero el kilo ya no alcanza para convencer a nadie. Ahora preguntan cómo es el baño”, cuenta Gildardo Osorno, dueño de nueve hectáreas en Ciudad Bolívar, Antioquia.',
      ),
      text(
        'Él cambió los camarotes, compró colchones y puso una antena de internet en el cuartel, como se llama el dormitorio de los trabajadores. Llegaron 34 personas; el año anterior habían sido 19. En Pitalito, una asociación de mujeres organizó una guardería para la temporada, con lo que reclutó a 60 madres de la zona.',
      ),
      text(
        'En las laderas más suaves se prueban máquinas portátiles que vibran las ramas y triplican el rendimiento. No distinguen tan bien el grano verde del maduro y cuestan 3,2 millones de pesos, así que los cafés especiales, los mejor pagados, seguirán dependiendo de los dedos.',
      ),
      text(
        'El precio ayuda: la carga de 125 kilos se paga a 2,1 millones, cerca de su máximo. Los comités abrieron una línea para inscribir recolectores con transporte pagado desde ocho ciudades. La temporada deja en los pueblos cafeteros unos 3,6 billones de pesos, que se notan, según los tenderos, en la venta de botas, de carne y de cuadernos.',
      ),
    ],
  },
  {
    id: 3500108,
    kind: 'article',
    section: 'economia/sectores',
    title: 'Comprar vivienda vuelve a ser posible para más familias, pero lejos del centro',
    summary:
      'Las ventas de casas nuevas crecieron 17 %. Tres de cada cuatro quedan en municipios vecinos a las grandes ciudades.',
    hoursAgo: 47,
    authors: ['catalina-rengifo', 'ernesto-villamarin'],
    tags: ['Vivienda', 'Crédito hipotecario', 'Ciudades'],
    picture: {
      scene: 'house-keys',
      mood: 'day',
      variant: 1,
      alt: 'Llaves con un llavero en forma de casa sobre una mesa',
    },
    related: [3500102, 3500206],
    body: [
      text(
        'Las ventas de vivienda nueva aumentaron 17 por ciento en los últimos seis meses, después de dos años de caída, impulsadas por créditos más baratos y por subsidios que volvieron a girarse. Se vendieron 78.400 unidades. La mayoría, sin embargo, no está donde la gente trabaja: el 74 por ciento se construye en municipios vecinos a las capitales.',
      ),
      text(
        'Madrid, Soledad, Jamundí y Rionegro encabezan la lista. Un apartamento de 52 metros cuesta allí entre 165 y 210 millones de pesos, la mitad que uno similar dentro de la ciudad principal. La diferencia se paga en tiempo: según una encuesta del gremio constructor, los nuevos propietarios tardan 94 minutos en llegar al trabajo.',
      ),
      text(
        'Viviana Téllez y su esposo, conductores de una ruta escolar, recibieron hace tres semanas las llaves de un quinto piso en Madrid, Cundinamarca. La cuota mensual es de 812.000 pesos; pagaban 900.000 de arriendo en Kennedy. “Hicimos cuentas y también hicimos el viaje un lunes a las cinco de la mañana, para no engañarnos”, dice.',
      ),
      text(
        'Los urbanistas advierten que los servicios llegan después que los vecinos. En cuatro conjuntos visitados por este diario había panadería, gimnasio y oficina de ventas, pero no colegio ni centro de salud. Los alcaldes piden que las licencias exijan esas obras desde la primera etapa y no al final, cuando el constructor ya se fue.',
      ),
      text(
        'Para quien esté pensando en comprar, los asesores recomiendan que la cuota no pase del 30 por ciento del ingreso, comparar al menos tres bancos y calcular los gastos que no aparecen en la valla: escritura, registro, administración y transporte. Juntos pueden sumar el primer año hasta 16 millones de pesos.',
      ),
      text(
        'El inventario sigue siendo alto en los apartamentos de más de 600 millones. Allí los vendedores ofrecen descuentos cercanos al 8 por ciento y plazos más largos para la cuota inicial. El Gobierno abrirá 32.000 cupos de subsidio en los próximos seis meses, la mitad reservada a hogares con ingresos inferiores a dos salarios mínimos.',
      ),
    ],
  },
  {
    id: 3500109,
    kind: 'article',
    section: 'economia/sector-financiero',
    alsoIn: ['zonatec', 'economia/finanzas-personales'],
    title: 'Enviar plata de un banco a otro ya tarda menos de tres segundos',
    summary:
      'El nuevo sistema de pagos inmediatos mueve 9 millones de operaciones diarias. Estos son sus trucos y sus riesgos.',
    hoursAgo: 29,
    authors: ['catalina-rengifo'],
    tags: ['Pagos', 'Bancos', 'Tecnología'],
    picture: {
      scene: 'smartphone',
      mood: 'day',
      variant: 1,
      alt: 'Teléfono con una pantalla de pago y una marca de confirmación',
    },
    audio: true,
    related: [3500103, 3500113],
    body: [
      text(
        'El sistema que conecta a bancos, cooperativas y billeteras digitales cumplió seis meses y ya procesa nueve millones de transferencias al día. El dinero llega en un promedio de 2,4 segundos, a cualquier hora y sin importar en qué entidad tenga la cuenta quien lo recibe. Antes, una transferencia hecha un viernes por la tarde podía llegar el martes.',
      ),
      text(
        'Para usarlo no hace falta el número de la cuenta. Basta una “llave”, que puede ser el celular, la cédula, el correo o un código aleatorio. Ya hay 61 millones registradas. La de código es la más segura para vendedores, porque no revela ningún dato personal al comprador.',
      ),
      text(
        'En la plaza de mercado del Restrepo, Bertha Caicedo pegó su llave en un cartón junto a los aguacates. Calcula que un 40 por ciento de las ventas le entra por ahí. “Lo bueno es que no tengo que dar vueltas. Lo malo es que mi nieto se demoró en enseñarme a revisar si de verdad llegó”, cuenta.',
      ),
      text(
        'Ese es el fraude más común: el comprador muestra en su pantalla un comprobante falso. La superintendencia recibió 6.800 reclamos de ese tipo en el semestre. La única prueba válida es el aviso en el teléfono del vendedor o el movimiento en su cuenta. Varias entidades ofrecen un pequeño parlante que anuncia en voz alta el valor recibido.',
      ),
      text(
        'Los envíos entre personas son gratuitos hasta 11 millones de pesos. Los comercios pagan una comisión que no puede superar el 0,6 por ciento, la cuarta parte de lo que cobra una tarjeta. Los bancos pequeños se quejan de que el costo de conexión es alto; las billeteras responden que ahora compiten con quienes tienen edificios.',
      ),
      text(
        'Si se equivoca de destinatario, el dinero no vuelve solo. Hay que pedirle al banco que contacte al otro cliente, y este puede negarse. Antes de confirmar, la aplicación muestra el nombre de quien recibe: leerlo completo, dicen en la superintendencia, evitaría la mitad de los reclamos.',
      ),
    ],
  },
  {
    id: 3500110,
    kind: 'article',
    section: 'economia/sectores',
    title: 'El petróleo cae por cuarta semana y los pueblos productores aprietan el presupuesto',
    summary:
      'El barril perdió 11 dólares desde el trimestre pasado. En Puerto Gaitán ya se aplazó un polideportivo.',
    hoursAgo: 33,
    authors: ['ernesto-villamarin'],
    tags: ['Petróleo', 'Regalías', 'Meta'],
    picture: {
      scene: 'oil-field',
      mood: 'dusk',
      variant: 1,
      alt: 'Balancines petroleros en una llanura al atardecer',
      caption: 'El Meta produce cerca de la mitad del crudo del país.',
    },
    related: [3500010, 3500112, 3500601],
    body: [
      text(
        'El precio del petróleo de referencia cerró por debajo de 63 dólares y completó cuatro semanas de caída. Por cada dólar que baja en el promedio del año, el país deja de recibir unos 450.000 millones de pesos entre impuestos, dividendos y regalías. Desde el trimestre pasado ha perdido once.',
      ),
      text(
        'La causa principal es que hay más oferta. Varios países productores levantaron los recortes que habían acordado y la demanda de Asia crece menos de lo previsto. Los analistas de dos comisionistas consultadas esperan precios entre 60 y 66 dólares en los próximos meses, salvo que ocurra algo que hoy nadie puede anticipar.',
      ),
      text(
        'La cuenta llega rápido a los municipios. En Puerto Gaitán, Meta, las regalías pagan siete de cada diez obras. La Alcaldía aplazó un polideportivo de 19.000 millones y redujo de doce a cinco los kilómetros de una pavimentación. “Aprendimos a planear con barril de 50. El que planeó con barril de 80 está vendiendo el carro”, dijo la secretaria de Hacienda, Nidia Parrado.',
      ),
      text(
        'No todos aprendieron. Un informe de la Contraloría encontró 37 municipios que comprometieron ingresos de tres años por adelantado. Para ellos, la discusión del Congreso sobre <a href="/politica/una-votacion-de-madrugada-deja-en-el-aire-el-reparto-de-las-regalias-3500010">el reparto de las regalías</a> llega en el peor momento, porque puede quitarles además una porción de lo que reciban.',
      ),
      text(
        'Las empresas del sector, por su parte, mantienen los pozos en marcha y frenan los nuevos. El número de taladros activos bajó de 118 a 104. Cada uno da trabajo directo a unas 90 personas, más los restaurantes, talleres y hoteles que viven a su alrededor.',
      ),
      text(
        'Hay un beneficiado, aunque tarde en notarlo: el conductor. El precio del galón de gasolina en Colombia sigue al internacional con retraso. Si la tendencia se mantiene, el Ministerio de Minas calcula que habría espacio para una rebaja de entre 200 y 300 pesos a partir del próximo ajuste.',
      ),
    ],
  },
  {
    id: 3500111,
    kind: 'article',
    section: 'economia',
    alsoIn: ['economia/sectores'],
    title: 'El aguacate colombiano ya llena un barco cada tres días',
    summary:
      'Las exportaciones por Cartagena y Buenaventura crecieron 26 %. La meta ahora es que el agua y los bosques alcancen.',
    hoursAgo: 57,
    authors: ['ernesto-villamarin'],
    tags: ['Exportaciones', 'Aguacate', 'Puertos'],
    picture: {
      scene: 'container-port',
      mood: 'day',
      variant: 1,
      alt: 'Puerto con grúas y contenedores de colores apilados junto a un barco',
    },
    audio: true,
    related: [3500107, 3500401],
    body: [
      text(
        'Cada tres días sale de un puerto colombiano un barco con el equivalente a 120 contenedores de aguacate. En el último año se vendieron al exterior 176.000 toneladas, un 26 por ciento más, y la fruta desplazó por primera vez al azúcar como tercer producto agrícola de exportación, después del café y las flores.',
      ),
      text(
        'El viaje hasta Róterdam dura 16 días y es una carrera contra la maduración. Los contenedores viajan a cinco grados, con el aire corregido para que la fruta “se duerma”, en palabras de Liliana Gutmacher, ingeniera de una empacadora de Sonsón. Un error de dos grados durante una noche basta para perder una carga de 65.000 dólares.',
      ),
      text(
        'El cultivo ocupa 34.000 hectáreas, sobre todo en Antioquia, Caldas, Quindío y el norte del Valle. Da trabajo a unas 41.000 personas con contrato, un porcentaje de formalidad que dobla al promedio del campo. También ha encarecido la tierra: en algunas veredas del oriente antioqueño la hectárea vale el triple que hace siete años.',
      ),
      text(
        'Y bebe agua. Un estudio universitario estimó que un kilo consume en Colombia 320 litros, casi todos de lluvia, menos de la mitad que en zonas secas de otros países. Aun así, en Pijao y en Génova las comunidades denunciaron siembras en nacimientos y bosques. Las autoridades ambientales abrieron 23 procesos y ordenaron arrancar 140 hectáreas.',
      ),
      text(
        'Los compradores europeos exigirán pronto demostrar que la fruta no viene de terrenos deforestados. Los gremios ofrecen un mapa satelital por finca, cuyo costo es manejable para las grandes y pesado para quien tiene dos hectáreas. Se discute un fondo que cobraría un centavo de dólar por kilo exportado para pagarles el trámite.',
      ),
      text(
        'Asia es el siguiente mercado. Los primeros embarques de prueba a Corea del Sur salieron de Buenaventura hace cinco semanas y llegaron bien, con una curiosidad: allá piden el aguacate más pequeño, del tamaño de una mano, justo el que aquí nadie quiere comprar.',
      ),
    ],
  },
  {
    id: 3500112,
    kind: 'article',
    section: 'economia',
    alsoIn: ['economia/sector-financiero'],
    title: 'El dólar baja de 3.900 pesos',
    summary: 'Las remesas y la inversión en bonos empujan la moneda. Los floricultores ya hacen cuentas.',
    hoursAgo: 4.6,
    authors: ['ernesto-villamarin'],
    tags: ['Dólar', 'Remesas', 'Exportaciones'],
    picture: {
      scene: 'chart-line',
      mood: 'dusk',
      variant: 2,
      values: [4180, 4150, 4162, 4110, 4075, 4090, 4031, 3990, 4004, 3962, 3921, 3894],
      alt: 'Gráfico de línea del precio del dólar, que baja de 4.180 a 3.894 pesos',
      caption: 'Precio del dólar en las últimas doce semanas.',
    },
    related: [3500110, 3500102, 3500409],
    body: [
      text(
        'El dólar se negoció en promedio a 3.894 pesos, su menor valor en catorce meses. En doce semanas ha perdido casi 300. La caída se atribuye a tres causas que coincidieron: remesas récord, compras de bonos colombianos por parte de fondos extranjeros y un dólar más débil en casi todo el mundo.',
      ),
      text(
        'Los colombianos en el exterior enviaron 1.240 millones de dólares en el último mes. Nunca habían mandado tanto. Para sus familias, sin embargo, la buena noticia viene con descuento: un giro de 300 dólares, que en el trimestre anterior se convertía en 1.254.000 pesos, hoy se paga a 1.168.000.',
      ),
      text(
        'También pierden quienes exportan. Una floricultora de Madrid, Cundinamarca, recibe 43 centavos por cada clavel y paga su nómina en pesos. “Por debajo de 3.850 trabajamos para salir en la foto”, dice Rocío Bermejo, gerente de un cultivo con 380 empleados. Su gremio pidió al Gobierno acelerar la devolución de impuestos.',
      ),
      text(
        'Ganan los importadores, los estudiantes con matrícula en el exterior y los viajeros. Los precios de computadores y medicinas tardan entre dos y cuatro meses en reflejar el cambio, y no siempre lo hacen completo. Los concesionarios de vehículos ya anunciaron rebajas de hasta 4 millones en algunos modelos.',
      ),
      text(
        '¿Seguirá bajando? Los analistas evitan apostar. De ocho mesas de dinero consultadas, cinco ven el dólar entre 3.850 y 4.000 dentro de seis meses. La caída <a href="/economia/el-petroleo-cae-por-cuarta-semana-y-los-pueblos-productores-aprietan-el-presupuesto-3500110">del petróleo</a> empuja en sentido contrario, y cualquier susto en los mercados puede devolver en dos días lo que se ganó en dos meses.',
      ),
    ],
  },
  {
    id: 3500113,
    kind: 'article',
    section: 'economia',
    alsoIn: ['economia/sectores', 'economia/empresas'],
    title: 'La tienda de la esquina no se rinde',
    summary:
      'Hace diez años dieron por muertos a los tenderos. Hoy venden la mitad de los alimentos del país, fían sin contrato y vigilan la cuadra. Visitamos 40 tiendas en cinco ciudades para entender por qué.',
    hoursAgo: 71,
    authors: ['adriana-fonnegra', 'rafael-insignares', 'luz-dary-echavarria'],
    tags: ['Tiendas de barrio', 'Comercio', 'Crónica'],
    picture: {
      scene: 'shop-counter',
      mood: 'day',
      variant: 1,
      alt: 'Mostrador de una tienda de barrio con frascos, frutas y una balanza',
      caption: 'Hay una tienda por cada 190 habitantes, según el censo económico.',
    },
    audio: true,
    related: [3500101, 3500109, 3500106],
    body: [
      text(
        'A las cinco y cuarenta de la mañana, cuando en la calle 39 sur de Bogotá solo hay perros y panaderos, Marlén Sotaquirá sube la reja de su tienda. El ruido despierta a medio vecindario y nadie se queja. “Es el despertador de la cuadra”, dice un señor que ya espera con un billete de cinco mil en la mano y pide lo de siempre: dos panes, un huevo y un comentario sobre el partido.',
      ),
      text(
        'La tienda se llama La Esperanza de Todos, mide 22 metros cuadrados y vende 614 productos distintos. Los contamos. El más caro es una botella de aguardiente. El más barato, una aspirina suelta. A tres cuadras abrió hace cuatro años un supermercado de descuento con luces blancas y precios imbatibles. Marlén pensó que cerraría antes de Navidad. Vende hoy un 12 por ciento más que entonces.',
      ),
      text(
        'No es un caso aislado. El último censo económico registró 271.000 tiendas de barrio, 9.000 más que hace una década. Por sus mostradores pasa el 48 por ciento de los alimentos y bebidas que consumen los hogares. Los expertos habían pronosticado lo contrario. ¿Qué fue lo que no vieron?',
      ),
      heading('La porción exacta'),
      text(
        'Primero, el tamaño. En una tienda se puede comprar un octavo de aceite, cuatro cucharadas de café, medio tomate. Un profesor de mercadeo de Barranquilla, Farid Yidios, siguió durante un año las compras de 200 familias y encontró que el 63 por ciento de los pagos en tienda era inferior a 6.000 pesos. “El supermercado es más barato por gramo. La tienda es más barata por día”, resume.',
      ),
      text(
        'Para quien recibe su ingreso a diario, esa diferencia lo es todo. Yorleidis Cantillo vende jugos en el barrio Rebolo y compra tres veces al día en la misma tienda: a las seis, al mediodía y a las siete. Sabe que paga más. También sabe que nunca ha tenido que botar comida y que su nevera, dañada desde el año pasado, casi no le hace falta.',
      ),
      heading('El cuaderno'),
      text(
        'Segundo, la confianza, que en las tiendas tiene forma de cuaderno. De los 40 negocios que visitamos en Bogotá, Barranquilla, Medellín, Pasto y Bucaramanga, 37 fían. En promedio tienen 2,3 millones de pesos en la calle. Ninguno cobra intereses. La tasa de incumplimiento que declaran, un 4 por ciento, envidiaría cualquier banco.',
      ),
      text(
        'El sistema tiene reglas que nadie escribió. No se fía cerveza. No se fía al que estrenó moto. A la señora que enviudó no se le pregunta. En Pasto, Segundo Maigual guarda 31 años de cuadernos en una caja de galletas y asegura que puede contar la historia de la ciudad con ellos: “El terremoto, el cierre de la fábrica, la pandemia. Ahí está quién se quedó sin trabajo y a qué vecino le fue bien”.',
      ),
      quote(
        'Yo no vendo arroz. Arroz venden en todas partes. Yo vendo que usted mande al niño solo y el niño vuelva.',
        'Marlén Sotaquirá',
        'Tendera en Bogotá',
      ),
      picture({
        scene: 'shop-counter',
        mood: 'night',
        variant: 12,
        alt: 'Tienda de barrio iluminada de noche con la reja a medio cerrar',
        caption: 'A las nueve y media la reja baja hasta la mitad: ya cerró, pero no del todo.',
      }),
      heading('La otra inteligencia artificial'),
      text(
        'Tercero, la información. Cuando Marlén ve que un cliente deja de comprar azúcar, le pregunta por el resultado del examen. Sabe quién está a dieta, quién se separó y a quién le llegó visita. Con ese conocimiento decide qué pedir cada martes. Bota a la basura menos del 1 por ciento de lo que compra; en las grandes cadenas la cifra ronda el 3.',
      ),
      text(
        'Las empresas lo han notado. Cuatro aplicaciones compiten por surtir a los tenderos, con pedidos desde el teléfono y entrega al día siguiente. La más grande tiene 118.000 clientes. En Medellín, Beatriz Londaño dejó de madrugar a la central mayorista y ganó, dice, “catorce horas de sueño a la semana”. A cambio, la empresa sabe ahora casi tanto como ella.',
      ),
      text(
        'Ahí aparece el primer riesgo. Varias de esas plataformas ofrecen créditos atados a las compras, con costos que equivalen a tasas del 30 por ciento anual. En Bucaramanga encontramos tres tiendas que trabajan casi solo para pagarlos. La asociación de tenderos pide que se supervisen igual que cualquier préstamo.',
      ),
      text(
        'El segundo riesgo es la extorsión. De los 40 tenderos, 14 dijeron que les han pedido cuotas por “seguridad” en el último año y solo cinco lo denunciaron. Las autoridades recomiendan llamar a la línea especializada, que mantiene la reserva, y no pagar el primer cobro. “Es fácil decirlo desde una oficina”, responde uno de ellos, que pidió omitir hasta el nombre de su barrio.',
      ),
      heading('Quién hereda la llave'),
      text(
        'Y queda el cansancio. La jornada media es de catorce horas, los siete días. Nueve de cada diez tenderos con los que hablamos no quieren que sus hijos sigan en el negocio, y los hijos, en general, están de acuerdo. Pero hay excepciones. En Barranquilla, Luis Ángel Polo, contador de 27 años, volvió a la tienda de su abuela, puso datáfono, horario y un domingo libre al mes. Vendió más.',
      ),
      text(
        'A las nueve y media de la noche Marlén baja la reja hasta la mitad, que es la señal de que ya cerró, pero no del todo. Una vecina se agacha y pide una vela. Alguien más paga una cuenta de hace tres semanas. En el cuaderno quedan 41 nombres. Ella traza una línea, suma en voz baja y apaga la luz. Mañana, a las cinco y cuarenta, la cuadra tiene que levantarse.',
      ),
    ],
  },
  {
    id: 3500114,
    kind: 'article',
    section: 'economia/sectores',
    alsoIn: ['colombia'],
    title: 'La Guajira enciende 74 molinos y prueba un trato distinto con las comunidades',
    summary:
      'El parque dará energía a 430.000 hogares. Las familias wayuu recibirán una parte de cada kilovatio.',
    hoursAgo: 96,
    authors: ['rafael-insignares'],
    tags: ['Energía eólica', 'La Guajira', 'Comunidades'],
    picture: {
      scene: 'wind-farm',
      mood: 'dawn',
      variant: 1,
      alt: 'Aerogeneradores en una planicie árida junto al mar al amanecer',
      caption: 'Cada torre mide 120 metros de alto.',
    },
    related: [3500303],
    body: [
      text(
        'Con un viento constante de nueve metros por segundo, el mejor que los ingenieros habían medido en tierra firme, empezaron a girar los 74 aerogeneradores de un parque en el municipio de Uribia, en La Guajira. Producirá energía para 430.000 hogares. Tardó once años en construirse, siete de ellos en conversaciones.',
      ),
      text(
        'La historia de esos siete años es la que otros proyectos estudian hoy. La primera consulta con las comunidades wayuu se hizo en español, duró dos días y terminó en bloqueos. La segunda se hizo en wayuunaiki, con palabreros, y duró cuatro años. De allí salió un acuerdo poco común: 17 clanes recibirán el 3,5 por ciento de la venta de energía mientras el parque funcione.',
      ),
      text(
        'El dinero irá a un fondo con su propio consejo, en el que siete de once puestos son de mujeres. El primer presupuesto tiene tres líneas: molinos pequeños para sacar agua, una escuela de técnicos y la reparación de un cementerio que el trazado original de la carretera habría partido en dos. La vía se movió 800 metros.',
      ),
      text(
        '“El viento tiene nombre y tiene genio. No nos gustaba que llegaran a medirlo sin saludar”, explica Remedios Ipuana, autoridad tradicional y vocera del fondo. No todos comparten su balance. Tres comunidades vecinas, fuera del área de pago, reclaman que también oyen las aspas y ven pasar los camiones.',
      ),
      text(
        'Falta, además, la línea que llevará la energía al centro del país. Su construcción va en un 61 por ciento y mientras tanto el parque solo podrá entregar dos tercios de lo que produce. El operador del sistema espera que esté lista en quince meses, antes de la siguiente temporada seca.',
      ),
      text(
        'Con este parque, la energía del sol y del viento llega al 14 por ciento de la capacidad instalada del país; hace seis años era el 2. Otros nueve proyectos esperan turno en la península. Al menos cuatro han cambiado su proceso de consulta desde que se conoció el acuerdo.',
      ),
    ],
  },
  {
    id: 3502001,
    kind: 'article',
    section: 'economia/sectores',
    title: 'Los camiones que volvían vacíos ya traen carga',
    summary:
      'Una bolsa de fletes une a 8.400 conductores con bodegas que buscan cupo para el viaje de regreso.',
    hoursAgo: 101,
    authors: ['ernesto-villamarin'],
    tags: ['Transporte', 'Carga', 'Carreteras'],
    picture: {
      scene: 'mountain-road',
      mood: 'dawn',
      variant: 120,
      alt: 'Bus de colores en una carretera entre montañas',
    },
    body: [
      text(
        'De cada diez camiones que llegan al puerto de Buenaventura, cuatro volvían al interior sin nada que llevar. Con el tanque lleno y el remolque vacío, el viaje le costaba al conductor 1,3 millones de pesos. Una bolsa de fletes que empezó en una cafetería de Buga redujo esa proporción a la cuarta parte en el corredor del Pacífico.',
      ),
      text(
        'El sistema es sencillo: la bodega anuncia peso y destino, el conductor dice a qué hora puede pasar y el precio queda escrito antes de cargar. Lo último fue lo que convenció a Wilfredo Angulo, que lleva 26 años en la carretera. “Antes uno negociaba con el camión ya cargado. Así no negocia nadie”, dice.',
      ),
      text(
        'También hay quejas. Las empresas pequeñas piden que se admitan envíos de menos de tres toneladas, y los transportadores, que el pago llegue en ocho días y no en treinta. La cooperativa que administra la bolsa probará ambas cosas en el trayecto entre Cali y Pasto.',
      ),
    ],
  },
  {
    id: 3502002,
    kind: 'article',
    section: 'economia/finanzas-personales',
    title: 'Ahorrar con la devuelta: el método que funciona porque no se nota',
    summary:
      'Redondear cada compra al millar siguiente deja unos 74.000 pesos al mes. Cómo hacerlo con banco o con frasco.',
    hoursAgo: 112,
    authors: ['catalina-rengifo'],
    tags: ['Ahorro', 'Consumo', 'Bancos'],
    picture: {
      scene: 'banknotes-coins',
      mood: 'dusk',
      variant: 121,
      alt: 'Montones de monedas junto a un abanico de billetes',
    },
    related: [3500103],
    body: [
      text(
        'Un almuerzo de 17.300 pesos se paga como si costara 18.000, y los 700 que sobran se guardan. Nadie cambia de vida por 700 pesos. Pero quien hace tres compras al día termina el mes con unos 74.000 que no recuerda haber ahorrado, según las cuentas de 210 lectores que probaron el método con nosotros.',
      ),
      text(
        'Siete bancos y dos billeteras digitales hacen el redondeo solos. Conviene revisar dos cosas antes de activarlo: que el dinero vaya a una cuenta que pague intereses y que se pueda suspender sin llamar a nadie. En una de las entidades, encontrar ese botón nos tomó once minutos.',
      ),
      note(
        'Si prefiere el frasco',
        'Guarde cada noche las monedas de 500 y de 1.000, nunca las demás. Ciérrelo con cinta y escriba para qué es. De quienes escribieron el destino, siete de cada diez llegaron al final; de los otros, tres.',
      ),
      text(
        'El método tiene un límite: no sirve para pagar deudas. Si debe dinero en una tarjeta, cada peso rinde más abonado allí que en cualquier frasco. Empiece a redondear el día que la tarjeta quede en cero.',
      ),
    ],
  },
  {
    id: 3502003,
    kind: 'article',
    section: 'economia/empresas',
    title: 'El taller de Sandoná que dejó de vender sombreros por docenas',
    summary: 'Ochenta tejedoras firman cada pieza, cobran el triple y tienen lista de espera hasta marzo.',
    hoursAgo: 126,
    authors: ['adriana-fonnegra'],
    tags: ['Artesanías', 'Nariño', 'Exportaciones'],
    picture: {
      scene: 'colonial-street',
      mood: 'dawn',
      variant: 122,
      alt: 'Mujer que camina por una calle de casas con balcones de colores',
    },
    body: [
      text(
        'Un sombrero de paja toquilla de tejido fino ocupa a una mujer durante 19 días. Hasta hace dos años, en Sandoná, Nariño, se pagaba a 60.000 pesos si iba en una docena. Hoy sale del mismo taller a 210.000, con el nombre de la tejedora bordado en la badana y la fecha en que lo terminó.',
      ),
      text(
        'La idea fue de Socorro Guancha, que un día encontró uno de sus sombreros en la vitrina de un aeropuerto, a nueve veces el precio que le habían pagado. Reunió a 80 vecinas, contrató a una contadora y escribió a los compradores una carta de cuatro líneas. Cinco no contestaron. Tres siguen con ellas.',
      ),
      text(
        'El taller vendió el año pasado 2.900 piezas, menos que antes, y ganó más. No piensa crecer. “Si apuramos la trenza, se nota en la copa”, explica Guancha. Lo que sí quieren es enseñar: en el curso de los sábados hay 14 muchachas y, desde febrero, dos muchachos que al principio dijeron que solo iban a acompañar.',
      ),
    ],
  },
  {
    id: 3502004,
    kind: 'article',
    section: 'economia',
    title: 'Las flores cambian el avión por el barco, y llegan más frescas',
    summary:
      'Uno de cada cinco tallos viaja ya por mar. El flete cuesta la mitad y contamina doce veces menos.',
    hoursAgo: 139,
    authors: ['ernesto-villamarin'],
    tags: ['Flores', 'Exportaciones', 'Puertos'],
    picture: {
      scene: 'container-port',
      mood: 'dawn',
      variant: 123,
      alt: 'Barco cargado de contenedores junto a las grúas de un puerto',
    },
    body: [
      text(
        'Un clavel cortado en Madrid, Cundinamarca, tarda un día en llegar en avión a Europa y diecisiete en barco. Parece una mala idea. Sin embargo, las pruebas de tres cultivos muestran que el tallo que viajó por mar dura dos días más en el florero, porque no salió nunca del frío: ni en la pista, ni en la bodega, ni en el camión.',
      ),
      text(
        'El flete marítimo vale la mitad, y con él los floricultores compensan el dólar barato, que este año les quitó nueve pesos de cada cien. No sirve para todo. La rosa aguanta mal el encierro y las fechas de mayor venta exigen una puntualidad que el mar no promete.',
      ),
      text(
        'En el puerto de Cartagena, una sala a dos grados recibe ahora 46 contenedores por semana. Elvia Camelo, que la dirige con chaqueta de invierno a 33 grados de temperatura exterior, tiene una sola regla: “La puerta se abre cuando el camión ya está pegado. La flor perdona el tiempo, no el calor”.',
      ),
    ],
  },
  {
    id: 3502005,
    kind: 'article',
    section: 'economia/sector-financiero',
    title: 'La tienda que también es banco atiende ya a nueve de cada diez municipios',
    summary:
      'Los corresponsales mueven más operaciones que las sucursales. Los tenderos piden una comisión mejor.',
    hoursAgo: 148,
    authors: ['adriana-fonnegra', 'nicolas-arzuaga'],
    tags: ['Bancos', 'Tiendas', 'Municipios'],
    picture: {
      scene: 'street-market',
      mood: 'day',
      variant: 124,
      alt: 'Puestos de mercado con toldos de colores en una calle',
    },
    related: [3500109, 3500113],
    body: [
      text(
        'En Roberto Payán, Nariño, el banco más cercano queda a cuatro horas de lancha. El otro está detrás del arroz. Doña Plácida Quiñones recibe allí giros, paga subsidios y consigna el dinero de la pesca con un aparato del tamaño de una panela. Como ella, 214.000 tenderos y farmaceutas hacen de cajeros en todo el país.',
      ),
      text(
        'Según los datos que analizó este diario, los corresponsales movieron en el último trimestre el 58 por ciento de las operaciones en efectivo. Solo en 104 municipios no hay ninguno, y en 61 de ellos la razón es la misma: no hay señal.',
      ),
      text(
        'El negocio, para quien presta el mostrador, es pequeño. La comisión promedio es de 190 pesos por operación, y el riesgo de guardar el efectivo corre por su cuenta. Los gremios piden 300 y un seguro. Los bancos ofrecen el seguro. “Yo lo hago porque el que viene a retirar se lleva también el aceite”, resume doña Plácida.',
      ),
    ],
  },
]
