import { ApiException } from '@/core/network/failures/ApiException'
import { failureMessages } from '@/core/network/failures/readerMessages'
import type { NewSession } from '@/core/session/KeptSession'
import { readerPlanFromJson } from '@/core/session/ReaderPlan'
import { cleanPhoneCode, userProfileFromJson } from '@/core/storage/UserProfile'
import { isJsonObject, lenientInteger, textOf } from '@/core/text/json'
import { decodeJwtPayload, subscriberIdOf } from './jwt'

/** The two texts by which a reader is known again. */
export interface AuthSessionTokens {
  accessToken: string
  refreshToken: string
}

const objectIn = (value: unknown) => (isJsonObject(value) ? value : {})

/** The answer to a password login and to a renewal. */
export function parseAuthSessionTokens(json: unknown): AuthSessionTokens {
  const data = objectIn(json).data
  if (!isJsonObject(data)) throw invalidPayload('Missing data object in auth session response', ['data'])
  const tokens = { accessToken: textOf(data.accessToken), refreshToken: textOf(data.refreshToken) }
  const missing = Object.entries(tokens).flatMap(([name, token]) => (token === '' ? [name] : []))
  if (missing.length > 0)
    throw invalidPayload(`Invalid refresh session payload: missing ${missing.join(', ')}`, missing)
  return tokens
}

/** The account API writes the whole session into its access token. */
export function decodeToken({ accessToken, refreshToken }: AuthSessionTokens): NewSession {
  const payload = decodeJwtPayload(accessToken)
  const { data } = payload
  if (!isJsonObject(data)) throw invalidPayload('Invalid token payload: missing data object', ['data'])
  const missing = ['user', 'accessToken', 'refreshToken']
    .filter((name) => !data[name])
    .map((name) => `data.${name}`)
  if (missing.length > 0)
    throw invalidPayload(`Invalid token payload: missing ${missing.join(', ')}`, missing)
  if (!isJsonObject(data.user))
    throw invalidPayload('Invalid token payload: missing user object', ['data.user'])
  const areaToken = textOf(data.accessToken)
  const subscriptionToken = textOf(payload.accessJwtPiano)
  return {
    accessToken,
    refreshToken,
    areaToken,
    areaRefreshToken: textOf(data.refreshToken),
    subscriptionToken,
    subscriberId: subscriberIdOf(subscriptionToken || areaToken),
    reader: userProfileFromJson(data.user),
    plan: readerPlanFromJson(data.plan),
    isFromIdentityServer: false,
  }
}

/** A session of the identity server, with what the account API knows of its reader. Without a reader it is none. */
export function sessionFromUserInfo(
  { accessToken, refreshToken }: AuthSessionTokens,
  json: unknown,
): NewSession {
  const outer = objectIn(objectIn(json).data)
  const inner = objectIn(outer.data)
  const user = objectIn(inner.user)
  if (textOf(user.uid) === '') throw invalidPayload('Invalid user info: missing uid', ['uid'])
  const subscriptionToken = textOf(outer.accessJwtPiano ?? objectIn(json).accessJwtPiano)
  return {
    accessToken,
    refreshToken,
    areaToken: accessToken,
    areaRefreshToken: textOf(outer.refreshJwtPiano) || refreshToken,
    subscriptionToken,
    subscriberId: subscriberIdOf(subscriptionToken || accessToken),
    reader: {
      uid: textOf(user.uid),
      firstName: textOf(user.first_name),
      lastName: textOf(user.last_name),
      username: textOf(user.user_name),
      email: textOf(user.email),
      phone: textOf(user.phone),
      phoneCode: cleanPhoneCode(user.phone_code),
      documentTypeId: lenientInteger(user.document_type_id, 0),
      document: textOf(user.document),
    },
    plan: readerPlanFromJson(outer.plan ?? inner.plan),
    isFromIdentityServer: true,
  }
}

/** The answer came, but what it holds can't be a session. `detail` is for whoever reads the report. */
function invalidPayload(detail: string, missing_fields: string[]): ApiException {
  return new ApiException(failureMessages.format, {
    kind: 'format',
    cause: new TypeError(detail),
    statusCode: 200,
    data: { failure_reason: 'invalid_auth_payload', missing_fields },
  })
}
