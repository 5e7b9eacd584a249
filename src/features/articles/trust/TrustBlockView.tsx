import { StyleSheet, View } from 'react-native'
import { space } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'
import type { BlockViewProps } from '../blocks/BlockView'
import { TrustLabel } from './TrustLabel'

export function TrustBlockView({ data }: BlockViewProps<'trust'>) {
  const style = useArticleText('caption')
  return (
    <View style={styles.row}>
      <TrustLabel text={data.title} explanation={data.description} style={style} />
    </View>
  )
}

/** The line that names the authors; a tap tells who they are. */
export function AuthorsLineBlockView({ data, article }: BlockViewProps<'extraSubtitle'>) {
  const style = useArticleText('heading')
  const description = article.authors.find((author) => author.description.trim() !== '')?.description ?? ''
  return (
    <View style={styles.row}>
      <TrustLabel text={data.text} explanation={description} style={style} />
    </View>
  )
}

/** There is more to touch than to see. Where the row ends, the ring around that would be cut off. */
const styles = StyleSheet.create({ row: { paddingBottom: space.s } })
