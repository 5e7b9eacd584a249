import type { SitePage, SiteRequest } from '../SitePage'

interface Information {
  title: string
  /** HTML paragraphs. */
  text: string
}

const terms = `<p>Kovarelo es un diario de demostración: sus noticias, empresas y personajes son inventados. Puedes leerlo, compartirlo y probarlo con libertad.</p>
<h2>Tu cuenta</h2><p>La cuenta es personal. Si sospechas que alguien más la usa, cambia la contraseña: eso cierra tu sesión en todos los dispositivos.</p>
<h2>Los contenidos</h2><p>Textos e ilustraciones pertenecen al diario. Puedes citar fragmentos si mencionas la fuente y enlazas el artículo original.</p>
<h2>Cambios</h2><p>Si estas condiciones cambian, lo avisaremos en la portada con quince días de anticipación.</p>`

const privacy = `<p>Guardamos lo necesario para que la aplicación funcione: tu correo, tus temas y los artículos que decidas conservar. No vendemos esos datos.</p>
<h2>Qué puedes pedir</h2><p>Una copia de tus datos, su corrección o su eliminación. Respondemos en diez días hábiles.</p>
<h2>Medición</h2><p>Contamos lecturas de forma agregada para saber qué interesa.</p>`

const help = `<h2>No puedo ingresar a mi cuenta</h2><p>Revisa que el correo esté bien escrito. Si el problema es la contraseña, toca “Restablecer contraseña” al <a href="/login">ingresar</a> y te enviamos un enlace para elegir otra.</p>
<h2>No me llegan los boletines</h2><p>Mira en la carpeta de correo no deseado y comprueba en <a href="/boletines">Boletines</a> a cuáles estás suscrito.</p>
<h2>Mis datos cambiaron</h2><p>Corrige tu nombre, tu teléfono o tu documento en <a href="/zona-usuario/mis-datos">Mis datos</a>.</p>
<h2>Tengo un código de suscripción</h2><p>Escríbelo en <a href="/zona-usuario/activar">Activar mi suscripción</a>. Sirve una sola vez.</p>
<h2>No se oye el audio</h2><p>Sube el volumen multimedia y comprueba que el modo silencio esté apagado.</p>
<h2>Encontré un error en un artículo</h2><p>En el menú de cada artículo está “Reportar error”. Lo lee la redacción el mismo día.</p>
<h2>Quiero hablar con alguien</h2><p>Escribe a <a href="mailto:ayuda@kovarelo.example">ayuda@kovarelo.example</a> o visita nuestro <a href="https://ayuda.kovarelo.example/" target="_blank" rel="noopener">centro de ayuda</a>.</p>
<p class="note">¿Otra duda? Quizá esté entre las <a href="/preguntas-frecuentes">preguntas frecuentes</a>.</p>`

const questions = `<h2>¿Puedo leer sin conexión?</h2><p>Sí: lo último que abriste queda guardado en tu dispositivo, y también los artículos que guardes.</p>
<h2>¿Cómo cambio mis temas?</h2><p>En “Mis Noticias”, toca “Elegir temas” o, si ya elegiste, el recuadro que está sobre las noticias.</p>
<h2>¿Puedo escuchar los artículos?</h2><p>Busca el ícono de los audífonos. También puedes armar una lista y oírla de corrido.</p>
<h2>¿Cómo agrando la letra?</h2><p>En Preferencias, toca “Tamaño de letra / Legibilidad”. Cada artículo tiene además su propio botón.</p>
<h2>¿Dónde está el periódico de papel?</h2><p>La <a href="/zona-usuario/version-impresa">versión impresa</a> trae la edición de hoy, página por página.</p>
<h2>¿Quién puede comentar?</h2><p>Quien haya ingresado con su cuenta. Retiramos los comentarios con insultos o datos de otras personas.</p>
<p class="note">¿No está tu pregunta? Pasa por la <a href="/ayuda">ayuda</a>.</p>`

