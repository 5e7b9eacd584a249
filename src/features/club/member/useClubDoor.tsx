import { useEffect, useRef, useState } from 'react'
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

export type ClubDoor = ReturnType<typeof useClubDoor>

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

  /** What the reader wanted when they were asked. */
  const wish = useRef<() => void>(undefined)
  const isMember = members.isClubUserLoggedIn
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever comes back as a guest has thought better of it
  useEffect(() => {
    if (!isActive || !wish.current || !(isMember || access === 'signIn')) return
    if (isMember) wish.current()
    wish.current = undefined
  }, [isActive, isMember])
  // biome-ignore lint/correctness/useExhaustiveDependencies: what counts is where they go when they leave
  useEffect(() => {
    // Back from signing in they don't have to wait for the club: on another page they have other wishes.
    if (!isActive && !question && router.current.route.name !== 'login') wish.current = undefined
  }, [isActive])

  const openFor = (what?: () => void) => {
    wish.current = what
    if (access !== 'member') setQuestion(access)
  }
  const close = () => {
    wish.current = undefined
    setQuestion(undefined)
  }
  const signIn = () => {
    setQuestion(undefined)
    router.pushNamed('login')
  }
  return {
    access,
    /** Asks the reader for what the club doesn't know of them yet. */
    open: () => openFor(),
    /** Does it once they are in, unless they give up on the way. */
    openFor,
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
