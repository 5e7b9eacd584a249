import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, space } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'

/** An episode in a grid. One that brings its recording starts at once where there is a player. */
export const GridCard = observer(function GridCard({ article, width, onPress }: CardProps) {
  const { audio: player } = useBoards()
  const audio = isAudio(article) ? player : undefined
  return (
    <CardPressable
      article={article}
      onPress={audio ? () => audio.play(article, 'home_audio_card') : onPress}
      hint={audio && 'Doble toque para reproducir el audio'}
      style={[styles.card, { width }]}
    >
      <NetworkPicture url={article.image} alt={imageSemanticsLabel(article)} aspectRatio={1} width={width} />
      {audio && (
        <View style={styles.sign}>
          <Icon name="play" size={16} color="#FFFFFF" filled />
        </View>
      )}
      <Headline text={article.title} style={storyHeadline('half')} />
      <CardFooter article={article} />
    </CardPressable>
  )
})

function isAudio({ category, audioUrl }: Article): boolean {
  return category.trim().toLowerCase() === 'audio' && audioUrl !== ''
}

const styles = StyleSheet.create({
  card: { gap: space.s },
  sign: {
    position: 'absolute',
    top: space.s,
    left: space.s,
    padding: space.s,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.72)',
  },
})
