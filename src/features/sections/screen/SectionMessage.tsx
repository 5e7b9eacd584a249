import { StyleSheet, View } from 'react-native'
import { MessageView } from '@/ui/loading/MessageView'

/** Stands for a section without a single item, and says whether there is none or none could be had. */
export function SectionMessage({ isFailure, onRetry }: { isFailure: boolean; onRetry: () => void }) {
  return (
    <View role={isFailure ? 'alert' : 'status'} style={styles.page}>
      {isFailure ? (
        <MessageView
          icon="offline"
          title="No pudimos cargar esta sección"
          message="Revisa tu conexión e inténtalo de nuevo."
          action={{ label: 'Reintentar', onPress: onRetry }}
        />
      ) : (
        <MessageView
          icon="newspaper"
          title="Aún no hay noticias aquí"
          message="Vuelve más tarde: esta sección se actualiza durante el día."
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } })
