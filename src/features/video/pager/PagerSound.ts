import { makeAutoObservable } from 'mobx'

/** Whether the films of a pager are silent. Once asked for, the sound stays for those to come. */
export class PagerSound {
  constructor(public isMuted: boolean) {
    makeAutoObservable(this, {}, { autoBind: true })
  }

  setMuted(isMuted: boolean) {
    this.isMuted = isMuted
  }
}
