import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { FormScroll } from './FormScroll'

interface FormPageProps {
  title: string
  /** What the form is for. */
  words?: string
  /** There is no way back from here. */
  isFirst?: boolean
  children: ReactNode
}

/** A page of the account with something to fill in. */
export function FormPage({ title, words, isFirst = false, children }: FormPageProps) {
  const router = useRouter()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const insets = useSafeInsets()
  usePageTitle(title)
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      {isFirst ? (
        <View style={{ height: insets.top + space.xl }} />
      ) : (
        <BackArrowAppBar onBack={router.back} />
      )}
      <FormScroll
        contentContainerStyle={[
          styles.content,
          isTablet && styles.onTablet,
          { paddingBottom: insets.bottom + space.xxxl },
        ]}
      >
        <View style={styles.words}>
          <AppTranslatableText
            variant="display"
            role="heading"
            style={isTablet ? styles.largeTitle : styles.title}
          >
            {title}
          </AppTranslatableText>
          {words !== undefined && (
            <AppTranslatableText variant="summary" style={isTablet && styles.largeWords}>
              {words}
            </AppTranslatableText>
          )}
        </View>
        <View role="form" style={styles.form}>
          {children}
        </View>
      </FormScroll>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 24, paddingTop: space.s, gap: space.xl },
  onTablet: { width: '100%', maxWidth: 448, alignSelf: 'center', paddingTop: space.xxl },
  words: { gap: space.s },
  title: { fontSize: 24, lineHeight: 28 },
  largeTitle: { fontSize: 28, lineHeight: 33 },
  largeWords: { fontSize: 17, lineHeight: 25 },
  form: { gap: space.l },
})