/** By path. The app has no screen for any of them, so they are served with or without its flag. */
const pages: Record<string, Information> = {
  'terminos-y-condiciones': { title: 'Términos y condiciones', text: terms },
  'politica-de-privacidad': { title: 'Política de tratamiento de datos', text: privacy },
  'politica-de-cookies': {
    title: 'Política de cookies',
    text: '<p>Usamos cookies para recordar tu sesión, tu consentimiento y si ya abriste Kovarelo en este navegador. Ninguna sigue tus pasos fuera de este sitio.</p>',
  },
  'autorizacion-de-datos': {
    title: 'Autorización de tratamiento de datos',
    text: '<p>Al crear tu cuenta autorizas al diario a usar tu correo para enviarte los boletines que elijas y los avisos sobre tu suscripción. Puedes retirar la autorización cuando quieras.</p>',
  },
  'linea-etica': {
    title: 'Línea ética',
    text: '<p>Si conoces una conducta contraria a nuestro manual de periodismo, cuéntala aquí. El reporte puede ser anónimo y lo lee la defensora del lector, no el área señalada.</p><p><a class="button" href="mailto:linea.etica@kovarelo.example">Escribir a la línea ética</a></p>',
  },
  confianza: {
    title: 'Cómo trabajamos',
    text: '<p>Cada artículo lleva firma, fecha y, cuando se corrige, una explicación de lo que cambió. Separamos la información de la opinión y la publicidad de ambas.</p><h2>Etiquetas</h2><p><b>Noticia:</b> hechos verificados por la redacción. <b>Análisis:</b> explicación de un experto. <b>Opinión:</b> el punto de vista de quien firma.</p>',
  },
  ayuda: { title: 'Ayuda', text: help },
  'preguntas-frecuentes': { title: 'Preguntas frecuentes', text: questions },
  condolencias: {
    title: 'Condolencias',
    text: '<p class="lead">Quienes se fueron, y quienes los recuerdan.</p><h2>Rosalba Inventada de Muestra</h2><p>Sus hijos y nietos agradecen la compañía de vecinos y amigos. La misa será el sábado a las 10 a. m.</p><h2>Don Anselmo Ficticio</h2><p>El club de ajedrez del parque deja hoy una silla vacía y una partida en tablas.</p><h2>Publicar un aviso</h2><p>Escribe a <a href="mailto:avisos@kovarelo.example">avisos@kovarelo.example</a> antes de las 4 p. m.</p>',
  },
  edictos: {
    title: 'Edictos',
    text: '<p>Los edictos se publican los domingos y quedan disponibles durante un año.</p><h2>Notaría de Muestra</h2><p>Se cita a quienes crean tener derecho a la sucesión de un reloj de péndulo y tres sillas. Diez días hábiles.</p><h2>Juzgado de Ejemplo</h2><p>Se emplaza a los dueños de un lote sin cerca en la vereda El Ejemplo.</p>',
  },
  'edictos-y-avisos-legales': {
    title: 'Edictos y avisos legales',
    text: '<p>Consulta aquí los avisos de notarías, juzgados y empresas.</p><h2>Cooperativa La Muestra</h2><p>Convoca a su asamblea anual el último domingo del mes, a las 9 a. m. Habrá desayuno.</p><h2>Licitación</h2><p>Se reciben propuestas para pintar la estación de bomberos. Rojo.</p>',
  },
  app: {
    title: 'La aplicación',
    text: '<p>Kovarelo está hecho para leer con calma: sin ruido, también sin conexión.</p>',
  },
}

const voting = 'politica/elecciones-colombia-2026'
const votingPages: Record<string, Information> = {
  [`${voting}/puesto-de-votacion`]: {
    title: '¿Dónde me toca votar?',
    text: '<p>En el puesto donde inscribiste tu cédula la última vez. Consúltalo con tu número de documento en la página de la autoridad electoral, o pregunta en cualquier oficina de registro.</p><h2>El día de la votación</h2><p>Las mesas abren a las 8 a. m. y cierran a las 4 p. m. Quien a esa hora no haya entregado su cédula al jurado ya no puede votar.</p>',
  },
  [`${voting}/documentos`]: {
    title: '¿Qué documento debo llevar?',
    text: '<p>La cédula de ciudadanía, en papel o digital. No sirven la contraseña, el pasaporte ni la licencia de conducción.</p>',
  },
  [`${voting}/jurados`]: {
    title: '¿Soy jurado de votación?',
    text: '<p>La lista se publica un mes antes. Si te escogieron, tendrás una capacitación corta y un día compensatorio de descanso.</p>',
  },
}

const login: Information = { title: 'Ingresar', text: '<p>Abre la aplicación para ingresar a tu cuenta.</p>' }

export function isInformationPath(path: string): boolean {
  return Object.hasOwn(pages, trimmed(path))
}

export function informationPage({ path }: SiteRequest): SitePage | undefined {
  const key = trimmed(path)
  const found = key === 'login' ? login : [pages, votingPages].find((each) => Object.hasOwn(each, key))?.[key]
  return found && { title: found.title, body: `<h1>${found.title}</h1>${found.text}`, greets: true }
}

function trimmed(path: string): string {
  return path.replace(/^\/|\/$/g, '')
}
