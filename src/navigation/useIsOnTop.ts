import { usePage, useRouter } from './RouterScope'

/** For when an answer arrives: nobody is led away from where they have gone meanwhile, or told of what they left. */
export function useIsOnTop(): () => boolean {
  const router = useRouter()
  const { entry } = usePage()
  return () => router.current.key === entry.key
}
