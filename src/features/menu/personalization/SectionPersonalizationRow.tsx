import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { Icon } from '@/ui/icons/Icon'
import { font } from '@/ui/text/fonts'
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
  const { roles } = useTheme()
  const isShown = item.isSelectedForPersonalization
  return (
    <View ref={useCoachMarkTarget(hintTarget)} role="listitem" collapsable={false} style={styles.place}>
      <View style={[styles.tile, { backgroundColor: roles.raised }]}>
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
            {/* White would hardly be seen on the paler blue of the night. */}
            {isShown && <Icon name="check" size={14} color={roles.onAccent} />}
          </View>
          <Name item={item} lines={2} />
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
      <Name item={item} />
    </View>
  )
}

function Name(props: { item: MenuItem; lines?: number }) {
  const { roles, isDark } = useTheme()
  const color = isDark ? roles.text : roles.textSecondary
  return <SectionTabLabel {...props} style={{ ...styles.name, color }} />
}

const styles = StyleSheet.create({
  place: { paddingVertical: space.xs },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.s,
    boxShadow: '0 4px 10px rgba(0, 20, 35, 0.12)',
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 52,
    paddingVertical: space.m,
    paddingHorizontal: space.s,
  },
  name: { ...font('IBMPlexSans', 400), fontSize: 15, lineHeight: 20 },
  fixed: { borderBottomWidth: StyleSheet.hairlineWidth, marginBottom: space.s },
  mark: { width: 21, height: 21, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
})
