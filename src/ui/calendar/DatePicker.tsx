import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { ModalLayer } from '@/ui/sheets/ModalLayer'
import { radius, space, useTheme } from '@/ui/theme'
import { Calendar, type CalendarProps } from './Calendar'

interface DatePickerProps extends Omit<CalendarProps, 'onSelect'> {
  isOpen: boolean
  /** The reader leaves without a date. */
  onClose: () => void
  onPick: (date: Date) => void
  /** What the date is for. */
  label: string
}

/** A calendar over everything: the day that the reader touches is the answer. */
export function DatePicker({ isOpen, onClose, onPick, label, ...calendar }: DatePickerProps) {
  const { roles } = useTheme()
  return (
    <ModalLayer isOpen={isOpen} onClose={onClose} label={label} placement="center">
      <View style={[styles.card, { backgroundColor: roles.raised }]}>
        <Calendar {...calendar} onSelect={onPick} />
        <Button label="Cancelar" kind="text" onPress={onClose} style={styles.cancel} />
      </View>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 360, padding: space.m, borderRadius: radius.l },
  cancel: { alignSelf: 'flex-end', marginTop: space.xs },
})
