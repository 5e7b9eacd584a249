import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTextScale } from '@/platform/textScale/useTextScale'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { readingWidth, useIsTablet, useScreen, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { useTabHint } from '../useTabHint'
import { type BottomTab, bottomTabs, oneLine } from './bottomTabs'
import { MapLogo } from './MapLogo'
import { useTabAtSide } from './SideBar'

interface HomeBottomBarProps {
  selected: number
  onSelect: (tab: number) => void
  /** The places stand one below the other. */
  isAtSide?: boolean
}

/** The height without what the phone covers below. */
export const bottomBarHeight = (isTablet: boolean) => (isTablet ? 58 : 64)

/** The five places that are always one tap away. */
export const HomeBottomBar = observer(function HomeBottomBar({
  selected,
  onSelect,
  isAtSide = false,
}: HomeBottomBarProps) {
  const { menu, analytics, isSignedIn } = useMenu()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const items = bottomTabs({
    hasExpressVideo: menu.hasExpressVideo,
    hasElectionsMap: menu.isInteractiveMapTabEnabled,
    isSignedIn: isSignedIn(),
  })
  const select = (tab: BottomTab) => {
    analytics.logFooterTap(tab.label)
    onSelect(tab.index)
  }
  return (
    <View
      nativeID="bottom-bar"
      role="navigation"
      style={[
        { backgroundColor: roles.bar },
        isAtSide
          ? styles.atSide
          : [styles.bar, { borderTopColor: roles.divider, height: bottomBarHeight(isTablet) }],
      ]}
    >
      <View
        role="tablist"
        accessibilityLabel={useTranslated('Secciones principales')}
        style={!isAtSide && styles.tabs}
      >
        {items.map((tab) => (
          <Tab
            key={tab.index}
            tab={tab}
            isSelected={tab.index === selected}
            isAtSide={isAtSide}
            onPress={() => select(tab)}
          />
        ))}
      </View>
    </View>
  )
})

interface TabProps {
  tab: BottomTab
  isSelected: boolean
  isAtSide: boolean
  onPress: () => void
}

/** Narrower ones, of enlarged pages, have no room for five names. */
const narrowest = 240

const lineEnd = /\s*\n\s*/
/** Translations come in one line, and the map's mark has room beside a single word. */
const afterFirstWord = /\s+(.+)/s

const Tab = observer(function Tab({ tab, isSelected, isAtSide, onPress }: TabProps) {
  const { activeHint } = useMenu()
  const { roles } = useTheme()
  const screen = useScreen()
  const isTablet = screen.isTablet && !isAtSide
  const isHighlighted = tab.hint !== undefined && tab.hint === activeHint
  const name = useTranslated(tab.label)
  const color = isSelected || isHighlighted ? roles.accent : roles.barUnselected
  const isTight = (isAtSide || screen.width < 390) && tab.label === 'Preferencias'
  const size = (isTablet ? 12 : isTight ? 9 : 10) * (useTextScale() > 1 ? 1.15 : 1)
  const isMap = tab.icon === 'map'
  const [title, ...below] = isTablet
    ? [oneLine(name)]
    : name
        .trim()
        .split(isMap ? afterFirstWord : lineEnd)
        .filter(Boolean)
  const letters = [
    styles.label,
    isSelected && styles.selected,
    { color, fontSize: size, lineHeight: size * 1.15 },
  ]
  const beside = useTabAtSide()
  const hasName = isAtSide ? beside.hasName : screen.width >= narrowest
  return (
    <Pressable
      ref={useCoachMarkTarget(tab.hint)}
      role="tab"
      nativeID={`bottom-tab-${tab.index}`}
      accessibilityLabel={oneLine(name)}
      accessibilityHint={useTabHint(isSelected, tab.label)}
      aria-selected={isSelected}
      // The names grow as far as their room goes; iPhones show them large under a long press.
      accessibilityShowsLargeContentViewer
      accessibilityLargeContentTitle={oneLine(name)}
      tabIndex={isSelected ? 0 : -1}
      onPress={onPress}
      style={({ pressed }) => [
        isAtSide ? [styles.beside, { height: beside.height }] : styles.tab,
        pressed && styles.pressed,
      ]}
    >
      {!isAtSide && <View style={[styles.mark, isSelected && { backgroundColor: roles.accent }]} />}
      {isMap ? <MapLogo size={isSelected ? 25 : 23} /> : <Icon name={tab.icon} size={24} color={color} />}
      {hasName && isMap && (
        <View style={styles.mapTitle}>
          <View style={styles.line}>
            <Icon name="vote" size={11} color={color} />
            <AppText allowFontScaling={false} style={letters}>
              {title}
            </AppText>
          </View>
          {below.map((line) => (
            <AppText key={line} allowFontScaling={false} style={[letters, styles.capital]}>
              {line}
            </AppText>
          ))}
        </View>
      )}
      {hasName && !isMap && (
        <AppText allowFontScaling={false} numberOfLines={isTablet || isTight ? 1 : 2} style={letters}>
          {[title, ...below].join('\n')}
        </AppText>
      )}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  bar: { borderTopWidth: StyleSheet.hairlineWidth, alignItems: 'center' },
  tabs: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: readingWidth },
  tab: { flex: 1, alignItems: 'center', gap: 3 },
  atSide: { marginTop: 'auto' },
  beside: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  mark: { width: 28, height: 3, marginBottom: 2, borderBottomLeftRadius: 2, borderBottomRightRadius: 2 },
  label: { ...font('IBMPlexSans', 400), textAlign: 'center' },
  selected: font('IBMPlexSans', 600),
  mapTitle: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  capital: { textTransform: 'capitalize' },
})
