import { log } from '@/core/diagnostics/log'
import type { OutsideApps } from '@/platform/openAddress/OutsideApps'
import { parseLink } from './parseLink'
import { spelledOut } from './spelledOut'

interface LinkOpenerNeeds {
  outside: OutsideApps
  /** Opens the link on a screen of the app; false when there is none for it. */
  openInApp(url: string): Promise<boolean>
  /** The public address of WhatsApp chats, to which a number is appended. */
  whatsAppChatUrl: string
}

/** Opens links that readers tap: inside the app when it can show them, else in another app. */
export class LinkOpener {
  constructor(private readonly needs: LinkOpenerNeeds) {}

  /** Never fails: a link that the app can't open is tried outside. */
  async handleUrl(written: string): Promise<void> {
    const url = spelledOut(written)
    try {
      if (await this.needs.openInApp(url)) return
    } catch (error) {
      log.debug(`handleUrl: navigation failed, falling back to external. Error: ${error}`)
    }
    await this.openUrl(url)
  }

  /** In another app, and only there. */
  async openUrl(written: string): Promise<void> {
    const url = spelledOut(written)
    if (url === '') return log.debug('openUrl: empty url, ignoring request')
    const link = parseLink(url)
    if (!link || (link.scheme === '' && link.host === '')) {
      return log.debug(`openUrl: invalid url "${url}", ignoring request`)
    }
    try {
      // Not asked before whether it can: phones deny knowing any app that ours hasn't named to them.
      await this.needs.outside.open(link.text)
    } catch (error) {
      log.debug(`openUrl: error launching "${url}": ${error}`)
    }
  }

  /** Starts a chat, or lets the reader choose whom to send a text. Rejects with a message for them when both are missing. */
  async openWhatsApp(phone: string, text = ''): Promise<void> {
    if (phone === '' && text === '') throw new Error('Número de teléfono de WhatsApp no proporcionado')
    const message = text && `text=${encodeURIComponent(text)}`
    const receiver = phone && `phone=${encodeURIComponent(phone)}`
    const app = `whatsapp://send?${[receiver, message].filter(Boolean).join('&')}`
    const web = `${this.needs.whatsAppChatUrl}/${phone.replace(/\D/g, '')}${message && `?${message}`}`
    try {
      // A browser doesn't say whether there is an app; the page on the web leads on in any case.
      const { outside } = this.needs
      if (outside.tellsFailure && (await outside.canOpen(app))) return await outside.open(app)
    } catch (error) {
      log.debug(`Error al abrir WhatsApp: ${error}`)
    }
    await this.openUrl(web)
  }
}
