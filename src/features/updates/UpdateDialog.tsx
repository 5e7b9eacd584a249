import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Dialog } from '@/ui/sheets/Dialog'
import type { AppUpdateService } from './AppUpdateService'

/** The question about a newer version. One that must be answered stays until the app has been updated. */
export const UpdateDialog = observer(function UpdateDialog({ updates }: { updates: AppUpdateService }) {
  const { prompt } = updates
  useEffect(() => () => updates.splashClosed(), [updates])
  const isForced = prompt?.kind === 'force'
  const later = prompt?.decline
  return (
    <Dialog
      isOpen={prompt !== undefined}
      onClose={() => !isForced && later?.()}
      title={prompt?.title ?? ''}
      message={prompt?.message}
      confirm={{ label: 'Actualizar', onPress: () => prompt?.update() }}
      cancel={later && { label: isForced ? 'Cerrar app' : 'Más tarde', onPress: later }}
    />
  )
})
