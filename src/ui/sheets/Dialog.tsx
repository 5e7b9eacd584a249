import { type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { innerRing } from './innerRing'
import { ModalLayer } from './ModalLayer'

interface DialogAction {
  label: string
  onPress: () => void
  /** For what cannot be taken back. */
  isDestructive?: boolean
}

interface DialogProps {
  isOpen: boolean
  /**
   * The reader leaves without an answer, also by a touch beside it: nothing is lost by that. Where there is no way past
   * the question, this does nothing.
   */
  onClose: () => void
  /** Over the title. */
  icon?: IconName
  title: string
  message?: string
  children?: ReactNode
  /** Left out where there is nothing to decide. */
  confirm?: DialogAction
  cancel?: Omit<DialogAction, 'isDestructive'>
}

/** The one dialog of the app: a question or a notice that must be answered before anything else. */
export function Dialog({ isOpen, onClose, ...words }: DialogProps) {
  const { roles } = useTheme()
  const { height } = useScreen()
  // On its way out it still says so, though the page that has closed it may have forgotten what it was.
  const said = useRef(words)
  if (isOpen) said.current = words
  const { icon, title, message, children, cancel } = said.current
  const { confirm = { label: 'Entendido', onPress: onClose } } = said.current
  return (
    <ModalLayer isOpen={isOpen} onClose={onClose} label={title} placement="center">
      <View style={[styles.dialog, { backgroundColor: roles.raised, maxHeight: height * 0.85 }]}>
        <ScrollView style={[styles.scroll, innerRing]} contentContainerStyle={styles.content}>
          {icon && <Icon name={icon} size={32} color={roles.accent} />}
          <AppTranslatableText variant="title" role="heading">
            {title}
          </AppTranslatableText>
          {message !== undefined && <AppTranslatableText variant="summary">{message}</AppTranslatableText>}
          {children}
        </ScrollView>
        <View style={styles.actions}>
          {cancel && <Button kind="text" {...cancel} style={styles.action} />}
          <Button
            label={confirm.label}
            onPress={confirm.onPress}
            background={confirm.isDestructive ? roles.error : undefined}
            style={styles.action}
          />
        </View>
      </View>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  dialog: { width: '100%', maxWidth: 400, flexShrink: 1, borderRadius: radius.l, overflow: 'hidden' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { padding: space.xxl - space.s, paddingBottom: space.m, gap: space.s },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.s,
    padding: space.xxl - space.s,
    paddingTop: space.s,
  },
  /** A pair has one width, beside each other or one below the other. */
  action: { flexGrow: 1 },
})
