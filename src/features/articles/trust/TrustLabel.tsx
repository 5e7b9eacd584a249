import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewInstance,
} from 'react-native'
import { notePress } from '@/platform/screenReader/pressedControl'
import { Icon } from '@/ui/icons/Icon'
import type { Box } from '@/ui/layout/geometry'
import { ModalLayer } from '@/ui/sheets/ModalLayer'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { radius, space, useIsTablet, useTheme } from '@/ui/theme'
import { logTooltip } from './logTooltip'
import { highestBody, placeTooltip, tooltipArrow, tooltipWidth } from './tooltipPlace'

interface TrustLabelProps {
  text: string
  /** What the label means; without it there is nothing to open. */
  explanation: string
  style: TextStyle
}

/** A short label that explains itself when it is tapped. */
export function TrustLabel({ text, explanation, style }: TrustLabelProps) {
  const { roles } = useTheme()
  const label = useRef<ViewInstance>(null)
  /** Known from the first opening on: on its way out the explanation still stands there. */
  const [anchor, setAnchor] = useState<Box>()
  const [isOpen, setOpen] = useState(false)
  const words = explanation.trim()
  const open = () =>
    label.current?.measureInWindow((x, y, width, height) => {
      setAnchor({ x, y, width, height })
      setOpen(true)
    })
  const screen = useWindowDimensions()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another size of the screen moves the label
  useLayoutEffect(() => {
    if (isOpen) open()
  }, [screen.width, screen.height])
  const name = useTranslated(text)
  const hint = useHint('Muestra qué significa')
  const line = (
    <Text style={[style, { color: roles.textSecondary }]}>
      <TranslatableTextBuilder text={text} />
      {words !== '' && (
        <View style={styles.sign}>
          <Icon name="info" size={style.fontSize} color={roles.textTertiary} />
        </View>
      )}
    </Text>
  )
  // Who listens would hear of a control that is switched off.
  if (words === '') return <View style={styles.label}>{line}</View>
  return (
    <View ref={label} style={styles.label} collapsable={false}>
      <Pressable
        role="button"
        accessibilityLabel={name}
        accessibilityHint={hint}
        hitSlop={8}
        onPress={(event) => {
          notePress(event)
          open()
        }}
        style={styles.room}
      >
        {line}
      </Pressable>
      {anchor && <Tooltip {...{ isOpen, anchor }} label={text} text={words} onClose={() => setOpen(false)} />}
    </View>
  )
}

interface TooltipProps {
  isOpen: boolean
  anchor: Box
  label: string
  text: string
  onClose: () => void
}

function Tooltip({ isOpen, anchor, label, text, onClose }: TooltipProps) {
  const { isDark } = useTheme()
  const screen = useWindowDimensions()
  const margin = useIsTablet() ? 80 : 20
  const width = tooltipWidth(screen.width, margin)
  const [height, setHeight] = useState<number>()
  const bubble = { width: width ?? 0, height: height ?? 0 }
  const place = placeTooltip(anchor, bubble, screen, margin)
  const isPlaced = width === undefined || height !== undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => {
    if (isOpen && isPlaced) logTooltip({ label, text, anchor, bubble, place, screen, margin })
  }, [isOpen, isPlaced])
  if (width === undefined) return null
  const color = isDark ? '#D4D4D4' : '#E0F3FF'
  const arrow = (
    <View
      style={[
        styles.arrow,
        { left: place.arrowOffset, borderBottomColor: color },
        place.showAbove && styles.down,
      ]}
    />
  )
  return (
    <ModalLayer isOpen={isOpen} onClose={onClose} label="Explicación" placement="free">
      <View
        role="tooltip"
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        // Its place depends on its height, which shows only once it is laid out.
        style={[
          styles.bubble,
          { width, left: place.left, top: place.top, opacity: height === undefined ? 0 : 1 },
        ]}
      >
        {!place.showAbove && arrow}
        <ScrollView
          style={[styles.body, { backgroundColor: color, maxHeight: highestBody(screen) }]}
          contentContainerStyle={styles.words}
        >
          <Text style={styles.text}>
            <TranslatableTextBuilder text={text} />
          </Text>
        </ScrollView>
        {place.showAbove && arrow}
      </View>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  label: { alignSelf: 'flex-start' },
  // More to touch than to see.
  room: { paddingVertical: space.s, marginVertical: -space.s },
  sign: { marginLeft: space.xs, transform: [{ translateY: 2 }] },
  bubble: { position: 'absolute' },
  body: { flexGrow: 0, borderRadius: radius.m + 4, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.08)' },
  words: { padding: space.l },
  text: { ...font('IBMPlexSans', 400), fontSize: 14, lineHeight: 20, color: '#4A4A4A' },
  arrow: {
    width: 0,
    height: 0,
    borderLeftWidth: tooltipArrow.width / 2,
    borderRightWidth: tooltipArrow.width / 2,
    borderBottomWidth: tooltipArrow.height,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  down: { transform: [{ rotate: '180deg' }] },
})
