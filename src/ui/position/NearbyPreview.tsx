import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { radius } from '@/ui/theme'

/** The reader in the middle of some streets, with what lies around them. */
export function NearbyPreview() {
  return (
    <View aria-hidden style={styles.map}>
      <View style={[styles.park, { left: '58%', top: '8%' }]} />
      {streets.map((street, index) => (
        <View key={index} style={[styles.street, street]} />
      ))}
      {places.map((place, index) => (
        <View key={index} style={[styles.place, place]}>
          <Icon name="location" size={26} color="#0B5891" filled />
        </View>
      ))}
      <View style={styles.around}>
        <View style={styles.reader} />
      </View>
    </View>
  )
}

const streets: ViewStyle[] = [
  { top: '24%', transform: [{ rotate: '-8deg' }] },
  { top: '62%', transform: [{ rotate: '-8deg' }], height: 14 },
  { top: '44%', left: '-30%', transform: [{ rotate: '78deg' }] },
  { top: '44%', left: '12%', transform: [{ rotate: '78deg' }], height: 14 },
  { top: '44%', left: '48%', transform: [{ rotate: '78deg' }] },
]

const places: ViewStyle[] = [
  { left: '18%', top: '18%' },
  { left: '70%', top: '52%' },
  { left: '34%', top: '66%' },
]

const styles = StyleSheet.create({
  map: {
    minHeight: 170,
    flexGrow: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#E9EDF0',
  },
  park: { position: 'absolute', width: 120, height: 56, borderRadius: radius.m, backgroundColor: '#CFE5CB' },
  street: { position: 'absolute', left: '-10%', width: '120%', height: 8, backgroundColor: '#FFFFFF' },
  place: { position: 'absolute' },
  around: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(11, 88, 145, 0.18)',
  },
  reader: {
    width: 18,
    height: 18,
    borderRadius: radius.pill,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    backgroundColor: '#0B5891',
  },
})
