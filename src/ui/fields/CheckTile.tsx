import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useTheme } from '@/ui/theme'

interface CheckTileProps {
  checked: boolean
  onChanged: (checked: boolean) => void
  title: ReactNode
  /** What a screen reader calls it, when the title has links of its own. */
  label?: string
}

/** A choice or a consent in a form. */
export function BorderedCheckTile({ checked, onChanged, title, label }: CheckTileProps) {
  const { roles } = useTheme()
  // In the middle of the first line, however large its letters.
  const marginTop = 11 * (useGrowth() - 1)
  const change = () => onChanged(!checked)
  const control = { role: 'checkbox' as const, 'aria-label': useTranslated(label), 'aria-checked': checked }
  // A screen reader takes a control as one piece: links in its title would be out of reach.
  const isTitleApart = label !== undefined
  const Box = isTitleApart ? Pressable : View
  return (
    <Pressable
      {...(isTitleApart ? { accessible: false, tabIndex: -1 } : control)}
      onPress={change}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <Box
        {...(isTitleApart && { ...control, onPress: change })}
        style={[
          styles.box,
          { borderColor: roles.accent, marginTop },
          checked && { backgroundColor: roles.accent },
        ]}
      >
        {checked && <Icon name="check" size={15} color={roles.onAccent} />}
      </Box>
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <AppTranslatableText variant="summary">{title}</AppTranslatableText>
        ) : (
          title
        )}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m, minHeight: 44, paddingVertical: 11 },
  pressed: { opacity: 0.7 },
  box: {
    width: 22,
    height: 22,
    borderWidth: 1,
    borderRadius: radius.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // As wide as its words: with a share of the tile instead, phones leave them no room where tiles stand side by side.
  title: { flexShrink: 1 },
})
