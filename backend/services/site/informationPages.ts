import type { SitePage, SiteRequest } from './SitePage'

interface Information {
  title: string
  /** HTML paragraphs. */
  text: string
}

const terms = `<p>Kovarelo es un diario de demostración: sus noticias, empresas y personajes son inventados. Puedes leerlo, compartirlo y probarlo con libertad.</p>
<h2>Tu cuenta</h2><p>La cuenta es personal. Si sospechas que alguien más la usa, cambia la contraseña y cierra las sesiones abiertas desde tu perfil.</p>
<h2>Los contenidos</h2><p>Textos e ilustraciones pertenecen al diario. Puedes citar fragmentos si mencionas la fuente y enlazas la nota original.</p>
<h2>Cambios</h2><p>Si estas condiciones cambian, lo avisaremos en la portada con quince días de anticipación.</p>`

const privacy = `<p>Guardamos lo necesario para que la aplicación funcione: tu correo, tus temas y los artículos que decidas conservar. No vendemos esos datos.</p>
<h2>Qué puedes pedir</h2><p>Una copia de tus datos, su corrección o su eliminación. Respondemos en diez días hábiles.</p>
<h2>Medición</h2><p>Contamos lecturas de forma agregada para saber qué interesa. Puedes desactivarlo en los ajustes.</p>`

