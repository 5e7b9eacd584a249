import { useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { IconButton } from '@/ui/buttons/IconButton'
import { holds, useColumn } from '@/ui/layout/columns'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { type SavedArticle, thumbnailWidth } from '../data/SavedArticle'

interface SavedArticleRowProps {
  article: SavedArticle
  onOpen: () => void
  onDelete: () => void
}

export function SavedArticleRow({ article, onOpen, onDelete }: SavedArticleRowProps) {
  const { roles } = useTheme()
  const hasRoomBeside = holds(useColumn(useScreen().width), 'slim')
  const shareText = useShare('Compartir artículo')
  const shareButton = useRef<ViewInstance>(null)
  const saved = useTranslatedParts(['Guardado', formatDateSpanish(article.savedAt, "d 'de' MMMM") ?? ''], ' ')
  const share = () => void shareText(article.url, { anchor: shareButton.current })
  const title = article.title || 'Artículo sin título'
  return (
    <View style={[styles.row, { borderColor: roles.divider }]}>
      <Pressable
        role="link"
        onPress={onOpen}
        style={({ pressed }) => [styles.article, !hasRoomBeside && styles.stacked, pressed && styles.pressed]}
      >
        {article.thumbnail !== '' && (
          <NetworkPicture url={article.thumbnail} alt="" style={styles.picture} placeholder={<View />} />
        )}
        <View style={[styles.words, hasRoomBeside && styles.beside]}>
          <AppTranslatableText variant="smallTitle" numberOfLines={hasRoomBeside ? 5 : undefined}>
            {title}
          </AppTranslatableText>
          <AppText variant="caption">{saved}</AppText>
        </View>
      </Pressable>
      {/* Beside each other they would take a quarter of a phone's width from the headline. */}
      <View>
        <IconButton icon="trash" label={`Eliminar de guardados: ${title}`} size={22} onPress={onDelete} />
        <View ref={shareButton} collapsable={false}>
          <IconButton
            icon="share"
            label={`Compartir: ${title}`}
            size={22}
            disabled={article.url === ''}
            onPress={share}
          />
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: readingWidth,
    alignSelf: 'center',
    paddingLeft: space.xl,
    paddingRight: space.s,
    paddingVertical: space.m,
    gap: space.s,
    borderBottomWidth: 1,
  },
  article: { flex: 1, flexDirection: 'row', gap: space.m },
  /** Large letters want the whole width. */
  stacked: { flexDirection: 'column' },
  pressed: { opacity: 0.6 },
  picture: { width: thumbnailWidth, height: thumbnailWidth, borderRadius: radius.m },
  words: { gap: 6 },
  beside: { flex: 1 },
})
