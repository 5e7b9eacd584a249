/** Whether an address of the site gives a file to keep instead of a page. Its answer tells; no web view does. */
export async function comesAsFile(address: string): Promise<boolean> {
  const answer = await fetch(address, { method: 'HEAD' }).catch(() => undefined)
  return /^attachment\b/i.test(answer?.headers.get('content-disposition') ?? '')
}
