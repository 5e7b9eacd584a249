import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { SocialPostText } from './socialPostText'

interface SocialPostCardProps {
  network: string
  post: SocialPostText
  address: string
}

export function SocialPostCard({ network, post, address }: SocialPostCardProps) {
  const { openLink } = useArticles()
  const { roles } = useTheme()
  const words = useArticleText('sans')
  const note = useArticleText('note')
  const card = [styles.card, { borderColor: roles.divider }]
  const content = (
    <>
      <View style={styles.head}>
        <AppText variant="kicker" tone="textTertiary" style={styles.network}>
          {network}
        </AppText>
        {address !== '' && <Icon name="external" size={16} color={roles.textTertiary} />}
      </View>
      <Text style={[words, { color: roles.text }]}>{post.words}</Text>
      {post.author !== '' && <Text style={[note, { color: roles.textSecondary }]}>{post.author}</Text>}
    </>
  )
  // Who listens would hear of a control that is switched off.
  if (address === '') return <View style={card}>{content}</View>
  return (
    <Pressable
      role="link"
      onPress={() => openLink(address)}
      style={({ pressed }) => [card, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { gap: space.s, padding: space.l, borderWidth: 1, borderRadius: radius.m },
  head: { flexDirection: 'row', alignItems: 'center' },
  network: { flex: 1 },
  pressed: { opacity: 0.7 },
})
