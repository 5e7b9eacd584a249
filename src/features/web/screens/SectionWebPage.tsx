import { useMemo, useState } from 'react'
import { BrowsedPageView } from '../browser/BrowsedPageView'
import { browserScripts } from '../browser/siteScripts'
import { useBrowsedPage } from '../browser/useBrowsedPage'
import { useWeb } from '../WebScope'

interface SectionWebPageProps {
  address: string
  title: string
  /** Its tab is the chosen one: until then nothing is loaded. */
  isSelected: boolean
}

/** A section that is a page of the site, among the tabs of the home. What it links to opens over the home. */
export function SectionWebPage({ address, title, isSelected }: SectionWebPageProps) {
  const [isWanted, setIsWanted] = useState(isSelected)
  if (isSelected && !isWanted) setIsWanted(true)
  return isWanted && <Page address={address} title={title} />
}

function Page({ address, title }: Pick<SectionWebPageProps, 'address' | 'title'>) {
  const services = useWeb()
  const page = useBrowsedPage({ address, opensHere: () => false })
  const scripts = useMemo(() => browserScripts(services), [services])
  return <BrowsedPageView page={page} title={title} scripts={scripts} />
}
