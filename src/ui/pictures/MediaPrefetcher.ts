interface PicturedItem {
  readonly id: string | number
  readonly image?: string
}

/** Loads the pictures around the reader's place in a list, each once for as long as the screen lives. */
export class MediaPrefetcher {
  private readonly prefetched = new Set<string | number>()

  /** `items` answers nothing while the list is not there: not loaded yet, or its screen is gone. */
  constructor(
    private readonly items: () => readonly PicturedItem[] | undefined,
    private readonly prefetch: (url: string) => Promise<unknown>,
  ) {}

  prefetchAround(index: number) {
    for (const near of [index - 1, index, index + 1]) this.prefetchAt(near)
  }

  prefetchAt(index: number) {
    const item = this.items()?.[index]
    if (!item?.image || this.prefetched.has(item.id)) return
    this.prefetched.add(item.id)
    void this.prefetch(item.image)
  }
}
