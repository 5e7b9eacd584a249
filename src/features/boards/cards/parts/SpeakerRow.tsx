import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space } from '@/ui/theme'
import { ListenButton } from '../../audio/ListenButton'
import { bylineOf, imageSemanticsLabel } from '../../model/itemTexts'
import type { CardProps } from '../CardProps'
import { CardPressable } from './CardPressable'
import { Headline } from './Headline'
import { storyHeadline } from './headlineStyles'
import { PersonName } from './PersonName'

interface SpeakerRowProps extends CardProps {
  portrait: string
  source: 'home_columnist' | 'home_editorial'
  hint?: string
  /** What stands below the headline. */
  children?: ReactNode
}

/** Who speaks, and what they say today. */
export function SpeakerRow({ article, width, portrait, onPress, source, hint, children }: SpeakerRowProps) {
  // Large letters need the width of the face as well.
  const isNarrow = !holds(useColumn(width), 'quarter')
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint={hint}
      style={[styles.row, children !== undefined && styles.tall, isNarrow && styles.narrow]}
    >
      <NetworkPicture
        url={portrait}
        alt={imageSemanticsLabel(article)}
        round
        width={72}
        style={styles.face}
      />
      <View style={isNarrow ? styles.below : styles.words}>
        <PersonName text={bylineOf(article)} lines={children ? 4 : 2} />
        <Headline text={article.title} style={storyHeadline(isNarrow ? 'half' : 'quarter')} />
        {children}
      </View>
      <ListenButton article={article} source={source} />
    </CardPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  tall: { alignItems: 'flex-start' },
  narrow: { flexDirection: 'column', alignItems: 'flex-start', gap: space.s },
  face: { width: 72 },
  below: { gap: space.xs },
  words: { flex: 1, gap: space.xs },
})
