import { createElement } from 'react'
import { useTranslated } from './translation/useTranslated'

const style = {
  position: 'absolute',
  width: 1,
  height: 1,
  margin: 0,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
}

/** The name of a page that is plain to see from its tab or its menu, for readers who listen. */
export function UnseenHeading({ text }: { text: string }) {
  return createElement('h1', { style }, useTranslated(text))
}
