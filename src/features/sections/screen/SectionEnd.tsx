import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import type { Section } from '../store/Section'

/** Below the last row: more is coming, could not be had, or there is no more. */
export const SectionEnd = observer(function SectionEnd({ section }: { section: Section }) {
  const { bottom } = useSafeInsets()
  const { roles } = useTheme()
  const { more, isLoading, hasFailed, isComplete, news } = section
  const isMissingNews = hasFailed && news.length === 0
  const hasStopped = !isLoading && !more.isLoading && Boolean(more.failure || isMissingNews)
  return (
    <View role="status" style={[styles.end, { paddingBottom: space.xxxl + bottom }]}>
      {hasStopped && (
        <>
          <AppTranslatableText variant="summary">No pudimos cargar más noticias.</AppTranslatableText>
          <Button
            label="Reintentar"
            kind="outlined"
            onPress={isMissingNews ? () => section.open() : section.loadMore}
          />
        </>
      )}
      {!hasStopped && !isComplete && <Spinner />}
      {!hasStopped && isComplete && (
        <>
          <View style={[styles.mark, { backgroundColor: roles.accent }]} />
          <AppTranslatableText variant="caption" style={styles.text}>
            Llegaste al final de esta sección
          </AppTranslatableText>
        </>
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  end: {
    alignItems: 'center',
    gap: space.m,
    paddingTop: space.xl,
    paddingHorizontal: space.xl,
    minHeight: 120,
  },
  mark: { width: 32, height: 3 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center' },
})
