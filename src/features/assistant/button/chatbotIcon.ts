import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { repairAccents } from '@/core/text/repairAccents'

/** The picture that the newsroom has published for the assistant; empty for the app's own. */
export function resolveChatbotIconUrl(config: Pick<RemoteConfigService, 'getString'>): string {
  const text = repairAccents(config.getString('chatbot_icon_url').trim()).trim()
  if (!/^https?:\/\/[^/\s]/i.test(text)) return ''
  try {
    const { hostname, pathname, searchParams } = new URL(text)
    if (!/^(?:www\.)?drive\.google\.com$/i.test(hostname)) return text
    // A page to share it there, and not the picture itself.
    const id = /^\/file\/d\/([^/]+)/.exec(pathname)?.[1] ?? searchParams.get('id')?.trim()
    return id ? `https://drive.google.com/uc?export=view&id=${encodeURIComponent(id)}` : text
  } catch {
    return ''
  }
}
