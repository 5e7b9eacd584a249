import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { normalizeRemoteImageUrl } from '@/core/text/normalizeRemoteImageUrl'
import { repairAccents } from '@/core/text/repairAccents'

/** The picture that the newsroom has published for the assistant; empty for the app's own. */
export function resolveChatbotIconUrl(config: Pick<RemoteConfigService, 'getString'>): string {
  return normalizeRemoteImageUrl(repairAccents(config.getString('chatbot_icon_url').trim()))
}
