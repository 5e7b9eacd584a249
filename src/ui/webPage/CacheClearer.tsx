interface CacheClearerProps {
  onEnd: (isCleared: boolean) => void
}

/** Browsers look after their own files. */
export function CacheClearer(_: CacheClearerProps) {
  return null
}
