import type { ReactNode } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useScreen } from '@/ui/theme'
import { centreMargin, centreWidth } from './centreMargins'

interface CenterHeaderProps {
  title: string
  titleStyle?: TextStyle
  onBack: () => void
  /** What the screen is for. */
  children: ReactNode
  action?: ReactNode
}

/** The head of the centre and of its settings. */
export function CenterHeader({ title, titleStyle, onBack, children, action }: CenterHeaderProps) {
  const { top } = useSafeInsets()
  const { width, isLow } = useScreen()
  return (
    <View
      style={[
        styles.header,
        isLow ? styles.low : { minHeight: top + (width < 360 ? 168 : 144) },
        { paddingTop: top, paddingHorizontal: centreMargin(width) },
      ]}
    >
      <IconButton icon="back" label="Volver" size={22} onPress={onBack} style={styles.back} />
      <View style={[styles.line, isLow && styles.lowLine]}>
        <View style={styles.words}>
          <AppTranslatableText
            role="heading"
            aria-level={1}
            style={[styles.title, width >= 900 && styles.wideTitle, titleStyle]}
          >
            {title}
          </AppTranslatableText>
          {!isLow && children}
        </View>
        <View style={styles.action}>{action}</View>
      </View>
    </View>
  )
}

/** What the screen is for, under its title. */
export function HeaderNote({ text, style }: { text: string; style?: TextStyle }) {
  const { width } = useScreen()
  return (
    <AppTranslatableText tone="textSecondary" style={[headerNote(width), style]}>
      {text}
    </AppTranslatableText>
  )
}

export const headerNote = (width: number) => (width < 900 ? styles.note : styles.wideNote)

const styles = StyleSheet.create({
  header: {
    width: '100%',
    maxWidth: centreWidth,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingBottom: space.xs,
  },
  /** The arrow itself stands in line with the words. */
  back: { marginLeft: -11, marginTop: space.xs },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: space.m },
  action: { marginTop: -7, marginRight: -10, alignSelf: 'flex-start' },
  low: { flexDirection: 'row', alignItems: 'center' },
  lowLine: { flex: 1, alignItems: 'center' },
  words: { flex: 1, gap: space.xs },
  note: { fontSize: 13, lineHeight: 18 },
  wideNote: { fontSize: 15, lineHeight: 21 },
  title: { ...font('IBMPlexSans', 700), fontSize: 22, lineHeight: 30 },
  wideTitle: { fontSize: 24, lineHeight: 32 },
})
