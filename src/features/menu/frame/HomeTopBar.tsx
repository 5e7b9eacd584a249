import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { IconButton } from '@/ui/buttons/IconButton'
import { headerHeight } from '@/ui/layout/headerHeight'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useScreen, useTheme } from '@/ui/theme'

interface HomeTopBarProps {
  onLogoTap: () => void
  onMenuToggle: () => void
  onSearch: () => void
  onNotifications: () => void
  menuOpen: boolean
  notificationsEnabled: boolean
  unreadCount: number
  /** In the bar at the side, where the tab of the front page stands for the logo. */
  isAtSide?: boolean
}

/** The paper's name in the middle, the ways to everything else around it. */
export function HomeTopBar(props: HomeTopBarProps) {
  const { onLogoTap, onMenuToggle, onSearch, onNotifications, menuOpen, notificationsEnabled } = props
  const { roles } = useTheme()
  const { width } = useScreen()
  const logo = useTranslated('Logo Kovarelo, ir a portada')
  const atSide = props.isAtSide && styles.narrow
  const menu = (
    <IconButton
      icon={menuOpen ? 'close' : 'menu'}
      label={menuOpen ? 'Cerrar menú' : 'Abrir menú'}
      onPress={onMenuToggle}
      style={atSide}
    />
  )
  const search = <IconButton icon="search" label="Buscar" size={22} onPress={onSearch} style={atSide} />
  const bell = notificationsEnabled && <Bell unreadCount={props.unreadCount} onPress={onNotifications} />
  if (props.isAtSide) {
    return (
      <View role="banner" style={styles.upright}>
        {menu}
        {search}
        {bell}
      </View>
    )
  }
  return (
    <View role="banner" style={[styles.bar, { backgroundColor: roles.background }]}>
      <View style={styles.side}>
        {menu}
        {search}
      </View>
      <LinkPressable
        address="/home"
        accessibilityLabel={logo}
        onPress={onLogoTap}
        style={({ pressed }) => [styles.logo, pressed && styles.pressed]}
      >
        <Logo height={width < 360 ? 22 : 26} color={roles.text} isShared />
      </LinkPressable>
      <View style={[styles.side, styles.end]}>{bell}</View>
    </View>
  )
}

function Bell({ unreadCount, onPress }: { unreadCount: number; onPress: () => void }) {
  const { roles } = useTheme()
  return (
    <View>
      <IconButton icon="bell" label={bellLabel(unreadCount)} size={22} onPress={onPress} />
      {unreadCount > 0 && (
        <View style={[styles.badge, { backgroundColor: roles.error, borderColor: roles.background }]}>
          <AppText variant="caption" style={styles.count} allowFontScaling={false} aria-hidden>
            {unreadCount > 99 ? '99+' : unreadCount}
          </AppText>
        </View>
      )}
    </View>
  )
}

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
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  count: { color: '#FFFFFF', fontSize: 10, lineHeight: 12 },
})
