import { useRef, useState } from 'react'
import type { TextInputInstance, TextInputProps } from 'react-native'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { useWhenBack } from './useWhenBack'

/** `form`: nothing that a single field could mend. */
export interface FormProblem<Field extends string> {
  field: Field | 'form'
  text: string
}

/**
 * What is wrong with a form, shown where it is wrong. A message at the bottom of the screen would lie beneath the
 * keyboard.
 */
export function useFormProblem<Field extends string>() {
  const [problem, setProblem] = useState<FormProblem<Field>>()
  const announce = useAnnounce()
  const whenBack = useWhenBack()
  const inputs = useRef<Partial<Record<Field | 'form', TextInputInstance | null>>>({})
  const at = (field: Field | 'form') => (problem?.field === field ? problem.text : undefined)
  return {
    /** As soon as the form is before the reader. */
    show(field: Field | 'form', text: string) {
      whenBack(() => {
        setProblem({ field, text })
        announce(text)
        inputs.current[field]?.focus()
      })
    },
    /** For a new attempt. */
    clear: () => setProblem(undefined),
    at,
    /** For the field's input. With `next`, the keyboard leads on to that one. */
    input(field: Field, next?: Field) {
      const onward: TextInputProps = {
        returnKeyType: 'next',
        submitBehavior: 'submit',
        onSubmitEditing: () => next && inputs.current[next]?.focus(),
      }
      return {
        ref: (input: TextInputInstance | null) => {
          inputs.current[field] = input
        },
        error: at(field),
        ...(next && onward),
      }
    },
  }
}
