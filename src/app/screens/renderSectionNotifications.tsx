import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import type { NotificationParts } from '../services/NotificationParts'
import { LatePiece } from './LatePiece'
import { lateScreens } from './lateScreens'

/** Offers notifications for one section, whoever has it at hand. */
export const renderSectionNotifications = (
  { centre, permission }: Pick<NotificationParts, 'centre' | 'permission'>,
  props: SectionNotificationsProps,
) => <LatePiece screen={lateScreens.sectionNotifications} given={{ ...props, centre, permission }} />
