import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useTimely } from '@/navigation/useTimely'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LongList } from '@/ui/lists/LongList'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { radius, readingWidth, space, useTheme } from '@/ui/theme'
import { useAssistant } from '../AssistantScope'
import { AssistantIcon } from '../button/AssistantIcon'
import { resolveChatbotIconUrl } from '../button/chatbotIcon'
import { Question } from '../questions/Question'
import type { AssistantHistoryEntry } from './AssistantHistoryEntry'
import { previewText, timeAgoLabel } from './historyTexts'

/** What the reader has asked, the newest first. */
export const ChatbotHistoryView = observer(function ChatbotHistoryView() {
  const { analytics, config, history } = useAssistant()
  const router = useRouter()
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  usePageTitle('Historial de consultas')
  useEffect(() => {
    analytics.tellCampaigns('chatbot_history_opened')
    history.loadHistory()
  }, [analytics, history])

  const { items } = history
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar title="Historial de consultas" onBack={router.back} />
      {items.length === 0 ? (
        <MessagePage
          icon="robot"
          sign={<AssistantIcon url={resolveChatbotIconUrl(config)} size={28} color={roles.accent} />}
          title="No tienes consultas en tu historial"
          message="Tus conversaciones aparecerán aquí"
        />
      ) : (
        <LongList
          items={items}
          keyOf={({ id }) => id}
          renderItem={(entry) => <HistoryCard entry={entry} />}
          estimatedHeight={178}
          header={<View style={styles.start} />}
          footer={<View style={{ height: bottom }} />}
        />
      )}
    </View>
  )
})

function HistoryCard({ entry }: { entry: AssistantHistoryEntry }) {
  const { history, queries } = useAssistant()
  const router = useRouter()
  const snackBars = useSnackBars()
  const { roles, isDark } = useTheme()
  const [age = '', unit] = useTimely((now) => timeAgoLabel(entry.timestamp, now)).split(' ')
  const remove = async () => {
    queries.drop(entry.query)
    if (!(await history.delete(entry)))
      snackBars.show('No pudimos eliminar la consulta. Inténtalo de nuevo.', { isError: true })
  }
  return (
    <View style={styles.row}>
      <View
        style={[
          styles.card,
          {
            backgroundColor: roles.raised,
            borderColor: roles.divider,
            boxShadow: `0 2px 4px rgba(0, 0, 0, ${isDark ? 0.26 : 0.05})`,
          },
        ]}
      >
        <Pressable
          role="link"
          onPress={() => router.push('/chatbot/response', { targetItemId: entry.id })}
          style={({ pressed }) => [styles.words, pressed && styles.pressed]}
        >
          <Question style={styles.question} numberOfLines={2}>
            {entry.query}
          </Question>
          <AppTranslatableText variant="summary" numberOfLines={2}>
            {previewText(entry.response)}
          </AppTranslatableText>
        </Pressable>
        <View style={styles.foot}>
          <Icon name="clock" size={16} color={roles.textTertiary} />
          <TranslatableSegmentsText
            variant="caption"
            style={styles.page}
            // Told anew every minute: the translator gets the word once.
            segments={unit ? [{ text: `${age} `, translate: false }, { text: unit }] : [{ text: age }]}
          />
          <IconButton
            icon="trash"
            label="Eliminar consulta:"
            person={entry.query}
            size={20}
            color={roles.textSecondary}
            onPress={() => void remove()}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  start: { height: space.l },
  row: {
    width: '100%',
    maxWidth: readingWidth + 2 * space.l,
    alignSelf: 'center',
    paddingHorizontal: space.l,
    paddingBottom: space.l,
  },
  card: { borderWidth: 1, borderRadius: 12 },
  words: { padding: space.l, paddingBottom: space.xs, gap: space.s, borderRadius: radius.m },
  pressed: { opacity: 0.6 },
  question: font('IBMPlexSans', 700),
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingLeft: space.l,
    paddingRight: space.s,
    paddingBottom: space.s,
  },
})
