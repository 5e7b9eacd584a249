import { type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { BoardPlace } from '../BoardPlace'
import { type BoardAudio, useBoards } from '../BoardsScope'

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
  const place = useRef<ViewInstance>(null)

  useEffect(
    () =>
      url === '' || available === url
        ? undefined
        : audio?.whenThere(url, article, place.current, () => setAvailable(url)),
    [audio, url, available, article],
  )

  if (url === '') return {}
  return available === url ? { audio } : { place: <View ref={place} style={styles.place} /> }
}

const styles = StyleSheet.create({ place: { position: 'absolute', width: 1, height: 1 } })
