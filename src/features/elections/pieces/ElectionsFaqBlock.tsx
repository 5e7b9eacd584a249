import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, View } from 'react-native'
import { ownKeys } from '@/core/text/ownKeys'
import { HtmlText } from '@/features/news/html/HtmlText'
import { guardTap } from '@/platform/secondTap/guardTap'
import { Icon } from '@/ui/icons/Icon'
import { holds, useColumn } from '@/ui/layout/columns'
import { Transition } from '@/ui/layout/Transition'
import { useRevealed } from '@/ui/lists/useRevealed'
import { useRowState } from '@/ui/lists/useRowState'
import { AppText, textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useElections } from '../ElectionsScope'
import { QuestionPager } from './QuestionPager'

const questionsOnPage = 6

/** What readers ask before they vote, with the newsroom's answers. */
export const ElectionsFaqBlock = observer(function ElectionsFaqBlock() {
  const { settings } = useElections()
  const { roles } = useTheme()
  const { isTablet, width } = useScreen()
  const hasMargins = holds(useColumn(width), 'double')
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
    <View style={[styles.block, hasMargins && styles.margins]}>
      <View style={[styles.tab, isTablet && styles.tabOnTablet, { backgroundColor: roles.accentSoft }]}>
        <AppText role="heading" style={[styles.title, { color: roles.onAccentSoft }]}>
          FAQ
        </AppText>
      </View>
      <View style={[styles.edge, { backgroundColor: roles.accentSoft }]} />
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

const above = { opacity: 0, translateY: -12 }
const inPlace = { opacity: 1, translateY: 0 }

function Question({ question, answerHtml, isOpen, onPress }: QuestionProps) {
  const { roles } = useTheme()
  const { isTablet } = useScreen()
  const { openLink } = useElections()
  const answer = useRevealed(isOpen)
  return (
    <View style={[styles.question, { borderColor: roles.divider }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={({ pressed }) => [styles.row, isTablet && styles.rowOnTablet, pressed && styles.pressed]}
      >
        <AppTranslatableText variant="title" style={styles.words}>
          {question}
        </AppTranslatableText>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={isTablet ? 34 : 30} color={roles.accent} />
      </Pressable>
      {isOpen && (
        <View ref={answer} collapsable={false} style={styles.answer}>
          {/* Growing, it would lay out the page anew with every step. */}
          <Transition from={above} to={inPlace} duration={250} curve={[0.42, 0, 0.58, 1]}>
            {/* In the letters of an article: it is as long to read. */}
            <HtmlText html={answerHtml} style={textVariants.body} family="IBMPlexSans" onLink={openLink} />
          </Transition>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginVertical: space.xxxl },
  margins: { paddingHorizontal: 146 - space.xl },
  tab: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 106,
    minHeight: 70,
    paddingHorizontal: space.m,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
  },
  tabOnTablet: { minWidth: 138, minHeight: 86 },
  title: { ...font('IBMPlexSans', 700), fontSize: 22, lineHeight: 28 },
  edge: { height: 4 },
  question: { borderBottomWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.l,
  },
  rowOnTablet: { paddingVertical: space.xl },
  words: { flex: 1, fontSize: 18 },
  answer: { paddingBottom: 10, overflow: 'hidden' },
  pressed: { opacity: 0.6 },
})
