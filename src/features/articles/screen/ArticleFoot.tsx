import { StyleSheet, View } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { space } from '@/ui/theme'
import { Column } from '../blocks/Column'
import type { SideModule } from '../data/SideModule'
import type { ArticleDetail } from '../detail/ArticleDetail'
import { visibleSideModules } from '../related/moreNews'
import { RelatedSections } from '../related/RelatedSections'
import { TrustProjectNote } from '../trust/TrustProjectNote'

interface ArticleFootProps {
  article: ArticleDetail
  sections: readonly SideModule[]
}

export function ArticleFoot({ article, sections }: ArticleFootProps) {
  const { bottom } = useSafeInsets()
  return (
    <View style={[styles.foot, { paddingBottom: bottom + space.xxxl }]}>
      <Column>
        <TrustProjectNote />
        <RelatedSections modules={visibleSideModules(sections, article)} />
      </Column>
    </View>
  )
}

const styles = StyleSheet.create({ foot: { paddingTop: space.xxl } })
