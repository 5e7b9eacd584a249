import { Fragment } from 'react'
import Svg, { Path } from 'react-native-svg'
import { lineWidth, thickness, viewBox } from './arcs'
import type { RingProps } from './RingProps'

/** A ring of colours, with a line from each piece to its words. Those stand over it. */
export function Ring({ arcs, labels, size }: RingProps) {
  return (
    <Svg width={size} height={size} viewBox={viewBox} fill="none" accessible={false}>
      {arcs.map(({ color, path }, index) => (
        <Fragment key={index}>
          <Path d={path} stroke={color} strokeWidth={thickness} />
          <Path d={labels[index]!.line} stroke={color} strokeWidth={lineWidth} />
        </Fragment>
      ))}
    </Svg>
  )
}
