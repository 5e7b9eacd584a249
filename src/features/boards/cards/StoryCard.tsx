import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { relatedLinksSemanticsLabel } from '../model/itemTexts'
import { CardPressable } from './parts/CardPressable'
import { RelatedLinks } from './parts/RelatedLinks'
import type { CardName } from './parts/tapCard'

interface StoryCardProps {
  name?: CardName
  article: Article
  onPress: (article: Article) => void
  /** Said before what the card says of its story. */
  leading?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A story to open, and below it more on the subject. */
export function StoryCard({ name, article, onPress, leading, style, children }: StoryCardProps) {
  const { relatedLinks } = article
  return (
    <View>
      <CardPressable
        name={name}
        article={article}
        onPress={onPress}
        leading={leading}
        trailing={relatedLinksSemanticsLabel(relatedLinks)}
        style={style}
      >
        {children}
      </CardPressable>
      <RelatedLinks links={relatedLinks} />
    </View>
  )
}
