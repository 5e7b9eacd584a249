import { reaction } from 'mobx'
import { useCallback, useEffect, useRef, useState } from 'react'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { useBackButton } from '@/navigation/stack/useBackButton'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { useWeb } from '../WebScope'
import { BrowsedPage, type BrowsedPageOptions } from './BrowsedPage'

/** The page of a screen, from its opening to its end, with the phone's back button. */
export function useBrowsedPage(options: BrowsedPageOptions): BrowsedPage {
  const services = useWeb()
  const { isActive } = usePage()
  const router = useRouter()
  const snackBars = useSnackBars()
  const view = useRef<WebPageControls>(null)
  const [page] = useState(() => {
    const say = (text: string, isError = true) => snackBars.show(text, { isError })
    return new BrowsedPage(options, { services, router, say, view })
  })

  const { session } = services
  useEffect(() => {
    void page.start()
    const stop = reaction(
      () => session.reader?.uid,
      () => void page.renew(),
    )
    return () => {
      stop()
      page.dispose()
    }
  }, [page, session])

  useEffect(() => {
    if (isActive) page.comeBack()
    // An article that is still being looked up would open over the tab that the reader has chosen since.
    else page.links.forget()
  }, [page, isActive])

  const onBack = useCallback(() => {
    if (isActive) page.goBack()
    return isActive
  }, [page, isActive])
  useBackButton(onBack, isActive && page.leadsElsewhere)
  return page
}
