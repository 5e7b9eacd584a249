import { isPlaceholderPicture } from '@/core/text/imageAddresses'

const answers = new Map<string, Promise<boolean>>()

/**
 * Whether our site sends whoever asks for this picture to its grey stand-in: neither browsers nor phones tell where one led.
 * What others do with theirs is their own affair.
 */
export async function leadsToStandIn(address: string, ownOrigins: readonly string[]): Promise<boolean> {
  if (!ownOrigins.some((origin) => address.startsWith(`${origin}/`))) return false
  const answer =
    answers.get(address) ??
    fetch(address, { method: 'HEAD' }).then(
      ({ url }) => isPlaceholderPicture(url),
      () => {
        // Without a network nobody knows: the next one who looks asks again.
        answers.delete(address)
        return false
      },
    )
  answers.set(address, answer)
  return answer
}
