import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { useMyNews } from '../MyNewsScope'
import { FadingFoot } from './FadingFoot'
import { MyNewsCategoryGrid } from './MyNewsCategoryGrid'
import { useTopicSaving } from './useTopicSaving'

/** The topics as a wall of pictures. A new reader may also go on without one. */
export const TopicChoice = observer(function TopicChoice({ isUpdate }: { isUpdate: boolean }) {
  const { myNews, finish } = useMyNews()
  const router = useRouter()
  const save = useTopicSaving()
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const half = [styles.half, { flexBasis: 120 * useGrowth() }]
  const { top } = useSafeInsets()
  const { categories, isSaving } = myNews
  usePageTitle('Personaliza tus noticias')

  // Also when they could not be had anew: whoever can't save is told why.
  const canSave = categories.length > 0
  const update = async () => {
    if (await save()) router.back()
  }
  const goOn = async () => {
    if (await save()) finish()
  }
  const margin = isTablet ? space.xxl : space.xl
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      {isUpdate && <BackArrowAppBar onBack={() => router.back()} />}
      <MyNewsCategoryGrid
        margin={margin}
        header={
          <View style={[styles.head, { paddingTop: isUpdate ? 0 : top + space.xxl }]}>
            <AppTranslatableText variant="headline" role="heading" aria-level={1} style={styles.title}>
              Personaliza tus noticias
            </AppTranslatableText>
            <AppTranslatableText variant="summary">
              Lee solo el contenido que se ajuste a tus intereses. ¡Configura a tu gusto!
            </AppTranslatableText>
          </View>
        }
      />
      <FadingFoot style={[styles.foot, { paddingHorizontal: margin }]}>
        {isUpdate ? (
          <Button
            label="Actualizar"
            busy={isSaving}
            disabled={!canSave}
            onPress={() => void update()}
            style={styles.update}
          />
        ) : (
          <>
            {/* Also while the topics are on their way: who wants none waits for none. */}
            <Button label="Omitir" kind="text" disabled={isSaving} onPress={finish} style={half} />
            {canSave && <Button label="Continuar" busy={isSaving} onPress={() => void goOn()} style={half} />}
          </>
        )}
      </FadingFoot>
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { gap: space.s, paddingBottom: space.l },
  title: { ...font('PublicoHeadline', 800), lineHeight: 30 },
  foot: {
    flexDirection: 'row',
    // Large letters need a line for each button.
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: space.l,
    rowGap: space.s,
  },
  update: { width: 250, maxWidth: '100%' },
  half: { flexGrow: 1, flexShrink: 1, maxWidth: 320 },
})
