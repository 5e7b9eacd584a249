import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { formatThousands } from '@/core/numbers/formatThousands'
import { AppText } from '@/ui/text/AppText'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { formatShortPercent, placeOf, ranked } from '../model/figures'
import { silences } from './DepartmentSilence'
import type { ElectionMap } from './ElectionMap'

interface DepartmentListProps {
  map: ElectionMap
  /** Only readers who listen come to it. */
  isUnseen?: boolean
}

/** What the map tells by its colours, in words. */
export const DepartmentList = observer(function DepartmentList({ map, isUnseen }: DepartmentListProps) {
  const { roles } = useTheme()
  const words = useWords()
  return (
    <View role="list" accessibilityLabel={useTranslated('Resultados por departamento')}>
      {map.departments?.map(({ code, name }) => (
        <View key={code} role="listitem">
          <Pressable
            role="button"
            tabIndex={isUnseen ? -1 : 0}
            disabled={!map.allows(code)}
            onPress={() => {
              map.select(code, 'Mapa')
              map.openDetail()
            }}
            style={[styles.row, { borderBottomColor: roles.divider }]}
          >
            <AppText variant="label">{`${name}: ${standing(map, code, words)}`}</AppText>
          </Pressable>
        </View>
      ))}
    </View>
  )
})

const spoken = ['votos', 'empate entre', ...Object.values(silences)]

/** Every bulletin changes the whole list: the translator gets these words once, and no names and figures. */
function useWords() {
  const translated = useTranslations(spoken)
  return {
    and: translated ? '&' : 'y',
    say: (words: string) => translated?.[spoken.indexOf(words)] ?? words,
  }
}

function standing(map: ElectionMap, code: string, { and, say }: ReturnType<typeof useWords>): string {
  const silence = map.silenceIn(code)
  if (silence) return say(silences[silence])
  const results = map.resultsOf(code)!
  const first = ranked(results).filter((votes) => placeOf(votes, results) === 1)
  if (!map.leaders.has(code)) {
    const names = first.map(({ candidate }) => candidate.name)
    return `${say('empate entre')} ${names.slice(0, -1).join(', ')} ${and} ${names.at(-1)}`
  }
  const { candidate, percent, votes } = first[0]!
  return `${candidate.name}, ${formatShortPercent(percent)}, ${formatThousands(votes)} ${say('votos')}`
}

const styles = StyleSheet.create({ row: { minHeight: 48, justifyContent: 'center', borderBottomWidth: 1 } })
