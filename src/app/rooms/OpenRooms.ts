import type { OpenRoom, Room } from '@/navigation/room'
import { serviceScope } from '@/ui/serviceScope'
import type { LateServices } from '../services/LateServices'
import type { Services } from '../services/Services'

/** The rooms of a running app. Each is opened once: for its first screen, or for the first thing that it hears. */
export class OpenRooms {
  private readonly opened = new Map<Room<LateServices>, OpenRoom>()

  constructor(
    private readonly rooms: readonly Room<LateServices>[],
    private readonly app: Pick<Services, 'late' | 'happenings'>,
  ) {}

  /** For screens, which come only when all of this is there. */
  of(room: Room<LateServices>): OpenRoom {
    const known = this.opened.get(room)
    if (known) return known
    const opened = room.code.value!(this.app.late.value!)
    this.opened.set(room, opened)
    return opened
  }

  /** Wakes a room when something happens that it hears. Ends with the returned function. */
  listen(): () => void {
    const ends = this.rooms.flatMap((room) =>
      room.hears.map((event) =>
        this.app.happenings.listen({
          [event]: async (fact: never) => {
            await Promise.all([room.code.load(), this.app.late.load()])
            await this.of(room).hear(event, fact)
          },
        }),
      ),
    )
    return () => {
      for (const end of ends) end()
    }
  }
}

export const [OpenRoomsScope, useOpenRooms] = serviceScope<OpenRooms>('Rooms')
