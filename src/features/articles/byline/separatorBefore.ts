/** What stands before a name in a row of them: "Ana, Luis e Inés", "Ana y Hielos". */
export function separatorBefore(index: number, people: readonly { name: string }[]): string {
  if (index === 0) return ''
  if (index < people.length - 1) return ', '
  return /^h?[ií](?![aeo])/i.test(people[index]!.name.trim()) ? ' e ' : ' y '
}
