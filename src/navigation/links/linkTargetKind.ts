import { isExternalUrl, type OwnSite } from './ownSite'
import { isWebLink, type Link } from './parseLink'

type LinkTargetKind = 'custom_scheme' | 'internal_route' | 'external_application' | 'in_app_web'

export function linkTargetKind(link: Link, site: OwnSite): LinkTargetKind {
  if (!isWebLink(link)) return link.scheme === '' ? 'internal_route' : 'custom_scheme'
  return isExternalUrl(link, site) ? 'external_application' : 'in_app_web'
}
