import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { hours, seconds } from '@/core/time/durations'
import { formatDateSpanish } from '@/core/time/spanishDates'
import { useTimely } from '@/navigation/useTimely'
import { Icon } from '@/ui/icons/Icon'
import { useFootRoom } from '@/ui/layout/FootRoom'
import { useLasting } from '@/ui/loading/useLasting'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { space, useTheme } from '@/ui/theme'
import { useHome } from '../HomeScope'

/** A newer edition that comes within this time needs no word about the older one. */
const patience = 1.5 * seconds

/** It goes to no translator. "Edición de hoy" is known without a network too, which is when it is shown. */
const beforeTime = /(?=, )/

/**
 * Says of when the front page is while a newer one can't be had, or takes its time. It lies over the page's foot: nothing that
 * is read moves when it comes or goes, and what it covers can be scrolled above it.
 */
export const EditionLine = observer(function EditionLine() {
  const { roles } = useTheme()
  const bottom = useFootRoom()
  const { editionAt, failure, isLoading } = useHome().boards
  const isOld = editionAt !== undefined && Date.now() - editionAt > hours
  const isLate = useLasting(isOld && isLoading, patience)
  const text = useTimely((now) => editionAt && editionText(new Date(editionAt), new Date(now)))
  if (!text || !(failure || isLate)) return null
  const [edition = '', time = ''] = text.split(beforeTime)
  return (
    <View role="status" style={[styles.line, { bottom, backgroundColor: roles.accentSoft }]}>
      <Icon name="clock" size={14} color={roles.onAccentSoft} />
      <TranslatableSegmentsText
        variant="caption"
        style={{ color: roles.onAccentSoft }}
        segments={[{ text: edition }, { text: time, translate: false }]}
      />
    </View>
  )
})

/** "Edición del 25 de diciembre, 8:10 p. m." */
export function editionText(date: Date, now = new Date()): string {
  const isToday = date.toDateString() === now.toDateString()
  const year = date.getFullYear() === now.getFullYear() ? '' : " 'de' y"
  const day = isToday ? "'de hoy'" : `'del' d 'de' MMMM${year}`
  return `Edición ${formatDateSpanish(date, `${day}, h:mm a`)}`
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
  },
})
