import { observer } from 'mobx-react-lite'
import { type ReactNode, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { Transition } from '@/ui/layout/Transition'
import { LongList } from '@/ui/lists/LongList'
import { useGrowth } from '@/ui/text/useGrowth'
import { useScreen } from '@/ui/theme'
import { useMyNews } from '../MyNewsScope'
import { rowsOf } from '../rowsOf'
import { AboveFade } from './FadingFoot'
import { MyNewsCategoryCard } from './MyNewsCategoryCard'
import { NoTopics } from './NoTopics'

interface MyNewsCategoryGridProps {
  header: ReactNode
  /** On both sides. */
  margin: number
}

/**
 * On wide screens a card is about this wide: a larger one would be far higher than its name needs. There are two beside each
 * other wherever a word fits into half a phone.
 */
const cardWidth = 200
const gap = 2

/** All topics, each with its picture. */
export const MyNewsCategoryGrid = observer(function MyNewsCategoryGrid({
  header,
  margin,
}: MyNewsCategoryGridProps) {
  const { myNews } = useMyNews()
  const { width } = useScreen()
  const { categories, isSaving } = myNews
  const room = width - 2 * margin
  const fewest = holds(useColumn((room - gap) / 2), 'half') ? 2 : 1
  const columns = Math.max(fewest, Math.floor(room / (cardWidth * useGrowth())))
  const rows = useMemo(() => rowsOf(categories, columns), [categories, columns])
  const size = (room - gap * (columns - 1)) / columns
  const inset = { paddingHorizontal: margin }
  if (rows.length === 0)
    return (
      <View style={styles.fill}>
        <View style={inset}>{header}</View>
        <NoTopics />
      </View>
    )
  return (
    <View style={styles.fill} pointerEvents={isSaving ? 'none' : 'auto'}>
      <Transition to={{ opacity: isSaving ? 0.65 : 1 }} duration={160} style={styles.fill}>
        <LongList
          label="Temas"
          items={rows}
          keyOf={([first]) => first!.id}
          estimatedHeight={110}
          footer={<AboveFade />}
          header={<View style={inset}>{header}</View>}
          renderItem={(row) => (
            <View style={[styles.row, inset]}>
              {row.map((category) => (
                <MyNewsCategoryCard key={category.id} category={category} width={size} />
              ))}
            </View>
          )}
        />
      </Transition>
    </View>
  )
})

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', gap, paddingBottom: gap },
})
