import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { onTab } from '@/platform/keyboard/onTab'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { useTapGuard } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { radius, space, useTheme } from '@/ui/theme'
import { SnackBars, type SnackMessage } from './SnackBars'

type Shower = Pick<SnackBars, 'show' | 'showTimed' | 'showLinkCopied' | 'showWithLink' | 'showUndo'>

/** Above the app's own bars there is nowhere to show a message: it is dropped. */
const nowhere: Shower = {
  show: () => log.debug('CustomSnackBarWidget.show: no ScaffoldMessenger available'),
  showTimed() {},
  showLinkCopied() {},
  showWithLink() {},
  showUndo: () => () => {},
}
const SnackBarContext = createContext<Shower>(nowhere)

export function useSnackBars(): Shower {
  return useContext(SnackBarContext)
}

interface SnackBarScopeProps {
  /** For messages that come from outside the screens. */
  snackBars?: SnackBars
  /** Height of what stays free below, such as the bar with the tabs. */
  bottom?: number
  children: ReactNode
}

/** Gives the screens inside it a place for short messages. */
export function SnackBarScope({ snackBars, bottom = 0, children }: SnackBarScopeProps) {
  const [bars] = useState(() => snackBars ?? new SnackBars())
  return (
    <SnackBarContext.Provider value={bars}>
      {children}
      <SnackBarHost bars={bars} bottom={bottom} />
    </SnackBarContext.Provider>
  )
}

/** What fills the screen has its own buttons at the top. */
const barHeight = 60

/** The messages of the page below, for a layer that covers them: at the top, clear of its buttons. */
export function CoveredSnackBars({ hasBar }: { hasBar: boolean }) {
  return <HeadSnackBars isShown top={useSafeInsets().top + (hasBar ? barHeight : space.l)} />
}

interface HeadSnackBarsProps {
  /** The page is in sight. */
  isShown: boolean
  /** What stays free above them. */
  top?: number
}

/** For a page whose foot is full of buttons: messages stand at its head instead. */
export function HeadSnackBars({ isShown, top = space.l }: HeadSnackBarsProps) {
  const bars = useContext(SnackBarContext)
  return bars instanceof SnackBars && isShown ? <SnackBarHost bars={bars} top={top} /> : null
}

interface SnackBarHostProps {
  bars: SnackBars
  top?: number
  /** Given in their own place, left out where they are seen elsewhere. */
  bottom?: number
}

const SnackBarHost = observer(function SnackBarHost({ bars, top, bottom }: SnackBarHostProps) {
  const insets = useSafeInsets()
  const { current, host, showAt } = bars
  const isHome = bottom !== undefined
  const [place] = useState(() => ({}))
  useLayoutEffect(() => (isHome ? undefined : showAt(place)), [isHome, place, showAt])
  const announce = useAnnounce()
  useEffect(() => {
    if (current && isHome) announce(current.text, current.link?.label)
  }, [current, isHome, announce])
  return (
    <View
      style={[styles.place, isHome ? { bottom: bottom + insets.bottom + space.l } : { top }]}
      role="status"
      {...tellsChanges}
    >
      {current && host === (isHome ? undefined : place) && (
        <SnackBar key={current.text} message={current} bars={bars} />
      )}
    </View>
  )
})

/** A tap takes it away. */
function SnackBar({ message, bars }: { message: SnackMessage; bars: SnackBars }) {
  const { roles, colors } = useTheme()
  const looks = {
    // White on the paper's green could not be read.
    success: { backgroundColor: colors.brandGreen, color: '#001423' },
    error: { backgroundColor: roles.error, color: roles.onAccent },
    neutral: { backgroundColor: roles.text, color: roles.background },
  }
  const { backgroundColor, color } = looks[message.look]
  const icon = message.link?.icon
  return (
    <Entrance duration={180} rise={12} style={styles.entrance}>
      <View {...useTapGuard()}>
        {/* One thing to hear, unless it holds a button: VoiceOver would never come to that. */}
        <Pressable
          accessible={!message.link}
          onPress={bars.dismiss}
          tabIndex={-1}
          style={[styles.bar, { backgroundColor }]}
        >
          {icon && <Icon name={icon} color={color} filled />}
          <View style={styles.words}>
            <AppTranslatableText variant="label" style={{ color }}>
              {message.text}
            </AppTranslatableText>
            {message.link && <SnackLinkButton link={message.link} color={color} bars={bars} />}
          </View>
          {icon && <Icon name="close" size={20} color={color} />}
        </Pressable>
      </View>
    </Entrance>
  )
}

interface SnackLinkButtonProps extends Required<Pick<SnackMessage, 'link'>> {
  color: string
  bars: SnackBars
}

function SnackLinkButton({ link, color, bars }: SnackLinkButtonProps) {
  // Whoever is on the way here by keyboard finds it.
  useEffect(() => onTab(() => bars.hold(false)), [bars])
  return (
    <Pressable
      role={link.isUndo ? 'button' : 'link'}
      onFocus={() => bars.hold(true)}
      onBlur={() => bars.hold(false)}
      hitSlop={12}
      onPress={() => {
        bars.dismiss()
        link.onPress()
      }}
      style={({ pressed }) => [styles.link, link.isUndo && styles.undo, pressed && styles.pressed]}
    >
      <AppTranslatableText variant="label" style={[styles.linkText, { color }]}>
        {link.label}
      </AppTranslatableText>
      {!link.isUndo && <Icon name="chevronRight" size={16} color={color} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  words: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  link: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  undo: { marginLeft: 'auto' },
  linkText: { ...font('IBMPlexSans', 700), flexShrink: 1 },
  pressed: { opacity: 0.6 },
  place: {
    position: 'absolute',
    left: space.l,
    right: space.l,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  entrance: { width: '100%', maxWidth: 480 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingVertical: 14,
    paddingHorizontal: space.l,
    borderRadius: radius.m,
    overflow: 'hidden',
    boxShadow: '0 6px 20px rgba(0, 20, 35, 0.22)',
  },
})
