import { StyleSheet, View } from 'react-native'
import { Spinner } from '@/ui/loading/Spinner'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

/** Why there is nothing to be seen of a department, in words. */
export const silences = {
  unasked: 'Los resultados aparecerán aquí',
  loading: 'Cargando resultados',
  failed: 'No pudimos traer los resultados. Seguimos intentando.',
  uncounted: 'Todavía no se ha contado ningún voto',
  missing: 'Este departamento aún no reporta resultados',
}
export type Silence = keyof typeof silences

/** What stands where a department has no figures to show. */
export function DepartmentSilence({ reason }: { reason: Silence }) {
  return (
    <View role="status" style={styles.line}>
      {reason === 'loading' && <Spinner size={18} />}
      <AppTranslatableText variant="label" style={styles.text}>
        {silences[reason]}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s, paddingTop: space.s, paddingLeft: 2 },
  text: { flexShrink: 1 },
})
