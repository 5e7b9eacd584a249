import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SvgXml } from 'react-native-svg'
import { fetchSvgMarkup } from './fetchSvgMarkup'
import { shapeOfDrawing } from './svgMarkup'

interface SvgPictureProps {
  url: string
  alt: string
  fit: 'cover' | 'contain'
  /** Told when its text is on the way, and when it has come. */
  onComing: (isComing: boolean) => void
  /** Told its own width by height. */
  onShape: ((shape: number) => void) | undefined
  /** Draws the address in another way, when its text cannot be had or understood. */
  children: ReactNode
}

/** A drawing from the network, for iPhones only: browsers and Android draw every kind by themselves. */
export function SvgPicture({ url, alt, fit, onComing, onShape, children }: SvgPictureProps) {
  const [drawing, setDrawing] = useState<{ url: string; markup?: string }>()
  const tellShape = useRef(onShape)
  tellShape.current = onShape

  useEffect(() => {
    let isCurrent = true
    onComing(true)
    void fetchSvgMarkup(url).then((markup) => {
      if (!isCurrent) return
      onComing(false)
      setDrawing({ url, markup })
      const shape = markup && shapeOfDrawing(markup)
      if (shape) tellShape.current?.(shape)
    })
    return () => {
      isCurrent = false
    }
  }, [url, onComing])

  if (drawing?.url !== url) return null
  if (!drawing.markup) return children
  return (
    <View
      style={StyleSheet.absoluteFill}
      accessible={alt !== ''}
      accessibilityRole="image"
      accessibilityLabel={alt}
    >
      <SvgXml
        xml={drawing.markup}
        width="100%"
        height="100%"
        preserveAspectRatio={fit === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet'}
        onError={() => setDrawing({ url })}
      />
    </View>
  )
}
