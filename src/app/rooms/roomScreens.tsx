import type { ComponentType } from 'react'
import type { Room } from '@/navigation/room'
import type { RouteName } from '@/navigation/routes'
import { LateScreen } from '../screens/LateScreen'
import type { LateServices } from '../services/LateServices'
import { useOpenRooms } from './OpenRooms'
import { rooms } from './rooms'

/** The screens of each room by their names, each within its own. The first one is where readers come in. */
export const screensByRoom = rooms.map(
  (room): Partial<Record<RouteName, LateScreen>> =>
    Object.fromEntries(Object.entries(room.screens).map(([name, bring]) => [name, screenIn(room, bring)])),
)

export const roomScreens: Partial<Record<RouteName, LateScreen>> = Object.assign({}, ...screensByRoom)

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
