import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { useShare } from '@/ui/overlays/useShare'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { ErrorReportForm } from '../report/ErrorReportForm'
import { FontSizeSheet } from './FontSizeSheet'
import { OptionsMenu } from './OptionsMenu'
import { useHasAudio } from './useHasAudio'

interface ArticleToolbarProps {
  /** Absent while the article is on its way. */
  article: ArticleDetail | undefined
  onBack: () => void
}

export const ArticleToolbar = observer(function ArticleToolbar({ article, onBack }: ArticleToolbarProps) {
  const { actions, logEvent, logShared } = useArticles()
  const { roles } = useTheme()
  // Held sideways, a phone may have its own buttons at that edge.
  const { right } = useSafeInsets()
  const [open, setOpen] = useState<'textSize' | 'options' | 'report'>()
  const shareText = useShare('Compartir artículo')
  const shareButton = useRef<ViewInstance>(null)
  const menuButton = useRef<ViewInstance>(null)
  const hasAudio = useHasAudio(article)
  const isSaved = article !== undefined && actions.save?.isSaved(article.id) === true
  const close = () => setOpen(undefined)

  const share = async () => {
    if (!article?.url) return
    logShared(article)
    await shareText(article.url, { anchor: shareButton.current })
  }
  const chooseTextSize = () => {
    logEvent('accessibility_news', article, { Articulo_Follow_SEO: 'False' })
    setOpen('textSize')
  }

  return (
    <TouchPlace
      role="toolbar"
      style={[
        styles.bar,
        {
          paddingRight: space.xs + right,
          borderColor: roles.divider,
          backgroundColor: roles.background,
        },
      ]}
    >
      <IconButton
        icon="back"
        label="Volver"
        hint="Regresar a la pantalla anterior"
        onPress={onBack}
        style={styles.back}
      />
      {/* Comes last, when its recording is known to exist, and moves no other button. */}
      {article && hasAudio && (
        <IconButton
          icon="headphones"
          label="Escuchar artículo"
          hint="Reproducir audio del artículo"
          onPress={() => actions.listen.open(article)}
        />
      )}
      <View ref={shareButton} collapsable={false}>
        <IconButton
          icon="share"
          label="Compartir artículo"
          hint="Abre las opciones para compartir"
          disabled={!article?.url}
          onPress={() => void share()}
        />
      </View>
      {actions.save && (
        <IconButton
          icon="bookmark"
          filled={isSaved}
          label={isSaved ? 'Artículo guardado' : 'Guardar artículo'}
          hint={isSaved ? 'Este artículo ya está en guardados' : 'Añadir a guardados'}
          disabled={!article}
          onPress={() => article && actions.save?.toggle(article)}
        />
      )}
      <IconButton
        icon="sparkles"
        label="Resumen"
        hint="Ver resumen del artículo"
        disabled={!article}
        onPress={() => article && actions.summary.open(article)}
      />
      <IconButton
        icon="textSize"
        label="Ajustar tamaño de letra"
        hint="Cambiar tamaño de texto"
        onPress={chooseTextSize}
      />
      <View ref={menuButton} collapsable={false}>
        <IconButton
          icon="more"
          label="Más opciones"
          hint="Abrir menú de opciones. Incluye Reportar."
          disabled={!article}
          onPress={() => setOpen('options')}
        />
      </View>
      <FontSizeSheet isOpen={open === 'textSize'} onClose={close} />
      <OptionsMenu
        isOpen={open === 'options'}
        anchor={menuButton}
        onReport={() => setOpen('report')}
        onClose={close}
      />
      {article && <ErrorReportForm isOpen={open === 'report'} article={article} onClose={close} />}
    </TouchPlace>
  )
})

const styles = StyleSheet.create({
  // As high as a finger needs, and at its ends so narrow that the smallest phones have all seven buttons in one row.
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: space.xs,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  back: { marginRight: 'auto' },
})
