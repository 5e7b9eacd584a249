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
  return (
    <View role="status" style={[styles.end, { paddingBottom: space.xxxl + bottom }]}>
      <EndContent section={section} />
    </View>
  )
})

const EndContent = observer(function EndContent({ section }: { section: Section }) {
  const { roles } = useTheme()
  const { more, isLoading, hasFailed, isComplete, news } = section
  const isMissingNews = hasFailed && news.length === 0
  if (!isLoading && !more.isLoading && (more.failure || isMissingNews)) {
    const retry = isMissingNews ? () => section.open() : section.loadMore
    return (
      <>
        <AppTranslatableText variant="summary">No pudimos cargar más noticias.</AppTranslatableText>
        <Button label="Reintentar" kind="outlined" onPress={retry} />
      </>
    )
  }
  if (!isComplete) return <Spinner />
  return (
    <>
      <View style={[styles.mark, { backgroundColor: roles.accent }]} />
      <AppTranslatableText variant="caption" style={styles.text}>
        Llegaste al final de esta sección
      </AppTranslatableText>
    </>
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
