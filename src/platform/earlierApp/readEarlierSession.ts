/** There was no app before this one in browsers. */
export async function readEarlierSession(): Promise<unknown> {
  return undefined
}
