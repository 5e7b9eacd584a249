import { useEffect } from 'react'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import type { BrowsedPage } from '../browser/BrowsedPage'
import { translateTexts } from '../scripts/search/translateTexts.text'

const fixedTexts = [
  'Buscar contenido',
  'Mis búsquedas',
  'Filtrar por :',
  'Relevancia',
  'Secciones',
  'Fecha',
  'Contenido',
  'FILTRAR',
  'BORRAR',
  'Se encontraron más de {{count}} resultados',
]

/** Puts the words of the search page into the reader's language, anew for each document and each choice of language. */
export function useSearchTranslation(translation: TranslationProvider | undefined, page: BrowsedPage) {
  const isEnabled = translation?.isEnabled === true
  const target = translation?.target
  const shown = page.phase === 'shown' ? page.readyCount : undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: each document and each language is translated once
  useEffect(() => {
    if (shown === undefined || !translation) return
    let isCurrent = true
    const translate = async () => {
      const entries = isEnabled
        ? await Promise.all(fixedTexts.map(async (text) => [text, await translation.translateText(text)]))
        : []
      if (isCurrent) page.view.current?.run(translateTexts({ texts: Object.fromEntries(entries) }))
    }
    void translate()
    return () => {
      isCurrent = false
    }
  }, [translation, isEnabled, target, shown, page])
}
