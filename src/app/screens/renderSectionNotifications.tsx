import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import type { NotificationParts } from '../services/NotificationParts'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Offers notifications for one section, whoever has it at hand. */
export const renderSectionNotifications = (
  { centre, permission }: Pick<NotificationParts, 'centre' | 'permission'>,
  props: SectionNotificationsProps,
) => <LateScreenView screen={lateScreens.sectionNotifications} given={{ ...props, centre, permission }} />
