import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef, useState } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { DatePicker } from '@/ui/calendar/DatePicker'
import { Icon } from '@/ui/icons/Icon'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { ChoiceRow } from '@/ui/menus/ChoiceRow'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useIsLow, useTheme } from '@/ui/theme'
import { useOpinion } from '../OpinionScope'

/** The archive goes back to here. */
const firstDay = new Date(2020, 0, 1)

/**
 * Chooses what is read: a day of this week, or any date since the archive began. The page may be there twice, once
 * among the tabs and once by itself; only the one before the reader opens its list.
 */
export const OpinionDateSelector = observer(function OpinionDateSelector({
  isActive,
}: {
  isActive: boolean
}) {
  const { opinion } = useOpinion()
  const { days, selectedDayIndex, isCustomDate, today, toggleDayMenu } = opinion
  const { roles, isDark } = useTheme()
  const isLow = useIsLow()
  const button = useRef<ViewInstance>(null)
  const [picksDate, setPicksDate] = useState(false)
  const isOpen = isActive && opinion.isDayMenuOpen
  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: isDark ? '#838383' : roles.accentSoft },
        // Low windows have no white to give away.
        !isLow && styles.apart,
      ]}
    >
      <Pressable
        ref={button}
        role="button"
        aria-expanded={isOpen}
        accessibilityHint={useTranslated('Elegir otra fecha')}
        onPress={(event) => {
          notePress(event)
          toggleDayMenu()
        }}
        style={({ pressed }) => [
          styles.button,
          { borderColor: `${roles.accent}4D`, backgroundColor: pressed ? roles.surfaceMuted : roles.surface },
        ]}
      >
        <AppTranslatableText tone="accent" numberOfLines={1} style={styles.label}>
          {opinion.selectedLabel}
        </AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color={roles.accent} />
      </Pressable>
      <AnchoredMenu isOpen={isOpen} onClose={toggleDayMenu} label="Fechas" anchor={button}>
        {days.map(({ name }, index) => (
          <DayRow
            key={index}
            label={name}
            isSelected={index === selectedDayIndex && !isCustomDate}
            onPress={() => opinion.selectDay(index)}
          />
        ))}
        <View style={[styles.divider, { backgroundColor: roles.divider }]} />
        <DayRow
          label="Otras Fechas"
          isSelected={isCustomDate}
          onPress={() => setPicksDate(true)}
          lead={<Icon name="calendar" size={18} color={roles.accent} />}
        />
      </AnchoredMenu>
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

interface DayRowProps {
  label: string
  isSelected: boolean
  onPress: () => void
  lead?: ReactNode
}

function DayRow({ label, isSelected, ...row }: DayRowProps) {
  return (
    <ChoiceRow isSelected={isSelected} {...row}>
      <AppTranslatableText variant="label" tone={isSelected ? 'accent' : 'text'} style={styles.rowLabel}>
        {label}
      </AppTranslatableText>
    </ChoiceRow>
  )
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 56,
    paddingVertical: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.l,
  },
  apart: { marginTop: 30 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    // As wide as the list that hangs from it.
    width: 300,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: space.l,
    // With its border 40 high; large letters make it higher.
    paddingVertical: 7,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  label: { flexShrink: 1 },
  rowLabel: { ...font('IBMPlexSans', 400), flex: 1 },
  divider: { height: 1 },
})
