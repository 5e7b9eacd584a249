import type { ComponentType } from 'react'
import type { Room } from '@/navigation/room'
import type { RouteName } from '@/navigation/routes'
import { LateScreen } from '../screens/LateScreen'
import type { LateServices } from '../services/LateServices'
import { useOpenRooms } from './OpenRooms'
import { rooms } from './rooms'

/** The screens of all rooms, each within its own. */
export const roomScreens: Partial<Record<RouteName, LateScreen>> = Object.fromEntries(
  rooms.flatMap((room) => Object.entries(room.screens).map(([name, bring]) => [name, screenIn(room, bring)])),
)

/** Something that a room draws within its own: a whole screen, or a piece that stands on the pages of others. */
export function screenIn<Props extends object>(
  room: Room<LateServices>,
  bring: () => Promise<ComponentType<Props>>,
): LateScreen<Props> {
  return new LateScreen(async () => {
    const [Screen] = await Promise.all([bring(), room.code.load()])
    // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, outside of all components
    return function RoomScreen(props: Props) {
      return useOpenRooms()
        .of(room)
        .around(<Screen {...props} />)
    }
  })
}
