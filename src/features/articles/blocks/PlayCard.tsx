import { View } from 'react-native'
import { StillWithPlay } from '@/features/video/player/StillWithPlay'
import { Caption } from './ArticleImageView'
import { WideFrame } from './WideFrame'

interface PlayCardProps {
  picture: string
  /** Width by height of the film. */
  aspectRatio: number
  label: string
  caption?: string
  onPress: () => void
}

/** The still of a video with its play button. */
export function PlayCard({ aspectRatio, caption = '', ...still }: PlayCardProps) {
  return (
    <View>
      <WideFrame>
        <View style={{ width: '100%', aspectRatio }}>
          <StillWithPlay {...still} />
        </View>
      </WideFrame>
      <Caption caption={caption} />
    </View>
  )
}
