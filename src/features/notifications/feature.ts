import { Platform } from 'react-native'
import { feature } from '@/navigation/feature'
import { NotificationsScope } from './NotificationsScope'

/** What the newspaper has told the reader, and of what they want to hear. */
export const notifications = feature({
  Scope: NotificationsScope,
  open: async () => (await import('./openNotifications')).openNotifications,
  screens: {
    'notification-center': async () =>
      (await import('./centre/NotificationCenterView')).NotificationCenterView,
    'notification-center-settings': async () =>
      (await import('./settings/NotificationCenterSettingsView')).NotificationCenterSettingsView,
  },
  ahead: ['notification-center'],
  // Browsers punish pages that ask unbidden: there the bell does, and the front page comes without this code.
  hears:
    Platform.OS === 'web'
      ? {}
      : {
          frontPageOpened: ({ askOnFrontPage }, { run }) => run('notifications_soft_prompt', askOnFrontPage),
        },
})
