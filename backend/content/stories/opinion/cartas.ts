/*
 * Supplies the readers' letters to the newspaper as literal story records, with no logic beyond
 * building their paragraphs. Each paragraph passes through `text` while the module loads, so the
 * finished array is ready as soon as another module imports it. The opinion index spreads this
 * array last, after the editorials and both sets of columns, so the order written here is kept
 * inside the combined list.
 */
import { text } from '../../blocks'
import type { Story } from '../../types'

/**
 * Entries run from newest to oldest by `hoursAgo`, which is an age rather than a date and may be
 * fractional: 0.5 is thirty minutes, 129 is five days and nine hours. Nothing here sorts them, so
 * a new letter has to be put in its place by hand. Ids must not repeat those of the columns, since
 * all of them end up in one list. The first letter names story 3501001 twice, in `related` and at
 * the end of the link inside its HTML paragraph, so change both together. `related` can be left
 * out, as the other three letters do.
 */
export const cartas: Story[] = [
  {
    id: 3501711,
    kind: 'carta',
    section: 'opinion/cartas',
    title: 'El quinto día del dengue',
    summary: 'Una enfermera de Soacha agradece la información y pide algo a los jefes.',
    hoursAgo: 0.5,
    authors: ['dora-ines-castiblanco'],
    tags: ['Cartas', 'Dengue'],
    related: [3501001],
    body: [
      text(
        'Señor director: leí <a href="/salud/sube-la-fiebre-del-dengue-en-14-departamentos-y-los-hospitales-abren-salas-de-hidratacion-3501001">su nota sobre el dengue</a> y la recorté para la cartelera del puesto de salud. Tienen razón en lo del quinto día. A mi consulta llegan personas que se sintieron mejor, volvieron al trabajo y terminaron en una ambulancia.',
      ),
      text(
        'Falta una cosa por decir, y es para los empleadores. Muchos pacientes no guardan reposo porque les descuentan el día o les piden un papel que cuesta medio jornal en pasajes. Una semana de paciencia del jefe también es un tratamiento. Y sale más barata que el suero.',
      ),
    ],
  },
  {
    id: 3501712,
    kind: 'carta',
    section: 'opinion/cartas',
    title: 'Se les olvidó el crucigrama difícil',
    summary: 'Un lector de Bucaramanga protesta con argumentos y un sinónimo de siete letras.',
    hoursAgo: 55,
    authors: ['octavio-rincones'],
    tags: ['Cartas', 'Crucigrama'],
    body: [
      text(
        'Señor director: llevo 46 años resolviendo su crucigrama con esfero, que es como se hacen las cosas serias. Desde hace unas semanas lo termino antes de que se enfríe el café. O me volví muy inteligente, hipótesis que mi esposa descarta, o ustedes lo están poniendo fácil.',
      ),
      text(
        'No nos quiten la dificultad. A cierta edad, el día trae pocos problemas que uno pueda resolver completos. Queda de usted, atento y algo molesto (siete letras: “mohíno” tiene seis, busquen otra).',
      ),
    ],
  },
  {
    id: 3501713,
    kind: 'carta',
    section: 'opinion/cartas',
    title: 'También se estudia de noche',
    summary: 'Un estudiante de Manizales pide que las bibliotecas universitarias no cierren a las ocho.',
    hoursAgo: 81,
    authors: ['mateo-lizcanor'],
    tags: ['Cartas', 'Universidad'],
    body: [
      text(
        'Señor director: trabajo hasta las seis y estudio ingeniería por la noche, como la mitad de mi salón. La biblioteca de la universidad cierra a las ocho. Nos queda una cafetería con música, donde es más fácil aprender una canción que una integral.',
      ),
      text(
        'Hicimos la cuenta: abrir una sala hasta la medianoche, con un vigilante y un monitor, costaría al semestre menos que las materas nuevas de la entrada. Las materas están muy bonitas. Pero ellas no tienen parcial.',
      ),
    ],
  },
  {
    id: 3501714,
    kind: 'carta',
    section: 'opinion/cartas',
    title: 'Gracias al conductor de la ruta 14',
    summary: 'Una historia pequeña de paciencia en hora pico.',
    hoursAgo: 129,
    authors: ['octavio-rincones'],
    tags: ['Cartas', 'Convivencia'],
    body: [
      text(
        'Señor director: los periódicos publican lo que sale mal, y hacen bien. Permítame contarle algo que salió bien. Hace unos días me demoré en subir al bus porque la rodilla no me obedecía. Nadie pitó. El conductor apagó el motor, bajó, me dio el brazo y me dijo: “Tranquilo, que sin usted no arrancamos”.',
      ),
      text(
        'No alcancé a preguntarle el nombre. Si lee esta carta, que sepa que llegué a tiempo a la terapia y que la rodilla va mejor. Y que en todo el bus, durante un rato, la gente se habló.',
      ),
    ],
  },
]
