import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTextScale } from '@/platform/textScale/useTextScale'
import { useCoachMarkTarget } from '@/ui/coachMarks/useCoachMarkTarget'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { readingWidth, useScreen, useTheme } from '@/ui/theme'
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
export const bottomBarHeight = 64

/** The five places that are always one tap away. */
export const HomeBottomBar = observer(function HomeBottomBar({
  selected,
  onSelect,
  isAtSide = false,
}: HomeBottomBarProps) {
  const { menu, analytics, isSignedIn } = useMenu()
  const { roles } = useTheme()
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
        isAtSide ? styles.atSide : [styles.bar, { borderTopColor: roles.divider }],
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
  const { width } = useScreen()
  const isHighlighted = tab.hint !== undefined && tab.hint === activeHint
  const name = useTranslated(tab.label)
  const color = isSelected || isHighlighted ? roles.accent : roles.barUnselected
  const isTight = (isAtSide || width < 390) && tab.label === 'Preferencias'
  const size = (isTight ? 9 : 10) * (useTextScale() > 1 ? 1.15 : 1)
  const isMap = tab.icon === 'map'
  const [title, ...below] = name
    .trim()
    .split(isMap ? afterFirstWord : lineEnd)
    .filter(Boolean)
  const letters = [
    styles.label,
    isSelected && styles.selected,
    { color, fontSize: size, lineHeight: size * 1.15 },
  ]
  const beside = useTabAtSide()
  const hasName = isAtSide ? beside.hasName : width >= narrowest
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
      {isMap ? (
        <MapLogo size={isSelected ? 25 : 23} />
      ) : (
        <Icon name={tab.icon} size={24} color={color} tinted={isSelected} />
      )}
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
        <AppText allowFontScaling={false} numberOfLines={isTight ? 1 : 2} style={letters}>
          {[title, ...below].join('\n')}
        </AppText>
      )}
    </Pressable>
  )
})

const styles = StyleSheet.create({
  bar: { height: bottomBarHeight, borderTopWidth: StyleSheet.hairlineWidth, alignItems: 'center' },
  tabs: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: readingWidth },
  // Names of one line and of two stand at the same height.
  tab: { flex: 1, alignItems: 'center', gap: 3, paddingTop: 7 },
  atSide: { marginTop: 'auto' },
  beside: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  label: { ...font('IBMPlexSans', 400), textAlign: 'center' },
  // The bold ones come after the first page: the name would jump.
  selected: font('IBMPlexSans', 600),
  mapTitle: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  capital: { textTransform: 'capitalize' },
})
