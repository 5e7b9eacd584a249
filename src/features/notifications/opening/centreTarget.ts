import { trimmedText } from '@/core/text/json'
import { isClubNotificationPayload, namedArticleId, payloadTargetUrl } from '@/navigation/links/articleIds'
import type { OwnSite } from '@/navigation/links/ownSite'
import { locationOf } from '@/navigation/location'
import type { NotificationData } from '../record/NotificationItem'

/** Where an entry of the centre leads: to a page of the app, or wherever its link does. */
type CentreTarget = { location: string; below: '/home' | '/home-club' } | { url: string }

export function centreTarget(data: NotificationData, site: OwnSite): CentreTarget | undefined {
  const url = payloadTargetUrl(data)
  const link = url ? { url } : undefined
  const idBenefit = trimmedText(data.clubBrisalaId)
  const benefit: CentreTarget | undefined = idBenefit
    ? { below: '/home-club', location: locationOf('detail-benefit-view', { idBenefit }) }
    : undefined
  if (isClubNotificationPayload(data, site)) return benefit ?? link
  const idArticle = namedArticleId(data, site)
  // Without `isFromPush`: no link was followed that would have counted the article already.
  if (idArticle) return { below: '/home', location: locationOf('article-detail', { idArticle }) }
  return link ?? benefit
}
