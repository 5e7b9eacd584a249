import { StyleSheet, View } from 'react-native'
import type { Coordinates } from '@/platform/position/Position'
import { useIsUnheard } from '@/ui/layout/useIsUnheard'
import { MapPin } from '@/ui/map/MapPin'
import { useTranslated } from '@/ui/text/translation/useTranslated'

/** Where the reader is. */
export function ReaderMark({ at }: { at: Coordinates }) {
  return (
    <MapPin at={at}>
      <View
        accessible={!useIsUnheard()}
        role="img"
        aria-label={useTranslated('Tu ubicación')}
        style={styles.around}
      >
        <View style={styles.reader} />
      </View>
    </MapPin>
  )
}

const styles = StyleSheet.create({
  around: {
    width: 44,
    height: 44,
    marginBottom: -22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(11, 88, 145, 0.2)',
  },
  reader: {
    width: 18,
    height: 18,
    borderWidth: 3,
    borderRadius: 9,
    borderColor: '#FFFFFF',
    backgroundColor: '#0B5891',
  },
})
