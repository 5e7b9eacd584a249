import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { lightTheme, radius } from '@/ui/theme'
import { IconButton } from './IconButton'

type DiscButtonProps = Pick<ComponentProps<typeof IconButton>, 'icon' | 'label' | 'hint' | 'onPress'>

const blue = lightTheme.roles.accent
const disc = 25

/** A small white disc with a blue sign, for the way out of a page that is all picture. There is more to touch than to see. */
export function DiscButton(button: DiscButtonProps) {
  return (
    <View>
      <View style={styles.disc} />
      <IconButton {...button} size={16} color={blue} />
    </View>
  )
}

/** How far the disc stands from the edges of what can be touched. */
export const discMargin = (44 - disc) / 2

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: discMargin,
    left: discMargin,
    width: disc,
    height: disc,
    borderWidth: 1,
    borderColor: blue,
    borderRadius: radius.pill,
    backgroundColor: '#FFFFFF',
  },
})
