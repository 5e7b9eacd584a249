import { escapeHtml, layout } from '../../server/layout'

const page = (title: string, body: string) =>
  layout({ title, body: `<h1>${title}</h1>${body}`, embedded: true })

const form = (fields: string, action: string) =>
  `<form method="post" style="display:grid;gap:16px;max-width:360px;margin-bottom:20px">${fields}<button>${action}</button></form>`

const field = (label: string, attributes: string) =>
  `<label style="display:grid;gap:4px">${label}<input ${attributes} required></label>`

const emailField = (email: string) =>
  field('Correo', `name="email" type="email" autocomplete="username" value="${escapeHtml(email)}"`)

const warning = (text: string) => `<p role="alert"><b>${text}</b></p>`

export function signInPage({ email = '', isWrong = false }): string {
  const fields = `${emailField(email)}${field('Contraseña', 'name="password" type="password" autocomplete="current-password"')}`
  return page(
    'Entra a tu cuenta',
    `${isWrong ? warning('El correo o la contraseña no coinciden.') : ''}${form(fields, 'Entrar')}<p><a href="/realms/kovarelo/login-actions/reset-credentials">Olvidé mi contraseña</a></p>`,
  )
}

export function resetPage(): string {
  return page(
    'Recupera tu cuenta',
    `<p>Te enviaremos un enlace para elegir una contraseña nueva.</p>${form(emailField(''), 'Enviar')}`,
  )
}

export function letterSentPage(email: string): string {
  return page(
    'Revisa tu correo',
    `<p>Si ${escapeHtml(email)} tiene una cuenta, el enlace ya va en camino.</p>`,
  )
}

export function newPasswordPage(key: string, problem?: string): string {
  const fields = `<input type="hidden" name="key" value="${escapeHtml(key)}">${field('Contraseña nueva', 'name="password" type="password" minlength="8" autocomplete="new-password"')}`
  return page('Elige una contraseña', `${problem ? warning(problem) : ''}${form(fields, 'Guardar')}`)
}

export function passwordChangedPage(): string {
  return page('Listo', '<p>Tu contraseña cambió. Vuelve a la aplicación y entra con ella.</p>')
}
