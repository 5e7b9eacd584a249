import { observer } from 'mobx-react-lite'
import { Dialog } from '@/ui/sheets/Dialog'
import { useAssistant } from '../AssistantScope'

const texts = {
  technical: {
    title: 'Error técnico',
    message: 'Tuvimos un inconveniente al procesar tu solicitud. Vuelve a intentarlo en unos minutos',
  },
  infoUnavailable: { title: '¡Ups!', message: 'La información que buscas ya no está disponible.' },
}

/** Says why a question has no answer. */
export const ChatbotErrorDialog = observer(function ChatbotErrorDialog() {
  const { conversation } = useAssistant()
  const { problem, unanswered, closeProblem } = conversation
  const { title, message } = texts[problem?.kind ?? 'technical']
  const canRetry = problem?.kind === 'technical' && unanswered !== undefined
  const retry = () => {
    closeProblem()
    if (unanswered) void conversation.ask(unanswered.query)
  }
  return (
    <Dialog
      isOpen={problem !== undefined}
      onClose={closeProblem}
      title={title}
      message={problem?.message || message}
      confirm={
        canRetry ? { label: 'Reintentar', onPress: retry } : { label: 'Cerrar', onPress: closeProblem }
      }
      cancel={canRetry ? { label: 'Cerrar', onPress: closeProblem } : undefined}
    />
  )
})
