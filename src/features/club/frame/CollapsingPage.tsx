import { createElement } from 'react'
import { PageScroll } from '@/ui/lists/PageScroll'
import type { CollapsingPageProps } from './CollapsingPageProps'

/** A page whose head gives way to what is read, down to a strip that stays. */
export function CollapsingPage({ head, height, strip, style, children }: CollapsingPageProps) {
  return (
    <PageScroll contentContainerStyle={style}>
      {createElement('div', { style: { ...headStyle, height, top: strip - height } }, head)}
      {children}
    </PageScroll>
  )
}

const headStyle = { position: 'sticky', display: 'flex', flexDirection: 'column', flexShrink: 0, zIndex: 1 }
