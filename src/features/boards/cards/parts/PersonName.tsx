import { StyleSheet } from 'react-native'
import { capitalised } from '@/core/text/capitalised'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { PlainHeadline } from './Headline'

/** Who speaks: in italics, in the paper's colour. */
export function PersonName({ text, lines }: { text: string; lines: number }) {
  const { roles } = useTheme()
  return (
    <PlainHeadline
      text={useSpeakerName(text)}
      numberOfLines={lines}
      style={[styles.name, { color: roles.accent }]}
    />
  )
}

/**
 * Names come in capitals or without any: "ANA de la PEÑA" is "Ana De La Peña". In other languages too; only a desk of the
 * newsroom is called otherwise there.
 */
function useSpeakerName(text: string): string {
  const desk = useTranslated(/^redacción /i.test(text) ? text : '')
  return (desk || text)
    .split(' ')
    .map((word) => capitalised(word.toLowerCase()))
    .join(' ')
}

const styles = StyleSheet.create({
  name: { ...font('PublicoHeadline', 400, true), fontSize: 15, lineHeight: 19 },
})
