import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { ClubPage } from '../frame/ClubPage'
import { useScreenView } from '../frame/useScreenView'
import { ClubMemberCard } from '../member/ClubMemberCard'
import { useClubDoor } from '../member/useClubDoor'
import { useForMember } from '../member/useForMember'
import { AlliesPicture } from './AlliesPicture'
import { AlliesUsageList } from './AlliesUsageList'
import { mostUsedEntries, savingsEntries } from './ClubUsageSummary'
import { SavingsChart, SavingsPeriods } from './SavingsChart'

/** What being a member has been worth. */
export const MySavingsView = observer(function MySavingsView() {
  const { members, savings } = useClub()
  const door = useClubDoor({ opensByItself: true })
  const { user } = members
  useScreenView('Club_Savings', 'MySavingsView')
  useForMember(savings.loadSavings)

  const summary = savings.shown.value
  const hasNothing = summary && mostUsedEntries(summary).length === 0
  return (
    <ClubPage title="Mis ahorros" door={door}>
      <View style={styles.content}>
        {user && <ClubMemberCard user={user} />}
        {!user ? (
          <EmptySavingsView
            action={{ label: 'Ingresar al club', onPress: door.open, busy: members.isBusy }}
          />
        ) : (
          <>
            <View style={{ gap: hasNothing ? space.xxl : 6 }}>
              {/* Always the same tabs: whoever has just chosen one by keyboard or by ear is still there. */}
              {(!hasNothing || savings.isSixMonths) && <SavingsPeriods />}
              {hasNothing ? <EmptySavingsView /> : <SavingsChart />}
            </View>
            {summary && !hasNothing && <AlliesUsageList entries={savingsEntries(summary)} />}
          </>
        )}
      </View>
    </ClubPage>
  )
})

/** For whoever has saved nothing yet. */
function EmptySavingsView({ action }: { action?: { label: string; onPress: () => void; busy: boolean } }) {
  const router = useRouter()
  const next = action ?? { label: 'Ver beneficios', onPress: () => router.goNamed('home-club') }
  return (
    <View style={styles.empty}>
      <AppTranslatableText variant="label" style={styles.strong}>
        ¡TENEMOS SUSCRIPTORES QUE HAN AHORRADO
      </AppTranslatableText>
      <AppText variant="title" tone="accent">
        $600.000
      </AppText>
      <AppTranslatableText variant="summary" style={styles.centered}>
        al año con los descuentos del Club!
      </AppTranslatableText>
      <AppTranslatableText variant="label" style={[styles.strong, styles.question]}>
        ¿Qué esperas para empezar a ahorrar también?
      </AppTranslatableText>
      <Button {...next} />
      <AppTranslatableText variant="label" role="heading" style={[styles.strong, styles.allies]}>
        ALIADOS MÁS USADOS POR PERSONAS COMO TÚ
      </AppTranslatableText>
      <AlliesPicture />
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: space.xxl, padding: space.xl, paddingBottom: space.xxl },
  empty: { alignItems: 'center', gap: space.s, paddingTop: space.xs, paddingBottom: space.l },
  centered: { textAlign: 'center' },
  strong: { ...font('IBMPlexSans', 700), textAlign: 'center' },
  question: { marginVertical: space.s },
  allies: { marginTop: space.xxxl, marginBottom: space.l },
})
