import { type Company, companies, type OutsideReader } from '../../readers/Accounts'
import { shortestPassword } from '../../readers/secrets'
import { escapeHtml } from '../../server/layout'
import { accountPage } from './pageShell'

const actions = '/realms/kovarelo/login-actions'

const field = (label: string, attributes: string) => `<label>${label}<input ${attributes} required></label>`

const emailField = (email: string) =>
  field(
    'Correo electrónico',
    `name="email" type="email" inputmode="email" autocomplete="username" autocapitalize="none" maxlength="200" value="${escapeHtml(email)}"`,
  )

const passwordField = (label: string, attributes: string) =>
  `<label>${label}<span class="secret"><input name="password" type="password" maxlength="200" required ${attributes}><button type="button" hidden>Mostrar</button></span></label>`

const showPassword = `for(const button of document.querySelectorAll('.secret button')){const field=button.previousElementSibling;button.hidden=false;button.onclick=()=>{const hide=field.type==='text';field.type=hide?'password':'text';button.textContent=hide?'Mostrar':'Ocultar'}}`

const warning = (problem?: string) =>
  problem ? `<p class="problem" role="alert">${escapeHtml(problem)}</p>` : ''

/** `visit` names what the reader came for, so that they find back from here. */
export const resetAddress = (visit = '') => `${actions}/reset-credentials${visit && `?visit=${visit}`}`
const signInAddress = (visit: string) => `${actions}/authenticate${visit && `/${visit}`}`

interface SignIn {
  visit: string
  email?: string
  problem?: string
}

export function signInPage({ visit, email = '', problem }: SignIn): string {
  return accountPage(
    'Ingresa a tu cuenta',
    `<p>Lee, guarda y escucha Kovarelo en todos tus dispositivos.</p>${warning(problem)}<form method="post">${emailField(email)}${passwordField('Contraseña', 'autocomplete="current-password"')}<button>Ingresar</button></form><p class="links"><a href="${resetAddress(visit)}">Olvidé mi contraseña</a></p>`,
    showPassword,
  )
}

/** Stands in for the page on which Google or Apple ask who is there. */
export function outsidePage(company: Company, people: OutsideReader[], problem?: string): string {
  const choices = people.map(
    ({ name, email, outsideId }) =>
      `<button name="person" value="${outsideId}"><i aria-hidden="true">${escapeHtml(name[0] ?? '')}</i><span>${escapeHtml(name)}<small>${escapeHtml(email)}</small></span></button>`,
  )
  return accountPage(
    `Continúa con ${companies[company]}`,
    `<p>Esta redacción es de muestra: en lugar de ${companies[company]} responden estas cuentas inventadas.</p>${warning(problem)}<form method="post"><div class="people">${choices.join('')}</div><button class="quiet" name="person" value="">Cancelar</button></form>`,
  )
}

export function resetPage(visit: string, email = '', problem?: string): string {
  return accountPage(
    'Restablece tu contraseña',
    `<p>Escribe el correo con el que te registraste. Te enviaremos un enlace para elegir una contraseña nueva.</p>${warning(problem)}<form method="post">${emailField(email)}<button>Enviar enlace</button></form><p class="links"><a href="${signInAddress(visit)}">Volver</a></p>`,
  )
}

export function letterSentPage(visit: string, email: string): string {
  return accountPage(
    'Revisa tu correo',
    `<p>Si <b>${escapeHtml(email)}</b> tiene una cuenta, el enlace ya va en camino. Sirve durante una hora.</p><p>¿No llega? Mira en la carpeta de correo no deseado o <a href="${resetAddress(visit)}">pide otro</a>.</p><a class="button" href="${signInAddress(visit)}">Volver a ingresar</a>`,
  )
}

export function newPasswordPage(key: string, problem?: string): string {
  return accountPage(
    'Elige una contraseña',
    `<p>Al menos ${shortestPassword} caracteres. Una frase corta se recuerda mejor que una palabra rara.</p>${warning(problem)}<form method="post"><input type="hidden" name="key" value="${escapeHtml(key)}">${passwordField('Contraseña nueva', `minlength="${shortestPassword}" autocomplete="new-password"`)}<button>Guardar</button></form>`,
    showPassword,
  )
}

export function deadLinkPage(): string {
  return accountPage(
    'Este enlace ya no sirve',
    `<p>Cada enlace abre una sola vez y durante una hora.</p><a class="button" href="${resetAddress()}">Pedir otro</a>`,
  )
}

export function passwordChangedPage(): string {
  return accountPage(
    'Tu contraseña cambió',
    '<p>Vuelve a la aplicación e ingresa con ella. Por seguridad cerramos tus sesiones en los demás dispositivos.</p><a class="button" href="/login">Ingresar a Kovarelo</a>',
  )
}

/** Apps close their page when they see this address. Whoever sees the page came without an app. */
export function backToAppPage(): string {
  return accountPage(
    'Vuelve a la aplicación',
    '<p>Ya puedes cerrar esta página e ingresar a tu cuenta.</p><a class="button" href="/login">Ingresar a Kovarelo</a>',
  )
}

export function problemPage(problem: string): string {
  return accountPage(
    'No pudimos abrir esta página',
    `<p>${escapeHtml(problem)}</p><a class="button" href="/">Ir a la portada</a>`,
  )
}

/** `form` is the identity server's own, with the id "op.logoutForm". */
export function signOutPage(form: string): string {
  return accountPage(
    '¿Cerrar sesión?',
    `<p>Cerraremos tu sesión en este navegador.</p>${form}<button form="op.logoutForm" name="logout" value="yes" style="margin-bottom:12px">Cerrar sesión</button><a class="button quiet" href="/">Cancelar</a>`,
  )
}

export function signedOutPage(): string {
  return accountPage(
    'Hasta pronto',
    '<p>Tu sesión está cerrada.</p><a class="button" href="/">Ir a la portada</a>',
  )
}
