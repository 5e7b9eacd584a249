import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { radius, space } from '@/ui/theme'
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
          <View style={styles.column}>
            {preview}
            <View style={styles.card}>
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
  card: { borderRadius: radius.l, overflow: 'hidden', backgroundColor: promptGround },
})
