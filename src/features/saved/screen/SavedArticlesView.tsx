import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { locationOf } from '@/navigation/location'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { LongList } from '@/ui/lists/LongList'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { useTheme } from '@/ui/theme'
import type { SavedArticle } from '../data/SavedArticle'
import { useSaved } from '../SavedScope'
import { NothingSaved } from './NothingSaved'
import { SavedArticleRow } from './SavedArticleRow'

/** What the reader keeps to read later; it is there without a connection too. */
export const SavedArticlesView = observer(function SavedArticlesView() {
  const { saved, analytics } = useSaved()
  const { isActive } = usePage()
  const router = useRouter()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  const [leaving, setLeaving] = useState<SavedArticle>()
  const { items, isLoading, errorMessage } = saved
  usePageTitle('Artículos guardados')

  useEffect(() => analytics.logScreenView('Preferences_Saved_Articles', 'SavedArticlesView'), [analytics])
  useEffect(() => {
    if (isActive) void saved.loadSavedArticles()
  }, [saved, isActive])

  const remove = async () => {
    const article = leaving
    setLeaving(undefined)
    if (!article || (await saved.removeSavedArticle(article.id))) return
    snackBars.show(saved.errorMessage ?? 'Error', { isError: true })
  }

  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} title="Artículos Guardados" />
      {items.length > 0 ? (
        <LongList
          items={items}
          keyOf={({ id, url }) => `${id} ${url}`}
          renderItem={(article) => (
            <SavedArticleRow
              article={article}
              onOpen={() => router.push(locationOf('saved-article-detail', { idArticle: article.id }))}
              onDelete={() => setLeaving(article)}
            />
          )}
          estimatedHeight={112}
          onRefresh={saved.loadSavedArticles}
          label="Artículos guardados"
        />
      ) : isLoading ? (
        <View style={styles.waiting}>
          <Spinner size={32} />
        </View>
      ) : errorMessage ? (
        <MessagePage
          role="alert"
          icon="warning"
          title={errorMessage}
          action={{ label: 'Reintentar', onPress: () => void saved.loadSavedArticles() }}
        />
      ) : (
        <NothingSaved />
      )}
      <Dialog
        isOpen={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        title="¿Deseas eliminar el artículo guardado?"
        confirm={{ label: 'Confirmar', onPress: () => void remove() }}
        cancel={{ label: 'Cancelar', onPress: () => setLeaving(undefined) }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
