import { isPlaceholderPicture } from '@/core/text/imageAddresses'

const answers = new Map<string, Promise<boolean>>()

/** Whether our site sends whoever asks for this picture to its grey stand-in: neither browsers nor phones tell where one led. */
export function leadsToStandIn(address: string): Promise<boolean> {
  const known = answers.get(address)
  if (known) return known
  const answer = fetch(address, { method: 'HEAD' }).then(
    ({ url }) => isPlaceholderPicture(url),
    () => false,
  )
  answers.set(address, answer)
  return answer
}
