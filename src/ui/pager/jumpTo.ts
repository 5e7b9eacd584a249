import type { ScrollViewInstance } from 'react-native'

/** Milliseconds, after which a phone has the pages that it was told to move to. */
const arrival = 50

/**
 * Moves pages there at once. Android moves first and makes or widens them then, so it may have got nowhere, or not far enough,
 * and is told once more: `dispatchMountItems` in `MountItemDispatcher.kt`. What is returned prevents that.
 */
export function jumpTo(room: ScrollViewInstance | null, x: number): () => void {
  const move = () => room?.scrollTo({ x, animated: false })
  move()
  const again = setTimeout(move, arrival)
  return () => clearTimeout(again)
}
