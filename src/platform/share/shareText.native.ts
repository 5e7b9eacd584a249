import { findNodeHandle, Platform, Share } from 'react-native'
import type { ShareOptions, ShareOutcome } from './ShareOptions'

export async function shareText(text: string, { subject, anchor }: ShareOptions = {}): Promise<ShareOutcome> {
  try {
    const handle = findNodeHandle(anchor as Parameters<typeof findNodeHandle>[0]) ?? undefined
    // iOS shows a link with its picture and title only when it is told that it is one.
    const isLink = Platform.OS === 'ios' && /^https?:\/\/\S+$/.test(text)
    await Share.share(isLink ? { url: text } : { message: text }, { subject, anchor: handle })
    return 'shared'
  } catch {
    return 'unavailable'
  }
}
