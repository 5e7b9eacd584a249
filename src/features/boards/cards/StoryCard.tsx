import { View } from 'react-native'
import { relatedLinksSemanticsLabel } from '../model/itemTexts'
import { CardPressable, type CardPressableProps } from './parts/CardPressable'
import { RelatedLinks } from './parts/RelatedLinks'

/** A story to open, and below it more on the subject. */
export function StoryCard(props: CardPressableProps) {
  const { relatedLinks } = props.article
  return (
    <View>
      <CardPressable trailing={relatedLinksSemanticsLabel(relatedLinks)} {...props} />
      <RelatedLinks links={relatedLinks} />
    </View>
  )
}
