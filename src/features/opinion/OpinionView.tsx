import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useTheme } from '@/ui/theme'
import { OpinionPages } from './screen/OpinionPages'

/** The opinion section on a page of its own. */
export function OpinionView() {
  const router = useRouter()
  const { roles } = useTheme()
  usePageTitle('Opinión')

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title="Opinión" onBack={router.back} />
      <OpinionPages />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
