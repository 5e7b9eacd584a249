import { useContext, useEffect, useRef, useState } from 'react'
import type { Article } from '@/features/news/model/Article'
import { BoardPlace } from '../BoardPlace'
import { type BoardAudio, useBoards } from '../BoardsScope'

/** The player for an item whose recording really exists; nothing for every other item. */
export function useRecording(article: Article): BoardAudio | undefined {
  const { audio } = useBoards()
  const { board, name } = useContext(BoardPlace)
  const url = audio?.recordingOf(article, board, name) ?? ''
  const [available, setAvailable] = useState('')
  const missing = useRef('')

  // Recordings are made after the articles: what was missing is looked for again with the next edition.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record of the article is the next edition
  useEffect(() => {
    if (!audio || url === '' || available === url) return
    let isWanted = true
    // The answer counts for the address that was asked for: the card may show another article by then.
    audio.isAvailable(url, { forceRefresh: missing.current === url }).then((isThere) => {
      if (!isWanted) return
      if (isThere) setAvailable(url)
      else missing.current = url
    })
    return () => {
      isWanted = false
    }
  }, [audio, url, article])

  return url !== '' && available === url ? audio : undefined
}
