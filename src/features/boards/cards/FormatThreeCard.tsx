import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { space, useTheme } from '@/ui/theme'
import type { CardProps } from './CardProps'
import { CardPicture } from './parts/CardPicture'
import { StoryWords } from './parts/StoryWords'
import { StoryCard } from './StoryCard'

const gap = 24

/** Two stories side by side, divided by a line. */
export const FormatThreeCard = memo(function FormatThreeCard({
  article,
  partner,
  width,
  onPress,
}: CardProps) {
  const { roles } = useTheme()
  const half = (width - gap) / 2
  // Large letters leave no room for two.
  const isPair = holds(useColumn(half), 'half')
  const room = isPair ? half : width
  return (
    <View style={isPair ? styles.pair : styles.stack}>
      <Half article={article} position={1} width={room} onPress={onPress} />
      <View style={[isPair ? styles.line : styles.across, { backgroundColor: roles.divider }]} />
      {partner && <Half article={partner} position={2} width={room} onPress={onPress} />}
    </View>
  )
})

function Half({ article, position, width, onPress }: CardProps & { position: number }) {
  return (
    <View style={{ width }}>
      <StoryCard
        name="FormatThree"
        article={article}
        onPress={onPress}
        leading={`Noticia ${position} de 2`}
        style={styles.card}
      >
        <CardPicture article={article} width={width} />
        <StoryWords article={article} width={width} isHalf />
      </StoryCard>
    </View>
  )
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: (gap - 1) / 2 },
  line: { width: 1, marginVertical: 14 },
  stack: { gap: space.xl },
  across: { height: 1 },
  card: { gap: space.m },
})
