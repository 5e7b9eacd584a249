import { useRef, useState } from 'react'
import { Keyboard, type TextInputInstance } from 'react-native'

/**
 * The fields of a long form, with what is wrong with each, in their order. It shows once the reader has tried to send
 * them. Then it may be out of sight: they are led to the first field that has to be mended.
 */
export function useFields<Name extends string>(problems: Readonly<Record<Name, string | undefined>>) {
  const fields = useRef<Partial<Record<Name, TextInputInstance | null>>>({})
  const [isShowingErrors, setIsShowingErrors] = useState(false)
  return {
    field: (name: Name) => ({
      ref: (field: TextInputInstance | null) => {
        fields.current[name] = field
      },
      error: isShowingErrors ? problems[name] : undefined,
    }),
    /** True when all of it can be sent. */
    check: (): boolean => {
      const wrong = (Object.keys(problems) as Name[]).find((name) => problems[name] !== undefined)
      setIsShowingErrors(wrong !== undefined)
      if (wrong) fields.current[wrong]?.focus()
      else Keyboard.dismiss()
      return wrong === undefined
    },
    hideErrors: () => setIsShowingErrors(false),
  }
}
