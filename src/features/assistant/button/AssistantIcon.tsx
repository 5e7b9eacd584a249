import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'

interface AssistantIconProps {
  /** As the newsroom has published it; empty for the robot. */
  url: string
  size: number
  color: string
  /** Stands in for a picture that can't be had; left out, the robot alone does. */
  fallback?: ReactNode
}

export function AssistantIcon({ url, size, color, fallback }: AssistantIconProps) {
  const robot = <Icon name="robot" size={size} color={color} />
  if (url === '') return robot
  return (
    <NetworkPicture
      url={url}
      alt=""
      fit="contain"
      placeholder={fallback ?? <View>{robot}</View>}
      style={{ width: size, height: size, backgroundColor: 'transparent' }}
    />
  )
}
