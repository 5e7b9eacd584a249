import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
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
export function SectionWebPage(props: SectionWebPageProps) {
  const { isSelected } = props
  const [isWanted, setIsWanted] = useState(isSelected)
  if (isSelected && !isWanted) setIsWanted(true)
  return isWanted && <Page {...props} onOver={() => setIsWanted(false)} />
}

const Page = observer(function Page(props: SectionWebPageProps & { onOver: () => void }) {
  const { address, title, isSelected, onOver } = props
  const services = useWeb()
  // Back leads to the front page, as from all other tabs.
  const page = useBrowsedPage({ address, opensHere: () => false, backPolicy: 'home' })
  // One that has led its reader elsewhere begins anew when they come again.
  const isOver = !isSelected && page.phase === 'left'
  useEffect(() => {
    if (isOver) onOver()
  })
  const scripts = useMemo(() => browserScripts(services), [services])
  return <BrowsedPageView page={page} title={title} scripts={scripts} />
})
