import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { useTimeLeft } from './useTimeLeft'

/** Of the row with three figures for the days, without the white between them; and of all that is white on a phone. */
const [figuresWidth, white] = [216, 168]

/** Counts down to the hour in which the polls close. */
export const ElectionsCountdownBlock = observer(function ElectionsCountdownBlock() {
  const { settings } = useElections()
  const { width, isTablet } = useScreen()
  const { roles } = useTheme()
  const isSideways = holds(useColumn(width), 'page')
  // They stand in one row, also on small phones.
  const scale = Math.min(1, (width - white) / figuresWidth)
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
          <Unit value={left.days} label="DÍAS" scale={scale} />
          <Figures text=":" scale={scale} />
          <Unit value={left.hours} label="HORAS" scale={scale} />
          <Figures text=":" scale={scale} />
          <Unit value={left.minutes} label="MIN" scale={scale} />
        </View>
      </View>
      <FlagLine />
    </View>
  )
})

const Unit = ({ value, label, scale }: { value: number; label: string; scale: number }) => (
  <View style={[styles.unit, { minWidth: 60 * scale }]}>
    <Figures text={String(value).padStart(2, '0')} scale={scale} />
    <AppTranslatableText variant="kicker" tone="textSecondary" allowFontScaling={false}>
      {label}
    </AppTranslatableText>
  </View>
)

const Figures = ({ text, scale }: { text: string; scale: number }) => (
  <AppText
    variant="display"
    tone="accent"
    allowFontScaling={false}
    style={[styles.figures, { fontSize: 36 * scale, lineHeight: 42 * scale }]}
  >
    {text}
  </AppText>
)

const styles = StyleSheet.create({
  // Its own distance, so that nothing is left where the newsroom has switched it off.
  block: { marginBottom: space.xxxl, borderRadius: radius.m, overflow: 'hidden' },
  content: { alignItems: 'center', gap: space.l, padding: space.xl },
  sideways: { flexDirection: 'row', justifyContent: 'center', gap: space.xxxl },
  title: { textAlign: 'center', fontSize: 20, lineHeight: 25 },
  titleBeside: { flexShrink: 1, fontSize: 24, lineHeight: 29 },
  digits: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.m,
    paddingVertical: space.m,
    paddingHorizontal: space.xl,
    borderRadius: radius.m,
  },
  unit: { alignItems: 'center' },
  figures: { fontVariant: ['tabular-nums'], ...font('PublicoHeadline', 800) },
})
