import { type SettingKey, settings } from './settings'

type SettingValues = { readonly [key in SettingKey]?: string }

/** What this build talks to. A missing value, or the text "not found" that some builds carry, is absent. */
export class Environment {
  /** The content API and the site itself; ends in "/". */
  readonly apiUrl: string
  private readonly host: string

  /** `newsroomOrigin` is where the device finds its newsroom when no setting says so. */
  constructor(
    newsroomOrigin: string,
    private readonly values: SettingValues = settings,
  ) {
    this.apiUrl = `${(present(values.API_URL) ?? newsroomOrigin).replace(/\/+$/, '')}/`
    this.host = hostOf(this.apiUrl)
  }

  get(key: SettingKey): string | undefined {
    if (key === 'API_URL') return this.apiUrl
    return present(this.values[key])
      ?.replaceAll('{newsroom}', this.apiUrl.slice(0, -1))
      .replaceAll('{host}', this.host)
  }

  /** A comma-separated setting. */
  list(key: SettingKey): string[] {
    return (this.get(key) ?? '')
      .split(',')
      .map((item) => item.trim())
      .filter((item) => item !== '')
  }

  /** A build that doesn't say what it is goes to readers. */
  get isProduction(): boolean {
    return (this.get('ENV') ?? 'production') === 'production'
  }

  /** Our own domain, without "www."; its subdomains are ours too. */
  get siteDomain(): string {
    return this.get('SITE_DOMAIN') ?? this.host
  }
}

function present(value: string | undefined): string | undefined {
  return value === undefined || value === '' || value === 'not found' ? undefined : value
}

function hostOf(url: string): string {
  try {
    return new URL(url).hostname.replace(/^www\./, '')
  } catch {
    return ''
  }
}
