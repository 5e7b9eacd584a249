import { observer } from 'mobx-react-lite'
import { useCallback, useMemo } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import type { PagerPosition } from '@/ui/pager/PagerPosition'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { isSameItem, type MenuItem } from '../model/MenuItem'
import { tabs } from '../model/tabs'
import { keyOfTab, labelPadding, SectionTab } from './SectionTab'
import { SectionTabs } from './SectionTabs'
import { Underline } from './Underline'
import { useFollowedTab } from './useFollowedTab'

interface SectionStripProps {
  sections: readonly MenuItem[]
  onSectionTap: (item: MenuItem) => void
  /** Follows the finger on the pages below the strip. */
  position?: PagerPosition
}

/** The reader's sections under the header. */
export const SectionStrip = observer(function SectionStrip({
  sections,
  onSectionTap,
  position,
}: SectionStripProps) {
  const { menu, activeHint } = useMenu()
  const isPersonalizing = useRouter().current.route.name === 'personalization-menu'
  const { roles, isDark } = useTheme()
  // Held sideways, a phone may have its own buttons at that edge.
  const { right } = useSafeInsets()
  const stripHint = activeHint === 'section_bar_coach_mark'
  const myNewsHint = activeHint === 'my_news_coach_mark'
  const current = menu.selectedMenuItem
  const chosen = current ? sections.findIndex((item) => isSameItem(item, current)) : -1
  const hinted = myNewsHint ? sections.findIndex(isMyNews) : -1
  // Without a choice the first page is shown, wherever the pages still stand.
  const selected = hinted >= 0 ? hinted : Math.max(0, chosen)
  const keys = useMemo(() => sections.map(keyOfTab), [sections])
  const { list, underline, onTabWidth, onListLayout, onScroll } = useFollowedTab({
    keys,
    selected,
    padding: labelPadding,
    position: hinted >= 0 ? undefined : position,
  })
  const listName = useTranslated('Lista de secciones')
  const selectedColor = isDark ? roles.accent : roles.text

  // The strip moves on, and brings another section under the finger.
  const choose = useCallback(
    (item: MenuItem) => {
      onSectionTap(item)
      guardTap(true)
    },
    [onSectionTap],
  )
  const togglePersonalization = () => {
    menu.onNavigate(isPersonalizing ? tabs.home : tabs.personalization)
  }

  return (
    <TouchPlace>
      <View
        ref={useCoachMarkTarget(isPersonalizing ? 'news-bar' : 'section-strip')}
        nativeID="section-strip"
        style={[
          styles.strip,
          {
            paddingRight: right,
            backgroundColor: roles.background,
            borderBottomColor: isDark ? roles.divider : roles.text,
          },
        ]}
      >
        <Pressable
          role="button"
          accessibilityLabel={useTranslated(
            isPersonalizing ? 'Cerrar personalización' : 'Personalizar secciones',
          )}
          disabled={stripHint || myNewsHint}
          onPress={togglePersonalization}
          style={({ pressed }) => [styles.personalize, (pressed || myNewsHint) && styles.muted]}
        >
          <Entrance duration={600}>
            <Icon
              name={isPersonalizing ? 'close' : 'plus'}
              size={20}
              color={stripHint ? selectedColor : roles.text}
            />
          </Entrance>
          {stripHint && <View style={[styles.hint, { backgroundColor: selectedColor }]} />}
        </Pressable>
        <ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onLayout={onListLayout}
          style={styles.list}
        >
          <SectionTabs
            label={listName}
            sections={sections}
            selected={selected}
            onSectionTap={onSectionTap}
            style={styles.tabs}
          >
            {sections.map((item, index) => (
              <SectionTab
                key={keyOfTab(item)}
                item={item}
                isSelected={index === selected}
                isDimmed={stripHint || (myNewsHint && !isMyNews(item))}
                onPress={choose}
                onWidth={onTabWidth}
              />
            ))}
          </SectionTabs>
          {/* It keeps its place while a hint wants it away: nobody would tell it where to stand afterwards. */}
          {sections.length > 0 && (
            <Underline ref={underline} color={stripHint ? 'transparent' : selectedColor} />
          )}
        </ScrollView>
      </View>
    </TouchPlace>
  )
})

const isMyNews = ({ title }: MenuItem) => title.includes('Mis')

const styles = StyleSheet.create({
  strip: { minHeight: 40, flexDirection: 'row', borderBottomWidth: 1 },
  personalize: { width: 44, alignItems: 'center', justifyContent: 'center' },
  hint: { position: 'absolute', bottom: 5, width: 20, height: 3, borderRadius: 1.5 },
  list: { flex: 1 },
  tabs: { flexDirection: 'row' },
  muted: { opacity: 0.5 },
})
