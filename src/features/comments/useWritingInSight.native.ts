import { type RefObject, useCallback, useEffect, useRef, useState } from 'react'
import { Keyboard, type ViewInstance } from 'react-native'
import { useListMover } from '@/ui/lists/ListMover'
import { space } from '@/ui/theme'
import type { WritingPlace } from './page/tellWriting.page'

/** The page moves its field too on some phones: it gets this long to say where it has come to rest. */
const settling = 120

/**
 * Moves the list around the debate until the keyboard covers nothing of the field that is written in. `room` is what
 * must stay free below the debate for that: it may be the last thing in the list.
 */
export function useWritingInSight(box: RefObject<ViewInstance | null>) {
  const moveList = useListMover()
  const writing = useRef<WritingPlace>(null)
  const keyboardTop = useRef<number>(undefined)
  const [room, setRoom] = useState(0)

  const reveal = useCallback(() => {
    if (!writing.current || keyboardTop.current === undefined) return
    box.current?.measureInWindow((_x, top) => {
      if (!writing.current || keyboardTop.current === undefined) return
      const covered = top + writing.current.bottom + space.l - keyboardTop.current
      if (covered > 0) moveList(covered)
    })
  }, [box, moveList])

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY, height } }) => {
        if (!writing.current) return
        keyboardTop.current = screenY
        setRoom(height)
        timer = setTimeout(reveal, settling)
      }),
      Keyboard.addListener('keyboardDidHide', () => {
        keyboardTop.current = undefined
        setRoom(0)
      }),
    ]
    return () => {
      clearTimeout(timer)
      for (const listener of listeners) listener.remove()
    }
  }, [reveal])

  const showWriting = useCallback(
    (place: WritingPlace | null) => {
      writing.current = place
      reveal()
    },
    [reveal],
  )
  return { showWriting, room }
}
