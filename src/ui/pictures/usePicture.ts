import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useTheme } from '@/ui/theme'
import { useConnection } from '../loading/useReloadOnReturn'
import type { NetworkPictureProps } from './NetworkPictureProps'
import { usePictureOrigins } from './PictureOrigins'
import { type PictureSource, pictureAddresses, pictureSources, shapeOfFrame } from './pictureSources'

export interface Picture {
  /** Nothing when there is no picture to be had. */
  address: string | undefined
  sources: readonly PictureSource[]
  /** How wide it is drawn, in points; without it the browser finds out. */
  width: number | 'screen' | undefined
  /** Among the first things on the screen; others fade in once they are loaded. */
  eager: boolean
  frame: StyleProp<ViewStyle>
  onFailure: () => void
  /** For one that has come in its natural size: that it is no stand-in only the site can say. */
  lookBehind: () => Promise<void>
}

/** What to ask for, and where to look next when it is not there. */
export function usePicture({
  url,
  aspectRatio,
  fit,
  round,
  width,
  inDetail,
  eager = false,
  style,
  onError,
}: NetworkPictureProps): Picture {
  const { roles } = useTheme()
  const origins = usePictureOrigins()
  const [failed, setFailed] = useState({ url, times: 0 })
  const failures = failed.url === url ? failed.times : 0
  const addresses = pictureAddresses(url)
  const address = addresses[failures]
  const hasGivenUp = failures > 0 && address === undefined
  const connection = useConnection()
  useEffect(
    () => (hasGivenUp ? connection.reloadAfterLoss(() => setFailed({ url, times: 0 })) : undefined),
    [connection, hasGivenUp, url],
  )

  const own = StyleSheet.flatten(style)
  const drawnWidth = width ?? (typeof own?.width === 'number' ? own.width : undefined)
  const ownShape =
    typeof drawnWidth === 'number' && typeof own?.height === 'number'
      ? shapeOfFrame(drawnWidth, own.height)
      : (own?.aspectRatio as number)
  const shape = fit === 'contain' ? undefined : round ? 1 : (aspectRatio ?? ownShape)

  const onFailure = () => {
    setFailed({ url, times: failures + 1 })
    if (failures + 1 >= addresses.length) onError?.()
  }

  return {
    address,
    sources:
      address && failures === 0 ? pictureSources(address, origins, shape).slice(inDetail ? -1 : 0) : [],
    width: drawnWidth,
    eager,
    // The ground of quiet cards, too: emblems on them have no box around them.
    frame: [styles.frame, { backgroundColor: roles.surfaceMuted, aspectRatio }, round && styles.round, style],
    onFailure,
    async lookBehind() {
      const { leadsToStandIn } = await import('./leadsToStandIn')
      if (await leadsToStandIn(address!, origins)) onFailure()
    },
  }
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  round: { aspectRatio: 1, borderRadius: 9999 },
})
