import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen } from '@/ui/theme'
import type { ElectionMap } from './ElectionMap'
import { departmentsLed, shortName } from './leaders'
import { useMapColors } from './look'

/** Whose colours the map shows, and in how many departments each of them leads. */
export const ColorKey = observer(function ColorKey({ map }: { map: ElectionMap }) {
  const { ground, tied } = useMapColors()
  const { isTablet } = useScreen()
  /** On phones they may need a second line: the country above stays where it is when figures come, or leaders change. */
  const minHeight = (isTablet ? 16 : 34) * useGrowth()
  return (
    <View
      role="list"
      accessibilityLabel={useTranslated('Departamentos que lidera cada candidato')}
      style={[styles.key, { minHeight }, map.hasNewBulletin && styles.below]}
    >
      {departmentsLed(map.leaders).map(({ candidate, count }) => (
        <View
          key={candidate.number}
          accessible
          role="listitem"
          style={[styles.candidate, { backgroundColor: ground }]}
        >
          <View style={[styles.color, { backgroundColor: candidate.color }]} />
          <AppText ref={keepAsWritten} variant="caption" tone="text" style={styles.name}>
            {shortName(candidate.name)}
          </AppText>
          <AppText variant="caption" tone="textSecondary">
            {count}
          </AppText>
        </View>
      ))}
      {map.tiedCount > 0 && (
        <View accessible role="listitem" style={[styles.candidate, { backgroundColor: ground }]}>
          <View style={[styles.color, { backgroundColor: tied }]} />
          <AppTranslatableText variant="caption" tone="text" style={styles.name}>
            Empate
          </AppTranslatableText>
          <AppText variant="caption" tone="textSecondary">
            {map.tiedCount}
          </AppText>
        </View>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  key: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-end',
    columnGap: space.xs,
    rowGap: 2,
    pointerEvents: 'none',
  },
  /** The word of a new bulletin lies over it. */
  below: { opacity: 0 },
  candidate: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    paddingHorizontal: 5,
    borderRadius: radius.s,
  },
  color: { width: 12, height: 12, borderRadius: 3 },
  name: font('IBMPlexSans', 700),
})
