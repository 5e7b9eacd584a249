import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'

/** Whoever has drawn the streets is named on them. */
export function MapCredit({ text }: { text: string }) {
  if (text === '') return null
  return (
    <View style={styles.credit}>
      <AppText variant="caption" allowFontScaling={false} style={styles.text}>
        {text}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  credit: {
    paddingHorizontal: 5,
    borderRadius: 3,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    pointerEvents: 'none',
  },
  text: { fontSize: 10, lineHeight: 14, color: '#333333' },
})
