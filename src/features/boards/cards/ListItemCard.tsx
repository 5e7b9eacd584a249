import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import { cardMediaOf, fitInWideFrame, widePicture } from '../model/itemMedia'
import { imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPressable } from './parts/CardPressable'
import { Headline, PlainHeadline } from './parts/Headline'
import { listHeadline } from './parts/headlineStyles'
import { RelatedLinks } from './parts/RelatedLinks'

const rankWidth = 32
const smallestPicture = 108
/** Some twenty letters to the line, also beside a rank. */
const leastWords = 160

/** A line in a list: its rank, its picture, its headline. */
export const ListItemCard = memo(function ListItemCard({
  article,
  width,
  number,
  isPlain,
  onPress,
}: CardProps) {
  const { isTablet, isLandscapeTablet } = useScreen()
  const { picture } = cardMediaOf(article)
  const { prioritisesText } = useBoards()
  const column = useColumn(width)
  const isCompact = !holds(column, 'slim') && prioritisesText()
  // Large letters need the whole line.
  const isBeside = holds(column, 'quarter')
  const [share, least, most] = isTablet ? [0.28, 180, 300] : isCompact ? [0.34, 108, 180] : [0.42, 140, 240]
  const rankRoom = number === undefined ? 0 : rankWidth + space.m
  const wordsRoom = leastWords * useGrowth()
  const pictureWidth = isBeside
    ? Math.max(
        smallestPicture,
        Math.min(clamp((width + 2 * space.xl) * share, least, most), width - rankRoom - space.m - wordsRoom),
      )
    : width
  const wordsStart = rankRoom + (picture === '' ? 0 : pictureWidth + space.m)
  return (
    <View>
      <CardPressable article={article} onPress={onPress} style={isBeside ? styles.row : styles.stack}>
        {number !== undefined && (
          <PlainHeadline text={`${number}.`} style={[styles.number, isBeside && styles.rank]} />
        )}
        {picture !== '' && (
          <NetworkPicture
            url={picture}
            alt={imageSemanticsLabel(article)}
            aspectRatio={isLandscapeTablet ? 18 / 11 : widePicture}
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
      {!isPlain && (
        <View style={isBeside && { marginStart: wordsStart }}>
          <RelatedLinks links={article.relatedLinks} />
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  number: {
    ...font('PublicoHeadline', 800),
    fontSize: 22,
    lineHeight: 26,
    fontVariant: ['lining-nums'],
  },
  rank: { minWidth: rankWidth, textAlign: 'center' },
  words: { flex: 1, gap: 5 },
  stack: { gap: space.m },
  below: { gap: 5 },
})
