import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CardProps } from '@/features/boards/cards/CardProps'
import { FormatOneCard } from '@/features/boards/cards/PictureCard'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useTheme } from '@/ui/theme'

/** A story that was picked for the reader, and says so. */
export const RecommendedCard = memo(function RecommendedCard(props: CardProps) {
  const { roles } = useTheme()
  return (
    <View style={styles.card}>
      <View style={[styles.badge, { backgroundColor: roles.accentSoft }]}>
        <AppTranslatableText variant="kicker" style={{ color: roles.onAccentSoft }}>
          Recomendado
        </AppTranslatableText>
      </View>
      <FormatOneCard {...props} />
    </View>
  )
})

const styles = StyleSheet.create({
  card: { gap: space.m },
  badge: {
    alignSelf: 'flex-start',
    borderRadius: radius.pill,
    paddingVertical: space.xs,
    paddingHorizontal: space.m,
  },
})
