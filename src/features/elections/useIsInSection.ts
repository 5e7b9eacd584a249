import { electionsAlias } from '@/features/menu/model/MenuItem'
import { useEntry } from '@/navigation/RouterScope'

/** The reader is in the section of the elections already. */
export const useIsInSection = () => useEntry().query.section === electionsAlias
