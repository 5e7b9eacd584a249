import { StyleSheet, Text, View } from 'react-native'
import type { ArticleAuthor } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { LinkText } from '@/ui/links/LinkText'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { ibmPlexSansSemiBoldStyle } from '@/ui/text/AppTextStyles'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from '../blocks/articleType'
import { composeMail } from '../report/composeMail'
import { useOpenWebPage } from '../useOpenWebPage'
import { Dates } from './ArticleAuthorCard'
import { normalizeAuthorLink } from './authorLink'
import { separatorBefore } from './separatorBefore'

interface SharedBylineProps {
  authors: readonly ArticleAuthor[]
  publishedText?: string
  updatedText?: string
}

const mostFaces = 3

/** Several authors share a line: the text begins on the first screen all the same. */
export function SharedByline({ authors, ...dates }: SharedBylineProps) {
  const { roles } = useTheme()
  const small = useArticleText('caption')
  const faces = authors.filter(({ image }) => image !== '').slice(0, mostFaces)
  const mails = authors.map(({ mail }) => mail).filter((mail) => mail !== '')
  const names = [small, ibmPlexSansSemiBoldStyle(roles.text, (small.fontSize ?? 12) + 2)]
  return (
    <View style={styles.line}>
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
              {separatorBefore(index, authors)}
              <Name author={author} />
            </Text>
          ))}
        </Text>
        <Dates {...dates} />
      </View>
      {mails.length > 0 && (
        <IconButton
          icon="mail"
          size={18}
          color={roles.accent}
          label="Enviar correo a los autores"
          onPress={() => void composeMail({ to: mails.join(',') })}
        />
      )}
    </View>
  )
}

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
  faces: { flexDirection: 'row', paddingLeft: 12 },
  face: { width: faceSize, marginLeft: -12, borderWidth: 2 },
  words: { flex: 1, gap: 2 },
  names: { lineHeight: 20 },
})
