import { ArticleImageView } from './ArticleImageView'
import type { BlockViewProps } from './BlockView'

export function ImageBlockView({ type, data }: BlockViewProps<'image' | 'verticalImage'>) {
  return <ArticleImageView image={data} isVertical={type === 'verticalImage'} />
}
