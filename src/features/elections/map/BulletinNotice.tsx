import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { Transition } from '@/ui/layout/Transition'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'

interface BulletinNoticeProps {
  text: string
  /** Without it the notice stays for as long as it is true. */
  onClose?: () => void
  /** Of one line. */
  isBrief?: boolean
}

const time = 10 * seconds

/**
 * Goes by itself, and a bar tells when. How wide it may be is said around it: phones let a row with such a limit of its own
 * be wider than its place.
 */
export function BulletinNotice({ text, onClose, isBrief = false }: BulletinNoticeProps) {
  const close = useRef(onClose)
  close.current = onClose
  const isLarge = useGrowth() > 1.3
  const isPassing = onClose !== undefined
  useEffect(() => {
    if (!isPassing) return
    const timer = setTimeout(() => close.current?.(), time)
    return () => clearTimeout(timer)
  }, [isPassing])
  return (
    <Entrance duration={200} rise={-8} style={[styles.notice, !isPassing && styles.lasting]}>
      <View role="status" accessibilityLiveRegion="polite" style={styles.words}>
        {!isLarge && <Icon name="bell" size={isBrief ? 16 : 18} color="#FFFFFF" />}
        <AppTranslatableText style={[styles.text, isBrief && styles.brief]}>{text}</AppTranslatableText>
      </View>
      {onClose && (
        <>
          <IconButton
            icon="close"
            label="Cerrar"
            size={14}
            color="#FFFFFF"
            onPress={onClose}
            style={styles.close}
          />
          <View aria-hidden style={[styles.track, isBrief && styles.briefTrack]}>
            <Transition from={start} to={end} duration={time} style={styles.bar} />
          </View>
        </>
      )}
    </Entrance>
  )
}

const start = { scaleX: 0 }
const end = { scaleX: 1 }

const styles = StyleSheet.create({
  /** Whoever touches the map below it means the map. */
  notice: {
    pointerEvents: 'box-none',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.m,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: 'rgba(11, 88, 145, 0.8)',
    boxShadow: '0 3px 12px rgba(0, 0, 0, 0.25)',
  },
  lasting: { paddingRight: space.m },
  words: {
    pointerEvents: 'none',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingTop: 10,
    paddingBottom: 16,
  },
  text: {
    ...font('IBMPlexSans', 700),
    flexShrink: 1,
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
    color: '#FFFFFF',
  },
  brief: { ...font('IBMPlexSans', 600), fontSize: 12 },
  close: { marginLeft: space.xs },
  track: {
    pointerEvents: 'none',
    position: 'absolute',
    left: space.m,
    right: space.m,
    bottom: 6,
    height: 4,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  briefTrack: { left: 30, right: 30, height: 3 },
  bar: { height: 4, borderRadius: 2, backgroundColor: '#FFFFFF', transformOrigin: 'left' },
})
