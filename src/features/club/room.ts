import { room } from '@/navigation/room'
import { ClubScope } from './ClubScope'

/** The discounts that readers get as members of the club. */
export const club = room({
  Scope: ClubScope,
  open: async () => (await import('./openClub')).openClub,
  hears: {
    readerChanged: ({ members, benefits, savings, preferences }, { isSignedIn }) => {
      if (isSignedIn) return members.followReader()
      members.forget()
      savings.forget()
      preferences.forget()
      return benefits.forget()
    },
  },
})
