import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { font } from '@/ui/text/fonts'
import { space, useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { cardMediaOf, fitInWideFrame, widePicture } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPressable } from './parts/CardPressable'
import { Headline, PlainHeadline } from './parts/Headline'
import { listHeadline } from './parts/headlineStyles'
import { RelatedLinks } from './parts/RelatedLinks'

/** A line in a list: its rank, its picture, its headline. */
export const ListItemCard = memo(function ListItemCard({
  article,
  width,
  number,
  isPlain,
  onPress,
}: CardProps) {
  const { roles } = useTheme()
  const { picture } = cardMediaOf(article)
  const { prioritisesText } = useBoards()
  const column = useColumn(width)
  const isCompact = !holds(column, 'phone') && prioritisesText()
  // Large letters need the whole line.
  const isBeside = holds(column, 'quarter')
  const share = number ? 0.31 : isCompact ? 0.34 : 0.38
  const pictureWidth = isBeside ? Math.round(clamp(width * share, 108, 220)) : width
  return (
    <View>
      <CardPressable article={article} onPress={onPress} style={isBeside ? styles.row : styles.stack}>
        {number !== undefined && (
          <PlainHeadline text={String(number)} style={[styles.number, { color: roles.accent }]} />
        )}
        {picture !== '' && (
          <NetworkPicture
            url={picture}
            alt={imageSemanticsLabel(article)}
            aspectRatio={widePicture}
            width={pictureWidth}
            fit={fitInWideFrame(picture)}
            style={{ width: pictureWidth }}
          />
        )}
        <View style={isBeside ? styles.words : styles.below}>
          <Headline text={article.title} style={listHeadline} />
          <CardFooter article={article} />
        </View>
      </CardPressable>
      {!isPlain && <RelatedLinks links={article.relatedLinks} />}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.l },
  number: {
    ...font('PublicoHeadline', 800),
    minWidth: 24,
    fontSize: 30,
    lineHeight: 30,
    fontVariant: ['lining-nums'],
  },
  words: { flex: 1, gap: space.s },
  stack: { gap: space.m },
  below: { gap: space.s },
})
