import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Logo } from '@/ui/brand/Logo'
import { IconButton } from '@/ui/buttons/IconButton'
import { headerHeight, headerLogoHeight } from '@/ui/layout/headerHeight'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useBarsAtSide, useScreen, useTheme } from '@/ui/theme'
import { useMenu } from '../MenuScope'
import { tabs } from '../model/tabs'

/** The strip moves to "Hoy" on its own after a tap on the logo, at most this often. */
const stripMovesAfterLogo = 4

/** Enlarged pages are narrower: the paper's name would lie over the buttons. */
const narrowest = 310

/**
 * The paper's name in the middle, the ways to everything else around it. In the bar at the side, and where it has no room, the
 * tab of the front page stands for the name.
 */
export const HomeTopBar = observer(function HomeTopBar({ tab }: { tab: number }) {
  const { menu, analytics, notifications } = useMenu()
  const router = useRouter()
  const { roles } = useTheme()
  const { width } = useScreen()
  const isAtSide = useBarsAtSide()
  const logo = useTranslated('Logo Kovarelo, ir a portada')
  const atSide = isAtSide && styles.narrow
  const isMenuOpen = tab === tabs.sections
  // "Abrir menú" opens it from every page; only the open menu leads to the front page.
  const toggleMenu = () => {
    if (!isMenuOpen) analytics.logHamburgerMenuOpened()
    menu.onNavigate(isMenuOpen ? tabs.home : tabs.sections)
  }
  const returnToStart = () => {
    analytics.logMenuEvent('Logo KV', 'Header APP')
    analytics.suppressNewsBarEventsBriefly(stripMovesAfterLogo)
    menu.returnToStart()
    router.go('/home')
  }
  const menuButton = (
    <IconButton
      icon={isMenuOpen ? 'close' : 'menu'}
      label={isMenuOpen ? 'Cerrar menú' : 'Abrir menú'}
      onPress={toggleMenu}
      style={atSide}
    />
  )
  const search = (
    <IconButton
      icon="search"
      label="Buscar"
      size={22}
      onPress={() => router.pushNamed('search-home-view')}
      style={atSide}
    />
  )
  const bell = notifications.isEnabled && <Bell />
  if (isAtSide) {
    return (
      <View role="banner" style={styles.upright}>
        {menuButton}
        {search}
        {bell}
      </View>
    )
  }
  return (
    <View role="banner" style={[styles.bar, { backgroundColor: roles.background }]}>
      <View style={styles.side}>
        {menuButton}
        {search}
      </View>
      {width >= narrowest && (
        <LinkPressable
          address="/home"
          accessibilityLabel={logo}
          onPress={returnToStart}
          style={({ pressed }) => [styles.logo, pressed && styles.pressed]}
        >
          <Logo height={headerLogoHeight(width)} color={roles.text} isShared />
        </LinkPressable>
      )}
      <View style={[styles.side, styles.end]}>{bell}</View>
    </View>
  )
})

const Bell = observer(function Bell() {
  const { analytics, notifications } = useMenu()
  const { roles } = useTheme()
  const { unreadCount } = notifications
  const open = () => {
    analytics.logMenuEvent('Notificaciones', 'Header APP')
    void notifications.open()
  }
  return (
    <View>
      <IconButton icon="bell" label={bellLabel(unreadCount)} size={20} onPress={open} />
      {unreadCount > 0 && (
        <View style={[styles.badge, { borderColor: roles.background }]}>
          <AppText variant="caption" style={styles.count} allowFontScaling={false} aria-hidden>
            {unreadCount > 99 ? '99+' : unreadCount}
          </AppText>
        </View>
      )}
    </View>
  )
})

const bellLabel = (unread: number) =>
  unread > 0 ? `Notificaciones, ${unread} notificaciones pendientes` : 'Notificaciones'

const styles = StyleSheet.create({
  bar: { height: headerHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  upright: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  /** Two fit beside each other. */
  narrow: { width: 35 },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  logo: { height: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  badge: {
    position: 'absolute',
    top: 4,
    left: 22,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    borderWidth: 1.5,
    backgroundColor: '#D92424',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  count: { ...font('IBMPlexSans', 700), color: '#FFFFFF', fontSize: 10, lineHeight: 12 },
})
