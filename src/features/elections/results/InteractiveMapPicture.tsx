import { Pressable, StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { growsFrom } from '@/ui/layout/growsFrom'
import { Moving } from '@/ui/loading/Moving'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space } from '@/ui/theme'
import { electionBlue } from '../look'
import { leadersOf } from '../map/leaders'
import type { ElectionResults } from '../model/ElectionResults'

interface InteractiveMapPictureProps {
  results: ElectionResults
  onPress: () => void
}

/** Leads to the map of the departments: each is a tile where it lies, in the colour of who leads there. */
export function InteractiveMapPicture({ results, onPress }: InteractiveMapPictureProps) {
  const leaders = leadersOf(results)
  const growth = useGrowth()
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
    >
      <View aria-hidden style={styles.country}>
        {country.map((row, index) => (
          <View key={index} style={styles.row}>
            {row.map((code, place) => (
              <View
                key={code || place}
                style={[
                  styles.tile,
                  code !== '' && { backgroundColor: leaders.get(code)?.candidate.color ?? silent },
                ]}
              />
            ))}
          </View>
        ))}
      </View>
      <View style={[styles.words, growsFrom(96 * growth)]}>
        <AppTranslatableText variant="kicker" style={styles.kicker}>
          MAPA INTERACTIVO
        </AppTranslatableText>
        <AppTranslatableText variant="title" style={styles.hint}>
          Tocar para ampliar y navegar
        </AppTranslatableText>
        <Moving duration={1800} moments={beckoning} alternates isBrief style={styles.hand}>
          <Icon name="tap" size={26} color={electionBlue} />
        </Moving>
      </View>
    </Pressable>
  )
}

/** The departments by their codes, from the Caribbean to the Amazon. */
const country = [
  ['88', '', '', '', '44', ''],
  ['', '', '08', '47', '20', ''],
  ['', '23', '70', '13', '54', ''],
  ['27', '05', '', '68', '15', '81'],
  ['', '66', '17', '25', '85', '99'],
  ['76', '63', '73', '11', '50', '94'],
  ['19', '41', '', '18', '95', '97'],
  ['52', '86', '', '', '91', ''],
] as const

/** Where nobody has told anything yet, or two are level. */
const silent = 'rgba(255, 255, 255, 0.22)'

const beckoning = [
  [0, { translateY: 0 }],
  [1, { translateY: -4 }],
] as const

const styles = StyleSheet.create({
  picture: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.l,
    padding: space.l,
    borderRadius: radius.l,
    backgroundColor: electionBlue,
  },
  pressed: { opacity: 0.85 },
  country: { gap: 3 },
  row: { flexDirection: 'row', gap: 3 },
  tile: { width: 22, height: 22, borderRadius: 4 },
  words: { gap: space.s, alignItems: 'flex-start' },
  kicker: { ...font('IBMPlexSans', 700), color: '#FFFFFF', letterSpacing: 1 },
  hint: { color: '#FFFFFF' },
  hand: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '#FFFFFF',
  },
})
