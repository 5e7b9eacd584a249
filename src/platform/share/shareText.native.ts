import { findNodeHandle, Share } from 'react-native'
import type { ShareOptions, ShareOutcome } from './ShareOptions'

export async function shareText(text: string, { subject, anchor }: ShareOptions = {}): Promise<ShareOutcome> {
  try {
    const handle = findNodeHandle(anchor as Parameters<typeof findNodeHandle>[0]) ?? undefined
    await Share.share({ message: text }, { subject, anchor: handle })
    return 'shared'
  } catch {
    return 'unavailable'
  }
}
