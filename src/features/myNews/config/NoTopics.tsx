import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import type { IconName } from '@/ui/icons/IconName'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { MessageView } from '@/ui/loading/MessageView'
import { Spinner } from '@/ui/loading/Spinner'
import { useMyNews } from '../MyNewsScope'

interface NoTopicsProps {
  icon?: IconName
  /** False where more than a heading stands above it. */
  fillsPage?: boolean
}

/** Stands where the topics would be. */
export const NoTopics = observer(function NoTopics({ icon = 'grid', fillsPage = true }: NoTopicsProps) {
  const { myNews } = useMyNews()
  const { value, failure, isLoading, refresh } = myNews.topics
  if (failure !== undefined)
    return (
      <FailureMessage
        failure={failure}
        title="No pudimos cargar los temas"
        onRetry={refresh}
        fillsPage={fillsPage}
      />
    )
  if (isLoading || !value) return <Spinner style={styles.fill} />
  const Message = fillsPage ? MessagePage : MessageView
  return (
    <Message
      icon={icon}
      title="No hay categorias disponibles por ahora."
      message="Intenta refrescar tu configuracion o vuelve mas tarde."
      action={{ label: 'Reintentar', onPress: () => void refresh() }}
    />
  )
})

const styles = StyleSheet.create({ fill: { flex: 1 } })
