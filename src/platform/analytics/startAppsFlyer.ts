/** Browsers install nothing. */
export async function startAppsFlyer(_devKey: string, _appId: string | undefined): Promise<void> {}
