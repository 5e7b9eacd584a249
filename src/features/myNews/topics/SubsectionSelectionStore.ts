import { log } from '@/core/diagnostics/log'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { isJsonObject } from '@/core/text/json'
import type { OfferedTopic } from './topicGroup'
import { partsBySection, type TopicSwitches } from './topicSwitches'

type Selections = Readonly<Record<string, readonly string[]>>

const key = 'my_news_subsections_selections_v1'

/** Which parts the reader chose of each section, also those without news of their own. */
export class SubsectionSelectionStore {
  constructor(private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText'>) {}

  read(): Selections {
    const text = this.preferences.getText(key)
    if (!text) return {}
    try {
      const json: unknown = JSON.parse(text)
      const entries = isJsonObject(json) ? Object.entries(json) : []
      return Object.fromEntries(
        entries.flatMap(([section, parts]) => (Array.isArray(parts) ? [[section, parts.map(String)]] : [])),
      )
    } catch (error) {
      log.debug(`SharedPreferencesService: Error reading MyNews subsection selections: ${error}`)
      return {}
    }
  }

  /** Replaces what is known of these sections; all others stay. Rejects when the device has no room for it. */
  async keep(topics: readonly OfferedTopic[], switches: TopicSwitches): Promise<void> {
    const selections = new Map(Object.entries(this.read()))
    // A topic of its own that the menu has below another section is no part of it.
    const own = topics.filter(({ isPart, parentId }) => !isPart || parentId)
    for (const [section, parts] of partsBySection(own)) {
      const chosen = parts.filter((id) => switches.get(id))
      if (chosen.length > 0) selections.set(section, chosen)
      else selections.delete(section)
    }
    const isKept = await this.preferences.setText(key, JSON.stringify(Object.fromEntries(selections)))
    if (!isKept)
      throw new Error('SharedPreferencesService: Error saving MyNews subsection selections: no se guardó')
  }
}
