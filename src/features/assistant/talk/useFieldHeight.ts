import { type RefObject, useLayoutEffect } from 'react'
import { type TextInputInstance, useWindowDimensions } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/** Not every browser knows that a field can be as high as its text: there it is told each time. */
export function useFieldHeight(field: RefObject<TextInputInstance | null>, text: string) {
  const { width } = useWindowDimensions()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text or another width has other lines
  useLayoutEffect(() => {
    const area = elementOf(field.current)
    if (!area || CSS.supports('field-sizing', 'content')) return
    area.style.height = '0'
    area.style.height = `${area.scrollHeight}px`
  }, [field, text, width])
}
