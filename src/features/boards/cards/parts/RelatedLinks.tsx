import { StyleSheet, View } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { articleIdOfRelatedLink } from '@/features/news/detail/articleKind'
import type { RelatedLink } from '@/features/news/model/Article'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { ibmPlexSansMediumStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useLineStart } from '@/ui/text/translation/useLineStart'
import { space, useTheme } from '@/ui/theme'
import { useBoards } from '../../BoardsScope'

/** More on the subject, under the card that it belongs to. */
export function RelatedLinks({ links }: { links: readonly RelatedLink[] | undefined }) {
  return links?.length ? (
    <View style={styles.list}>
      {links.map((link, index) => (
        <RelatedLinkRow key={`${link.href} ${index}`} link={link} />
      ))}
    </View>
  ) : null
}

function RelatedLinkRow({ link }: { link: RelatedLink }) {
  const { openRelatedLink } = useBoards()
  const { roles } = useTheme()
  const lineStart = useLineStart()
  const press = () => {
    log.debug(
      `[RELATED_LINK_FLOW] Related link tapped - Title: ${link.text}, URL: ${link.href}, isOpenInApp: ${articleIdOfRelatedLink(link) !== ''}`,
    )
    openRelatedLink(link)
  }
  return (
    <LinkPressable
      address={link.href}
      onPress={press}
      style={({ pressed }) => [styles.row, lineStart, pressed && styles.pressed]}
    >
      <View style={[styles.marker, { backgroundColor: roles.text }]} />
      <AppTranslatableText style={[ibmPlexSansMediumStyle({ color: roles.text }), styles.title]}>
        {link.text}
      </AppTranslatableText>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  list: { marginTop: space.xs },
  // Closer together they would be hard to touch.
  row: { flexDirection: 'row', gap: space.s, paddingVertical: 6 },
  marker: { width: 5, height: 5, marginTop: 7 },
  title: { flex: 1, lineHeight: 19 },
  pressed: { opacity: 0.6 },
})
