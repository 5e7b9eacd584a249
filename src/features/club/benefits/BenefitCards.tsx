import { memo, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useIsTablet, useScreen, useTheme } from '@/ui/theme'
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
  const ink = color ?? roles.text
  return (
    <View style={styles.type}>
      {/* Two kinds of members together have no sign, and neither has an unknown one. */}
      {(segmentId === 1 || segmentId === 3) && <Icon name={tier.icon} size={12} color={ink} />}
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
  leadLines = 2,
}: {
  benefit: Pick<BenefitListItem, 'discount' | 'lead'>
  size: number
  leadLines?: number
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
      <AppTranslatableText
        variant="kicker"
        tone="text"
        keepsWords
        numberOfLines={leadLines}
        style={styles.lead}
      >
        {benefit.lead}
      </AppTranslatableText>
    </View>
  )
}

interface BenefitCardProps {
  benefit: BenefitListItem
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Leads to the benefit. */
function BenefitCard({ benefit, style, children }: BenefitCardProps) {
  const { benefitId, title, alliedName, discount } = benefit
  const router = useRouter()
  const address = locationOf('detail-benefit-view', { idBenefit: benefitId })
  return (
    <LinkPressable
      address={address}
      onPress={() => router.push(address)}
      aria-label={[useTranslated(discount), alliedName, useTranslated(title)].filter(Boolean).join('. ')}
      style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
    >
      {children}
    </LinkPressable>
  )
}

/** Of the picture over a benefit that the club is proud of. A low window keeps half of its height for the words. */
export function useFeaturedHeight() {
  const { height, isTablet } = useScreen()
  return Math.min(isTablet ? 282 : 220, height / 2)
}

/** A benefit that the club is proud of. */
export const FeaturedBenefitCard = memo(function FeaturedBenefitCard({
  benefit,
}: {
  benefit: BenefitListItem
}) {
  const { roles } = useTheme()
  const height = useFeaturedHeight()
  const growth = useGrowth()
  const { segmentId, imageHome, imageLogo, title, startDate, endDate } = benefit
  return (
    <BenefitCard benefit={benefit}>
      <View>
        <NetworkPicture url={imageHome} alt="" style={{ height }} />
        <View style={styles.onPicture}>
          <Fade colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)']} style={StyleSheet.absoluteFill} />
          <MemberTypeLabel segmentId={segmentId} color="#FFFFFF" />
        </View>
      </View>
      <View style={styles.featured}>
        <View style={styles.row}>
          <NetworkPicture url={imageLogo} alt="" fit="contain" style={styles.logo} />
          <View style={[styles.rule, { backgroundColor: roles.divider }]} />
          <Discount benefit={benefit} size={22} leadLines={growth > 1.3 ? 2 : 1} />
        </View>
        <AppTranslatableText variant="label" numberOfLines={2} style={[styles.strong, styles.centred]}>
          {title}
        </AppTranslatableText>
        <AppTranslatableText variant="caption" numberOfLines={2} style={styles.centred}>
          {formatBenefitValidity(startDate, endDate)}
        </AppTranslatableText>
      </View>
    </BenefitCard>
  )
})

/** One of many benefits. */
export const BenefitGridCard = memo(function BenefitGridCard({ benefit }: { benefit: BenefitListItem }) {
  const { roles } = useTheme()
  const { segmentId, imageHome, imageLogo, title } = benefit
  return (
    <BenefitCard benefit={benefit} style={[styles.raised, { backgroundColor: roles.raised }]}>
      <NetworkPicture url={imageHome} alt="" aspectRatio={1.6} />
      <View style={styles.small}>
        <View style={styles.smallRow}>
          <NetworkPicture url={imageLogo} alt="" fit="contain" style={styles.smallLogo} />
          <View style={[styles.rule, { backgroundColor: roles.divider }]} />
          <Discount benefit={benefit} size={useIsTablet() ? 16 : 13} leadLines={3} />
        </View>
        <AppTranslatableText variant="label" numberOfLines={2} style={[styles.strong, styles.title]}>
          {title}
        </AppTranslatableText>
        <MemberTypeLabel segmentId={segmentId} />
      </View>
    </BenefitCard>
  )
})

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  // Not `flex`: phones that were turned would keep the height of the other way: `computedFlexBasis` of Yoga.
  raised: { flexGrow: 1, borderRadius: radius.s, boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)' },
  pressed: { opacity: 0.8 },
  onPicture: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', padding: 13 },
  featured: { gap: space.s, paddingHorizontal: 13, paddingTop: 10, paddingBottom: space.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  logo: { width: 86, height: 65, borderRadius: radius.s },
  rule: { width: 1, alignSelf: 'stretch' },
  shrink: { flexShrink: 1 },
  // Beside a logo each letter counts.
  lead: { letterSpacing: 0 },
  strong: font('IBMPlexSans', 600),
  centred: { textAlign: 'center' },
  small: { flexGrow: 1, gap: space.s, padding: 10 },
  smallRow: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  smallLogo: { width: 54, height: 41, borderRadius: radius.s },
  title: { flexGrow: 1 },
  type: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
})
