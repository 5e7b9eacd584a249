import { useRef } from 'react'
import { WebView } from 'react-native-webview'

interface CacheClearerProps {
  onEnd: (isCleared: boolean) => void
}

/** An empty view that clears the files which all web views have in common. */
export function CacheClearer({ onEnd }: CacheClearerProps) {
  const view = useRef<WebView<object>>(null)
  return (
    <WebView<object>
      ref={view}
      source={{ html: '' }}
      onLoad={() => {
        view.current?.clearCache?.(true)
        onEnd(true)
      }}
      onError={() => onEnd(false)}
    />
  )
}
