import type { Article } from '@/features/news/model/Article'
import { placeName } from '@/features/news/model/placeName'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'

/** Where a story belongs: a front page mixes all sections. */
export function Kicker({ article }: { article: Article }) {
  const text = useTranslated(placeName(article.category))
  return text === '' ? null : <AppText variant="kicker">{text}</AppText>
}
