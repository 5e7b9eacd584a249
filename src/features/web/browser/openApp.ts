import { log } from '@/core/diagnostics/log'
import { parseLink } from '@/navigation/links/parseLink'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { thisDevice } from './thisDevice'

/** Hands a link to the app that it is for. False when the device has none. */
export async function openApp(address: string): Promise<boolean> {
  const page = whatsAppPage(address)
  // A browser doesn't say whether there was an app; WhatsApp's own page leads on in any case.
  if (page && !thisDevice.knowsItsApps) return attempt(page)
  return (await attempt(address)) || (page !== undefined && attempt(page))
}

async function attempt(address: string): Promise<boolean> {
  try {
    await outsideApps.open(address)
    return true
  } catch (error) {
    log.debug(`[render_web_view] Ignored error: ${error}`)
    return false
  }
}

/** "whatsapp://send?phone=57300&text=Hola" as an address that any device can open. */
function whatsAppPage(address: string): string | undefined {
  const link = parseLink(address)
  if (link?.scheme !== 'whatsapp') return undefined
  const phone = (link.query.get('phone') ?? '').replace(/\D/g, '')
  const text = link.query.get('text')?.trim()
  return `https://wa.me/${phone}${text ? `?text=${encodeURIComponent(text)}` : ''}`
}
