import { type RefObject, useEffect, useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { chosen } from '@/platform/screenReader/spoken'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'

interface CalendarDayProps {
  day: Date
  isSelected: boolean
  isToday: boolean
  /** The keyboard stands here: of all days, only this one is reached with Tab. */
  isCurrent: boolean
  isOffered: boolean
  takesFocus: RefObject<boolean>
  onPress: (day: Date) => void
}

export function CalendarDay({
  day,
  isSelected,
  isToday,
  isCurrent,
  isOffered,
  takesFocus,
  onPress,
}: CalendarDayProps) {
  const { roles } = useTheme()
  const button = useRef<ViewInstance>(null)
  useEffect(() => {
    if (isCurrent && takesFocus.current) button.current?.focus()
  }, [isCurrent, takesFocus])

  const tone = isSelected ? 'onAccent' : isToday ? 'accent' : 'text'
  return (
    <View style={styles.column}>
      <Pressable
        ref={button}
        role="button"
        aria-label={useTranslatedParts(
          [formatDateSpanish(day, "EEEE, d 'de' MMMM 'de' y") ?? '', isToday ? 'hoy' : ''],
          ', ',
        )}
        {...chosen(isSelected)}
        aria-current={isToday ? 'date' : undefined}
        disabled={!isOffered}
        tabIndex={isCurrent ? 0 : -1}
        onPress={() => onPress(day)}
        style={styles.place}
      >
        {({ pressed }) => (
          <View
            style={[
              styles.day,
              isToday && { borderWidth: 1.5, borderColor: roles.accent },
              pressed && { backgroundColor: roles.accentSoft },
              isSelected && { backgroundColor: roles.accent },
            ]}
          >
            <AppText
              variant="label"
              tone={tone}
              allowFontScaling={false}
              style={[
                styles.number,
                (isSelected || isToday) && styles.strong,
                !isOffered && styles.notOffered,
              ]}
            >
              {day.getDate()}
            </AppText>
          </View>
        )}
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  place: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  day: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: 16, fontVariant: ['tabular-nums'] },
  strong: font('IBMPlexSans', 600),
  notOffered: { opacity: 0.35 },
})
