import { createElement } from 'react'
import { ScrollView } from 'react-native'
import type { CollapsingPageProps } from './CollapsingPageProps'

/** A page whose head gives way to what is read, down to a strip that stays. */
export function CollapsingPage({ head, height, strip, style, children }: CollapsingPageProps) {
  return (
    <ScrollView contentContainerStyle={style}>
      {createElement('div', { style: { ...headStyle, height, top: strip - height } }, head)}
      {children}
    </ScrollView>
  )
}

const headStyle = { position: 'sticky', display: 'flex', flexDirection: 'column', flexShrink: 0, zIndex: 1 }
