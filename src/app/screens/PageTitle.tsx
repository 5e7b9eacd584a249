import { type ReactNode, useContext, useLayoutEffect, useState } from 'react'
import { PageTitleContext } from '@/navigation/usePageTitle'
import { useTranslated } from '@/ui/text/translation/useTranslated'

/** Pages give their name in Spanish; whoever called for it gets it in the reader's language. */
export function PageTitle({ children }: { children: ReactNode }) {
  const onTitle = useContext(PageTitleContext)
  const [title, setTitle] = useState<string>()
  const shown = useTranslated(title)
  useLayoutEffect(() => {
    if (shown !== undefined) onTitle?.(shown)
  }, [onTitle, shown])
  return <PageTitleContext value={onTitle && setTitle}>{children}</PageTitleContext>
}
