import { observer } from 'mobx-react-lite'
import { type StyleProp, Text, type TextStyle } from 'react-native'
import { keepAsWritten } from '@/platform/pageElement/keepAsWritten'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import type { CandidateRow } from '../model/candidateRows'

interface RunningMateProps {
  row: CandidateRow
  style?: StyleProp<TextStyle>
}

/** Not everybody has one; the newsroom decides whether that is worth a line. */
export const RunningMate = observer(function RunningMate({ row, style }: RunningMateProps) {
  const { settings } = useElections()
  const { roles } = useTheme()
  const name = row.vicePresident.trim()
  if (name === '' && settings.hidesEmptyVicePresident) return null
  return (
    <AppText ref={keepAsWritten} variant="caption" tone="textSecondary" style={style}>
      <Text style={[font('IBMPlexSans', 700), { color: roles.text }]}>{'VP: '}</Text>
      {name}
    </AppText>
  )
})
