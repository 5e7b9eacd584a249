import { type RefObject, useLayoutEffect, useRef } from 'react'
import type { TextInstance, TextProps } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/** Like all letters, these grow with the size that the reader has chosen for all pages. */
const inRem = (size: number) => `${size / 16}rem`

/** To a fraction of a point: a browser cuts what is the least bit too wide. */
const widthOf = (part: Element | Range) => part.getBoundingClientRect().width

/** Makes the letters of a text with limited lines as small as they must be to show all of it, within reason. */
export function useFitting(
  text: string,
  fontSize: number,
  smallest: number,
): TextProps & { ref: RefObject<TextInstance | null> } {
  const ref = useRef<TextInstance>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another text needs another size
  useLayoutEffect(() => {
    const element = elementOf(ref.current)
    if (!element) return
    const { style } = element
    const before = style.fontSize
    const words = document.createRange()
    words.selectNodeContents(element)
    const fits = (size: number) => {
      style.fontSize = inRem(size)
      return element.scrollHeight <= element.clientHeight + 1 && widthOf(words) <= widthOf(element)
    }
    if (!fits(fontSize)) {
      let [low, high] = [smallest, fontSize]
      for (let step = 0; step < 8; step++) {
        const middle = (low + high) / 2
        if (fits(middle)) low = middle
        else high = middle
      }
      style.fontSize = inRem(low)
    }
    return () => {
      style.fontSize = before
    }
  }, [text, fontSize, smallest])

  return { ref }
}
