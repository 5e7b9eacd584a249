import { type ReactNode, useEffect, useRef, useState } from 'react'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { useAssistant } from '../AssistantScope'
import { TermsDialog } from './TermsDialog'

/**
 * Lets readers ask who have an account and have accepted the terms. Everybody else is led there, and what they wanted
 * to ask goes on from where they were.
 */
export function useAssistantDoor({ opensByItself = false } = {}) {
  const { access, session, openTerms } = useAssistant()
  const { isActive } = usePage()
  const router = useRouter()
  const [isAsking, setIsAsking] = useState(opensByItself && access.isToldAtOnce)
  const waiting = useRef<() => void>(undefined)
  const { isMissing } = access

  // The account was all that was missing, or the terms have been accepted before. Below the sign-in no page leads anywhere.
  useEffect(() => {
    if (!isAsking || isMissing || !isActive) return
    setIsAsking(false)
    waiting.current?.()
    waiting.current = undefined
  }, [isAsking, isMissing, isActive])

  const giveUp = () => {
    waiting.current = undefined
    setIsAsking(false)
  }
  const goAway = () => {
    giveUp()
    router.back()
  }
  const dialogs: ReactNode = (
    <>
      <Dialog
        isOpen={isAsking && isActive && isMissing === 'account'}
        onClose={goAway}
        title="¡Regístrate gratis!"
        message="Para usar el chatbot necesitas registrarte o iniciar sesión."
        confirm={{ label: 'Regístrate o inicia sesión', onPress: () => void session.ensureSignedIn() }}
        cancel={{ label: 'Ahora no', onPress: goAway }}
      />
      <TermsDialog
        isOpen={isAsking && isMissing === 'terms'}
        onRead={openTerms}
        onAccept={access.acceptTerms}
        onClose={() => {
          access.putTermsOff()
          giveUp()
        }}
      />
    </>
  )
  return {
    dialogs,
    enter(work: () => void) {
      if (!isMissing) return work()
      waiting.current = work
      setIsAsking(true)
    },
  }
}
