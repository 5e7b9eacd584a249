type Answer = { data?: { refreshToken?: unknown }; refresh_token?: unknown } | null

/** What renews the session that an answer has opened, and who does it: the account API or the identity server. */
export function renewalIn(
  answer: unknown,
): { refreshToken: string; isFromIdentityServer: boolean } | undefined {
  const { data, refresh_token } = (answer as Answer) ?? {}
  const refreshToken = refresh_token ?? data?.refreshToken
  if (typeof refreshToken !== 'string' || refreshToken === '') return undefined
  return { refreshToken, isFromIdentityServer: refresh_token !== undefined }
}
