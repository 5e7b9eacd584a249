import { useRef } from 'react'
import { Pressable, ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native'
import { chosen } from '@/platform/screenReader/spoken'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'

interface YearListProps {
  first: number
  last: number
  selected: number
  onSelect: (year: number) => void
}

const perRow = 4
const rowHeight = 44

/** The latest year first: it is the one that is looked for most. */
export function YearList({ first, last, selected, onSelect }: YearListProps) {
  const { roles } = useTheme()
  const list = useRef<ScrollViewInstance>(null)
  // Whoever was born long ago finds their year again, with two rows above it.
  const top = (Math.floor((last - selected) / perRow) - 2) * (rowHeight + space.xs)
  const showSelected = () => list.current?.scrollTo({ y: Math.max(0, top), animated: false })
  const years = Array.from({ length: last - first + 1 }, (_, index) => last - index)
  return (
    <ScrollView
      ref={list}
      onContentSizeChange={showSelected}
      style={styles.list}
      contentContainerStyle={styles.years}
    >
      {years.map((year) => {
        const isSelected = year === selected
        return (
          <Pressable
            key={year}
            role="button"
            {...chosen(isSelected)}
            onPress={() => onSelect(year)}
            style={({ pressed }) => [
              styles.year,
              pressed && { backgroundColor: roles.pressed },
              isSelected && { backgroundColor: roles.accent },
            ]}
          >
            <AppText variant="label" tone={isSelected ? 'onAccent' : 'text'} style={styles.number}>
              {year}
            </AppText>
          </Pressable>
        )
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: { height: 24 + 6 * 44, flexGrow: 0 },
  years: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.xs },
  year: {
    width: `${100 / perRow}%`,
    height: rowHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  number: { fontSize: 16, fontVariant: ['tabular-nums'] },
})
