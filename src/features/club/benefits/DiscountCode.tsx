import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import type { BenefitDetail } from '../data/Benefit'
import { isForMember, tierOf } from '../frame/tiers'

/** By the size of its type, with the gap after it. */
const widestLetter = 0.86

/** What a member shows at the till. Nobody else sees it. */
export const DiscountCode = observer(function DiscountCode({
  detail,
  isComing,
  onEnter,
}: {
  detail: BenefitDetail
  /** No newer answer has failed. */
  isComing: boolean
  onEnter: () => void
}) {
  const { members } = useClub()
  const { roles } = useTheme()
  const [isShown, setIsShown] = useState(false)
  // Until it is laid out: a phone's whole column. The code has its size at once.
  const [width, setWidth] = useState(useScreen().width - 2 * space.xl)
  const growth = useGrowth()
  const tier = members.user && tierOf(members.user.segmentId)
  const tierName = useTranslated(tier?.name)
  const { user, isBusy } = members
  const { codigoDescuento, segmentId } = detail
  // The club tells no code to whom it doesn't know. Whoever it has just met waits for theirs in the same place.
  const [toldToStranger, setToldToStranger] = useState<BenefitDetail>()
  if (!user && toldToStranger !== detail) setToldToStranger(detail)
  // As large as fits into one line: half a code is none.
  const room = (width - 2 * space.xl) / codigoDescuento.length
  const size = Math.min(38, Math.max(12, room / widestLetter / growth))

  if (!user)
    return <Button label="Identifícate para usarlo" icon="card" onPress={onEnter} busy={isBusy} wide />
  if (!isForMember(segmentId, user.segmentId))
    return (
      <View style={[styles.note, { backgroundColor: roles.surfaceMuted }]}>
        <Icon name="lock" size={20} color={roles.textSecondary} />
        <AppTranslatableText variant="summary" style={styles.words}>
          {`Este beneficio es para otros socios: ${tierOf(segmentId).detailLabel}. Tú eres ${tier?.name}.`}
        </AppTranslatableText>
      </View>
    )
  const isAwaited = codigoDescuento === '' && isComing && toldToStranger === detail
  if (codigoDescuento === '' && !isAwaited) return null
  if (!isShown || isAwaited)
    return (
      <Button
        label="Ver código de descuento"
        icon="ticket"
        onPress={() => setIsShown(true)}
        busy={isAwaited}
        wide
      />
    )
  return (
    <View
      {...tellsChanges}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.ticket, { backgroundColor: tier?.stripe }]}
    >
      <View style={styles.notches}>
        <View style={[styles.notch, { backgroundColor: roles.background }]} />
        <View style={[styles.notch, { backgroundColor: roles.background }]} />
      </View>
      <AppTranslatableText variant="kicker" style={styles.white}>
        Código de descuento
      </AppTranslatableText>
      {/* A till knows no translated code. */}
      <AppText
        ref={keepAsWritten}
        selectable
        variant="display"
        style={[styles.code, { fontSize: size, lineHeight: size * 1.2 }]}
      >
        {codigoDescuento}
      </AppText>
      <AppText variant="caption" style={styles.white}>
        {[user.namePartner, user.lastName].filter(Boolean).join(' ')} · {tierName}
      </AppText>
    </View>
  )
})

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: space.m, padding: space.l, borderRadius: radius.m },
  words: { flex: 1 },
  ticket: {
    alignItems: 'center',
    gap: space.xs,
    padding: space.xl,
    borderRadius: radius.l,
    overflow: 'hidden',
  },
  // No share of the height says where they are: phones leave the padding out of it.
  notches: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -13,
    right: -13,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  notch: { width: 26, height: 26, marginTop: 14, borderRadius: 13 },
  white: { color: '#FFFFFF', textAlign: 'center' },
  code: { color: '#FFFFFF', letterSpacing: 1.5, textAlign: 'center' },
})
