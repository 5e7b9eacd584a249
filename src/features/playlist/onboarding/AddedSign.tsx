import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { Moving } from '@/ui/loading/Moving'

/** What the finger in the picture brings about: an audio rises out of the button, into the list. */
export function AddedSign() {
  return (
    <View style={styles.place} aria-hidden>
      <Moving
        duration={2600}
        moments={[
          [0, { translateY: 30, opacity: 0 }],
          [0.14, { translateY: 0, opacity: 1 }],
          [0.62, { translateY: -6, opacity: 1 }],
          [0.8, { translateY: -40, opacity: 0 }],
          [1, { translateY: -40, opacity: 0 }],
        ]}
        style={styles.sign}
      >
        <Icon name="headphones" size={20} color="#001423" />
        <Icon name="check" size={18} color="#0B5891" />
      </Moving>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: '77%', top: '42%', pointerEvents: 'none' },
  sign: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: 20,
    backgroundColor: '#F2B33D',
  },
})
