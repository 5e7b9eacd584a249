/**
 * How a value of one of our enumerations reads in a log line: "ErrorReportPolicy.breadcrumbOnly". That is the
 * name in the code, so that a search for it leads there, not the text that leaves the app.
 */
export function enumText(type: string, members: Readonly<Record<string, unknown>>, value: unknown): string {
  const name = Object.keys(members).find((member) => members[member] === value)
  return `${type}.${name ?? value}`
}

/**
 * The member whose wire text or member name the value holds, in any mix of cases: "breadcrumb_only"
 * and "BreadcrumbOnly" are the same member.
 */
export function parseEnumText<T extends string>(
  value: unknown,
  members: Readonly<Record<string, T>>,
): T | undefined {
  if (value === undefined || value === null) return undefined
  const text = String(value).trim().toLowerCase()
  return Object.entries(members).find(
    ([name, wireText]) => wireText.toLowerCase() === text || name.toLowerCase() === text,
  )?.[1]
}
