import { StyleSheet, View } from 'react-native'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import type { BenefitDetail } from '../data/Benefit'

const most = 12

/** At a till in a basement: the benefits that this device has seen can be shown without a network. */
export function KeptBenefits({ benefits }: { benefits: readonly BenefitDetail[] }) {
  const router = useRouter()
  const { roles } = useTheme()
  if (benefits.length === 0) return null
  return (
    <View>
      <AppTranslatableText variant="smallTitle" role="heading">
        Estos los puedes mostrar sin conexión
      </AppTranslatableText>
      {benefits.slice(0, most).map(({ id, discount, alliedName, title }) => {
        const address = locationOf('detail-benefit-view', { idBenefit: id })
        return (
          <LinkPressable
            key={id}
            address={address}
            onPress={() => router.push(address)}
            style={({ pressed }) => [
              styles.row,
              { borderColor: roles.divider },
              pressed && { backgroundColor: roles.pressed },
            ]}
          >
            <AppTranslatableText variant="title" tone="accent" style={styles.discount}>
              {discount}
            </AppTranslatableText>
            <View style={styles.words}>
              <AppText variant="label">{alliedName}</AppText>
              <AppTranslatableText variant="caption">{title}</AppTranslatableText>
            </View>
            <Icon name="chevronRight" size={20} color={roles.textTertiary} />
          </LinkPressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 60,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  discount: { minWidth: 62 },
  words: { flex: 1 },
})
