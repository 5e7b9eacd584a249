import { useState } from 'react'
import { within } from '@/core/async/within'
import { failureMessages } from '@/core/network/failures/readerMessages'
import { seconds } from '@/core/time/durations'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { openNewerApp } from '@/platform/newerApp/openNewerApp'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useAccount } from '../AccountScope'
import { backPolicyFor, entryIds, type ProfileMenuEntry } from './ProfileMenuProvider'

const openedEvents: Readonly<Record<string, string>> = {
  'configurar datos': 'data_settings_opened',
  'contenidos exclusivos': 'exclusive_content_opened',
  boletines: 'newsletters_opened',
  podcast: 'podcasts_opened',
  revistas: 'magazines_opened',
}

const sitePatience = 4 * seconds

/** What the entries of the profile do. */
export function useProfileActions() {
  const { analytics, environment, session, theme, translation, openWebPage } = useAccount()
  const router = useRouter()
  const snackBars = useSnackBars()
  const connection = useConnection()
  const isOnTop = useIsOnTop()
  const [sheet, setSheet] = useState<'textSize' | 'languages'>()
  const [translator, setTranslator] = useState<TranslationProvider>()
  const [opening, setOpening] = useState<number>()

  const unavailable = (why = 'Opción no disponible') => snackBars.show(why, { isError: true })

  /** Its row says that the touch was felt. */
  const awaited = <T>(id: number, answer: Promise<T>) => {
    setOpening(id)
    return answer.finally(() => setOpening(undefined))
  }

  const openLanguages = async () => {
    try {
      setTranslator(await awaited(entryIds.language, translation.load()))
      if (isOnTop()) setSheet('languages')
    } catch {
      // Newer code may have replaced it since this page was opened.
      if (await openNewerApp()) return
      unavailable(connection.isDeviceOffline ? failureMessages.connection : undefined)
    }
  }

  const openPage = async (id: number, url: string) => {
    const extra = { origin: 'preferences', backPolicy: backPolicyFor(id), sectionId: id }
    if (id === entryIds.magazines) {
      const email = encodeURIComponent(session.reader?.email ?? '')
      return openWebPage(`${url}${url.includes('?') ? '&' : '?'}email=${email}`, extra)
    }
    // The page of the reader's data is of no use to somebody whom the site doesn't know.
    if (id === entryIds.accountData) {
      await awaited(id, within(sitePatience, session.openSiteSession()))
      if (!isOnTop()) return
    }
    openWebPage(url, extra)
  }

  const open = (entry: ProfileMenuEntry) => {
    const { id, title, page, route, action } = entry
    const url = page && environment.get(page)
    analytics.menu(title)
    const event = openedEvents[title.toLowerCase()]
    const facts = { section_name: title, source: 'preferences' }
    if (event) analytics.sectionOpened(event, facts)
    if (id === entryIds.games) analytics.gamesOpened(facts)
    if (action === 'openFontSizeSettings') setSheet('textSize')
    else if (action === 'toggleDarkMode') theme.toggle()
    else if (action) void openLanguages()
    else if (route) router.push(locationOf(route))
    else if (url) void openPage(id, url)
    else unavailable()
  }

  const signOut = async () => {
    analytics.menu('Cerrar sesion')
    await session.logout()
    router.goNamed('tour')
  }

  return { open, opening, signOut, sheet, closeSheet: () => setSheet(undefined), translator }
}
