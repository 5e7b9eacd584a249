/** For tests: the system's browser, in the hands of somebody who chooses this person wherever they are asked. */
export function aBrowser() {
  const cookies = new Map<string, string>()
  const questions: string[] = []
  async function open(page: string, person = 'a-2001') {
    let fields: Record<string, string> | undefined
    let address = page
    while (!address.startsWith('com.kovarelo.app:')) {
      const answer = await fetch(address, {
        method: fields ? 'POST' : 'GET',
        body: fields && `${new URLSearchParams(fields)}`,
        headers: {
          cookie: [...cookies].map((pair) => pair.join('=')).join('; '),
          ...(fields && { 'content-type': 'application/x-www-form-urlencoded' }),
        },
        redirect: 'manual',
      })
      for (const cookie of answer.headers.getSetCookie()) {
        const [, name = '', value = ''] = /^([^=]+)=([^;]*)/.exec(cookie) ?? []
        cookies.set(name, value)
      }
      const next = answer.headers.get('location')
      fields = next ? undefined : { person }
      if (next) address = new URL(next, address).href
      else questions.push(person)
    }
    return address
  }
  return { open, questions }
}
