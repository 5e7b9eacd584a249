/** Keys that say what a thing is. What comes twice under one name is told apart by its order. */
export function ownKeys(): (name: string) => string {
  const times = new Map<string, number>()
  return (name) => {
    const time = (times.get(name) ?? 0) + 1
    times.set(name, time)
    return time === 1 ? name : `${name} ${time}`
  }
}
