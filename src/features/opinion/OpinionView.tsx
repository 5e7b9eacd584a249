import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useTheme } from '@/ui/theme'
import { useOpinion } from './OpinionScope'
import { OpinionPages } from './screen/OpinionPages'

/** The opinion section on a page of its own. */
export function OpinionView() {
  const { analytics } = useOpinion()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()

  useEffect(() => analytics.logScreenView('Opinion', 'OpinionView'), [analytics])

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title="Opinión" onBack={router.back} />
      <OpinionPages isActive={isActive} />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
