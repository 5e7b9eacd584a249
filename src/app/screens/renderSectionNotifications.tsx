import type { SectionNotificationsProps } from '@/features/myNews/MyNewsScope'
import type { PushPermissionService } from '@/features/notifications/permission/PushPermissionService'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Offers notifications for one section, whoever has it at hand. */
export const renderSectionNotifications = (
  permission: PushPermissionService,
  props: SectionNotificationsProps,
) => <LateScreenView screen={lateScreens.sectionNotifications} given={{ ...props, permission }} />
