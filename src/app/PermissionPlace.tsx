import { observer } from 'mobx-react-lite'
import { LatePiece } from '@/ui/late/LatePiece'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'

/** Where readers are asked about notifications, whichever page they are on. */
export const PermissionPlace = observer(function PermissionPlace() {
  const { late, config } = useServices()
  const prompts = late.value?.notifications.prompts
  const screen = latePieces.permissionQuestions
  // Once it has come it stays, to leave the screen in its own time.
  if (!prompts || !(prompts.question || screen.value)) return null
  return <LatePiece screen={screen} given={{ prompts, config }} onFailure={() => prompts.answer(undefined)} />
})
