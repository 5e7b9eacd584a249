import { StyleSheet, Text, type TextStyle, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated } from '@/ui/text/translation/useTranslated'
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
  const words = useTranslated(withoutOuterMarks(data.description.trim()))
  return (
    <View style={styles.quote}>
      <View style={[styles.mark, { backgroundColor: roles.accent }]} />
      <Text selectable style={[styles.words, quote, { color: roles.text }]}>{`“${words}”`}</Text>
      {(data.name || data.image) !== '' && (
        <View style={styles.person}>
          {data.image !== '' && <NetworkPicture url={data.image} alt="" round style={styles.portrait} />}
          {data.name !== '' && (
            <View style={styles.names}>
              <AppText variant="label" style={{ fontSize: note.fontSize }}>
                {data.name}
              </AppText>
              {data.cargo !== '' && (
                <Text style={[note, { color: roles.textSecondary }]}>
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

const styles = StyleSheet.create({
  quote: { gap: space.m },
  // For browsers: the opening mark hangs in the margin, so that the words stand in line.
  words: { textIndent: '-0.46em' } as TextStyle,
  mark: { width: 48, height: 4 },
  person: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  portrait: { width: 42, height: 42 },
  names: { flex: 1 },
})
