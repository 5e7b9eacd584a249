import { useRef } from 'react'
import type { TextInputInstance } from 'react-native'

/** The fields of a long form. What has to be mended may be out of sight: readers are led to the first of them. */
export function useFields<Name extends string>() {
  const fields = useRef<Partial<Record<Name, TextInputInstance | null>>>({})
  return {
    field: (name: Name) => (field: TextInputInstance | null) => {
      fields.current[name] = field
    },
    /** `problems` in the order of the fields. */
    goToFirst: (problems: Readonly<Record<Name, string | undefined>>) => {
      const first = (Object.keys(problems) as Name[]).find((name) => problems[name] !== undefined)
      if (first) fields.current[first]?.focus()
    },
  }
}
