import type { AddressBar } from './AddressBar'
import { history as nowhere } from './history.native'

/** Only the front page is drawn before a browser has it. */
export const history: AddressBar = { ...nowhere, openedAt: '/home' }
