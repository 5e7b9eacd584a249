import { makeObservable, observableRef, runInAction } from 'mobx'
import { log } from '@/core/diagnostics/log'

/** Something whose code is no part of the first download: it comes when it is first asked for. */
export class Late<Value> {
  /** Observable. */
  value: Value | undefined
  private coming: Promise<Value> | undefined

  constructor(private readonly bring: () => Promise<Value>) {
    makeObservable(this, { value: observableRef })
  }

  /** Everybody who asks meanwhile waits for the same. After a failure the next one tries again. */
  load(): Promise<Value> {
    this.coming ??= this.bring().then(
      (value) => {
        runInAction(() => {
          this.value = value
        })
        return value
      },
      (error) => {
        this.coming = undefined
        throw error
      },
    )
    return this.coming
  }

  /** For what nobody waits for: where the code does not come, it does not happen. */
  do(work: (value: Value) => unknown): void {
    this.load().then(work, (error) => log.debug(`Not done, for want of its code: ${error}`))
  }
}
