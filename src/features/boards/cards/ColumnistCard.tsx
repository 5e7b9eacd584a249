import { memo } from 'react'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { CardProps } from './CardProps'
import { SpeakerRow } from './parts/SpeakerRow'

/** A column: the face, the name and what it says today. */
export const ColumnistCard = memo(function ColumnistCard({ article, width, onPress }: CardProps) {
  const snackBars = useSnackBars()
  const open = () => {
    if (isArticleDetailType(article.type)) onPress(article)
    else snackBars.show('Opcion no disponible', { isError: true })
  }
  return (
    <SpeakerRow
      article={article}
      width={width}
      portrait={portraitOf(article)}
      onPress={open}
      source="home_columnist"
      hint="Doble toque para abrir la columna"
    />
  )
})

export function portraitOf({ authors, image }: Article): string {
  return authors?.[0]?.image || image
}
