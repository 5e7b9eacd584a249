import { observer } from 'mobx-react-lite'
import { FailureMessage } from '@/ui/loading/FailureMessage'
import { MessagePage } from '@/ui/loading/MessagePage'
import { useMyNews } from '../MyNewsScope'

/** Stands where the topics would be. */
export const NoTopics = observer(function NoTopics() {
  const { myNews } = useMyNews()
  const retry = () => myNews.loadCategories({ noCache: true })
  if (myNews.failure !== undefined)
    return <FailureMessage failure={myNews.failure} title="No pudimos cargar los temas" onRetry={retry} />
  return (
    <MessagePage
      icon="grid"
      title="No hay categorias disponibles por ahora."
      message="Intenta refrescar tu configuracion o vuelve mas tarde."
      action={{ label: 'Reintentar', onPress: () => void retry() }}
    />
  )
})
