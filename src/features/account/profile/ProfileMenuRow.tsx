import { Icon } from '@/ui/icons/Icon'
import { useTheme } from '@/ui/theme'
import { MenuRow } from './MenuRow'
import { entryIds, type ProfileMenuEntry } from './ProfileMenuProvider'

interface ProfileMenuRowProps {
  item: ProfileMenuEntry
  note?: string
  onPress: () => void
}

/** One way on from the profile: icon, title and an arrow. */
export function ProfileMenuRow({ item: { id, icon, title }, note, onPress }: ProfileMenuRowProps) {
  const { roles, colors, isDark } = useTheme()
  const isFeatured = id === entryIds.language
  const featuredColor = isDark ? '#FFFFFF' : '#0B5891'
  const iconColor = id === entryIds.exclusive ? colors.brandGreen : isFeatured ? featuredColor : roles.text
  return (
    <MenuRow
      role="link"
      onPress={onPress}
      icon={icon && <Icon name={icon} size={isFeatured ? 26 : 21} color={iconColor} />}
      title={title}
      note={note}
    >
      <Icon name="chevronRight" size={21} color={roles.textTertiary} />
    </MenuRow>
  )
}
