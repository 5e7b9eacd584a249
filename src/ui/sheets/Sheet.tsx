import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { ModalLayer } from './ModalLayer'

export interface SheetProps {
  isOpen: boolean
  onClose: () => void
  title: string
  children: ReactNode
  /** Stays in view below the content: the buttons that end the matter. */
  footer?: ReactNode
  /** The content has its own margins, such as rows that reach from edge to edge. */
  flush?: boolean
}

/** The one sheet of the app: rises from the bottom on phones, stands in the middle on tablets. */
export function Sheet({ isOpen, onClose, title, children, footer, flush = false }: SheetProps) {
  const { roles } = useTheme()
  const { isTablet, height } = useScreen()
  const insets = useSafeInsets()
  const bottom = isTablet ? 0 : insets.bottom
  return (
    <ModalLayer isOpen={isOpen} onClose={onClose} label={title} placement={isTablet ? 'center' : 'bottom'}>
      <View
        style={[
          styles.sheet,
          isTablet ? styles.onTablet : styles.onPhone,
          { backgroundColor: roles.raised, maxHeight: height * 0.88 },
        ]}
      >
        <View style={styles.head}>
          <AppTranslatableText variant="title" role="heading" style={styles.title}>
            {title}
          </AppTranslatableText>
          <IconButton icon="close" label="Cerrar" size={22} onPress={onClose} />
        </View>
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={[!flush && styles.content, { paddingBottom: footer ? space.s : space.xl + bottom }]}
        >
          {children}
        </ScrollView>
        {footer && (
          <View style={[styles.footer, { borderColor: roles.divider, paddingBottom: space.l + bottom }]}>{footer}</View>
        )}
      </View>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  sheet: { overflow: 'hidden', width: '100%' },
  onPhone: { borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  onTablet: { borderRadius: radius.l, maxWidth: 560 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: space.xl,
    paddingRight: space.s,
    paddingTop: space.m,
    paddingBottom: space.xs,
    gap: space.s,
  },
  title: { flex: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: space.xl, paddingTop: space.s },
  footer: {
    paddingTop: space.m,
    paddingHorizontal: space.xl,
    borderTopWidth: StyleSheet.hairlineWidth,
    gap: space.s,
  },
})
