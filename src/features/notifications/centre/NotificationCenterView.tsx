import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { space, useIsLow, useScreen, useTheme } from '@/ui/theme'
import { useNotifications } from '../NotificationsScope'
import { noNotificationsHere } from '../permission/PushPermissionService'
import { CenterHeader, HeaderNote, headerNote } from './CenterHeader'
import { CenterTabs } from './CenterTabs'
import { NotificationList } from './NotificationList'
import type { NotificationCenterTab } from './notificationRows'

/** Every notification that the reader got, the newest first. Without the permission for them, the way to it. */
export const NotificationCenterView = observer(function NotificationCenterView() {
  const { analytics, centre, session, saving } = useNotifications()
  const { isActive } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  const [tab, setTab] = useState<NotificationCenterTab>('all')
  usePageTitle('Notificaciones')

  useEffect(() => analytics.logScreenView('Notification_Center', 'NotificationCenterView'), [analytics])
  const { isSignedIn } = session
  useEffect(() => {
    if (!isActive) return
    void centre.refreshPermissionState()
    if (isSignedIn) void saving?.ensureLoaded()
  }, [centre, saving, isActive, isSignedIn])

  const openSettings = async () => {
    if (session.isSignedIn || (await session.ensureSignedIn()))
      router.pushNamed('notification-center-settings')
  }
  const { permissionState } = centre
  const isAllowed = permissionState === 'subscribed'
  const isRefused = permissionState !== undefined && !isAllowed
  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <CenterHeader
        title="Notificaciones"
        onBack={router.back}
        action={
          <IconButton icon="settings" label="Configurar notificaciones" onPress={() => void openSettings()} />
        }
      >
        {isAllowed && (
          <HeaderNote text="Consulta aquí tus notificaciones y mantente al tanto de lo que te interesa." />
        )}
        {isRefused && <Invitation />}
      </CenterHeader>
      {isAllowed && (
        <>
          <CenterTabs selected={tab} onSelect={setTab} />
          <NotificationList key={tab} tab={tab} />
        </>
      )}
      {isRefused && <AllowButton />}
    </View>
  )
})

function Invitation() {
  const { permission } = useNotifications()
  const { width } = useScreen()
  const size = headerNote(width)
  if (!permission.isPossible) return <HeaderNote text={noNotificationsHere} />
  return (
    <AppText tone="textSecondary" style={size}>
      <AppTranslatableText tone="textSecondary" style={[size, styles.lead]}>
        ¡Activa los permisos!
      </AppTranslatableText>{' '}
      <TranslatableTextBuilder text="Tus notificaciones están desactivadas, enciéndelas para mantenerte al tanto." />
    </AppText>
  )
}

const AllowButton = observer(function AllowButton() {
  const { centre, permission, prompts } = useNotifications()
  const isLow = useIsLow()
  const settings = permission.canOpenSettings ? 'Abrir preferencias del sistema' : 'Ver cómo activarlas'
  return (
    <View style={styles.invitation}>
      {/* There the head has room for the title only. */}
      {isLow && <Invitation />}
      {permission.isPossible && (
        <Button
          label={centre.permissionState === 'canRequest' ? 'Activar notificaciones' : settings}
          onPress={() => void prompts.openNotificationSettings('notification_center_disabled_cta')}
          style={styles.allow}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  lead: font('IBMPlexSans', 600),
  invitation: { padding: space.l, paddingTop: space.xxl, alignItems: 'center', gap: space.l },
  allow: { width: 320, maxWidth: '100%' },
})
