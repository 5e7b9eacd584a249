import { findNodeHandle, Platform, Share } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { guardTap } from '../secondTap/guardTap'
import type { ShareOptions, ShareOutcome } from './ShareOptions'

export async function shareText(
  text: string,
  { subject, anchor, onFailure }: ShareOptions = {},
): Promise<ShareOutcome> {
  // Another sheet would open over the first one.
  guardTap(true)
  try {
    const handle = findNodeHandle(anchor as Parameters<typeof findNodeHandle>[0]) ?? undefined
    // iOS shows a link with its picture and title only when it is told that it is one.
    const isLink = Platform.OS === 'ios' && /^https?:\/\/\S+$/.test(text)
    // Android knows the subject of a mail as its title.
    await Share.share(isLink ? { url: text } : { message: text, title: subject }, { subject, anchor: handle })
    return 'shared'
  } catch (error) {
    log.debug(`Error al compartir: ${error}`)
    onFailure?.(error)
    return 'unavailable'
  }
}
