import { electionsAlias } from '@/features/menu/model/MenuItem'
import { usePage } from '@/navigation/RouterScope'

/** The reader is in the section of the elections already. */
export const useIsInSection = () => usePage().entry.query.section === electionsAlias
