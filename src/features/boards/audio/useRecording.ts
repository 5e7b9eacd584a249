import { useContext, useEffect, useState } from 'react'
import type { Article } from '@/features/articles/model/Article'
import { BoardPlace } from '../BoardPlace'
import { type BoardAudio, useBoards } from '../BoardsScope'

/** The player for an item whose recording really exists; nothing for every other item. */
export function useRecording(article: Article): BoardAudio | undefined {
  const { audio } = useBoards()
  const { board, name } = useContext(BoardPlace)
  const url = audio?.recordingOf(article, board, name) ?? ''
  const [available, setAvailable] = useState('')

  useEffect(() => {
    if (!audio || url === '') return
    let isWanted = true
    // The answer counts for the address that was asked for: the card may show another article by then.
    audio.isAvailable(url).then((answer) => {
      if (isWanted && answer) setAvailable(url)
    })
    return () => {
      isWanted = false
    }
  }, [audio, url])

  return url !== '' && available === url ? audio : undefined
}
