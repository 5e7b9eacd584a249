import type { Environment } from '@/core/config/environment'
import type { FirebaseOptions } from '@/platform/firebase/Firebase'

/** The project that this build reports to; nothing when its settings name none. */
export function firebaseOptions(environment: Pick<Environment, 'get'>): FirebaseOptions | undefined {
  const apiKey = environment.get('FIREBASE_API_KEY')
  const appId = environment.get('FIREBASE_APP_ID')
  const projectId = environment.get('FIREBASE_PROJECT_ID')
  const messagingSenderId = environment.get('FIREBASE_SENDER_ID')
  if (!apiKey || !appId || !projectId || !messagingSenderId) return undefined
  return {
    apiKey,
    appId,
    projectId,
    messagingSenderId,
    databaseURL: `https://${projectId}.firebaseio.com`,
    storageBucket: `${projectId}.appspot.com`,
  }
}
