import { observer } from 'mobx-react-lite'
import { useId } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { extractImageDimensionsFromUrl } from '@/core/text/imageAddresses'
import { articleIdFromPayload, isClubNotificationPayload } from '@/navigation/links/articleIds'
import { useWhenHere } from '@/navigation/useWhenHere'
import { IconButton } from '@/ui/buttons/IconButton'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { MissingPicture } from '@/ui/pictures/MissingPicture'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useNotifications } from '../NotificationsScope'
import type { NotificationItem } from '../record/NotificationItem'

/** One notification: what it said, and what can be done with its article. */
export const NotificationCard = observer(function NotificationCard({ item }: { item: NotificationItem }) {
  const { centre, listening, open, saving, site } = useNotifications()
  const snackBars = useSnackBars()
  const name = useId()
  const { roles, isDark } = useTheme()
  const tint = isDark ? roles.text : roles.accent
  const { body, imageUrl, isRead, additionalData: data } = item
  const title = item.title || body
  useWhenHere(() => listening.check(item), [listening, item])

  const article = articleIdFromPayload(data, site)
  const canSave = saving !== undefined && article !== undefined && !isClubNotificationPayload(data, site)
  const isSaved = canSave && saving.isSaved(article)
  const canListen = listening.canListen(item)
  const listen = () => {
    if (listening.listen(item)) centre.markAsRead(item.id)
    else snackBars.show('No pudimos abrir el audio de esta notificación.', { isError: true })
  }
  const save = () => {
    if (!canSave) return
    const url = item.redirectUrl || `${site.origin}/app/articulo/${article}`
    saving.toggle({ id: article, title, url, thumbnail: imageUrl ?? '', lead: '' })
  }
  return (
    <View
      style={[
        styles.card,
        isRead
          ? { backgroundColor: roles.surface, borderColor: roles.divider }
          : { backgroundColor: `${roles.accent}14`, borderColor: 'transparent' },
      ]}
    >
      {/* Under all the rest, so that the whole card can be touched and its buttons still are buttons. */}
      <Pressable
        id={name}
        role="link"
        aria-label={useTranslatedParts([isRead ? '' : 'Sin leer', title], '. ')}
        onPress={() => open(item)}
        style={({ pressed }) => [styles.whole, pressed && { backgroundColor: roles.pressed }]}
      />
      <Thumbnail url={imageUrl} />
      <View style={styles.column}>
        <AppTranslatableText aria-hidden style={styles.title}>
          {title}
        </AppTranslatableText>
        {(canListen || canSave) && (
          <View style={styles.actions}>
            {canListen && (
              <IconButton
                icon="headphones"
                label="Escuchar artículo"
                belongsTo={name}
                size={22}
                color={tint}
                onPress={listen}
              />
            )}
            {canSave && (
              <IconButton
                icon="bookmark"
                label={isSaved ? 'Quitar de guardados' : 'Guardar artículo'}
                belongsTo={name}
                size={22}
                color={tint}
                filled={isSaved}
                onPress={save}
              />
            )}
          </View>
        )}
      </View>
    </View>
  )
})

function Thumbnail({ url }: { url: string | null }) {
  const { width } = useScreen()
  const size = width < 360 ? { width: 72, height: 68 } : { width: 91, height: 85 }
  if (!url)
    return (
      <View style={[styles.picture, size]}>
        <MissingPicture />
      </View>
    )
  return (
    <NetworkPicture
      url={url}
      alt=""
      fit={isUpright(url, size) ? 'contain' : 'cover'}
      style={[styles.picture, size]}
    />
  )
}

/** A picture so narrow that its middle would say nothing is shown whole. */
function isUpright(url: string, box: { width: number; height: number }): boolean {
  const picture = extractImageDimensionsFromUrl(url)
  return picture !== undefined && picture.width / picture.height <= 0.75 * (box.width / box.height)
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m, padding: space.m, borderRadius: 12, borderWidth: 1 },
  whole: { ...StyleSheet.absoluteFill, borderRadius: 11 },
  picture: { borderRadius: radius.m, overflow: 'hidden', pointerEvents: 'none' },
  column: { flex: 1, justifyContent: 'space-between', pointerEvents: 'box-none' },
  title: { ...font('IBMPlexSans', 600), fontSize: 15, lineHeight: 20, pointerEvents: 'none' },
  /** The icons themselves stand in line with the words, and so far apart that a finger finds each. */
  actions: { flexDirection: 'row', marginLeft: -11, marginBottom: -11, pointerEvents: 'box-none' },
})
