import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ListenButton, listenWidth } from '@/features/boards/audio/ListenButton'
import type { CardProps } from '@/features/boards/cards/CardProps'
import { portraitOf } from '@/features/boards/cards/ColumnistCard'
import { CardPressable } from '@/features/boards/cards/parts/CardPressable'
import { Headline, PlainHeadline } from '@/features/boards/cards/parts/Headline'
import { centered, leadHeadline } from '@/features/boards/cards/parts/headlineStyles'
import { useSpeakerName } from '@/features/boards/cards/parts/PersonName'
import { boardKindLabel, bylineOf, imageSemanticsLabel, summaryOf } from '@/features/boards/model/itemTexts'
import { useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useTheme } from '@/ui/theme'
import { isLetterOrEditorial } from './opinionRows'

/** The day's first voice: a face to look at, and room to begin reading. */
export const LeadPiece = memo(function LeadPiece({ article, width, onPress }: CardProps) {
  const { roles } = useTheme()
  const isWritten = isLetterOrEditorial(article)
  // The newspaper and its readers have a picture rather than a face.
  const face = (isWritten && article.image) || portraitOf(article)
  const summary = summaryOf(article)
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint={isWritten ? undefined : 'Doble toque para abrir la columna'}
      style={styles.piece}
    >
      {face !== '' && (
        <NetworkPicture
          url={face}
          alt={imageSemanticsLabel(article)}
          round
          eager
          width={faceSize}
          style={styles.face}
        />
      )}
      {isWritten && (
        <AppTranslatableText variant="kicker">
          {boardKindLabel(article.type).toUpperCase()}
        </AppTranslatableText>
      )}
      <View style={styles.voice}>
        <PlainHeadline
          text={useSpeakerName(bylineOf(article))}
          style={[styles.name, { color: roles.accent }]}
        />
        <View style={styles.listen}>
          <ListenButton article={article} source={isWritten ? 'home_editorial' : 'home_columnist'} />
        </View>
      </View>
      <View style={styles.title}>
        <Headline
          text={article.title}
          style={[leadHeadline(useColumn(Math.min(width, widestTitle))), centered]}
        />
      </View>
      {summary !== '' && (
        <AppTranslatableText variant="summary" style={[centered, styles.summary]}>
          {summary}
        </AppTranslatableText>
      )}
    </CardPressable>
  )
})

const faceSize = 120
/** Also on tablets the title is no larger than that of the front page. */
const widestTitle = 420

const styles = StyleSheet.create({
  piece: { alignItems: 'center', gap: space.s },
  face: { width: faceSize, marginBottom: space.s },
  voice: { marginHorizontal: 44 },
  // Beside the name, which stays where it is when the recording is found. To phones "100%" is more than the name's width.
  listen: { position: 'absolute', right: -listenWidth, top: 0, bottom: 0, justifyContent: 'center' },
  name: { ...font('PublicoHeadline', 400, true), fontSize: 18, lineHeight: 23, textAlign: 'center' },
  title: { maxWidth: 620 },
  summary: { maxWidth: 520, fontSize: 16, lineHeight: 24 },
})
