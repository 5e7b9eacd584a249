import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { lightTheme, space, useTheme } from '@/ui/theme'
import { untitled } from '../player/Track'
import { SimpleAudioPlayer } from './SimpleAudioPlayer'

const blue = lightTheme.roles.accent

interface ArticleAudioBlockProps {
  audioUrl: string
  imageUrl?: string
  /** The article that it stands in, for the small player and the lock screen. */
  title?: string
}

/** A recording that belongs to an article's text. */
export function ArticleAudioBlock({ audioUrl, imageUrl, title }: ArticleAudioBlockProps) {
  const { isDark } = useTheme()
  if (audioUrl === '') return <AppTranslatableText variant="summary">No hay audio</AppTranslatableText>
  const track = { url: audioUrl, title: title || untitled, album: 'Kovarelo', image: imageUrl }
  const bar = <SimpleAudioPlayer track={track} />
  // It begins where the text does.
  if (!imageUrl) return <View style={styles.block}>{bar}</View>
  return (
    <View style={[styles.block, styles.row, { backgroundColor: isDark ? '#5A5A5A' : blue }]}>
      <View style={styles.end}>
        <NetworkPicture
          url={imageUrl}
          alt=""
          round
          width={38}
          placeholder={<Icon name="headphones" size={18} color="#FFFFFF" />}
          style={styles.picture}
        />
      </View>
      <View style={styles.bar}>{bar}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginVertical: space.s },
  row: { flexDirection: 'row', alignItems: 'center', borderRadius: 28 },
  /** Over the round end of the bar. */
  end: {
    zIndex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    width: 58,
    paddingLeft: 10,
    borderTopLeftRadius: 28,
    borderBottomLeftRadius: 28,
    backgroundColor: blue,
  },
  picture: { width: 38, height: 38 },
  /** So far under that end that its button stays free. */
  bar: { flex: 1, marginLeft: -10 },
})
