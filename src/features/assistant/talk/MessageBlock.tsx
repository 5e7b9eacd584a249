import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { Button } from '@/ui/buttons/Button'
import { Transition } from '@/ui/layout/Transition'
import { TypingDots } from '@/ui/loading/TypingDots'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useSay } from '@/ui/text/translation/useAnnounce'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useScreen, useTheme } from '@/ui/theme'
import { useAssistant } from '../AssistantScope'
import { AnswerView } from '../answers/AnswerView'
import { AssistantIcon } from '../button/AssistantIcon'
import { resolveChatbotIconUrl } from '../button/chatbotIcon'
import { Question } from '../questions/Question'
import type { Message } from './Conversation'

/** A question, and what became of it. */
export function MessageBlock({ message, isHighlighted }: { message: Message; isHighlighted: boolean }) {
  const { conversation, openCitedLink } = useAssistant()
  const { roles } = useTheme()
  const { query, response, state } = message
  const growth = useGrowth()
  const say = useSay()
  const [isNew, setIsNew] = useState(state === 'waiting')
  useEffect(() => {
    if (!isNew || state === 'waiting') return
    setIsNew(false)
    // Of a question without an answer a dialog tells.
    if (state === 'answered') say('Tu respuesta está lista.')
  }, [isNew, state, say])
  return (
    <View style={styles.block}>
      <View style={[styles.question, styles.bubble, { backgroundColor: roles.surfaceMuted }]}>
        <Transition
          to={{ opacity: isHighlighted ? 1 : 0 }}
          duration={300}
          style={[
            styles.highlight,
            styles.bubble,
            { backgroundColor: roles.accentSoft, borderColor: roles.accent },
          ]}
        />
        <Question role="heading" style={styles.asked}>
          {query}
        </Question>
      </View>
      {state === 'waiting' && <Waiting />}
      {/* Large letters need the whole width. */}
      <View style={[styles.answer, growth <= 1.3 && styles.inset]}>
        {response !== '' && <AnswerView answer={response} onOpen={openCitedLink} />}
        {state === 'unknown' && (
          <AppTranslatableText tone="textSecondary">
            No encontramos información sobre esto. Prueba con otras palabras.
          </AppTranslatableText>
        )}
        {state === 'failed' && (
          <View style={styles.failed}>
            <AppTranslatableText tone="textSecondary">Esta pregunta quedó sin respuesta.</AppTranslatableText>
            <Button
              label="Volver a preguntar"
              kind="outlined"
              shape="pill"
              onPress={() => void conversation.ask(query)}
            />
          </View>
        )}
      </View>
    </View>
  )
}

const patience = 8 * seconds

const Waiting = observer(function Waiting() {
  const { config } = useAssistant()
  const { roles } = useTheme()
  const { width, height, isTablet } = useScreen()
  const size = width >= 900 ? 80 : isTablet ? 70 : 60
  /** What is said after a while stays in sight on small phones too. */
  const air = Math.max(space.s, Math.min(120, (height - 480) / 2))
  const [isLong, setIsLong] = useState(false)
  const say = useSay()
  useEffect(() => {
    say('Buscando en las noticias de Kovarelo.')
    const timer = setTimeout(() => {
      setIsLong(true)
      say('Seguimos buscando.')
    }, patience)
    return () => clearTimeout(timer)
  }, [say])
  return (
    <View style={[styles.waiting, { paddingVertical: air }]}>
      <AssistantIcon url={resolveChatbotIconUrl(config)} size={size} color={roles.accent} />
      <TypingDots color={roles.accent} />
      {isLong && (
        <AppTranslatableText variant="summary" style={styles.long}>
          Seguimos buscando. Puedes salir: la respuesta te espera aquí.
        </AppTranslatableText>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  block: { paddingTop: space.m, paddingBottom: space.l, gap: space.m },
  question: { alignSelf: 'flex-end', maxWidth: '92%', padding: space.l },
  bubble: { borderRadius: 20 },
  highlight: { ...StyleSheet.absoluteFill, borderWidth: 1 },
  asked: font('IBMPlexSans', 400, true),
  answer: { paddingTop: space.l },
  inset: { paddingHorizontal: space.l },
  waiting: { alignItems: 'center', gap: space.m },
  long: { textAlign: 'center' },
  failed: { alignItems: 'flex-start', gap: space.m },
})
