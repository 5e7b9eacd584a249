import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { Icon } from '@/ui/icons/Icon'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import type { MenuItem } from '../model/MenuItem'
import { SectionTabLabel } from '../strip/SectionTabLabel'

interface SectionPersonalizationRowProps {
  item: MenuItem
  onPress: () => void
  /** By which the reader takes the row to another place. */
  handle: ReactNode
  /** Hints point at this one. */
  hintTarget?: string
}

/** A section that the reader can show, hide and move. */
export function SectionPersonalizationRow({
  item,
  onPress,
  handle,
  hintTarget,
}: SectionPersonalizationRowProps) {
  const { roles, isDark } = useTheme()
  const isShown = item.isSelectedForPersonalization
  return (
    <View ref={useCoachMarkTarget(hintTarget)} role="listitem" collapsable={false} style={styles.place}>
      <View
        style={[
          styles.tile,
          { backgroundColor: roles.raised, borderColor: isDark ? 'transparent' : roles.divider },
        ]}
      >
        <Pressable
          role="checkbox"
          aria-checked={isShown}
          aria-label={useTranslated(item.title)}
          onPress={onPress}
          style={({ pressed }) => [styles.choice, pressed && { backgroundColor: roles.pressed }]}
        >
          <View
            style={[
              styles.mark,
              isShown
                ? { backgroundColor: roles.accent }
                : { borderWidth: 1.5, borderColor: roles.textTertiary },
            ]}
          >
            {isShown && <Icon name="check" size={14} color={roles.onAccent} />}
          </View>
          <SectionTabLabel item={item} lines={2} style={{ fontSize: 15, lineHeight: 20 }} />
        </Pressable>
        {handle}
      </View>
    </View>
  )
}

/** A section that has its place for good. */
export function FixedSectionRow({ item }: { item: MenuItem }) {
  const { roles } = useTheme()
  return (
    <View
      accessible
      accessibilityLabel={`${useTranslated(item.title)}, ${useTranslated('siempre está en la barra')}`}
      style={[styles.choice, styles.fixed, { borderBottomColor: roles.divider }]}
    >
      <Icon name="lock" size={21} color={roles.textTertiary} />
      <SectionTabLabel item={item} style={{ fontSize: 15, lineHeight: 20 }} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { paddingVertical: space.xs },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.s,
    borderWidth: 1,
    boxShadow: '0 2px 6px rgba(0, 20, 35, 0.06)',
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 52,
    padding: space.m,
  },
  fixed: { borderBottomWidth: StyleSheet.hairlineWidth },
  mark: { width: 21, height: 21, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
})
