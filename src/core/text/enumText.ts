/** How a member of one of the app's kinds reads in a log line: "UpdatePromptKind.force". */
export function enumText(type: string, member: string): string {
  return `${type}.${member}`
}
