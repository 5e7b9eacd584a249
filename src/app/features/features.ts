import { account } from '@/features/account/feature'
import { assistant } from '@/features/assistant/feature'
import { club } from '@/features/club/feature'
import { elections } from '@/features/elections/feature'
import { myNews } from '@/features/myNews/feature'
import { notifications } from '@/features/notifications/feature'
import { opinion } from '@/features/opinion/feature'
import { welcome } from '@/features/welcome/feature'
import type { Feature } from '@/navigation/feature'
import type { LateServices } from '../services/LateServices'

/** Every feature that has a door of its own. A new one is one more name here. */
export const features: readonly Feature<LateServices>[] = [
  account,
  assistant,
  club,
  elections,
  myNews,
  notifications,
  opinion,
  welcome,
]
