import { feature } from '@/navigation/feature'
import { AccountScope } from './AccountScope'

/** Who reads: signing in and out, and the reader's profile. */
export const account = feature({
  Scope: AccountScope,
  open: async () => (await import('./openAccount')).openAccount,
  screens: {
    'home-profile': async () => (await import('./profile/HomeProfileView')).HomeProfileView,
    'anonymous-user': async () => (await import('./profile/AnonymousUserView')).AnonymousUserView,
    login: async () => (await import('./signIn/LoginView')).LoginView,
    'set-password': async () => (await import('./signIn/PasswordStepView')).PasswordStepView,
    register: async () => (await import('./register/RegisterView')).RegisterView,
    'complete-register': async () => (await import('./register/CompleteRegisterView')).CompleteRegisterView,
    'recovery-password': async () => (await import('./recovery/RecoveryPasswordView')).RecoveryPasswordView,
    'recovery-confirmation': async () =>
      (await import('./recovery/RecoveryConfirmationView')).RecoveryConfirmationView,
    'keycloak-recovery-webview': async () =>
      (await import('./recovery/KeycloakRecoveryWebView')).KeycloakRecoveryWebView,
  },
  ahead: ['home-profile'],
  hears: {
    // So that the session of a reader who comes now and then never ends.
    readerReturned: ({ session }, { run }) => run('refresh_session', () => session.callRefreshSession()),
  },
})
