export interface EmbedOptions {
  film: string
  playerOrigin: string
  /** Origin of the page around the player: with no other does it talk. */
  home: string
  hasControls: boolean
}

export function embedAddress({ film, playerOrigin, home, hasControls }: EmbedOptions): string {
  const options = new URLSearchParams({
    enablejsapi: '1',
    origin: home,
    playsinline: '1',
    rel: '0',
    controls: hasControls ? '1' : '0',
    ...(!hasControls && { disablekb: '1', fs: '0', iv_load_policy: '3' }),
  })
  return `${playerOrigin}/embed/${encodeURIComponent(film)}?${options}`
}
