import { observer } from 'mobx-react-lite'
import { type ReactNode, useContext, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { joinSentences } from '@/core/text/joinSentences'
import type { Article } from '@/features/news/model/Article'
import { articleAddress } from '@/features/news/model/articleAddress'
import { headlineRole } from '@/platform/screenReader/spoken'
import { Unheard } from '@/ui/layout/Unheard'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { useLandmark } from '@/ui/lists/useLandmark'
import { HeadingAround } from '@/ui/text/HeadingAround'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { BoardPlace } from '../../BoardPlace'
import { headlineId, newsIdentityKey } from '../../model/itemKeys'
import { cardSemantics } from '../../model/itemTexts'
import { type CardAction, CardActionContext } from './cardAction'
import { useSaving } from './SaveButton'
import { type CardName, tapCard } from './tapCard'
import { useSpokenActions } from './useSpokenActions'

export interface CardPressableProps {
  /** What the log calls the card. */
  name?: CardName
  article: Article
  onPress: (article: Article) => void
  /** Said before and after what the card says of its article. */
  leading?: string
  trailing?: readonly string[]
  hint?: string
  /** -1 for a copy, at which no keyboard stops. */
  tabIndex?: 0 | -1
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * A card is one thing to touch and one thing to hear, and a headline of its page. Screen readers bring it into view by
 * themselves; the list that readers come back to stands where they left it.
 */
export const CardPressable = observer(function CardPressable({
  name,
  article,
  onPress,
  leading,
  trailing,
  hint = 'Doble toque para abrir la noticia',
  tabIndex,
  style,
  children,
}: CardPressableProps) {
  const { hasTitle } = useContext(BoardPlace)
  const [action, setAction] = useState<CardAction>()
  const said = cardSemantics(article, leading, trailing)
  const saving = useSaving(article)
  return (
    <HeadingAround level={hasTitle ? 3 : 2} name={useTranslated(article.title)} id={headlineId(article)}>
      <LinkPressable
        {...useLandmark(newsIdentityKey(article))}
        role={headlineRole}
        address={articleAddress(article)}
        accessibilityLabel={joinSentences(useTranslations(said) ?? said)}
        accessibilityHint={useHint(hint)}
        {...useSpokenActions(article, action, saving)}
        onPress={() => tapCard(article, onPress, name)}
        tabIndex={tabIndex}
        style={({ pressed }) => [style, pressed && styles.pressed]}
      >
        <CardActionContext.Provider value={setAction}>
          <Unheard hasControl={Boolean(action || saving)}>{children}</Unheard>
        </CardActionContext.Provider>
      </LinkPressable>
    </HeadingAround>
  )
})

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
