import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { ListenButton } from '../../audio/ListenButton'
import { bylineOf, imageSemanticsLabel } from '../../model/itemTexts'
import { CardPressable } from './CardPressable'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { PersonName } from './PersonName'

interface SpeakerRowProps {
  article: Article
  portrait: string
  onPress: (article: Article) => void
  source: 'home_columnist' | 'home_editorial'
  hint?: string
  /** What stands below the headline. */
  children?: ReactNode
}

/** Who speaks, and what they say today. */
export function SpeakerRow({ article, portrait, onPress, source, hint, children }: SpeakerRowProps) {
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint={hint}
      style={[styles.row, children !== undefined && styles.tall]}
    >
      <NetworkPicture
        url={portrait}
        alt={imageSemanticsLabel(article)}
        round
        width={72}
        style={styles.face}
      />
      <View style={styles.words}>
        <PersonName text={bylineOf(article)} />
        <Headline text={article.title} style={storyHeadline(250)} />
        {children}
      </View>
      <ListenButton article={article} source={source} />
    </CardPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  tall: { alignItems: 'flex-start' },
  face: { width: 72 },
  words: { flex: 1, gap: space.xs },
})
