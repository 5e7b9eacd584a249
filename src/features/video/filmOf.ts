/** The film that an address of the video platform leads to, as the platform calls it. */
export function filmOf(address: string): string | undefined {
  return /(?:[?&]v=|\/(?:embed|shorts|live|v)\/|youtu\.be\/)([\w-]{6,})/i.exec(address)?.[1]
}
