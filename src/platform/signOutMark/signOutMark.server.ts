/** The newsroom draws for readers whom it doesn't know. */
export { signOutMark } from './signOutMark.native'
