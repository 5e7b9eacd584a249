/** The address, where it is one of the web. */
export function validWebUrl(url: string): string | undefined {
  return parsed(url) && url.trim()
}

/** The page, without what else an address may carry: "kovarelo.example/deportes". */
export function pageOf(url: string): string | undefined {
  const page = parsed(url)
  return page && `${page.hostname}${page.pathname === '/' ? '' : page.pathname}`
}

function parsed(url: string): URL | undefined {
  try {
    const page = new URL(url.trim())
    return /^https?:$/.test(page.protocol) && page.hostname ? page : undefined
  } catch {
    return undefined
  }
}
