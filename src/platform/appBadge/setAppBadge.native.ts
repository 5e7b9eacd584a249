import { requireOptionalNativeModule } from 'expo'

/** Ours, in `modules/app-badge`, and for iOS only: Android counts what lies in its own list of notifications. */
interface AppBadgeModule {
  set(count: number): Promise<void>
}

/** The number on the app's icon; 0 takes it away. */
export async function setAppBadge(count: number): Promise<void> {
  await requireOptionalNativeModule<AppBadgeModule>('AppBadge')?.set(count)
}
