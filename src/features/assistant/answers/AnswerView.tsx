import { Platform, StyleSheet, View } from 'react-native'
import { HtmlTable } from '@/features/news/html/HtmlTable'
import type { TextRun } from '@/features/news/html/parseHtml'
import { LinkText } from '@/ui/links/LinkText'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText, type AppTextProps, textVariants } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useLineStart } from '@/ui/text/translation/useLineStart'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { type Block, readMarkdown } from './readMarkdown'
import { SourceCards } from './SourceCards'
import { usePictureHeight } from './usePictureHeight'

interface AnswerViewProps {
  /** Markdown. */
  answer: string
  onOpen: (address: string) => void
}

/**
 * An answer with the articles that it comes from. In the text a small number stands for each: a headline between its words
 * would read as part of the sentence.
 */
export function AnswerView({ answer, onOpen }: AnswerViewProps) {
  const blocks = readMarkdown(answer)
  const sources = blocks.flatMap((block) => (block.kind === 'source' ? [block.source] : []))
  const numberOf = (address: string) => sources.findIndex((source) => source.address === address) + 1
  return (
    <View style={styles.answer}>
      <View style={styles.text}>
        {blocks.map((block, index) =>
          block.kind === 'source' ? null : (
            <BlockView key={index} block={block} numberOf={numberOf} onOpen={onOpen} />
          ),
        )}
      </View>
      <SourceCards sources={sources} onOpen={onOpen} />
    </View>
  )
}

interface BlockViewProps {
  block: Exclude<Block, { kind: 'source' }>
  numberOf: (address: string) => number
  onOpen: (address: string) => void
}

function BlockView({ block, ...links }: BlockViewProps) {
  const { roles } = useTheme()
  const height = usePictureHeight()
  const lineStart = useLineStart()
  switch (block.kind) {
    case 'picture':
      return <NetworkPicture url={block.imageUrl} alt={block.alt} style={[styles.picture, { height }]} />
    case 'heading':
      return <Written {...links} words={block.words} role="heading" style={styles.heading} />
    case 'code':
      return (
        <AppText selectable style={[styles.code, { backgroundColor: roles.surfaceMuted }]}>
          {block.text}
        </AppText>
      )
    case 'table':
      return (
        <HtmlTable
          {...block}
          style={textVariants.body}
          renderBlocks={(blocks, style) =>
            blocks.map(
              (each, index) =>
                each.kind === 'text' && <Written {...links} key={index} words={each.runs} style={style} />,
            )
          }
        />
      )
    case 'quote':
      return (
        <View style={[styles.quote, { borderColor: roles.accent }]}>
          <Written {...links} words={block.words} style={styles.italic} />
        </View>
      )
    case 'item':
      return (
        <View style={[styles.item, lineStart]}>
          <AppText>{block.mark}</AppText>
          <Written {...links} words={block.words} style={styles.rest} />
        </View>
      )
    default:
      return <Written {...links} words={block.words} />
  }
}

interface WrittenProps extends AppTextProps, Omit<BlockViewProps, 'block'> {
  words: readonly TextRun[]
}

function Written({ words, numberOf, onOpen, style, ...props }: WrittenProps) {
  const { roles } = useTheme()
  const translated = useTranslations(words.map(({ text }) => text))
  const source = useTranslated('Fuente')
  return (
    <AppText selectable {...props} style={style}>
      {words.map(({ text, bold, italic, href: address }, index) => {
        const look = [bold && styles.bold, italic && styles.italic]
        const shown = translated?.[index] ?? text
        if (!address)
          return (
            <AppText key={index} {...props} style={[style, look]}>
              {shown}
            </AppText>
          )
        const number = numberOf(address)
        const link = { address, onPress: () => onOpen(address) }
        if (number === 0)
          return (
            <LinkText key={index} {...link} style={[look, styles.link, { color: roles.accent }]}>
              {shown}
            </LinkText>
          )
        return (
          <LinkText
            key={index}
            {...link}
            aria-label={`${source} ${number}: ${shown}`}
            style={[styles.number, { color: roles.onAccentSoft, backgroundColor: roles.accentSoft }]}
          >
            {`\u00A0${number}\u00A0`}
          </LinkText>
        )
      })}
    </AppText>
  )
}

const styles = StyleSheet.create({
  answer: { gap: space.xl },
  text: { gap: space.m },
  heading: { ...font('IBMPlexSans', 700), fontSize: 18, lineHeight: 24 },
  code: {
    fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace',
    fontSize: 14,
    lineHeight: 21,
    padding: space.m,
    borderRadius: radius.m,
  },
  bold: font('IBMPlexSans', 700),
  italic: { fontStyle: 'italic' },
  link: { textDecorationLine: 'underline' },
  number: { ...font('IBMPlexSans', 600), fontSize: 13, borderRadius: radius.s, overflow: 'hidden' },
  quote: { borderLeftWidth: 3, paddingLeft: space.l },
  item: { flexDirection: 'row', gap: space.s },
  rest: { flex: 1 },
  picture: { width: '100%', borderRadius: radius.m, overflow: 'hidden' },
})
