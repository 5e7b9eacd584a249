import { useEffect } from 'react'
import { useTranslations } from '@/ui/text/translation/useTranslated'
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
export function useSearchTranslation(page: BrowsedPage) {
  const translated = useTranslations(fixedTexts)
  const shown = page.phase === 'shown' ? page.readyCount : undefined
  useEffect(() => {
    if (shown === undefined) return
    const texts = Object.fromEntries(translated?.map((text, place) => [fixedTexts[place], text]) ?? [])
    page.view.current?.run(translateTexts({ texts }))
  }, [translated, shown, page])
}
