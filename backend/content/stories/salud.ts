/*
 * Holds the health section's stories as plain data: nine records, one of them a video and the rest
 * articles, with Spanish copy written inline. Each record pairs its metadata with a body, an
 * ordered sequence of blocks built by the imported helpers, so the order of calls inside a body
 * array is the reading order. Those helpers run once, when the module is first imported, and each
 * importer then shares the same array. Records refer to one another by numeric id through related,
 * and to their writers by slug through authors, so renaming either kind of key means updating the
 * places that use it.
 */
import { heading, list, note, picture, quote, text } from '../blocks'
import type { Story } from '../types'

/**
 * Ids are unique and rise through the array, but age does not: hoursAgo runs 0.8, 27, 9, so array
 * position is not recency. It is a relative age, with 0.8 meaning 48 minutes. Each related id
 * resolves to a record here, yet links may be one-way: 3501001 lists 3501006, which lists nothing.
 * Before deleting a record, remove its id from the others. Only the video sets videoSeconds, where
 * 432 is 7 min 12 s. Chart values must agree with their alt text and caption, as 19 down to 1
 * does. Some strings embed bold tags, so keep the pairs closed when editing.
 */
export const saludStories: Story[] = [
  {
    id: 3501001,
    kind: 'article',
    section: 'salud',
    title: 'Sube la fiebre del dengue en 14 departamentos y los hospitales abren salas de hidratación',
    summary:
      'Los casos notificados crecieron 31 por ciento en cuatro semanas. Huila, Tolima y Meta concentran la mitad de los pacientes graves.',
    hoursAgo: 0.8,
    authors: ['marcela-yepez'],
    tags: ['Dengue', 'Salud pública', 'Huila', 'Tolima'],
    picture: {
      scene: 'hospital',
      mood: 'rain',
      variant: 50,
      alt: 'Fachada de un hospital bajo la lluvia, con una ambulancia en la entrada',
      caption: 'Los hospitales de Neiva e Ibagué habilitaron 84 camas adicionales.',
    },
    audio: true,
    related: [3501003, 3501006],
    body: [
      text(
        'El país suma 9.420 casos de dengue en las últimas cuatro semanas, 31 por ciento más que en el mes anterior, y 14 departamentos ya están por encima de lo que se espera para esta época. La alerta la dieron los equipos de vigilancia epidemiológica, que pidieron a los hospitales de clima cálido abrir salas de hidratación separadas de las urgencias para que los pacientes no esperen de pie.',
      ),
      text(
        'Huila, Tolima y Meta reúnen la mitad de los cuadros graves. En Neiva, el principal hospital público atiende a 70 personas diarias con fiebre y dolor detrás de los ojos, el doble de lo habitual. “Lo que nos preocupa no es la fila, es la gente que llega al quinto día, cuando la fiebre ya bajó y cree que está curada”, dice la internista Marcela Urriago, coordinadora de la sala.',
      ),
      text(
        'Ese quinto día es la trampa de la enfermedad. Al ceder la temperatura, una parte de los pacientes entra en la fase crítica: el plasma se escapa de los vasos sanguíneos, baja la presión y aparecen dolor abdominal intenso, vómito persistente o sangrado de encías. Con suero a tiempo, la mortalidad es inferior al uno por ciento; sin él, puede multiplicarse por veinte.',
      ),
      heading('Qué hacer en casa'),
      text(
        'Los médicos insisten en tres cosas: tomar líquido cada media hora aunque no haya sed, bajar la fiebre solo con acetaminofén y evitar los antiinflamatorios y la aspirina, que favorecen las hemorragias. Quien tenga menos de cinco años, más de 65, esté embarazada o viva con diabetes debe consultar desde el primer día.',
      ),
      list(
        'Lave y cepille las paredes de la alberca una vez por semana: los huevos resisten meses pegados al cemento.',
        'Vacíe platos de materas, llantas y baldes después de cada aguacero.',
        'Use toldillo también en la siesta: el mosquito pica sobre todo al amanecer y al caer la tarde.',
      ),
      text(
        'El aumento coincide con un mes de lluvias intermitentes y tardes muy calientes, la combinación que más acorta el ciclo del mosquito. En Ibagué, los inspectores visitaron 3.200 viviendas y encontraron larvas en una de cada cuatro, casi siempre en tanques destapados. “Fumigar da la sensación de que se hace algo, pero mata solo al mosquito que vuela”, explica el entomólogo Darío Cabezas.',
      ),
      text(
        'Las autoridades esperan que la curva siga subiendo al menos tres semanas más. Para entonces deberían estar repartidas 180.000 unidades de suero oral en los puestos de salud rurales, donde la distancia al hospital más cercano supera en promedio las dos horas.',
      ),
    ],
  },
  {
    id: 3501002,
    kind: 'article',
    section: 'salud',
    title: 'El consultorio que navega: once días con los médicos del Atrato',
    summary:
      'Una lancha con sala de partos, odontólogo y laboratorio recorre dos veces al año 41 comunidades del Chocó a las que ningún médico llega por tierra. Crónica de un viaje río arriba.',
    hoursAgo: 27,
    authors: ['wilmer-palomeque'],
    tags: ['Chocó', 'Río Atrato', 'Salud rural', 'Crónica'],
    picture: {
      scene: 'river-boat',
      mood: 'dawn',
      variant: 51,
      alt: 'Una lancha larga avanza al amanecer por un río ancho rodeado de selva',
      caption: 'La embarcación sale de Quibdó antes de las seis, cuando el río está más manso.',
    },
    audio: true,
    related: [3501005, 3501009],
    body: [
      text(
        'A las cinco y cuarenta de la mañana, el motorista Eladio Mosquera mete la mano en el agua, la saca y decide que hoy sí. El Atrato bajó medio metro durante la noche y los troncos que ayer cerraban el canal pasaron de largo. Detrás de él, bajo un techo de lona azul, once personas amarran cajas: vacunas, reactivos, una silla de odontología desarmada, dos bultos de panela. La lancha mide 22 metros y en el costado lleva pintado su nombre, <b>La Paciencia</b>.',
      ),
      text(
        'Dos veces al año, este consultorio flotante sale de Quibdó y visita 41 comunidades a las que no llega ninguna carretera. Lo sostienen una fundación local, la red pública de hospitales y las propias juntas de los pueblos, que ponen la comida y el combustible de regreso. En la última salida atendió a 3.870 personas. Para la mayoría fue el único contacto con un médico en seis meses.',
      ),
      text(
        'La jefa de la expedición es Yirleza Palacios, enfermera, 46 años, nacida en una de las paradas del recorrido. Ella hizo la lista de lo que no puede faltar y tachó lo que sobraba. “El primer año trajimos un equipo de rayos X que nunca prendió por la humedad. Ahora traemos tres machetes y un ecógrafo del tamaño de un teléfono”, cuenta mientras reparte botas.',
      ),
      heading('Primera parada: el puerto de las mujeres'),
      text(
        'En Puerto Almendro esperan en fila 63 personas, casi todas mujeres con niños cargados. La escuela es hoy el consultorio: en el salón de tercero se vacuna, en el de quinto se sacan muelas y en la cocina, que tiene la mejor luz, la ginecóloga Laura Ceballos toma citologías detrás de una sábana de flores. A las diez de la mañana ya hay 34 grados y el ventilador depende de un panel solar que se nubla cada tanto.',
      ),
      text(
        'Ceballos vive en Medellín y pide vacaciones para venir. En su mesa hay una libreta donde anota lo que la historia clínica no pregunta: quién cruza el río de noche para parir, quién guarda en el congelador de la tienda la insulina del vecino. De 212 citologías del viaje anterior, 19 salieron alteradas y 17 de esas mujeres llegaron a tratamiento, porque alguien fue a buscarlas en canoa con el resultado en la mano.',
      ),
      quote(
        'Aquí un diagnóstico sin transporte es apenas una mala noticia.',
        'Laura Ceballos',
        'Ginecóloga voluntaria',
      ),
      text(
        'Esa frase explica buena parte del presupuesto. De cada cien pesos que gasta la brigada, 38 se van en mover pacientes: remesas de gasolina, cupos en lanchas de línea, noches de hospedaje en Quibdó para quien necesita una cirugía. Es un rubro que ninguna tarifa oficial contempla y que, según las cuentas de la fundación, evita cuatro de cada cinco abandonos de tratamiento.',
      ),
      text(
        'La historia de Carmen Julia Hinestroza cabe en ese renglón. Su citología salió mal hace un año. Vive en una orilla donde la lancha de línea pasa los lunes y cobra 180.000 pesos hasta Quibdó, más de lo que ella gana en un mes vendiendo plátano. La fundación le pagó cuatro viajes, una operación y el hospedaje de su hija. Hoy vino a control, trajo un racimo para el equipo y se sentó de primera en la fila “para que las otras vean que una vuelve”.',
      ),
      heading('El parto que no esperó'),
      text(
        'La cuarta noche, en Boca de Murrí, llueve como si alguien hubiera volteado el río. A las dos y diez golpean el casco. Es un muchacho de 19 años, empapado, que dice una sola palabra: “Ya”. Su compañera, Nayibe, viene acostada en el fondo de una canoa, con contracciones cada tres minutos y el bebé sentado. El hospital con quirófano está a siete horas.',
      ),
      text(
        'Quien dirige la escena no es la médica sino Rosa Elvira Córdoba, partera de 71 años, que subió a la lancha dos pueblos atrás porque el cuerpo le avisó. Con una mano en el vientre y la otra marcando el ritmo en la baranda, le pide a Nayibe que se arrodille. La médica prepara la oxitocina y se queda en silencio. A las tres y veintidós nace una niña de 2.900 gramos. Eladio, que no ha dicho nada, apaga el motor para que se oiga el llanto.',
      ),
      picture({
        scene: 'rainforest',
        mood: 'rain',
        variant: 52,
        alt: 'Selva espesa bajo un aguacero, con la orilla de un río en primer plano',
        caption: 'En la cuenca del Atrato caen más de ocho metros de lluvia al año.',
      }),
      text(
        'El departamento tiene registradas 1.040 parteras. Desde hace tres años, un convenio les entrega básculas, guantes y un radio, y ellas reportan embarazos de riesgo antes del séptimo mes. En las comunidades que visita la lancha, la mortalidad materna bajó a menos de la mitad en ese periodo. “No fue que les enseñáramos a atender partos”, aclara Palacios. “Fue que alguien por fin les contestó el radio”.',
      ),
      heading('Lo que la lancha no resuelve'),
      text(
        'Hay días en que el inventario pesa. En Vuelta Larga, un hombre de 58 años llega con un pie negro por la diabetes; la amputación, que hace un mes habría sido de un dedo, será ahora de la pierna. En otra comunidad la mitad de los niños tiene parásitos y el agua que toman sale de la misma orilla en la que amarramos. El laboratorio confirma en 40 minutos lo que todo el pueblo sabe.',
      ),
      text(
        'A eso se suma el mercurio. El bioquímico Hernán Lozano toma mechones de cabello en tubos numerados: en tres poblaciones cercanas a entables mineros, una de cada cinco muestras supera el nivel de referencia. Los resultados se entregan persona por persona, con una recomendación difícil de dar en un río: comer menos bagre y más bocachico, pescado pequeño, que acumula menos metal.',
      ),
      text(
        'En la noche, los muestreos se guardan en una nevera que funciona con la misma batería de las luces, de modo que hay que escoger entre los tubos y la lectura. Nadie escoge la lectura. A oscuras, el equipo repasa los casos del día en voz baja: la niña del soplo, el señor que no quiso subir, la muchacha que preguntó por métodos anticonceptivos cuando su suegra salió a buscar agua.',
      ),
      text(
        'El octavo día aparece otra cosa que no estaba en el plan. Después de las consultas, los pacientes se quedan. Quieren hablar. La psicóloga Ana Lucía Rentería termina haciendo grupos bajo un árbol de caimito, con 15 sillas plásticas. Hablan de hijos que se fueron, de noches de miedo, de la creciente que se llevó el cementerio. “Traje formularios para medir la ansiedad”, dice. “Los usé para echarles aire”.',
      ),
      text(
        'Al final del viaje, las cuentas caben en una hoja: 2.014 consultas, 911 vacunas, 388 muelas, 46 remisiones, un nacimiento. La Paciencia vuelve a Quibdó con las cajas vacías y una gallina de regalo. Eladio mete otra vez la mano en el agua. El río va a subir, anuncia. En cinco meses habrá que empezar de nuevo, y en Boca de Murrí una niña que se llama Paciencia estará esperando su segunda dosis.',
      ),
      note(
        'Cómo llega la brigada',
        'Las juntas comunitarias anuncian la visita por radio con <b>15 días</b> de anticipación. La atención no tiene costo ni exige afiliación.',
      ),
    ],
  },
  {
    id: 3501003,
    kind: 'article',
    section: 'salud',
    title: 'Una sola dosis contra el VPH: el esquema que simplifica la vacunación escolar',
    summary:
      'Niñas y niños de 9 a 17 años recibirán la vacuna en el colegio. La meta es llegar al 90 por ciento en dos años; hoy la cobertura es de 54.',
    hoursAgo: 9,
    authors: ['marcela-yepez'],
    tags: ['Vacunas', 'VPH', 'Cáncer de cuello uterino', 'Colegios'],
    picture: {
      scene: 'vaccine',
      variant: 53,
      alt: 'Una jeringa y un frasco de vacuna sobre una bandeja',
      caption: 'El biológico se aplicará durante la jornada escolar, con permiso firmado por los acudientes.',
    },
    related: [3501001],
    audio: true,
    body: [
      text(
        'La vacuna contra el virus del papiloma humano pasará de dos dosis a una en todo el país y se aplicará en los salones de clase. El cambio, que empieza con 1.900 colegios públicos y privados, busca recuperar una cobertura que se desplomó hace una década y que, a pesar de los avances, sigue en 54 por ciento de las niñas y 38 por ciento de los niños.',
      ),
      text(
        'Detrás de la decisión hay seguimientos de más de diez años en África, India y Centroamérica, que muestran que una dosis protege casi tanto como dos frente a los tipos de virus que causan siete de cada diez cánceres de cuello uterino. “Lo que perdemos en anticuerpos es mínimo; lo que ganamos en niñas vacunadas es enorme”, resume la infectóloga Paula Andrea Giraldo.',
      ),
      text(
        'En Colombia, ese tumor se diagnostica a unas 4.700 mujeres cada año y mata a cerca de 2.400, la mayoría entre los 35 y los 55 años. Las tasas más altas están en Amazonas, Meta y Arauca, donde también es menor el acceso a la citología. Vacunar a los varones corta la transmisión y previene cánceres de garganta y ano.',
      ),
      heading('El peso de la desconfianza'),
      text(
        'El reto no es la nevera, sino la conversación. Una encuesta entre 3.100 acudientes encontró que el 27 por ciento teme efectos adversos y que la mitad de ellos cambió de opinión después de hablar diez minutos con una enfermera. Por eso, antes de cada jornada habrá una reunión de padres y un teléfono al que podrán llamar en las 72 horas siguientes.',
      ),
      text(
        'Los efectos más comunes son dolor en el brazo, mareo y, a veces, desmayo por ansiedad; de ahí que se recomiende vacunar sentado y esperar 15 minutos. “Un desmayo en un salón se contagia con la mirada, no con la vacuna”, dice el pediatra Ramiro Salcedo, que pide pequeños grupos y espacios privados.',
      ),
      note(
        '¿Y si ya recibió una dosis?',
        'Quien tenga una aplicación registrada se considera vacunado. Las personas que viven con VIH o toman inmunosupresores mantienen el esquema de <b>tres dosis</b>.',
      ),
    ],
  },
  {
    id: 3501004,
    kind: 'video',
    section: 'salud',
    title: 'Siete minutos de respiración para bajar la tensión antes de dormir',
    summary:
      'Una fisioterapeuta muestra en video tres ejercicios que se hacen sentado en la cama. La evidencia dice que ayudan, si se hacen a diario.',
    hoursAgo: 18,
    authors: ['natalia-ordosgoitia'],
    tags: ['Bienestar', 'Sueño', 'Hipertensión'],
    videoSeconds: 432,
    picture: {
      scene: 'yoga-mat',
      mood: 'dusk',
      variant: 54,
      alt: 'Una colchoneta extendida junto a una ventana al atardecer',
      caption: 'La rutina no necesita ningún equipo.',
    },
    related: [3501007],
    body: [
      text(
        'Inhalar en cuatro tiempos, exhalar en seis. Parece poco, pero alargar la salida del aire activa el nervio que frena el corazón. La fisioterapeuta Catalina Ordóñez enseña en este video una rutina de siete minutos que usa con pacientes de Manizales que duermen mal o tienen la presión arterial en el límite.',
      ),
      text(
        'La rutina tiene tres partes: dos minutos para soltar hombros y mandíbula, tres de respiración con las manos sobre las costillas y dos de silencio, con la luz apagada. Ordóñez recomienda hacerla a la misma hora y dejar el teléfono en otra habitación. “El cuerpo aprende por repetición, como quien aprende el camino a la casa”, explica.',
      ),
      text(
        'En un estudio con 118 adultos seguidos durante ocho semanas, quienes respiraron así todas las noches bajaron en promedio cinco milímetros de presión sistólica y se durmieron once minutos antes. El efecto se perdió al mes de abandonar el hábito. Es una ayuda modesta, comparable a la de reducir la sal, y no reemplaza los medicamentos.',
      ),
      text(
        'Ordóñez propone una prueba sencilla para saber si a usted le sirve: mídase la presión antes de empezar y otra vez a las tres semanas, siempre a la misma hora y después de cinco minutos sentado. Si no hay cambios, tampoco pasa nada. “Por lo menos habrá tenido siete minutos al día en los que nadie le pidió nada”, dice.',
      ),
      text(
        'Hay quienes deben ir con cuidado: las personas con enfermedad pulmonar crónica, las embarazadas en el tercer trimestre y quienes sufren ataques de pánico pueden sentir mareo al contener el aire. En esos casos basta con respirar suave, sin pausas. Si aparece hormigueo en los dedos, conviene parar y volver al ritmo normal.',
      ),
    ],
  },
  {
    id: 3501005,
    kind: 'article',
    section: 'salud',
    title: 'Faltan 3.600 anestesiólogos y pediatras fuera de las grandes ciudades',
    summary:
      'Un censo de talento humano muestra que ocho departamentos tienen menos de un especialista por cada 10.000 habitantes. Las becas con regreso obligatorio dividen a los residentes.',
    hoursAgo: 44,
    authors: ['marcela-yepez'],
    tags: ['Médicos', 'Especialistas', 'Regiones'],
    picture: {
      scene: 'chart-bars',
      variant: 55,
      values: [19, 16, 14, 9, 6, 3, 2, 1],
      alt: 'Gráfico de barras descendentes: de 19 especialistas por 10.000 habitantes a uno',
      caption: 'Especialistas por cada 10.000 habitantes, de Bogotá (19) a Vaupés (1).',
    },
    audio: true,
    related: [3501002],
    body: [
      text(
        'Para operar una apendicitis en Mitú hay que esperar el avión. El censo de talento humano en salud, presentado por una red de ocho universidades, calcula que al país le faltan 3.600 anestesiólogos, pediatras, ginecólogos e internistas, y que nueve de cada diez vacantes están por fuera de las cinco ciudades más grandes.',
      ),
      text(
        'La desigualdad se ve en una cifra: Bogotá tiene 19 especialistas por cada 10.000 habitantes; Vaupés, uno. En el hospital de San José del Guaviare, la única anestesióloga de planta hace turnos de 12 días seguidos y descansa seis. Cuando se enferma, el quirófano se cierra. El año pasado ocurrió 23 veces.',
      ),
      text(
        'El problema no es solo de salarios. De 1.140 especialistas encuestados, el 61 por ciento dijo que aceptaría trabajar dos años en una región apartada, pero puso condiciones: un colega con quien turnarse, insumos completos y colegio para los hijos. El sueldo apareció en cuarto lugar. “Nadie quiere ser el único que sabe intubar en 200 kilómetros”, resume el investigador Felipe Arango.',
      ),
      heading('Una beca con tiquete de regreso'),
      text(
        'La propuesta que se discute es crear 800 cupos anuales de residencia pagados por las regiones, a cambio de que el egresado trabaje allí el mismo tiempo que duró su formación. Las asociaciones de residentes la apoyan a medias: piden que el compromiso sea con una red de hospitales y no con un solo municipio, para no quedar atados a uno que no pague a tiempo.',
      ),
      text(
        'Mientras tanto, algunos hospitales ensayan salidas. En Nariño, siete municipios comparten un equipo quirúrgico que rota cada semana y ya redujo a la mitad los traslados a Pasto. En Casanare, los médicos generales consultan por video con pediatras de turno, que responden en 12 minutos en promedio. Ninguna de las dos soluciones reemplaza al especialista, pero ambas le quitan pasajeros al avión.',
      ),
    ],
  },
  {
    id: 3501006,
    kind: 'article',
    section: 'salud',
    title: 'Pulmones en alerta: las consultas por asma infantil crecen 18 % en la sabana',
    summary:
      'La mezcla de frío, aire quieto y humo llena las salas de espera. Los neumólogos piden no suspender los inhaladores.',
    hoursAgo: 68,
    authors: ['natalia-ordosgoitia'],
    tags: ['Asma', 'Calidad del aire', 'Niños'],
    picture: {
      scene: 'city-skyline',
      mood: 'dawn',
      variant: 56,
      alt: 'Edificios de una ciudad entre la bruma de la madrugada',
      caption: 'La inversión térmica atrapa los contaminantes en las primeras horas del día.',
    },
    body: [
      text(
        'Las consultas de menores de 14 años por crisis de asma aumentaron 18 por ciento en un mes en Bogotá, Soacha, Funza y Mosquera. Los pediatras atribuyen el salto a madrugadas de cuatro grados, poco viento y una capa de aire caliente que, como una tapa, deja el humo a la altura de la calle hasta casi las nueve de la mañana.',
      ),
      text(
        'En la clínica infantil donde trabaja el neumólogo Andrés Peñaloza, 26 de las 40 camas están ocupadas por niños con problemas respiratorios. Dos de cada tres tenían asma diagnosticada y habían dejado el inhalador preventivo porque se sentían bien. “Es como dejar de ponerse el cinturón porque uno no se ha estrellado”, compara.',
      ),
      text(
        'El tratamiento tiene dos piezas que se confunden con frecuencia: el inhalador de rescate, que abre los bronquios en minutos, y el de control, que reduce la inflamación y solo sirve si se usa todos los días. Gastar más de un frasco de rescate en tres meses es señal de que la enfermedad está mal controlada.',
      ),
      text(
        'Para los colegios, la recomendación es mover la educación física a después de las diez en los días de aire regular y tener a mano una inhalocámara, que puede fabricarse con una botella plástica limpia. Las familias que cocinan con leña o viven junto a vías sin pavimentar deben ventilar a mediodía, no al amanecer.',
      ),
      text(
        'El aumento no es igual en todos los barrios. Las localidades del suroccidente, donde se cruzan el tráfico de carga, las vías destapadas y las industrias pequeñas, tienen tasas de crisis tres veces mayores que las del norte. Un grupo de madres de Kennedy instaló 30 medidores caseros en las ventanas y publica cada mañana en la puerta del colegio un semáforo de cartulina.',
      ),
      text(
        'Una crisis es grave si al niño se le hunden las costillas al respirar, no puede decir una frase completa o tiene los labios morados. En ese caso se administran cuatro inhalaciones, una por una, cada 20 minutos, de camino a urgencias. El pronóstico para las próximas dos semanas es de lluvias, que lavarán el aire y deberían aliviar las salas de espera.',
      ),
    ],
  },
  {
    id: 3501007,
    kind: 'article',
    section: 'salud',
    title: 'Dormir seis horas no es una medalla',
    summary:
      'El 43 por ciento de los adultos colombianos duerme menos de lo que necesita. Un laboratorio de Medellín midió lo que eso le hace a la memoria y al apetito.',
    hoursAgo: 101,
    authors: ['marcela-yepez'],
    tags: ['Sueño', 'Bienestar', 'Investigación'],
    picture: {
      scene: 'hammock',
      mood: 'night',
      variant: 57,
      alt: 'Una hamaca colgada entre dos palmas bajo un cielo estrellado',
    },
    audio: true,
    related: [3501004],
    body: [
      text(
        'Durante 21 noches, 64 voluntarios de Medellín durmieron en un laboratorio con sensores en la cabeza. A la mitad la dejaron descansar ocho horas; a la otra la despertaron a las seis. Al final de la segunda semana, los del segundo grupo cometían en las pruebas de atención tantos errores como alguien con dos cervezas encima. Lo inquietante es que decían sentirse bien.',
      ),
      text(
        '“La falta de sueño daña primero el instrumento con el que uno se daría cuenta”, explica la neuróloga Isabel Montoya, directora del estudio. También cambió el apetito: los que dormían poco comieron 280 calorías más al día, casi todas en forma de dulce y después de las nueve de la noche.',
      ),
      text(
        'La encuesta que acompañó la investigación, con 5.200 adultos de 12 ciudades, halló que el 43 por ciento duerme menos de siete horas entre semana. Los que menos descansan son los conductores, los vigilantes y las mujeres con hijos pequeños. En Bogotá pesa el transporte: uno de cada cinco encuestados se levanta antes de las cuatro y media.',
      ),
      heading('La siesta no paga toda la deuda'),
      text(
        'Dormir hasta mediodía el fin de semana repone parte del cansancio, pero desordena el reloj interno: el cuerpo amanece al día siguiente como si hubiera volado tres husos horarios. Una siesta de 20 minutos antes de las tres de la tarde funciona mejor. Más larga, entra en sueño profundo y deja esa sensación de cabeza llena de arena.',
      ),
      list(
        'Levántese a la misma hora todos los días, incluso después de una mala noche.',
        'Tome el último café ocho horas antes de acostarse.',
        'Si lleva 20 minutos despierto, salga de la cama y lea algo aburrido con poca luz.',
      ),
      text(
        'Montoya advierte que no todo insomnio se arregla con costumbres. Roncar con pausas, despertar ahogado o quedarse dormido en un semáforo son motivos de consulta. La apnea afecta a unos dos millones de colombianos y ocho de cada diez no lo saben.',
      ),
    ],
  },
  {
    id: 3501008,
    kind: 'article',
    section: 'salud',
    title: 'Un parche de yuca para quemaduras pasa su primera prueba en pacientes',
    summary:
      'El apósito, creado en Palmira con almidón y miel de abejas nativas, redujo de 16 a 11 días el tiempo de cierre de las heridas.',
    hoursAgo: 143,
    authors: ['natalia-ordosgoitia'],
    tags: ['Innovación', 'Quemaduras', 'Palmira', 'Investigación'],
    picture: {
      scene: 'microscope',
      variant: 58,
      alt: 'Un microscopio y placas de laboratorio sobre un mesón',
      caption: 'El material se probó antes en cultivos de piel durante cuatro años.',
    },
    body: [
      text(
        'Parece una lámina de gelatina seca y huele un poco a panela. Es un apósito hecho con almidón de yuca y miel de abejas sin aguijón, y acaba de pasar su primera prueba en personas: en 46 pacientes con quemaduras de segundo grado, las heridas cerraron en 11 días en promedio, frente a 16 con la gasa tradicional.',
      ),
      text(
        'El desarrollo es de un grupo de ingenieros y cirujanos de Palmira que llevaba seis años buscando un material barato que no se pegara a la piel. “El peor momento del día para un niño quemado es el cambio de vendaje”, dice la cirujana Gloria Inés Materón. El parche se disuelve con suero tibio y, según la escala de dolor usada en el ensayo, redujo la molestia a la mitad.',
      ),
      text(
        'La yuca aporta una red flexible que deja pasar el aire; la miel, un ambiente ácido en el que las bacterias crecen mal. Cada lámina cuesta hoy 7.800 pesos, contra los 90.000 de un apósito importado de prestaciones parecidas. El equipo calcula que a gran escala podría bajar a 4.000.',
      ),
      text(
        'El siguiente obstáculo es industrial. La miel de las abejas nativas se produce por gotas, apenas un litro al año por colmena, y el ensayo consumió toda la cosecha de 40 familias de Pradera y Florida. Los investigadores trabajan en una versión con menos miel y, al mismo tiempo, en un acuerdo para que los meliponicultores reciban una parte de lo que se venda.',
      ),
      text(
        'Los propios autores piden cautela. La muestra es pequeña, no incluyó quemaduras profundas y todos los pacientes fueron atendidos en el mismo hospital. La siguiente fase reunirá a 300 personas en Cali, Pasto y Barranquilla y tomará año y medio. Si los resultados se sostienen, el parche podría pedir registro sanitario.',
      ),
      text(
        'En el país se queman cada año unas 30.000 personas, una tercera parte menores de cinco años, casi siempre en la cocina. Mientras llega el parche, el primer auxilio sigue siendo el más simple: agua corriente a temperatura ambiente durante 20 minutos. Ni hielo, ni crema dental, ni café.',
      ),
    ],
  },
  {
    id: 3501009,
    kind: 'article',
    section: 'salud',
    title: 'Las abuelas que atienden la depresión desde una banca del parque',
    summary:
      'En Bucaramanga, 58 mujeres mayores recibieron formación para escuchar a sus vecinos. Los síntomas bajaron en seis de cada diez personas.',
    hoursAgo: 182,
    authors: ['marcela-yepez'],
    tags: ['Salud mental', 'Bucaramanga', 'Adultos mayores'],
    picture: {
      scene: 'park-trees',
      variant: 59,
      alt: 'Un parque de árboles altos con una banca a la sombra',
      caption: 'Las bancas están pintadas de amarillo para que se vean desde la calle.',
    },
    audio: true,
    related: [3501002],
    body: [
      text(
        'Carmen Rosa Villabona tiene 72 años, fue modista y los miércoles por la tarde se sienta en una banca amarilla del barrio Mutis, en Bucaramanga. No lleva bata ni hace preguntas de formulario. Espera. Casi siempre llega alguien: un taxista que no duerme, una muchacha que dejó la universidad, un viudo que dice que solo vino a descansar las piernas.',
      ),
      text(
        'Ella es una de las 58 “abuelas de la banca”, mujeres de entre 60 y 83 años que recibieron 90 horas de formación para reconocer señales de depresión, escuchar sin dar sermones y acompañar a la persona a resolver un problema concreto por semana. Un psicólogo las supervisa y atiende los casos de riesgo el mismo día.',
      ),
      text(
        'El programa adapta una experiencia que nació en el sur de África y llegó a Santander hace dos años. De las 1.310 personas que asistieron al menos a cuatro encuentros, el 61 por ciento redujo de manera clara sus síntomas a los seis meses. En el grupo que siguió la ruta habitual, con una espera promedio de 47 días para la primera cita, la mejoría fue del 34 por ciento.',
      ),
      quote(
        'Yo no curo a nadie. Yo presto la oreja y después presto el brazo.',
        'Carmen Rosa Villabona',
        'Voluntaria',
      ),
      text(
        'También cambió la salud de ellas. Los evaluadores notaron menos consultas por dolor y por soledad entre las voluntarias, que además reciben un auxilio mensual de transporte y almuerzo. “Llevábamos años buscando qué hacer por las personas mayores y resulta que la pregunta era qué podían hacer ellas”, reconoce el coordinador, Iván Rueda.',
      ),
      text(
        'La ciudad financiará 20 bancas más y Floridablanca abrirá las primeras seis. El reglamento cabe en una tarjeta: no se dan medicamentos, no se habla de religión si el otro no empieza, y nadie se levanta de la banca antes que quien vino a hablar.',
      ),
      note(
        'Si necesita ayuda',
        'Si usted o alguien cercano piensa en hacerse daño, no se quede solo: vaya a <b>urgencias</b> o llame a la línea de emergencias de su ciudad, que atiende las 24 horas.',
      ),
    ],
  },
]
