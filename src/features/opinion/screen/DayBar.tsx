import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DatePicker } from '@/ui/calendar/DatePicker'
import { OpinionDateSelector } from '@/ui/menus/OpinionDateSelector'
import { space, useTheme } from '@/ui/theme'
import { useOpinion } from '../OpinionScope'

/** The archive goes back to here. */
const firstDay = new Date(2020, 0, 1)

/** Chooses what is read: a day of this week, or any date since the archive began. */
export const DayBar = observer(function DayBar() {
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
          isOpen={opinion.isDayMenuOpen}
          onSelect={opinion.selectDay}
          onOtherDates={() => setPicksDate(true)}
          onToggle={opinion.toggleDayMenu}
        />
      </View>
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
    </View>
  )
})

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
  },
})
