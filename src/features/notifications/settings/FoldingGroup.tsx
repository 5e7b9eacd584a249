import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

interface FoldingGroupProps {
  title: string
  description?: string
  children: ReactNode
}

/** Topics under a name that opens and closes them. */
export function FoldingGroup({ title, description = '', children }: FoldingGroupProps) {
  const { roles } = useTheme()
  const [isOpen, toggle] = useFold(true)
  return (
    <View style={styles.group}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        aria-label={useTranslated(title)}
        onPress={toggle}
        style={({ pressed }) => [styles.head, pressed && { backgroundColor: roles.pressed }]}
      >
        <View style={styles.words}>
          <AppTranslatableText style={styles.title}>{title}</AppTranslatableText>
          {description !== '' && (
            <AppTranslatableText tone="textSecondary" style={styles.description}>
              {description}
            </AppTranslatableText>
          )}
        </View>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color={roles.textSecondary} />
      </Pressable>
      {isOpen && children}
    </View>
  )
}

const styles = StyleSheet.create({
  group: { marginBottom: space.s },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    minHeight: 48,
    paddingVertical: space.s,
    paddingRight: 14,
    borderRadius: radius.m,
  },
  words: { flex: 1 },
  title: { ...font('IBMPlexSans', 700), fontSize: 16, lineHeight: 22 },
  description: { fontSize: 13, lineHeight: 18 },
})
