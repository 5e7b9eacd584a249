import { StyleSheet, Text, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { WholeWords } from '@/ui/text/WholeWords'
import { space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

const outerMarks = /^["“«]|["”»]$/g
const anyMark = /["“”«»]/g

/** The newsroom's own go, as the quote has its marks here. Those of a word at its edge come in pairs, and stay. */
function withoutOuterMarks(quote: string): string {
  const words = quote.replace(outerMarks, '')
  const inner = words.match(anyMark) ?? []
  return inner.length % 2 === 0 ? words : quote
}

export function QuoteBlockView({ data }: BlockViewProps<'phrase'>) {
  const { roles } = useTheme()
  const quote = useArticleText('quote')
  const note = useArticleText('note')
  const caption = useArticleText('caption')
  const words = useTranslated(withoutOuterMarks(data.description.trim()))
  return (
    <View style={styles.quote}>
      <View style={styles.row}>
        <Mark sign="“" />
        <WholeWords selectable style={[styles.words, quote, { color: roles.text }]}>
          {words}
        </WholeWords>
        <Mark sign="”" isClosing />
      </View>
      {(data.name || data.image) !== '' && (
        <View style={styles.person}>
          {data.image !== '' && <NetworkPicture url={data.image} alt="" round style={styles.portrait} />}
          {data.name !== '' && (
            <View style={styles.names}>
              <AppText variant="label" style={{ fontSize: note.fontSize }}>
                {data.name}
              </AppText>
              {data.cargo !== '' && (
                <Text style={[caption, { color: roles.textSecondary }]}>
                  <TranslatableTextBuilder text={data.cargo} />
                </Text>
              )}
            </View>
          )}
        </View>
      )}
    </View>
  )
}

/** Part of the drawing: as large as it is with all letters. */
function Mark({ sign, isClosing }: { sign: string; isClosing?: boolean }) {
  return (
    <AppText
      aria-hidden
      allowFontScaling={false}
      tone="accent"
      style={[styles.mark, isClosing && styles.closing]}
    >
      {sign}
    </AppText>
  )
}

const styles = StyleSheet.create({
  quote: { gap: space.xs },
  row: { flexDirection: 'row' },
  words: { flex: 1, paddingLeft: space.xl },
  // What is empty below it needs no room: the last one stands at the end of the words.
  mark: { ...font('PublicoHeadline', 800), fontSize: 68, lineHeight: 68, marginTop: -6, marginBottom: -38 },
  closing: { alignSelf: 'flex-end' },
  person: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  // Any smaller, nobody would know the face.
  portrait: { width: 42, height: 42 },
  names: { flex: 1 },
})
