import { stripEditorialPrefix } from '@/core/text/editorialPrefix'
import type { OpinionKind } from './Article'

export const opinionKinds: readonly OpinionKind[] = ['editorial', 'opinion', 'carta']

/** The kind of an opinion piece is said beside its title, and needn't be said in it. */
export function pieceTitle(title: string, type: string): string {
  const isOpinion = opinionKinds.some((kind) => kind === type.trim().toLowerCase())
  return isOpinion ? stripEditorialPrefix(title) : title
}
