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

/** Those of the last day, and all before them. */
export function notificationRows(items: readonly NotificationItem[], now: number): NotificationRow[] {
  const dayAgo = new Date(now - days).toISOString()
  const group = (label: string, members: readonly NotificationItem[], note: string): NotificationRow[] => [
    { kind: 'label', text: label },
    ...(members.length > 0
      ? members.map((item) => ({ kind: 'item', item }) as const)
      : [{ kind: 'note', text: note } as const]),
  ]
  return [
    ...group(
      'Nuevas',
      items.filter(({ receivedAt }) => receivedAt >= dayAgo),
      nothingNew,
    ),
    ...group(
      'Anteriores',
      items.filter(({ receivedAt }) => receivedAt < dayAgo),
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
  const dayAgo = new Date(now - days).toISOString()
  return items.some(({ receivedAt }) => receivedAt < dayAgo)
    ? { title: 'Nuevas', text: nothingNew }
    : {
        title: '¡Todo está al día!',
        text: 'No tienes notificaciones sin leer. Te avisaremos cuando llegue algo.',
      }
}
