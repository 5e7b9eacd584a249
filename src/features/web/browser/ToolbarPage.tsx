import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { space, useTheme } from '@/ui/theme'
import { BrowsedPageView } from './BrowsedPageView'

/** A page below the app's own header, with the way back above it, as above an article. */
export function ToolbarPage(props: ComponentProps<typeof BrowsedPageView>) {
  const { roles } = useTheme()
  return (
    <View style={styles.screen}>
      <View
        role="toolbar"
        style={[styles.bar, { borderColor: roles.divider, backgroundColor: roles.background }]}
      >
        <IconButton
          icon="back"
          label="Volver"
          hint="Regresar a la pantalla anterior"
          onPress={props.page.goBack}
        />
      </View>
      <BrowsedPageView {...props} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: 'row', paddingHorizontal: space.xs, borderBottomWidth: 1 },
})
