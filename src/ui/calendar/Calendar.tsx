import { useRef, useState } from 'react'
import { type KeyDownEvent, Pressable, StyleSheet, View } from 'react-native'
import { capitalised } from '@/core/text/capitalised'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { IconButton } from '@/ui/buttons/IconButton'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { CalendarDay } from './CalendarDay'
import { addMonths, clampDay, type DayRange, dayAfterKey, isSameDay, isWithin, weeksOfMonth } from './days'
import { YearList } from './YearList'

export interface CalendarProps extends DayRange {
  selected: Date
  today: Date
  onSelect: (date: Date) => void
}

const weekdays = ['L', 'M', 'M', 'J', 'V', 'S', 'D']

/** One month, with the way to the others. The arrow keys go from day to day, Page Up and Page Down by months. */
export function Calendar({ selected, today, first, last, onSelect }: CalendarProps) {
  const { roles } = useTheme()
  const range = { first, last }
  /** The day on which the keyboard stands; its month is the one in view. */
  const [current, setCurrent] = useState(() => clampDay(selected, range))
  const [choosesYear, toggleYears] = useFold()
  /** The reader who moves by keys takes the focus along; one who turns pages keeps it on the button. */
  const takesFocus = useRef(true)

  const turn = (months: number) => {
    takesFocus.current = false
    setCurrent(clampDay(addMonths(current, months), range))
  }
  const onKey = (event: KeyDownEvent) => {
    const next = dayAfterKey(current, event.nativeEvent.key, event.nativeEvent.shiftKey)
    if (!next) return
    event.preventDefault()
    takesFocus.current = true
    setCurrent(clampDay(next, range))
  }

  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Pressable
          role="button"
          aria-expanded={choosesYear}
          accessibilityHint={useTranslated('Elegir el año')}
          onPress={toggleYears}
          style={({ pressed }) => [styles.month, pressed && { backgroundColor: roles.pressed }]}
        >
          <AppTranslatableText variant="title" {...tellsChanges} style={styles.monthName}>
            {monthName(current)}
          </AppTranslatableText>
          <Icon name={choosesYear ? 'chevronUp' : 'chevronDown'} size={18} color={roles.textSecondary} />
        </Pressable>
        <IconButton
          icon="chevronLeft"
          label="Mes anterior"
          disabled={monthOf(current) <= monthOf(first)}
          onPress={() => turn(-1)}
        />
        <IconButton
          icon="chevronRight"
          label="Mes siguiente"
          disabled={monthOf(current) >= monthOf(last)}
          onPress={() => turn(1)}
        />
      </View>
      {choosesYear ? (
        <YearList
          first={first.getFullYear()}
          last={last.getFullYear()}
          selected={current.getFullYear()}
          onSelect={(year) => {
            turn((year - current.getFullYear()) * 12)
            // The list goes, and whoever moves by keys would be nowhere.
            takesFocus.current = true
            toggleYears()
          }}
        />
      ) : (
        <View style={styles.page}>
          <View style={styles.week} aria-hidden>
            {weekdays.map((name, index) => (
              <AppText key={index} variant="caption" style={styles.weekday}>
                {name}
              </AppText>
            ))}
          </View>
          <View onKeyDown={onKey}>
            {weeksOfMonth(current).map((week, index) => (
              <View key={index} style={styles.week}>
                {week.map((day, column) =>
                  day ? (
                    <CalendarDay
                      key={column}
                      day={day}
                      isSelected={isSameDay(day, selected)}
                      isToday={isSameDay(day, today)}
                      isCurrent={isSameDay(day, current)}
                      isOffered={isWithin(day, range)}
                      takesFocus={takesFocus}
                      onPress={onSelect}
                    />
                  ) : (
                    <View key={column} style={styles.open} />
                  ),
                )}
              </View>
            ))}
          </View>
        </View>
      )}
    </View>
  )
}

const monthOf = (date: Date) => 12 * date.getFullYear() + date.getMonth()

/** "Marzo de 2026" */
function monthName(date: Date): string {
  const name = formatDateSpanish(date, "MMMM 'de\u00a0'y") ?? ''
  return capitalised(name)
}

const styles = StyleSheet.create({
  calendar: { width: '100%' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: space.s },
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 44,
    marginRight: 'auto',
    flexShrink: 1,
    paddingHorizontal: space.s,
    borderRadius: radius.s,
  },
  /** On the smallest phones a long name takes two lines, which are as high as the buttons beside it. */
  monthName: { flexShrink: 1, lineHeight: 22 },
  /** Six weeks, so that nothing moves from one month to the next. */
  page: { height: 24 + 6 * 44 },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, height: 24, textAlign: 'center' },
  open: { flex: 1 },
})
