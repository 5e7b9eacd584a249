import { StyleSheet, View } from 'react-native'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { Moving } from './Moving'

/** Runs along the top edge while something is being loaded behind what is shown already. */
export function LoadingLine() {
  const { roles } = useTheme()
  return (
    <View role="progressbar" accessibilityLabel={useTranslated('Cargando')} style={styles.line}>
      <Moving
        duration={1_200}
        moments={[
          [0, { shiftX: -1 }],
          [1, { shiftX: 3 }],
        ]}
        style={[styles.piece, { backgroundColor: roles.accent }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, left: 0, right: 0, height: 2, overflow: 'hidden' },
  piece: { width: '33%', height: 2 },
})
