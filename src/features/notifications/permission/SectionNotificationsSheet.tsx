import { reaction } from 'mobx'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { log } from '@/core/diagnostics/log'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { Button } from '@/ui/buttons/Button'
import { SwitchTile } from '@/ui/fields/SwitchTile'
import { Dialog } from '@/ui/sheets/Dialog'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import type { PushNotificationProvider } from '../PushNotificationProvider'
import { noNotificationsHere, type PushPermissionService } from './PushPermissionService'

interface SectionNotificationsSheetProps {
  isOpen: boolean
  /** Of the section. */
  title: string
  permission: PushPermissionService
  centre: Pick<PushNotificationProvider, 'permissionState'>
  /** Keeps the reader's choice; false when that failed. */
  onSave: (isEnabled: boolean) => Promise<boolean>
  onClose: (isSaved: boolean) => void
}

/** Offers notifications for one section, and gets the permission for them on the way. */
export function SectionNotificationsSheet(props: SectionNotificationsSheetProps) {
  const { isOpen, title, onClose } = props
  const [isSaving, setSaving] = useState(false)
  return (
    <Sheet
      isOpen={isOpen}
      onClose={() => !isSaving && onClose(false)}
      title={`Activa las notificaciones y no te pierdas nada de la sección "${title}".`}
    >
      <SectionNotifications {...props} isSaving={isSaving} setSaving={setSaving} />
    </Sheet>
  )
}

interface ContentProps extends SectionNotificationsSheetProps {
  isSaving: boolean
  setSaving: (isSaving: boolean) => void
}

/** Begins anew each time that the sheet opens. */
function SectionNotifications(props: ContentProps) {
  const { centre, permission, onSave, onClose, isSaving, setSaving } = props
  const [isEnabled, setEnabled] = useState(true)
  const [isLoading, setLoading] = useState(true)
  const [message, setMessage] = useState<string>()
  const [isAsking, setAsking] = useState(false)

  const look = async () => {
    setLoading(true)
    const isSubscribed = await permission.isSubscribed()
    setEnabled(isSubscribed)
    setLoading(false)
    return isSubscribed
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each opening
  useEffect(() => void look(), [])
  // The reader comes back from the phone's settings, and may have changed their mind there.
  useEffect(
    () =>
      reaction(
        () => centre.permissionState === 'subscribed',
        (isAllowed) => {
          setEnabled(isAllowed)
          if (isAllowed) setMessage(undefined)
        },
      ),
    [centre],
  )

  const change = async (isWanted: boolean) => {
    if (!isWanted) {
      setEnabled(false)
      setMessage('Debes activar las notificaciones en Ajustes para recibir alertas.')
      return
    }
    setLoading(true)
    setMessage(undefined)
    const isGranted = await permission.requestNativePermission(
      'article_topic_notifications_bottom_sheet_switch',
    )
    setEnabled(isGranted)
    setLoading(false)
    if (isGranted) return
    if (permission.canOpenSettings) setAsking(true)
    else if (!permission.isPossible) setMessage(noNotificationsHere)
    else setMessage('Permite las notificaciones de este sitio en tu navegador.')
  }
  const refuse = () => {
    setAsking(false)
    setMessage('No pudimos activar las notificaciones.')
  }
  const goToSettings = async () => {
    setAsking(false)
    await permission.openSystemNotificationSettings()
    if (!(await look())) setMessage('Activa las notificaciones desde los ajustes del sistema.')
  }
  const save = async () => {
    setSaving(true)
    setMessage(undefined)
    const isSaved = await onSave(isEnabled).catch((error) => {
      log.debug(`MyNews notifications save error: ${error}`)
      return false
    })
    setSaving(false)
    if (isSaved) onClose(true)
    else setMessage('No pudimos aplicar tus preferencias. Inténtalo nuevamente.')
  }

  return (
    <View style={{ gap: space.m }}>
      <SwitchTile
        title="Notificaciones"
        isOn={isEnabled}
        busy={isLoading}
        disabled={isSaving}
        onChange={(isWanted) => void change(isWanted)}
      />
      <View {...tellsChanges}>
        {message !== undefined && <AppTranslatableText variant="label">{message}</AppTranslatableText>}
      </View>
      <Button label="Guardar" kind="outlined" wide busy={isSaving} onPress={() => void save()} />
      <Dialog
        isOpen={isAsking}
        onClose={refuse}
        title="Habilitar notificaciones"
        message="Te vamos a llevar a los ajustes del sistema para que actives las notificaciones de la app."
        confirm={{ label: 'Ir a ajustes', onPress: () => void goToSettings() }}
        cancel={{ label: 'Cancelar', onPress: refuse }}
      />
    </View>
  )
}
