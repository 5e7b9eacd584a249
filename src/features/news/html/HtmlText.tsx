import { useMemo } from 'react'
import { StyleSheet, Text, type TextStyle, View } from 'react-native'
import { LinkText } from '@/ui/links/LinkText'
import type { FontFamily } from '@/ui/text/fontNames'
import { font } from '@/ui/text/fonts'
import { useLineStart } from '@/ui/text/translation/useLineStart'
import { useComingTranslation } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { WholeWords } from '@/ui/text/WholeWords'
import { space, useTheme } from '@/ui/theme'
import { HtmlTable } from './HtmlTable'
import { type HtmlBlock, parseHtml, type TextRun } from './parseHtml'
import { raisedText } from './raisedText'

interface HtmlTextProps {
  html: string | readonly HtmlBlock[]
  /** Size and line height of the running text; everything else follows from it. */
  style: TextStyle
  onLink: (href: string) => void
  /** The typeface of the running text, for its bold and slanted words. */
  family?: FontFamily
  /** For what nobody begins to read at once: the Spanish text is pale while its translation is on the way. */
  fadesUntilTranslated?: boolean
}

/** The newsroom's rich text in the article's own type. */
export function HtmlText({ html, fadesUntilTranslated, ...type }: HtmlTextProps) {
  const [translated, isComing] = useComingTranslation(typeof html === 'string' ? html : undefined)
  const blocks = useMemo(
    () => (typeof html === 'string' ? parseHtml(translated ?? html) : html),
    [html, translated],
  )
  const text = <Blocks blocks={blocks} {...type} />
  // The frame stays when the translation comes: who listens, or has the keyboard at a link, keeps their place.
  return fadesUntilTranslated ? <View style={isComing && styles.faded}>{text}</View> : text
}

type Type = Omit<HtmlTextProps, 'html' | 'fadesUntilTranslated'>

function Blocks({ blocks, ...type }: Type & { blocks: readonly HtmlBlock[] }) {
  const { roles } = useTheme()
  return (
    <View style={{ gap: Math.round((type.style.fontSize ?? 16) * 0.8) }}>
      {blocks.map((block, index) => {
        if (block.kind === 'text') return <Runs key={index} {...block} {...type} />
        if (block.kind === 'list') return <List key={index} {...block} {...type} />
        if (block.kind === 'table') {
          return (
            <HtmlTable
              key={index}
              {...block}
              style={type.style}
              renderBlocks={(blocks, style) => (
                <Blocks blocks={blocks} onLink={type.onLink} style={style} family="IBMPlexSans" />
              )}
            />
          )
        }
        // Upright: the newsroom also frames its boxes this way, with lists and tables in them.
        return (
          <View
            key={index}
            style={[styles.quote, { backgroundColor: roles.surfaceMuted, borderColor: roles.accent }]}
          >
            <Blocks blocks={block.blocks} {...type} />
          </View>
        )
      })}
    </View>
  )
}

function List({ ordered, start = 1, items, ...type }: Type & Extract<HtmlBlock, { kind: 'list' }>) {
  const { roles } = useTheme()
  const size = type.style.fontSize ?? 16
  // The last number has the most digits. Letters grow as the reader wishes, a width doesn't.
  const digits = `${start + items.length - 1}`.length
  const growth = useGrowth()
  const markWidth = growth * (ordered ? size * (0.8 + 0.6 * digits) : 20)
  const lineStart = useLineStart()
  return (
    <View role="list" style={{ gap: Math.round(size * 0.5) }}>
      {items.map((item, index) => (
        <View key={index} role="listitem" style={[styles.item, lineStart]}>
          <Text style={[type.style, { color: roles.accent, width: markWidth }]} aria-hidden={!ordered}>
            {ordered ? `${start + index}.` : '•'}
          </Text>
          <View style={styles.itemText}>
            <Blocks blocks={item} {...type} />
          </View>
        </View>
      ))}
    </View>
  )
}

function Runs({
  runs,
  heading,
  style,
  onLink,
  family = 'PublicoHeadline',
}: Type & Extract<HtmlBlock, { kind: 'text' }>) {
  const { roles } = useTheme()
  const Letters = heading ? WholeWords : Text
  return (
    <Letters
      selectable
      role={heading && 'heading'}
      aria-level={heading && 2}
      style={[styles.text, style, { color: roles.text }, heading && font(family, 700)]}
    >
      {runs.map((run, index) => (
        <Run key={index} run={run} onLink={onLink} family={family} />
      ))}
    </Letters>
  )
}

function Run({ run, onLink, family = 'PublicoHeadline' }: Omit<Type, 'style'> & { run: TextRun }) {
  const { roles, isDark } = useTheme()
  const { bold, italic, underline, struck, raised, href } = run
  const words = raised ? raisedText(run.text, raised) : run.text
  if (!bold && !italic && !underline && !struck && !href) return words
  const style = [
    (bold || italic) && font(family, bold ? 700 : 400, italic),
    (underline || href) && styles.underline,
    struck && styles.struck,
    href !== undefined && { color: isDark ? '#9BDDFF' : roles.accent },
  ]
  if (!href) return <Text style={style}>{words}</Text>
  return (
    <LinkText address={href} onPress={() => onLink(href)} style={style}>
      {words}
    </LinkText>
  )
}

const styles = StyleSheet.create({
  faded: { opacity: 0.5 },
  // For browsers: the line under a link ends with its last word, not with the blank behind it.
  text: { whiteSpace: 'pre-line' } as TextStyle,
  quote: { borderLeftWidth: 4, paddingVertical: space.l, paddingHorizontal: space.l },
  item: { flexDirection: 'row' },
  itemText: { flex: 1 },
  underline: { textDecorationLine: 'underline' },
  struck: { textDecorationLine: 'line-through' },
})
