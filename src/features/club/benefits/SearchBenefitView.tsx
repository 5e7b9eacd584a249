import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { PageScroll } from '@/ui/lists/PageScroll'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import { space, useTheme } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { useClubMargin } from '../frame/ClubPage'
import { useClubDoor } from '../member/useClubDoor'
import { BenefitSearchBox } from './BenefitSearchBox'
import { BenefitsGrid } from './BenefitsGrid'

/** Benefits by what the reader types. */
export const SearchBenefitView = observer(function SearchBenefitView() {
  const { analytics, benefits } = useClub()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const door = useClubDoor()
  const marginHorizontal = useClubMargin()
  const [text, setText] = useState('')
  usePageTitle('Buscar beneficios')
  useEffect(() => {
    if (isActive) analytics.logScreenView('Club_Result', 'SearchBenefitView')
  }, [isActive, analytics])
  useEffect(() => benefits.clearSearchResults, [benefits])

  const change = (changed: string) => {
    setText(changed)
    benefits.searchBenefits(changed)
  }
  const { keyword, results } = benefits
  const { value: found, failure, isLoading } = results
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} title="Club Brisala" />
      <PageScroll style={styles.page} keyboardShouldPersistTaps="handled">
        <View style={[styles.content, { marginHorizontal }]}>
          <BenefitSearchBox value={text} onChange={change} />
          {failure && !isLoading && door.access === 'signIn' ? (
            <MessageView
              icon="gift"
              title="Los beneficios son para socios"
              message="Ingresa con tu cuenta para buscarlos."
              action={{ label: 'Ingresar al club', onPress: door.open }}
            />
          ) : failure && !isLoading ? (
            <FailureMessage
              failure={failure}
              title="No pudimos buscar"
              onRetry={results.ask}
              fillsPage={false}
            />
          ) : found?.length === 0 ? (
            <View role="status">
              <MessageView icon="search" title={`No se encontraron resultados para "${keyword}"`} />
            </View>
          ) : (
            keyword && <BenefitsGrid benefits={found} />
          )}
        </View>
      </PageScroll>
      {door.sheets}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: space.xl, padding: space.l, paddingBottom: space.xxl },
})
