import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SuggestedLinkCard } from '@/features/news/model/SuggestedLinkCard'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { space } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { RuledSection } from '../blocks/RuledSection'
import type { SideModule } from '../data/SideModule'
import { useOpenArticle } from '../useOpenArticle'
import { ArticleCardView } from './ArticleCardView'
import { SideModuleItemCard } from './SideModuleItemCard'

interface RelatedSectionsProps {
  modules: readonly SideModule[]
  /** Stands under the first of them. */
  advertising: ReactNode
}

/** What else the newsroom offers in the article's section. */
export function RelatedSections({ modules, advertising }: RelatedSectionsProps) {
  const openArticle = useOpenArticle()
  const openSuggestion = useOpenSuggestion()
  return modules.map((module, index) => (
    <View key={`${module.board} ${index}`} style={styles.module}>
      <RuledSection title={module.name} capitals="inSpanish">
        <View role="list">
          {module.items.map((item, position) => (
            <View key={position} role="listitem">
              {item.kind === 'article' ? (
                <ArticleCardView
                  article={item.article}
                  onPress={openArticle}
                  isFirst={module.items[position - 1]?.kind !== 'article'}
                />
              ) : (
                <SideModuleItemCard card={item.card} onPress={openSuggestion} />
              )}
            </View>
          ))}
        </View>
      </RuledSection>
      {index === 0 && advertising}
    </View>
  ))
}

function useOpenSuggestion() {
  const { environment, isSignedIn, openLink } = useArticles()
  const router = useRouter()
  return ({ url }: SuggestedLinkCard) => {
    const channel = environment.get('WHATSAPP_CHANNEL_ID')
    // Newsletters are sent to readers whose address we know.
    if (url.includes('boletines') && !isSignedIn()) router.push(locationOf('login'))
    else if (url !== '') openLink(url)
    else if (channel) openLink(`https://whatsapp.com/channel/${channel}`)
  }
}

const styles = StyleSheet.create({ module: { marginTop: space.xxxl } })