/** By path. The app has no screen for any of them, so they are served with or without its flag. */
const pages: Record<string, Information> = {
  'terminos-y-condiciones': { title: 'Términos y condiciones', text: terms },
  'politica-de-privacidad': { title: 'Política de privacidad', text: privacy },
  'politica-de-cookies': {
    title: 'Política de cookies',
    text: '<p>Usamos tres cookies: una recuerda tu sesión, otra tu consentimiento y la tercera el tamaño de letra. Ninguna sigue tus pasos fuera de este sitio.</p>',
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
    text: '<p>Cada nota lleva firma, fecha y, cuando se corrige, una explicación de lo que cambió. Separamos la información de la opinión y la publicidad de ambas.</p><h2>Etiquetas</h2><p><b>Noticia:</b> hechos verificados por la redacción. <b>Análisis:</b> explicación de un experto. <b>Opinión:</b> el punto de vista de quien firma.</p>',
  },
  ayuda: {
    title: 'Ayuda',
    text: '<h2>No puedo entrar a mi cuenta</h2><p>Revisa que el correo esté bien escrito y pide una contraseña nueva desde la pantalla de ingreso.</p><h2>No se oye el audio</h2><p>Sube el volumen multimedia y comprueba que el modo silencio esté apagado.</p><h2>Quiero hablar con alguien</h2><p>Escribe a <a href="mailto:ayuda@kovarelo.example">ayuda@kovarelo.example</a> o visita nuestro <a href="https://ayuda.kovarelo.example/" target="_blank" rel="noopener">centro de ayuda</a>.</p>',
  },
  'preguntas-frecuentes': {
    title: 'Preguntas frecuentes',
    text: '<h2>¿Puedo leer sin conexión?</h2><p>Sí: lo último que abriste queda guardado en el teléfono.</p><h2>¿Cómo cambio mis temas?</h2><p>En «Mis Noticias», toca «Configurar» y elige los que quieras.</p><h2>¿Puedo escuchar los artículos?</h2><p>Busca el ícono de los audífonos. También puedes armar una lista y oírla de corrido.</p>',
  },
  boletines: {
    title: 'Boletines',
    text: '<p class="lead">Lo importante, en tu correo y a tu hora.</p><h2>Con el primer tinto</h2><p>Cinco noticias para empezar el día. De lunes a viernes, 6 a. m.</p><h2>Bolsillo sano</h2><p>Finanzas personales sin jerga. Martes.</p><h2>Fin de semana</h2><p>Una crónica, una receta y un paseo. Viernes por la tarde.</p>',
  },
  podcast: {
    title: 'Pódcast',
    text: '<p class="lead">Historias para oír en el bus, en la cocina o en la fila del banco.</p><h2>El hecho del día</h2><p>Una noticia, explicada en diez minutos por quien la cubrió.</p><h2>Voces del río</h2><p>Seis viajes por el Magdalena con la gente que vive en sus orillas.</p>',
  },
  'contenidos-exclusivos': {
    title: 'Contenidos exclusivos',
    text: '<p>Las investigaciones, los archivos de caricaturas y las charlas con la redacción están abiertos para los suscriptores.</p>',
  },
  revistas: {
    title: 'Revistas',
    text: '<p>Tres revistas al mes, completas y con su diseño original.</p><h2>Alzada</h2><p>Caminatas, oficios y paisajes.</p><h2>Mesa Larga</h2><p>Cocina de todas las regiones.</p>',
  },
  play: {
    title: 'KV Play',
    text: '<p class="lead">Documentales cortos y entrevistas de la casa.</p><h2>La última chiva</h2><p>Un conductor, cuatro veredas y cuarenta años de carretera. 18 min.</p><h2>Cómo suena un páramo</h2><p>Grabado con micrófonos a prueba de frío. 9 min.</p>',
  },
  hallazgos: {
    title: 'Hallazgos',
    text: '<p>Lo que nuestros lectores encontraron esta semana: un mapa de 1921 en una notaría de Mompox, una orquídea en un semáforo y una llave que abre tres puertas distintas.</p>',
  },
  condolencias: {
    title: 'Condolencias',
    text: '<p>Para publicar un aviso, escribe a <a href="mailto:avisos@kovarelo.example">avisos@kovarelo.example</a> antes de las 4 p. m.</p>',
  },
  edictos: {
    title: 'Edictos',
    text: '<p>Los edictos se publican los domingos y quedan disponibles durante un año.</p><p>No hay edictos nuevos hoy.</p>',
  },
  'edictos-y-avisos-legales': {
    title: 'Edictos y avisos legales',
    text: '<p>Consulta aquí los avisos de notarías, juzgados y empresas.</p><p>No hay avisos nuevos hoy.</p>',
  },
  horoscopo: {
    title: 'Horóscopo',
    text: '<p><b>Aries.</b> Contesta ese correo antes de que se conteste solo.</p><p><b>Tauro.</b> Buen día para no comprar nada.</p><p><b>Géminis.</b> Dos invitaciones a la misma hora: escoge la que tiene sancocho.</p><p><b>Cáncer.</b> Llama a tu mamá.</p><p><b>Leo.</b> Hoy te creen. Aprovecha con prudencia.</p><p><b>Virgo.</b> El cajón puede esperar.</p><p><b>Libra.</b> Decide rápido: las dos opciones son buenas.</p><p><b>Escorpio.</b> Guarda el secreto una semana más.</p><p><b>Sagitario.</b> Lleva paraguas.</p><p><b>Capricornio.</b> Sal a tiempo; el mundo sigue ahí mañana.</p><p><b>Acuario.</b> Esa idea rara funciona. Escríbela.</p><p><b>Piscis.</b> Duerme.</p>',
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
    text: '<p>En el puesto donde inscribiste tu cédula la última vez. Consúltalo con tu número de documento en la página de la autoridad electoral, o pregunta en cualquier oficina de registro.</p><h2>El día de la votación</h2><p>Las mesas abren a las 8 a. m. y cierran a las 4 p. m. Quien esté en la fila a esa hora alcanza a votar.</p>',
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

/** The app has screens of its own at these addresses; only its web views open the site's. */
const accountPages: Record<string, Information> = {
  'zona-usuario/mis-datos': {
    title: 'Mis datos',
    text: '<p>Aquí podrás revisar y corregir los datos de tu cuenta.</p>',
  },
  'zona-usuario/configurar-mis-datos': {
    title: 'Configurar mis datos',
    text: '<p>Elige qué datos quieres compartir con el diario y para qué.</p>',
  },
  'zona-usuario/activar': {
    title: 'Activar mi suscripción',
    text: '<p>Escribe el código que llegó a tu correo.</p><p><input aria-label="Código" inputmode="numeric"></p>',
  },
  'zona-usuario/recarga': { title: 'Listo', text: '<p>Tu suscripción quedó activa.</p>' },
  'zona-usuario/boletines': pages.boletines as Information,
  'zona-usuario/version-impresa': {
    title: 'Versión impresa',
    text: '<p>La edición de hoy, página por página, como salió de la rotativa.</p><p><a class="button" href="/files/documentos/edicion-de-hoy.pdf">Abrir la edición</a></p>',
  },
  blogs: {
    title: 'Blogs',
    text: '<p class="lead">Lo que escriben nuestros lectores expertos.</p><h2>Aves de ventana</h2><p>Qué pájaro es ese que canta a las cinco.</p><h2>Letra menuda</h2><p>Contratos, facturas y garantías, explicados por una abogada con paciencia.</p>',
  },
  login: { title: 'Ingresar', text: '<p>Abre la aplicación para ingresar a tu cuenta.</p>' },
}

export function isInformationPath(path: string): boolean {
  return Object.hasOwn(pages, trimmed(path))
}

export function informationPage({ path }: SiteRequest): SitePage | undefined {
  const key = trimmed(path)
  const found = [pages, accountPages, votingPages].find((each) => Object.hasOwn(each, key))?.[key]
  return found && { title: found.title, body: `<h1>${found.title}</h1>${found.text}` }
}

function trimmed(path: string): string {
  return path.replace(/^\/|\/$/g, '')
}
