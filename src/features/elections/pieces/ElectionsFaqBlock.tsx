import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { BoardHeading } from '@/features/boards/BoardHeading'
import { HtmlText } from '@/features/news/html/HtmlText'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { useRevealed } from '@/ui/lists/useRevealed'
import { useRowState } from '@/ui/lists/useRowState'
import { textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { QuestionPager } from './QuestionPager'

const questionsOnPage = 6

/** What readers ask before they vote, with the newsroom's answers. */
export const ElectionsFaqBlock = observer(function ElectionsFaqBlock() {
  const { settings } = useElections()
  const [chosenPage, setChosenPage] = useRowState('page', 0)
  const [open, setOpen] = useRowState<ReadonlySet<string>>('open', new Set())
  const { hasQuestions, questions } = settings
  if (!hasQuestions || questions.length === 0) return null

  const pages = Math.ceil(questions.length / questionsOnPage)
  const page = Math.min(chosenPage, pages - 1)
  const keyOf = ownKeys()
  const shown = questions
    .map((item) => ({ ...item, key: keyOf(item.question) }))
    .slice(page * questionsOnPage, (page + 1) * questionsOnPage)
  const toggle = (key: string) => {
    const next = new Set(open)
    if (!next.delete(key)) next.add(key)
    setOpen(next)
    guardTap(true)
  }
  return (
    <View style={styles.block}>
      <BoardHeading title="FAQ" />
      {shown.map(({ key, question, answerHtml }) => (
        <Question
          key={key}
          question={question}
          answerHtml={answerHtml}
          isOpen={open.has(key)}
          onPress={() => toggle(key)}
        />
      ))}
      {pages > 1 && (
        <QuestionPager
          page={page}
          count={pages}
          onChoose={(next) => {
            if (next === page) return
            setChosenPage(next)
            setOpen(new Set())
            // The last page is mostly shorter: what follows the questions moves up under the finger.
            guardTap()
          }}
        />
      )}
    </View>
  )
})

interface QuestionProps {
  question: string
  answerHtml: string
  isOpen: boolean
  onPress: () => void
}

function Question({ question, answerHtml, isOpen, onPress }: QuestionProps) {
  const { roles } = useTheme()
  const { openLink } = useElections()
  const answer = useRevealed(isOpen)
  return (
    <View style={[styles.question, { borderColor: roles.divider }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <AppTranslatableText variant="title" style={styles.words}>
          {question}
        </AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={24} color={roles.accent} />
      </Pressable>
      {isOpen && (
        <View ref={answer} collapsable={false} style={styles.answer}>
          <HtmlText html={answerHtml} style={textVariants.body} family="IBMPlexSans" onLink={openLink} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginVertical: space.xxxl },
  question: { borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    minHeight: 56,
    paddingVertical: space.m,
  },
  words: { flex: 1, fontSize: 18 },
  answer: { paddingBottom: space.l },
  pressed: { opacity: 0.6 },
})
