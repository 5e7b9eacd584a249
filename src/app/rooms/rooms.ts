import { account } from '@/features/account/room'
import { assistant } from '@/features/assistant/room'
import { club } from '@/features/club/room'
import { elections } from '@/features/elections/room'
import { myNews } from '@/features/myNews/room'
import { notifications } from '@/features/notifications/room'
import { opinion } from '@/features/opinion/room'
import { welcome } from '@/features/welcome/room'
import type { Room } from '@/navigation/room'
import type { LateServices } from '../services/LateServices'

/** Every feature that has a door of its own. A new one is one more name here. */
export const rooms: readonly Room<LateServices>[] = [
  account,
  assistant,
  club,
  elections,
  myNews,
  notifications,
  opinion,
  welcome,
]
