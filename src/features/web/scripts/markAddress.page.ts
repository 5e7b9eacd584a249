interface Options {
  /** Where the page is, with the mark. */
  address: string
}

/** The page stays as it is: only its address gets back the mark that tells the site who shows it. */
export default function markAddress({ address }: Options): void {
  const { pathname, search, hash } = new URL(address)
  history.replaceState(history.state, '', pathname + search + hash)
}
