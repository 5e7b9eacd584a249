import {
  createRemoteJWKSet,
  type JWTPayload,
  type JWTVerifyGetKey,
  type JWTVerifyResult,
  jwtVerify,
  SignJWT,
} from 'jose'
import type { Company, OutsideReader } from '../Accounts'

interface Maker {
  issuer: string[]
  keys: JWTVerifyGetKey
  /** Our own number with them. Without one, nobody can come this way but the sample readers. */
  audience: string | undefined
}

const makers: Record<Company, Maker> = {
  google: {
    issuer: ['https://accounts.google.com', 'accounts.google.com'],
    keys: createRemoteJWKSet(new URL('https://www.googleapis.com/oauth2/v3/certs')),
    audience: process.env.EXPO_PUBLIC_GOOGLE_SERVER_CLIENT_ID,
  },
  apple: {
    issuer: ['https://appleid.apple.com'],
    keys: createRemoteJWKSet(new URL('https://appleid.apple.com/auth/keys')),
    audience: process.env.APPLE_CLIENT_ID,
  },
}

/** What Google and Apple say about somebody, signed by them; for sample readers, signed by the newsroom in their place. */
export class OutsideSignIn {
  constructor(
    private readonly sampleKey: Uint8Array,
    private readonly clock: () => Date,
  ) {}

  /** Nothing unless the company itself says so: an e-mail address alone proves nothing. */
  async read(company: Company, identityToken: string, name: string): Promise<OutsideReader | undefined> {
    const verified =
      (await this.readSample(company, identityToken)) ?? (await this.readTrue(company, identityToken))
    if (!verified) return undefined
    const { sub, email, email_verified, name: ownName } = verified
    if (!sub || typeof email !== 'string' || String(email_verified) !== 'true') return undefined
    return {
      entersBy: company,
      outsideId: sub,
      email,
      name: typeof ownName === 'string' ? ownName : name,
    }
  }

  sampleToken({ entersBy, outsideId, email, name }: OutsideReader): Promise<string> {
    const endsAt = new Date(this.clock().getTime() + 3_600_000)
    return new SignJWT({ email, email_verified: true, name })
      .setProtectedHeader({ alg: 'HS256' })
      .setIssuer(`sample-${entersBy}`)
      .setSubject(outsideId)
      .setExpirationTime(endsAt)
      .sign(this.sampleKey)
  }

  private readSample(company: Company, token: string): Promise<JWTPayload | undefined> {
    return payloadOf(
      jwtVerify(token, this.sampleKey, { issuer: `sample-${company}`, currentDate: this.clock() }),
    )
  }

  private async readTrue(company: Company, token: string): Promise<JWTPayload | undefined> {
    const { audience, issuer, keys } = makers[company]
    if (!audience) return undefined
    return payloadOf(jwtVerify(token, keys, { issuer, audience, currentDate: this.clock() }))
  }
}

function payloadOf(verified: Promise<JWTVerifyResult>): Promise<JWTPayload | undefined> {
  return verified.then(
    ({ payload }) => payload,
    () => undefined,
  )
}
