import type { FaqItem } from './parseFaqItems'

/** What readers ask before they vote. The newsroom can publish other questions. */
export const electionFaqDefaultItems: readonly FaqItem[] = [
  {
    question: '¿Qué se vota en 2026?',
    answerHtml:
      '<p>Colombia renueva dos ramas del poder público: el <strong>Congreso</strong>, que hace las leyes, y la <strong>Presidencia</strong>, que encabeza el Ejecutivo.</p>',
  },
  {
    question: '¿Cuáles son las fechas de elecciones en Colombia 2026?',
    answerHtml:
      '<ul><li><strong>8 de marzo:</strong> Congreso (Senado y Cámara de Representantes) y consultas de los partidos. El tarjetón de las consultas se pide en la mesa.</li><li><strong>31 de mayo:</strong> primera vuelta presidencial.</li><li><strong>21 de junio:</strong> segunda vuelta, solo si nadie gana en la primera.</li></ul>',
  },
  {
    question: '¿Cuándo se posesionan los elegidos?',
    answerHtml:
      '<p><strong>Congreso:</strong> 20 de julio de 2026.<br><strong>Presidencia:</strong> 7 de agosto de 2026.</p>',
  },
  {
    question: '¿Cómo sé dónde me toca votar?',
    answerHtml:
      '<p>Desde febrero puedes consultar tu puesto de votación en la <a href="https://www.registraduria.gov.co">página de la Registraduría</a> o en su aplicación de puestos de votación. <em>Solo necesitas el número de tu cédula.</em></p>',
  },
  {
    question: '¿Cómo sé si soy jurado de votación?',
    answerHtml:
      '<p>La Registraduría publica las listas días antes de cada elección. Ser jurado es un <strong>deber legal</strong>.</p><p>Quien no se presente sin una justificación se expone a una <strong>multa</strong> o, si es servidor público, a la <strong>destitución</strong>.</p>',
  },
  {
    question: '¿Qué beneficios tengo por votar?',
    answerHtml:
      '<p>Con el certificado electoral obtienes, entre otros:</p><ul><li>Media jornada de descanso remunerado.</li><li>10 % de descuento en el pasaporte y en el duplicado de la cédula.</li><li>10 % de descuento en la matrícula de las universidades públicas.</li></ul>',
  },
  {
    question: '¿Cuáles son los delitos electorales?',
    answerHtml:
      '<p>La ley castiga las conductas que atentan contra la democracia. Las más comunes son:</p><ul><li><strong>Corrupción al sufragante:</strong> pagar u ofrecer algo a cambio del voto.</li><li><strong>Constreñimiento al sufragante:</strong> presionar a alguien para que vote de cierta manera.</li><li><strong>Trashumancia:</strong> inscribir la cédula donde no se vive.</li><li><strong>Fraude al sufragante:</strong> engañar a alguien para que vote por otra opción.</li><li><strong>Voto fraudulento:</strong> votar más de una vez o en lugar de otra persona.</li></ul>',
  },
  {
    question: '¿Dónde denuncia un delito electoral?',
    answerHtml:
      '<p>En la <strong>Unidad de Recepción Inmediata para la Transparencia Electoral (Uriel)</strong>.<br>Reciben denuncias en la <a href="https://www.mininterior.gov.co">página del Ministerio del Interior</a> y en las líneas telefónicas que allí se publican.</p>',
  },
  {
    question: '¿Cómo se cuentan los votos? (Escrutinio vs. Preconteo)',
    answerHtml:
      '<p>El <strong>preconteo</strong> es la información rápida de la noche electoral y no tiene valor legal. El <strong>escrutinio</strong> es el conteo oficial: jueces y notarios revisan las actas firmadas de cada mesa y declaran los resultados.</p>',
  },
  {
    question: '¿Qué es el Formulario E-14?',
    answerHtml:
      '<p>Es el acta en la que los jurados escriben el resultado de cada mesa. Cualquier ciudadano puede consultarla en la página de la Registraduría.</p>',
  },
  {
    question: '¿Se puede votar con la cédula digital?',
    answerHtml:
      '<p>Sí. Sirven la cédula física y la digital. No se puede votar con la contraseña del trámite ni con una denuncia por pérdida.</p>',
  },
  {
    question: '¿Qué pasa si gana el voto en blanco?',
    answerHtml:
      '<p>Si obtiene la mayoría absoluta de los votos válidos, la elección se repite una sola vez y con otros candidatos.</p>',
  },
  {
    question: '¿A qué hora abren y cierran las urnas?',
    answerHtml:
      '<p>De 8:00 a. m. a 4:00 p. m. Quien a esa hora no haya entregado su cédula al jurado ya no puede votar.</p>',
  },
]
