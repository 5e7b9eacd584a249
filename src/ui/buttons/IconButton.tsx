import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { chosen, describedBy } from '@/platform/screenReader/spoken'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useHeardAsAction } from '@/ui/layout/useHeardAsAction'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { radius, useTheme } from '@/ui/theme'

interface IconButtonProps {
  icon: IconName
  /** The button's name for screen readers: it has no other text. */
  label: string
  /** Whom the button is for, or a reader's own words. Said after the label, in every language as it is written. */
  person?: string
  /** The `id` of what the button belongs to, where there are many with this label. */
  belongsTo?: string
  /** What a screen reader says when the label alone is not enough. */
  hint?: string
  onPress: () => void
  size?: number
  color?: string
  filled?: boolean
  selected?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export function IconButton({
  icon,
  label,
  person,
  belongsTo,
  hint,
  onPress,
  size = 24,
  color,
  filled,
  selected,
  disabled,
  style,
}: IconButtonProps) {
  const { roles } = useTheme()
  const name = useTranslatedLabel(label)
  return (
    <Pressable
      role="button"
      aria-label={person ? `${name} ${person}` : name}
      accessibilityHint={useHint(hint)}
      {...chosen(selected)}
      {...describedBy(belongsTo)}
      {...useHeardAsAction()}
      disabled={disabled}
      onPress={(event) => {
        // Inside a card, which is a link, the browser would follow that as well.
        event.preventDefault()
        notePress(event)
        onPress()
        if (isSpent.has(icon)) guardTap(true)
      }}
      hitSlop={4}
      style={({ pressed }) => [
        styles.button,
        ring,
        pressed && { backgroundColor: roles.pressed },
        disabled && styles.disabled,
        style,
      ]}
    >
      <Icon name={icon} size={size} color={color ?? roles.text} filled={filled} />
    </Pressable>
  )
}

/** Who taps these twice wants one thing gone, opened or played, not what takes its place as well. */
const isSpent = new Set<IconName>(['close', 'closeCircle', 'menu', 'pause', 'play', 'share', 'trash'])

/** The keyboard's mark stays within bars that are no higher than their buttons. Written apart: a sheet's rule would lose to the page's. */
const ring = { outlineOffset: -2 }

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  disabled: { opacity: 0.4 },
})
