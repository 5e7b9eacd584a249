import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { BottomShade } from '@/ui/pictures/BottomShade'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import type { BenefitListItem } from '../data/Benefit'
import { tierOf } from '../frame/tiers'
import { formatBenefitValidity } from './validity'

/** The members that a benefit is for. */
export function MemberTypeLabel({
  segmentId,
  color,
  label,
}: {
  segmentId: number
  color?: string
  label?: string
}) {
  const { roles } = useTheme()
  const tier = tierOf(segmentId)
  const ink = color ?? roles.textSecondary
  return (
    <View style={styles.type}>
      {/* Two kinds of members together have no sign, and neither has an unknown one. */}
      {(segmentId === 1 || segmentId === 3) && <Icon name={tier.icon} size={13} color={ink} />}
      <AppTranslatableText variant="caption" style={[styles.shrink, { color: ink }]}>
        {label ?? tier.cardLabel}
      </AppTranslatableText>
    </View>
  )
}

/** What a benefit is worth, as large as it deserves. */
export function Discount({
  benefit,
  size,
}: {
  benefit: Pick<BenefitListItem, 'discount' | 'lead'>
  size: number
}) {
  return (
    <View style={styles.shrink}>
      <AppTranslatableText
        variant="headline"
        tone="accent"
        style={{ fontSize: size, lineHeight: size * 1.15 }}
      >
        {benefit.discount}
      </AppTranslatableText>
      <AppTranslatableText variant="kicker" tone="text" numberOfLines={2}>
        {benefit.lead}
      </AppTranslatableText>
    </View>
  )
}

interface BenefitCardProps {
  benefit: BenefitListItem
  style?: ViewStyle
  children: ReactNode
}

/** Leads to the benefit. */
function BenefitCard({ benefit, style, children }: BenefitCardProps) {
  const { benefitId, title, alliedName, discount } = benefit
  const router = useRouter()
  const { roles } = useTheme()
  const address = locationOf('detail-benefit-view', { idBenefit: benefitId })
  return (
    <LinkPressable
      address={address}
      onPress={() => router.push(address)}
      aria-label={[useTranslated(discount), alliedName, useTranslated(title)].filter(Boolean).join('. ')}
      style={({ pressed }) => [
        styles.card,
        style,
        { backgroundColor: roles.raised, borderColor: roles.divider },
        pressed && styles.pressed,
      ]}
    >
      {children}
    </LinkPressable>
  )
}

/** A benefit that the club is proud of. */
export function FeaturedBenefitCard({ benefit }: { benefit: BenefitListItem }) {
  const { roles } = useTheme()
  const { segmentId, imageHome, imageLogo, title, startDate, endDate } = benefit
  return (
    <BenefitCard benefit={benefit}>
      <View>
        <NetworkPicture url={imageHome} alt="" aspectRatio={16 / 9} />
        <BottomShade />
        <View style={styles.onPicture}>
          <MemberTypeLabel segmentId={segmentId} color="#FFFFFF" />
        </View>
      </View>
      <View style={styles.featured}>
        <View style={styles.row}>
          <NetworkPicture url={imageLogo} alt="" fit="contain" style={styles.logo} />
          <View style={[styles.rule, { backgroundColor: roles.divider }]} />
          <Discount benefit={benefit} size={26} />
        </View>
        <AppTranslatableText variant="smallTitle" numberOfLines={2}>
          {title}
        </AppTranslatableText>
        <AppTranslatableText variant="caption" numberOfLines={2}>
          {formatBenefitValidity(startDate, endDate)}
        </AppTranslatableText>
      </View>
    </BenefitCard>
  )
}

/** One of many benefits. */
export function BenefitGridCard({ benefit }: { benefit: BenefitListItem }) {
  const { segmentId, imageHome, imageLogo, title } = benefit
  return (
    <BenefitCard benefit={benefit} style={styles.fill}>
      <NetworkPicture url={imageHome} alt="" aspectRatio={1.6} />
      <View style={styles.small}>
        <View style={styles.row}>
          <NetworkPicture url={imageLogo} alt="" fit="contain" style={styles.smallLogo} />
          <Discount benefit={benefit} size={20} />
        </View>
        <AppTranslatableText variant="smallTitle" numberOfLines={3} style={styles.title}>
          {title}
        </AppTranslatableText>
        <MemberTypeLabel segmentId={segmentId} />
      </View>
    </BenefitCard>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, borderWidth: StyleSheet.hairlineWidth, overflow: 'hidden' },
  // Not `flex`: phones that were turned would keep the height of the other way: `computedFlexBasis` of Yoga.
  fill: { flexGrow: 1 },
  pressed: { opacity: 0.8 },
  onPicture: { position: 'absolute', left: space.m, right: space.m, bottom: 10, alignItems: 'center' },
  featured: { gap: space.s, padding: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  logo: { width: 86, height: 65, borderRadius: radius.s },
  rule: { width: 1, alignSelf: 'stretch' },
  shrink: { flexShrink: 1 },
  small: { flexGrow: 1, gap: space.s, padding: 10 },
  smallLogo: { width: 54, height: 41, borderRadius: radius.s },
  title: { flexGrow: 1 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 5 },
})
