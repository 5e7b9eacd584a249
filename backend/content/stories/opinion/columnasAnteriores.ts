import { text } from '../../blocks'
import type { Story } from '../../types'

/** The columns of the four days before those in `columnas`. */
export const columnasAnteriores: Story[] = [
  {
    id: 3501735,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: '¿Por qué publicamos esa foto?',
    summary:
      'Cuarenta y tres lectores protestaron por la imagen de una mujer llorando. Tenían parte de razón.',
    hoursAgo: 73,
    authors: ['efrain-montezuma'],
    tags: ['Defensor del Lector', 'Periodismo', 'Ética'],
    body: [
      text(
        'La fotografía mostraba a una mujer con las manos en la cara, frente a su casa inundada. Era una gran imagen y ocupó media portada. Antes del mediodía habían llegado 43 mensajes. “¿Alguien le preguntó si quería que la viéramos así?”, escribió una lectora de Montería. Me pareció la pregunta correcta y salí a buscar la respuesta.',
      ),
      text(
        'El fotógrafo me contó que estuvo una hora ayudando a sacar muebles antes de tomar la cámara. La señora lo vio, no se opuso y luego conversaron. Pero no le explicó que saldría en la portada de un diario nacional, porque él tampoco lo sabía. El editor la escogió por su fuerza. Nadie, en la cadena, volvió a llamarla.',
      ),
      text(
        'La llamé yo. Se llama Candelaria, tiene 49 años y me autorizó a contar esto. No le molestó la foto; le molestó el pie, que decía “una damnificada”. “Yo tengo nombre, y además vendo los mejores bollos del barrio”, me dijo. Una sobrina le había mostrado el periódico. Ella se vio llorando y pensó que parecía otra persona.',
      ),
      text(
        'Los editores argumentan que sin imágenes del dolor, el lector olvida. Es cierto, y la foto movió donaciones. Pero mostrar a alguien en su peor día exige más cuidado, no menos. Acordamos tres cosas: que todo retrato de una persona en duelo lleve su nombre, salvo que prefiera lo contrario; que se le avise antes de publicar en portada, y que volvamos a buscarla.',
      ),
      text(
        'Lo último es lo que más olvidamos. La próxima semana iremos a casa de Candelaria, ahora seca. Habrá otra foto. Esta vez, dice, la posa ella, con la canasta en la cabeza. Si a ustedes, queridos lectores, también les parece mal, ya saben dónde encontrarme.',
      ),
    ],
  },
  {
    id: 3501736,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Nueve segundos para cruzar',
    summary: 'Medí 112 semáforos peatonales con un cronómetro y una señora de 80 años. Perdimos.',
    hoursAgo: 78,
    authors: ['camilo-dussanier'],
    tags: ['Columna', 'Movilidad', 'Peatones'],
    audio: true,
    body: [
      text(
        'El hombrecito verde de la avenida Primero de Mayo dura nueve segundos. La calzada mide 21 metros. Para cruzarla hay que ir a 8,4 kilómetros por hora, que no es caminar, es huir. Lo hice con un cronómetro, un cuaderno y mi vecina Hortensia, que se ofreció de voluntaria “porque a mi edad ya no me asusta nada”.',
      ),
      text(
        'Medimos 112 cruces en tres semanas. En 71, una persona mayor que camina a paso normal queda en la mitad cuando cambia la luz. En 30 no hay siquiera separador donde esperar. Y en 14 el botón para pedir el paso no está conectado a nada. Es un botón de consolación.',
      ),
      text(
        'Los semáforos se programan con un objetivo noble: que no se formen trancones. El problema es qué se cuenta. El computador suma carros, no personas. Un bus con 90 pasajeros vale para el sistema lo mismo que una camioneta con un señor y su perro. Y un peatón no vale nada, porque el sensor no lo ve.',
      ),
      text(
        'Cambiar eso es barato. Dar tres segundos de ventaja a quien camina, antes de que arranquen los carros, reduce los atropellos en los giros a la mitad, según los lugares donde se ha probado. Añadir seis segundos de verde retrasa a cada conductor, en promedio, lo que tarda en leer esta frase.',
      ),
      text(
        'En el último cruce, Hortensia se detuvo en la línea blanca y no se movió. Cambió el semáforo una, dos, tres veces. Le pregunté si estaba cansada. “No”, me dijo, “estoy esperando a ver si alguno aprende”. Un taxista le hizo señas de que pasara. Ella le dio las gracias con el bastón, cruzó en 26 segundos y yo anoté el dato. Ese es el número.',
      ),
    ],
  },
  {
    id: 3501737,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Mi madre escribe mensajes como telegramas',
    summary: '“Llegué. Llovía. Hay sopa.” Nadie en mi oficio ha dicho tanto con tan poco.',
    hoursAgo: 84,
    authors: ['amparo-quintanar'],
    tags: ['Columna', 'Lenguaje', 'Familia'],
    audio: true,
    body: [
      text(
        'Mi madre aprendió a escribir en el teléfono a los 83 años y lo hace como si cobraran por palabra. “Llegué. Llovía. Hay sopa”. Tres frases, un viaje, un clima y una invitación. He dado talleres de cuento en los que nadie logró eso en 20 páginas, incluida la profesora.',
      ),
      text(
        'Fue telegrafista en Buga entre 1958 y 1971. Pasaron por sus dedos nacimientos, quiebras, declaraciones de amor con descuento por más de diez palabras. Cuenta que los novios siempre gastaban una de más en “mucho” y que los viudos no usaban adjetivos. De ahí, supongo, le viene la sospecha de que todo lo que se alarga esconde algo.',
      ),
      text(
        'Ahora escribir no cuesta, y se nota. Recibo mensajes de voz de siete minutos que empiezan con “te cuento rapidito”. Recibo caritas, aplausos, corazones en cuatro colores. No me quejo de la abundancia: es bonito que la gente se diga cosas. Pero cuando todo puede decirse, nadie escoge. Y escribir, como hacer maletas, consiste en escoger.',
      ),
      text(
        'El mes pasado estuvo en el hospital. No nos avisó hasta el día siguiente. “Susto. Ya pasó. No vengan todos”. Fuimos todos, por supuesto. La encontramos sentada, con el teléfono en la mano, borrando. Había escrito “los quiero” y le parecía redundante.',
      ),
      text(
        'Se lo dejé pasar como editora y se lo reclamé como hija. Me miró por encima de las gafas y lo mandó al grupo familiar, así, pelado, sin una sola carita. Nadie contestó durante cinco minutos. Creo que estábamos contando las palabras.',
      ),
    ],
  },
  {
    id: 3501738,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Tres cosas que el salario mínimo no sabe hacer',
    summary: 'Es una buena herramienta. El error es pedirle que reemplace a la caja completa.',
    hoursAgo: 90,
    authors: ['gustavo-adolfo-manrrique'],
    tags: ['Columna', 'Salario mínimo', 'Empleo'],
    body: [
      text(
        'Cada fin de año asistimos a la misma obra: los empresarios llegan con un número bajito, los sindicatos con uno alto, el Gobierno con cara de árbitro, y el país discute durante tres semanas sobre unas décimas. He visto 40 funciones. Me gusta el vestuario, pero ya me sé el final.',
      ),
      text(
        'El salario mínimo sabe hacer bien una cosa: evitar que a quien tiene contrato le paguen una miseria. No es poco. Pero le pedimos otras tres que no están a su alcance. La primera, reducir la pobreza. La mayoría de los pobres de este país trabaja por su cuenta o no trabaja. El aumento les llega por televisión.',
      ),
      text(
        'La segunda es subir la productividad. Hay quien cree que si el trabajo cuesta más, las empresas se modernizan. Algunas lo hacen; otras contratan por fuera de la ley. El campesino que recoge café en Pitalito produce lo mismo el 31 de diciembre que el 1.º de enero. Lo que le falta es vía, crédito y una secadora.',
      ),
      text(
        'La tercera es arreglar los precios de todo lo demás. Por una mala costumbre, multas, cuotas y tarifas suben con el mínimo, de modo que una parte del aumento se devuelve en la siguiente ventanilla. Es como achicar una canoa y echar el agua en la misma canoa.',
      ),
      text(
        '¿Qué haría yo? Un mínimo que crezca con reglas conocidas, inflación más productividad, sin teatro. Un apoyo directo a los trabajadores de ingresos bajos, tengan o no patrón. Y prohibir que las tarifas se amarren a él. No llenaría titulares. En mis exámenes, sin embargo, la respuesta correcta casi siempre era la menos emocionante.',
      ),
    ],
  },
  {
    id: 3501739,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Leer a quien perdió',
    summary: 'Los salvamentos de voto son cartas al futuro. A veces, el futuro contesta.',
    hoursAgo: 97,
    authors: ['leonor-santacoloma'],
    tags: ['Columna', 'Justicia', 'Constitución'],
    body: [
      text(
        'A mis estudiantes de primer año les prohíbo empezar una sentencia por el principio. Les pido que vayan al final, donde está el salvamento de voto, es decir, los argumentos del magistrado que perdió. Se quejan: ¿para qué estudiar lo que no quedó? Para entender, les digo, qué fue lo que se decidió.',
      ),
      text(
        'Una decisión unánime parece un teorema. Una dividida se parece más a la vida: cinco personas inteligentes vieron una cosa y cuatro, otra. El salvamento obliga a la mayoría a escribir mejor, porque sabe que hay un testigo incómodo en la misma sala. Donde nadie disiente, la prosa engorda.',
      ),
      text(
        'Además, los perdedores tienen paciencia. He seguido 25 votos disidentes de las últimas tres décadas que terminaron convertidos en doctrina. Derechos que hoy damos por obvios, sobre pensiones, sobre familia, sobre la tierra, nacieron en las páginas que nadie citaba. Alguien escribió que no estaba de acuerdo y se fue a almorzar solo.',
      ),
      text(
        'Me preocupa la moda de tratar el desacuerdo como deslealtad. En juntas, en partidos, hasta en edificios se busca el consenso a punta de cansancio, y en las actas se lee “aprobado por todos”. Mentira. Hubo una señora del 402 que dijo que no. Su razón era buena, y cuando se caiga el muro nadie recordará que avisó.',
      ),
      text(
        'Propongo importar la costumbre. Que toda decisión colectiva deje un párrafo para quien perdió, firmado y sin adjetivos. No para darle la razón, sino para tenerla a la mano. Una democracia no se mide por cómo celebra el que gana. Se mide por el tamaño de letra en que guarda al otro.',
      ),
    ],
  },
  {
    id: 3501732,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Un diccionario para el viento',
    summary: 'Los wayuu distinguen al menos ocho. Los parques eólicos midieron uno.',
    hoursAgo: 103,
    authors: ['rosalba-epieyu'],
    tags: ['Columna', 'La Guajira', 'Energía eólica', 'Lenguas'],
    body: [
      text(
        'Trabajo desde hace seis años en un diccionario y voy por el viento. No avanzo. El que viene del noreste y seca la ropa tiene un nombre; el que trae polvo y dolor de cabeza, otro. Hay uno de la madrugada que los pescadores de Cabo de la Vela reconocen por el sonido en la cuerda. Hay uno, Jepirachi, que es suave y tiene buena fama. Llevo ocho y las mayores se ríen de mí.',
      ),
      text(
        'Hace unos meses, un ingeniero me mostró su propio diccionario. Se llama rosa de los vientos y está hecho de números: dirección, velocidad, frecuencia. Era hermoso. Había medido durante tres años desde una torre de 80 metros. “Aquí sopla el mejor viento del continente”, me dijo, emocionado. Yo le pregunté cuál.',
      ),
      text(
        'No cuento esto para burlarme. Necesitamos energía limpia y él hacía bien su trabajo. Pero las turbinas se pusieron en el camino por donde, según las familias, pasan los muertos en los sueños, y nadie lo supo hasta que llegaron las grúas. Vinieron los bloqueos, las demandas, los retrasos. El proyecto perdió dos años por no hacer una pregunta de media hora.',
      ),
      text(
        'La consulta previa se volvió un trámite con lista de asistencia y almuerzo. Se firma, se toma la foto. Una conversación de verdad exige que las dos partes puedan cambiar de idea, y que la comunidad entienda no solo lo que le ofrecen, sino lo que gana el otro. En varias reuniones pedí ese dato. Me dieron una gorra.',
      ),
      text(
        'Al final, aquel ingeniero volvió por su cuenta, sin gorra y con una grabadora. Pasó tres días oyendo a mi tía Remedios. Movió cuatro torres en el plano, unos centenares de metros. Casi no perdió electricidad. Me escribió después para preguntar cómo se deletreaba uno de los nombres. Ya está en el diccionario. En el suyo, digo.',
      ),
    ],
  },
  {
    id: 3501740,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Fórmula médica: caminar, una vez al día',
    summary: 'Si viniera en pastillas, costaría una fortuna y habría tutelas.',
    hoursAgo: 109,
    authors: ['ignacio-belalcua'],
    tags: ['Columna', 'Salud', 'Ejercicio'],
    audio: true,
    related: [3501722],
    body: [
      text(
        'Imagine un medicamento que reduce un 30 por ciento el riesgo de infarto, mejora el azúcar, alivia la depresión leve y retrasa la demencia. Sin receta, sin refrigeración, con un solo efecto adverso conocido: el hambre. Los laboratorios pelearían por la patente. Existe, se llama caminar media hora, y es lo que menos me obedecen mis pacientes.',
      ),
      text(
        'Durante años pensé que era un problema de voluntad. Decía “camine” con el tono de quien dice “sea feliz”. Hasta que una paciente de Soacha, diabética, me contestó con una paciencia que yo no merecía: “Doctor, salgo a las cuatro y vuelvo a las ocho. En mi cuadra no hay luz. ¿A qué hora y por dónde?”.',
      ),
      text(
        'Desde entonces no formulo caminar: formulo un camino. Saco el mapa, busco un parque con luminarias, pregunto si hay una vecina. Anoto en la receta “bajarse dos paraderos antes, los martes y los jueves, con doña Stella”. De los pacientes que salen con ruta y compañía, seis de cada diez siguen al año. De los que salen con un consejo, uno.',
      ),
      text(
        'He aprendido también que la salud queda lejos del hospital. Un andén parejo previene fracturas, un bombillo previene infartos. El secretario de obras de un municipio hace más medicina preventiva que yo, solo que no se lo han dicho y no usa bata.',
      ),
      text(
        'La señora de Soacha bajó su azúcar en cinco meses. La felicité y me corrigió. No había sido ella, me dijo, sino el grupo: ya son 14 mujeres y un señor que va adelante con una linterna. Les pregunté si podía acompañarlas un día. Llegué sin aire a la segunda loma. Doña Stella me formuló volver el jueves.',
      ),
    ],
  },
  {
    id: 3501741,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Mi guerra con el ventilador',
    summary: 'Crónica de un armisticio a 36 grados, con la participación de mi esposa y un destornillador.',
    hoursAgo: 114,
    authors: ['prospero-garcerant'],
    tags: ['Columna', 'Humor', 'Caribe'],
    body: [
      text(
        'En Santa Marta uno no compra un ventilador: lo adopta. El mío se llama Hermenegildo, tiene 22 años y tres velocidades, que son apagado, huracán y “espérate”. La semana pasada empezó a hacer un ruido como de alguien que quiere contar un secreto y no se atreve.',
      ),
      text(
        'Mi esposa, que es partidaria de soluciones, propuso comprar uno nuevo. Yo, que soy partidario de los monólogos, expliqué que las cosas de antes se hacían para durar. Dicho esto, lo desarmé. En el piso de la sala quedaron 41 piezas y una moneda de un peso con la que, supongo, se podía comprar otro ventilador en 1985.',
      ),
      text(
        'Hay una edad en la que el hombre cree que arreglar es lo mismo que entender. Lo volví a armar y sobraron cuatro tornillos. Cualquier persona prudente se habría detenido ahí. Lo prendí. Hermenegildo giró, se elevó ligeramente y avanzó hacia la cocina con una determinación que no le he visto a ningún funcionario.',
      ),
      text(
        'Vino entonces don Aníbal, el técnico del barrio, que tiene un taller sin letrero y un diagnóstico sin anestesia. Lo miró, me miró a mí. “¿Quién le hizo esto?”, preguntó. Cobró 15.000 pesos por la reparación y 5.000 por no contarle a nadie. Lo contó, naturalmente, a mitad de precio.',
      ),
      text(
        'Saco dos lecciones. La primera, que reparar es un arte y que deberíamos pagarlo mejor, antes de que el último que sabe se jubile y quedemos en manos de gente como yo. La segunda, que el matrimonio consiste en que la otra persona recoja los cuatro tornillos, los guarde en un frasco y no diga nada. Por ahora. El frasco está en la mesa. Con fecha.',
      ),
    ],
  },
  {
    id: 3501742,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'No quiero ser mi propia jefa',
    summary: 'Nos vendieron la libertad de emprender. Vino sin vacaciones.',
    hoursAgo: 121,
    authors: ['juana-valentina-cerchar'],
    tags: ['Columna', 'Trabajo', 'Emprendimiento'],
    body: [
      text(
        'Durante dos años fui mi propia jefa y debo decir que era una persona horrible. Me escribía a las once de la noche, me descontaba las gripas, no me dio un solo día de vacaciones. Cuando renuncié, ni siquiera me hizo despedida. Había que ahorrar.',
      ),
      text(
        'Mi generación creció con la palabra “emprender” pegada en la nevera. En el colegio nos hacían vender galletas y a eso lo llamaban liderazgo. Nadie mencionó que ocho de cada diez pequeños negocios cierran antes de cinco años, ni que la mayoría de quienes trabajan por su cuenta en este país lo hace porque no encontró otra cosa.',
      ),
      text(
        'Hay gente que nació para eso y la admiro. Mi amiga Tatiana tiene una fábrica de empaques y brilla cuando habla de cartón. Pero convertir una vocación en una política pública es como resolver el hambre repartiendo recetas. No todo desempleado es un empresario dormido. Algunos somos empleados despiertos.',
      ),
      text(
        'Un buen trabajo es una idea bastante revolucionaria, si se mira bien: alguien le paga a usted todos los meses, aunque llueva; si se enferma, le guardan el puesto; a las seis se apaga el computador y el resto del día es suyo. Costó un siglo conseguirlo. Sería raro que lo cambiáramos por una taza que dice “tú puedes”.',
      ),
      text(
        'Ahora tengo contrato, carné y un jefe que se llama Rodolfo y come pepinos. El primer día me preguntó cuál era mi sueño. Esperaba, creo, que le hablara de mi propia empresa. Le dije que salir a las seis. Se quedó pensando y miró el reloj. Eran las siete y cuarto. Nos fuimos los dos.',
      ),
    ],
  },
  {
    id: 3501743,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Tareas para los papás',
    summary: 'El volcán de bicarbonato lo hizo un ingeniero. Su hijo de ocho años lo miraba.',
    hoursAgo: 128,
    authors: ['elvira-tunjano'],
    tags: ['Columna', 'Educación', 'Familia'],
    audio: true,
    body: [
      text(
        'Me invitaron de jurado a una feria de ciencias en Tunja. Había 40 maquetas preciosas: un acueducto con motor, un corazón que latía, un volcán con sensores. Le pregunté a un niño cómo funcionaba el suyo. Miró hacia la tribuna. Desde allá, un señor con corbata le hizo señas con los dedos: tres, dos, uno.',
      ),
      text(
        'Le di el primer premio a una caja de zapatos. Adentro había un fríjol que no nació, con un letrero torcido: “Lo aogué”. La niña, Sofía, me explicó que le puso agua todos los días porque lo quería mucho. Llevaba un cuaderno con las fechas. El día 9 anotó: “uele feo”. Eso es ciencia, con todo y la falta de ortografía.',
      ),
      text(
        'Varios papás se molestaron. Los entiendo: habían trasnochado. Pero les estamos enseñando a los niños algo muy grave, y es que lo que hacen ellos no basta. Que un trabajo feo y propio vale menos que uno bonito y ajeno. Después nos preguntamos, a los 20 años, por qué copian.',
      ),
      text(
        'También es culpa de nosotros, los maestros. Pedimos cosas que un niño no puede hacer solo, para mañana, con silicona caliente. En 28 años aprendí que la mejor tarea es corta y necesita a un adulto solo para conversar: pregúntele a su abuela cómo se iluminaba la casa. Cuente los pájaros del camino. Traiga una piedra y diga por qué esa.',
      ),
      text(
        'Así que hoy pongo tarea para los papás. Es una sola: siéntese al lado y no toque nada. Si el puente de palitos se cae, déjelo caer. Duele, yo sé. Pregunte “¿y ahora?” y espere. Puede que la respuesta tarde. Lleve un cuaderno y anote las fechas. El fríjol, casi siempre, nace.',
      ),
    ],
  },
  {
    id: 3501744,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Los cónsules, esos desconocidos',
    summary: 'Cinco millones de colombianos viven afuera. Su embajador es quien atiende la ventanilla.',
    hoursAgo: 136,
    authors: ['simon-aristiguieta'],
    tags: ['Columna', 'Migración', 'Consulados'],
    body: [
      text(
        'Nadie hace películas sobre los cónsules. Para los embajadores quedan los salones y las intrigas; para ellos, las fotocopias. Sin embargo, si a usted lo roban en una estación de tren, si se muere un hermano en otro idioma, si nace su hija a nueve mil kilómetros del abuelo, la República de Colombia será una persona detrás de un vidrio. Ojalá una de buen genio.',
      ),
      text(
        'Cerca de cinco millones de compatriotas viven en el exterior. Envían cada año más dinero que el que deja el café. A cambio, hay consulados con un funcionario por cada 40.000 personas, donde conseguir una cita es un deporte de madrugada. En una ciudad del sur de Europa conocí a un señor que viajó seis horas en bus para demostrar que estaba vivo. Llevaba testigo.',
      ),
      text(
        'Los nombramientos tampoco ayudan. Durante décadas, estos puestos han sido el premio de consolación de la política. Hay excepciones magníficas, pero un buen discurso de campaña no enseña a repatriar un cuerpo ni a visitar una cárcel. Existe una carrera diplomática con concursos exigentes. Bastaría con usarla.',
      ),
      text(
        'Lo demás es organización. Consulados móviles que vayan a donde vive la gente y no a donde queda el edificio bonito. Trámites que se terminen por internet, no que empiecen por internet y sigan en una fila. Y un teléfono de emergencia que conteste un ser humano, ojalá despierto.',
      ),
      text(
        'Guardo una tarjeta de una cónsul que conocí en un puerto frío. Por las noches, después de cerrar, enseñaba a leer a marineros del Pacífico. No figuraba en sus funciones. “Es que me firmaban con una equis”, me explicó, “y me daba pena con ellos y con la equis”. No recuerdo el nombre del embajador.',
      ),
    ],
  },
  {
    id: 3501745,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'La mala fama de los murciélagos',
    summary: 'Siembran bosques, comen plagas y polinizan de noche. Les hace falta un buen abogado.',
    hoursAgo: 145,
    authors: ['magdalena-uricochea'],
    tags: ['Columna', 'Biodiversidad', 'Murciélagos'],
    audio: true,
    body: [
      text(
        'Me llamaron de un conjunto residencial de Villavicencio porque había “ratas voladoras” en el techo. Querían saber qué veneno usar. Fui con una linterna y les mostré a las inquilinas: 60 hembras de un murciélago que pesa menos que una moneda, cada una con su cría pegada al pecho. Una vecina dijo “ay”, en otro tono.',
      ),
      text(
        'Colombia tiene más de 200 especies, una de las mayores variedades del planeta. Tres se alimentan de sangre, casi siempre de ganado. Las otras trabajan para nosotros. Una colonia mediana se come en una noche varios kilos de insectos, incluidos los que arruinan el maíz y los que transmiten enfermedades. Otras llevan semillas a potreros donde ningún pájaro se atreve a volar.',
      ),
      text(
        'Buena parte de los árboles que nacen solos en un terreno talado los sembró un murciélago, en pleno vuelo y sin ceremonia. Hay flores que se abren únicamente de noche, blancas y con olor fuerte, porque los esperan a ellos. Si desaparecieran, el bosque tendría una cita y nadie llegaría.',
      ),
      text(
        'Claro que hay que tomar precauciones. Un animal silvestre no se toca, y si muerde se va al médico el mismo día. Pero matarlos es la peor idea: las colonias se dispersan, las sobrevivientes se estresan y aumentan los riesgos. Lo indicado es esperar a que las crías vuelen, tapar las entradas cuando salgan y ofrecerles una casita de madera en el patio.',
      ),
      text(
        'En Villavicencio hicieron eso. El administrador me escribió hace poco: este año fumigaron la mitad que el anterior. Los niños les pusieron nombres y a las seis de la tarde bajan a verlos salir. La señora del “ay” les lleva la cuenta. Dice que anoche faltaba una y que no durmió tranquila hasta que la vio entrar.',
      ),
    ],
  },
  {
    id: 3501746,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Contra la comida que posa',
    summary: 'Me sirvieron un postre con humo. Se enfrió mientras le tomaban fotos a la mesa de al lado.',
    hoursAgo: 152,
    authors: ['consuelo-arbelaiz'],
    tags: ['Columna', 'Restaurantes', 'Gastronomía'],
    related: [3501733],
    audio: true,
    body: [
      text(
        'El mesero me pidió que retirara el codo. No le molestaba a él, sino al plato: venía con una nube de humo que debía caer hacia la derecha. Esperé, admirada. Cuando se despejó, había tres cubitos de algo, una flor y un brochazo morado, como si alguien hubiera limpiado un pincel. Sabía a frío.',
      ),
      text(
        'No soy enemiga de la belleza. Un mango bien cortado es más elegante que muchas esculturas. Lo que me cansa es la comida que mira a la cámara y no a quien la va a comer. Se reconoce fácil: es alta, brilla, y al primer tenedor se derrumba. Ya cumplió. Ya la fotografiaron.',
      ),
      text(
        'Los cocineros jóvenes me cuentan el otro lado. Un plato oscuro, un guiso de los que toman seis horas, no se vende, porque en la pantalla parece barro. Así que esconden el sabor debajo de brotes y pétalos para que alguien lo pida. Una muchacha de Pasto, talentosa, me confesó que había quitado del menú las lentejas de su abuela. “No tenían buen perfil”, dijo. Le pedí que las trajera. Eran una maravilla color charco.',
      ),
      text(
        'Hay un asunto de memoria en todo esto. Los ojos olvidan pronto; la nariz, nunca. De los almuerzos importantes de mi vida no tengo ni una foto. Tengo el olor del comino tostado en la casa de Popayán, el ruido de la olla, una cuchara de palo con un mordisco. Ninguna de esas cosas sale bien a contraluz.',
      ),
      text(
        'Propongo a los restaurantes una mesa sin luz. Una sola, al fondo, para quienes quieran comer cosas feas y buenas. Sopas turbias, hígado, quesos que se desparraman. Yo la reservo desde ya. Lleven a la abuela de Pasto. Y si alguien saca el teléfono, que sea para llamar a su casa a preguntar la receta.',
      ),
    ],
  },
  {
    id: 3501747,
    kind: 'opinion',
    section: 'opinion/columnistas',
    title: 'Los errores que corregimos en voz baja',
    summary:
      'Revisé seis meses de rectificaciones. El error sale en grande; la corrección hay que buscarla con lupa.',
    hoursAgo: 159,
    authors: ['efrain-montezuma'],
    tags: ['Defensor del Lector', 'Periodismo', 'Rectificaciones'],
    body: [
      text(
        'En los últimos seis meses este periódico publicó 118 correcciones. Las leí todas. Confundimos una cordillera, matamos a un poeta que goza de buena salud, le atribuimos a Sogamoso un puente de Duitama, asunto que allá no es menor. Equivocarse es inevitable cuando se escriben 90.000 palabras al día. Lo que sí se puede escoger es cómo se reconoce.',
      ),
      text(
        'Una lectora de Tuluá, contadora, me mandó una tabla. El tamaño promedio de los títulos equivocados era de cuatro centímetros; el de las rectificaciones, de tres milímetros. En la versión digital era peor: 31 notas se habían arreglado sin avisar. “Ustedes le exigen transparencia a todo el mundo”, escribió. No tuve qué contestarle, así que fui a preguntar.',
      ),
      text(
        'En la redacción hubo respuestas honestas. A nadie le gusta firmar un error. Se cree que corregir en público resta credibilidad. Los estudios dicen lo contrario: los lectores confían más en un medio que explica sus fallas que en uno que parece no tenerlas. Lo segundo, al fin y al cabo, es poco verosímil.',
      ),
      text(
        'Desde este mes cambian tres reglas. Toda corrección en la página digital irá al comienzo del texto, con la hora y lo que decía antes. Si el error estuvo en un título, la rectificación llevará título. Y los casos graves se explicarán en esta columna, con el nombre del proceso que falló y no solo el de la persona.',
      ),
      text(
        'Empiezo por casa. En mi columna anterior escribí que el primer defensor del lector de este diario fue nombrado por aclamación. Me llamó su viuda. Fue a las cartas, me dijo, en una partida de tute, y él perdió. Queda corregido, en el mismo tamaño de letra.',
      ),
    ],
  },
]
