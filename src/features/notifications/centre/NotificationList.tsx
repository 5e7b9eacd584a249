import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { usePage } from '@/navigation/RouterScope'
import { useTimely } from '@/navigation/useTimely'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { space, useScreen } from '@/ui/theme'
import { useNotifications } from '../NotificationsScope'
import { centreMargin, centreWidth } from './centreMargins'
import { NotificationCard } from './NotificationCard'
import {
  emptyTab,
  itemsOf,
  type NotificationCenterTab,
  type NotificationRow,
  newItems,
  notificationRows,
} from './notificationRows'

/** One tab of the centre. */
export const NotificationList = observer(function NotificationList({ tab }: { tab: NotificationCenterTab }) {
  const { centre } = useNotifications()
  const { width } = useScreen()
  const margin = { paddingHorizontal: centreMargin(width) }
  const items = itemsOf(tab, centre.items)
  const list = useKeptPlace(`${usePage().entry.key} ${tab}`, items.length > 0)
  // Drawn anew when one of them is a day old.
  useTimely((now) => newItems(centre.items, now).length)
  if (items.length === 0) {
    const { title, text } = emptyTab(tab, centre.items, Date.now())
    return (
      <View role="status" style={[styles.column, margin, styles.empty]}>
        <AppTranslatableText style={styles.label}>{title}</AppTranslatableText>
        <AppTranslatableText variant="label" tone="textSecondary" style={styles.note}>
          {text}
        </AppTranslatableText>
      </View>
    )
  }
  return (
    <LongList
      ref={list}
      items={notificationRows(items, Date.now())}
      keyOf={(row) => (row.kind === 'item' ? row.item.id : row.text)}
      renderItem={(row) => (
        <View style={[styles.column, margin]}>
          <Row row={row} />
        </View>
      )}
      estimatedHeight={122}
      header={<View style={styles.start} />}
      footer={<View style={styles.end} />}
      label="Notificaciones"
    />
  )
})

function Row({ row }: { row: NotificationRow }) {
  if (row.kind === 'item')
    return (
      <View style={styles.card}>
        <NotificationCard item={row.item} />
      </View>
    )
  return row.kind === 'label' ? (
    <AppTranslatableText role="heading" style={[styles.label, styles.groupLabel]}>
      {row.text}
    </AppTranslatableText>
  ) : (
    <AppTranslatableText tone="textSecondary" style={styles.smallNote}>
      {row.text}
    </AppTranslatableText>
  )
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: centreWidth, alignSelf: 'center' },
  empty: { paddingVertical: 24, gap: space.s },
  label: { ...font('IBMPlexSans', 600), fontSize: 16, lineHeight: 22 },
  groupLabel: { paddingTop: space.s, paddingBottom: space.m },
  note: font('IBMPlexSans', 400),
  smallNote: { fontSize: 13, lineHeight: 18, paddingBottom: space.m },
  card: { paddingBottom: space.m },
  start: { height: space.xs },
  end: { height: 64 },
})
