import { StyleSheet, View, type ViewStyle } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { useClub } from '../ClubScope'

/** Whoever has drawn the streets is named on them. */
export function MapCredit({ style }: { style: ViewStyle }) {
  const { credit } = useClub().nearby
  if (credit === '') return null
  return (
    <View style={[styles.credit, style]}>
      <AppText variant="caption" allowFontScaling={false} style={styles.text}>
        {credit}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  credit: {
    position: 'absolute',
    paddingHorizontal: 5,
    borderRadius: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    pointerEvents: 'none',
  },
  text: { fontSize: 10, lineHeight: 14, color: '#333333' },
})
