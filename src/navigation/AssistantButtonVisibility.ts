import { makeAutoObservable } from 'mobx'
import { placeOf } from './location'

export function isExcludedAssistantLocation(location: string): boolean {
  return !placeOf(location)?.route.hasAssistant
}

/** Whether the assistant's floating button is drawn. */
export class AssistantButtonVisibility {
  visible = true
  private currentLocation = ''
  private readonly blockers = new Set<string>()

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  updateAssistantButtonLocation(location: string) {
    this.currentLocation = location
    this.visible = this.blockers.size === 0 && !isExcludedAssistantLocation(location)
  }

  /** An open screen that keeps the button away for as long as it stands. */
  addAssistantButtonBlocker(id: string) {
    this.blockers.add(id)
    this.visible = false
  }

  removeAssistantButtonBlocker(id: string) {
    if (this.blockers.delete(id)) this.updateAssistantButtonLocation(this.currentLocation)
  }
}
