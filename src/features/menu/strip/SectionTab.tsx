import { memo } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import type { MenuItem } from '../model/MenuItem'
import { useTabHint } from '../useTabHint'
import { SectionTabLabel } from './SectionTabLabel'

/** Room on both sides of each label. */
export const labelPadding = 12

export const keyOfTab = ({ id, alias }: MenuItem) => `${id} ${alias}`

interface SectionTabProps {
  item: MenuItem
  isSelected: boolean
  /** A hint points at something else. */
  isDimmed: boolean
  onPress: (item: MenuItem) => void
  onWidth: (key: string, width: number) => void
}

/** One section of the strip. A tap draws two of them anew, not all. */
export const SectionTab = memo(function SectionTab(props: SectionTabProps) {
  const { item, isSelected, isDimmed, onPress, onWidth } = props
  return (
    <Pressable
      role="tab"
      accessibilityLabel={useTranslated(item.title)}
      accessibilityHint={useTabHint(isSelected)}
      aria-selected={isSelected}
      tabIndex={isSelected ? 0 : -1}
      disabled={isDimmed}
      onPress={() => onPress(item)}
      onLayout={(event) => onWidth(keyOfTab(item), event.nativeEvent.layout.width)}
      style={({ pressed }) => [styles.tab, (pressed || isDimmed) && styles.muted]}
    >
      {/* All at once, and soon: whoever knows their section goes there without waiting for a wave. */}
      <Entrance duration={350}>
        <SectionTabLabel item={item} style={styles.label} />
      </Entrance>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  tab: { paddingHorizontal: labelPadding, justifyContent: 'center' },
  label: { ...font('IBMPlexSans', 400), fontSize: 14 },
  muted: { opacity: 0.5 },
})
