import { history } from '../history/history'

/** Where a browser comes back to from a sign-in, and where it has started the app. */
export const signInReturn = () => ({
  webRedirect: `${location.origin}/oauth2redirect`,
  startLink: location.origin + history.openedAt,
})
