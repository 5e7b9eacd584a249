import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { stripEditorialPrefix } from '@/core/text/editorialPrefix'
import { truncateWithEllipsis } from '@/core/text/ellipsis'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { useScreen, useTheme } from '@/ui/theme'
import { boardKindLabel, subtitleOf } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'

const textLimit = 115
const bodyLimit = 150

const sizes = {
  phone: { padding: 22, title: 16, titleLine: 20, body: 15.5, bodyLine: 22 },
  tablet: { padding: 24, title: 17, titleLine: 21, body: 16, bodyLine: 23 },
  wide: { padding: 28, title: 18, titleLine: 22, body: 16.5, bodyLine: 23.5 },
}

/** What the newspaper itself thinks, in a quiet box above its columnists. */
export const HighlightCard = memo(function HighlightCard({ article, onPress }: CardProps) {
  const { isDark, roles } = useTheme()
  const { width, isTablet } = useScreen()
  const size = sizes[width >= 1024 ? 'wide' : isTablet ? 'tablet' : 'phone']
  const titleSize = { fontSize: size.title, lineHeight: size.titleLine, letterSpacing: 0 }
  const bodySize = { fontSize: size.body, lineHeight: size.bodyLine }
  const label = boardKindLabel(article.opinionKind)
  const lead = label ? `${label}: ` : ''
  const title = truncateWithEllipsis(stripEditorialPrefix(article.title), textLimit - lead.length)
  const body = truncateWithEllipsis(subtitleOf(article), bodyLimit)
  return (
    <CardPressable article={article} onPress={onPress}>
      <View style={[styles.card, { padding: size.padding, backgroundColor: isDark ? '#454545' : '#F0F0F0' }]}>
        <TranslatableSegmentsText
          variant="title"
          style={[styles.title, titleSize]}
          segments={[
            { text: lead, style: font('NotoSerif', 500, true) },
            { text: title, style: lead !== '' && font('NotoSerif', 800) },
          ]}
        />
        {/* On phones an empty text is as high as a line. */}
        {body !== '' && (
          <AppTranslatableText
            variant="summary"
            style={[styles.centered, bodySize, { color: roles.textSecondary }]}
          >
            {body}
          </AppTranslatableText>
        )}
      </View>
    </CardPressable>
  )
})

const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: 820, alignSelf: 'center', alignItems: 'center' },
  title: { textAlign: 'center', marginBottom: 8 },
  centered: { textAlign: 'center' },
})
