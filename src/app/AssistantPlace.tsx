import { observer } from 'mobx-react-lite'
import { LatePiece } from '@/ui/late/LatePiece'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { latePieces } from './screens/latePieces'
import { useServices } from './services/ServicesScope'
import { useTakenEdges } from './smallPlayer'

/** The way to the assistant, over every page on which it is in nobody's way. Sheets and dialogs dim it with the page. */
export const AssistantPlace = observer(function AssistantPlace() {
  const { analytics, config, late, preferences, router } = useServices()
  const { top, right, bottom, left } = useSafeInsets()
  const taken = useTakenEdges()
  const below = router.stack.at(-2)
  // One step back may be the assistant already.
  const isFree = router.current.route.hasAssistant && !below?.route.isAssistant
  const isExplaining = late.value?.coachMarks.current !== undefined
  if (!isFree || isExplaining || !late.value || !config.getFlag('chatbot_enabled')) return null
  const open = () => {
    if (router.current.route.name === 'home') analytics.logEvent('chat_bot', { screen_name: 'Portada' })
    router.pushNamed('chatbot')
  }
  return (
    <LatePiece
      screen={latePieces.assistantButton}
      given={{
        config,
        preferences,
        room: { top, right, bottom: bottom + taken.bottom, left: left + taken.left },
        onOpen: open,
      }}
    />
  )
})
