import { type ReactNode, useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { AnchoredMenu } from './AnchoredMenu'
import { ChoiceRow } from './ChoiceRow'

interface OpinionDateSelectorProps {
  label: string
  days: readonly string[]
  selectedIndex: number
  /** The date was picked in the calendar, so none of the days is marked. */
  isCustomDate: boolean
  isOpen: boolean
  onSelect: (index: number) => void
  onOtherDates: () => void
  onToggle: () => void
  /** The calendar behind "Otras Fechas", which lies over the list. */
  children?: ReactNode
}

/** The chosen day, and the list of those on offer. Whoever shows it opens and closes the list. */
export function OpinionDateSelector({
  label,
  days,
  selectedIndex,
  isCustomDate,
  isOpen,
  onSelect,
  onOtherDates,
  onToggle,
  children,
}: OpinionDateSelectorProps) {
  const { roles } = useTheme()
  const button = useRef<ViewInstance>(null)
  return (
    <>
      <Pressable
        ref={button}
        role="button"
        aria-expanded={isOpen}
        accessibilityHint={useTranslated('Elegir otra fecha')}
        onPress={(event) => {
          notePress(event)
          onToggle()
        }}
        style={({ pressed }) => [
          styles.button,
          { borderColor: roles.accent, backgroundColor: pressed ? roles.surfaceMuted : roles.surface },
        ]}
      >
        <AppTranslatableText tone="accent" numberOfLines={1} style={styles.label}>
          {label}
        </AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color={roles.accent} />
      </Pressable>
      <AnchoredMenu isOpen={isOpen} onClose={onToggle} label="Fechas" anchor={button}>
        {days.map((day, index) => (
          <DayRow
            key={day}
            label={day}
            isSelected={index === selectedIndex && !isCustomDate}
            onPress={() => onSelect(index)}
          />
        ))}
        <View style={[styles.divider, { backgroundColor: roles.divider }]} />
        <DayRow
          label="Otras Fechas"
          isSelected={isCustomDate}
          onPress={onOtherDates}
          lead={<Icon name="calendar" size={18} color={roles.accent} />}
        />
      </AnchoredMenu>
      {children}
    </>
  )
}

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
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    gap: space.s,
    // As wide as the list that hangs from it.
    width: 300,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: space.l,
    borderWidth: 1,
    borderRadius: radius.m,
  },
  label: { flexShrink: 1 },
  rowLabel: { flex: 1 },
  divider: { height: 1 },
})
