import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { untitled } from '../player/Track'
import { SimpleAudioPlayer } from './SimpleAudioPlayer'

interface ArticleAudioBlockProps {
  audioUrl: string
  imageUrl?: string
  /** The article that it stands in, for the small player and the lock screen. */
  title?: string
}

/** A recording that belongs to an article's text. */
export function ArticleAudioBlock({ audioUrl, imageUrl, title }: ArticleAudioBlockProps) {
  const { isDark, roles } = useTheme()
  if (audioUrl === '') return <AppTranslatableText variant="summary">No hay audio</AppTranslatableText>
  const track = { url: audioUrl, title: title || untitled, album: 'Kovarelo', image: imageUrl }
  const bar = <SimpleAudioPlayer track={track} />
  if (!imageUrl) return <View style={styles.block}>{bar}</View>
  return (
    <View style={[styles.block, styles.row, { backgroundColor: isDark ? '#5A5A5A' : roles.accent }]}>
      <NetworkPicture
        url={imageUrl}
        alt=""
        round
        width={38}
        placeholder={<Icon name="headphones" size={18} color="#FFFFFF" />}
        style={styles.picture}
      />
      <View style={styles.bar}>{bar}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginVertical: space.s },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10, borderRadius: 29 },
  picture: { width: 38, height: 38 },
  bar: { flex: 1 },
})
