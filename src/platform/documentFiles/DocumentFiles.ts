export interface DocumentFile {
  /** Opens it inside the app. */
  readonly address: string
  readonly bytes: number
  readonly savedAt: number
}

/** What the server said of a file that has arrived. */
export interface Delivery {
  readonly status: number
  /** Empty where the phone doesn't tell. */
  readonly contentType: string
  /** Bytes, as announced; nothing when it wasn't, or when the answer came packed. */
  readonly expected?: number
}

interface DeliveryOptions {
  headers: Record<string, string>
  /** `total` only when the server has announced it. */
  onProgress: (received: number, total: number | undefined) => void
  signal: AbortSignal
}

/** Documents that were fetched to be read. The device may take them away at any time. */
export interface DocumentFiles {
  find(name: string): Promise<DocumentFile | undefined>
  /** The first bytes, each as one letter. */
  readStart(name: string, length: number): Promise<string>
  /** Puts what an address answers under a name. Rejects when nobody answers, or the answer breaks off. */
  fetch(address: string, name: string, options: DeliveryOptions): Promise<Delivery>
  /** Takes the place of the file that has the name already. */
  rename(name: string, to: string): Promise<void>
  remove(name: string): Promise<void>
}
