import type { RefObject } from 'react'
import { View, type ViewInstance } from 'react-native'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { MenuEntry } from '@/ui/menus/MenuEntry'

interface OptionsMenuProps {
  isOpen: boolean
  anchor: RefObject<ViewInstance | null>
  onReport: () => void
  onClose: () => void
}

export function OptionsMenu({ isOpen, anchor, onReport, onClose }: OptionsMenuProps) {
  return (
    <AnchoredMenu
      isOpen={isOpen}
      onClose={onClose}
      label="Más opciones"
      anchor={anchor}
      drop={48}
      width={200}
    >
      <View role="menu">
        <MenuEntry label="Reportar error" icon="flag" onPress={onReport} />
      </View>
    </AnchoredMenu>
  )
}
