import { log } from '@/core/diagnostics/log'
import { parseLink } from '@/navigation/links/parseLink'
import { outsideApps } from '@/platform/openAddress/openAddress'
import type { WebServices } from '../WebScope'

/** Hands a link to the app that it is for. False when the device has none. */
export async function openApp(
  address: string,
  { openWhatsApp }: Pick<WebServices, 'openWhatsApp'>,
): Promise<boolean> {
  const link = parseLink(address)
  try {
    if (link?.scheme === 'whatsapp')
      await openWhatsApp(link.query.get('phone')?.trim() ?? '', link.query.get('text')?.trim())
    else await outsideApps.open(address)
    return true
  } catch (error) {
    log.debug(`[render_web_view] Ignored error: ${error}`)
    return false
  }
}
