/**
 * How a value of one of our enumerations reads in a log line: "ErrorReportPolicy.breadcrumbOnly". That is the name
 * in the code, so that a search for it leads there, not the text that leaves the app.
 */
export function enumText(type: string, members: Readonly<Record<string, unknown>>, value: unknown): string {
  const name = Object.keys(members).find((member) => members[member] === value)
  return `${type}.${name ?? value}`
}
