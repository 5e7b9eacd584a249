import { Pressable, StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useScreen, useTheme } from '@/ui/theme'
import { centreMargin, centreWidth } from './centreMargins'
import { centreTabs, type NotificationCenterTab } from './notificationRows'

interface CenterTabsProps {
  selected: NotificationCenterTab
  onSelect: (tab: NotificationCenterTab) => void
}

export function CenterTabs({ selected, onSelect }: CenterTabsProps) {
  const { roles } = useTheme()
  const { width, isLow } = useScreen()
  return (
    <View style={[styles.bar, !isLow && styles.apart, { borderColor: roles.divider }]}>
      <View
        role="tablist"
        accessibilityLabel={useTranslated('Notificaciones')}
        style={[styles.tabs, { paddingHorizontal: centreMargin(width) }]}
      >
        {centreTabs.map(({ id, label }) => {
          const isSelected = id === selected
          return (
            <Pressable
              key={id}
              role="tab"
              aria-selected={isSelected}
              tabIndex={isSelected ? 0 : -1}
              onPress={() => onSelect(id)}
              style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            >
              <AppTranslatableText
                variant="label"
                tone={isSelected ? 'accent' : 'textSecondary'}
                style={isSelected && styles.selected}
              >
                {label}
              </AppTranslatableText>
              <View style={[styles.mark, isSelected && { backgroundColor: roles.accent }]} />
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  apart: { marginTop: space.m },
  bar: { borderBottomWidth: StyleSheet.hairlineWidth },
  tabs: { flexDirection: 'row', gap: 28, width: '100%', maxWidth: centreWidth, alignSelf: 'center' },
  tab: { minHeight: 52, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  selected: font('IBMPlexSans', 600),
  mark: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 3, borderRadius: 1.5 },
})
