import { useCallback, useEffect, useRef, useState } from 'react'
import { describeRequestError } from '@/core/network/failures/describeRequestError'
import { concernsNobody } from '@/core/session/concernsNobody'
import { usePage } from '@/navigation/RouterScope'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useClub } from '../ClubScope'

/**
 * What a form sends, and what comes of it. An answer concerns the form that asked: whoever has closed it, or has gone on
 * to another page, still hears of a failure, in a message. So does who has sent something without a form.
 */
export function useSending({ hasForm = true } = {}) {
  const { session } = useClub()
  const { isActive } = usePage()
  const connection = useConnection()
  const snackBars = useSnackBars()
  const [isSending, setIsSending] = useState(false)
  const [failure, setFailure] = useState<string>()
  const isBusy = useRef(false)
  const isSeen = useRef(false)
  useEffect(() => {
    isSeen.current = isActive
    return () => {
      isSeen.current = false
    }
  }, [isActive])
  return {
    isSending,
    /** For the reader's eyes, until they change something. */
    failure,
    forgetFailure: useCallback(() => setFailure(undefined), []),
    /** The reader still has before them what they have sent. */
    isSeen: () => isSeen.current,
    /** True once it is done. A second tap is no second wish. */
    send: async (work: () => Promise<unknown>): Promise<boolean> => {
      if (isBusy.current) return false
      isBusy.current = true
      setIsSending(true)
      setFailure(undefined)
      try {
        await work()
        return true
      } catch (error) {
        if (concernsNobody(error, session)) return false
        const why = describeRequestError(error, connection.isDeviceOffline)
        setFailure(why)
        if (!hasForm || !isSeen.current) snackBars.showTimed(why)
        return false
      } finally {
        isBusy.current = false
        setIsSending(false)
      }
    },
  }
}
