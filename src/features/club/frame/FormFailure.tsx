import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTheme } from '@/ui/theme'

/** Why a form was not accepted, where no field of it is to blame. */
export function FormFailure({ text }: { text: string | undefined }) {
  const { roles } = useTheme()
  if (text === undefined) return null
  return (
    <AppTranslatableText role="alert" variant="label" style={{ color: roles.error }}>
      {text}
    </AppTranslatableText>
  )
}
