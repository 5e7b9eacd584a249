import type { ReactNode } from 'react'
import type { Article } from '@/features/news/model/Article'
import { LateScreenView } from './LateScreen'
import { lateScreens } from './lateScreens'

/** Far down on the front page, and heavy: no part of the first download. */
export function renderFreeHtml(articles: readonly Article[], fallback?: ReactNode) {
  return <LateScreenView screen={lateScreens.freeHtml} given={{ articles, fallback }} />
}
