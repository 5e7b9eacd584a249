import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { usePageColumn } from '@/features/boards/usePageColumn'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { ShimmerGlow, SkeletonLines } from '@/ui/loading/Skeleton'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

/** Faces and titles are coming. */
export function OpinionLoading() {
  const { width, margin } = usePageColumn()
  return (
    <View style={[styles.coming, { width, marginHorizontal: margin }]}>
      <AppTranslatableText variant="caption" role="status" style={styles.status}>
        Cargando artículos de opinión...
      </AppTranslatableText>
      {[0, 1, 2, 3, 4].map((row) => (
        <View key={row} style={styles.row}>
          <ShimmerGlow width={72} height={72} rounding={36} />
          <View style={styles.lines}>
            <ShimmerGlow width="40%" height={12} />
            <SkeletonLines count={2} height={18} />
          </View>
        </View>
      ))}
    </View>
  )
}

export function OpinionError({ error, onRetry }: { error: string; onRetry: () => void }) {
  const { roles } = useTheme()
  return (
    <Message role="alert">
      <Icon name="error" size={56} color={roles.error} />
      <AppTranslatableText variant="title" role="heading" style={styles.centred}>
        Error al cargar artículos de opinión
      </AppTranslatableText>
      <AppTranslatableText variant="summary" style={styles.centred}>
        {error}
      </AppTranslatableText>
      <Button label="Reintentar" icon="refresh" onPress={onRetry} style={styles.button} />
    </Message>
  )
}

export function OpinionNothing() {
  const { roles } = useTheme()
  return (
    <Message role="status">
      <Icon name="newspaper" size={56} color={roles.textTertiary} />
      <AppTranslatableText variant="summary" style={[styles.centred, styles.nothing]}>
        {'No hay contenido disponible\npara la fecha seleccionada'}
      </AppTranslatableText>
    </Message>
  )
}

function Message({ role, children }: { role: 'alert' | 'status'; children: ReactNode }) {
  return (
    <View role={role} style={styles.message}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  coming: { alignSelf: 'center', gap: space.xxl, paddingTop: space.xl },
  status: { textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.l },
  lines: { flex: 1, gap: space.m },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.s, padding: space.xxl },
  centred: { textAlign: 'center' },
  nothing: { marginTop: space.s, fontSize: 16 },
  button: { marginTop: space.m },
})
