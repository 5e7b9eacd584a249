import { serviceScope } from '@/ui/serviceScope'
import type { Drafts } from './Drafts'
import type { LogoraCommentsConfig } from './rules/LogoraCommentsConfig'

interface CommentsServices {
  /** Where the readers' debates are, as it is published now. */
  config(): LogoraCommentsConfig
  drafts: Drafts
}

export const [CommentsScope, useComments] = serviceScope<CommentsServices>('Comments')
