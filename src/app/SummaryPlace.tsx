import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { LatePiece } from '@/ui/late/LatePiece'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'

/** Where summaries open, whichever page asks for one. */
export const SummaryPlace = observer(function SummaryPlace() {
  const { late, router, snackBars } = useServices()
  const summary = late.value?.audio.summary
  const screen = latePieces.articleSummary
  // It tells of an article: whichever page comes over that one has it close, and its voice end. Another window doesn't.
  const page = router.current.key
  useEffect(() => () => void (router.current.key !== page && summary?.close()), [summary, page, router])
  // Once it has come it stays, to leave the screen in its own time.
  if (!summary?.isOpen && !(summary?.shown && screen.value)) return null
  const giveUp = () => {
    summary?.close()
    snackBars.showTimed('No pudimos cargar el resumen')
  }
  return <LatePiece screen={screen} given={{}} onFailure={giveUp} />
})
