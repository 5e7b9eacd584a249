import { plans } from '../../../readers/plans'
import { escapeHtml } from '../../../server/layout'
import { flagged, type SitePage, type SiteRequest } from '../SitePage'

const comeIn = (title: string, why: string): SitePage => ({
  title,
  body: `<h1>${title}</h1><p>${why}</p><p><a class="button" href="/login">Ingresar</a></p>`,
})

const field = (label: string, attributes: string, value: string) =>
  `<label>${label}<input ${attributes} value="${escapeHtml(value)}"></label>`

const style =
  '<style>form.data{display:grid;gap:18px;max-width:440px;margin:24px 0}form.data label{display:grid;gap:6px;font-weight:600;font-size:.9375rem}form.data input,form.data select{font-weight:400;width:100%;min-height:48px}</style>'

/** What a reader's account holds, to look at and to change. */
export function accountPages(request: SiteRequest): SitePage | undefined {
  const [, name] =
    /^\/zona-usuario\/(mis-datos|configurar-mis-datos|activar|recarga)\/?$/.exec(request.path) ?? []
  if (name === 'mis-datos' || name === 'configurar-mis-datos') return ownData(request)
  if (name === 'activar') return activation(request)
  // The app closes its page when it sees this address.
  if (name === 'recarga')
    return { title: 'Listo', greets: true, body: '<h1>Listo</h1><p>Tu suscripción quedó activa.</p>' }
  return undefined
}

const problems = {
  error: 'Revisa los datos: falta un nombre o hay un número mal escrito.',
  documento: 'Este documento ya está registrado en otra cuenta.',
  espera: 'Demasiados intentos. Espera unos minutos y vuelve a intentarlo.',
}

function ownData({ reader, query, embedded }: SiteRequest): SitePage {
  if (!reader) return comeIn('Mis datos', 'Ingresa a tu cuenta para ver y corregir tus datos.')
  const { firstName, lastName, email, phone, documentType, document, plan } = reader
  const types = [
    ['0', 'Ninguno'],
    ['1', 'Cédula de ciudadanía'],
    ['3', 'Cédula de extranjería'],
  ].map(
    ([value, text]) =>
      `<option value="${value}"${String(documentType) === value ? ' selected' : ''}>${text}</option>`,
  )
  const problem = Object.entries(problems).find(([mark]) => query.has(mark))?.[1]
  const saved = query.has('guardado')
    ? '<p class="note" role="status">Guardamos tus cambios.</p>'
    : problem
      ? `<p class="note" role="alert">${problem}</p>`
      : ''
  return {
    title: 'Mis datos',
    greets: true,
    body: `${style}<h1>Mis datos</h1><p class="soft">${escapeHtml(email)} · ${plans[plan]}</p>${saved}<form class="data" method="post" action="${flagged('/zona-usuario/mis-datos', embedded)}">${field('Nombre', 'name="firstName" required maxlength="100" autocomplete="given-name"', firstName)}${field('Apellido', 'name="lastName" required maxlength="100" autocomplete="family-name"', lastName)}${field('Teléfono', 'name="phone" type="tel" maxlength="20" autocomplete="tel-national"', phone)}<label>Tipo de documento<select name="documentType">${types.join('')}</select></label>${field('Número de documento', 'name="document" maxlength="20"', document)}<button>Guardar</button></form>${plan === 'free' ? `<p><a href="${flagged('/zona-usuario/activar', embedded)}">Activar una suscripción</a></p>` : ''}`,
  }
}

function activation({ reader, query, embedded }: SiteRequest): SitePage {
  if (!reader)
    return comeIn('Activar mi suscripción', 'Ingresa a tu cuenta para usar el código que te enviamos.')
  const problem = query.has('error')
    ? '<p class="note" role="alert">Ese código no existe. Revísalo en tu correo.</p>'
    : ''
  return {
    title: 'Activar mi suscripción',
    greets: true,
    body: `${style}<h1>Activar mi suscripción</h1><p>Tu plan: <b>${plans[reader.plan]}</b></p>${problem}<form class="data" method="post" action="${flagged('/zona-usuario/activar', embedded)}">${field('Código que llegó a tu correo', 'name="code" required maxlength="30" autocapitalize="characters" autocomplete="off"', '')}<button>Activar</button></form>`,
  }
}
