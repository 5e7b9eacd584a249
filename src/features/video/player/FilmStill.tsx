import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { type Box, filmBox } from './filmBox'

interface FilmStillProps {
  picture: string
  /** Width by height of the film. */
  shape: number
  fit?: 'contain' | 'cover'
  eager?: boolean
}

/** The picture of a film, just where the film itself will be: nothing jumps when that begins. */
export const FilmStill = memo(function FilmStill({
  picture,
  shape,
  fit = 'contain',
  eager = true,
}: FilmStillProps) {
  const [room, setRoom] = useState<Box>()
  // Asked for as the still was that a reader has touched to begin the film: that one is here, and nothing turns black.
  const fillsPlace = !room || (shape > 1 && Math.abs(room.width / room.height - shape) < 0.01)
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.middle]}
      onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}
    >
      <NetworkPicture
        url={picture}
        alt=""
        eager={eager}
        style={[styles.picture, fillsPlace ? StyleSheet.absoluteFill : filmBox(room, shape, fit)]}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  middle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { backgroundColor: '#000000' },
})
