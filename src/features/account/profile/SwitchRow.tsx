import { SwitchTrack } from '@/ui/fields/SwitchTile'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { MenuRow } from './MenuRow'

interface SwitchRowProps {
  icon: IconName
  title: string
  note: string
  isOn: boolean
  onToggle: () => void
}

/** Switches something on and off. */
export function SwitchRow({ icon, title, note, isOn, onToggle }: SwitchRowProps) {
  const { roles } = useTheme()
  return (
    <MenuRow
      role="switch"
      aria-checked={isOn}
      aria-label={useTranslated(title)}
      accessibilityHint={useTranslated(note)}
      onPress={onToggle}
      icon={<Icon name={icon} size={21} color={roles.text} />}
      title={title}
      note={note}
    >
      <SwitchTrack isOn={isOn} />
    </MenuRow>
  )
}
