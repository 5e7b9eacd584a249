import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useState } from 'react'
import { Keyboard, Platform, ScrollView, StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { chatbotTarget } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { WritingRoom } from '@/ui/layout/WritingRoom'
import { readingWidth, space, useTheme } from '@/ui/theme'
import { useAssistant } from '../AssistantScope'
import { ChatbotErrorDialog } from '../dialogs/ChatbotErrorDialog'
import { useAssistantDoor } from '../dialogs/useAssistantDoor'
import { MessageBlock } from './MessageBlock'
import { QuestionBar } from './QuestionBar'
import { useTalkPlaces } from './useTalkPlaces'

/** More would take long to draw, and nobody looks at it. */
const atOnce = 6

/** The reader's conversation with the newspaper: earlier questions above, the last one in view. */
export const ChatbotResponseView = observer(function ChatbotResponseView() {
  const { analytics, conversation, leave, queries } = useAssistant()
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const { dialogs, enter } = useAssistantDoor()
  const { messages } = conversation
  const [target] = useState(() => chatbotTarget(entry))
  const [count, setCount] = useState(() => {
    const place = messages.findIndex(({ id }) => id === target)
    return Math.max(atOnce, place < 0 ? 0 : messages.length - place)
  })
  const talk = useTalkPlaces(messages, target)
  usePageTitle('Pregúntale a Kovarelo')

  useEffect(() => {
    analytics.logScreenView('Chatbot_Response', 'ChatbotResponseView')
    // The question that leads here is asked before, and counts as the first of this visit.
    return () => queries.endVisit()
  }, [analytics, queries])

  const isEmpty = messages.length === 0
  useLayoutEffect(() => {
    // Nothing was asked yet, or all of it is deleted. Below it lies the page where readers begin.
    if (isEmpty && isActive) router.back()
  }, [isEmpty, isActive, router])

  const send = () => {
    const question = conversation.draft.trim()
    enter(() => {
      Keyboard.dismiss()
      analytics.tellCampaigns('chatbot_query_submitted', {
        query_length: question.length,
        source: 'chatbot_response',
      })
      void conversation.ask(question)
    })
  }
  const shown = messages.slice(-count)
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <WritingRoom>
        <BackArrowAppBar
          title="Pregúntale a Kovarelo"
          onBack={leave}
          actions={
            <IconButton
              icon="history"
              label="Historial de consultas"
              onPress={() => router.pushNamed('chatbot-history')}
            />
          }
        />
        <ScrollView
          ref={talk.scroller}
          keyboardShouldPersistTaps="handled"
          onLayout={({ nativeEvent }) => talk.setHeight(nativeEvent.layout.height)}
          onScrollBeginDrag={talk.letGo}
          // Browsers tell of no drag, and some readers move the page by its bar, or by keys.
          {...(Platform.OS === 'web' && {
            onWheel: talk.letGo,
            onTouchMove: talk.letGo,
            onMouseDown: talk.letGo,
            onFocus: talk.letGo,
          })}
          style={[styles.page, styles.body, { borderColor: roles.divider }]}
          // Nobody sees the questions on their way to their places.
          contentContainerStyle={[styles.content, talk.height === 0 && styles.placeless]}
        >
          {messages.length > count && (
            <Button
              kind="text"
              label="Ver consultas anteriores"
              onPress={() => {
                // Readers who listen come here without moving the page themselves.
                talk.letGo()
                setCount(count + atOnce)
              }}
              style={styles.earlier}
            />
          )}
          {shown.map((message, index) => (
            <View
              key={message.id}
              onLayout={({ nativeEvent }) => talk.place(message.id, nativeEvent.layout.y)}
              // The last question can stand at the top of the page, and its answer grows below it.
              style={index === shown.length - 1 && { minHeight: talk.height }}
            >
              <MessageBlock message={message} isHighlighted={talk.highlighted === message.id} />
            </View>
          ))}
        </ScrollView>
        <QuestionBar onSend={send} />
      </WritingRoom>
      {dialogs}
      <ChatbotErrorDialog />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { borderTopWidth: 1 },
  content: {
    width: '100%',
    maxWidth: readingWidth + 2 * space.l,
    alignSelf: 'center',
    paddingHorizontal: space.l,
  },
  placeless: { opacity: 0 },
  earlier: { alignSelf: 'center', marginTop: space.s },
})
