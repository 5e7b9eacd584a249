import { isJsonObject } from '@/core/text/json'
import type { KeptText } from '@/platform/keptText/KeptText'
import { type CarItem, type CarList, carLists } from './CarItem'

/** Where a list comes from: the stores that the app's own screens show, so a car never knows other news than they do. */
export interface CarSource {
  /** What is known now. */
  items(): readonly CarItem[]
  /** Never rejects: false when the newsroom could not be asked. */
  load(): Promise<boolean>
}

interface Needs {
  sources: Record<CarList, CarSource>
  memory: KeptText
  /** Changes with whoever reads. */
  owner(): string
  /** Which lists outlive this visit. */
  kept: readonly CarList[]
}

type Lists = Partial<Record<CarList, readonly CarItem[]>>

/** A longer list is of no use to a driver. */
const longest = 80

/** The lists of the car. One that could not be loaded stays what it was, also from an earlier drive of the same reader. */
export class CarNews {
  readonly failed = new Set<CarList>()
  readonly loading = new Set<CarList>()
  private running: Promise<void> | undefined

  constructor(private readonly needs: Needs) {}

  itemsOf(list: CarList): readonly CarItem[] {
    const items = this.needs.sources[list].items()
    return items.length > 0 ? items : (this.read()[list] ?? [])
  }

  get isMissing(): boolean {
    return this.itemsOf('threeMin').length === 0 || this.itemsOf('home').length === 0
  }

  /** Whoever comes while it runs shares it. */
  refresh(changed: () => void): Promise<void> {
    this.running ??= this.load(changed).finally(() => {
      this.running = undefined
    })
    return this.running
  }

  private async load(changed: () => void) {
    await Promise.all(
      carLists.map(async (list) => {
        this.loading.add(list)
        const isLoaded = await this.needs.sources[list].load()
        this.loading.delete(list)
        if (isLoaded) this.failed.delete(list)
        else this.failed.add(list)
      }),
    )
    const { memory, owner, kept } = this.needs
    const lists: Lists = Object.fromEntries(kept.map((list) => [list, this.itemsOf(list).slice(0, longest)]))
    memory.write(JSON.stringify({ owner: owner(), lists }))
    changed()
  }

  private read(): Lists {
    try {
      const value: unknown = JSON.parse(this.needs.memory.read() ?? '')
      return isJsonObject(value) && value.owner === this.needs.owner() ? (value.lists as Lists) : {}
    } catch {
      return {}
    }
  }
}
