import { getApps } from '@react-native-firebase/app'

/**
 * True in a build that was made with the project's files: these start the project before any JavaScript. The libraries are
 * in every build, but a project that is only made here, from keys, ends the app: crash reports want an id that comes with
 * the files.
 */
export const hasFirebaseApp = () => getApps().length > 0
