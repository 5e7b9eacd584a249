import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useState } from 'react'
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { chatbotQuestion } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Icon } from '@/ui/icons/Icon'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { WritingRoom } from '@/ui/layout/WritingRoom'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { useAssistant } from '../AssistantScope'
import { useAssistantDoor } from '../dialogs/useAssistantDoor'
import { readChatbotSuggestions } from '../questions/readChatbotSuggestions'
import { QuestionBar } from '../talk/QuestionBar'

/** Where readers begin to ask. Whoever has asked before is led to their conversation. */
export const ChatbotView = observer(function ChatbotView() {
  const { analytics, config, conversation } = useAssistant()
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const [opening] = useState(() => ({ question: chatbotQuestion(entry)?.trim(), isFirst: isActive }))
  const isResumed = opening.isFirst && !opening.question && conversation.messages.length > 0
  const { dialogs, enter } = useAssistantDoor({ opensByItself: opening.isFirst && !isResumed })
  usePageTitle('Pregúntale a Kovarelo')

  // Nothing counts as asked that still waits for an account or the terms.
  const ask = (question: string, tellAsked = () => {}) =>
    enter(() => {
      analytics.recordUsage('chatbot')
      tellAsked()
      Keyboard.dismiss()
      void conversation.ask(question)
      router.pushNamed('chatbot-response')
    })

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, with what the page was opened with
  useLayoutEffect(() => {
    if (isResumed) router.pushNamed('chatbot-response')
    else if (opening.isFirst && opening.question) {
      // A reload asks no second time.
      conversation.write(opening.question)
      ask(opening.question)
    }
  }, [])
  useEffect(() => {
    analytics.recordUsage('chatbot')
    analytics.logScreenView('Chatbot', 'ChatbotView')
    // Where the network ends before the first question, the page that says so is there.
    import('../talk/ChatbotResponseView').catch(() => {})
  }, [analytics])

  const growth = useGrowth()
  const { width, isTablet } = useScreen()
  /** Nearly twice as wide as high. On tablets most of that would be empty. */
  const minHeight = isTablet ? 96 : (width - 2 * space.l - space.s) / 2 / 1.8
  const send = () => {
    const question = conversation.draft.trim()
    const asked = { query_length: question.length, source: 'chatbot_home' }
    ask(question, () => analytics.tellCampaigns('chatbot_query_submitted', asked))
  }
  const suggestions = readChatbotSuggestions(config)
  const suggest = (suggestion: string) =>
    ask(suggestion, () => analytics.tellCampaigns('chatbot_suggestion_clicked', { suggestion }))
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <WritingRoom>
        <BackArrowAppBar title="Pregúntale a Kovarelo" onBack={router.back} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={[styles.page, { borderColor: roles.divider }, styles.body]}
          contentContainerStyle={styles.content}
        >
          <AppTranslatableText>Busca cualquier artículo, foto, publicación o noticia.</AppTranslatableText>
          {suggestions.length > 0 && (
            <AppTranslatableText variant="button" tone="text" role="heading" style={styles.heading}>
              Sugerencias:
            </AppTranslatableText>
          )}
          <View style={styles.grid}>
            {suggestions.map((suggestion, index) => (
              <Pressable
                key={index}
                role="button"
                onPress={() => suggest(suggestion)}
                style={({ pressed }) => [
                  styles.suggestion,
                  styles.half,
                  { minWidth: 130 * growth, minHeight, borderColor: roles.fieldOutline },
                  pressed && { backgroundColor: roles.pressed },
                ]}
              >
                <AppTranslatableText variant="label" keepsWords numberOfLines={growth > 1.3 ? 8 : 4}>
                  {suggestion}
                </AppTranslatableText>
              </Pressable>
            ))}
            {suggestions.length % 2 === 1 && <View style={[styles.half, { minWidth: 130 * growth }]} />}
          </View>
          <Pressable
            role="link"
            onPress={() => router.pushNamed('chatbot-history')}
            style={({ pressed }) => [
              styles.history,
              { borderColor: roles.fieldOutline },
              pressed && { backgroundColor: roles.pressed },
            ]}
          >
            <AppTranslatableText variant="label" style={styles.page}>
              Ver tu historial de consultas
            </AppTranslatableText>
            <Icon name="history" size={20} color={roles.accent} />
          </Pressable>
        </ScrollView>
        <QuestionBar onSend={send} />
      </WritingRoom>
      {dialogs}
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
    padding: space.l,
    paddingBottom: space.xxl,
    gap: space.l,
  },
  heading: { marginTop: space.l },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  half: { flexGrow: 1, flexBasis: '45%' },
  suggestion: { padding: space.m, borderWidth: 1, borderRadius: radius.m },
  history: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 48,
    paddingHorizontal: space.l,
    paddingVertical: space.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
})
