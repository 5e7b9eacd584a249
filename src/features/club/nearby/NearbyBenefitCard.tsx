import { Pressable, StyleSheet, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { distanceInWords, type NearbyBenefit } from './NearbyBenefit'

interface NearbyBenefitCardProps {
  benefit: NearbyBenefit
  /** In metres, where it is known from where. */
  distance: number | undefined
  onOpen: () => void
}

/** What there is at a place. */
export function NearbyBenefitCard({ benefit, distance, onOpen }: NearbyBenefitCardProps) {
  const { roles } = useTheme()
  /** Then the name needs the room of the logo, which says the same. */
  const isLarge = useGrowth() > 1.3
  const { name, discount, description, address, logo } = benefit
  const isShare = discount.includes('%')
  const where = [distance === undefined ? '' : distanceInWords(distance), address].filter(Boolean).join(' · ')
  return (
    <Pressable
      role="link"
      onPress={onOpen}
      style={({ pressed }) => [
        styles.benefit,
        isLarge && styles.alone,
        { borderColor: roles.divider },
        pressed && styles.pressed,
      ]}
    >
      {!isLarge && <NetworkPicture url={logo} alt="" fit="contain" style={styles.logo} />}
      <View style={styles.words}>
        <AppText numberOfLines={2} style={[styles.name, isLarge && styles.smallName]}>
          {name}
        </AppText>
        <AppTranslatableText variant="caption" tone="accent" numberOfLines={2} style={styles.line}>
          {[!isShare && discount, description].filter(Boolean).join(' · ')}
        </AppTranslatableText>
        <AppText variant="caption" numberOfLines={2} style={styles.line}>
          {where}
        </AppText>
      </View>
      {isShare && (
        <View style={styles.badge}>
          <AppText style={[styles.white, styles.discount, isLarge && styles.smallDiscount]}>
            {discount}
          </AppText>
          <AppTranslatableText variant="caption" style={styles.white}>
            DE DTO.
          </AppTranslatableText>
        </View>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  benefit: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    // In line with the words above it.
    marginLeft: space.xl,
    // No more: names need the width.
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  // No next one is seen at its side.
  alone: { marginRight: space.xl },
  pressed: { opacity: 0.7 },
  // Whole: cut at its sides, a name is none.
  logo: { width: 50, height: 50, borderRadius: radius.m, backgroundColor: 'transparent' },
  words: { flex: 1 },
  // The club's green, deep enough for white letters.
  badge: { alignItems: 'center', padding: space.xs, borderRadius: radius.s, backgroundColor: '#1B7A31' },
  white: { color: '#FFFFFF' },
  discount: { ...font('IBMPlexSans', 700), fontSize: 23, lineHeight: 28 },
  // Close together: the card has room for two lines of each.
  name: { ...font('IBMPlexSans', 700), lineHeight: 19 },
  line: { lineHeight: 15 },
  // Beside each other they would have no room for a whole name.
  smallDiscount: { fontSize: 18, lineHeight: 22 },
  smallName: { fontSize: 14, lineHeight: 18 },
})
