import { account } from '@/features/account/feature'
import { articles } from '@/features/articles/feature'
import { assistant } from '@/features/assistant/feature'
import { audio } from '@/features/audio/feature'
import { club } from '@/features/club/feature'
import { documents } from '@/features/documents/feature'
import { elections } from '@/features/elections/feature'
import { menu } from '@/features/menu/feature'
import { myNews } from '@/features/myNews/feature'
import { notifications } from '@/features/notifications/feature'
import { opinion } from '@/features/opinion/feature'
import { playlist } from '@/features/playlist/feature'
import { saved } from '@/features/saved/feature'
import { sections } from '@/features/sections/feature'
import { video } from '@/features/video/feature'
import { web } from '@/features/web/feature'
import { welcome } from '@/features/welcome/feature'
import type { Feature } from '@/navigation/feature'
import type { LateServices } from '../services/LateServices'

/** Every feature, in the order in which readers mostly come to need them. A new one is one more name here. */
export const features: readonly Feature<LateServices>[] = [
  articles,
  menu,
  sections,
  web,
  video,
  audio,
  account,
  opinion,
  myNews,
  notifications,
  saved,
  playlist,
  club,
  assistant,
  documents,
  elections,
  welcome,
]
