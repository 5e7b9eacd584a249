import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { ListenButton } from '../audio/ListenButton'
import { bylineOf, imageSemanticsLabel, summaryOf } from '../model/itemTexts'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { portraitOf } from './ColumnistCard'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { PersonName } from './PersonName'
import { Summary } from './Summary'

/** An editorial or a reader's letter in the opinion section. */
export const EditorialCard = memo(function EditorialCard({ article, width, onPress }: CardProps) {
  return (
    <CardPressable article={article} onPress={onPress} style={styles.row}>
      <NetworkPicture
        url={article.image || portraitOf(article)}
        alt={imageSemanticsLabel(article)}
        round
        width={72}
        style={styles.face}
      />
      <View style={styles.words}>
        <PersonName text={bylineOf(article)} />
        <Headline text={article.title} style={storyHeadline(250)} />
        <Summary text={summaryOf(article) || article.title} width={width} />
      </View>
      <ListenButton article={article} source="home_editorial" />
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  face: { width: 72 },
  words: { flex: 1, gap: space.xs },
})
