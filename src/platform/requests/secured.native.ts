/** Phones load nothing without encryption but from the network around them, such as a developer's newsroom. */
export const secured = (address: string) =>
  /^http:\/\/(?!localhost\b|[\d.]+(?:[:/]|$)|\[|[^/:]+\.local\b)/i.test(address)
    ? `https${address.slice(4)}`
    : address
