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
  const [phone = '', text = ''] = ['phone', 'text'].map((name) => link?.query.get(name)?.trim())
  try {
    // Invitations to groups and channels have neither.
    if (link?.scheme === 'whatsapp' && (phone || text)) await openWhatsApp(phone, text)
    else await outsideApps.open(address)
    return true
  } catch (error) {
    log.debug(`[render_web_view] Ignored error: ${error}`)
    return false
  }
}
