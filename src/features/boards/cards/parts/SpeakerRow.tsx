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
      style={isNarrow ? styles.stack : styles.row}
    >
      <NetworkPicture
        url={portrait}
        alt={imageSemanticsLabel(article)}
        round
        width={80}
        style={styles.face}
      />
      <View style={[styles.words, !isNarrow && (children ? styles.beside : styles.level)]}>
        <PersonName text={bylineOf(article)} lines={children ? 4 : 2} />
        <Headline text={article.title} style={storyHeadline(isNarrow ? 'half' : 'quarter')} />
        {children}
        <ListenButton article={article} source={source} isAlone />
      </View>
    </CardPressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  stack: { gap: space.s },
  face: { width: 80 },
  words: { gap: space.xs },
  beside: { flex: 1 },
  // In the middle of the face, unless they are higher.
  level: { flex: 1, alignSelf: 'center' },
})
