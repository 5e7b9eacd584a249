import { type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { whenSeen } from '@/ui/layout/whenSeen'
import { BoardPlace } from '../BoardPlace'
import { type BoardAudio, useBoards } from '../BoardsScope'

/** Cards that only fly past are not worth a request each. */
const passingBy = 400

interface Recording {
  /** The player for an item whose recording really exists; nothing for every other item. */
  audio?: BoardAudio
  /** Stands where the way to listen will be: once the reader sees it, the recording is asked for. */
  place?: ReactNode
}

export function useRecording(article: Article): Recording {
  const { audio } = useBoards()
  const { board, name } = useContext(BoardPlace)
  const url = audio?.recordingOf(article, board, name) ?? ''
  const [available, setAvailable] = useState('')
  const missing = useRef('')
  const place = useRef<ViewInstance>(null)

  // Recordings are made after the articles: what was missing is looked for again with the next edition.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new record of the article is the next edition
  useEffect(() => {
    if (!audio || url === '' || available === url) return
    // The answer counts for the address that was asked for: the card may show another article by then.
    const hear = (isThere: boolean) => {
      if (isThere) setAvailable(url)
      else missing.current = url
    }
    let stopAsking = () => {}
    const ask = () => {
      stopAsking = audio.whenKnown(url, hear, { forceRefresh: missing.current === url })
    }
    const stopWatching = whenSeen(place.current, ask, passingBy)
    return () => {
      stopWatching()
      stopAsking()
    }
  }, [audio, url, article])

  if (url === '') return {}
  return available === url ? { audio } : { place: <View ref={place} style={styles.place} /> }
}

const styles = StyleSheet.create({ place: { position: 'absolute', width: 1, height: 1 } })
