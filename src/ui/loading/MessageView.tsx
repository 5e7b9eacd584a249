import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'
import { Spinner } from './Spinner'

export interface MessageViewProps {
  icon: IconName
  /** Stands in place of the icon. */
  sign?: ReactNode
  /** Somebody is seeing to it. */
  isBusy?: boolean
  title: string
  /** What the reader has typed, below the title. It stays as it is in every language. */
  typed?: string
  message?: string
  /** The way out: try again, look elsewhere. */
  action?: { label: string; onPress: () => void }
  /** The page has no other heading. */
  isPageTitle?: boolean
  style?: StyleProp<ViewStyle>
}

/** Stands where content would be: nothing found, nothing saved yet, or it could not be loaded. */
export function MessageView({
  icon,
  sign,
  isBusy = false,
  title,
  typed,
  message,
  action,
  isPageTitle,
  style,
}: MessageViewProps) {
  const { roles } = useTheme()
  return (
    <View style={[styles.view, style]}>
      <View style={[styles.sign, { backgroundColor: roles.accentSoft }]}>
        {isBusy ? <Spinner immediate /> : (sign ?? <Icon name={icon} size={28} color={roles.accent} />)}
      </View>
      <AppTranslatableText
        variant="title"
        role="heading"
        aria-level={isPageTitle ? 1 : 2}
        style={styles.centered}
      >
        {title}
      </AppTranslatableText>
      {typed !== undefined && <AppText variant="title" style={styles.centered}>{`"${typed}"`}</AppText>}
      {message !== undefined && (
        <AppTranslatableText variant="summary" style={styles.centered}>
          {message}
        </AppTranslatableText>
      )}
      {action && <Button {...action} kind="outlined" style={styles.action} />}
    </View>
  )
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', alignSelf: 'center', maxWidth: 400, padding: space.xxl, gap: space.s },
  sign: {
    width: 64,
    height: 64,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: space.s,
  },
  centered: { textAlign: 'center' },
  action: { marginTop: space.l },
})
