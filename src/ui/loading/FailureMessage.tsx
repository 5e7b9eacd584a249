import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { failureKindOf } from '@/core/network/failures/ApiException'
import { whyItFailed } from '@/core/network/failures/readerMessages'
import type { IconName } from '@/ui/icons/IconName'
import { MessagePage } from './MessagePage'
import { MessageView } from './MessageView'
import { useConnection, useReloadOnReturn } from './useReloadOnReturn'

interface FailureMessageProps {
  /** What the load was rejected with. */
  failure: unknown
  /** What is not there: "No pudimos cargar esta sección". */
  title: string
  /** Also called by itself when the connection returns, if it was to blame. */
  onRetry: () => unknown
  /** A better explanation than the general one. */
  message?: string
  icon?: IconName
  /** False where other content stands above it. */
  fillsPage?: boolean
  isPageTitle?: boolean
  /** Who waits, where the message itself goes at each try. */
  who?: object
  style?: StyleProp<ViewStyle>
}

/**
 * Stands in place of what could not be loaded, says why as far as we know, and goes by itself when it can. On a slow line
 * the next try takes its time: keep it until there is something better to show.
 */
export const FailureMessage = observer(function FailureMessage({
  failure,
  onRetry,
  message,
  icon,
  fillsPage = true,
  who,
  ...look
}: FailureMessageProps) {
  const { isDeviceOffline } = useConnection()
  const [isBusy, setBusy] = useState(false)
  const retry = async () => {
    setBusy(true)
    try {
      await onRetry()
    } finally {
      setBusy(false)
    }
  }
  useReloadOnReturn(failure, retry, who)
  const Message = fillsPage ? MessagePage : MessageView
  return (
    <Message
      {...look}
      {...(fillsPage && { role: 'alert' })}
      isBusy={isBusy}
      icon={icon ?? (isDeviceOffline ? 'offline' : 'warning')}
      message={message ?? whyItFailed(failureKindOf(failure), isDeviceOffline)}
      action={{ label: 'Reintentar', onPress: () => void retry() }}
    />
  )
})
