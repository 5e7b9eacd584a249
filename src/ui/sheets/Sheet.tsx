import { type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View, type ViewInstance } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { heardFirst } from './heardFirst'
import { innerRing } from './innerRing'
import { ModalLayer } from './ModalLayer'
import { useFieldInSight } from './useFieldInSight'
import { useSwipeDown } from './useSwipeDown'

interface SheetProps {
  isOpen: boolean
  onClose: () => void
  title: string
  /** Before the title. */
  icon?: IconName
  /** A few small words behind the title. */
  note?: string
  /** What the cross says to readers who hear it. */
  closing?: { label: string; hint?: string }
  /** Stays in view above the content. */
  lead?: ReactNode
  children: ReactNode
  /** Stays in view below the content: the buttons that end the matter. */
  footer?: ReactNode
  /** How much of the screen's height it takes at most. */
  share?: number
}

/** The one sheet of the app: rises from the bottom on phones, stands in the middle on tablets. */
export function Sheet({ isOpen, ...sheet }: SheetProps) {
  const { isTablet } = useScreen()
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={sheet.onClose}
      label={sheet.title}
      placement={isTablet ? 'center' : 'bottom'}
    >
      <OpenSheet {...sheet} />
    </ModalLayer>
  )
}

function OpenSheet({
  onClose,
  title,
  icon,
  note,
  closing = { label: 'Cerrar' },
  lead,
  children,
  footer,
  share = 0.88,
}: Omit<SheetProps, 'isOpen'>) {
  const { roles } = useTheme()
  const { isTablet, height } = useScreen()
  const insets = useSafeInsets()
  const bottom = isTablet ? 0 : insets.bottom
  const sheet = useRef<ViewInstance>(null)
  const swipe = useSwipeDown(sheet, onClose)
  return (
    <View
      ref={sheet}
      style={[
        styles.sheet,
        isTablet ? styles.onTablet : styles.onPhone,
        { backgroundColor: roles.raised, maxHeight: height * share },
      ]}
    >
      {!isTablet && <View style={[styles.grip, { backgroundColor: roles.fieldOutline }]} />}
      <View style={styles.head}>
        {icon && (
          <View style={styles.icon}>
            <Icon name={icon} color={roles.text} />
          </View>
        )}
        <View
          {...(isTablet ? undefined : swipe)}
          {...heardFirst}
          style={[
            styles.title,
            note !== undefined && styles.besideNote,
            heardFirst.style,
            !isTablet && swipe.style,
          ]}
        >
          <AppTranslatableText variant="title" role="heading">
            {title}
          </AppTranslatableText>
          {note !== undefined && (
            <AppTranslatableText variant="caption" tone="textSecondary" style={styles.note}>
              {note}
            </AppTranslatableText>
          )}
        </View>
        <IconButton icon="close" {...closing} size={22} onPress={onClose} />
      </View>
      {lead && <View style={styles.content}>{lead}</View>}
      <ScrollView
        {...useFieldInSight()}
        style={[styles.scroll, innerRing]}
        // With the keyboard open, the first tap already counts.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: footer ? space.s : space.xl + bottom }]}
      >
        {children}
      </ScrollView>
      {footer && (
        <View style={[styles.footer, { borderColor: roles.divider, paddingBottom: space.l + bottom }]}>
          {footer}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  // Gives way to the keyboard: its head and its buttons stay, the content scrolls.
  sheet: { overflow: 'hidden', width: '100%', flexShrink: 1 },
  onPhone: { borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  onTablet: { borderRadius: radius.l, maxWidth: 560 },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    paddingLeft: space.xl,
    paddingRight: space.s,
    paddingTop: space.m,
    paddingBottom: space.xs,
    gap: space.s,
  },
  grip: { position: 'absolute', top: 6, alignSelf: 'center', width: 36, height: 4, borderRadius: 2 },
  icon: { justifyContent: 'center', height: 44, marginRight: space.xs },
  // As high as the cross beside it, which is for fingers: a single line has more room below than its words alone need.
  title: { flex: 1, justifyContent: 'center', minHeight: 44, paddingVertical: space.s },
  besideNote: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-start',
    alignItems: 'baseline',
    alignContent: 'center',
    columnGap: space.s,
  },
  note: font('IBMPlexSans', 400, true),
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: space.xl, paddingTop: space.s },
  footer: {
    paddingTop: space.m,
    paddingHorizontal: space.xl,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: space.s,
  },
})
