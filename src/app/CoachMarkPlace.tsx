import { observer } from 'mobx-react-lite'
import { LatePiece } from '@/ui/late/LatePiece'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'

/** Where one-time hints are shown, whichever page they explain. */
export const CoachMarkPlace = observer(function CoachMarkPlace() {
  const coachMarks = useServices().late.value?.coachMarks
  const screen = latePieces.coachMark
  // Once it has come it stays, to leave the screen in its own time.
  if (!coachMarks?.current && !screen.value) return null
  return coachMarks && <LatePiece screen={screen} given={{ coachMarks }} onFailure={coachMarks.close} />
})
