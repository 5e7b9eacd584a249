import { observer } from 'mobx-react-lite'
import { type ReactNode, type RefObject, useRef } from 'react'
import { Pressable, type ScrollViewInstance, StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import type { RouteName } from '@/navigation/routes'
import { usePageTitle } from '@/navigation/usePageTitle'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { headerHeight } from '@/ui/layout/headerHeight'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { PageScroll } from '@/ui/lists/PageScroll'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import type { ClubDoor } from '../member/useClubDoor'
import { ClubLogo } from './ClubLogo'
import { tierOf } from './tiers'

/** The club's own places, always one touch away. */
const places: readonly { label: string; icon: IconName; route: RouteName }[] = [
  { label: 'INICIO', icon: 'home', route: 'home-club' },
  { label: 'AHORROS', icon: 'savings', route: 'club-savings' },
  { label: 'PERFIL', icon: 'user', route: 'club-profile' },
]

/** As quiet as dark labels let it be. */
const inDark = { ground: '#9E9E9E', ink: '#363636' }

interface ClubPageProps {
  title: string
  /** At the head of a page that has a way back in place of the club's own. */
  backTitle?: string
  door: ClubDoor
  children: ReactNode
  scroller?: RefObject<ScrollViewInstance | null>
}

/** What stands around the pages of the club. */
export function ClubPage({ title, backTitle, door, children, scroller }: ClubPageProps) {
  const { roles } = useTheme()
  usePageTitle(title)
  const router = useRouter()
  const { bottom } = useSafeInsets()
  const marginHorizontal = useClubMargin()
  const { width, isLow } = useScreen()
  const ownScroller = useRef<ScrollViewInstance>(null)
  const list = scroller ?? ownScroller
  const returnToTop = () => list.current?.scrollTo({ y: 0, animated: !prefersCalm() })
  const isInner = backTitle !== undefined
  // Where there is room beside the club's name, and none to spare below the page.
  const isInHead = isLow || (width >= 900 && !isInner)
  const hasPlaces = usePage().entry.route.frame === 'club'
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {isInner ? (
        <BackArrowAppBar title={backTitle} onBack={router.back} />
      ) : (
        <ClubAppBar>{isInHead && <ClubPlaces door={door} onAgain={returnToTop} isInHead />}</ClubAppBar>
      )}
      <PageScroll ref={list} style={styles.page} keyboardShouldPersistTaps="handled">
        <View style={{ marginHorizontal, paddingBottom: isInner ? bottom : 0 }}>{children}</View>
      </PageScroll>
      {hasPlaces && !isInHead && <ClubPlaces door={door} onAgain={returnToTop} />}
      {door.sheets}
    </View>
  )
}

/** Wide screens leave room on both sides. */
function useClubMargin(): number {
  const { width, isTablet, isLandscape } = useScreen()
  if (!isTablet) return 0
  // A phone held sideways is no tablet.
  const share = !isLandscape ? 0.15 : width < 900 ? 0.08 : 0.25
  // The pages have a margin of their own.
  return Math.round(width * share) - space.xl
}

const ClubAppBar = observer(function ClubAppBar({ children }: { children: ReactNode }) {
  const { members } = useClub()
  const { roles } = useTheme()
  const { top, left, right } = useSafeInsets()
  const tier = members.user && tierOf(members.user.segmentId)
  return (
    <View
      style={[
        styles.head,
        {
          paddingTop: top + space.xs,
          paddingLeft: space.xl + left,
          paddingRight: space.xl + right,
          minHeight: headerHeight + top,
          borderColor: roles.divider,
        },
      ]}
    >
      <ClubLogo />
      {children}
      {tier && (
        <View style={[styles.tier, { backgroundColor: tier.stripe }]}>
          <Icon name={tier.icon} size={14} color="#FFFFFF" />
          <AppTranslatableText variant="kicker" allowFontScaling={false} style={styles.tierName}>
            {tier.name}
          </AppTranslatableText>
        </View>
      )}
    </View>
  )
})

/** Below the page, or at its head. */
const ClubPlaces = observer(function ClubPlaces({
  door,
  onAgain,
  isInHead = false,
}: {
  door: ClubDoor
  /** The reader is there already, and wants its beginning. */
  onAgain: () => void
  isInHead?: boolean
}) {
  const { analytics, members } = useClub()
  const { entry } = usePage()
  const router = useRouter()
  const { roles, isDark } = useTheme()
  const hasIcons = useScreen().width >= 300
  const look = isDark ? inDark : { ground: roles.accent, ink: roles.onAccent }
  const current = places.find(({ route }) => route === entry.route.name)?.route ?? 'home-club'
  return (
    <TouchPlace
      role="navigation"
      aria-label={useTranslated('Club Brisala')}
      style={[styles.bar, isInHead && styles.inHead, { backgroundColor: look.ground }]}
    >
      {places.map(({ label, icon, route }) => {
        const isCurrent = route === current
        const go = () => {
          analytics.logEvent('menu', { select_menu: label })
          if (route === entry.route.name) onAgain()
          router.goNamed(route)
        }
        return (
          <Pressable
            key={route}
            role="link"
            aria-current={isCurrent ? 'page' : undefined}
            accessibilityState={{ selected: isCurrent }}
            // Without a member their profile is empty.
            onPress={() =>
              route === 'club-profile' && !members.isClubUserLoggedIn ? door.openFor(go) : go()
            }
            style={({ pressed }) => [styles.place, pressed && styles.pressed]}
          >
            {hasIcons && <Icon name={icon} size={20} color={look.ink} />}
            <AppTranslatableText
              allowFontScaling={false}
              style={[styles.label, isCurrent && styles.current, { color: look.ink }]}
            >
              {label}
            </AppTranslatableText>
          </Pressable>
        )
      })}
    </TouchPlace>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: space.s,
    rowGap: space.xs,
    paddingBottom: space.xs,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  tier: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: space.s,
    paddingVertical: 5,
    borderRadius: radius.pill,
  },
  tierName: { color: '#FFFFFF' },
  // As high as a finger needs it.
  bar: { flexDirection: 'row', justifyContent: 'center', minHeight: 44 },
  inHead: { flexGrow: 1, maxWidth: 300, minHeight: 38, borderRadius: radius.pill },
  place: {
    flex: 1,
    maxWidth: 240,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  pressed: { opacity: 0.5 },
  label: { ...font('IBMPlexSans', 400), fontSize: 12, lineHeight: 16, letterSpacing: 0.4 },
  // Nothing else says where the reader is.
  current: font('IBMPlexSans', 700),
})
