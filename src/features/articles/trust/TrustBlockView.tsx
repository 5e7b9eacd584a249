import { useArticleText } from '../blocks/articleType'
import type { BlockViewProps } from '../blocks/BlockView'
import { TrustLabel } from './TrustLabel'

export function TrustBlockView({ data }: BlockViewProps<'trust'>) {
  return <TrustLabel text={data.title} explanation={data.description} style={useArticleText('caption')} />
}

/** The line that names the authors; a tap tells who they are. */
export function AuthorsLineBlockView({ data, article }: BlockViewProps<'extraSubtitle'>) {
  const style = useArticleText('heading')
  const description = article.authors.find((author) => author.description.trim() !== '')?.description ?? ''
  return <TrustLabel text={data.text} explanation={description} style={style} />
}
