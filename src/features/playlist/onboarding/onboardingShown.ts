/** The device remembers under this name that its reader has seen how the playlist works. */
export const onboardingShown = 'playlist_onboarding_shown'
