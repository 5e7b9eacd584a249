import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Fade } from '@/ui/layout/Fade'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { radius, space, useIsTablet } from '@/ui/theme'
import { imageSemanticsLabel, summaryOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardFooter } from './parts/CardFooter'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { posterHeadline } from './parts/headlineStyles'
import { Summary } from './parts/Summary'

/** A tall picture with its words on it, for lists that scroll sideways. */
export const PosterCard = memo(function PosterCard({ article, width, onPress }: CardProps) {
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      style={[styles.card, { width, minHeight: width * (useIsTablet() ? 4 / 3 : 3 / 2) }]}
    >
      <NetworkPicture
        url={article.image}
        alt={imageSemanticsLabel(article)}
        width={width}
        placeholder={<View style={styles.ground} />}
        style={StyleSheet.absoluteFill}
      />
      {/* White words are read on bright pictures too. */}
      <Fade colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.9)']} style={styles.shade} />
      <View style={styles.words}>
        <Headline text={article.title} numberOfLines={5} style={[posterHeadline, styles.white]} />
        <Summary text={summaryOf(article)} width={width - 2 * space.l} lines={3} style={styles.summary} />
        <CardFooter article={article} color="#FFFFFF" source="home_footer_inline" />
      </View>
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { borderRadius: radius.m, overflow: 'hidden', justifyContent: 'flex-end' },
  // The paper's name, which stands for missing pictures elsewhere, would lie behind the words.
  ground: { ...StyleSheet.absoluteFill, backgroundColor: '#12405F' },
  shade: { ...StyleSheet.absoluteFill },
  words: { padding: space.l, gap: space.s },
  white: { color: '#FFFFFF' },
  summary: { color: 'rgba(255, 255, 255, 0.8)', fontSize: 12, lineHeight: 16 },
})
