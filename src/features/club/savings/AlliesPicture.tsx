import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { radius, space } from '@/ui/theme'
import { benefitCategories } from '../benefits/BenefitFiltersProvider'
import { categoryColors } from './ClubUsageSummary'

/** From the kind of shops where members save most to the others. */
const order = [3, 5, 6, 4, 2, 1]
const highest = 168
const lowest = 64

/** Where members like to save: a picture without figures, for who has none of their own yet. */
export function AlliesPicture() {
  const step = (highest - lowest) / (order.length - 1)
  return (
    <View aria-hidden style={styles.picture}>
      {order.map((id, rank) => {
        const { icon } = benefitCategories.find((category) => category.id === id)!
        return (
          <View
            key={id}
            style={[styles.column, { height: highest - rank * step, backgroundColor: categoryColors[id] }]}
          >
            <View style={styles.sign}>
              <Icon name={icon} size={20} color="#18335E" />
            </View>
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'flex-end', alignSelf: 'center', gap: space.s },
  column: {
    width: 46,
    alignItems: 'center',
    paddingTop: 5,
    borderTopLeftRadius: 23,
    borderTopRightRadius: 23,
    borderBottomLeftRadius: radius.s,
    borderBottomRightRadius: radius.s,
  },
  sign: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
  },
})
