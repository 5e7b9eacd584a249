import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClubUser } from '@/core/storage/ClubUser'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen } from '@/ui/theme'
import { ClubLogo } from '../frame/ClubLogo'
import { isKnownTier, tierOf } from '../frame/tiers'

/** The card as it was drawn. All of it grows with its width. */
const drawn = { width: 1068, height: 635, stripe: 91, foot: 110, logo: 304 }
const share = (length: number) => `${(100 * length) / drawn.width}%` as const

/** Says who the member is, and what kind of one, at a glance. */
export function ClubMemberCard({ user }: { user: ClubUser }) {
  const [width, setWidth] = useState(0)
  const { isTablet, isLow } = useScreen()
  const { colors, stripe, icon, name } = tierOf(user.segmentId)
  const margin = isTablet ? '3.5%' : '5%'
  const letters = [styles.white, isTablet && styles.onTablet]
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // As wide as the page of a phone held sideways it would be higher than the screen.
      style={[styles.card, isLow && styles.low]}
    >
      <Fade direction="right" colors={colors} style={StyleSheet.absoluteFill} />
      <View style={styles.breeze}>
        <Icon name="wind" size={width * 0.62} color="rgba(255, 255, 255, 0.13)" />
      </View>
      <View style={styles.words}>
        <View style={[styles.person, { paddingHorizontal: margin }]}>
          <AppTranslatableText variant="label" style={letters}>
            ¡Hola!
          </AppTranslatableText>
          <AppText ref={keepAsWritten} variant="title" keepsWords style={styles.white}>
            {[user.namePartner, user.lastName].filter(Boolean).join(' ')}
          </AppText>
        </View>
        <View style={[styles.stripe, { backgroundColor: stripe }]}>
          <View style={{ paddingTop: share(drawn.stripe) }} />
          <View style={[styles.tier, { paddingLeft: margin }]}>
            {isKnownTier(user.segmentId) && <Icon name={icon} size={18} color="#FFFFFF" />}
            <AppTranslatableText variant="label" keepsWords style={[letters, styles.tierName]}>
              {name}
            </AppTranslatableText>
          </View>
          <View style={styles.logo}>{width > 0 && <ClubLogo width={width * 0.22} color="#000000" />}</View>
        </View>
        <View style={{ paddingTop: share(drawn.foot) }} />
      </View>
      <View style={styles.lowest} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: '100%',
    alignSelf: 'center',
    borderRadius: radius.l,
    overflow: 'hidden',
    boxShadow: '0 8px 24px rgba(0, 20, 35, 0.22)',
  },
  low: { maxWidth: 440 },
  breeze: { position: 'absolute', right: '-14%', top: '4%' },
  words: { flex: 1 },
  /** As high as a card of this width is at least, from the first moment. Larger letters make a higher one. */
  lowest: { width: 0, paddingTop: share(drawn.height) },
  person: { flex: 1, justifyContent: 'flex-end', gap: space.xs, paddingTop: space.l, paddingBottom: 30 },
  white: { color: '#FFFFFF' },
  onTablet: { fontSize: 18, lineHeight: 24 },
  stripe: { flexDirection: 'row', alignItems: 'center' },
  tier: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.xs, paddingRight: space.s },
  tierName: { flexShrink: 1 },
  /** A little higher than the stripe at whose end it stands. */
  logo: {
    width: share(drawn.logo),
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: -5,
    borderTopLeftRadius: radius.m,
    borderBottomLeftRadius: radius.m,
    backgroundColor: '#FFFFFF',
  },
})
