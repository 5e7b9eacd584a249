import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, type TextStyle, View } from 'react-native'
import { Fade } from '@/ui/layout/Fade'
import { useStripPlace } from '@/ui/lists/useStripPlace'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { blocksText, type HtmlBlock, type TableCell } from './parseHtml'
import { columnsOf } from './tableColumns'

interface HtmlTableProps {
  caption: readonly HtmlBlock[]
  rows: readonly (readonly TableCell[])[]
  /** Of the running text around it. */
  style: TextStyle
  renderBlocks: (blocks: readonly HtmlBlock[], style: TextStyle) => ReactNode
}

/** A table in the column of the text. One that needs more room than there is moves sideways by itself. */
export function HtmlTable({ caption, rows, style, renderBlocks }: HtmlTableProps) {
  const { roles } = useTheme()
  const [room, setRoom] = useState(0)
  const [needed, setNeeded] = useState(0)
  const place = useStripPlace(blocksText([{ kind: 'table', caption, rows }]))
  const isEnd = (offset = 0) => offset + room >= needed - 4
  const [isAtEnd = isEnd(place.contentOffset?.x), setAtEnd] = useState<boolean>()
  const size = Math.round((style.fontSize ?? 16) * 0.83)
  const words: TextStyle = {
    ...font('IBMPlexSans', 400),
    fontSize: size,
    lineHeight: Math.round(size * 1.35),
  }
  const strong = { ...words, ...font('IBMPlexSans', 600) }
  const growth = useGrowth()
  const columns = columnsOf(rows)
  const widthOf = (first: number, span: number) => {
    const letters = columns.slice(first, first + span).reduce((sum, column) => sum + column.letters, 0)
    return letters * size * growth * 0.56 + 2 * space.s
  }
  return (
    <View style={styles.table}>
      {caption.length > 0 && renderBlocks(caption, strong)}
      <View>
        <ScrollView
          {...place}
          horizontal
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}
          onContentSizeChange={setNeeded}
          // Only what changes is drawn anew. Told less often, phones would keep the last place to themselves.
          scrollEventThrottle={16}
          onScroll={(event) => {
            place.onScroll?.(event)
            setAtEnd(isEnd(event.nativeEvent.contentOffset.x))
          }}
          contentContainerStyle={styles.room}
          style={{ borderTopWidth: 2, borderColor: roles.text }}
        >
          <View role="table" aria-label={blocksText(caption) || undefined} style={styles.rows}>
            {rows.map((row, index) => {
              let column = 0
              return (
                <View key={index} role="row" style={[styles.row, { borderColor: roles.divider }]}>
                  {row.map((cell, place) => {
                    const first = column
                    column += cell.span
                    const width = widthOf(first, cell.span)
                    const isRight = columns[first]?.isOfNumbers && cell.span === 1
                    const look: TextStyle = {
                      ...(cell.isHead ? strong : words),
                      ...(isRight && styles.number),
                    }
                    return (
                      <View
                        key={place}
                        role={cell.isHead ? (index === 0 ? 'columnheader' : 'rowheader') : 'cell'}
                        style={[
                          styles.cell,
                          { width, flexGrow: width },
                          // The words stand in line with those above and below the table.
                          place === 0 && styles.first,
                          place === row.length - 1 && styles.last,
                        ]}
                      >
                        {renderBlocks(cell.blocks, look)}
                      </View>
                    )
                  })}
                </View>
              )
            })}
          </View>
        </ScrollView>
        {/* A table cut between two columns looks complete. */}
        {needed > room + 4 && !isAtEnd && (
          <Fade direction="right" colors={[`${roles.background}00`, roles.background]} style={styles.more} />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  table: { gap: space.s },
  // The columns share what they don't need.
  room: { flexGrow: 1 },
  rows: { flexGrow: 1 },
  row: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth },
  cell: { flexShrink: 0, paddingVertical: space.s, paddingHorizontal: space.s },
  first: { paddingLeft: 0 },
  last: { paddingRight: 0 },
  more: { position: 'absolute', top: 2, bottom: 0, right: 0, width: 48 },
  number: { textAlign: 'right', fontVariant: ['tabular-nums'] },
})
