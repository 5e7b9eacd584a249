import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { centered } from '@/features/boards/cards/parts/headlineStyles'
import { holds, useColumn } from '@/ui/layout/columns'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { useTimeLeft } from './useTimeLeft'

/** Counts down to the hour in which the polls close. */
export const ElectionsCountdownBlock = observer(function ElectionsCountdownBlock() {
  const { settings } = useElections()
  const { width, isTablet } = useScreen()
  const { roles } = useTheme()
  const isSideways = holds(useColumn(width), 'page')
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
      <View style={[styles.content, isSideways && styles.sideways]}>
        <AppText
          variant="title"
          style={[styles.title, isSideways && styles.titleBeside, { color: roles.onAccentSoft }]}
        >
          {translated ?? title}
        </AppText>
        <View style={[styles.digits, { backgroundColor: roles.surface }]}>
          <Unit value={left.days} label="DÍAS" />
          <Separator />
          <Unit value={left.hours} label="HORAS" />
          <Separator />
          <Unit value={left.minutes} label="MIN" />
        </View>
      </View>
      <FlagLine />
    </View>
  )
})

const Unit = ({ value, label }: { value: number; label: string }) => (
  <View style={styles.unit}>
    <AppText variant="display" tone="accent" allowFontScaling={false} style={styles.value}>
      {String(value).padStart(2, '0')}
    </AppText>
    <AppTranslatableText variant="kicker" tone="textSecondary" allowFontScaling={false}>
      {label}
    </AppTranslatableText>
  </View>
)

const Separator = () => (
  <AppText variant="display" tone="accent" allowFontScaling={false} style={styles.value}>
    :
  </AppText>
)

const styles = StyleSheet.create({
  // Its own distance, so that nothing is left where the newsroom has switched it off.
  block: { marginBottom: space.xxxl, borderRadius: radius.m, overflow: 'hidden' },
  content: { alignItems: 'center', gap: space.l, padding: space.xl },
  sideways: { flexDirection: 'row', justifyContent: 'center', gap: space.xxxl },
  title: { ...centered, fontSize: 20, lineHeight: 25 },
  titleBeside: { flexShrink: 1, fontSize: 24, lineHeight: 29 },
  // One line, on the narrowest phone too.
  digits: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.m,
  },
  unit: { alignItems: 'center', minWidth: 56 },
  value: { fontVariant: ['tabular-nums'], ...font('PublicoHeadline', 800), fontSize: 36, lineHeight: 42 },
})
