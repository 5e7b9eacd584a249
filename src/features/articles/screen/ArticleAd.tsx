import { StyleSheet } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { useArticles } from '../ArticlesScope'
import { Column } from '../blocks/Column'

const units = {
  text: 'KEY_ADS_ARTICLES',
  foot: 'KEY_ADS_ARTICLES_TWO',
  sections: 'KEY_ADS_ARTICLES_THREE',
} as const

/** One of an article's three advertising places: within the text, under it, and among the lists of its section. */
export function ArticleAd({ place }: { place: keyof typeof units }) {
  const { environment } = useArticles()
  const adUnitId = environment.get(units[place])
  if (!adUnitId) return null
  return (
    <Column style={place === 'text' && styles.room}>
      <BannerAdWidget adUnitId={adUnitId} showTopDivider={place === 'text'} showLabel />
    </Column>
  )
}

const styles = StyleSheet.create({ room: { paddingVertical: 16 } })
