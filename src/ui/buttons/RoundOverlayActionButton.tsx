import { useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppText } from '@/ui/text/AppText'
import { overPicture } from '@/ui/text/overPicture'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius } from '@/ui/theme'

interface RoundOverlayActionButtonProps {
  icon: IconName
  label: string
  showLabel: boolean
  /** What the button did is in force: the article is saved. */
  isOn?: boolean
  /** Gets the button itself: sheets of tablets point at it. */
  onPress: (button: ViewInstance | null) => void
}

/** A round button on a picture or video, with its name below it where there is room. */
export function RoundOverlayActionButton({
  icon,
  label,
  showLabel,
  isOn = false,
  onPress,
}: RoundOverlayActionButtonProps) {
  const name = useTranslated(label)
  const button = useRef<ViewInstance>(null)
  return (
    <Pressable
      ref={button}
      role="button"
      accessibilityLabel={name}
      onPress={() => onPress(button.current)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <Icon name={icon} size={22} color="#FFFFFF" filled={isOn} />
      </View>
      {showLabel && (
        <AppText variant="caption" numberOfLines={2} allowFontScaling={false} style={styles.label}>
          {name}
        </AppText>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', gap: 6 },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.24)',
    backgroundColor: 'rgba(0, 0, 0, 0.54)',
  },
  label: { ...overPicture, width: 76, color: '#FFFFFF', textAlign: 'center' },
  pressed: { opacity: 0.7 },
})
