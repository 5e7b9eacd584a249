import { StyleSheet, Text, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

/** Who paid for the article. */
export function CommercialBlockView({ data }: BlockViewProps<'commercial'>) {
  const { roles } = useTheme()
  const style = useArticleText('caption')
  return (
    <View style={styles.row}>
      <Text style={[style, { color: roles.textSecondary }]}>{data.title.toUpperCase()}</Text>
      <View style={[styles.divider, { backgroundColor: roles.divider }]} />
      <Text style={[style, { color: roles.textSecondary }]}>{data.subtitle}</Text>
      <NetworkPicture url={data.image} alt="" style={styles.logo} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  divider: { width: 1, height: 16 },
  logo: { width: 36, height: 36 },
})
