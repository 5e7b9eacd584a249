import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDarkHead } from '@/platform/systemBars/useDarkHead'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { holds, useColumn } from '@/ui/layout/columns'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { radius, space, useScreen } from '@/ui/theme'
import { ModalLayer } from './ModalLayer'

interface PromptContent {
  icon: IconName
  title: string
  body: readonly string[]
  agree: string
  postpone: string
  /** Leaving without an answer is a no. */
  onAnswer: (isYes: boolean) => void
}

interface SoftPromptProps extends PromptContent {
  isOpen: boolean
  /** Shows above the card what the reader would get. */
  preview: ReactNode
  /** The preview is a picture: the card begins with it. */
  isInCard?: boolean
  /** Words and preview stand on the dark ground itself. */
  isPlain?: boolean
}

/** Our own question before that of the phone, which asks only once. A touch beside it is no answer. */
export function SoftPrompt({
  isOpen,
  preview,
  isInCard = false,
  isPlain = false,
  ...content
}: SoftPromptProps) {
  const { width, isLow } = useScreen()
  const column = useColumn(width)
  // Large letters need the room themselves.
  const hasPreview = holds(column, 'slim')
  const isBeside = hasPreview && isLow && holds(column, 'double')
  return (
    <ModalLayer
      isOpen={isOpen}
      onClose={() => content.onAnswer(false)}
      label={content.title}
      placement="free"
    >
      <View style={styles.ground}>
        <WholeScreen>
          <View
            style={[
              styles.column,
              isBeside && styles.columns,
              isInCard && [styles.card, styles.joined],
              isPlain && !isBeside && styles.plainColumn,
            ]}
          >
            {hasPreview && <View style={isBeside && styles.half}>{preview}</View>}
            <View style={[styles.card, isPlain && styles.plain, isBeside && styles.half]}>
              <PromptSheetLayout {...content} />
            </View>
          </View>
        </WholeScreen>
      </View>
    </ModalLayer>
  )
}

/** Also where bars of the app take the edges of the page below. */
function WholeScreen({ children }: { children: ReactNode }) {
  const { top, bottom, left, right } = useSafeInsets()
  useDarkHead()
  const room = {
    paddingTop: Math.max(top, space.l),
    paddingBottom: Math.max(bottom, space.l),
    paddingLeft: Math.max(left, space.l),
    paddingRight: Math.max(right, space.l),
  }
  return <ScrollView contentContainerStyle={[styles.content, room]}>{children}</ScrollView>
}

const ink = '#FFFFFF'

function PromptSheetLayout({ icon, title, body, agree, postpone, onAnswer }: PromptContent) {
  const { isLow } = useScreen()
  return (
    <View style={[styles.sheet, isLow && styles.low]}>
      <View style={styles.title}>
        <Icon name={icon} size={22} color={ink} />
        <AppTranslatableText variant="title" role="heading" style={styles.titleText}>
          {title}
        </AppTranslatableText>
      </View>
      <View style={[styles.body, isLow && styles.lowBody]}>
        {body.map((text, index) => (
          <AppTranslatableText
            key={index}
            style={[
              styles.bodyText,
              !isLow && index > 0 && !body[index - 1]?.endsWith(':') && styles.further,
            ]}
          >
            {text}
          </AppTranslatableText>
        ))}
      </View>
      <Button label={agree} onPress={() => onAnswer(true)} wide style={styles.primary} />
      <Button
        label={postpone}
        onPress={() => onAnswer(false)}
        kind="text"
        color={ink}
        style={styles.secondary}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(41, 46, 50, 0.97)' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', maxWidth: 520, gap: space.l },
  columns: { flexDirection: 'row', alignItems: 'center', maxWidth: 880 },
  joined: { alignItems: 'stretch', gap: 0 },
  half: { flex: 1 },
  plainColumn: { maxWidth: 360, gap: 0 },
  card: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: '#0B3A5E' },
  // Its words begin where the preview does.
  plain: { marginHorizontal: -24, backgroundColor: 'transparent' },
  sheet: { paddingHorizontal: 24, paddingTop: 20, paddingBottom: 16 },
  // Sideways nobody should have to scroll for an answer.
  low: { paddingVertical: space.m },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  titleText: { flex: 1, color: ink },
  body: { marginTop: 14, marginBottom: 22, gap: space.s },
  lowBody: { marginVertical: space.s, gap: space.xs },
  bodyText: { color: 'rgba(255, 255, 255, 0.75)', fontSize: 16, lineHeight: 21.6 },
  // What follows a colon stays close to it.
  further: { marginTop: space.s },
  primary: { borderRadius: 24 },
  secondary: { alignSelf: 'center', marginTop: 10 },
})
