import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { useConnection } from '../loading/useReloadOnReturn'
import type { NetworkPictureProps } from './NetworkPicture'
import { usePictureOrigins } from './PictureOrigins'
import { type PictureSource, pictureAddresses, pictureSources } from './pictureSources'

interface Picture {
  /** Nothing when there is no picture to be had. */
  address: string | undefined
  sources: readonly PictureSource[]
  /** How wide it is drawn, in points, where that is known before. */
  width: number | undefined
  onFailure: () => void
}

/** What to ask for, and where to look next when it is not there. */
export function usePicture({
  url,
  aspectRatio,
  fit,
  round,
  width,
  style,
  onError,
}: NetworkPictureProps): Picture {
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

  const frame = StyleSheet.flatten(style)
  const drawnWidth = width ?? (typeof frame?.width === 'number' ? frame.width : undefined)
  const ownShape =
    drawnWidth && typeof frame?.height === 'number'
      ? drawnWidth / frame.height
      : (frame?.aspectRatio as number)
  const shape = fit === 'contain' ? undefined : round ? 1 : (aspectRatio ?? ownShape)

  return {
    address,
    sources: address && failures === 0 ? pictureSources(address, origins, shape) : [],
    width: drawnWidth,
    onFailure: () => {
      setFailed({ url, times: failures + 1 })
      if (failures + 1 >= addresses.length) onError?.()
    },
  }
}
