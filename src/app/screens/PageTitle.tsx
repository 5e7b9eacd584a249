import { type ReactNode, useCallback, useContext, useLayoutEffect, useState } from 'react'
import { PageTitleContext } from '@/navigation/usePageTitle'
import { useTranslated } from '@/ui/text/translation/useTranslated'

/** Pages give their name in Spanish; whoever called for it gets it in the reader's language. */
export function PageTitle({ children }: { children: ReactNode }) {
  const onTitle = useContext(PageTitleContext)
  const [{ title, typed }, setPage] = useState<{ title?: string; typed?: string }>({})
  const shown = useTranslated(title)
  useLayoutEffect(() => {
    if (shown !== undefined) onTitle?.([shown, typed].filter(Boolean).join(': '))
  }, [onTitle, shown, typed])
  const take = useCallback((title: string, typed?: string) => setPage({ title, typed }), [])
  return <PageTitleContext value={onTitle && take}>{children}</PageTitleContext>
}
