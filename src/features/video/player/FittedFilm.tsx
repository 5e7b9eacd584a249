import type { ReactNode } from 'react'
import { useWindowDimensions, View } from 'react-native'

interface FittedFilmProps {
  /** Width by height. */
  shape: number
  children: ReactNode
}

/**
 * Room for a film among other things, as wide as there is. An upright one is never higher than the window: too little of it
 * would be seen for it to play.
 */
export function FittedFilm({ shape, children }: FittedFilmProps) {
  const { height } = useWindowDimensions()
  const maxWidth = shape < 1 ? height * 0.85 * shape : undefined
  return (
    <View style={{ width: '100%', maxWidth, alignSelf: 'center' }}>
      {/* A view of its own: phones find the height before they look at the greatest width. */}
      <View style={{ aspectRatio: shape }}>{children}</View>
    </View>
  )
}
