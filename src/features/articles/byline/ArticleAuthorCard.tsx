import { StyleSheet, Text, View } from 'react-native'
import type { ArticleAuthor } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from '../blocks/articleType'
import { composeMail } from '../report/composeMail'
import { useOpenWebPage } from '../useOpenWebPage'
import { normalizeAuthorLink } from './authorLink'

interface ArticleAuthorCardProps {
  author: ArticleAuthor
  publishedText?: string
  updatedText?: string
}

export function ArticleAuthorCard({ author, publishedText, updatedText }: ArticleAuthorCardProps) {
  const { environment } = useArticles()
  const openWebPage = useOpenWebPage()
  const { roles } = useTheme()
  const small = useArticleText('caption')
  const growth = useGrowth()
  const page = normalizeAuthorLink(author.slug, environment.apiUrl)
  const shareText = useShare()
  /** On phones without a mail app the address is of use elsewhere. */
  const write = async () => {
    if ((await composeMail({ to: author.mail })) === 'unavailable') await shareText(author.mail)
  }
  const name = (
    <Text
      numberOfLines={growth > 1 ? undefined : 1}
      style={[small, font('IBMPlexSans', 600), { color: roles.text, fontSize: (small.fontSize ?? 12) + 2 }]}
    >
      {author.name}
    </Text>
  )
  return (
    <View style={styles.card}>
      <NetworkPicture
        url={author.image}
        alt=""
        round
        eager
        style={styles.portrait}
        placeholder={
          <View style={styles.nobody}>
            <Icon name="user" color={roles.textTertiary} />
          </View>
        }
      />
      <View style={styles.words}>
        <View style={styles.row}>
          {page ? (
            <LinkPressable address={page} onPress={() => openWebPage(page)} style={styles.name}>
              {name}
            </LinkPressable>
          ) : (
            <View style={styles.name}>{name}</View>
          )}
          {author.mail !== '' && (
            <IconButton
              icon="mail"
              size={20}
              color={roles.accent}
              label="Enviar correo a"
              person={author.name}
              onPress={() => void write()}
              style={styles.mail}
            />
          )}
        </View>
        {author.cargo !== '' && (
          <Text style={[small, { color: roles.textSecondary }]}>
            <TranslatableTextBuilder text={author.cargo} />
          </Text>
        )}
        <Dates publishedText={publishedText} updatedText={updatedText} />
      </View>
    </View>
  )
}

export function Dates({ publishedText, updatedText }: Omit<ArticleAuthorCardProps, 'author'>) {
  const { roles } = useTheme()
  const small = useArticleText('caption')
  return (
    <View>
      {publishedText && (
        <Text style={[small, { color: roles.textTertiary }]}>
          <TranslatableTextBuilder text={publishedText} />
        </Text>
      )}
      {updatedText && (
        <Text style={[small, { color: roles.textTertiary }]}>
          <TranslatableTextBuilder text="Actualizado:" /> <TranslatableTextBuilder text={updatedText} />
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m },
  portrait: { width: 48, height: 48 },
  nobody: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1, justifyContent: 'center', gap: 2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  // More to touch than to see.
  name: { flexShrink: 1, paddingVertical: space.s, marginVertical: -space.s },
  mail: { width: 40, height: 40, marginVertical: -10 },
})
