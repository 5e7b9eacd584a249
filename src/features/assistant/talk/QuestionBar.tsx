import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Platform, StyleSheet, TextInput, type TextInputInstance, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { cursorLook, focusedField } from '@/ui/fields/fieldLook'
import { showEnd } from '@/ui/fields/showEnd'
import { useOpenField } from '@/ui/fields/useOpenField'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { VoiceLevelBars } from '@/ui/loading/LevelBars'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useTheme } from '@/ui/theme'
import { useAssistant } from '../AssistantScope'
import { MicrophoneButton } from '../voice/MicrophoneButton'
import { useFieldHeight } from './useFieldHeight'

const longestQuestion = 1000
/** On a phone's keyboard the key begins a new line. */
const enterSends = { enterKeyHint: 'send', blurOnSubmit: true } as const

/** Where the reader writes, at the foot of the page. While an answer is on its way the next question can be written, and waits. */
export const QuestionBar = observer(function QuestionBar({ onSend }: { onSend: () => void }) {
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  useOpenField()
  const hint = useTranslated('¿Qué te gustaría encontrar hoy?')
  const { conversation, speech } = useAssistant()
  const { draft, isLoading, write } = conversation
  const field = useRef<TextInputInstance>(null)
  useFieldHeight(field, draft)
  const isSaid = speech?.state === 'listening'
  useEffect(() => {
    if (isSaid) showEnd(field.current, draft.length)
  }, [isSaid, draft])
  /** Three lines, and the air around them. */
  const maxHeight = 26 + 66 * useGrowth()
  const [isFocused, setIsFocused] = useState(false)
  const canSend = draft.trim() !== '' && !isLoading
  /** Whoever writes has finished speaking: what is still being understood would take the place of their words. */
  const change = (text: string) => {
    speech?.cancel()
    write(text)
  }
  const send = () => {
    if (!canSend) return
    speech?.cancel()
    onSend()
  }
  return (
    <TouchPlace
      style={[
        styles.bar,
        { backgroundColor: roles.background, borderColor: roles.divider, paddingBottom: bottom + space.s },
      ]}
    >
      {/* Beside the words they would take half of the field. */}
      {isSaid && (
        <View style={styles.heard}>
          <VoiceLevelBars color={roles.accent} />
        </View>
      )}
      <View style={styles.row}>
        <View style={[styles.box, { backgroundColor: roles.fieldFill }, isFocused && focusedField(roles)]}>
          <TextInput
            ref={field}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            multiline
            value={draft}
            onChangeText={change}
            {...(Platform.OS === 'web' && enterSends)}
            onSubmitEditing={send}
            maxLength={longestQuestion}
            aria-label={useTranslated('Tu pregunta')}
            placeholder={hint}
            placeholderTextColor={roles.textTertiary}
            {...cursorLook(roles)}
            style={[styles.field, speech && styles.besideMicrophone, { color: roles.text, maxHeight }]}
          />
          {speech && (
            <MicrophoneButton speech={speech} onWords={(words) => write(words.slice(0, longestQuestion))} />
          )}
        </View>
        <IconButton
          icon="send"
          label="Enviar pregunta"
          color={roles.accent}
          disabled={!canSend}
          onPress={send}
          style={styles.send}
        />
      </View>
    </TouchPlace>
  )
})

const styles = StyleSheet.create({
  bar: { paddingTop: space.s, paddingHorizontal: space.l, borderTopWidth: StyleSheet.hairlineWidth },
  heard: { alignItems: 'center', paddingBottom: space.s },
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: space.s,
    width: '100%',
    maxWidth: readingWidth,
    alignSelf: 'center',
  },
  box: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', minHeight: 48, borderRadius: radius.l },
  field: {
    ...font('IBMPlexSans', 500),
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    // Browsers of iPhones enlarge the whole page for smaller letters.
    fontSize: 16,
    lineHeight: 22,
    paddingHorizontal: space.l,
    paddingTop: 13,
    paddingBottom: 13,
    outlineWidth: 0,
    // Browsers keep it as high as its text, and the line that is written off the edge.
    ...({ fieldSizing: 'content', resize: 'none', scrollPaddingBlock: 13 } as object),
  },
  besideMicrophone: { paddingRight: 0 },
  send: { width: 48, height: 48 },
})
