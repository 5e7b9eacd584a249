/*
 * Supplies the data-journalism articles as a typed constant, with each body written as an ordered
 * sequence of blocks. The text, heading and note helpers run while the module loads, so importers
 * receive finished story objects and there is nothing to call or initialise. A story's metadata,
 * its picture and its body sit in one literal, and the same figures recur across them. For that
 * reason a changed number usually has to be followed through title, summary, picture and prose.
 * Importers share the same array instance, so changing it in place would be visible to the others.
 */
import { heading, note, text } from '../blocks'
import type { Story } from '../types'

/**
 * The Story[] annotation checks the field names and shapes, but not whether the figures agree.
 * Chart values are positional: their order must match the caption and alt text. In 3500701 the
 * nine values pair with nine departments, so 96 is Vaupés and 24 is Quindío; reordering one list
 * alone mislabels the bars. In 3500703 the four values must add up to the town halls asked: 412 +
 * 287 + 231 + 173 = 1103. The last value also drives the prose, where 173 complaints minus 96 late
 * answers leaves 77. The related ids refer to stories outside this array, so check them when
 * renumbering.
 */
export const datosStories: Story[] = [
  {
    id: 3500701,
    kind: 'article',
    section: 'datos',
    title: '¿A cuántos minutos queda la escuela? El mapa de un país que camina para estudiar',
    summary:
      'Calculamos el trayecto de 8,1 millones de estudiantes. En siete departamentos, más de la mitad de los niños del campo tarda más de una hora.',
    hoursAgo: 26,
    authors: ['nicolas-arzuaga'],
    tags: ['Educación', 'Datos', 'Campo'],
    picture: {
      scene: 'chart-bars',
      mood: 'day',
      variant: 1,
      values: [96, 88, 81, 74, 69, 52, 41, 33, 24],
      alt: 'Gráfico de barras con los minutos de viaje a la escuela por departamento, de 96 a 24',
      caption:
        'Minutos de ida en zonas rurales: Vaupés, Chocó, Guainía, Vichada, Amazonas, Cauca, Santander, Valle y Quindío.',
    },
    audio: true,
    related: [3500312, 3500011, 3500209],
    body: [
      text(
        'Un niño del campo en Colombia tarda en promedio 47 minutos en llegar a la escuela. Uno de ciudad, 19. La diferencia parece moderada hasta que se mira por departamentos: en el Quindío rural el viaje es de 24 minutos; en Vaupés, de 96. Ida y vuelta, son más de tres horas diarias, casi tanto como dura la clase.',
      ),
      text(
        'Para llegar a estas cifras ubicamos las 41.600 sedes oficiales y calculamos el camino más corto desde cada grupo de viviendas. Tuvimos en cuenta la pendiente, el tipo de vía y, en los lugares sin carretera, la velocidad de una lancha o de una persona de nueve años. A esta última la medimos: 3,4 kilómetros por hora en terreno plano, sin contar las paradas a mirar cosas.',
      ),
      text(
        'La distancia explica una parte importante del abandono. Por cada diez minutos adicionales de recorrido, la probabilidad de dejar el colegio antes de noveno aumenta un 6 por ciento. El salto más grande no está en primaria, que suele quedar cerca, sino al pasar a sexto: en 380 municipios el bachillerato está solo en la cabecera.',
      ),
      heading('Lo que acorta el camino'),
      text(
        'Comparamos también las soluciones. Una bicicleta reduce el viaje a la mitad donde el terreno lo permite y cuesta unos 650.000 pesos. El bus escolar ahorra más tiempo, pero vale 1,9 millones por alumno al año. Abrir un salón de bachillerato en una escuela de vereda, con dos maestros itinerantes, cuesta 1,4 millones y tiene el menor abandono de los tres.',
      ),
      text(
        'En Boyacá se abrieron 61 de esos salones en cuatro años. El trayecto medio de los estudiantes de sexto bajó de 71 a 29 minutos, y los matriculados crecieron un 18 por ciento. Entre los nuevos, contó una rectora de Chita, había cuatro muchachas de 16 años que llevaban tres en la casa “esperando a que les quedara más cerca”.',
      ),
      text(
        'El mapa completo permite buscar cada municipio. Lo revisaron seis maestros rurales antes de publicarlo. Corrigieron 212 caminos que en las bases de datos existían y que se había llevado el río, y añadieron 35 atajos que solo conocían los alumnos.',
      ),
      note(
        'Cómo lo hicimos',
        'Datos públicos de matrícula, sedes y vías, y un modelo del terreno con celdas de <b>90 metros</b>. No incluye colegios privados. El tiempo real puede variar con la lluvia. Las tablas y el código están a disposición de quien quiera repetir el cálculo.',
      ),
    ],
  },
  {
    id: 3500702,
    kind: 'article',
    section: 'datos',
    title: 'En 214 municipios ya hay más abuelos que niños',
    summary:
      'Hace veinte años eran once. El envejecimiento llegó antes de lo previsto y no empezó por las grandes ciudades.',
    hoursAgo: 82,
    authors: ['nicolas-arzuaga', 'adriana-fonnegra'],
    tags: ['Población', 'Envejecimiento', 'Datos'],
    picture: {
      scene: 'chart-line',
      mood: 'dawn',
      variant: 3,
      values: [11, 16, 24, 35, 51, 72, 98, 131, 170, 214],
      alt: 'Gráfico de línea que sube de 11 a 214 municipios en veinte años',
      caption: 'Municipios con más habitantes mayores de 60 años que menores de 15.',
    },
    audio: true,
    related: [3500408, 3500005, 3500304],
    body: [
      text(
        'En la escuela de una vereda de Tasco, Boyacá, hay siete niños, y en el programa de gimnasia para mayores, 64 inscritos. El profesor es el mismo. Tasco es uno de los 214 municipios donde los habitantes de más de 60 años superan ya en número a los menores de 15, según las proyecciones de población que analizó esta unidad. Hace dos décadas eran once.',
      ),
      text(
        'El fenómeno avanza más rápido de lo esperado. El país tiene hoy 1,1 hijos por mujer, la mitad que al comienzo del siglo. El año pasado nacieron 445.000 niños, la cifra más baja desde que hay registros confiables. Si la tendencia continúa, el grupo de mayores superará al de niños en todo el territorio dentro de seis años.',
      ),
      text(
        'No comenzó en Bogotá ni en Medellín, sino en pueblos pequeños de Boyacá, Santander, Caldas y Antioquia. De allí se van los jóvenes y allí se quedan, o regresan, los padres. En el otro extremo están La Guajira, Vichada y Chocó, donde por cada persona mayor hay todavía cuatro niños.',
      ),
      text(
        'Los presupuestos no se han enterado. En los 214 municipios, el gasto en programas para mayores es la novena parte del que se destina a colegios, y la capacidad de muchos salones va sobrando. Sonsón transformó tres sedes cerradas en centros de día. En una conservaron los pupitres pequeños, porque a los asistentes les dio risa y pidieron que no los quitaran.',
      ),
      text(
        'Los economistas ven un desafío para las pensiones y la salud, y también una oportunidad que dura poco. “Hoy tenemos el mayor número de personas en edad de trabajar de toda nuestra historia. Esa ventana se cierra en unos quince años”, explica la demógrafa Hilda Piraquive. Aprovecharla depende del empleo formal, que ronda el 44 por ciento.',
      ),
      text(
        'Mientras tanto, el profesor de Tasco fusionó sus dos cursos los viernes. Los niños enseñan a usar el teléfono y los mayores, a trenzar fique. En el último informe a la Secretaría, donde pedían el promedio de edad del grupo, escribió con honestidad: 54 años. El sistema se lo devolvió por error.',
      ),
    ],
  },
  {
    id: 3500703,
    kind: 'article',
    section: 'datos',
    title: 'Preguntamos lo mismo a 1.103 alcaldías: solo 412 contestaron a tiempo',
    summary:
      'La pregunta era sencilla: cuántos empleados tienen. Un municipio respondió en 38 minutos y otro nos pidió “no insistir”.',
    hoursAgo: 160,
    authors: ['nicolas-arzuaga', 'mariela-oquendo'],
    tags: ['Transparencia', 'Alcaldías', 'Datos'],
    picture: {
      scene: 'chart-bars',
      mood: 'dusk',
      variant: 2,
      values: [412, 287, 231, 173],
      alt: 'Gráfico de barras con el resultado de las solicitudes: 412, 287, 231 y 173',
      caption: 'A tiempo, tarde, incompletas y sin respuesta.',
    },
    related: [3500006, 3500007, 3500601],
    body: [
      text(
        'La ley da diez días hábiles para responder una solicitud de información. Enviamos la misma, de dos renglones, a las 1.103 alcaldías del país: “¿Cuántas personas trabajan hoy para el municipio? ¿Cuántas de ellas por contrato de prestación de servicios?”. Cuatrocientas doce contestaron a tiempo. Otras 287 lo hicieron tarde, 231 enviaron algo incompleto y 173 no dijeron nada.',
      ),
      text(
        'La respuesta más rápida llegó de Paipa, Boyacá, en 38 minutos, con saludo y tabla adjunta. La firmaba Norberto Suesca, auxiliar de archivo, quien explicó luego su método: “Es que esa pregunta ya me la habían hecho y la guardé”. La más lenta tardó 94 días. Una alcaldía nos pidió “respetuosamente no insistir” y otra respondió con la receta de un sancocho, enviada, según aclararon más tarde, por equivocación.',
      ),
      text(
        'El tamaño no explica el resultado. Entre los cien municipios más pobres cumplió el 39 por ciento, apenas dos puntos por encima de los cien más ricos. Lo que sí influye es tener una persona encargada: donde existe, aunque sea de medio tiempo, la probabilidad de una respuesta completa se triplica.',
      ),
      text(
        'Las cifras que recibimos confirman lo que muchos sospechaban. Por cada empleado de planta hay 2,6 contratistas, y en 88 municipios pasan de ocho. Esas personas no tienen vacaciones ni continuidad. En época electoral su número crece en promedio un 17 por ciento y a los cuatro meses vuelve a bajar.',
      ),
      text(
        'Presentamos 173 quejas por los silencios. Con la amenaza de una sanción aparecieron 96 respuestas en dos semanas. Las 77 alcaldías restantes están en una lista que actualizaremos cada mes. Figura también la entidad que debe vigilar que las demás contesten: tardó 23 días hábiles en confirmar que había recibido nuestra carta.',
      ),
      note(
        'Pregunte usted también',
        'Cualquier persona puede pedir información pública sin explicar para qué. Escriba qué quiere saber, ponga un correo y guarde el número de radicado. Son <b>diez días hábiles</b> para documentos e información. Si no le contestan, acuda a la Personería de su municipio.',
      ),
    ],
  },
]
