import { useEffect, useState } from 'react'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { useWhenHere } from '@/navigation/useWhenHere'
import { RegistrationInvitationSheet } from '@/ui/sheets/RegistrationInvitationSheet'
import { useClub } from '../ClubScope'
import { AccessSheet } from './AccessSheet'
import type { ClubAccess } from './ClubAuthProvider'
import { UserSubscribeClubModal } from './UserSubscribeClubModal'

type Question = Exclude<ClubAccess, 'member'>

/** A silent identification after a sign-in has begun by then. */
const pause = 500

/** Lets members in, and leads everybody else there: to an account, to their document, or into the club. */
export function useClubDoor({ opensByItself = false, asksToJoin = false } = {}) {
  const { members } = useClub()
  const { isActive } = usePage()
  const router = useRouter()
  const [question, setQuestion] = useState<Question>()
  const [asked, setAsked] = useState<ClubAccess>()
  const { access, isBusy, hasJoined } = members
  // Answered without this question, perhaps in another tab. Whoever is signed in may join.
  const isOpen = question === access || (question === 'activate' && access !== 'signIn')
  if (question && !isOpen) setQuestion(undefined)
  useWhenHere(() => members.renew(), [members])

  const isAsking = asksToJoin || (opensByItself && !(access === 'identify' && hasJoined))
  const isDue = isAsking && isActive && !isBusy && asked !== access
  useEffect(() => {
    if (!isDue || access === 'member') return
    const timer = setTimeout(() => {
      setAsked(access)
      setQuestion(asksToJoin && access !== 'signIn' ? 'activate' : access)
    }, pause)
    return () => clearTimeout(timer)
  }, [isDue, access, asksToJoin])

  const close = () => setQuestion(undefined)
  const signIn = () => {
    close()
    router.pushNamed('login')
  }
  return {
    access,
    /** Asks the reader for what the club doesn't know of them yet. */
    open: () => access !== 'member' && setQuestion(access),
    /** To be drawn on the page. */
    sheets: (
      <>
        <RegistrationInvitationSheet isOpen={question === 'signIn'} onSignIn={signIn} onClose={close} />
        <AccessSheet
          isOpen={question === 'identify'}
          onClose={close}
          onJoin={() => setQuestion('activate')}
        />
        <UserSubscribeClubModal isOpen={question === 'activate'} onClose={close} />
      </>
    ),
  }
}
