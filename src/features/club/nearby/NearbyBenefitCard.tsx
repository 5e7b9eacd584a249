import { Pressable, StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { distanceInWords, type NearbyBenefit } from './NearbyBenefit'
import type { MapApp } from './useDirections'

interface NearbyBenefitCardProps {
  benefit: NearbyBenefit
  /** In metres, where it is known from where. */
  distance: number | undefined
  onOpen: () => void
  onLead: (app: MapApp) => void
}

/** What there is at a place, and the ways there. */
export function NearbyBenefitCard({ benefit, distance, onOpen, onLead }: NearbyBenefitCardProps) {
  const { roles } = useTheme()
  /** Then the name needs the room of the logo, which says the same. */
  const isLarge = useGrowth() > 1.3
  const { name, discount, description, address, logo } = benefit
  const isShare = discount.includes('%')
  const where = [distance === undefined ? '' : distanceInWords(distance), address].filter(Boolean).join(' · ')
  return (
    <View style={styles.card}>
      <Pressable
        role="link"
        onPress={onOpen}
        style={({ pressed }) => [styles.benefit, { borderColor: roles.divider }, pressed && styles.pressed]}
      >
        {!isLarge && <NetworkPicture url={logo} alt="" fit="contain" style={styles.logo} />}
        <View style={styles.words}>
          <AppText numberOfLines={isLarge ? 2 : 1} style={styles.name}>
            {name}
          </AppText>
          <AppTranslatableText variant="caption" tone="accent" numberOfLines={1}>
            {[!isShare && discount, description].filter(Boolean).join(' · ')}
          </AppTranslatableText>
          <AppText variant="caption" numberOfLines={2}>
            {where}
          </AppText>
        </View>
        {isShare && (
          <View style={styles.badge}>
            <AppText style={[styles.white, styles.discount]}>{discount}</AppText>
            <AppTranslatableText variant="caption" style={styles.white}>
              DE DTO.
            </AppTranslatableText>
          </View>
        )}
      </Pressable>
      <View style={styles.ways}>
        <AppTranslatableText variant="caption" style={styles.question}>
          Cómo llegar?
        </AppTranslatableText>
        <Button label="Google Maps" kind="link" onPress={() => onLead('google_maps')} />
        <Button label="Waze" kind="link" onPress={() => onLead('waze')} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, paddingHorizontal: space.l },
  benefit: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  pressed: { opacity: 0.7 },
  // Whole: cut at its sides, a name is none.
  logo: { width: 50, height: 50, borderRadius: radius.m },
  words: { flex: 1, gap: 1 },
  // The club's green, deep enough for white letters.
  badge: { alignItems: 'center', padding: space.xs, borderRadius: radius.s, backgroundColor: '#1B7A31' },
  white: { color: '#FFFFFF' },
  discount: { ...font('IBMPlexSans', 700), fontSize: 23, lineHeight: 28 },
  name: { ...font('IBMPlexSans', 700), lineHeight: 20 },
  question: { flexShrink: 1, fontWeight: '600' },
  ways: { flexDirection: 'row', alignItems: 'center' },
})
