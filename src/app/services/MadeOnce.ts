/** Each object is made when it is first asked for. */
export class MadeOnce {
  private readonly made = new Map<string, unknown>()

  protected once<T>(name: string, make: () => T): T {
    if (!this.made.has(name)) this.made.set(name, make())
    return this.made.get(name) as T
  }
}
