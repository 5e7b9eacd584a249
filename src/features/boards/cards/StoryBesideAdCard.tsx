import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { useTheme } from '@/ui/theme'
import { useBoards } from '../BoardsScope'
import type { CardProps } from './CardProps'
import { EmergencyStoryCard } from './EmergencyStoryCard'
import { FormatOneCard } from './PictureCard'

const gap = 32

/** A story that shares its row with an advertisement. Where there is none, the row is its own. */
export const StoryBesideAdCard = memo(function StoryBesideAdCard(props: CardProps) {
  const { adUnitId } = useBoards()
  const { roles } = useTheme()
  if (!adUnitId) return <FormatOneCard {...props} />
  const half = (props.width - gap) / 2
  return (
    <View style={styles.row}>
      <View style={{ width: half }}>
        <EmergencyStoryCard {...props} width={half} isLarge />
      </View>
      <View style={[styles.rule, { borderColor: roles.divider }]} />
      <View style={{ width: half }}>
        <BannerAdWidget adUnitId={adUnitId} deferLoad />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap },
  rule: { position: 'absolute', left: '50%', top: 16, bottom: 16, borderLeftWidth: 1 },
})
