import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'

interface StepButtonsProps {
  /** Absent at the end of the road. */
  onBack?: () => void
  onForward?: () => void
}

/** Back and forward in a list that moves sideways. */
export function StepButtons({ onBack, onForward }: StepButtonsProps) {
  return (
    <View style={styles.row}>
      <IconButton
        icon="chevronLeft"
        label="Anterior"
        size={22}
        disabled={!onBack}
        onPress={() => onBack?.()}
      />
      <IconButton
        icon="chevronRight"
        label="Siguiente"
        size={22}
        disabled={!onForward}
        onPress={() => onForward?.()}
      />
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', marginVertical: -10, marginRight: -10 } })
