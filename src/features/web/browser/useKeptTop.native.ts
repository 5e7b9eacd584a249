type OnScroll = (top: number) => void

/** Phones never load the app anew under the reader's eyes. */
export const useKeptTop = (onScroll?: OnScroll): { startsAt?: number; onScroll?: OnScroll } => ({ onScroll })
