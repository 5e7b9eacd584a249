/** A number never stands at the end of a line with its sign on the next: "4,8 %", "$ 300"; nor half a score: "0-2". */
export function keepTogether(text: string): string {
  return text
    .replace(/(\d) (?=%)|(\$) (?=\d)/g, '$1$2\u00a0')
    .replace(/\b(\d{1,2})-(?=\d{1,2}\b)/g, '$1-\u2060')
}
