import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRefusal } from '@/core/network/failures/ApiException'
import { useWhenHere } from '@/navigation/useWhenHere'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessageView } from '@/ui/loading/MessageView'
import { space } from '@/ui/theme'
import { useClub } from '../ClubScope'
import { onOffer } from '../data/Benefit'
import { ClubPage } from '../frame/ClubPage'
import { useNewDay } from '../frame/useNewDay'
import { useScreenView } from '../frame/useScreenView'
import { useClubDoor } from '../member/useClubDoor'
import { BenefitSearchBox } from './BenefitSearchBox'
import { BenefitsGrid } from './BenefitsGrid'

/** Benefits by what the reader types. */
export const SearchBenefitView = observer(function SearchBenefitView() {
  const { benefits } = useClub()
  const door = useClubDoor()
  const [text, setText] = useState('')
  useScreenView('Club_Result', 'SearchBenefitView')
  useNewDay()
  useEffect(() => benefits.clearSearchResults, [benefits])

  const change = (changed: string) => {
    setText(changed)
    benefits.searchBenefits(changed)
  }
  const { keyword, results } = benefits
  const { value, failure } = results
  const found = value && onOffer(value)
  // biome-ignore lint/correctness/useExhaustiveDependencies: that a guest has found nothing says nothing of the member
  useEffect(() => {
    if (results.value?.length === 0) results.forget()
  }, [results, door.access])
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever signs in may find what the club hides from guests
  useWhenHere(results.ask, [results, benefits.departures, door.access])
  return (
    <ClubPage title="Buscar beneficios" door={door} backTitle="Club Brisala">
      <View style={styles.content}>
        <BenefitSearchBox value={text} onChange={change} />
        {!found && door.access === 'signIn' && isRefusal(failure) ? (
          <MessageView
            icon="gift"
            title="Los beneficios son para socios"
            message="Ingresa con tu cuenta para buscarlos."
            action={{ label: 'Ingresar al club', onPress: door.open }}
          />
        ) : failure && !found ? (
          <FailureMessage
            failure={failure}
            title="No pudimos buscar"
            onRetry={results.ask}
            fillsPage={false}
          />
        ) : found?.length === 0 ? (
          <View role="status">
            {/* As it was looked for: without the blanks around it. */}
            <MessageView icon="search" title="No se encontraron resultados para" typed={keyword} />
          </View>
        ) : (
          keyword && <BenefitsGrid benefits={found} />
        )}
      </View>
    </ClubPage>
  )
})

const styles = StyleSheet.create({
  content: { gap: 40, padding: space.xl, paddingBottom: 40 },
})
