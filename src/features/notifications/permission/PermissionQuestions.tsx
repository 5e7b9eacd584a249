import { observer } from 'mobx-react-lite'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { Dialog } from '@/ui/sheets/Dialog'
import { SoftPrompt } from '@/ui/sheets/SoftPrompt'
import { NotificationPreview } from './NotificationPreview'
import type { PermissionPrompts } from './PermissionPrompts'
import { noNotificationsHere } from './PushPermissionService'

interface PermissionQuestionsProps {
  prompts: PermissionPrompts
  config: Pick<RemoteConfigService, 'getText'>
}

/** What the reader is asked about notifications, over whatever page they are on. */
export const PermissionQuestions = observer(function PermissionQuestions(props: PermissionQuestionsProps) {
  const { question, answer } = props.prompts
  const { config } = props
  const leave = () => answer(false)
  return (
    <>
      <SoftPrompt
        isOpen={question === 'softPrompt'}
        onAnswer={answer}
        preview={<NotificationPreview />}
        icon="bell"
        title={config.getText('notifications_soft_prompt_title')}
        body={config.getText('notifications_soft_prompt_message').split('\n\n')}
        agree={config.getText('notifications_soft_prompt_activate')}
        postpone={config.getText('notifications_soft_prompt_later')}
      />
      <Dialog
        isOpen={question === 'waysToAllow'}
        onClose={leave}
        title="Activa las notificaciones en tu navegador"
        message="Toca el ícono que está junto a la dirección de esta página, busca “Notificaciones” y elige “Permitir”."
      />
      <Dialog
        isOpen={question === 'waysToRefuse'}
        onClose={leave}
        title="Desactiva las notificaciones en tu navegador"
        message="Toca el ícono que está junto a la dirección de esta página, busca “Notificaciones” y elige “Bloquear”."
      />
      <Dialog
        isOpen={question === 'impossible'}
        onClose={leave}
        title="Notificaciones"
        message={noNotificationsHere}
      />
    </>
  )
})
