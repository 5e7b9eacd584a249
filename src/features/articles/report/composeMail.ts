import { log } from '@/core/diagnostics/log'
import { outsideApps } from '@/platform/openAddress/openAddress'

interface Mail {
  /** One address, or several between commas. */
  to: string
  subject?: string
  body?: string
}

/** `unknown`: a browser has passed the letter on, and doesn't say whether anything took it. */
export type MailOutcome = 'opened' | 'unknown' | 'unavailable'

/** Opens the reader's mail app with a letter to send. */
export async function composeMail({ to, subject = '', body = '' }: Mail): Promise<MailOutcome> {
  const receivers = to.split(',').map((address) => encodeURIComponent(address.trim()).replace('%40', '@'))
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`
  try {
    await outsideApps.open(`mailto:${receivers.join(',')}?${query}`)
    return outsideApps.tellsFailure ? 'opened' : 'unknown'
  } catch (error) {
    log.debug(`sendEmail: No se pudo abrir la aplicación de correo para ${to}: ${error}`)
    return 'unavailable'
  }
}
