import { parseLink } from '@/navigation/links/parseLink'
import type { MessageTouch } from '@/platform/push/PushService'

/** Where a touch on a message leads: campaigns put the address into the name of the button where the service has no field. */
export function inAppMessageClickUrl({
  url = '',
  actionId = '',
}: Pick<MessageTouch, 'url' | 'actionId'>): string | undefined {
  if (url.trim()) return url.trim()
  const action = actionId.trim()
  const candidate = action.startsWith('url64:')
    ? decodeBase64Url(action.slice('url64:'.length).trim())
    : action.replace(/^url:/, '').trim()
  return parseLink(candidate)?.scheme ? candidate : undefined
}

function decodeBase64Url(text: string): string {
  try {
    const bytes = atob(text.replace(/-/g, '+').replace(/_/g, '/'))
    return new TextDecoder().decode(Uint8Array.from(bytes, (character) => character.charCodeAt(0))).trim()
  } catch {
    return ''
  }
}
