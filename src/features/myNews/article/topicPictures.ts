import type { PictureAsset } from '@/ui/pictures/LocalPicture'
import { illustratedTopics, type TopicIllustration } from './topicIllustration'

export const topicPictures = Object.fromEntries(
  illustratedTopics.map((topic) => [
    topic,
    { light: { uri: `/topics/${topic}.webp` }, dark: { uri: `/topics/${topic}_dark.webp` } },
  ]),
) as Record<TopicIllustration, { light: PictureAsset; dark: PictureAsset }>
