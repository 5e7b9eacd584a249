import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'

/** Who paid for the article. */
export function CommercialBlockView({ data }: BlockViewProps<'commercial'>) {
  const { roles } = useTheme()
  const style = useArticleText('caption')
  const texts = [useTranslated(data.title).toUpperCase(), data.subtitle].filter((text) => text.trim() !== '')
  return (
    <View style={styles.row}>
      {texts.map((text, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={[styles.divider, { backgroundColor: roles.divider }]} />}
          <Text style={[style, { color: roles.textSecondary }]}>{text}</Text>
        </Fragment>
      ))}
      {data.image.trim() !== '' && (
        <NetworkPicture url={data.image} alt="" fit="contain" width={logoWidth} style={styles.logo} />
      )}
    </View>
  )
}

const logoWidth = 112

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.s },
  divider: { width: 1, height: 16 },
  // Emblems are drawn for white paper, in all proportions.
  logo: { width: logoWidth, height: 40, borderRadius: radius.s, backgroundColor: '#FFFFFF' },
})
