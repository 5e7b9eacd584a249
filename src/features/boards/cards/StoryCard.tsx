import { View } from 'react-native'
import { relatedLinksSemanticsLabel } from '../model/itemTexts'
import { CardPressable, type CardPressableProps } from './parts/CardPressable'
import { RelatedLinks } from './parts/RelatedLinks'

/** A story to open, and below it more on the subject. */
export function StoryCard(props: Omit<CardPressableProps, 'trailing'>) {
  const { relatedLinks } = props.article
  return (
    <View>
      <CardPressable {...props} trailing={relatedLinksSemanticsLabel(relatedLinks)} />
      <RelatedLinks links={relatedLinks} />
    </View>
  )
}
