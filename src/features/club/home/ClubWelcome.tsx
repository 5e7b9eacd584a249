import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { Fade } from '@/ui/layout/Fade'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'
import { ClubJoy, clubJoys } from '../frame/ClubJoy'
import { ClubLogo } from '../frame/ClubLogo'
import { tierOf } from '../frame/tiers'

const reasons: readonly [icon: IconName, title: string, text: string][] = [
  ['food', 'Descuentos cerca de ti', 'Restaurantes, cines, farmacias, hoteles y tiendas de todo el país.'],
  ['ticket', 'Tu código en el celular', 'Muéstralo en la caja, también cuando no haya señal.'],
  ['savings', 'Cuentas claras', 'Mira cuánto has ahorrado en seis meses o en un año.'],
]

/** For whoever isn't signed in: what the club is, and the way into it. */
export function ClubWelcome({ onEnter }: { onEnter: () => void }) {
  const { roles } = useTheme()
  const { colors } = tierOf(1)
  const growth = Math.min(1.5, useGrowth())
  return (
    <View style={styles.page}>
      <View style={styles.hero}>
        <Fade direction="right" colors={colors} style={StyleSheet.absoluteFill} />
        <View style={styles.breeze}>
          <Icon name="wind" size={230} color="rgba(255, 255, 255, 0.16)" />
        </View>
        <ClubLogo width={120} color="#FFFFFF" ground="rgba(255, 255, 255, 0.18)" />
        <AppTranslatableText variant="display" role="heading" aria-level={1} style={styles.white}>
          Tu diario también te invita a comer
        </AppTranslatableText>
        <AppTranslatableText style={styles.white}>
          Los socios del club pagan menos en más de sesenta comercios.
        </AppTranslatableText>
        <Button
          label="Ingresar al club"
          onPress={onEnter}
          color={tierOf(1).stripe}
          background="#FFFFFF"
          style={styles.enter}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.joys}
      >
        {clubJoys.map((joy) => (
          <View key={joy.picture} style={[styles.joy, { width: 168 * growth, height: 112 * growth }]}>
            <ClubJoy joy={joy} foot={space.s} />
          </View>
        ))}
      </ScrollView>
      {reasons.map(([icon, title, text]) => (
        <View key={title} style={styles.reason}>
          <View style={[styles.badge, { backgroundColor: roles.accentSoft }]}>
            <Icon name={icon} size={22} color={roles.accent} />
          </View>
          <View style={styles.words}>
            <AppTranslatableText variant="smallTitle">{title}</AppTranslatableText>
            <AppTranslatableText variant="summary">{text}</AppTranslatableText>
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: space.xl, padding: space.xl, paddingBottom: space.xxl },
  hero: {
    gap: space.l,
    padding: space.xl,
    paddingVertical: space.xxl,
    borderRadius: radius.l,
    overflow: 'hidden',
  },
  breeze: { position: 'absolute', right: -50, bottom: -46 },
  white: { color: '#FFFFFF' },
  enter: { alignSelf: 'flex-start' },
  // To the edges of the page, so that it can be seen to go on.
  strip: { flexGrow: 0, marginHorizontal: -space.xl },
  joys: { gap: space.m, paddingHorizontal: space.xl },
  joy: { borderRadius: radius.m, overflow: 'hidden' },
  reason: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.xs },
  badge: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, gap: 2 },
})
