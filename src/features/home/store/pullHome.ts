import { within } from '@/core/async/within'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { log } from '@/core/diagnostics/log'
import { seconds } from '@/core/time/durations'
import type { MenuHomeProvider } from '@/features/menu/MenuHomeProvider'
import type { BoardNewsProvider } from './BoardNewsProvider'

/** New settings decide about the menu, but a reader who pulls wants news, not settings. */
const configPatience = 2 * seconds

/** The reader pulls the front page down: settings, menu and boards are all asked for anew. */
export async function pullHome(
  config: Pick<RemoteConfigService, 'getFlag' | 'forceRefresh'>,
  menu: Pick<MenuHomeProvider, 'loadMenu'>,
  boards: Pick<BoardNewsProvider, 'forceRefreshBoards'>,
): Promise<void> {
  if (config.getFlag('board_news_home_pull_refresh_remote_config_enabled')) {
    await within(configPatience, config.forceRefresh()).catch((error) =>
      log.debug(`BoardNewsProvider: Error refreshing Remote Config on home pull refresh: ${error}`),
    )
  }
  // The menu may come later: the boards are what the reader waits for.
  void menu.loadMenu({ forceRefresh: true })
  await boards.forceRefreshBoards()
}
