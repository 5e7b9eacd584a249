export interface Comment {
  id: number
  /** Another comment of the same article. */
  answerTo: number | null
  author: string
  text: string
  /** Milliseconds since 1970. */
  at: number
  likes: number
  isMine: boolean
  isLiked: boolean
}
