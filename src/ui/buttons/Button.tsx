import type { Ref } from 'react'
import { Pressable, type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useHint } from '@/ui/text/useHint'
import { radius, space, useTheme } from '@/ui/theme'

interface ButtonProps {
  label: string
  /** Without it the button cannot be pressed. */
  onPress?: () => void
  /** `filled` for the one action of a place, `outlined` beside it, `text` for ways out, `link` inside a text. */
  kind?: 'filled' | 'outlined' | 'text' | 'link'
  /** `pill` for the small round-ended ones that lie on cards, hints and banners. */
  shape?: 'bar' | 'pill'
  icon?: IconName
  disabled?: boolean
  /** Something is under way: the button keeps its size and waits. */
  busy?: boolean
  /** What a screen reader says when the label alone is not enough. */
  hint?: string
  /** For buttons that stand on a picture or a dark ground. */
  color?: string
  background?: string
  /** As wide as its place. */
  wide?: boolean
  style?: StyleProp<ViewStyle>
  ref?: Ref<ViewInstance>
}

/** Of the one action of a place: the same by day, by night and over pictures. */
const main = { ground: '#0B6DB5', ink: '#FFFFFF' } as const

/** The one button of the app. */
export function Button({
  label,
  onPress,
  kind = 'filled',
  shape = 'bar',
  icon,
  disabled = !onPress,
  busy = false,
  hint,
  color,
  background,
  wide = false,
  style,
  ref,
}: ButtonProps) {
  const { roles } = useTheme()
  const onGround = background === undefined ? main.ink : roles.onAccent
  const foreground = color ?? (kind === 'filled' ? onGround : roles.accent)
  const isPill = shape === 'pill'
  return (
    <Pressable
      ref={ref}
      role="button"
      accessibilityHint={useHint(hint)}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={(event) => {
        notePress(event)
        onPress?.()
      }}
      hitSlop={isPill || kind === 'link' ? 4 : undefined}
      style={({ pressed }) => [
        styles.button,
        isPill && styles.pill,
        kind === 'link' && styles.link,
        kind === 'text' && styles.text,
        kind === 'filled' && [styles.edged, { backgroundColor: background ?? main.ground }],
        kind === 'outlined' && [styles.edged, { borderColor: foreground, backgroundColor: background }],
        wide && styles.wide,
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      <View style={[styles.content, busy && styles.waiting]}>
        {icon && <Icon name={icon} size={isPill ? 16 : 18} color={foreground} />}
        <AppTranslatableText
          variant="button"
          style={[
            styles.label,
            isPill && styles.pillLabel,
            kind === 'link' && styles.linkLabel,
            { color: foreground },
          ]}
        >
          {label}
        </AppTranslatableText>
      </View>
      {busy && <Spinner size={20} color={foreground} style={StyleSheet.absoluteFill} immediate />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    maxWidth: '100%',
    paddingHorizontal: space.xl,
    paddingVertical: space.s,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pill: { minHeight: 40, paddingHorizontal: 24, borderRadius: 20 },
  text: { paddingHorizontal: space.m },
  // Where the reader's own colours replace ours, this edge is what tells a button from a text.
  edged: { borderWidth: 1, borderColor: 'transparent' },
  link: { minHeight: 44, minWidth: 80, paddingHorizontal: space.s },
  wide: { alignSelf: 'stretch' },
  pressed: { opacity: 0.72 },
  disabled: { opacity: 0.4 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.s },
  waiting: { opacity: 0 },
  /** Large letters need two lines. */
  label: { textAlign: 'center' },
  pillLabel: { fontSize: 14, lineHeight: 20 },
  linkLabel: { fontSize: 14, lineHeight: 20, textDecorationLine: 'underline' },
})
