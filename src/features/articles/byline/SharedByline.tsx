import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { ArticleAuthor } from '@/features/news/model/Article'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkText } from '@/ui/links/LinkText'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { ibmPlexSansSemiBoldStyle } from '@/ui/text/AppTextStyles'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from '../blocks/articleType'
import { useOpenWebPage } from '../useOpenWebPage'
import { ArticleAuthorCard, Dates } from './ArticleAuthorCard'
import { normalizeAuthorLink } from './authorLink'
import { separatorBefore } from './separatorBefore'

interface SharedBylineProps {
  authors: readonly ArticleAuthor[]
  publishedText?: string
  updatedText?: string
}

const mostFaces = 3

/** Several authors share a line: the text begins on the first screen all the same. Unfolded, each has a card. */
export const SharedByline = observer(function SharedByline({ authors, ...dates }: SharedBylineProps) {
  const { roles } = useTheme()
  // Between names a comma does in every language.
  const isTranslated = useTranslation()?.isEnabled ?? false
  const small = useArticleText('caption')
  const [isOpen, fold] = useFold(false, 'authors')
  // Large letters on a phone need the room of the faces: long names would be torn.
  const hasRoom = holds(useColumn(useScreen().width), 'quarter')
  const faces = hasRoom ? authors.filter(({ image }) => image !== '').slice(0, mostFaces) : []
  const names = [small, ibmPlexSansSemiBoldStyle(roles.text, (small.fontSize ?? 12) + 2)]
  return (
    <View style={[styles.line, isOpen && styles.open]}>
      {isOpen ? (
        <View style={styles.cards}>
          {authors.map((author, index) => (
            <ArticleAuthorCard key={`${author.name} ${index}`} author={author} />
          ))}
          <Dates {...dates} />
        </View>
      ) : (
        <>
          {faces.length > 0 && (
            <View style={styles.faces}>
              {faces.map(({ image }, index) => (
                <NetworkPicture
                  key={`${image} ${index}`}
                  url={image}
                  alt=""
                  round
                  eager
                  width={faceSize}
                  style={[styles.face, { borderColor: roles.background }]}
                />
              ))}
            </View>
          )}
          <View style={styles.words}>
            <Text style={[names, styles.names]}>
              {authors.map((author, index) => (
                <Text key={`${author.name} ${index}`}>
                  {isTranslated && index > 0 ? ', ' : separatorBefore(index, authors)}
                  <Name author={author} />
                </Text>
              ))}
            </Text>
            <Dates {...dates} />
          </View>
        </>
      )}
      <Pressable
        role="button"
        aria-label={useTranslated('Autores')}
        aria-expanded={isOpen}
        onPress={fold}
        style={({ pressed }) => [styles.fold, pressed && { backgroundColor: roles.pressed }]}
      >
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={18} color={roles.accent} />
      </Pressable>
    </View>
  )
})

function Name({ author: { name, slug } }: { author: ArticleAuthor }) {
  const { environment } = useArticles()
  const openWebPage = useOpenWebPage()
  const page = normalizeAuthorLink(slug, environment.apiUrl)
  if (!page) return name
  return (
    <LinkText address={page} onPress={() => openWebPage(page)}>
      {name}
    </LinkText>
  )
}

const faceSize = 40

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  open: { alignItems: 'flex-start' },
  cards: { flex: 1, gap: space.m },
  faces: { flexDirection: 'row', paddingLeft: 12 },
  face: { width: faceSize, marginLeft: -12, borderWidth: 2 },
  words: { flex: 1, gap: 2 },
  names: { lineHeight: 20 },
  fold: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
})
