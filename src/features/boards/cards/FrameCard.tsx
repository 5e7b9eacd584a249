import { memo } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { listHeadline } from './headlineStyles'

/** Stands for an embedded page and opens it. */
export const FrameCard = memo(function FrameCard({ article }: CardProps) {
  const { roles } = useTheme()
  const { openLink } = useBoards()
  return (
    <Pressable
      role="link"
      accessibilityLabel={article.title || 'Contenido interactivo'}
      onPress={() => openLink(article.mediaUrl)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <AppText variant="kicker">Interactivo</AppText>
        <Headline text={article.title || 'Abrir el contenido'} style={listHeadline} />
      </View>
      <Icon name="external" size={20} color={roles.textTertiary} />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  words: { flex: 1, gap: space.xs },
  pressed: { opacity: 0.6 },
})
