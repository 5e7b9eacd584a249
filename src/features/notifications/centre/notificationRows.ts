import { days } from '@/core/time/durations'
import type { NotificationItem } from '../record/NotificationItem'

export const centreTabs = [
  { id: 'all', label: 'Todas' },
  { id: 'unread', label: 'No leídas' },
  { id: 'read', label: 'Leídas' },
] as const
export type NotificationCenterTab = (typeof centreTabs)[number]['id']

export type NotificationRow =
  { kind: 'label'; text: string } | { kind: 'note'; text: string } | { kind: 'item'; item: NotificationItem }

const nothingNew = '¡Por ahora no tienes notificaciones nuevas! Te avisaremos cuando llegue algo.'
const nothingOld = 'Cuando lleguen más notificaciones, aparecerán aquí.'

export const itemsOf = (tab: NotificationCenterTab, items: readonly NotificationItem[]) =>
  tab === 'all' ? items : items.filter(({ isRead }) => isRead === (tab === 'read'))

/** Those of the last day. */
export function newItems(items: readonly NotificationItem[], now: number) {
  const dayAgo = new Date(now - days).toISOString()
  return items.filter(({ receivedAt }) => receivedAt >= dayAgo)
}

/** Those of the last day, and all before them. */
export function notificationRows(items: readonly NotificationItem[], now: number): NotificationRow[] {
  const newOnes = newItems(items, now)
  const group = (label: string, members: readonly NotificationItem[], note: string): NotificationRow[] => [
    { kind: 'label', text: label },
    ...(members.length > 0
      ? members.map((item) => ({ kind: 'item', item }) as const)
      : [{ kind: 'note', text: note } as const]),
  ]
  return [
    ...group('Nuevas', newOnes, nothingNew),
    ...group(
      'Anteriores',
      items.filter((item) => !newOnes.includes(item)),
      nothingOld,
    ),
  ]
}

/** What an empty tab says. */
export function emptyTab(tab: NotificationCenterTab, items: readonly NotificationItem[], now: number) {
  if (tab !== 'unread')
    return {
      title: '¡Por ahora no hay notificaciones!',
      text: 'Cuando recibas tus primeras notificaciones, aparecerán aquí.',
    }
  return newItems(items, now).length < items.length
    ? { title: 'Nuevas', text: nothingNew }
    : {
        title: '¡Todo está al día!',
        text: 'No tienes notificaciones sin leer. Te avisaremos cuando llegue algo.',
      }
}
