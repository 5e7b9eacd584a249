import type { AddressBar } from './AddressBar'
import { history as nowhere } from './history.native'

/** Which page is drawn before a browser has it, the newsroom says. */
export const history: AddressBar = { ...nowhere, openedAt: '/home' }
