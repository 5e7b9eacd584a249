import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DatePicker } from '@/ui/calendar/DatePicker'
import { OpinionDateSelector } from '@/ui/menus/OpinionDateSelector'
import { space, useTheme } from '@/ui/theme'
import { useOpinion } from '../OpinionScope'

/** The archive goes back to here. */
const firstDay = new Date(2020, 0, 1)

/**
 * Chooses what is read: a day of this week, or any date since the archive began. The page may be there twice, once
 * among the tabs and once by itself; only the one before the reader opens its list.
 */
export const DayBar = observer(function DayBar({ isActive }: { isActive: boolean }) {
  const { opinion } = useOpinion()
  const { roles } = useTheme()
  const [picksDate, setPicksDate] = useState(false)
  const today = opinion.today
  return (
    <View style={[styles.bar, { backgroundColor: roles.accentSoft }]}>
      <View>
        <OpinionDateSelector
          label={opinion.selectedLabel}
          days={opinion.days.map(({ name }) => name)}
          selectedIndex={opinion.selectedDayIndex}
          isCustomDate={opinion.isCustomDate}
          isOpen={isActive && opinion.isDayMenuOpen}
          onSelect={opinion.selectDay}
          onOtherDates={() => setPicksDate(true)}
          onToggle={opinion.toggleDayMenu}
        >
          <DatePicker
            isOpen={picksDate}
            onClose={() => setPicksDate(false)}
            onPick={(date) => {
              setPicksDate(false)
              void opinion.selectCustomDate(date)
            }}
            label="Elegir una fecha"
            first={firstDay}
            last={today}
            today={today}
            selected={opinion.customDate ?? today}
          />
        </OpinionDateSelector>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    paddingVertical: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
  },
})
