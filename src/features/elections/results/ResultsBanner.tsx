import { Pressable, StyleSheet, View } from 'react-native'
import { electionsAlias } from '@/features/menu/model/MenuItem'
import { usePage } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { Moving } from '@/ui/loading/Moving'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { FlagLine } from '../FlagLine'
import { electionBlue } from '../look'

const title = 'Resultados Presidenciales Primera Vuelta'

/** Stands over the results, and leads from everywhere else to all of the coverage. */
export function ResultsBanner() {
  const { openSection } = useElections()
  const spoken = `${useTranslated('En vivo')}. ${useTranslated(title)}`
  const hint = useTranslated('Doble toque para ir a Elecciones 2026')
  const isInSection = usePage().entry.query.section === electionsAlias
  if (isInSection) {
    return (
      <View style={styles.banner}>
        <Words />
        <FlagLine />
      </View>
    )
  }
  return (
    <Pressable
      role="link"
      accessibilityLabel={spoken}
      accessibilityHint={hint}
      onPress={openSection}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <Words>
        <Icon name="chevronRight" size={22} color="#FFFFFF" />
      </Words>
      <FlagLine />
    </Pressable>
  )
}

function Words({ children }: { children?: React.ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.words}>
        <View style={styles.live}>
          <Moving duration={1200} moments={pulse} alternates style={styles.dot} />
          <AppTranslatableText variant="kicker" style={styles.kicker}>
            EN VIVO
          </AppTranslatableText>
        </View>
        <AppTranslatableText variant="title" role="heading" aria-level={2} style={styles.title}>
          {title}
        </AppTranslatableText>
      </View>
      {children}
    </View>
  )
}

const pulse = [
  [0, { opacity: 1 }],
  [1, { opacity: 0.35 }],
] as const

const styles = StyleSheet.create({
  banner: { backgroundColor: electionBlue, borderRadius: radius.m, overflow: 'hidden' },
  pressed: { opacity: 0.85 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, padding: space.l },
  words: { flex: 1, gap: 4 },
  live: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 9, height: 9, borderRadius: 5, backgroundColor: '#FCD116' },
  kicker: { ...font('IBMPlexSans', 700), color: '#FFFFFF', letterSpacing: 1 },
  title: { ...font('PublicoHeadline', 800), fontSize: 21, lineHeight: 25, color: '#FFFFFF' },
})
