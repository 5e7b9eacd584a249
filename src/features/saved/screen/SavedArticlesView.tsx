import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { locationOf } from '@/navigation/location'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { Spinner } from '@/ui/loading/Spinner'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { useTheme } from '@/ui/theme'
import type { SavedArticle } from '../data/SavedArticle'
import { useSaved } from '../SavedScope'
import { NothingSaved } from './NothingSaved'
import { SavedArticleRow } from './SavedArticleRow'

/** What the reader keeps to read later; it is there without a connection too. */
export const SavedArticlesView = observer(function SavedArticlesView() {
  const { saved, session, links, analytics } = useSaved()
  const router = useRouter()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  const [leaving, setLeaving] = useState<SavedArticle>()
  const { items, list } = saved
  const { entry, isActive } = usePage()
  const failure = useNewFailure(list, isActive)
  const { isSignedIn } = session
  const pull = useRefresh(saved.loadSavedArticles, list)
  const place = useKeptPlace(entry.key, isSignedIn && items.length > 0)
  usePageTitle('Artículos guardados')

  useEffect(() => analytics.logScreenView('Preferences_Saved_Articles', 'SavedArticlesView'), [analytics])
  useWhenHere(() => isSignedIn && saved.loadSavedArticles(), [saved, isSignedIn])

  const open = ({ id, url }: SavedArticle) => {
    if (id > 0) router.push(locationOf('saved-article-detail', { idArticle: id }))
    // Something else of the newspaper's, kept on its site.
    else void links.handleUrl(url)
  }
  const remove = async () => {
    const article = leaving
    setLeaving(undefined)
    if (!article || (await saved.removeSavedArticle(article.id))) return
    if (saved.errorMessage) snackBars.show(saved.errorMessage, { isError: true })
  }

  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} title="Artículos Guardados" />
      {isSignedIn && items.length > 0 && <View style={[styles.rule, { backgroundColor: roles.divider }]} />}
      {!isSignedIn ? (
        // An empty list would tell them that all was lost.
        <MessagePage
          icon="bookmark"
          title="Tu sesión terminó"
          message="Ingresa de nuevo para ver tus artículos guardados."
          action={{ label: 'Ingresar', onPress: () => void session.ensureSignedIn() }}
        />
      ) : items.length > 0 ? (
        <LongList
          ref={place}
          items={items}
          keyOf={({ id, url }) => `${id} ${url}`}
          renderItem={(article) => (
            <SavedArticleRow
              article={article}
              onOpen={() => open(article)}
              onDelete={() => setLeaving(article)}
            />
          )}
          estimatedHeight={112}
          footer={<View style={{ height: bottom }} />}
          onRefresh={pull}
          label="Artículos guardados"
        />
      ) : failure ? (
        <FailureMessage
          failure={failure}
          title="Error al cargar los artículos guardados"
          onRetry={saved.ensureLoaded}
        />
      ) : list.value ? (
        <NothingSaved />
      ) : (
        <Spinner style={styles.page} />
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

const styles = StyleSheet.create({ page: { flex: 1 }, rule: { height: 1 } })
