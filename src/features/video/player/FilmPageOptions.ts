export interface FilmPageOptions {
  /** Depends on whose page stands around the player. */
  embedAddress: (home: string) => string
  /** The newspaper's site. */
  home: string
  /** Points at the upper edge of the screen that the phone covers. */
  covered: number
}
