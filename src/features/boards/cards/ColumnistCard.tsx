import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { isArticleDetailType } from '@/features/articles/detail/articleKind'
import type { Article } from '@/features/articles/model/Article'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { ListenButton } from '../audio/ListenButton'
import { bylineOf, imageSemanticsLabel } from '../model/itemTexts'
import { CardPressable } from './CardPressable'
import type { CardProps } from './CardProps'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { PersonName } from './PersonName'

/** A column: the face, the name and what it says today. */
export const ColumnistCard = memo(function ColumnistCard({ article, onPress }: CardProps) {
  const snackBars = useSnackBars()
  const open = () => {
    if (isArticleDetailType(article.type)) onPress(article)
    else snackBars.show('Opcion no disponible', { isError: true })
  }
  return (
    <CardPressable
      article={article}
      onPress={open}
      hint="Doble toque para abrir la columna"
      style={styles.row}
    >
      <NetworkPicture
        url={portraitOf(article)}
        alt={imageSemanticsLabel(article)}
        round
        width={72}
        style={styles.face}
      />
      <View style={styles.words}>
        <PersonName text={bylineOf(article)} />
        <Headline text={article.title} style={storyHeadline(250)} />
      </View>
      <ListenButton article={article} source="home_columnist" />
    </CardPressable>
  )
})

export function portraitOf({ authors, image }: Article): string {
  return authors?.[0]?.image || image
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  face: { width: 72 },
  words: { flex: 1, gap: space.xs },
})
