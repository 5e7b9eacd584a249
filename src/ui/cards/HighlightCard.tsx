import { StyleSheet, View } from 'react-native'
import { stripEditorialPrefix } from '@/core/text/editorialPrefix'
import { truncateWithEllipsis } from '@/core/text/ellipsis'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useScreen, useTheme } from '@/ui/theme'

interface HighlightCardProps {
  /** Stands before the text, in italics. */
  leadIn?: string
  text: string
  body: string
}

const textLimit = 115
const bodyLimit = 150

const sizes = {
  phone: { padding: 22, title: 16, titleLine: 20, body: 15.5, bodyLine: 22 },
  tablet: { padding: 24, title: 17, titleLine: 21, body: 16, bodyLine: 23 },
  wide: { padding: 28, title: 18, titleLine: 22, body: 16.5, bodyLine: 23.5 },
}

/** The paper's own voice between the news: a leading article in a quiet box. */
export function HighlightCard({ leadIn, text, body }: HighlightCardProps) {
  const { isDark, roles } = useTheme()
  const { width, isTablet } = useScreen()
  const size = sizes[width >= 1024 ? 'wide' : isTablet ? 'tablet' : 'phone']
  const titleSize = { fontSize: size.title, lineHeight: size.titleLine, letterSpacing: 0 }
  const bodySize = { fontSize: size.body, lineHeight: size.bodyLine }
  const lead = leadIn ? `${leadIn} ` : ''
  const highlighted = truncateWithEllipsis(stripEditorialPrefix(text), Math.max(0, textLimit - lead.length))
  return (
    <View style={[styles.card, { padding: size.padding, backgroundColor: isDark ? '#454545' : '#F0F0F0' }]}>
      <TranslatableSegmentsText
        variant="title"
        style={[styles.highlighted, titleSize]}
        segments={[
          { text: lead, style: font('NotoSerif', 500, true) },
          { text: highlighted, style: lead !== '' && font('NotoSerif', 800) },
        ]}
      />
      <AppTranslatableText
        variant="summary"
        style={[styles.centered, bodySize, { color: roles.textSecondary }]}
      >
        {truncateWithEllipsis(body, bodyLimit)}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 820, alignSelf: 'center', alignItems: 'center' },
  highlighted: { textAlign: 'center', marginBottom: 8 },
  centered: { textAlign: 'center' },
})
