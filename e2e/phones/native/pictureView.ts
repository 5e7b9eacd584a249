import { act, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'

interface Size {
  width: number
  height: number
}
type Source = Size & { uri?: string }

/** A picture on the screen, as the phone's own side sees it. */
export function pictureView(file: string) {
  const sources = ({ props }: { props: { source?: Source[] } }) => props.source ?? []
  const view = screen.container.queryAll(
    (each) =>
      each.type === 'ViewManagerAdapter_ExpoImage' && sources(each).some(({ uri }) => uri?.endsWith(file)),
  )[0]
  if (!view) throw new Error(`There is no ${file}`)
  const { uri: url, ...asked } = sources(view)[0]!
  const { allowDownscaling, onLoad } = view.props
  return {
    url,
    /** Android makes what has come as small as was asked for, unless it may not: `ContentFitDownsampleStrategy`. */
    arrive({ width, height }: Size) {
      const isMadeSmall = Platform.OS === 'android' && allowDownscaling && asked.width > 0
      const scale = isMadeSmall ? Math.min(1, Math.max(asked.width / width, asked.height / height)) : 1
      const source = { url, width: Math.round(scale * width), height: Math.round(scale * height) }
      return act(async () => onLoad({ nativeEvent: { cacheType: 'none', source } }))
    },
  }
}
