import { StyleSheet, View } from 'react-native'
import type { ArticleSponsor } from '@/features/news/model/Article'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space } from '@/ui/theme'
import { useBoards } from '../../BoardsScope'

interface SponsorLineProps {
  sponsor: ArticleSponsor
  /** The emblem stands below the words, and is larger. */
  isStacked?: boolean
}

/** Says who paid for what stands below. Emblems are drawn for white paper. */
export function SponsorLine({ sponsor, isStacked }: SponsorLineProps) {
  const { openLink } = useBoards()
  const { text = '', image = '', href = '' } = sponsor
  const label = useTranslated(text || 'Patrocinador')
  const line = (
    <>
      {text !== '' && (
        <AppTranslatableText variant="caption" style={styles.text}>
          {text}
        </AppTranslatableText>
      )}
      {image !== '' && (
        <NetworkPicture
          url={image}
          alt=""
          fit="contain"
          width={isStacked ? 180 : 120}
          style={[styles.emblem, isStacked && styles.large]}
        />
      )}
    </>
  )
  const look = isStacked ? styles.stack : styles.line
  // Who listens would hear of a control that is switched off.
  if (!href)
    return (
      <View accessible role="img" aria-label={label} style={look}>
        {line}
      </View>
    )
  return (
    <LinkPressable
      address={href}
      accessibilityLabel={label}
      onPress={() => openLink(href)}
      style={({ pressed }) => [look, pressed && styles.pressed]}
    >
      {line}
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  stack: { alignSelf: 'center', alignItems: 'center', gap: 10 },
  text: { textTransform: 'uppercase', letterSpacing: 0.5, fontSize: 11 },
  emblem: { width: 120, height: 40, borderRadius: radius.s, backgroundColor: '#FFFFFF' },
  // As wide as the card it would say more than the headline.
  large: { width: 180, height: 60 },
  pressed: { opacity: 0.6 },
})
