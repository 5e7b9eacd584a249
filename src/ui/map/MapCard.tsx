import { type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Size } from '@/ui/layout/geometry'
import { type Camera, placeOf } from './camera'
import type { PinProps } from './MapProps'

interface MapCardProps extends PinProps {
  size: Size
  start: Camera
  /** To be called with each change of the camera. */
  onMove: Ref<(camera: Camera) => void>
}

/**
 * An ordinary view over a phone's map. The map's own markers are moved behind React's back, which then takes a finger on
 * one of their buttons for one that has left it.
 */
export function MapCard({ at, size, start, onMove, children }: MapCardProps) {
  const [camera, setCamera] = useState(start)
  useImperativeHandle(onMove, () => setCamera, [])
  const { x, y } = placeOf(at, camera, size)
  const transform = [{ translateX: x - size.width / 2 }, { translateY: y - size.height }]
  return <View style={[styles.place, { transform }]}>{children}</View>
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
})
