import { StyleSheet, View } from 'react-native'
import { evenLines } from '@/features/welcome/evenLines'
import { useTextScale } from '@/platform/textScale/useTextScale'
import { Logo } from '@/ui/brand/Logo'
import { Button } from '@/ui/buttons/Button'
import { holds, useColumn } from '@/ui/layout/columns'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useScreen, useTheme } from '@/ui/theme'
import { useMyNews } from '../MyNewsScope'
import { topicIllustration } from './topicIllustration'
import { topicPictures } from './topicPictures'

interface ArticleTopicMyNewsCardProps {
  topicName: string
  /** Shown for topics that have no drawing of ours; may be empty. */
  imageUrl: string
  isAdded: boolean
  isLoading: boolean
  onAdd: () => void
}

/** Within an article: its topic, and the way to follow it. */
export function ArticleTopicMyNewsCard({
  topicName,
  imageUrl,
  isAdded,
  isLoading,
  onAdd,
}: ArticleTopicMyNewsCardProps) {
  const { roles, isDark } = useTheme()
  const { width, isTablet, isLandscape } = useScreen()
  const column = useColumn(width - 2 * (space.xl + rim))
  const isCompact = useMyNews().prioritisesText() && !isTablet && !holds(column, 'phone')
  const illustration = topicIllustration(topicName)
  // The name of a topic is one long word: large letters take the room of its picture.
  const hasLargeLetters = useTextScale() > 1.3
  const picture = isTablet
    ? { width: isLandscape ? 240 : 200 }
    : hasLargeLetters
      ? styles.smallPicture
      : styles.picture
  return (
    <View style={[styles.place, { borderColor: roles.text }]}>
      <View
        style={[
          styles.card,
          isTablet && styles.wideCard,
          isDark
            ? { backgroundColor: roles.surfaceMuted, borderColor: 'rgba(255, 255, 255, 0.2)' }
            : { backgroundColor: 'rgba(230, 244, 255, 0.8)', borderColor: 'rgba(107, 167, 211, 0.4)' },
        ]}
      >
        <View style={[styles.frame, picture]}>
          {illustration ? (
            <LocalPicture
              source={topicPictures[illustration][isDark ? 'dark' : 'light']}
              style={styles.whole}
            />
          ) : imageUrl ? (
            <NetworkPicture url={imageUrl} alt="" style={styles.whole} />
          ) : (
            <View style={[styles.logo, { backgroundColor: roles.skeleton }]}>
              <Logo height={20} color={roles.textTertiary} />
            </View>
          )}
        </View>
        <View style={[styles.texts, isTablet && styles.wideTexts, isCompact && styles.compactTexts]}>
          <AppTranslatableText
            variant="label"
            role="heading"
            style={[styles.name, isTablet && styles.wideName, isCompact && styles.compactName]}
          >
            {topicName}
          </AppTranslatableText>
          <AppTranslatableText
            variant="caption"
            style={[isTablet ? styles.wideText : isCompact ? styles.compactText : styles.text, evenLines]}
          >
            {'Agrega este tema a "Mis Noticias"'}
          </AppTranslatableText>
          <Button
            label={isAdded ? 'Agregado' : 'Agregar'}
            icon={isAdded ? 'check' : 'plus'}
            kind="outlined"
            busy={isLoading}
            hint={`${topicName}, en Mis Noticias`}
            onPress={onAdd}
            background={isDark ? roles.background : '#FFFFFF'}
            style={[styles.button, isTablet && styles.wideButton]}
          />
        </View>
      </View>
    </View>
  )
}

/** On both sides of the card, within the column of text. */
const rim = 6

const styles = StyleSheet.create({
  place: { borderTopWidth: 2, borderBottomWidth: 2, paddingVertical: space.m, paddingHorizontal: rim },
  card: { flexDirection: 'row', minHeight: 135, borderRadius: 14, borderWidth: 1, overflow: 'hidden' },
  wideCard: { minHeight: 150 },
  // Its own frame, beside the words: none of the drawings leaves room for them. As round as a card of the usual height is high.
  frame: {
    marginRight: space.s,
    borderTopRightRadius: 68,
    borderBottomRightRadius: 68,
    overflow: 'hidden',
  },
  // Less than that on narrow phones: the words need it.
  picture: { width: '40%', maxWidth: 135 },
  smallPicture: { width: '22%', marginRight: 0 },
  whole: { position: 'absolute', width: '100%', height: '100%' },
  logo: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 7, paddingHorizontal: 18, paddingVertical: 10 },
  wideTexts: { gap: 9, paddingHorizontal: space.xl },
  compactTexts: { paddingHorizontal: 10 },
  name: { ...font('IBMPlexSans', 600), fontSize: 16, lineHeight: 21 },
  wideName: { fontSize: 18, lineHeight: 24 },
  compactName: { fontSize: 15, lineHeight: 20 },
  text: { fontSize: 13, lineHeight: 18 },
  wideText: { fontSize: 15, lineHeight: 21 },
  compactText: { fontSize: 12, lineHeight: 17 },
  button: { width: '100%', maxWidth: 320, minHeight: 40, marginTop: 'auto' },
  wideButton: { maxWidth: 300 },
})
