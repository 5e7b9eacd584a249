import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClubUser } from '@/core/storage/ClubUser'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { Icon } from '@/ui/icons/Icon'
import { Fade } from '@/ui/layout/Fade'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space } from '@/ui/theme'
import { ClubLogo } from '../frame/ClubLogo'
import { tierOf } from '../frame/tiers'

/** Width by height of a card in one's purse. */
const shape = 1068 / 635

/** Says who the member is, and what kind of one, at a glance. */
export function ClubMemberCard({ user }: { user: ClubUser }) {
  const [width, setWidth] = useState(0)
  const { colors, stripe, icon, name } = tierOf(user.segmentId)
  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.card}>
      <Fade direction="right" colors={colors} style={StyleSheet.absoluteFill} />
      <View style={styles.breeze}>
        <Icon name="wind" size={width * 0.62} color="rgba(255, 255, 255, 0.13)" />
      </View>
      <View style={styles.words}>
        <View style={styles.person}>
          <ClubLogo color="#FFFFFF" />
          <View style={styles.greeting}>
            <AppTranslatableText style={styles.white}>¡Hola!</AppTranslatableText>
            <AppText ref={keepAsWritten} variant="headline" keepsWords style={styles.white}>
              {[user.namePartner, user.lastName].filter(Boolean).join(' ')}
            </AppText>
          </View>
        </View>
        <View style={[styles.stripe, { backgroundColor: stripe }]}>
          <Icon name={icon} size={18} color="#FFFFFF" />
          <AppTranslatableText variant="label" keepsWords style={[styles.white, styles.tier]}>
            {name}
          </AppTranslatableText>
        </View>
      </View>
      <View style={styles.lowest} />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: 440,
    alignSelf: 'center',
    borderRadius: radius.l,
    overflow: 'hidden',
    boxShadow: '0 8px 24px rgba(0, 20, 35, 0.22)',
  },
  breeze: { position: 'absolute', right: '-14%', top: '4%' },
  words: { flex: 1 },
  /** As high as a card of this width is at least, from the first moment. Larger letters make a higher one. */
  lowest: { width: 0, paddingTop: `${100 / shape}%` },
  person: { flex: 1, justifyContent: 'space-between', gap: space.xl, padding: space.xl },
  greeting: { gap: 2 },
  white: { color: '#FFFFFF' },
  tier: { flexShrink: 1 },
  stripe: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.xl,
    paddingVertical: space.m,
  },
})
