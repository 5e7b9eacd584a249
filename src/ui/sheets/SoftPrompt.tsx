import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { holds, useColumn } from '@/ui/layout/columns'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { radius, space, useScreen } from '@/ui/theme'
import { ModalLayer } from './ModalLayer'
import { type PromptContent, PromptSheetLayout, promptGround } from './PromptSheet'

interface SoftPromptProps extends Omit<PromptContent, 'primary' | 'secondary'> {
  isOpen: boolean
  /** Shows above the card what the reader would get. */
  preview?: ReactNode
  agree: string
  postpone: string
  /** Leaving without an answer is a no. */
  onAnswer: (isYes: boolean) => void
}

/** Our own question before that of the phone, which asks only once. A touch beside it is no answer. */
export function SoftPrompt({ isOpen, preview, agree, postpone, onAnswer, ...content }: SoftPromptProps) {
  const { top, bottom, left, right } = useSafeInsets()
  const { width, isLow } = useScreen()
  const column = useColumn(width)
  // Large letters need the room themselves.
  const hasPreview = preview !== undefined && holds(column, 'slim')
  const isBeside = hasPreview && isLow && holds(column, 'double')
  const room = {
    paddingTop: Math.max(top, space.l),
    paddingBottom: Math.max(bottom, space.l),
    paddingLeft: Math.max(left, space.l),
    paddingRight: Math.max(right, space.l),
  }
  return (
    <ModalLayer isOpen={isOpen} onClose={() => onAnswer(false)} label={content.title} placement="free">
      <View style={styles.ground}>
        <ScrollView contentContainerStyle={[styles.content, room]}>
          <View style={[styles.column, isBeside && styles.columns]}>
            {hasPreview && <View style={isBeside && styles.half}>{preview}</View>}
            <View style={[styles.card, isBeside && styles.half]}>
              <PromptSheetLayout
                {...content}
                primary={{ label: agree, onPress: () => onAnswer(true) }}
                secondary={{ label: postpone, onPress: () => onAnswer(false) }}
              />
            </View>
          </View>
        </ScrollView>
      </View>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: 'rgba(41, 46, 50, 0.97)' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  column: { width: '100%', maxWidth: 520, gap: space.l },
  columns: { flexDirection: 'row', alignItems: 'center', maxWidth: 880 },
  half: { flex: 1 },
  card: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: promptGround },
})
