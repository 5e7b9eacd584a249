import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { centered } from '@/features/boards/cards/parts/headlineStyles'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { holds, useColumn } from '@/ui/layout/columns'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { type timeLeft, useTimeLeft } from './useTimeLeft'

/** Counts down to the hour in which the polls close. */
export const ElectionsCountdownBlock = observer(function ElectionsCountdownBlock() {
  const { settings } = useElections()
  const { isTablet, isLandscape } = useScreen()
  const { roles } = useTheme()
  const ground = isTablet ? styles.onTablet : styles.onPhone
  const room = usePageColumn().width - 2 * ground.paddingHorizontal
  const isBeside = holds(useColumn(room), 'double') && isTablet
  const { prefix, highlight, suffix } = settings.countdownTitle(isTablet ? 'tablet' : 'mobile')
  const left = useTimeLeft(settings.countdownDate)
  const title = prefix + highlight + suffix
  const spokenTitle = title.replace(/\s+/g, ' ').trim()
  // Told anew every minute: the translator gets the words once, and the title without the line breaks of the Spanish one.
  const [translated, days, hours, minutes] = useTranslations([spokenTitle, 'días', 'horas', 'minutos']) ?? []
  const label =
    translated === undefined
      ? `${spokenTitle} Faltan ${left.days} días, ${left.hours} horas y ${left.minutes} minutos`
      : `${translated} ${left.days} ${days}, ${left.hours} ${hours}, ${left.minutes} ${minutes}`
  const hint = useTranslated('Información de conteo regresivo')
  if (!settings.hasCountdown) return null
  return (
    <View
      accessible
      role="img"
      aria-label={label.trim()}
      accessibilityHint={hint}
      style={[styles.block, { backgroundColor: roles.accentSoft }]}
    >
      <View
        style={[
          styles.content,
          ground,
          isBeside && styles.beside,
          { gap: isBeside ? (room < 720 ? 48 : 100) : isTablet && !isLandscape ? 32 : 20 },
        ]}
      >
        <AppText
          variant="title"
          style={[styles.title, isBeside && styles.titleBeside, room >= 640 && styles.large]}
        >
          {translated ?? title}
        </AppText>
        <Digits left={left} room={room} />
      </View>
      <FlagLine />
    </View>
  )
})

interface DigitsProps {
  left: ReturnType<typeof timeLeft>
  /** What there is for them and their frame. */
  room: number
}

/** They keep their size with larger letters, and shrink on small phones: their line never breaks. */
function Digits({ left, room }: DigitsProps) {
  const { isTablet, isLandscape } = useScreen()
  const { roles, isDark } = useTheme()
  const size = Math.min(26, (room - 40) / 8.3)
  const color = isDark ? roles.text : roles.accent
  const value = [styles.value, { color, fontSize: size, lineHeight: size * 1.2 }]
  const unit = (figure: number, label: string) => (
    <View style={[styles.unit, { minWidth: size * 2 }]}>
      <AppText allowFontScaling={false} style={value}>
        {String(figure).padStart(2, '0')}
      </AppText>
      <AppTranslatableText
        allowFontScaling={false}
        style={{ color, fontSize: size * 0.58, lineHeight: size * 0.75 }}
      >
        {label}
      </AppTranslatableText>
    </View>
  )
  const separator = (
    <AppText allowFontScaling={false} style={value}>
      :
    </AppText>
  )
  return (
    <View
      style={[
        styles.digits,
        isTablet && styles.digitsOnTablet,
        {
          gap: !isTablet ? size * 0.42 : isLandscape ? 20 : 16,
          backgroundColor: isDark ? '#4A4A4A' : 'rgba(255, 255, 255, 0.75)',
        },
      ]}
    >
      {unit(left.days, 'DÍAS')}
      {separator}
      {unit(left.hours, 'HORAS')}
      {separator}
      {unit(left.minutes, 'MIN')}
    </View>
  )
}

const styles = StyleSheet.create({
  // Its own distance, so that nothing is left where the newsroom has switched it off.
  block: { marginBottom: space.xxxl, borderRadius: radius.m, overflow: 'hidden' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  // With the flag's line below: 210 and 150.
  onPhone: { minHeight: 205, paddingHorizontal: 24, paddingVertical: 24 },
  onTablet: { minHeight: 145, paddingHorizontal: 80, paddingVertical: 30 },
  beside: { flexDirection: 'row' },
  title: { ...centered, fontSize: 20, lineHeight: 24 },
  large: { fontSize: 24, lineHeight: 29 },
  titleBeside: { flexShrink: 1 },
  digits: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: 20,
    borderRadius: radius.m,
  },
  digitsOnTablet: { paddingHorizontal: 36 },
  unit: { alignItems: 'center', gap: 4 },
  value: { fontVariant: ['tabular-nums'], ...font('PublicoHeadline', 800) },
})
