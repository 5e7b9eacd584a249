import { useContext } from 'react'
import type { Article } from '@/features/articles/model/Article'
import { AppText } from '@/ui/text/AppText'
import { BoardPlace } from '../BoardPlace'
import { boardSlug } from '../model/boardTypes'

/** Where a story belongs, unless its board says so already. */
export function Kicker({ article }: { article: Article }) {
  const { name } = useContext(BoardPlace)
  const text = article.category.trim()
  if (text === '' || boardSlug(text) === boardSlug(name)) return null
  return <AppText variant="kicker">{text}</AppText>
}
