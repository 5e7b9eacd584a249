import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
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
  const { roles } = useTheme()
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
      confirm={
        canRetry ? { label: 'Reintentar', onPress: retry } : { label: 'Cerrar', onPress: closeProblem }
      }
      cancel={canRetry ? { label: 'Cerrar', onPress: closeProblem } : undefined}
    >
      <View style={styles.sign}>
        <Icon name="warning" size={40} color={roles.text} />
      </View>
      <AppTranslatableText variant="summary">{problem?.message || message}</AppTranslatableText>
    </Dialog>
  )
})

const styles = StyleSheet.create({ sign: { alignItems: 'center', paddingVertical: space.s } })
