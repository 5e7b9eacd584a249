import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'

/**
 * Stands where a picture is missing: the paper's name, its initial for a person. Fills its frame, but not with the letters:
 * as wide as a picture they would be louder than the headline beside them.
 */
export function MissingPicture({ round = false }: { round?: boolean }) {
  return (
    <View style={styles.fill} aria-hidden>
      <Logo width={round ? '44%' : '52%'} isInitial={round} color="#FFFFFF" />
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#C4D5E5',
  },
})
