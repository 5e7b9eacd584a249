/** What all of them give. Once one has given something, the others have only so many milliseconds left. */
export function firstComers<Value>(
  all: readonly Promise<Value | undefined>[],
  patience: number,
): Promise<(Value | undefined)[]> {
  const end = new Promise<undefined>((resolve) => {
    for (const each of all)
      void each.then((value) => value !== undefined && setTimeout(resolve, patience, undefined))
  })
  return Promise.all(all.map((each) => Promise.race([each, end])))
}
