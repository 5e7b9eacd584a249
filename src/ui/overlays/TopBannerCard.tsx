import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BannerKind, BannerMessage } from '@/core/network/banner/bannerMessages'
import { bannerCountdown } from '@/core/network/banner/GlobalBannerStore'
import { clamp } from '@/core/numbers/clamp'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { Transition } from '@/ui/layout/Transition'
import { ibmPlexSansBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatedPhraseHighlightText } from '@/ui/text/HighlightedTermsText'
import { useAnnounce } from '@/ui/text/translation/useAnnounce'
import { useTheme } from '@/ui/theme'

interface Look {
  icon: IconName
  accent: string
  light: string
  dark: string
}

const looks: Record<BannerKind, Look> = {
  error: { icon: 'warning', accent: '#D92424', light: '#FFE1E1', dark: '#5C1F1F' },
  offline: { icon: 'offline', accent: '#E1B94A', light: '#FFF6DB', dark: '#5C4A1B' },
  online: { icon: 'checkCircle', accent: '#6BA7D3', light: '#E6F4FF', dark: '#1A3A4A' },
  bannerMisNoticias: { icon: 'checkCircle', accent: '#0B5891', light: '#E6F4FF', dark: '#1A3A4A' },
}

interface TopBannerCardProps {
  message: BannerMessage
  leavesAt?: number
  onClose?: () => void
  /** Goes from edge to edge, at the very top. */
  isStrip?: boolean
}

export function TopBannerCard({ message, leavesAt, onClose, isStrip = false }: TopBannerCardProps) {
  const { isDark } = useTheme()
  const { top, left, right } = useSafeInsets()
  const announce = useAnnounce()
  useEffect(() => announce(message.title, message.message), [message, announce])
  const { icon, accent, light, dark } = looks[message.kind]
  const ink = isDark ? '#FFFFFF' : '#000000'
  // By night neither black nor the dark blue could be seen on these grounds.
  const iconColor = message.kind === 'bannerMisNoticias' && !isDark ? accent : ink
  const hasBody = message.message !== ''
  const alignItems = hasBody ? 'flex-start' : 'center'

  return (
    <View
      style={[
        isStrip ? [styles.strip, { paddingTop: top, paddingLeft: left, paddingRight: right }] : styles.card,
        { backgroundColor: isDark ? dark : light, borderColor: accent },
      ]}
    >
      <View style={[styles.content, { alignItems, paddingBottom: hasBody ? 8 : 4 }]}>
        <Icon name={icon} color={iconColor} />
        <View style={styles.texts}>
          <BannerTitle message={message} color={ink} />
          {hasBody && (
            <AppTranslatableText variant="label" style={{ color: ink, opacity: isDark ? 0.7 : 0.87 }}>
              {message.message}
            </AppTranslatableText>
          )}
        </View>
        {onClose && (
          <IconButton
            icon="close"
            label="Cerrar"
            size={18}
            color={iconColor}
            onPress={onClose}
            style={styles.close}
          />
        )}
      </View>
      {message.autoDismiss && <CountdownBar leavesAt={leavesAt} color={accent} />}
    </View>
  )
}

function BannerTitle({ message: { kind, title }, color }: { message: BannerMessage; color: string }) {
  // A confirmation shows in bold where to find what was saved.
  if (kind === 'bannerMisNoticias') return <TranslatedPhraseHighlightText text={title} style={{ color }} />
  return (
    <AppTranslatableText variant="label" style={ibmPlexSansBoldStyle({ color })}>
      {title}
    </AppTranslatableText>
  )
}

/** Full when the banner appears, empty when it leaves: on its way out nobody tells its end any more. */
function CountdownBar({ leavesAt: told, color }: { leavesAt?: number; color: string }) {
  const last = useRef(told)
  last.current = told ?? last.current
  const leavesAt = last.current
  const left = leavesAt === undefined ? bannerCountdown : clamp(leavesAt - Date.now(), 0, bannerCountdown)
  return (
    <View style={styles.track}>
      <View style={[StyleSheet.absoluteFill, { backgroundColor: color, opacity: 0.15 }]} />
      <Transition
        key={leavesAt}
        from={{ scaleX: left / bannerCountdown }}
        to={{ scaleX: leavesAt === undefined ? 1 : 0 }}
        duration={left}
        style={[styles.bar, { backgroundColor: color }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 12,
    borderWidth: 1.2,
    overflow: 'hidden',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.24)',
  },
  strip: { borderBottomWidth: 1 },
  content: { flexDirection: 'row', paddingHorizontal: 16, paddingTop: 8 },
  texts: { flex: 1, marginLeft: 12, gap: 4 },
  // More to touch than to see: the cross itself stands 8 behind the words and 16 from the edge.
  close: { width: 40, height: 40, marginVertical: -8, marginLeft: -3, marginRight: -11 },
  track: { height: 4 },
  bar: { height: 4, transformOrigin: 'left' },
})
