import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

interface SwitchTileProps {
  title: string
  isOn: boolean
  onChange: (isOn: boolean) => void
  disabled?: boolean
  /** The device is being asked whether it is on. */
  busy?: boolean
  /** Belongs to the row above it. */
  isInner?: boolean
  style?: StyleProp<ViewStyle>
  titleStyle?: TextStyle
}

/** Something that is on or off, with its name. The whole row can be touched. */
export function SwitchTile(props: SwitchTileProps) {
  const { title, isOn, onChange, disabled, busy, isInner, style, titleStyle } = props
  const { roles } = useTheme()
  return (
    <Pressable
      role="switch"
      aria-checked={isOn}
      aria-busy={busy}
      aria-label={useTranslated(title)}
      disabled={disabled || busy}
      onPress={() => onChange(!isOn)}
      style={({ pressed }) => [
        styles.row,
        isInner && styles.inner,
        pressed && { backgroundColor: roles.pressed },
        disabled && styles.disabled,
        style,
      ]}
    >
      <AppTranslatableText variant="label" style={[styles.title, !isInner && styles.main, titleStyle]}>
        {title}
      </AppTranslatableText>
      {busy ? <Spinner size={24} immediate style={styles.busy} /> : <SwitchTrack isOn={isOn} />}
    </Pressable>
  )
}

/** The switch itself, for rows that draw their own words. */
export function SwitchTrack({ isOn }: { isOn: boolean }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.track, { backgroundColor: isOn ? roles.accent : roles.fieldOutline }]}>
      <View
        style={[styles.knob, isOn && styles.on, { backgroundColor: isOn ? roles.onAccent : '#FFFFFF' }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    minHeight: 48,
    paddingVertical: 6,
    borderRadius: radius.m,
  },
  inner: { paddingLeft: space.l },
  disabled: { opacity: 0.4 },
  title: { flex: 1 },
  main: { ...font('IBMPlexSans', 700), fontSize: 15 },
  busy: { width: 46, alignItems: 'center' },
  track: { width: 46, height: 28, borderRadius: 14, padding: 3 },
  knob: { width: 22, height: 22, borderRadius: 11 },
  on: { transform: [{ translateX: 18 }] },
})
