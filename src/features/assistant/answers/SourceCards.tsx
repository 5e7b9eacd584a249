import { StyleSheet, View } from 'react-native'
import { placeName } from '@/features/news/model/placeName'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'
import type { Source } from './readMarkdown'
import { usePictureHeight } from './usePictureHeight'

interface SourceCardsProps {
  sources: readonly Source[]
  onOpen: (address: string) => void
}

/** The articles that an answer comes from: the first with its picture in full, the others in rows below it. */
export function SourceCards({ sources, onOpen }: SourceCardsProps) {
  const { roles } = useTheme()
  const height = usePictureHeight()
  if (sources.length === 0) return null
  return (
    <View style={styles.cards}>
      <AppTranslatableText variant="kicker" tone="textSecondary" role="heading">
        {sources.length === 1 ? 'Fuente' : 'Fuentes'}
      </AppTranslatableText>
      {sources.map((source, index) => (
        <LinkPressable
          key={`${index} ${source.address}`}
          address={source.address}
          onPress={() => onOpen(source.address)}
          style={({ pressed }) => [
            index === 0 ? styles.lead : styles.row,
            { borderColor: roles.divider },
            pressed && styles.pressed,
          ]}
        >
          <NetworkPicture
            url={source.imageUrl || undefined}
            alt=""
            style={index === 0 ? [styles.picture, { height }] : styles.thumbnail}
          />
          <View style={[styles.words, index === 0 ? styles.leadWords : styles.rowWords]}>
            <AppTranslatableText variant={index === 0 ? 'title' : 'smallTitle'} numberOfLines={4}>
              {source.title || source.address}
            </AppTranslatableText>
            <View style={styles.foot}>
              <AppText
                variant="caption"
                aria-hidden
                style={[styles.number, { color: roles.onAccentSoft, backgroundColor: roles.accentSoft }]}
              >
                {index + 1}
              </AppText>
              <Origin parts={[placeName(source.section), source.date]} />
            </View>
          </View>
        </LinkPressable>
      ))}
    </View>
  )
}

function Origin({ parts }: { parts: readonly string[] }) {
  return (
    <AppText variant="caption" style={styles.origin}>
      {useTranslatedParts(parts, ' · ')}
    </AppText>
  )
}

const styles = StyleSheet.create({
  cards: { gap: space.m },
  lead: { borderWidth: 1, borderRadius: radius.m, overflow: 'hidden' },
  row: { flexDirection: 'row', gap: space.m, borderWidth: 1, borderRadius: radius.m, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  picture: { width: '100%' },
  thumbnail: { width: 104, minHeight: 92 },
  words: { gap: space.s, justifyContent: 'space-between' },
  leadWords: { padding: space.l, paddingTop: space.m },
  rowWords: { flex: 1, paddingVertical: space.m, paddingRight: space.m },
  foot: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  number: {
    ...font('IBMPlexSans', 600),
    minWidth: 20,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    overflow: 'hidden',
    textAlign: 'center',
  },
  origin: { flex: 1 },
})
